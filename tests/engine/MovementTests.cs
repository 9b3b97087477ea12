using SkiaSharp;

namespace Kelmo.Tests.Engine;

public sealed class MovementTests
{
    [Fact]
    public void A_way_through_points_is_gone_evenly_and_can_be_bent()
    {
        var way = new Spline([new(0, 0), new(100, 0), new(400, 0)], straight: true);
        Assert.Equal(400, way.Length, 0.1f);
        Assert.Equal(200, way.At(0.5f).X, 1f);
        way.Move(2, new Vector2(100, 100));
        Assert.Equal(200, way.Length, 0.1f);
        Assert.Equal(90, way.AngleAt(0.8f), 1f);
        var round = new Spline([new(100, 0), new(0, 100), new(-100, 0), new(0, -100)], closed: true);
        for (float t = 0; t <= 1; t += 0.05f) Assert.Equal(100, round.At(t).Length(), 1f);
        Assert.Equal(round.At(0), round.At(1));
    }

    /// <summary>This world is only ten units high. Who hops again before it has landed still comes back to its place.</summary>
    [Fact]
    public void A_button_hops_equally_high_in_every_world()
    {
        var button = new SceneObject("Button", Place.Bottom(84));
        using var bench = new Bench(new Canvas { button });
        Camera.HalfHeight = 5;
        bench.Frames(1);
        Vector2 rest = button.Position;
        float highest = 0;
        button.Hop(18, 0.4f);
        bench.Frames(8);
        button.Hop(18, 0.4f);
        for (int frame = 0; frame < 40; frame++)
        {
            bench.Frames(1);
            highest = MathF.Max(highest, Camera.ToScreen(button.WorldPosition).Y - rest.Y);
        }
        Assert.Equal(18, highest, 0.5f);
        Assert.Equal(rest.Y, button.Y, 0.01f);
    }

    [Fact]
    public void A_follower_stays_at_the_end_or_goes_back_and_forth()
    {
        var way = new Spline([new(0, 0), new(100, 0)]);
        SceneObject bird = new("Bird") { new SplineFollower(way, 100) }, fish = new("Fish") { new SplineFollower(way, 100) { BackAndForth = true } };
        using var bench = new Bench(bird, fish);
        bench.Seconds(1.5f);
        Assert.Equal((100, 50), (bird.X, MathF.Round(fish.X / 5) * 5));
        bench.Seconds(1);
        Assert.Equal((100, 50), (bird.X, MathF.Round(fish.X / 5) * 5));
        bench.Seconds(0.4f);
        Assert.Equal(90, fish.X, 5f);                                 // on its way there again
    }

    [Fact]
    public void A_colour_that_swings_past_its_goal_stays_a_colour()
    {
        var image = new Image();
        using var bench = new Bench(new SceneObject("It") { image });
        image.TintTo(new SKColor(255, 0, 100), 1, Ease.OutBack);
        bench.Seconds(0.7f);                              // a tenth past it
        Assert.Equal((255, 0), (image.Tint.Red, image.Tint.Green));
        Assert.InRange(image.Tint.Blue, 80, 95);
        bench.Seconds(0.4f);
        Assert.Equal(new SKColor(255, 0, 100), image.Tint);
    }

    [Fact]
    public void All_movements_can_be_brought_to_their_end()
    {
        int calls = 0;
        var it = new SceneObject("It");
        using var bench = new Bench(it);
        it.SlideTo(new Vector2(100, 0), 1).Then(() => calls++);
        it.Later(300, () => calls += 10);
        Tweens.FinishAll();
        it.FinishTweens();
        Assert.Equal((100, 1), (it.X, calls));
        bench.Seconds(301);
        Assert.Equal(11, calls);                                      // in its own time
    }

    [Fact]
    public void A_panel_slides_in_and_back_from_where_it_is()
    {
        var calls = new List<string>();
        var panel = new SceneObject("Panel")
        {
            new TweenPlayer("In", 1, (it, t) => it.X = 100 * t, Ease.Linear) { OnComplete = () => calls.Add("in"), OnBack = () => calls.Add("out") },
        };
        using var bench = new Bench(panel);
        bench.Seconds(1);
        Assert.Equal(0, panel.X);
        panel.Restart("In");
        bench.Seconds(0.5f);
        Assert.Equal(50, panel.X, 0.5f);
        panel.PlayBackwards("In");
        bench.Seconds(0.6f);
        panel.Restart("In");
        bench.Seconds(1);
        Assert.Equal((100, "out in"), (panel.X, string.Join(" ", calls)));
    }

    [Fact]
    public void Smooth_ways_reach_their_goal_and_stand_still_with_time()
    {
        var it = new SceneObject("It");
        using var bench = new Bench(it);
        float speed = 0, value = 0, furthest = 0;
        for (int i = 0; i < 120; i++) furthest = MathF.Max(furthest, value = Smooth.Damp(value, 10, ref speed, 0.3f));
        Assert.Equal((10, 10), (MathF.Round(value, 2), MathF.Round(furthest, 2)));
        Time.Scale = 0;
        bench.Frames(1);
        Assert.Equal(value, Smooth.Damp(value, 500, ref speed, 0.3f));
        Assert.Equal((5, 7), (Smooth.Towards(2, 5, 4), Smooth.Towards(10, 5, 3)));
        Assert.Equal(-20, Smooth.Turn(10, 350));
    }

    [Fact]
    public void Shakes_end_where_they_began_and_use_up_no_luck()
    {
        var it = new SceneObject("It", at: (30, 40));
        using var bench = new Bench(it);
        bench.World.Random = new Random(5);
        for (int i = 0; i < 3; i++)
        {
            it.ShakePosition(20, 0.5f);
            it.PunchAngle(30, 0.5f);
            bench.Frames(7);
            Assert.NotEqual(new Vector2(30, 40), it.Position);
        }
        bench.Seconds(1);
        Assert.Equal((new Vector2(30, 40), 0f, new Random(5).Next(1000)), (it.Position, it.Angle, Chance.Whole(0, 1000)));
    }

    [Fact]
    public void A_burst_is_seen_fades_and_takes_its_object_along()
    {
        var spark = new Picture(canvas => canvas.DrawCircle(0, 0, 5, new SKPaint { Color = SKColors.Gold }));
        var burst = new SceneObject("Burst") { Particles.Burst(20, 300, spark) };
        using var bench = new Bench(burst);
        bench.Frames(10);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(1280, 720));
        new Painter(bench.World).Draw(surface.Canvas, 1280, 720);
        using SKPixmap pixels = surface.PeekPixels();
        Assert.InRange(Gold(pixels), 800, 20 * 90);
        bench.Seconds(1);
        Assert.False(burst.Alive());
    }

    static int Gold(SKPixmap pixels)
    {
        int gold = 0;
        for (int x = 0; x < pixels.Width; x++)
            for (int y = 0; y < pixels.Height; y++)
                if (pixels.GetPixelColor(x, y).Red > 128) gold++;
        return gold;
    }
}
