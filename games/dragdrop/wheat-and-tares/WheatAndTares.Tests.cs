namespace Kelmo.Games.SeparandoJoioTrigo;

public sealed class WheatAndTaresTests
{
    const string Game = "wheat-and-tares";

    static SPJT1_HudController Hud => Scenes.Find<SPJT1_HudController>()!;

    static Belt Belt => (Belt)Scenes.Find("Belt")!;

    /// <summary>A small child needs four seconds for each sheaf, and still has time to spare.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_slow_child_gets_through_both_levels(int luck)
    {
        using Play play = Play.Game(Game, luck: luck);
        play.Until(() => play.Scene == "Frase", seconds: 500, meanwhile: () =>
        {
            play.Fairly();
            play.Wait(3.4f);
        });
        play.Until(() => play.Sees(Texts.Get("congratulations")), seconds: 20);
    }

    [Theory]
    [InlineData("Game", "preview.1", "wheat.goes", "weeds.go", "mixed", "objective")]
    [InlineData("Game 2", "preview.2", "kiro", "objective")]
    public void A_tap_on_each_page_leads_into_the_level(string level, params string[] pages)
    {
        using Play play = Play.Game(Game);
        Scenes.Load(level);
        foreach (string page in pages)
        {
            play.Until(() => play.Sees(Texts.Get(page)) && play.CanTap("Next"), seconds: 2);
            play.Tap("Next");
        }
        play.Until(() => SPJT1_GameController.IsPlaying, seconds: 1);
    }

    /// <summary>The broken oven takes nothing until it is mended; the fifth mistake ends the level, and the next try plays at once.</summary>
    [Fact]
    public void Wheat_in_the_oven_breaks_it_for_five_seconds_and_five_mistakes_lose()
    {
        using Play play = Begin("Game");
        SceneObject oven = Scenes.Find("Oven")!;
        Assert.True(Bring(play, "Trigo", oven));
        Assert.Equal((1, 0), (Hud.m_errorCounter, Hud.m_joioCounter.Count));
        Assert.True(Bring(play, "Joio", oven));
        Assert.Equal((1, 0), (Hud.m_errorCounter, Hud.m_joioCounter.Count));
        play.Wait(5);
        Assert.True(Bring(play, "Joio", oven));
        Assert.Equal((1, 1), (Hud.m_errorCounter, Hud.m_joioCounter.Count));
        play.Until(() => play.Sees(Texts.Get("lost.mixed")), seconds: 60, meanwhile: () => Bring(play, "Trigo", oven));
        play.Until(() => play.CanTap("Again"), seconds: 5);
        play.Tap("Again");
        play.Until(() => Hud is { m_errorCounter: 0, m_timer: > 175 } && SPJT1_GameController.IsPlaying, seconds: 5);
    }

    /// <summary>What Kiro didn't call for is a mistake, even in its own place.</summary>
    [Fact]
    public void In_the_second_level_only_what_kiro_calls_for_counts()
    {
        using Play play = Begin("Game 2");
        bool wantsWheat = play.Find<SPJT1_KiroSays>().GetTrigo();
        Assert.True(Bring(play, wantsWheat ? "Joio" : "Trigo", Scenes.Find(wantsWheat ? "Oven" : "Basket")!));
        Assert.Equal((1, 0), (Hud.m_errorCounter, Hud.m_trigoCounter.Count + Hud.m_joioCounter.Count));
    }

    /// <summary>A sheaf over the basket when the clock runs out counts for nothing, and everything hurries in the last half minute.</summary>
    [Fact]
    public void Nothing_in_the_hand_is_judged_when_time_is_up()
    {
        using Play play = Begin("Game");
        play.Tap(new Vector2(0, 200));                                // from the first move on the clock runs
        Assert.Equal(1, Belt.Haste);
        play.Keep(Key.Tab);                                           // for who does nothing the first clock waits
        play.Until(() => Hud.m_timer < 29, seconds: 160);
        Assert.Equal(2, Belt.Haste);
        play.Until(() => Hud.m_timer < 2 && Riding("Trigo") is not null, seconds: 32);
        play.Down(Riding("Trigo")!.WorldPosition + new Vector2(0, 30));
        play.Frame();
        play.Move(Scenes.Find("Basket")!.WorldPosition + new Vector2(0, 80));
        int before = Hud.m_trigoCounter.Count;
        var wheat = Hud.m_trigoCounter;
        play.Until(() => !SPJT1_GameController.IsPlaying, seconds: 5);
        play.Up();
        play.Wait(1);
        Assert.True(play.Sees(Texts.Get("lost.time")));
        Assert.Equal(before, wheat.Count);
    }

    static Play Begin(string level)
    {
        Play play = Play.Game(Game);
        Scenes.Load(level);
        play.Until(() => SPJT1_GameController.IsPlaying && Hud is not null, seconds: 60, meanwhile: play.ReadOn);
        return play;
    }

    static bool Bring(Play play, string kind, SceneObject place)
    {
        play.Until(() => Riding(kind) is not null, seconds: 20);
        play.Drag(Riding(kind)!.WorldPosition + new Vector2(0, 30), place.WorldPosition + new Vector2(0, 80));
        play.Frame();
        return true;
    }

    static SceneObject? Riding(string kind) =>
        Belt.Things.FirstOrDefault(sheaf => sheaf.Name.StartsWith(kind, StringComparison.Ordinal) && MathF.Abs(sheaf.X) < 500);
}
