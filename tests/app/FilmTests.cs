/*
 * Plays the story films in the running program and checks their reading time, pictures, sounds,
 * tapped figures and ways out. Those tests begin with Open, which chooses a theme and shows its
 * film; they then look at the object named "Words" to know which sentence is on. Two tests need no
 * program: one builds a stage from a short script and steps it on a bench, the other feeds faulty
 * scripts to FilmReader and looks at the message.
 */
using Kelmo.Tests.Games;
using SkiaSharp;

namespace Kelmo.Tests.App;

public sealed class FilmTests
{
    /// <summary>
    /// One case for each theme number, so a new theme in Kelmo.Themes.All is tested without a
    /// change here.
    /// </summary>
    public static TheoryData<int> Themes => [.. Kelmo.Themes.All.Select(theme => theme.Number)];

    /// <summary>A child who taps on sees every moment, in every language, and ends where the games are.</summary>
    [Theory, MemberData(nameof(Themes))]
    public void Every_theme_has_a_film_that_can_be_read_and_left(int number)
    {
        foreach (LocalizationLanguage language in Enum.GetValues<LocalizationLanguage>())
        {
            using Play play = Open(number, language, out Film film);
            var read = new List<string>();
            play.Until(() => play.Find<FilmPlayer>().IsOver, seconds: 120, () =>
            {
                // Runs again and again while the film plays, so it returns until a sentence has
                // come that differs from the last one read. Two equal sentences in a row would
                // therefore count as one.
                if (Scenes.Find("Words")?.Find<Label>() is not { Text: not "" } words || read.LastOrDefault() == words.Text) return;
                read.Add(words.Text);
                // Measures the sentence by itself at size 32 in a width of 1010; a height of 100
                // or more is taken for a third line.
                var large = new TextStyle(32, SKColors.Black) { Width = 1010 };
                Assert.True(new TextBlock(words.Text, large).Height < 100, $"\"{words.Text}\" needs more than two lines");
                Assert.Empty(Layout.LastingFaults(play));
                play.Wait(0.6f);
                play.Tap("Next");
            });
            // Moments without words are dropped, and line breaks on the screen become spaces. The
            // lists must then agree in order and number, so a skipped or repeated sentence fails.
            Assert.Equal(film.Scenes.SelectMany(scene => scene.Moments).Select(moment => moment.Words?.Now).OfType<string>(), read.Select(words => words.Replace('\n', ' ')));
            play.Wait(1);
            // The first word is enough, and it doesn't depend on where the sentence breaks into
            // lines.
            Assert.True(play.Sees(film.TakeHome.Now.Split(' ')[0]));
            Assert.Empty(Layout.LastingFaults(play));
            play.Tap("Play");
            play.Until(() => play.Scene == "GameSelection", seconds: 2);
        }
    }

    /// <summary>Somebody who only looks sees all that was planned: nobody is still on the way when the story goes on.</summary>
    [Fact]
    public void Without_a_tap_a_film_plays_by_itself()
    {
        using Play play = Open(35, LocalizationLanguage.Spanish, out _);
        double begin = Time.Now, since = begin;
        string page = "";
        play.Until(() => play.Find<FilmPlayer>().IsOver, seconds: 120, () =>
        {
            string now = Scenes.Find("Words")?.Find<Label>()?.Text ?? "";
            if (now == page) return;
            // Checked when the words change, for the sentence that has just gone: ten words must
            // have stayed for more than 5.9 seconds. Time without words is not checked.
            if (page != "") Assert.True(Time.Now - since > 0.59 * page.Split(' ', '\n').Length, $"\"{page}\" goes before a slow reader has read it");
            (page, since) = (now, Time.Now);
        });
        // The whole film, counted from the moment Open returned, takes 45 to 90 seconds.
        Assert.InRange(Time.Now - begin, 45, 90);
    }

    /// <summary>Cut after cut, so quickly that the next one covers a picture that is still coming, the screen would flash.</summary>
    [Fact]
    public void Who_presses_the_arrow_all_the_time_sees_each_picture_without_a_veil()
    {
        using Play play = Open(35, LocalizationLanguage.English, out Film film);
        int seen = 0;
        // Starts as covered, so that the first picture to open counts too.
        bool isCovered = true;
        play.Until(() => play.Find<FilmPlayer>().IsOver, seconds: 60, () =>
        {
            play.Press(Key.Right);
            float veil = Scenes.Find("Curtain")!.Alpha;
            if (isCovered && veil < 0.01f) seen++;
            // Changes at the two ends and keeps its value between them. A veil that goes 0, 0.5, 0
            // adds no second picture, and one that goes 1, 0.4, 1 has shown none.
            if (veil is < 0.01f or > 0.99f) isCovered = veil > 0.5f;
        });
        // A picture covered again before its veil was gone would be missing from this sum.
        Assert.Equal(film.Scenes.Count + 1, seen);                    // and the title
    }

    /// <summary>Small children tap on the people whom they see.</summary>
    [Fact]
    public void Who_is_tapped_hops_and_the_sentence_is_told_to_its_end()
    {
        using Play play = Open(24, LocalizationLanguage.English, out Film film);
        play.Until(() => Scenes.Find("Words")?.Find<Label>() is { Text: not "" }, seconds: 10);
        play.Wait(0.5f);                                              // the curtain is open
        SceneObject shepherd = Scenes.FindAll<FilmActor>().First(actor => actor.Look is Art.FigureView && actor.Object.IsActive).Object;
        string told = Scenes.Find("Words")!.Find<Label>()!.Text;
        // Aims 90 units above the figure's own position.
        play.Tap(Camera.ToScreen(shepherd.WorldPosition + new Vector2(0, 90)));
        float highest = 0;
        for (int i = 0; i < 20; i++)
        {
            play.Frame();
            // Keeps the peak of 20 frames, because the hop is over again when the checks come.
            highest = MathF.Max(highest, shepherd.Nudge.Y);
        }
        play.Press(Key.Space);
        play.Wait(0.5f);
        Assert.InRange(highest, 20, 40);
        // Neither the tap nor the space key has moved the story on, and the figure is back in its
        // place with no nudge left.
        Assert.Equal((told, Vector2.Zero), (Scenes.Find("Words")!.Find<Label>()!.Text, shepherd.Nudge));
    }

    [Fact]
    public void The_close_button_and_the_back_key_leave_at_once()
    {
        foreach (Action<Play> leave in new Action<Play>[] { play => play.Tap("Close"), play => play.Press(Key.Escape) })
        {
            using Play play = Open(14, LocalizationLanguage.English, out _);
            // Waits for a scene with the sea in it, so that there is more than music to be
            // silenced by leaving.
            play.Until(() => World.Current.Mixer.Playing.Any(it => it.Clip.Name == "waves"), seconds: 60);
            leave(play);
            play.Until(() => play.Scene == "GameSelection", seconds: 1);
            play.Wait(1);
            Assert.Single(World.Current.Mixer.Playing);               // the music: narrator and sea are quiet
        }
    }

    /// <summary>It may be another child who opens it the next time.</summary>
    [Fact]
    public void A_film_that_was_left_in_the_middle_begins_at_its_beginning()
    {
        using Play play = Open(3, LocalizationLanguage.English, out Film film);
        play.Until(() => play.Find<FilmPlayer>().Scene == 2, seconds: 60);
        play.Press(Key.Escape);
        play.Until(() => play.Scene == "GameSelection", seconds: 2);
        // Shows the same film object once more, so a place remembered from the first visit would
        // be noticed below.
        FilmScreen.Show(film, Kelmo.Themes.Of(AppController.SELECTED_WEEK));
        play.Until(() => play.Scene == FilmScreen.Name, seconds: 2);
        play.Until(() => Scenes.Find("Words")?.Find<Label>() is { Text: not "" }, seconds: 10);
        Assert.Equal(film.Scenes[0].Moments[0].Words!.Now, Scenes.Find("Words")!.Find<Label>()!.Text.Replace('\n', ' '));
    }

    [Theory]
    [InlineData("sad, walks to 200", Art.Mood.Sad)]
    [InlineData("kneels, afraid, runs to 200", Art.Mood.Surprised)]
    [InlineData("sad, walks to 200, points", Art.Mood.Sad)]
    [InlineData("sad, cheers, walks to 200", null)]
    public void Who_goes_somewhere_takes_the_feeling_along(string acts, Art.Mood? face)
    {
        // The smallest script that can be read: a scene, a sentence in three languages and the
        // take-home line.
        Film film = FilmReader.Read($"scene Hills\nNoah at -200, {acts}\nA | B | C\ntake home A | B | C");
        SceneObject place = Stage.Build(film.Scenes[0], () => false);
        using var bench = new Engine.Bench(place);
        place.Active = true;
        Routine[] all = place.Get<Stage>().Play(film.Scenes[0].Moments[0]);
        FilmActor noah = place.Get<Stage>().Find("noah");
        var person = (Art.FigureView)noah.Look;
        // Null in a row stands for the mood that Noah has in the cast.
        face ??= Art.Cast.Noah.Mood;
        // Stops at -100, a quarter of the way from -200 to 200, so the first check sees him
        // walking. The limit of 600 frames ends the loop if he never gets there.
        for (int i = 0; i < 600 && noah.Object.X < -100; i++) bench.Frames(1);
        Assert.Equal(face, person.Mood);
        // The second check comes when the acts are done: arriving may not change the face either.
        for (int i = 0; i < 600 && !all.All(act => act.IsDone); i++) bench.Frames(1);
        Assert.Equal(face, person.Mood);
    }

    [Theory]
    [InlineData("scene Moon base\nA | B | C", "line 1", "Moon base")]
    [InlineData("scene Hills\nDragon at left\nA | B | C", "line 2", "Dragon")]
    [InlineData("scene Hills\nNoah dances\nA | B | C", "line 2", "dances")]
    [InlineData("scene Hills\nNoah walks to the left twice\nA | B | C", "line 2", "twice")]
    [InlineData("scene Hills\nOnly one | or two", "line 2", "three languages")]
    [InlineData("scene Hills, near\nA | B | C", "line 1", "close")]
    [InlineData("scene Hills\nsound moo\nA | B | C", "line 2", "moo")]
    [InlineData("music moo\nscene Hills\nA | B | C", "line 1", "moo")]
    [InlineData("scene Hills\nanother\nA | B | C", "line 2", "nobody")]
    [InlineData("scene Hills\nA | B | C", "take home", "")]
    [InlineData("", "scene", "")]
    public void A_word_that_is_not_known_is_named_with_its_line(string text, string line, string word)
    {
        string fault = Assert.Throws<FormatException>(() => FilmReader.Read(text)).Message;
        // The message must name the place as well as the word. Where the row's word is empty, the
        // check for it passes with any message, and this one alone decides.
        Assert.Contains(line, fault);
        Assert.Contains(word, fault);
    }

    /// <summary>
    /// Chooses the theme before it reads ThemeBook.Now, shows the film and returns when the film's
    /// screen is the current scene. The caller disposes the Play.
    /// </summary>
    static Play Open(int number, LocalizationLanguage language, out Film film)
    {
        Play play = Play.Program(language);
        AppController.SELECTED_WEEK = (AppConstants.Theme)number;
        ThemeRow theme = Kelmo.Themes.Of(AppController.SELECTED_WEEK);
        film = ThemeBook.Now.Film;
        FilmScreen.Show(film, theme);
        play.Until(() => play.Scene == FilmScreen.Name, seconds: 1);
        return play;
    }
}
