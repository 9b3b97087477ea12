using SkiaSharp;

namespace Kelmo.Tests.Kit;

public sealed class SceneHelperTests
{
    static readonly AudioClip cheer = new("cheer", AudioClip.Rate, () => new(0));

    static Picture Square => new(canvas => canvas.DrawRect(-20, -20, 40, 40, new SKPaint()), new SKRect(-20, -20, 20, 20));

    [Fact]
    public void A_solved_picture_is_celebrated_once_and_then_the_game_may_go_on()
    {
        var mark = new Ok_Checkmark { cheering = cheer };
        using var bench = new Engine.Bench(new Prop(Square) { mark });
        mark.FinishHim();
        mark.FinishHim();
        Assert.Equal(0.6f, Assert.Single(bench.World.Mixer.Playing).Volume);
        bench.Seconds(1.9f);
        Assert.False(Ok_Checkmark.doneCelebrate);
        bench.Seconds(0.2f);
        Assert.Equal((true, false, 0), (Ok_Checkmark.doneCelebrate, mark.ohYeah, mark.Object.Alpha));
    }

    [Theory]
    [InlineData(3, 10, -10, 10)]
    [InlineData(0, 10, 0, 0)]                                         // stays where it is, and holds nobody up
    [InlineData(3, -1, 0, 0)]
    public void What_floats_stays_between_its_bounds(float speed, float offset, float lowest, float highest)
    {
        var leaf = new SceneObject("Leaf", at: (50, 0)) { new FloatBehavior { m_floatSpeed = speed, m_offset = offset } };
        using var bench = new Engine.Bench(leaf);
        var heights = new List<float>();
        for (int i = 0; i < 100; i++)
        {
            bench.Frames(1);
            heights.Add(leaf.Y);
        }
        Assert.InRange(heights.Min(), lowest, lowest + speed);
        Assert.InRange(heights.Max(), highest - speed, highest);
        Assert.Equal(50, leaf.X);
    }

    [Fact]
    public void What_is_out_of_sight_is_not_heard()
    {
        var river = new AudioSource { Clip = cheer, Volume = 0.7f };
        var boat = new Prop(Square, at: (650, 0)) { river, new AudioBehavior() };
        using var bench = new Engine.Bench(boat);
        bench.Frames(1);
        Assert.Equal(0.7f, river.Volume);                             // its edge can still be seen
        boat.X = 700;
        bench.Frames(1);
        Assert.Equal(0, river.Volume);
    }
}
