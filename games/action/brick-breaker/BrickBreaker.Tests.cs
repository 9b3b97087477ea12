using Engine.Physics;

namespace Kelmo.Games.NaufragioDePaulo1;

public sealed class BrickBreakerTests
{
    static NP1_GameManager Game => NP1_GameManager.instance;

    static NP1_GameStatus Status => NP1_GameStatus.instance;

    static NP1_Ball Ball => Scenes.Find<NP1_Ball>()!;

    static NP1_Bar Bar => Scenes.Find<NP1_Bar>()!;

    [Fact]
    public void The_cheese_always_starts_upwards_and_never_straight()
    {
        using Play play = Begin();
        for (int i = 0; i < 500; i++)
        {
            Vector2 way = NP1_Ball.StartDirection();
            Assert.InRange(MathF.Abs(way.X), 0.5f, 1);
            Assert.InRange(way.Y, 0.5f, 1);
        }
    }

    [Fact]
    public void It_waits_for_the_child_and_the_second_try_has_no_pages()
    {
        using Play play = Begin();
        Vector2 start = Ball.Object.Position;
        play.Wait(10);
        Assert.Equal(start, Ball.Object.Position);
        play.Press(Key.Left);
        play.Wait(0.5f);
        Assert.True(Ball.Object.Y > start.Y + 40);
        NP1_UIController.instance.RestartGame();
        play.Wait(1.5f);
        Assert.True(Game.isPlaying);
        Assert.False(play.CanTap("Next"));
    }

    [Fact]
    public void The_plank_goes_to_a_finger_on_the_deck_and_stays_when_it_is_lifted()
    {
        using Play play = Begin();
        play.Hold(Hold.Plank + new Vector2(250, -80), seconds: 2);
        Assert.InRange(Bar.Object.X, Hold.Middle + 230, Hold.Middle + 270);
        float x = Bar.Object.X;
        play.Wait(0.5f);
        Assert.Equal(x, Bar.Object.X);
    }

    [Fact]
    public void Two_lost_cheeses_cost_a_rest_and_the_third_one_the_game()
    {
        using Play play = Begin();
        for (int left = 2; left >= 0; left--)
        {
            Vector2 start = Ball.Object.Position;
            play.Wait(5);
            Assert.Equal(start, Ball.Object.Position);                // it waits for the child, each time
            play.Press(Key.Left);
            play.Until(() => !Game.isPlaying, seconds: 30, meanwhile: () => Bar.Object.X = Ball.Object.X > Hold.Middle ? Hold.Left + 110 : Hold.Right - 110);
            Assert.Equal(Hold.Plank, Bar.Object.Position);
            play.Wait(1.4f);
            Assert.False(Game.isPlaying);
            Assert.Equal(left, Status.lives);
            play.Wait(0.2f);
            Assert.Equal(left > 0, Game.isPlaying);
        }
        Assert.True(play.Sees("Splash!"));
        Bar.MoveLeft();
        Assert.Equal(Hold.Plank, Bar.Object.Position);
    }

    [Fact]
    public void The_plank_stops_at_the_ship_s_side_and_comes_back()
    {
        using Play play = Begin();
        play.Press(Key.Right, 2);
        float end = Bar.Object.X;
        Assert.InRange(end, Hold.Right - Sailors.Width / 2 - 2, Hold.Right - Sailors.Width / 2 + 22);
        play.Press(Key.Right, 0.5f);
        Assert.Equal(end, Bar.Object.X);
        play.Press(Key.Left, 0.5f);
        Assert.True(Bar.Object.X < end - 150);
    }

    /// <summary>A way that never meets the last crate would else go on for ever.</summary>
    [Fact]
    public void After_five_returns_in_vain_it_flies_another_way()
    {
        using Play play = Begin();
        Collider plank = Bar.Object.Get<BoxCollider>();
        float first = Ball.LandsAt(-1000), now = first;
        for (int i = 0; i < 5; i++) Ball.OnContactBegin(plank);
        Assert.Equal(first, Ball.LandsAt(-1000));
        for (int i = 0; i < 20 && now == first; i++) Ball.OnContactBegin(plank);
        Assert.NotEqual(first, Ball.LandsAt(-1000));
    }

    [Fact]
    public void Only_the_three_speeds_can_be_chosen()
    {
        using Play play = Begin();
        play.Tap("Speed 2");
        Picture? chosen = Ball.speedBar.Picture;
        Ball.SetSpeed(3);
        Ball.SetSpeed(-1);
        Assert.Equal((7, chosen), (Ball.Speed, Ball.speedBar.Picture));
    }

    static Play Begin()
    {
        Play play = Play.Game("brick-breaker");
        play.Tap("Play");
        for (int page = 0; page < 2; page++)
        {
            play.Until(() => play.CanTap("Next"), seconds: 3);
            play.Tap("Next");
            play.Wait(0.5f);
        }
        return play;
    }
}
