/*
 * Opens a lesson as a Play, brings about one situation by moving Kiro, raising a lesson event or
 * calling a handler, lets a little time pass, and then looks at the result. For sound that is
 * Heard, the clip names in the mixer of the current World, so a Play has to be open before it is
 * read. The tests about language, week and spelling compare texts or numbers instead.
 */
using Collectables;
using Dravon.Loading;
using Kelmo.Games.LessonPlatformer;
using Managers;
using Settings;
using Sound;

namespace Kelmo.Tests.Games;

/// <summary>What is heard, and in which language a lesson is told.</summary>
public sealed class LessonPlatformerSound
{
    static readonly AudioClip wind = Sounds.Effect("wind"), rain = Sounds.Effect("rain");

    /// <summary>
    /// Read anew at each call, so two calls may differ once time has passed. A clip that plays
    /// twice is listed twice, which lets a test count how often it rings.
    /// </summary>
    static string[] Heard => [.. World.Current.Mixer.Playing.Select(it => it.Clip.Name)];

    [Fact]
    public void On_each_channel_a_new_sound_takes_the_place_of_the_one_before()
    {
        using Play play = LessonPlatformerTests.Open(24);
        BT_AudioHandler handler = BT_AudioHandler.instance!;
        // The list below is compared as a whole, so music still playing would make it fail.
        handler.StopMusc();
        handler.PlayAmbience(wind, Loop: true);
        handler.PlayAmbience(rain, Loop: true);
        handler.PlaySfx(BT_AudioHandler.Coin);
        handler.PlaySfx(BT_AudioHandler.Jump);
        // The second source keeps the star from taking the place of the jump, as the jump took
        // that of the coin.
        handler.PlaySfx(BT_AudioHandler.Star, SecondaryAudioSource: true);
        handler.PlayMovementSfx();
        // Sorted by name, because the order within the mixer doesn't matter. That wind and coin
        // are missing shows that each was replaced.
        Assert.Equal(["jump", "rain", "star", "step"], Heard.Order());
        handler.StopAmbience();
        Assert.DoesNotContain("rain", Heard);
    }

    /// <summary>It was heard in caves and halls, too.</summary>
    [Fact]
    public void The_wind_blows_only_where_there_is_no_roof()
    {
        using Play play = LessonPlatformerTests.Open(13);             // from red rocks into a cave
        play.Until(() => Scenes.Find("Input") is { IsActive: true }, seconds: 20, meanwhile: play.Fairly);
        Assert.Contains("wind", Heard);
        Course course = play.Find<Journey>().Course;
        // The cave comes first: the wind, just heard, has to stop there, and then to begin again
        // under the open sky.
        foreach (var (land, isHeard) in new[] { (1, false), (0, true) })
        {
            // Half a unit beside the lamp of the first part with this land; First throws if the
            // course has none.
            play.Find<PlayerScripts.PlayerCollider>().Object.WorldPosition = new(course.Parts.First(part => part.Land == land).Lamp + 0.5f, Course.Ground);
            play.Wait(0.2f);
            Assert.Equal(isHeard, Heard.Contains("wind"));
        }
    }

    /// <summary>From the menu into the lesson one tune plays on; with the lesson, or on another way out, it ends.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void The_tune_goes_on_into_the_lesson_and_ends_with_it(bool isPlayedToTheEnd)
    {
        using Play play = Play.Game(LessonPlatformer.Folder);
        AppController.SELECTED_WEEK = (AppConstants.Theme)13;
        play.Wait(1);
        // The voice itself is kept, not its name: a tune that stopped and began again would be
        // another voice, and the check after the scene change would notice.
        Voice laboratory = Assert.Single(World.Current.Mixer.Playing, it => it.Clip.Name.StartsWith("laboratory", StringComparison.Ordinal));
        play.Find<MainMenuHandler>().CallPlayGame();
        play.Until(() => Scenes.Find<DialogueScript>() is not null, seconds: 5);
        play.Wait(0.5f);
        Assert.True(laboratory.IsPlaying);
        // Fetched while the lesson is there, so that the same handler can be asked afterwards
        // whether it is gone.
        BT_AudioHandler handler = BT_AudioHandler.instance!;
        if (isPlayedToTheEnd)
        {
            LessonEvents.LessonEnds.Raise();
            play.Until(() => Scenes.Find<CongratulationsController>() is not null, seconds: 60, meanwhile: play.Fairly);
        }
        else
        {
            LoadingManager.Scene.Load("GameSelection");
            play.Until(() => World.Current.Scenes.Game is null, seconds: 10);
            play.Wait(0.1f);
        }
        Assert.False(handler.Alive());
        Assert.DoesNotContain(Heard, name => name.StartsWith("laboratory", StringComparison.Ordinal));
    }

    [Fact]
    public void While_somebody_works_on_a_lesson_it_has_a_language_and_a_week_of_its_own()
    {
        using Play play = Play.Game(LessonPlatformer.Folder);
        LocalizationManager.Instance.CurrentLanguage = LocalizationLanguage.English;
        // The two languages differ on purpose. With DevelopmentMode the one in the settings
        // counts, without it the one of the LocalizationManager, so the second manager has to give
        // English although its settings say 2.
        var settings = new BT_GameSettings { DevelopmentMode = true, currentLanguage = (int)LocalizationLanguage.Spanish };
        Lesson lesson = Lesson.Read(24);
        Assert.Equal(lesson.Before[0].Es, new AttributesManager(lesson, settings).currentClass.Before[0].Now);
        Assert.Equal(lesson.Before[0].En, new AttributesManager(lesson, new BT_GameSettings { currentLanguage = 2 }).currentClass.Before[0].Now);

        // Week 5 is chosen, but ForceClass puts Theme in its place, so 31 has to come out.
        AppController.SELECTED_WEEK = (AppConstants.Theme)5;
        new MainMenuHandler { ForceClass = true, Theme = (AppConstants.Theme)31 }.ChooseClass();
        Assert.Equal(31, Lesson.Chosen);
    }

    /// <summary>
    /// The words are keys without accents; what is spelled has capitals and the accents of its
    /// language.
    /// </summary>
    [Theory, InlineData("perdao", 1, "FORGIVENESS"), InlineData("fe", 0, "FÉ"), InlineData("sabedoria", 2, "SABIDURÍA")]
    public void A_word_is_spelled_in_the_chosen_language(string word, int language, string letters)
    {
        using var world = new World();
        Assert.Equal(letters, BT_CoinsMaster.Spell(word, new BT_GameSettings { DevelopmentMode = true, currentLanguage = language }));
    }

    /// <summary>
    /// A letter stands twice coinsSpacing from the one before: 0.7 gives 1.4 to the right, or 1.4
    /// down if upright. The fourth is three steps from the first, at 4.2 or -4.2.
    /// </summary>
    [Theory, InlineData(false, 1.4f, 0), InlineData(true, 0, -1.4f)]
    public void Its_letters_hang_side_by_side_or_one_below_the_other_until_they_are_taken(bool isUpright, float right, float up)
    {
        using Play play = LessonPlatformerTests.Open(24);
        LessonEvents.LessonStarts.Raise();
        play.Wait(0.1f);
        string word = Lesson.Read(24).Word;
        var all = new SceneObject("Another word", at: (20, 30)) { new BT_CoinsMaster { word = word, verticalSpawn = isUpright, coinsSpacing = 0.7f } };
        Scenes.Active.Add(all);
        play.Wait(0.1f);
        Assert.Equal(BT_CoinsMaster.Spell(word, new BT_GameSettings()).Select(letter => $"{letter} Coin"), all.Children.Select(it => it.Name));
        // Rounded, since adding up floats may leave a tiny remainder. Index 3 needs a word of at
        // least four letters.
        Assert.Equal((3 * right, 3 * up), (MathF.Round(all.Children[3].X, 2), MathF.Round(all.Children[3].Y, 2)));
        play.Find<PlayerScripts.PlayerCollider>().Object.WorldPosition = all.Children[3].WorldPosition;
        play.Wait(0.1f);
        Assert.False(all.Children[3].Active);
    }

    [Fact]
    public void A_coin_beside_the_way_rings_once_and_is_gone_when_its_stars_are()
    {
        using Play play = LessonPlatformerTests.Open(24);
        LessonEvents.LessonStarts.Raise();
        play.Wait(0.1f);
        SceneObject coin = Scenes.FindAll<CoinBehaviour>()[0].Object;
        play.Find<PlayerScripts.PlayerCollider>().Object.WorldPosition = coin.WorldPosition;
        play.Wait(0.1f);
        // Already after 0.1 s the look is hidden, while the coin itself has to stay for its stars;
        // a second later it is destroyed.
        Assert.Equal((1, false), (Heard.Count(name => name == "coin"), coin.Child("Look")!.Active));
        play.Wait(1);
        Assert.False(coin.Alive());
    }
}
