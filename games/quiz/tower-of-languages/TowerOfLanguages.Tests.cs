/*
 * Plays the game through simulated taps and checks its words, hearts, old balloons and word book.
 * All but one of the tests start with Begin, which taps Play and reads the three tutorial pages.
 * Choose then picks a balloon and presses the button, while the tap on Next is left to the test.
 * Expected values are read from the running controllers through Ui and Level, so the game has to
 * be open before either is used.
 */
namespace Kelmo.Games.TorreDeBabel2;

public sealed class TowerOfLanguagesTests
{
    static TB2_UIController Ui => TB2_UIController.instance;

    static TB2_LevelController Level => Scenes.Find<TB2_LevelController>()!;

    /// <summary>The sentence's own version is on the balloon of the child who looks like the one who asks, and every sign can be written.</summary>
    [Theory]
    [InlineData(LocalizationLanguage.Portuguese)]
    [InlineData(LocalizationLanguage.English)]
    [InlineData(LocalizationLanguage.Spanish)]
    public void Each_of_the_eleven_words_can_be_found(LocalizationLanguage language)
    {
        using Play play = Begin(language);
        for (int word = 0; word <= 10; word++)
        {
            // Words with an even index above 0 wait 3.5 seconds for their new row; six seconds
            // leave room for that.
            play.Until(() => Level.CanChoose && Ui.wordIndex == word, seconds: 6);
            play.Wait(1);
            string[] offered = [.. Level.Balloons.Select(balloon => balloon.Word)];
            // Single also fails if no balloon, or more than one, belongs to a child with the
            // asker's language.
            Assert.Equal(Ui.Expected, Assert.Single(Level.Balloons, balloon => balloon.Holder.Language == Ui.Asker.Language).Word);
            Assert.Empty(offered.SelectMany(Fonts.MissingIn));
            Choose(play, rightly: true);
            play.Tap("Next");
        }
        play.Until(() => play.Scene == "Victory", seconds: 5);
    }

    [Fact]
    public void The_third_wrong_word_ends_the_game_and_a_new_try_has_all_hearts()
    {
        using Play play = Begin();
        // Counts the hearts left after each mistake: 2, 1, 0. The word index stays 0, since a
        // wrong word does not move the game on.
        for (int lives = 2; lives >= 0; lives--)
        {
            Choose(play, rightly: false);
            Assert.Equal((lives, 0), (Ui.lives, Ui.wordIndex));
            play.Tap("Next");
            play.Wait(1);
        }
        Assert.True(Scenes.Find("End panel") is EndPanel { IsLost: true });
        play.Tap("Again");
        play.Wait(1);
        Assert.Equal((3, false, true), (Ui.lives, Ui.intro.Active, Ui.tutorial1.Active));          // the story is known by now
        ReadOn(play, pages: 2);
        Assert.True(Ui.Listens);
    }

    /// <summary>Two quick presses take one heart.</summary>
    [Fact]
    public void A_word_is_judged_once()
    {
        using Play play = Begin();
        TapBalloon(play, rightly: false);
        Ui.ConfirmWord();
        Ui.ConfirmWord();
        play.Wait(2);
        Assert.Equal(2, Ui.lives);
    }

    /// <summary>While the tower grows, neither the old balloons nor the empty row take taps.</summary>
    [Fact]
    public void Old_balloons_are_scenery()
    {
        using Play play = Begin();
        // Two right words are needed: word 1 still uses the first row, and only word 2 lets the
        // tower grow.
        for (int word = 0; word < 2; word++)
        {
            Choose(play, rightly: true);
            play.Tap("Next");
            play.Wait(0.2f);
        }
        // Taken 0.2 seconds after Next, long before the new row is built, so it holds old balloons
        // only.
        TB2_Balloon[] old = [.. Scenes.FindAll<TB2_Balloon>()];
        foreach (TB2_Balloon balloon in old) balloon.Clicked();
        play.Wait(0.5f);
        Assert.False(play.CanTap("Press"));
        play.Until(() => Level.CanChoose, seconds: 6);
        // The new row can be chosen from now, so here the old ones are turned away because
        // Balloons does not contain them, not because CanChoose is false.
        foreach (TB2_Balloon balloon in old) balloon.Clicked();
        Assert.False(Level.hasChosen);
    }

    /// <summary>
    /// With eleven words, ten steps forward and one step back both reach index 10, and eleven steps
    /// return to 0. With six other languages, one step back from 0 gives 5, Arabic, and six forward
    /// end at 0 again.
    /// </summary>
    [Theory]
    [InlineData(LocalizationLanguage.English, "Next word", 10, "GAVE UP", "PORTUGUESE", "DESISTIRAM")]
    [InlineData(LocalizationLanguage.English, "Previous word", 1, "GAVE UP", "PORTUGUESE", "DESISTIRAM")]
    [InlineData(LocalizationLanguage.Portuguese, "Next word", 11, "DEUS", "INGLÊS", "GOD")]
    [InlineData(LocalizationLanguage.Spanish, "Previous language", 1, "DIOS", "ÁRABE", "الله")]
    [InlineData(LocalizationLanguage.Spanish, "Next language", 6, "DIOS", "INGLÉS", "GOD")]
    public void The_book_turns_round_and_opens_where_it_was_left(LocalizationLanguage language, string button, int times, string word, string name, string translated)
    {
        using Play play = Begin(language);
        play.Tap("Closed book");
        play.Wait(0.5f);
        for (int i = 0; i < times; i++) play.Tap(button);
        play.Tap("Close book");
        // Reopened before reading, to show that closing keeps both positions.
        play.Tap("Closed book");
        Assert.Equal([word, name, translated], new[] { "Word", "Language", "Translated" }.Select(InBook));
    }

    /// <summary>The arrow of the last page lies over a balloon, and then over the button that sends it down.</summary>
    [Fact]
    public void Who_taps_the_last_page_twice_has_chosen_nothing()
    {
        using Play play = Play.Game("tower-of-languages");
        play.Tap("Play");
        play.Wait(5);
        // Begin is not used, as it waits a second after the last page, and here the taps must
        // follow after 0.2 seconds.
        ReadOn(play, pages: 2);
        play.Tap("Next");
        play.Wait(0.2f);
        foreach (TB2_Balloon balloon in Level.Balloons) balloon.Clicked();
        Assert.False(Level.hasChosen);
    }

    static string InBook(string label) => Ui.Book.Tree().First(it => it.Name == label).Get<Label>().Text;

    static Play Begin(LocalizationLanguage language = LocalizationLanguage.English)
    {
        Play play = Play.Game("tower-of-languages", language);
        play.Tap("Play");
        play.Wait(5);
        ReadOn(play, pages: 3);
        return play;
    }

    static void ReadOn(Play play, int pages)
    {
        for (int page = 0; page < pages; page++)
        {
            play.Tap("Next");
            play.Wait(1);
        }
    }

    static void TapBalloon(Play play, bool rightly)
    {
        // Compares from left to right: with rightly false, the first balloon whose word is not the
        // expected one is tapped.
        play.Tap(Level.Balloons.First(balloon => balloon.Word == Ui.Expected == rightly).Picture);
        play.Wait(0.6f);
    }

    static void Choose(Play play, bool rightly)
    {
        TapBalloon(play, rightly);
        play.Tap("Press");
        play.Wait(2);
    }
}
