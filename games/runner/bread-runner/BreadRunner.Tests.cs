/*
 * Plays the bread runner from the menu on, with a child who jumps in time, one who hardly jumps,
 * and one who follows the hand slowly. Begin reads on through the pages until the game runs. Game
 * comes from a static Instance and is still asked for its hearts in the final scene, while Kiro is
 * looked up in the scenes each time.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

public sealed class BreadRunnerTests
{
    static MPP_GameManager Game => MPP_GameManager.Instance;

    static MPP_KiroController Kiro => Scenes.Find<MPP_KiroController>()!;

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void Who_jumps_in_time_feeds_the_whole_hill(int luck)
    {
        using Play play = Begin(luck);
        play.Until(() => play.Scene == "Final", seconds: 150, meanwhile: play.Fairly);
        Assert.Equal(MPP_GameManager.Lives, Game.Vidas());
        play.Celebrate(seconds: 20);
    }

    /// <summary>He jumps once, then only runs on after each fall.</summary>
    [Fact]
    public void The_third_fall_is_the_last_one_and_the_next_try_has_all_hearts()
    {
        using Play play = Begin();
        play.Press(Key.Space);
        play.Until(() => play.Sees("Oops!"), seconds: 60, meanwhile: () =>
        {
            // Only the button's key is pressed after the first jump, so each new run ends in the
            // next hole until no heart is left.
            if (Kiro.botao.IsActive) play.Press(Key.Right);
        });
        Assert.Equal(0, Game.Vidas());
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => Game.verifyGame(), seconds: 20, meanwhile: play.ReadOn);
        Assert.Equal(MPP_GameManager.Lives, Game.Vidas());
    }

    /// <summary>A child of four who can't read sees the hand, and presses after some time.</summary>
    [Theory, InlineData(1, 0.2f), InlineData(2, 0.35f), InlineData(3, 0.45f), InlineData(4, 0.35f)]
    public void Who_has_lost_and_follows_the_hand_slowly_feeds_the_hill(int luck, float thinks)
    {
        using Play play = Begin(luck);
        Led.Loses();
        PressHere help = play.Find<PressHere>();
        float seen = 0;
        play.Until(() => play.Scene == "Final", seconds: 200, meanwhile: () =>
        {
            // Counts how long there has been something to press without a break. If the hand goes
            // away before the child has thought long enough, the count falls back to 0 and that
            // chance is missed.
            seen = help.Shown is null && !Kiro.botao.IsActive ? 0 : seen + Time.Delta;
            if (seen < thinks) return;
            play.Tap(help.Shown ?? Kiro.botao);
            seen = 0;
        });
    }

    [Fact]
    public void A_fall_costs_one_heart_and_Kiro_waits_until_he_may_run_on()
    {
        using Play play = Begin();
        play.Press(Key.Space);
        play.Until(() => Game.verifyDead(), seconds: 20);
        play.Tap(Kiro.botao);                                         // too early: he is still falling
        Assert.True(Kiro.botao.IsActive);
        play.Wait(3);
        Assert.Equal(2, Game.Vidas());
        Assert.False(Kiro.verifyMoving() || Game.verifyDead());
        // While he waits, the jump key must do nothing; only the button sends him on.
        play.Press(Key.Space);
        Assert.False(Kiro.isJumping);
        play.Tap(Kiro.botao);
        Assert.True(Kiro.verifyMoving());
    }

    /// <summary>To the moment when Kiro begins to run.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("bread-runner", luck: luck);
        play.Tap("Play");
        // The scene is asked first, so the manager is only questioned once its own scene is there.
        play.Until(() => play.Scene == "Game" && Game.verifyGame(), seconds: 20, meanwhile: play.ReadOn);
        play.Frame();
        return play;
    }
}
