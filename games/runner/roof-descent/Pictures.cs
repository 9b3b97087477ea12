using SkiaSharp;

namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>The mat and what it meets.</summary>
static class Pictures
{
    public const float Knot = 246, FireStripe = 60, ColumnWidth = 50;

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
        /// <summary>Over his legs.</summary>
        Blanket = Pen.Draw(pen =>
        {
            SKPath cloth = Shape.Svg($"M-74 -2C-72 -58 -30 -66 0 -66S72 -58 74 -2Z");
            pen.Fill(cloth, Lake, 8);
            for (int i = -2; i <= 2; i++) pen.Stroke(Shape.Curve(i * 26, 0, i * 23, -36, i * 18, -70), Milk, 7, cloth);
        }),
        LongRope = Pen.Draw(pen => DrawRope(pen, 0, 0, 0, -760)),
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
        /// <summary>The roof, cut open: behind the mat its hole, in front its edge.</summary>
        RoofWithHole = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-660, -26, 1320, 260, 0), Mix(Linen, Sand, 0.5f));
            pen.Mark(Shape.Round(8, -210, -10, 210, -10, 236, 240, -236, 240), Mix(Chestnut, Plum, 0.35f));
            pen.Mark(Shape.Round(4, -120, 0, 120, 0, 190, 240, -190, 240), Clear(Sun, 0.35f));
        }),
        RoofEdge = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Round(10, side * 216, 2, side * 680, 2, side * 680, 60, side * 236, 60), Clay, 8);
                    pen.Fill(Shape.Round(10, side * 236, 56, side * 680, 56, side * 680, 240, side * 236, 240), Linen, 8);
                });
        }),
        RopesToFriends = Pen.Draw(pen => { foreach (int side in new[] { -1, 1 }) DrawRope(pen, 0, 0, side * 505, 84); }),
        ClothesLine = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Curve(-400, -30, -100, 12, 60, 20, 260, -10), Pal.Line(Straw), 9);
            pen.Stroke(Shape.Curve(-400, -30, -100, 12, 60, 20, 260, -10), Straw, 4);
            foreach (var (x, y, colour) in new[] { (-88f, 12f, Coral), (-40, 15, Sun), (150, 12, Lake), (196, 4, Lilac) })
                pen.At(x, y, 0.62f, () => pen.Fill(Shape.Svg($"M-20 0H18V60C22 74 48 74 50 94C50 112 20 114 -2 106C-22 100 -22 80 -20 60Z"), colour, 6));
        }),
        /// <summary>The light that shines up through the whole house comes from Jesus.</summary>
        Glory = Pen.Draw(pen =>
        {
            pen.Glow(0, 0, 360, Sun);
            pen.Mark(Shape.Oval(0, 0, 190, 190), Clear(Milk, 0.5f));
        }),
        Splinter = Pen.Draw(pen => pen.Mark(Shape.Round(2, -18, -5, 16, -3, 20, 4, -14, 5), Clay)),
        Fire = new(canvas =>
        {
            var pen = new Pen(canvas);
            pen.Mark(Shape.Box(-40, -30, 80, 60, 0), Apricot);
            pen.Mark(Shape.Box(-40, -10, 80, 20, 0), Sun);
        }, new SKRect(-40, -30, 40, 30))
        { Repeats = true },
        /// <summary>A piece of a wooden column that a ribbon winds around.</summary>
        Column = new(canvas =>
        {
            const float Half = ColumnWidth / 2, High = 66;
            var pen = new Pen(canvas);
            pen.Mark(Shape.Box(-Half, -High, ColumnWidth, 2 * High, 0), Clay);
            pen.Mark(Shape.Box(Half - 14, -High, 14, 2 * High, 0), Mix(Clay, Shade(Clay), 0.7f));
            pen.Mark(Shape.Round(0, -Half, 12, Half, -34, Half, -4, -Half, 42), Mix(Sand, Clay, 0.35f));
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Box(side * (Half - 2.5f) - 2.5f, -High, 5, 2 * High, 0), Cocoa);
        }, new SKRect(-ColumnWidth / 2, -66, ColumnWidth / 2, 66))
        { Repeats = true },
        Capital = Pen.Draw(pen => pen.Fill(Shape.Box(-ColumnWidth / 2 - 12, -14, ColumnWidth + 24, 30, 8), Chestnut, 5)),
        RocketPlank = Pen.Draw(DrawRocketPlank),
        SandBag = Pen.Draw(DrawSandBag),
        Bracket = Pen.Draw(pen => pen.Piece(() =>
        {
            pen.Fill(Shape.Round(6, -480, 0, -300, 0, -480, 120), Mix(Chestnut, Clay, 0.3f), 6);
            pen.Fill(Shape.Box(-480, -14, 502, 28, 8), Chestnut, 6);
        })),
        Rail = Pen.Draw(pen => pen.Piece(() => pen.Fill(Shape.Box(-480, -17, 716, 34, 12), Mix(Chestnut, Clay, 0.4f), 7))),
        Jaw = Pen.Draw(DrawJaw),
        /// <summary>Who is about to cross the house from the left.</summary>
        BirdComes = Warning(pen => pen.At(2, 12, 0.95f, () => AngryBird.DrawHead(pen))),
        PlankComes = Warning(pen => pen.At(0, 12, 0.5f, () => DrawRocketPlank(pen))),
        Perch = Pen.Draw(pen => pen.Piece(() =>
        {
            pen.Fill(Shape.Round(5, -100, 10, 100, 10, -100, 80), Chestnut, 5);
            pen.Fill(Shape.Box(-112, 0, 242, 22, 8), Clay, 5);
        })),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath room = Shape.Box(-108, -108, 216, 216, 34);
            pen.Fill(room, Clay, 0);
            pen.Inside(room, () =>
            {
                pen.Gradient(Shape.Box(-92, -108, 184, 216, 0), -108, 108, Mix(Sun, Milk, 0.5f), Apricot);
                pen.At(0, 80, 0.86f, () =>
                {
                    BackRopes.Draw(pen.Canvas);
                    DrawMat(pen);
                    Cast.Paralytic.Draw(pen, Pose.Sit with { Left = new(-60, -122), Right = new(60, -122) }, shadow: false);
                    FrontRopes.Draw(pen.Canvas);
                });
            });
        });

    public static Picture BagRope(float length) => Pen.Draw(pen => DrawRope(pen, 0, 0, -length, 0));

    /// <summary>For who stirs the soup, and goes on beside the pot.</summary>
    public static void Ladle(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 20L10 -50"), 8), Chestnut, 3);
        pen.Fill(Shape.Oval(13, -58, 17, 12), Clay, 4);
    });

    static Picture Warning(Action<Pen> comer) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Round(12, -78, 0, -34, -58, 66, -58, 66, 58, -34, 58), Sun, 8);
        comer(pen);
    });

    static void DrawRope(Pen pen, float x0, float y0, float x1, float y1)
    {
        pen.Stroke(Shape.Curve(x0, y0, x1, y1), Pal.Line(Straw), 14);
        pen.Stroke(Shape.Curve(x0, y0, x1, y1), Straw, 7);
    }

    static void DrawMat(Pen pen) => pen.Piece(() =>
    {
        SKPath mat = Shape.Round(12, -Half, -16, Half, -16, Half + 10, 16, -Half - 10, 16);
        pen.Fill(mat, Apricot, 6);
        for (int i = -4; i <= 4; i++) pen.Mark(Shape.Box(i * 26 - 6, -20, 12, 40, 0), i % 2 == 0 ? Lake : Sun, mat);
        pen.Fill(Shape.Box(-Half - 18, 6, 2 * Half + 36, 14, 7), Chestnut, 4);
    });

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

    /// <summary>
    /// A full sack of sand that hangs from its neck, often mended. Like all that squeezes and flies here it is red, and so stands out from
    /// every wall.
    /// </summary>
    static void DrawSandBag(Pen pen) => pen.Piece(() =>
    {
        SKPath sack = Shape.Svg($"M-16 4C-20 18 -66 34 -70 78C-72 116 -40 132 0 132S72 116 70 78C66 34 20 18 16 4Z");
        pen.Fill(sack, Pomegranate, 10);
        pen.Stroke(Shape.Curve(-80, 62, 0, 84, 80, 62), Sun, 17, sack);
        pen.Fill(Shape.Round(7, -28, -26, -10, -18, 0, -30, 10, -18, 28, -26, 15, 2, -15, 2), Pomegranate, 4);
        pen.Fill(Shape.Box(-24, -5, 48, 15, 7), Straw, 3);
        pen.Fill(Shape.Box(12, 88, 32, 28, 4), Apricot, 3);
        foreach (float x in new[] { 20f, 36 }) foreach (float y in new[] { 84f, 114 }) pen.Mark(Shape.Box(x - 2, y, 4, 9, 2), Cocoa);
    });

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
