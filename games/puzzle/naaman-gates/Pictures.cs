using SkiaSharp;

namespace Kelmo.Games.HistoriaNaama2;

/// <summary>A gate, and the golden rim that blinks around it.</summary>
sealed record GateLook(Picture Gate, Picture Rim, float Width);

/// <summary>Gates, and what waits behind them.</summary>
static class Pictures
{
    public const float FallHeight = 262;

    static readonly SKColor dark = Mix(Night, Plum, 0.5f);

    /// <summary>Nobody should want to stroke it.</summary>
    public static readonly Beast Bear = Animals.Bear with { Temper = Temper.Angry };

    /// <summary>Gates that hang on a nail at their upper left corner, and have a ring.</summary>
    public static readonly GateLook
        Door = Hanging(180, 236), Barrier = Hanging(112, 246), Hatch = Hanging(138, 156), Sluice = Hanging(44, 112, Mix(Sky, Milk, 0.3f));

    /// <summary>Gates that slide have a knob and lie on a rail.</summary>
    public static readonly GateLook
        Trapdoor = Sliding(400), Support = Sliding(314),
        Slant = Gate(-26, -78, 52, 156, Mix(Sky, Milk, 0.3f), 158, pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.At(0, side * 30, 1, () => pen.Fill(Shape.Round(3, 0, -18, 15, 2, 6, 2, 6, 16, -6, 16, -6, 2, -15, 2), Sun, 4), 0);
        });

    public static readonly Picture TapGate = Door.Gate;

    public static readonly Picture
        Daylight = Niche(pen =>
        {
            pen.Gradient(Shape.Box(-100, -130, 200, 260, 0), -105, 70, Sky, Milk);
            pen.Glow(34, -48, 60, Clear(Sun, 0.7f));
            pen.Mark(Shape.Oval(34, -48, 21, 21), Sun);
            pen.Mark(Shape.Oval(-40, 96, 110, 74), Mix(Meadow, Sky, 0.25f));
            pen.Mark(Shape.Oval(50, 112, 110, 70), Meadow);
            pen.Mark(Shape.Svg($"M-34 110Q-8 74 14 46L24 46Q20 76 40 110Z"), Linen);
            pen.At(-46, 88, 0.5f, () => Things.Flower(pen, Coral));
            pen.At(56, 94, 0.5f, () => Things.Flower(pen, Lilac));
        }),
        Pit = Niche(pen =>
        {
            pen.Gradient(Shape.Box(-100, -130, 200, 260, 0), -105, 105, Mix(Lilac, Plum, 0.5f), dark);
            pen.Mark(Shape.Blob(-76, 40, -30, 16, 34, 18, 78, 44, 74, 110, -74, 110), Mix(Night, Cocoa, 0.6f));
            pen.Stroke(Shape.Curve(-76, 42, -30, 18, 34, 20, 78, 46), Mix(Rose, Linen, 0.3f), 8);
            foreach (float x in new[] { -24f, 26 })
            {
                pen.Mark(Shape.Oval(x, 58, 16, 18), Milk);
                pen.Mark(Shape.Oval(x + 3, 60, 8, 10), Cocoa);
            }
            pen.At(-44, -4, 1, () => pen.Fill(Shape.Box(-8, -26, 70, 17, 4), Straw, 4), 38);
        }),
        Nest = Niche(pen =>
        {
            pen.Gradient(Shape.Box(-100, -130, 200, 260, 0), -105, 105, Mix(Sun, Milk, 0.45f), Mix(Apricot, Milk, 0.3f));
            pen.Line = 4;
            for (int i = 0; i < 4; i++) pen.Fill(Shape.Box(-26 - i % 3 * 12, -104 + i * 25, 52 + i % 3 * 24, 28, 14), i % 2 == 0 ? Clay : Straw, 5);
            pen.Mark(Shape.Oval(0, -42, 11, 10), Cocoa);
        }),
        /// <summary>Dark, with a plank for the bridge.</summary>
        PlankNiche = Small(pen =>
        {
            pen.At(0, 8, 1, () => pen.Fill(Shape.Box(-68, -17, 136, 34, 5), Mix(Straw, Sun, 0.3f), 6), -50);
        }),
        SnakeNiche = Small(_ => { }),
        /// <summary>Hangs out below a gate; the body is behind it.</summary>
        Tail = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M0 -24C0 6 -22 14 -16 34C-10 52 14 44 14 60"), 20), Meadow, 5);
            foreach (var (x, y) in new[] { (-4f, 2f), (-17f, 24f), (-4f, 44f) }) pen.Mark(Shape.Oval(x, y, 4.5f, 4.5f), Sun);
        }),
        Plank = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-112, -12, 224, 24, 5), Straw, 6);
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(side * 98, 0, 4, 4), Chestnut);
            pen.Stroke(Shape.Svg($"M-80 2H-10M20 -3H76"), Clay, 3);
        }),
        /// <summary>A plank belongs here.</summary>
        MissingPlank = Pen.Draw(pen =>
        {
            for (int i = 0; i < 8; i++) pen.Mark(Shape.Box(i * 24 - 95, -4, 15, 8, 4), Milk);
        }),
        /// <summary>Too wide to jump. Its upper edge is at 0.</summary>
        Gap = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-90, 0, 180, 140, 0), 0, 130, Mix(Plum, Night, 0.5f), Mix(Night, Cocoa, 0.5f));
            for (int i = 0; i < 5; i++) pen.Mark(Shape.Round(3, i * 36 - 90, 140, i * 36 - 72, 92 + i % 2 * 12, i * 36 - 54, 140), Mix(Lilac, Plum, 0.5f));
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Blob(side * 96, -2, side * 84, 4, side * 80, 50, side * 88, 140, side * 100, 140), Mix(Heather, Rose, 0.3f));
        }),
        Boulder = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Blob(-48, 8, -36, -36, 4, -50, 42, -30, 50, 10, 28, 44, -24, 46), Mix(Lilac, Silver, 0.4f), 10);
            pen.Stroke(Shape.Curve(-18, -22, -2, -8, -10, 14), Heather, 5);
        }),
        /// <summary>The way that they lie on, with an opening on either side.</summary>
        Ledge = Pen.Draw(pen => pen.Fill(Shape.Box(-190, 0, 380, 34, 12), Mix(Heather, Rose, 0.4f), 7)),
        Rail = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-300, -7, 600, 14, 7), Mix(Plum, Heather, 0.4f), 3);
            for (int i = 0; i < 3; i++) pen.Stroke(Shape.Svg($"M{i * 34 - 226} -24L{i * 34 - 240} -34L{i * 34 - 226} -44"), Milk, 6);
        }),
        Basin = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-138, -50, 276, 92, 22), Mix(Silver, Lilac, 0.35f), 8);
            pen.Gradient(Shape.Box(-122, -42, 244, 68, 14), -42, 26, Mix(Sky, Milk, 0.2f), Lake);
            pen.Stroke(Shape.Svg($"M-104 -28Q-78 -38 -52 -28T0 -28T52 -28T104 -28"), Clear(Milk, 0.8f), 5);
        }),
        /// <summary>Water that falls, from 0 down.</summary>
        Fall = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Svg($"M-17 0H17Q22 100 30 {FallHeight}H-30Q-22 100 -17 0Z"), 0, FallHeight, Mix(Sky, Lake, 0.3f), Mix(Sky, Milk, 0.4f));
            foreach (float x in new[] { -8f, 7 }) pen.Stroke(Shape.Curve(x, 8, x * 1.2f, 120, x * 1.7f, 250), Clear(Milk, 0.75f), 4);
            pen.Mark(Shape.Fluff(0, FallHeight, 52, 17, 7), Milk);
        }),
        Torch = Pen.Draw(pen =>
        {
            pen.Glow(0, -26, 120, Clear(Sun, 0.5f));
            pen.Fill(Shape.Round(5, -10, -6, 10, -6, 5, 52, -5, 52), Clay, 5);
            pen.Fill(Shape.Box(-14, -12, 28, 13, 5), Heather, 3);
        }),
        /// <summary>His helmet, upside down, is a bowl; somebody lives in it.</summary>
        FishBowl = Pen.Draw(pen =>
        {
            pen.At(0, -62, 0.5f, () => Animals.OrangeFish.Draw(pen), -64);
            pen.Fill(Shape.Svg($"M-50 -52H50C50 -14 28 2 0 2S-50 -14 -50 -52Z"), Pomegranate, 8);
            pen.Fill(Shape.Box(-56, -60, 112, 16, 7), Sun, 4);
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Drop(side * 34, -82, 9), Lake);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(14, 0, 0.94f, () => Daylight.Draw(pen.Canvas));
            pen.At(-64, -97, 0.94f, () => Door.Gate.Draw(pen.Canvas), 24);
            pen.At(-44, 96, 0.82f, () => Cast.Naaman.Draw(pen, Pose.Point));
        });

    static GateLook Hanging(float width, float height, SKColor? colour = null) => Gate(0, 0, width, height, colour ?? Sun, width, pen =>
    {
        pen.Fill(Shape.Oval(4, 4, 9, 9), Silver, 3);
        float middle = height - 8, ring = MathF.Min(24, width * 0.38f);
        pen.Stroke(Shape.Oval(width / 2, middle, ring, ring), Cocoa, 17);
        pen.Stroke(Shape.Oval(width / 2, middle, ring, ring), Coral, 9);
    });

    static GateLook Sliding(float width) => Gate(-width / 2, -24, width, 48, Sun, width, pen =>
    {
        pen.Fill(Shape.Oval(0, 0, 27, 27), Coral, 7);
        pen.Stroke(Shape.Svg($"M6 -11L-6 0L6 11"), Milk, 7);
    });

    /// <summary>A lattice: one looks through it.</summary>
    static GateLook Gate(float x, float y, float width, float height, SKColor colour, float room, Action<Pen> handle) => new(Pen.Draw(pen =>
    {
        const float Frame = 12, Mesh = 62;
        pen.Line = 3.5f;
        for (float at = x + Mesh; at < x + width - Frame * 1.6f; at += Mesh) pen.Fill(Shape.Box(at - 3.5f, y + 4, 7, height - 8, 2), Mix(colour, Clay, 0.35f), 2);
        for (float at = y + Mesh; at < y + height - Frame * 1.6f; at += Mesh) pen.Fill(Shape.Box(x + 4, at - 3.5f, width - 8, 7, 2), Mix(colour, Clay, 0.2f), 2);
        pen.Piece(() =>
        {
            foreach (float side in new[] { y, y + height - Frame }) pen.Fill(Shape.Box(x, side, width, Frame, 5), colour, 4);
            foreach (float side in new[] { x, x + width - Frame }) pen.Fill(Shape.Box(side, y, Frame, height, 5), colour, 4);
        });
        handle(pen);
    }), Pen.Draw(pen =>
    {
        pen.Stroke(Shape.Box(x - 7, y - 7, width + 14, height + 14, 15), Clear(Milk, 0.6f), 20);
        pen.Stroke(Shape.Box(x - 7, y - 7, width + 14, height + 14, 15), Milk, 9);
    }), room);

    /// <summary>What is seen through a doorway.</summary>
    static Picture Niche(Action<Pen> inside) => Hole(196, 250, pen => pen.At(0, 0, 1.16f, () => inside(pen)));

    static Picture Small(Action<Pen> inside) => Hole(138, 156, pen =>
    {
        pen.Gradient(Shape.Box(-80, -90, 160, 180, 0), -70, 70, dark, Mix(dark, Plum, 0.6f));
        inside(pen);
    });

    static Picture Hole(float width, float height, Action<Pen> inside) => Pen.Draw(pen =>
    {
        SKPath hole = Shape.Box(-width / 2, -height / 2, width, height, 16);
        pen.Mark(Shape.Box(-width / 2 - 10, -height / 2 - 10, width + 20, height + 20, 22), Mix(Heather, Linen, 0.35f));
        pen.Inside(hole, () => inside(pen));
    });
}
