namespace Kelmo.Games.JesusEnsinaOrar2;

public sealed class LordsPrayerPlanksTests
{
    static JEO2_GameController Game => Scenes.Find<JEO2_GameController>()!;

    /// <summary>Also while a verse is being prayed, and after the last one.</summary>
    [Theory]
    [InlineData(LocalizationLanguage.Portuguese)]
    [InlineData(LocalizationLanguage.English)]
    [InlineData(LocalizationLanguage.Spanish)]
    public void Every_verse_can_be_finished_and_no_word_comes_twice(LocalizationLanguage language)
    {
        using Play play = Begin(language);
        play.Until(() => play.Scene == "Victory", seconds: 600, meanwhile: () =>
        {
            string[] words = [.. Game.Planks.Where(plank => !plank.IsSpecial).Select(plank => plank.Word)];
            Assert.Equal(Game.m_level == 0 ? 4 : 6, words.Length);
            Assert.DoesNotContain("", words);
            Assert.Equal(words.Length, words.Distinct().Count());
            play.Fairly();
        });
    }

    /// <summary>In the gap and on the plank stands the same picture: a word without one would stop the game.</summary>
    [Theory]
    [InlineData(LocalizationLanguage.Portuguese)]
    [InlineData(LocalizationLanguage.English)]
    [InlineData(LocalizationLanguage.Spanish)]
    public void Each_word_has_its_picture(LocalizationLanguage language)
    {
        using Play play = Begin(language);
        string[] words = [.. Verse.All.SelectMany(verse => verse.Missing), .. Texts.Get("others").Split(' ')];
        Assert.All(words, word => Assert.NotNull(Signs.Of(word)));
        foreach (Verse verse in Verse.All) Assert.Equal(verse.Missing.Count, verse.Missing.Select(Signs.Of).Distinct().Count());
    }

    [Fact]
    public void A_falling_plank_and_a_prayed_verse_take_no_taps()
    {
        using Play play = Begin();
        JEO2_PlankController wrong = Seen(plank => !Game.Lacks(plank.Word));
        Vector2 place = PlaceOf(wrong);
        play.Tap(place);
        play.Tap(place);
        Assert.Equal(2, Game.m_lifes);
        play.Until(() => Game.m_changingLevel, seconds: 120, meanwhile: play.Fairly);
        int hearts = Game.m_lifes;
        foreach (JEO2_PlankController plank in Game.Planks.Where(plank => MathF.Abs(plank.Object.X) < 600).ToArray()) play.Tap(PlaceOf(plank));
        Assert.Equal((hearts, 0), (Game.m_lifes, Game.m_level));
        play.Until(() => Game.m_level == 1, seconds: 5);
    }

    /// <summary>With full hearts another one changes nothing; the last one that is lost ends the game.</summary>
    [Fact]
    public void Kiro_brings_a_heart_and_Grumo_takes_one()
    {
        using Play play = Begin();
        JEO2_PlankController swing = Game.Planks.Single(plank => plank.IsSpecial);
        bool hasHelped = false;
        play.Until(() => Game.m_lifes == 1 && hasHelped, seconds: 3000, meanwhile: () =>
        {
            if (swing.m_isFalling || !play.CanTap(swing.Board) || (swing.m_specialType == "Grumo" && Game.m_lifes == 1)) return;
            int before = Game.m_lifes;
            play.Tap(swing.Board);
            bool helps = swing.m_specialType == "Kiro";
            Assert.Equal(helps ? Math.Min(3, before + 1) : before - 1, Game.m_lifes);
            hasHelped |= helps && before < 3;
        });
        play.Tap("Say again");
        play.Tap(Seen(plank => !Game.Lacks(plank.Word)).Board);
        play.Until(() => !((VerseBoard)Scenes.Find("Verse")!).IsSpeaking, seconds: 20, meanwhile: () => Assert.Null(Scenes.Find("End panel")));       // the verse is heard to its end
        play.Until(() => play.CanTap("Again"), seconds: 3);
        Assert.Equal((1, false), (Game.m_lifes, Game.IsPlaying));
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => Scenes.Find<JEO2_GameController>() is { m_lifes: 3, IsPlaying: true }, seconds: 5);
    }

    /// <summary>Its fall takes longer than the rest of its way.</summary>
    [Fact]
    public void Who_is_touched_at_the_very_edge_comes_again()
    {
        using Play play = Begin();
        JEO2_PlankController swing = Game.Planks.Single(plank => plank.IsSpecial);
        play.Until(() => swing.m_specialType != "" && swing.Object.X > 700, seconds: 60);
        play.Tap(new Vector2(632, PlaceOf(swing).Y));
        Assert.True(swing.m_isFalling);
        play.Until(() => !swing.m_isFalling && MathF.Abs(swing.Object.X) < 200, seconds: 40);
        Assert.True(play.CanTap(swing.Board));
    }

    [Fact]
    public void At_the_end_the_whole_prayer_can_be_read_too()
    {
        using Play play = Begin();
        Scenes.Load("Victory");
        var read = new List<string>();
        play.Frame();
        play.Until(() => play.Scene != "Victory", seconds: 80, meanwhile: () =>
        {
            if (Scenes.Find("Sign") is SpokenSign { IsActive: true } sign && sign.Find<Label>() is { Text: string words } && read.LastOrDefault() != words) read.Add(words);
        });
        Assert.Equal(Verse.All.Select(verse => verse.Written), read);
    }

    static Vector2 PlaceOf(JEO2_PlankController plank) => plank.Object.WorldPosition + new Vector2(0, Pictures.PlankMiddle);

    static JEO2_PlankController Seen(Func<JEO2_PlankController, bool> suits) =>
        Game.Planks.First(plank => !plank.IsSpecial && !plank.m_isFalling && MathF.Abs(plank.Object.X) < 420 && suits(plank));

    static Play Begin(LocalizationLanguage language = LocalizationLanguage.English)
    {
        Play play = Play.Game("lords-prayer-planks", language);
        Scenes.Load("Game");
        play.Until(() => Scenes.Find<JEO2_GameController>() is { IsPlaying: true }, seconds: 5);
        play.Wait(0.1f);
        return play;
    }
}
