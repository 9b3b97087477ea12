namespace Kelmo.Games.JesusAcalmaATempestade2;

public sealed class ShipJumpTests
{
    static JAT2_GameController Game => JAT2_GameController.instance;

    static JAT2_HUDController Hud => JAT2_HUDController.instance;

    static int GreyHearts => 3 - Hud.m_hearts.Left;

    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void Who_jumps_in_time_sees_Jesus_calm_the_sea(int luck)
    {
        using Play play = Begin(luck);
        play.Until(() => Game.m_jesusCutscene, seconds: 115, meanwhile: play.Fairly);
        Assert.Equal(3, Game.m_lives);
        Assert.InRange(Game.GetGameSpeed(), 9.9f, 10);
        play.Until(() => play.Sees(Texts.Get("congratulations")), seconds: 14);
    }

    [Fact]
    public void Late_in_the_game_two_things_come_together_and_one_jump_clears_both()
    {
        const float Together = 3;
        using Play play = Begin();
        var pairs = new HashSet<SceneObject>();
        Game.m_timer = Game.m_timerHard + 1;
        play.Until(() => Game.m_jesusCutscene, seconds: 60, meanwhile: () =>
        {
            play.Fairly();
            SceneObject[] all = [.. Scenes.FindAll<JAT2_ObstacleBehavior>().Where(it => it.IsDangerous).Select(it => it.Object).OrderBy(it => it.WorldPosition.X)];
            pairs.UnionWith(all.Zip(all.Skip(1)).Where(two => two.Second.WorldPosition.X - two.First.WorldPosition.X < Together).Select(two => two.First));
        });
        Assert.NotEmpty(pairs);
        Assert.Equal(3, Game.m_lives);
    }

    [Fact]
    public void Who_jumps_only_once_loses_a_heart_at_each_thing_that_comes()
    {
        using Play play = Begin();
        play.Until(() => Game.m_lives == 1, seconds: 30);
        Assert.Equal(2, GreyHearts);
        play.Until(() => Game.GetPause(), seconds: 10);
        Assert.False(Hud.m_hud.Active);
    }

    /// <summary>A child of four who can't read sees the hand, and presses after some time.</summary>
    [Theory, InlineData(1, 0.2f), InlineData(2, 0.4f), InlineData(3, 0.8f), InlineData(4, 0.8f)]
    public void Who_has_lost_and_follows_the_hand_slowly_comes_through(int luck, float thinks)
    {
        using Play play = Begin(luck);
        Led.Loses();
        play.Until(() => Game.m_jesusCutscene, seconds: 115, meanwhile: play.PressWhatHelps(thinks));
    }

    /// <summary>Nothing of the lost game may run on: two clocks would halve the next one.</summary>
    [Theory, InlineData(62), InlineData(31), InlineData(2)]
    public void Each_new_try_is_a_whole_one(int lostAt)
    {
        using Play play = Begin();
        Game.m_timer = lostAt;                                        // just before the pace changes, or before Jesus comes
        play.Wait(2.5f);
        for (int again = 0; again < 2; again++)
        {
            Lose(play);
            play.Wait(1);
            play.Tap("Again");
            play.Wait(0.2f);
            Assert.Equal((3, 0, 5f, 90), (Game.m_lives, GreyHearts, Game.GetGameSpeed(), Game.GetTimer()));
            Assert.Null(Game.m_jesusObj);
            Assert.False(Game.m_spawner.m_doubleSpawn);
            play.Wait(12);
            Assert.Equal((3, 90), (Game.m_lives, Game.GetTimer()));   // both wait for the first jump
            play.Press(Key.Space);
            play.Wait(10);
            Assert.InRange(Game.GetTimer(), 79, 81);
            Assert.True(play.Sees(ClockText.Short(Game.GetTimer())));
            Assert.Contains(Scenes.FindAll<JAT2_ObstacleBehavior>(), it => it.Object.Find<OnDeck>() is not null);
        }
    }

    [Fact]
    public void Nothing_hurts_once_Jesus_has_come()
    {
        using Play play = Begin();
        Game.m_timer = 2;
        play.Until(() => Game.m_jesusCutscene, seconds: 10, meanwhile: play.Fairly);
        Game.m_lives = 1;
        Game.DeathPlayer();
        Assert.False(Game.GetPause());
    }

    [Fact]
    public void A_jump_is_equally_long_wherever_the_deck_tilts_to_and_a_held_button_repeats_it()
    {
        using Play play = Begin();
        JAT2_KiroBehavior kiro = Game.m_player;
        play.Wait(2);
        for (int jump = 0; jump < 5; jump++)
        {
            play.Press(Key.Space);
            float seconds = 0;
            while (!kiro.m_canJump)
            {
                play.Frame();
                seconds += Time.Delta;
            }
            Assert.InRange(seconds, 1.27f, 1.34f);
            play.Wait(0.7f);
        }
    }

    static void Lose(Play play)
    {
        Game.m_lives = 1;
        play.Until(() => { if (!Game.m_player.m_isInvul) Game.DeathPlayer(); return Game.GetPause(); }, seconds: 5);
    }

    /// <summary>To the first jump, with which the clock begins to run.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("ship-jump", luck: luck);
        play.Tap("Play");
        play.Until(() => JAT2_GameController.Found?.GetPause() == false, seconds: 60, meanwhile: play.ReadOn);
        play.Frame();
        play.Press(Key.Space);
        return play;
    }
}
