using Kelmo.GamesCommon.Utils;

namespace Kelmo.Games.Casamento2;

public sealed class WeddingFeastIntrudersTests
{
    static PBC2_GameManager Game => PBC2_GameManager.Instance;

    static PBC2_AimController Aim => Scenes.Find<PBC2_AimController>()!;

    static PBC2_Guest? Aimed => Aim.Target?.Find<PBC2_Guest>();

    static Timer Clock => Scenes.Find<Timer>()!;

    /// <summary>Needs most of a second to see who it is, and taps then, also when the aim has gone on to the next one.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void A_slow_child_wins(int luck)
    {
        using Play play = Begin(luck);
        PBC2_Guest? last = null;
        float tapsIn = 0;
        play.Until(() => play.Scene == "Final", seconds: 240, meanwhile: () =>
        {
            PBC2_Guest? now = Aimed;
            if (now is { IsIntruder: true } && now != last) tapsIn = 0.85f;
            last = now;
            if (tapsIn > 0 && (tapsIn -= Time.Delta) <= 0) Tap(play);
            play.ReadOn();
        });
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void Wild_taps_lose_nothing_in_the_first_round(int luck)
    {
        using Play play = Begin(luck);
        var fingers = new Random(luck);
        play.Until(() => Game.IsRoundOver, seconds: 60, meanwhile: () => play.Tap(new Vector2(fingers.Next(-600, 600), fingers.Next(-340, 240))));
        Assert.Equal(0, Scenes.Find<PBC2_GuestManager>()!.WrongHits);
    }

    [Fact]
    public void Five_guests_hit_end_the_feast_and_it_begins_afresh()
    {
        using Play play = SecondRound();
        float left = Clock.RemainingTime;
        play.Until(() => Aimed is { IsIntruder: false }, seconds: 30);
        Tap(play);
        Tap(play);
        Assert.Equal(1, Scenes.Find<PBC2_GuestManager>()!.WrongHits);                // a double tap is one
        play.Wait(0.5f);
        play.Until(() => Aimed is { IsIntruder: false }, seconds: 30);
        Tap(play);
        Assert.Equal(2, Scenes.Find<PBC2_GuestManager>()!.WrongHits);
        play.Until(() => play.Sees("Oops!"), seconds: 40, meanwhile: () =>
        {
            if (Aimed is { IsIntruder: false }) Tap(play);
        });
        Assert.True(Clock.RemainingTime < left);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.Sees("2:30") && play.Sees("PHASE 1"), seconds: 3);
        Assert.Equal(0, Scenes.Find<PBC2_GuestManager>()!.WrongHits);
    }

    [Fact]
    public void The_clock_runs_only_while_a_round_is_played()
    {
        using Play play = Begin();
        play.Until(() => Game.IsRoundOver, seconds: 60, meanwhile: play.Fairly);
        play.Frame();
        float left = Clock.RemainingTime;
        play.Until(() => play.Sees("PHASE 2"), seconds: 10, meanwhile: play.ReadOn);
        play.Wait(5);
        Assert.Equal(left, Clock.RemainingTime);
    }

    /// <summary>The time runs out in the moment of the last hit.</summary>
    [Theory, InlineData(true, "Well done!", "Oops!"), InlineData(false, "Oops!", "Well done!")]
    public void Only_the_first_end_counts(bool isHitFirst, string seen, string unseen)
    {
        using Play play = Begin();
        play.Until(() => play.Sees("2/3"), seconds: 60, meanwhile: play.Fairly);
        SceneObject last = Scenes.FindAll<PBC2_Guest>().Single(guest => guest.Object.IsActive).Object;
        if (isHitFirst) Game.Dispatcher.Emit(new OnAimHit(last));
        Game.Dispatcher.Emit(new OnTimerEnd());
        if (!isHitFirst) Game.Dispatcher.Emit(new OnAimHit(last));
        play.Until(() => play.Sees(seen), seconds: 2);
        play.Wait(2);
        Assert.False(play.Sees(unseen));
    }

    [Fact]
    public void A_press_on_a_button_hits_nobody()
    {
        using Play play = Begin();
        int hits = 0;
        Game.Dispatcher.Subscribe<OnAimHit>(_ => hits++);
        play.Until(() => Aimed is not null, seconds: 10);
        play.Tap("Pause");
        play.Wait(0.5f);
        Tap(play);
        Assert.Equal(0, hits);
    }

    static void Tap(Play play) => play.Tap(GameScene.OnTheTable);

    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("wedding-feast-intruders", luck: luck);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game" && !Game.IsRoundOver && Clock is { Stopped: false }, seconds: 20, meanwhile: play.ReadOn);
        play.Frame();
        return play;
    }

    static Play SecondRound()
    {
        Play play = Begin();
        play.Until(() => play.Sees("PHASE 2"), seconds: 60, meanwhile: play.Fairly);
        play.Until(() => Clock is { Stopped: false }, seconds: 5, meanwhile: play.ReadOn);
        return play;
    }
}
