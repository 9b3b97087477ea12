namespace Brotevo;

/// <summary>Shows that time passes: sun and moon go round on a dial, before a sky that covers the level.</summary>
static class SkyClock
{
    const float Radius = 210;

    /// <summary>Degrees a second, at first and once "timer" is pulled.</summary>
    const float Slow = 70, Fast = 400;

    /// <summary>From the middle to sun and moon.</summary>
    const float Between = 138;

    static readonly Picture sun = Ui.Centred(Pen.Draw(Things.SunWithRays), 96), moon = Ui.Centred(Pen.Draw(Things.Moon), 84);

    static readonly Picture veil = Pen.Draw(DrawVeil), sky = Pen.Draw(DrawSky), ring = Pen.Draw(DrawRing);

    /// <param name="grows">What is seen in its middle.</param>
    public static SceneObject Showing(Picture grows)
    {
        const int BeforeAll = 500;
        float pace = Slow;
        var turning = new Prop(sky);
        return new SceneObject("Clock", scale: Camera.HalfHeight / 360, active: false, order: BeforeAll)
        {
            new Parallax(1),
            new Prop(veil), turning, new Prop(ring), new Prop(Ui.Centred(grows, 130)),
            new EachFrame(() => turning.Angle += pace * Time.Delta),
            new Animator { { "timer", new Motion(2, (_, t) => pace = Slow + (Fast - Slow) * MathF.Sin(t * MathF.PI)) } },
            new SoundWhile(Sounds.Effect("tick"), () => true) { Volume = 0.4f },
        };
    }

    /// <summary>From night to morning.</summary>
    static void DrawVeil(Pen pen)
    {
        const float Wide = 1300, High = 480;
        pen.Gradient(Shape.Box(-Wide, -High, 2 * Wide, 2 * High, 0), -High, High, Mix(Denim, Plum, 0.4f), Denim, Lilac, Mix(Apricot, Milk, 0.2f));
        for (int i = 0; i < 44; i++) pen.Mark(Shape.Star(-Wide + 60 * i, -330 + i * 97 % 430, 4 + i % 4 * 3, 0.35f, 4, 0.1f), Clear(Milk, 0.7f));
    }

    static void DrawSky(Pen pen)
    {
        SKPath disc = Shape.Oval(0, 0, Radius, Radius);
        pen.Mark(disc, Sky);
        pen.Mark(Shape.Box(-Radius, 0, 2 * Radius, Radius, 0), Denim, disc);
        foreach (var (x, y, size) in new[] { (-130f, 40f, 11f), (-84f, 128f, 9f), (92f, 120f, 12f), (140f, 46f, 9f), (66f, 62f, 7f) })
            pen.Mark(Shape.Star(x, y, size), Sun, disc);
        pen.At(0, -Between, 1, () => sun.Draw(pen.Canvas));
        pen.At(0, Between, 1, () => moon.Draw(pen.Canvas), degrees: 180);
    }

    static void DrawRing(Pen pen)
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Oval(0, 0, Radius, Radius), 36), Straw, 8);
            pen.Fill(Shape.Oval(0, 0, 84, 84), Linen, 6);
        });
        for (int i = 0; i < 12; i++)
        {
            float hour = i * MathF.Tau / 12, size = i % 3 == 0 ? 13 : 7;
            pen.Fill(Shape.Oval(Radius * MathF.Sin(hour), -Radius * MathF.Cos(hour), size, size), Coral, 3);
        }
    }
}
