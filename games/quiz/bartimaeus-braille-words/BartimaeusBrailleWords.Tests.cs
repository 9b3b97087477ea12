/*
 * Plays the Braille spelling game from the start and checks its clock, the handling of wrong
 * tablets, the help it gives and the letters of the chart. Begin lets play.Fairly get through
 * whatever comes before the first word and returns once the controller is playing. The tests then
 * act on the tablets and boxes of the current word, which in English is SEE at first and JERICHO
 * at the last level. One test leaves the scenes aside and compares the dots of whole alphabets.
 */
using Art;

namespace Kelmo.Games.ACuraDoCegoBartimeu2;

public sealed class BartimaeusBrailleWordsTests
{
    /// <summary>
    /// Looked up on every use, because a restart or a change of scene can bring a new controller.
    /// Where there may be none, the tests call Scenes.Find themselves and allow for null.
    /// </summary>
    static CCB2_GameController Game => Scenes.Find<CCB2_GameController>()!;

    /// <summary>Twelve seconds for each letter, and all three words are found in time.</summary>
    [Fact]
    public void A_slow_child_reads_all_words()
    {
        using Play play = Begin();
        play.Until(() => play.Scene == "Victory", seconds: 400, meanwhile: () =>
        {
            play.Fairly();
            play.Wait(11);
        });
    }

    /// <summary>With each word it runs from the first move on, while nothing lies over the tablets.</summary>
    [Fact]
    public void The_clock_waits_for_the_first_move_the_hint_and_the_answer()
    {
        using Play play = Begin();
        // Longer than the two minutes on the clock: had it been running, it would have reached
        // zero. The same wait is used below for the hint and for the answer.
        play.Wait(130);
        Assert.Equal("02:00", Game.m_clockText.Text);
        play.Tap(new Vector2(0, -340));
        play.Keep(Key.Tab);                                           // at the first word it waits for who does nothing
        play.Wait(10);
        play.Keep();
        play.Tap("Hint");
        string seen = Game.m_clockText.Text;
        Assert.Equal("01:49", seen);
        play.Wait(130);
        Assert.Equal(seen, Game.m_clockText.Text);
        play.Tap("Next");
        play.Until(() => play.CanTap("Next"), seconds: 30, meanwhile: play.Fairly);
        seen = Game.m_clockText.Text;
        play.Wait(130);
        // The scene is compared too, so that a clock standing still can't be mistaken for a game
        // that has ended.
        Assert.Equal((seen, "Game"), (Game.m_clockText.Text, play.Scene));
        play.Tap("Next");
        play.Wait(5);
        // The next word begins with a full clock; the time left from the first isn't carried over.
        Assert.Equal((2, "02:00"), (Game.m_level, Game.m_clockText.Text));
    }

    /// <summary>Time is up while a right tablet is in the hand: it isn't judged any more, and the game begins again with the first word.</summary>
    [Fact]
    public void Who_runs_out_of_time_begins_again()
    {
        using Play play = Begin();
        SceneObject last = Game.Letters.First(letter => letter.Name == "S");
        play.Down(last.WorldPosition);
        play.Frame();
        play.Move(Game.Word!.Boxes[0].Object.WorldPosition);
        // The clock has 120 seconds, so the tablet is let go over its box at the very end of them.
        play.Wait(119.5f);
        play.Up();
        play.Wait(1);
        Assert.False(Game.Word.Boxes[0].IsFull);
        play.Tap("Again");
        // Both are needed: the old controller is at level 1 too, but it is no longer playing.
        play.Until(() => Scenes.Find<CCB2_GameController>() is { IsPlaying: true, m_level: 1 }, seconds: 5);
    }

    /// <summary>Nobody wins by trying all tablets quickly.</summary>
    [Fact]
    public void A_wrong_tablet_is_away_for_a_while_and_no_other_can_be_taken()
    {
        using Play play = Begin();
        // A tablet is named by its letter, so this picks one that the word SEE doesn't contain and
        // one that it begins with.
        SceneObject wrong = Game.Letters.First(letter => !"SEE".Contains(letter.Name)), right = Game.Letters.First(letter => letter.Name == "S");
        Vector2 home = wrong.Position;
        play.Drag(wrong, Game.Word!.Boxes[0].Object);
        play.Wait(1);
        // One second after the mistake even the right tablet isn't accepted. After 0.6 seconds
        // more the wrong one is exactly at home again, and the same drag fills the box.
        play.Drag(right, Game.Word.Boxes[0].Object);
        Assert.False(Game.Word.Boxes[0].IsFull);
        play.Wait(0.6f);
        Assert.Equal(home, wrong.Position);
        play.Drag(right, Game.Word.Boxes[0].Object);
        Assert.True(Game.Word.Boxes[0].IsFull);
    }

    /// <summary>Without chart and dots: each tablet in turn to the first place that is free.</summary>
    [Theory]
    [InlineData(LocalizationLanguage.Portuguese)]
    [InlineData(LocalizationLanguage.English)]
    [InlineData(LocalizationLanguage.Spanish)]
    public void Who_only_tries_all_tablets_does_not_find_the_last_word_in_time(LocalizationLanguage language)
    {
        using Play play = Begin(language);
        play.Until(() => Game is { m_level: CCB2_GameController.Levels, IsPlaying: true }, seconds: 120, meanwhile: play.Fairly);
        int tried = 0;
        // Ends when the word is right, when "Again" can be tapped, or when the controller is gone.
        // The first and the last would make the test fail below, since it expects the time to run
        // out.
        while (Scenes.Find<CCB2_GameController>() is { Word.IsRight: false } && !play.CanTap("Again"))
        {
            SceneObject[] loose = [.. Game.Letters.Where(letter => letter.Get<DragPiece>().Place is null)];
            // The count goes on over all turns and is wrapped by the number of loose tablets,
            // which shrinks as boxes fill, so the index stays in range and the tablets take turns.
            if (Game.IsPlaying) play.Drag(loose[tried++ % loose.Length], Game.Word!.Boxes.First(box => !box.IsFull).Object, seconds: 0.4f);
            play.Wait(0.3f);
        }
        Assert.True(play.CanTap("Again"));
    }

    /// <summary>Else it would only be copied. Neither a mistake nor a long pause tells it; who has lost sees it.</summary>
    [Fact]
    public void The_last_word_has_to_be_known()
    {
        using Play play = Begin();
        play.Until(() => Game is { m_level: CCB2_GameController.Levels, IsPlaying: true }, seconds: 120, meanwhile: play.Fairly);
        play.Wait(5);
        Assert.Equal("", Told());
        play.Drag(Game.Letters.First(letter => !"JERICHO".Contains(letter.Name)), Game.Word!.Boxes[2].Object);
        play.Wait(2);
        Assert.Equal("", Told());
        // Adds up to about half a minute without help, counted from the start of the word.
        play.Wait(25);
        Assert.Equal("", Told());
        // Nothing is done here, so the clock runs out. After that loss the same word has to show
        // all its letters.
        play.Until(() => play.CanTap("Again"), seconds: 120);
        play.Tap("Again");
        play.Until(() => Game is { m_level: CCB2_GameController.Levels, IsPlaying: true }, seconds: 120, meanwhile: play.Fairly);
        Assert.Equal("JERICHO", Told());
    }

    /// <summary>
    /// Opens the hint at the last word and comes back with "Next": of the seven letters just the
    /// first may be shown, so the rest still has to be known.
    /// </summary>
    [Fact]
    public void The_hint_tells_how_the_last_word_begins()
    {
        using Play play = Begin();
        play.Until(() => Game is { m_level: CCB2_GameController.Levels, IsPlaying: true }, seconds: 120, meanwhile: play.Fairly);
        play.Tap("Hint");
        play.Wait(1);
        play.Tap("Next");
        play.Wait(1);
        Assert.Equal("J", Told());
    }

    /// <summary>The places show letters then, and no dots any more. Who has found one letter knows how.</summary>
    [Fact]
    public void Before_the_second_word_a_hand_looks_a_letter_up_in_the_chart()
    {
        using Play play = Begin();
        play.Wait(12);
        // At the first word the hand must stay away, even after 12 seconds of doing nothing.
        Assert.Null(Scenes.Find("Touched"));
        play.Until(() => Game is { m_level: 2, IsPlaying: true }, seconds: 60, meanwhile: play.Fairly);
        play.Until(() => Scenes.Find("Touched") is not null, seconds: Led.Rests + 3);
        play.Until(() => Game.Word!.Boxes[0].IsFull, seconds: 10, meanwhile: play.Fairly);
        play.Wait(1);
        // Watches for 30 seconds in steps of half a second, because a single look at the end would
        // miss a hand that had come and gone.
        for (int i = 0; i < 60; i++)
        {
            play.Wait(0.5f);
            Assert.Null(Scenes.Find("Touched"));
        }
    }

    /// <summary>
    /// Puts together the letters shown in the boxes, in the order of the boxes. A box counts when
    /// its "Sought" child is fully opaque, and its letter is the last character of its object's
    /// name; with no such box the result is empty.
    /// </summary>
    static string Told() => string.Concat(Game.Word!.Boxes.Where(box => box.Object.Child("Sought") is { Alpha: 1 }).Select(box => box.Object.Name[^1]));

    /// <summary>Also those with accents.</summary>
    [Theory]
    [InlineData(LocalizationLanguage.Portuguese)]
    [InlineData(LocalizationLanguage.English)]
    [InlineData(LocalizationLanguage.Spanish)]
    public void Every_letter_that_was_read_shines_in_the_chart(LocalizationLanguage language)
    {
        using Play play = Begin(language);
        play.Until(() => Game is { m_level: CCB2_GameController.Levels, Word.IsRight: true }, seconds: 120, meanwhile: play.Fairly);
        string read = Texts.Get($"word.{CCB2_GameController.Levels}").ToUpperInvariant();
        // Compared without repeats, since the chart keeps a letter once however often it is
        // placed. Show empties the found letters for each word, so those of the last word are all
        // there should be.
        Assert.Equal(read.Distinct().Order(), Scenes.Find("Found")!.Children.Select(letter => letter.Name[0]).Order());
    }

    /// <summary>Two letters with the same dots couldn't be told apart.</summary>
    [Theory]
    [InlineData("ABCDEFGHIJKLMNOPQRSTUVWXYZÁÀÂÃÇÉÊÍÓÔÕÚ", false)]
    [InlineData("ABCDEFGHIJKLMNOPQRSTUVWXYZÁÉÍÑÓÚÜ", true)]
    public void Each_letter_has_dots_of_its_own(string alphabet, bool spanish) =>
        Assert.Equal(alphabet.Length, alphabet.Select(letter => Braille.DotsOf(letter, spanish)).Where(dots => dots != "").Distinct().Count());

    /// <summary>
    /// Waits for IsPlaying and not just for the scene, so that a test can move a tablet at once.
    /// </summary>
    static Play Begin(LocalizationLanguage language = LocalizationLanguage.English)
    {
        Play play = Play.Game("bartimaeus-braille-words", language);
        play.Until(() => Scenes.Find<CCB2_GameController>() is { IsPlaying: true }, seconds: 20, meanwhile: play.Fairly);
        return play;
    }
}
