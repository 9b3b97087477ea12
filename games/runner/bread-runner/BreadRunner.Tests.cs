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

    /// <summary>He runs on at once after each fall.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void Who_never_jumps_keeps_a_heart_for_a_minute_then_loses_and_tries_again(int luck)
    {
        using Play play = Begin(luck);
        void RunOn()
        {
            if (Kiro.botao.IsActive) play.Press(Key.Right);
        }
        play.Until(() => Game.minutes() * 60 + Game.seconds() <= 151, seconds: 65, meanwhile: RunOn);
        Assert.InRange(Game.Vidas(), 1, 2);
        play.Until(() => play.Sees("Oops!"), seconds: 60, meanwhile: RunOn);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => Game.verifyGame(), seconds: 20, meanwhile: play.ReadOn);
        Assert.Equal(MPP_GameManager.Lives, Game.Vidas());
    }

    /// <summary>A child of four who can't read sees the hand, and presses after some time.</summary>
    [Theory, InlineData(1, 0.2f), InlineData(2, 0.35f), InlineData(3, 0.5f), InlineData(4, 0.5f), InlineData(5, 0.35f)]
    public void Who_follows_the_hand_slowly_feeds_the_hill(int luck, float thinks)
    {
        using Play play = Begin(luck);
        PressHere help = play.Find<PressHere>();
        float seen = 0;
        play.Until(() => play.Scene == "Final", seconds: 200, meanwhile: () =>
        {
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
        play.Until(() => Game.verifyDead(), seconds: 20);
        play.Tap(Kiro.botao);                                         // too early: he is still falling
        Assert.True(Kiro.botao.IsActive);
        play.Wait(3);
        Assert.Equal(2, Game.Vidas());
        Assert.False(Kiro.verifyMoving() || Game.verifyDead());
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
        play.Until(() => play.Scene == "Game" && Game.verifyGame(), seconds: 20, meanwhile: play.ReadOn);
        return play;
    }
}
