using SkiaSharp;

namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>The mat and what it meets.</summary>
static class Pictures
{
    public const float Knot = 214, FireStripe = 60;

    const float Half = 116;

    /// <summary>Woken up much too early.</summary>
    public static readonly Bird AngryBird = Animals.Raven with { Temper = Temper.Angry };

    public static readonly SKPath Flame = Shape.Svg($"M38 -20C0 -30 -20 -14 -40 0C-20 14 0 30 38 20Z");

    public static readonly Picture
        Mat = Pen.Draw(DrawMat),
        BackRopes = Pen.Draw(pen => { foreach (int side in new[] { -1, 1 }) DrawRope(pen, side * (Half - 16), -10, side * 4, -Knot); }),
        FrontRopes = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) DrawRope(pen, side * Half, 4, side * 5, -Knot);
            pen.Fill(Shape.Oval(0, -Knot, 15, 17), Straw, 4);
        }),
        LongRope = Pen.Draw(pen => DrawRope(pen, 0, 0, 0, -760)),
        Post = new(canvas => DrawPost(new Pen(canvas)), new SKRect(-22, -120, 22, 120)) { Repeats = true },
        Edge = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-642, 0, 1284, 26, 0), Mix(Clay, Linen, 0.25f));
            pen.Mark(Shape.Box(-642, 18, 1284, 12, 0), Mix(Clay, Shade(Clay), 0.6f));
        }),
        Boards = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath board = Shape.Box(-20, 0, 204, 46, 8);
            pen.Fill(board, Clay, 8);
            pen.Stroke(Shape.Curve(-10, 20, 90, 24, 176, 18), Shade(Clay), 4, board);
            pen.Fill(Shape.Box(120, 40, 26, 40, 6), Chestnut, 5);
        })),
        Feather = Pen.Draw(pen => pen.Mark(Shape.Svg($"M-14 6Q-4 -12 16 -8Q6 8 -14 6Z"), Night)),
        Splinter = Pen.Draw(pen => pen.Mark(Shape.Round(2, -18, -5, 16, -3, 20, 4, -14, 5), Clay)),
        Fire = new(canvas =>
        {
            var pen = new Pen(canvas);
            pen.Mark(Shape.Box(-40, -30, 80, 60, 0), Apricot);
            pen.Mark(Shape.Box(-40, -10, 80, 20, 0), Sun);
        }, new SKRect(-40, -30, 40, 30)) { Repeats = true },
        RocketPlank = Pen.Draw(DrawRocketPlank),
        SandBag = Pen.Draw(DrawSandBag),
        Bracket = Pen.Draw(pen => pen.Piece(() => { pen.Fill(Shape.Box(-300, -14, 320, 26, 8), Chestnut, 6); })),
        Rail = Pen.Draw(pen => pen.Piece(() => { pen.Fill(Shape.Box(-300, -16, 560, 32, 10), Mix(Chestnut, Clay, 0.4f), 7); })),
        Jaw = Pen.Draw(DrawJaw),
        /// <summary>Something is about to cross the house.</summary>
        Warning = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Round(16, 0, -70, 74, 56, -74, 56), Sun, 8);
            pen.Mark(Shape.Svg($"M-10 -28H10L5 18H-5Z"), Cocoa);
            pen.Mark(Shape.Oval(0, 34, 8, 8), Cocoa);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 100, Sun, Apricot, Clay);
            pen.Inside(window, () => pen.At(0, 66, 0.8f, () =>
            {
                BackRopes.Draw(pen.Canvas);
                DrawMat(pen);
                Cast.Paralytic.Draw(pen, Pose.Sit, shadow: false);
                FrontRopes.Draw(pen.Canvas);
            }));
            pen.Stroke(window, Cocoa, 6);
        });

    public static Picture BagRope(float length) => Pen.Draw(pen => DrawRope(pen, 0, 0, -length, 0));

    /// <summary>For who stirs the soup, and goes on beside the pot.</summary>
    public static void Ladle(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 20L10 -50"), 8), Chestnut, 3);
        pen.Fill(Shape.Oval(13, -58, 17, 12), Clay, 4);
    });

    static void DrawRope(Pen pen, float x0, float y0, float x1, float y1)
    {
        pen.Stroke(Shape.Curve(x0, y0, x1, y1), Pal.Line(Straw), 14);
        pen.Stroke(Shape.Curve(x0, y0, x1, y1), Straw, 7);
    }

    static void DrawMat(Pen pen) => pen.Piece(() =>
    {
        SKPath mat = Shape.Round(12, -Half, -16, Half, -16, Half + 10, 16, -Half - 10, 16);
        pen.Fill(mat, Lake, 6);
        for (int i = -4; i <= 4; i++) pen.Mark(Shape.Box(i * 26 - 6, -20, 12, 40, 0), i % 2 == 0 ? Sun : Milk, mat);
        pen.Fill(Shape.Box(-Half - 18, 6, 2 * Half + 36, 14, 7), Chestnut, 4);
    });

    static void DrawPost(Pen pen)
    {
        pen.Mark(Shape.Box(-22, -130, 44, 260, 0), Mix(Chestnut, Cocoa, 0.45f));
        pen.Mark(Shape.Box(-22, -130, 14, 260, 0), Mix(Chestnut, Cocoa, 0.2f));
        pen.Mark(Shape.Box(-22, -30, 44, 16, 0), Mix(Straw, Cocoa, 0.35f));
        pen.Mark(Shape.Box(-22, -8, 44, 16, 0), Mix(Straw, Cocoa, 0.45f));
    }

    static void DrawRocketPlank(Pen pen)
    {
        pen.Piece(() =>
        {
            SKPath plank = Shape.Box(-90, -4, 190, 28, 6);
            pen.Fill(plank, Sand, 6);
            pen.Stroke(Shape.Curve(-80, 8, 0, 12, 92, 6), Shade(Sand), 4, plank);
        });
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(6, 56, -36, 96, -18, 56, 0), Sun, 4);
            pen.Fill(Shape.Box(-70, -36, 128, 36, 8), Pomegranate, 6);
            pen.Fill(Shape.Round(4, -70, -36, -94, -50, -50, -36), Sun, 3);
        });
        foreach (float x in new[] { -36f, 24 }) pen.Fill(Shape.Box(x, -40, 13, 68, 5), Straw, 3);
    }

    /// <summary>Hangs from its neck, and frowns.</summary>
    static void DrawSandBag(Pen pen)
    {
        pen.Piece(() =>
        {
            SKPath bag = Shape.Svg($"M-16 0C-20 10 -50 24 -52 56C-54 88 -30 96 0 96S54 88 52 56C50 24 20 10 16 0Z");
            pen.Fill(bag, Almond, 9);
            pen.Fill(Shape.Box(-24, -6, 48, 14, 7), Pomegranate, 3);
        });
        foreach (int side in new[] { -1, 1 })
        {
            pen.Stroke(Shape.Curve(8 + side * 26, 36 - side * 0, 8 + side * 9, 44), Cocoa, 5);
            pen.Mark(Shape.Oval(8 + side * 16, 54, 5, 7), Cocoa);
        }
        pen.Stroke(Shape.Curve(-6, 78, 8, 70, 22, 78), Cocoa, 5);
    }

    /// <summary>The left one; its face is at 0.</summary>
    static void DrawJaw(Pen pen)
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-92, -58, 66, 116, 12), Clay, 8);
            pen.Fill(Shape.Box(-34, -66, 34, 132, 14), Coral, 7);
        });
        foreach (float y in new[] { -36f, 0, 36 }) pen.Mark(Shape.Oval(-59, y, 8, 8), Sun);
    }
}
