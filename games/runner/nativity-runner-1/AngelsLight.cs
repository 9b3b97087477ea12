namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>The angel flies with Kiro: where they are it is bright as day, and ahead of them lies the night.</summary>
static class AngelsLight
{
    const float Begins = 10, Dark = 420, Edge = 660;

    static readonly SkiaSharp.SKColor dark = Mix(Night, Denim, 0.45f);

    static readonly Picture night = Pen.Draw(pen =>
    {
        pen.At(0, 0, 1, () => pen.Gradient(Shape.Box(-370, -Edge, 740, Edge - Begins, 0), -Dark, -Begins, Clear(dark, 0.72f), Clear(dark, 0)), 90);
        foreach (var (x, y, size) in new[] { (250f, -190f, 7f), (330, -290, 9), (400, -170, 8), (470, -240, 10), (560, -160, 7), (600, -250, 9) })
            pen.Mark(Shape.Star(x, y, size, 0.4f, 4), Glow(0.9f));
    });

    static readonly Picture angel = Pen.Draw(pen => Cast.Angel.Draw(pen, Pose.Welcome, shadow: false));

    /// <summary>The angel is behind Kiro: ahead is only what one can catch or must avoid.</summary>
    public static SceneObject[] Build() =>
    [
        new SceneObject("Night", scale: LaneRun.Pixel, order: -890) { new Prop(night) },
        new SceneObject("Angel", at: (-6.7f, 0.75f), scale: LaneRun.Pixel, order: -870)
        {
            new FloatBehavior { m_floatSpeed = 0.5f, m_offset = 0.12f }, new Prop(angel),
        },
    ];
}
