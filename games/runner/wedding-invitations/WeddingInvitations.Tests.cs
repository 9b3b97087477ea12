namespace Kelmo.Games.Casamento1;

public sealed class WeddingInvitationsTests
{
    static PBC1_GameManager Game => PBC1_GameManager.Instance;

    static PBC1_KiroController Kiro => Scenes.Find<PBC1_KiroController>()!;

    /// <summary>Looks for two seconds before each tap, and jumps when the hand has shown it for a while.</summary>
    [Theory, InlineData(1, 0.25f), InlineData(2, 0.4f), InlineData(3, 0.6f), InlineData(4, 0.6f)]
    public void A_slow_child_gets_through_the_first_level(int luck, float thinks)
    {
        using Play play = Begin(luck);
        PressHere help = play.Find<PressHere>();
        float seen = 0, looked = 0;
        play.Until(() => play.Scene == "Final", seconds: 120, meanwhile: () =>
        {
            seen = help.Shown is null ? 0 : seen + Time.Delta;
            looked += Time.Delta;
            if (seen > thinks && play.CanTap(help.Shown!)) play.Tap(help.Shown!);
            else if (looked > 2 && Lookout.Window(isGuest: true) is { } window)
            {
                looked = 0;
                Tap(play, window);
            }
        });
    }

    [Fact]
    public void In_a_later_level_only_who_has_lost_is_shown_whom_to_invite_one_after_the_other()
    {
        using Play play = Begin(level: 1);
        play.Wait(12);
        Assert.Null(Scenes.Find("Finger"));
        Led.Loses();
        foreach (string invited in new[] { "1/23", "2/23" })
        {
            play.Until(() => Scenes.Find("Finger") is not null, seconds: 6);
            Tap(play, Lookout.Window(isGuest: true)!);
            play.Until(() => play.Sees(invited), seconds: 3);
        }
    }

    [Fact]
    public void Three_goats_end_a_level_and_the_same_one_begins_afresh()
    {
        using Play play = Begin(level: 1);
        play.Press(Key.Space);
        float looked = 0;
        play.Until(() => play.Sees("Oops!"), seconds: 60, meanwhile: () =>
        {
            if ((looked += Time.Delta) < 0.5f || Lookout.Window(isGuest: false) is not { } window) return;
            looked = 0;
            Tap(play, window);
        });
        Assert.Equal(0, Game.m_lifes);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.Scene == "Game1" && play.Sees("0/23") && play.Sees("2:00"), seconds: 3);
        Assert.Equal(3, Game.m_lifes);
        Assert.False(play.Sees("Oops!"));
    }

    [Fact]
    public void Who_invites_nobody_sees_the_sun_set()
    {
        using Play play = Begin();
        play.Press(Key.Space);
        play.Until(() => play.Sees("The sun has set already."), seconds: 121, meanwhile: () =>
        {
            if (Lookout.Seconds < 0.6f && !Kiro.m_jumping) play.Press(Key.Space);
        });
        Assert.Equal(3, Game.m_lifes);
    }

    /// <summary>Letters are still in the air when the last heart goes: no victory may join the panel.</summary>
    [Fact]
    public void Only_the_first_end_counts()
    {
        using Play play = Begin();
        int ends = 0;
        Game.Dispatcher.Subscribe<OnGameEnd>(_ => ends++);
        for (int i = 0; i < 3; i++) Game.Dispatcher.Emit(new OnContactWithPlayer());
        for (int i = 0; i < 20; i++) Game.Dispatcher.Emit(new OnWindowHit(true));
        Game.Dispatcher.Emit(new OnTimeEnd());
        play.Wait(3);
        Assert.Equal((1, 0, "Game0"), (ends, Game.Invited, play.Scene));
    }

    [Fact]
    public void One_thumb_jumps_while_another_finger_throws()
    {
        using Play play = Begin();
        int thrown = 0;
        Game.Dispatcher.Subscribe<OnWindowClicked>(_ => thrown++);
        play.Down(play.PlaceOf("Jump"));
        play.Frame();
        Assert.True(Kiro.m_jumping);
        Assert.Equal(0, thrown);                                      // the windows behind the button are not meant
        PBC1_WindowSlot window = Lookout.Window(isGuest: true)!;
        for (int tap = 0; tap < 2; tap++)
        {
            play.Down(Camera.ToScreen(window.Object.WorldPosition), finger: 1);
            play.Frame();
            play.Up(finger: 1);
            play.Frame();
        }
        play.Until(() => window.InvitationAccepeted, seconds: 1.5f);
        Assert.Equal((1, 1), (thrown, Game.Invited));
    }

    [Fact]
    public void Behind_the_pause_nobody_jumps_or_throws()
    {
        using Play play = Begin();
        int deeds = 0;
        Game.Dispatcher.Subscribe<OnWindowClicked>(_ => deeds++);
        Game.Dispatcher.Subscribe<OnJump>(_ => deeds++);
        play.Tap("Pause");
        play.Wait(0.5f);
        play.Press(Key.Up);
        play.Tap(new Vector2(500, 180));
        play.Tap(new Vector2(300, 20));
        Assert.Equal(0, deeds);
    }

    [Theory, InlineData(120, 5), InlineData(60, 7), InlineData(0, 9)]
    public void The_less_time_is_left_the_faster_he_skates(float left, float speed)
    {
        using Play play = Begin(level: 2);
        Game.Dispatcher.Emit(new OnTimeUpdate(left));
        Assert.Equal(speed, Kiro.m_currentSpeed, 0.001f);
    }

    static void Tap(Play play, PBC1_WindowSlot window) => play.Tap(Camera.ToScreen(window.Object.WorldPosition));

    static Play Begin(int luck = 1, int level = 0)
    {
        Play play = Play.Game("wedding-invitations", luck: luck);
        play.Tap("Play");
        if (level > 0) PBC1_GameManager.Show(level);
        play.Until(() => play.Scene == $"Game{level}", seconds: 20, meanwhile: play.ReadOn);
        play.Wait(0.5f);
        return play;
    }
}
