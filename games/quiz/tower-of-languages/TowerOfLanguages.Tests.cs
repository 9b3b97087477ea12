namespace Kelmo.Games.TorreDeBabel2;

public sealed class TowerOfLanguagesTests
{
    static TB2_UIController Ui => TB2_UIController.instance;

    static TB2_LevelController Level => Scenes.Find<TB2_LevelController>()!;

    /// <summary>For each word and each language the sentence's own version is on a balloon, and every sign can be written.</summary>
    [Theory]
    [InlineData(LocalizationLanguage.Portuguese)]
    [InlineData(LocalizationLanguage.English)]
    [InlineData(LocalizationLanguage.Spanish)]
    public void Each_of_the_eleven_words_can_be_found(LocalizationLanguage language)
    {
        using Play play = Begin(language);
        for (int word = 0; word <= 10; word++)
        {
            play.Until(() => Level.CanChoose && Ui.wordIndex == word, seconds: 6);
            play.Wait(1);
            string[] offered = [.. Level.Balloons.Select(balloon => balloon.Word)];
            Assert.Contains(Ui.Expected, offered);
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
        Assert.Equal((3, false, false), (Ui.lives, Ui.tutorial1.Active, Ui.intro.Active));         // all is known by now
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
        for (int word = 0; word < 2; word++)
        {
            Choose(play, rightly: true);
            play.Tap("Next");
            play.Wait(0.2f);
        }
        TB2_Balloon[] old = [.. Scenes.FindAll<TB2_Balloon>()];
        foreach (TB2_Balloon balloon in old) balloon.Clicked();
        play.Wait(0.5f);
        Assert.False(play.CanTap("Press"));
        play.Until(() => Level.CanChoose, seconds: 6);
        foreach (TB2_Balloon balloon in old) balloon.Clicked();
        Assert.False(Level.hasChosen);
    }

    [Theory]
    [InlineData(LocalizationLanguage.English, "Previous word", "GAVE UP", "DESISTIRAM")]
    [InlineData(LocalizationLanguage.Spanish, "Previous language", "DIOS", "الله")]
    public void The_book_turns_round(LocalizationLanguage language, string button, string own, string other)
    {
        using Play play = Begin(language);
        play.Tap("Closed book");
        play.Wait(0.5f);
        play.Tap(button);
        Assert.True(play.Sees(own) && play.Sees(other));
    }

    /// <summary>Who can't read turns the pages until both signs are ticked: then the word of the right balloon stands there.</summary>
    [Theory]
    [InlineData(LocalizationLanguage.English)]
    [InlineData(LocalizationLanguage.Spanish)]                        // asked for Spanish too, which stands on the left page
    public void The_book_tells_every_word_that_is_asked_for(LocalizationLanguage language)
    {
        using Play play = Begin(language);
        for (int word = 0; word <= 10; word++)
        {
            play.Until(() => Level.CanChoose && Ui.wordIndex == word, seconds: 6);
            play.Tap("Closed book");
            play.Wait(0.5f);
            TurnTo("Same word", by: "Next word", most: 11);
            bool isOwn = Words.Wanted(word) == Words.Own;
            if (!isOwn) TurnTo("Same language", by: "Next language", most: 6);
            Assert.Equal(Ui.Expected, Scenes.Find("Open book")!.Child(isOwn ? "Word" : "Translated")!.Get<Label>().Text);
            play.Tap("Close book");
            play.Wait(0.5f);
            Choose(play, rightly: true);
            play.Tap("Next");
        }

        void TurnTo(string tick, string by, int most)
        {
            for (int i = 0; i < most && Scenes.Find(tick) is not { IsActive: true }; i++) play.Tap(by);
            Assert.True(Scenes.Find(tick)!.IsActive);
        }
    }

    static Play Begin(LocalizationLanguage language = LocalizationLanguage.English)
    {
        Play play = Play.Game("tower-of-languages", language);
        play.Tap("Play");
        play.Wait(5);
        for (int page = 0; page < 3; page++)
        {
            play.Tap("Next");
            play.Wait(0.5f);
        }
        return play;
    }

    static void TapBalloon(Play play, bool rightly)
    {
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
