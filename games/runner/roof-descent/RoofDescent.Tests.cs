namespace Kelmo.Games.JesusCuraParalitico2;

public sealed class RoofDescentTests
{
    static JCP2_GameManager Game => JCP2_GameManager.Instance;

    static JCP2_ParaliticoController Mat => Scenes.Find<JCP2_ParaliticoController>()!;

    static bool AlarmRings => World.Current.Mixer.Playing.Any(voice => voice.Loop && voice.Clip.Name == "clock");

    [Fact]
    public void Who_steers_well_comes_down_to_Jesus_and_later_to_the_menu_again()
    {
        using Play play = Begin();
        play.Until(() => !JCP2_GameManager.IsRunning, seconds: 100, meanwhile: play.Fairly);
        Assert.InRange(Mat.Lifes, 4, 5);
        play.Until(() => Game.m_finalMessage.Active, seconds: 6);
        play.Wait(9);
        Assert.Equal("Game", play.Scene);                             // there is time to look
        play.Until(() => Scenes.Find<CongratulationsController>() is not null, seconds: 4);
        play.Until(() => play.Scene == RoofDescent.Main, seconds: 12);
    }

    /// <summary>A child of four who can't read sees the hand, thinks for a moment, and holds what it has shown.</summary>
    [Theory, InlineData(0.8f), InlineData(1.2f)]
    public void Who_follows_the_hand_slowly_arrives_too(float thinks)
    {
        using Play play = Begin();
        play.Until(() => !JCP2_GameManager.IsRunning, seconds: 112, meanwhile: play.PressWhatHelps(thinks, holds: 0.9f));
        play.Until(() => Game.m_finalMessage.Active, seconds: 6);
    }

    [Fact]
    public void The_last_heart_ends_the_game_and_its_alarm_ends_with_the_next_try()
    {
        using Play play = Begin();
        (Game.m_elapsedTime, Mat.m_lifes) = (5, 1);
        play.Wait(0.2f);
        Meet(play, "Bird");
        Assert.Equal((0, true), (Scenes.FindAll<JCP2_ParaliticoController>().Count, AlarmRings));
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => JCP2_GameManager.IsRunning, seconds: 2);     // without the explanation
        play.Wait(0.1f);
        Assert.Equal((5, false), (Mat.Lifes, AlarmRings));
        Assert.True(play.Sees("1:50"));
    }

    [Fact]
    public void After_the_time_nothing_rings_and_nothing_hurts_any_more()
    {
        using Play play = Begin();
        Game.m_elapsedTime = 6.5f;
        play.Wait(1);
        Assert.True(AlarmRings);
        play.Until(() => !JCP2_GameManager.IsRunning, seconds: 6);
        play.Wait(1);
        int left = Mat.Lifes;
        Meet(play, "Bag");
        play.Wait(4);
        Assert.Equal((left, false), (Mat.Lifes, AlarmRings));
        Assert.True(play.Sees(Texts.Get("time")));
    }

    [Fact]
    public void Who_arrives_in_the_last_seconds_has_a_quiet_end()
    {
        using Play play = Begin();
        Game.m_elapsedTime = 5;
        Mat.Object.Position = new Vector2(0, Scenes.Find("Ground floor")!.Y + 2.2f);
        play.Wait(0.5f);
        Assert.True(AlarmRings);
        play.Until(() => !JCP2_GameManager.IsRunning, seconds: 4);
        Assert.False(AlarmRings);
        play.Until(() => Game.m_finalMessage.Active, seconds: 6);
    }

    [Fact]
    public void Each_obstacle_answers_a_hit_in_its_own_way()
    {
        using Play play = Begin();
        SceneObject bird = Meet(play, "Bird"), plank = Meet(play, "Plank");
        Assert.Equal((3, true, false), (Mat.Lifes, bird.Active, plank.Active));
        JCP2_PressBehaviour press = Scenes.FindAll<JCP2_PressBehaviour>().First();
        Mat.Object.Position = press.Object.Position + new Vector2(0, 0.3f);
        play.Until(() => Mat.Lifes == 2, seconds: 4, meanwhile: () => Mat.Object.Position = press.Object.Position);
        play.Wait(0.3f);
        Assert.Equal(press.Object.Y + 5, Mat.Object.Y, 0.2f);
        Assert.False(press.m_collider.Enabled);
        JCP2_HudManager hud = play.Find<JCP2_HudManager>();
        Assert.Equal((2, hud.m_damagedAvatar), (hud.m_hearts.Left, hud.m_paraliticoAvatar.Picture));
    }

    [Fact]
    public void A_push_is_there_at_once_and_dies_away()
    {
        using Play play = Begin();
        play.Keep(Key.Right);
        play.Wait(0.05f);
        Assert.InRange(JCP2_InputManager.Direction.X, 0.89f, 1);
        play.Keep(Key.Up);
        play.Wait(0.5f);
        float y = Mat.Object.Y;
        play.Wait(0.5f);
        Assert.InRange(Mat.Object.Y, y, y + 0.2f);                    // upwards is hardly more than waiting
        play.Keep();
        play.Wait(0.6f);
        Assert.InRange(JCP2_InputManager.Direction.Length(), 0, 0.05f);
    }

    [Fact]
    public void Who_begins_again_from_the_pause_screen_plays_at_once()
    {
        using Play play = Begin();
        play.Wait(2);
        play.Tap("Pause");
        play.Wait(1);
        play.Tap("Restart");
        play.Until(() => JCP2_GameManager.IsRunning && play.Sees("1:50"), seconds: 3);
    }

    [Theory, InlineData(-9, 0), InlineData(-2, 0.5f), InlineData(3, 1)]
    public void The_arrows_are_see_through_while_the_mat_is_on_their_side(float x, float opaque)
    {
        var view = new JCP2_HudSeeThrough { m_seeThroughMaterial = [] };
        Assert.Equal(float.Lerp(view.m_seeThroughColor.Alpha, 255, opaque), view.ColourAt(x).Alpha, 1f);
    }

    /// <summary>Puts the mat where the first thing of that name is, and that one on the way.</summary>
    static SceneObject Meet(Play play, string name)
    {
        SceneObject it = Scenes.Find(name)!;
        it.Find<Flyer>()?.Fire();
        Mat.Object.Position = it.WorldPosition - new Vector2(0, 1.6f);
        play.Wait(0.6f);                                              // it is seen, and hears what it hits
        Mat.Object.Position = it.WorldPosition;
        play.Wait(0.1f);
        return it;
    }

    /// <summary>To the first push, with which the mat begins to sink.</summary>
    static Play Begin()
    {
        Play play = Play.Game("roof-descent");
        play.Tap("Play");
        play.Until(() => JCP2_GameManager.IsRunning, seconds: 20, meanwhile: play.ReadOn);
        play.Frame();
        play.Press(Key.Up);
        return play;
    }
}
