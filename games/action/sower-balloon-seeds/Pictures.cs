namespace Kelmo.Games.Semeador1;

/// <summary>Nuva's balloons, seeds and sunflowers, and what is on the icon.</summary>
static class Pictures
{
    /// <summary>Nuva's feet, seen from where she is.</summary>
    public const float FeetY = -1.95f;

    /// <summary>Both hands at the strings, legs dangling.</summary>
    public static readonly Gesture Floats = new(1.6f, 8, (t, _) => FloatAt(t), Loop: true) { EmptyHands = true, Mood = Mood.Laugh };

    public static readonly SKColor[] Colours = [Coral, Sun, Lake];

    public static readonly Picture[] Balloons = [.. Colours.Select(colour => Pen.Draw(pen => DrawBalloon(pen, colour)))],
        Scraps = [.. Colours.Select(colour => Pen.Draw(pen => pen.Mark(Shape.Blob(-9, -5, 4, -9, 10, 2, 0, 8), colour)))],
        Crumbs = [Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 7, 6), Chestnut)), Bursts.Star];

    public static readonly Picture
        Seed = Pen.Draw(pen => DrawSeed(pen, 0, 0, 1)),
        /// <summary>On the button that lets one fall: it lies aslant, and a leaf comes out of it.</summary>
        Sow = Pen.Draw(pen => pen.At(0, 4, 1, () =>
        {
            pen.Fill(Shape.Svg($"M0 -44C-2 -66 22 -80 44 -74C42 -54 22 -40 0 -44Z"), Meadow, 4);
            DrawSeed(pen, 0, 0, 2.1f);
        }, 32)),
        Flower = Pen.Draw(pen => DrawFlower(pen)),
        Stem = Pen.Draw(DrawStem),
        /// <summary>Of a flower that reaches up to the clouds.</summary>
        Stalk = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Tube(Shape.Curve(0, 0, 8, 180, -6, 420), 14), Olive, 3);
            foreach (int side in new[] { -1, 1 }) pen.At(0, 110 + side * 24, 1, () => pen.Fill(Shape.Svg($"M0 0C10 -40 50 -56 84 -40C70 -8 30 10 0 0Z"), Meadow, 5), flip: side < 0);
        }),
        Petals = Pen.Draw(DrawPetals),
        Face = Pen.Draw(DrawFace),
        /// <summary>Where a seed would land now.</summary>
        Shadow = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 46, 13), Clear(Cocoa, 0.5f))),
        /// <summary>A seed that falls now would grow: a ring with a sprout in place of the shadow.</summary>
        Target = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Oval(0, 0, 62, 21), Sun, 8);
            pen.At(0, 2, 0.8f, () => Things.Sprout(pen));
        }),
        /// <summary>A bird comes from this side: its head in a drop that points there, to the right.</summary>
        Warning = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Svg($"M66 0L40 -22A46 46 0 1 0 40 22Z"), Coral, 6);
            pen.At(-2, 2, 0.9f, () => Raven.DrawHead(pen), flip: true);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            foreach (var (x, y, colour, lean) in new[] { (-46f, -18f, Coral, -16f), (46, -18, Lake, 16), (0, -30, Sun, 0) }) pen.At(x, y, 0.66f, () => DrawBalloon(pen, colour), lean);
            pen.At(0, 100, 0.82f, () => Cast.Nuva.Draw(pen, FloatAt(0), shadow: false));
        });

    public static Bird Raven => Animals.Raven with { Temper = Temper.Sly };

    /// <summary>Its foot is at 0.</summary>
    public static void DrawFlower(Pen pen)
    {
        DrawStem(pen);
        pen.At(0, HeadHeight, 1, () =>
        {
            DrawPetals(pen);
            DrawFace(pen);
        });
    }

    /// <summary>Of a sunflower over the ground, downwards.</summary>
    public const float HeadHeight = -96;

    static Pose FloatAt(float t)
    {
        float swing = MathF.Sin(t * MathF.Tau);
        return new Pose(new(-58, -134), new(58, -134), Bob: -2, Lean: 2 * swing) { LeftFoot = new(-15 - 6 * swing, 4), RightFoot = new(15 - 6 * swing, -3), Turn = 0.45f, InAir = true };
    }

    /// <summary>Around its middle, with the knot below.</summary>
    static void DrawBalloon(Pen pen, SKColor colour)
    {
        pen.Fill(Shape.Round(4, -13, 76, 0, 60, 13, 76), colour, 3);
        SKPath skin = Shape.Blob(0, -68, 36, -56, 55, -18, 44, 26, 16, 58, 0, 66, -16, 58, -44, 26, -55, -18, -36, -56);
        pen.Fill(skin, colour, 12);
        pen.Mark(Shape.Oval(-22, -34, 9, 16), Clear(Milk, 0.85f));
    }

    /// <summary>Striped, like those of a sunflower.</summary>
    static void DrawSeed(Pen pen, float x, float y, float scale) => pen.At(x, y, scale, () =>
    {
        SKPath seed = Shape.Blob(0, -27, 9, -17, 16, 2, 12, 17, 0, 22, -12, 17, -16, 2, -9, -17);
        pen.Fill(seed, Cocoa, 0);
        foreach (int side in new[] { -1, 0, 1 }) pen.Stroke(Shape.Curve(side * 2, -20, side * 9, 0, side * 6, 17), Linen, 4, seed);
    });

    static void DrawStem(Pen pen)
    {
        pen.Fill(Shape.Tube(Shape.Curve(0, 0, 4, -40, 0, -90), 10), Olive, 2);
        pen.Fill(Shape.Svg($"M2 -22C14 -56 44 -58 54 -46C44 -24 20 -14 2 -22Z"), Meadow, 4);
        pen.Fill(Shape.Svg($"M0 -12C-14 -44 -42 -46 -52 -34C-42 -14 -18 -4 0 -12Z"), Meadow, 4);
    }

    static void DrawPetals(Pen pen)
    {
        const int Count = 12;
        pen.Piece(() =>
        {
            for (int i = 0; i < Count; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Blob(0, -18, 14, -36, 0, -60, -14, -36), Sun, 4), i * 360f / Count);
        });
        pen.Fill(Shape.Oval(0, 0, 34, 34), Chestnut, 6);
    }

    static void DrawFace(Pen pen)
    {
        foreach (int side in new[] { -1, 1 })
        {
            pen.Mark(Shape.Oval(side * 11, -5, 5.5f, 8), Milk);
            pen.Mark(Shape.Oval(side * 11, -4, 3.4f, 5), Cocoa);
            pen.Mark(Shape.Oval(side * 19, 7, 5, 3.6f), Clear(Coral, 0.8f));
        }
        pen.Stroke(Shape.Curve(-8, 9, 0, 15, 8, 9), Milk, 4);
    }
}
