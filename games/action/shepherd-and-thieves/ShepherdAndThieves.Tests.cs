namespace Kelmo.Games.OBomPastor2;

public sealed class ShepherdAndThievesTests
{
    const string Game = "shepherd-and-thieves";

    static OBP2_ShepherdManager Figures => Scenes.Find<OBP2_ShepherdManager>()!;

    static OBP2_UIManager Ui => Scenes.Find<OBP2_UIManager>()!;

    static bool TapsCount => Scenes.Find<OBP2_Raycaster>()!.CanRaycast;

    /// <summary>The shepherds to remember come back, all of them, and the thieves look like none of them.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void The_same_shepherds_come_back_with_thieves_among_them(int luck)
    {
        using Play play = Begin(luck);
        play.Tap("Next");
        OBP2_Shepherd.Body[] remembered = [.. Seen().Select(it => it.CurrentBody)];
        Assert.Equal(2, remembered.Length);
        FindThieves(play);
        Assert.Equal(3, Seen().Length);
        Assert.Equal(3, Seen().Select(it => it.CurrentBody).Distinct().Count());
        Assert.All(Seen(), it => Assert.Equal(remembered.Contains(it.CurrentBody), it.Innocent));
    }

    /// <summary>The card says to tap him: whoever does so at once need not put it away first.</summary>
    [Fact]
    public void The_thief_can_be_tapped_while_the_card_still_asks_for_him()
    {
        using Play play = Begin();
        play.Tap("Next");
        play.Until(() => Ui.m_roundBeginPopup.Active && Ui.m_whiteTransition.Alpha == 0, seconds: 15);
        play.Frame();
        play.Tap(Seen().First(it => !it.Innocent).Object);
        Assert.False(Ui.m_roundBeginPopup.Active);
        Assert.True(Ui.m_thievesCountText.IsFull);
        play.Until(() => play.Sees("PHASE 2"), seconds: 4);
    }

    /// <summary>A second tap while he shakes himself is free; the last chance ends the game, whatever is tapped after it.</summary>
    [Fact]
    public void Five_taps_on_real_shepherds_lose_and_the_next_try_has_five_again()
    {
        using Play play = Begin();
        play.Tap("Next");
        FindThieves(play);
        SceneObject shepherd = Seen().First(it => it.Innocent).Object, thief = Seen().First(it => !it.Innocent).Object;
        for (int left = 4; left >= 0; left--)
        {
            play.Tap(shepherd);
            if (left > 0) play.Tap(shepherd);
            Assert.Equal(left, Figures.m_chances);
            if (left > 0) play.Wait(0.6f);
        }
        play.Tap(thief.WorldPosition + new Vector2(0, 96));
        Assert.True(thief.IsActive);
        play.Until(() => play.Sees(Texts.Get("hearts")), seconds: 1);
        play.Wait(3);
        Assert.True(play.Sees(Texts.Get("hearts")));
        play.Tap("Again");
        play.Until(() => play.Sees("PHASE 1"), seconds: 2);           // without the tutorial
        Assert.Equal(5, Figures.m_chances);
    }

    [Fact]
    public void The_time_to_find_them_runs_out()
    {
        using Play play = Begin();
        play.Tap("Next");
        FindThieves(play);
        play.Press(Key.Up);
        play.Wait(39);
        Assert.False(play.Sees(Texts.Get("time")));
        play.Until(() => play.Sees(Texts.Get("time")), seconds: 2);
        play.Wait(1);
        play.Tap("Leave");
        play.Until(() => play.Scene == "GameSelection", seconds: 1);
    }

    /// <summary>Whoever asks for help loses no time, and the clock that stood still goes on standing.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Help_leaves_both_clocks_as_they_were(bool findsThieves)
    {
        using Play play = Begin();
        play.Tap("Next");
        if (findsThieves) FindThieves(play);
        play.Wait(1);
        var before = (Ui.m_memorizationTimer.RemainingTime, Ui.m_gameTimer.RemainingTime);
        play.Tap("Help");
        play.Wait(20);
        play.Tap("Next");
        play.Wait(0.5f);
        float looked = before.Item1 - Ui.m_memorizationTimer.RemainingTime, found = before.Item2 - Ui.m_gameTimer.RemainingTime;
        Assert.InRange(findsThieves ? found : looked, 0.4f, 1.5f);
        Assert.Equal(0, findsThieves ? looked : found);
    }

    /// <summary>Where the pause was, the help has a cross: it must not throw the rounds away.</summary>
    [Fact]
    public void The_way_out_of_the_help_leads_back_to_the_round()
    {
        using Play play = Begin();
        play.Tap("Next");
        FindThieves(play);
        play.Tap("Help");
        play.Wait(1);
        play.Press(Key.Escape);
        play.Wait(1);
        Assert.True(TapsCount && play.CanTap("Pause"));
        play.Tap(Seen().First(it => !it.Innocent).Object);
        play.Until(() => play.Sees("PHASE 2"), seconds: 4);
    }

    /// <summary>Chances lost in one round are missing in the next.</summary>
    [Fact]
    public void Chances_are_for_the_whole_game()
    {
        using Play play = Begin();
        play.Tap("Next");
        FindThieves(play);
        play.Tap(Seen().First(it => it.Innocent).Object);
        play.Tap(Seen().First(it => !it.Innocent).Object);
        play.Until(() => play.Sees("PHASE 2"), seconds: 4);
        Assert.Equal(4, Figures.m_chances);
        Assert.Equal(3, Seen().Length);
        Assert.Equal(4, Ui.m_xMarks.Left);
    }

    /// <summary>Shadows show who is to be remembered. If they stood there afterwards, one could count them; only a wrong tap brings one back.</summary>
    [Fact]
    public void No_shadow_tells_the_shepherds_from_the_thief()
    {
        using Play play = Begin();
        Assert.All(Seen(), it => Assert.True(HasShadow(it)));
        play.Tap("Next");
        play.Until(() => Seen().Length == 3, seconds: 15);
        Assert.DoesNotContain(Seen(), HasShadow);
        FindThieves(play);
        OBP2_Shepherd shepherd = Seen().First(it => it.Innocent);
        play.Tap(shepherd.Object);
        Assert.Equal([shepherd], Seen().Where(HasShadow));
        play.Wait(3);
        Assert.DoesNotContain(Seen(), HasShadow);
        play.Tap(Seen().First(it => !it.Innocent).Object);
        play.Until(() => play.Sees("PHASE 2"), seconds: 4);
        Assert.All(Seen(), it => Assert.True(HasShadow(it)));
    }

    static bool HasShadow(OBP2_Shepherd figure) => figure.m_shadow.Object is { IsActive: true, Alpha: > 0 };

    static OBP2_Shepherd[] Seen() => [.. Figures.CurrentShepherds.Where(it => it.Object.IsActive)];

    /// <summary>From the menu to the first card.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game(Game, luck: luck);
        play.Tap("Play");
        play.Until(() => play.Sees("PHASE 1"), seconds: 10, meanwhile: play.ReadOn);
        play.Wait(1);                                                 // the card comes up
        return play;
    }

    /// <summary>Waits for the fog, and puts the second card away.</summary>
    static void FindThieves(Play play) => play.Until(() => TapsCount && Ui.m_whiteTransition.Alpha == 0, seconds: 15, meanwhile: play.ReadOn);
}
