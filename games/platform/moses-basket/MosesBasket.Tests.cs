using Art;

namespace Kelmo.Games.NascimentoDeMoises1;

public sealed class MosesBasketTests
{
    static NM_GameManager Game => Scenes.Find<NM_GameManager>()!;

    static NM_PlayerMovement Miriam => Scenes.Find<NM_PlayerMovement>()!;

    [Fact]
    public void The_basket_waits_for_the_first_step_and_is_lost_to_who_stands()
    {
        using Play play = Begin();
        play.Press(Key.Space);
        play.Press(Key.Left, 3);
        play.Wait(5);
        Assert.Equal((5, 120), (Game.Gap, Game.timer));
        play.Press(Key.Right, 0.2f);
        play.Until(() => Game.gameIsOver, seconds: 16);
        Assert.InRange(Game.initialTimer - Game.timer, 14.5f, 15.5f);        // 12 units at 0.8 a second
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => Scenes.Find<NM_GameManager>() is { gameIsOver: false, timer: 120 }, seconds: 5);
    }

    [Fact]
    public void Beside_her_the_basket_keeps_pace_and_from_far_off_she_catches_up_with_it()
    {
        using Play play = Begin();
        Scenes.Find<NM_Spawner>()!.Object.Active = false;
        play.Press(Key.Right, 3);
        Assert.Equal(5, Game.Gap, 0.3f);
        Game.moises.X = Miriam.Object.X + 12;
        play.Press(Key.Right, 4);
        Assert.Equal(10.8f, Game.Gap, 0.2f);
    }

    /// <summary>She can't be tripped twice, and what has tripped her lies in nobody's way.</summary>
    [Fact]
    public void An_animal_costs_two_seconds_and_a_stork_only_who_jumps()
    {
        using Play play = Begin();
        Scenes.Find<NM_Spawner>()!.Object.Active = false;
        Template[] comers = Comers.All(Miriam);
        void Put(int which) => comers[which].Copy(at: new Vector2(Miriam.Object.X + 6, Bank.Ground));

        Put(1);
        play.Press(Key.Right, 2);
        Assert.False(Miriam.hurt);
        Put(1);
        play.Keep(Key.Right);
        play.Wait(0.5f);
        play.Keep(Key.Right, Key.Space);
        play.Until(() => Miriam.hurt, seconds: 1);
        float from = Miriam.Object.X;
        play.Wait(1.9f);
        Assert.Equal(from, Miriam.Object.X, 0.2f);
        play.Keep(Key.Right);
        play.Wait(1.5f);
        Assert.False(Miriam.hurt);
        Assert.True(Miriam.Object.X > from + 6);
        Put(0);
        play.Until(() => Miriam.hurt, seconds: 2);
    }

    /// <summary>Animals come from the right only: who has looked back for a moment isn't carried off to the left.</summary>
    [Fact]
    public void A_jump_that_is_tapped_leads_over_the_animal_also_after_a_step_back()
    {
        using Play play = Begin();
        Scenes.Find<NM_Spawner>()!.Object.Active = false;
        play.Press(Key.Right, 1);
        play.Press(Key.Left, 0.2f);
        float from = Miriam.Object.X;
        Comers.All(Miriam)[0].Copy(at: new Vector2(from + 3, Bank.Ground));
        play.Tap("Jump");
        play.Wait(1.5f);
        Assert.False(Miriam.hurt);
        Assert.True(Miriam.Object.X > from + 4);
    }

    /// <summary>The numbers of this game: slow children come through, and nobody who doesn't look.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void Who_jumps_late_wins_and_who_only_runs_or_always_jumps_does_not(int luck)
    {
        Assert.True(Wins(luck, () => Lookout.Jump < 0.35f));
        Assert.False(Wins(luck, () => false));
        Assert.False(Wins(luck, () => true));
    }

    static bool Wins(int luck, Func<bool> jumps)
    {
        using Play play = Begin(luck);
        play.Until(() => play.Scene != MosesBasket.Gameplay || Game.gameIsOver, seconds: 125, () =>
        {
            if (jumps()) play.Keep(Key.Right, Key.Space);
            else play.Keep(Key.Right);
            play.Frame();
            play.Keep(Key.Right);
        });
        return play.Scene == MosesBasket.Victory;
    }

    /// <summary>A mouse holds the arrow or taps "jump". Who only holds it waits before the first animal until the basket is gone.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void With_one_finger_who_runs_until_she_stops_and_then_jumps_wins_and_who_only_runs_does_not(int luck)
    {
        Assert.True(WinsWithMouse(luck, jumps: true));
        Assert.False(WinsWithMouse(luck, jumps: false));
    }

    static bool WinsWithMouse(int luck, bool jumps)
    {
        const float ToTheButton = 0.7f, ToTheArrow = 0.7f;
        using Play play = Begin(luck);
        Vector2 arrow = Camera.ToScreen(Scenes.Find<SteerCross>()!.Object.ToWorld(SteerCross.ArrowAt(Vector2.UnitX)));
        play.Down(arrow);
        play.Wait(0.2f);
        while (play.Scene == MosesBasket.Gameplay && !Game.gameIsOver)
        {
            play.Frame();
            if (!jumps || Miriam is not { Pace: 0, hurt: false }) continue;
            play.Up();
            play.Wait(ToTheButton);
            if (play.CanTap("Jump")) play.Tap("Jump");
            play.Wait(ToTheArrow);
            play.Down(arrow);
            play.Wait(0.2f);
        }
        return play.Scene == MosesBasket.Victory;
    }

    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("moses-basket", luck: luck);
        play.Tap("Play");
        play.Until(() => Scenes.Find<NM_GameManager>() is not null, seconds: 60, meanwhile: play.ReadOn);
        play.Wait(0.5f);
        return play;
    }
}
