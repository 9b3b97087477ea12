namespace Kelmo.Games.SauloJesus1;

/// <summary>What only this game draws: the bath house, bubbles, Kiro's tub and the shapes of his foam.</summary>
static class Pictures
{
    /// <summary>A bubble's room.</summary>
    public const float Cell = 66;

    public static readonly IReadOnlyList<SignedColour> Colours = [SignedColour.Red, SignedColour.Yellow, SignedColour.Blue, SignedColour.Green];

    public static readonly IReadOnlyDictionary<SignedColour, Picture> Bubbles = Colours.ToDictionary(it => it, it => Pen.Draw(pen => DrawBubble(pen, it)));

    static readonly SKColor marble = Mix(Linen, Lilac, 0.22f), foam = Mix(Milk, Sky, 0.1f), wood = Mix(Clay, Sand, 0.25f), warm = Mix(Rose, Sand, 0.45f);

    public static readonly Picture
        /// <summary>Under the dome; round holes let the sun in.</summary>
        House = Land.Wide(land =>
        {
            land.Wall(Mix(warm, Linen, 0.35f));
            Pen pen = land.Pen;
            SKPath dome = Shape.Oval(640, 330, 800, 420).And(Shape.Box(-20, -120, 1320, 450, 0));
            pen.Gradient(dome, -60, 330, Mix(warm, Plum, 0.34f), Mix(warm, Linen, 0.12f));
            for (int row = 0; row < 3; row++)
                for (int i = -4; i <= 4; i++)
                {
                    float x = 640 + (i + row % 2 * 0.5f) * (150 + row * 20), y = 44 + row * 92 + i * i * 5;
                    pen.Mark(Shape.Oval(x, y, 25 - row * 3, 21 - row * 3), Mix(Sun, Milk, 0.62f));
                }
            foreach (float x in new[] { 110f, 360f, 900f, 1130f })
                pen.Gradient(Shape.Round(3, x - 20, 50, x + 20, 50, x + 10, 720, x - 190, 720), 40, 700, Clear(Milk, 0.5f), Clear(Sun, 0.04f));
            pen.Mark(Shape.Box(-10, 330, 1300, 24, 0), Mix(marble, Clay, 0.25f));
            for (int i = 0; i < 17; i++)
                for (int row = 0; row < 3; row++)
                    pen.Mark(Shape.Box(i * 78 - 20, 362 + row * 78, 72, 72, 10), (i + row) % 2 == 0 ? Clear(Mix(Lake, Linen, 0.4f), 0.75f) : Clear(Mix(Coral, Linen, 0.62f), 0.75f));
            land.Grain();
        }),
        Ledge = Indoors.Counter(Mix(Lake, Linen, 0.25f)),

        /// <summary>An arch over the water. The lowest row stands on 0; three rows are water.</summary>
        Board = Pen.Draw(pen => DrawArch(pen, BubblePileBoard.Columns, BubblePileBoard.Rows, water: 3)),
        /// <summary>A small one for the three that come next.</summary>
        Next = Pen.Draw(pen => DrawArch(pen, 1, 3, water: 3)),
        /// <summary>Foam down into the water: no room is left. Its middle is 0.</summary>
        Full = Pen.Draw(pen => pen.At(0, 96, 0.72f, () =>
        {
            DrawArch(pen, 3, 3, water: 1);
            for (int x = 0; x < 3; x++)
                for (int y = 0; y < 3; y++) pen.At((x - 1) * Cell, -(y + 0.5f) * Cell, 1, () => DrawBubble(pen, Colours[(x + 2 * y) % Colours.Count]));
        })),
        /// <summary>Where a bubble was.</summary>
        Pop = Pen.Draw(pen =>
        {
            for (int i = 0; i < 8; i++) pen.At(0, 0, 1, () => pen.Stroke(Shape.Svg($"M0 -14V-29"), Coral, 7), i * 45);
        }),
        /// <summary>Where a bubble will come to lie.</summary>
        Landing = Pen.Draw(pen => pen.Stroke(Shape.Oval(0, 0, 27, 27), Clear(Milk, 0.85f), 5)),
        /// <summary>Behind three that are about to burst.</summary>
        Glow = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 40, 40), Sun)),

        Frame = Pen.Draw(pen => pen.Fill(Shape.Box(-209, -106, 418, 212, 16), marble, 7)),

        Tub = Pen.Draw(pen =>
        {
            pen.Piece(() =>
            {
                SKPath tub = Shape.Svg($"M-160 0H160Q156 90 140 170H-140Q-156 90 -160 0Z");
                pen.Fill(tub, wood, 10);
                for (int x = -110; x <= 110; x += 44) pen.Stroke(Shape.Curve(x, 4, x * 0.93f, 170), Shade(wood), 4, tub);
                pen.Stroke(Shape.Curve(-160, 46, 0, 56, 160, 46), Mix(Heather, Sun, 0.35f), 15, tub);
            });
            pen.Piece(() =>
            {
                foreach (var (x, y, size) in new[] { (-138f, -4f, 30f), (-92f, -12f, 38f), (-44f, -6f, 32f), (2f, -8f, 34f), (50f, -6f, 34f), (98f, -12f, 38f), (140f, -2f, 28f) }) pen.Fill(Shape.Oval(x, y, size, size * 0.72f), foam, 5);
            });
        }),

        Duck = Pen.Draw(pen => pen.Piece(() =>
        {
            pen.Fill(Shape.Blob(-44, -34, -30, -14, 0, -22, 34, -26, 44, -6, 20, 12, -20, 12, -42, -4), Sun, 6);
            pen.Fill(Shape.Oval(24, -44, 25, 23), Sun, 5);
            pen.Fill(Shape.Blob(44, -46, 66, -42, 62, -34, 44, -34), Apricot, 2);
            pen.Mark(Shape.Oval(30, -50, 4, 5.5f), Cocoa);
        })),

        Sponge = Pen.Draw(pen =>
        {
            SKPath sponge = Shape.Blob(-96, -20, -88, -74, -30, -88, 40, -84, 92, -66, 98, -16, 60, 4, -60, 4);
            pen.Fill(sponge, Mix(Coral, Milk, 0.4f), 10);
            foreach (var (x, y, size) in new[] { (-60f, -54f, 11f), (-20f, -30f, 8f), (10f, -64f, 12f), (52f, -38f, 10f), (-56f, -18f, 7f), (74f, -58f, 6f), (24f, -14f, 6f) }) pen.Mark(Shape.Oval(x, y, size, size * 0.8f), Mix(Coral, Plum, 0.25f), sponge);
        }),

        Towels = Pen.Draw(pen =>
        {
            foreach (var (y, colour) in new[] { (0f, Coral), (-34f, Milk), (-68f, Lilac) })
            {
                pen.Fill(Shape.Box(-74, y - 36, 148, 36, 15), colour, 5);
                pen.Stroke(Shape.Curve(-40, y - 18, 60, y - 18), Clear(Milk, 0.6f), 5);
            }
        }),

        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-46, 46, 1.3f, () => DrawBubble(pen, SignedColour.Red));
            pen.At(50, 30, 1.45f, () => DrawBubble(pen, SignedColour.Blue));
            pen.At(0, -50, 1.38f, () => DrawBubble(pen, SignedColour.Yellow));
        });

    /// <summary>What Kiro's foam looks like: nothing much, a crown, horns, a ship, a rabbit's ears. Their foot is on his head.</summary>
    public static readonly Picture[] Shapes =
    [
        Shaped((-26, -8, 24), (0, -18, 28), (26, -8, 24)),
        Shaped((-40, -8, 20), (-14, -10, 22), (14, -10, 22), (40, -8, 20), (-46, -36, 13), (0, -42, 15), (46, -36, 13), (-48, -56, 8), (0, -66, 9), (48, -56, 8)),
        Shaped((-30, -6, 22), (0, -10, 24), (30, -6, 22), (-52, -26, 16), (52, -26, 16), (-62, -46, 12), (62, -46, 12), (-60, -64, 8), (60, -64, 8)),
        Shaped((-54, -26, 15), (-30, -12, 22), (0, -8, 24), (30, -12, 22), (54, -26, 15), (0, -38, 9), (0, -54, 9), (18, -62, 14), (32, -50, 11), (4, -76, 11)),
        Shaped((-26, -8, 22), (0, -12, 24), (26, -8, 22), (-24, -36, 14), (24, -36, 14), (-28, -60, 14), (28, -60, 14), (-30, -82, 10), (30, -82, 10)),
    ];

    /// <summary>The sign of the button that lets the bubbles go.</summary>
    public static void DrawRise(Pen pen)
    {
        pen.At(0, 20, 0.55f, () => DrawBubble(pen, SignedColour.Yellow));
        pen.Stroke(Shape.Curve(0, -8, 0, -26), Cocoa, 9);
        pen.Mark(Shape.Round(3, -19, -19, 19, -19, 0, -42), Cocoa);
    }

    static Picture Shaped(params (float X, float Y, float Size)[] puffs) => Pen.Draw(pen => pen.Piece(() =>
    {
        foreach (var (x, y, size) in puffs) pen.Fill(Shape.Oval(x, y, size, size * 0.92f), foam, size * 0.2f);
    }));

    /// <summary>Marble around so many cells, the lowest of them under water.</summary>
    static void DrawArch(Pen pen, int columns, int rows, int water)
    {
        float half = columns * Cell / 2, height = rows * Cell, surface = -water * Cell;
        SKPath inside = Shape.Box(-half - 8, -height - 6, 2 * half + 16, height + 8, 8);
        pen.Gradient(inside, -height, 0, Mix(Denim, Lilac, 0.5f), Mix(Sky, Lilac, 0.4f));
        pen.Gradient(Shape.Box(-half - 8, surface, 2 * half + 16, -surface, 0), surface, 0, Lake, Mix(Lake, Night, 0.35f));
        for (int x = 0; x < columns; x++)
            for (int y = 0; y < rows; y++) pen.Mark(Shape.Oval((x + 0.5f) * Cell - half, -(y + 0.5f) * Cell, 28, 28), Clear(Milk, y < water ? 0.09f : 0.15f));
        if (water < rows) pen.Stroke(Shape.Curve(-half - 8, surface, -half / 2, surface - 7, 0, surface, half / 2, surface + 7, half + 8, surface), Clear(Milk, 0.8f), 7);
        pen.Piece(() =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * (half + 14) - 11, -height - 6, 22, height + 12, 6), marble, 6);
            pen.Fill(Shape.Box(-half - 30, 1, 2 * half + 60, 30, 10), marble, 7);
            pen.Fill(Shape.Svg($"M{-half - 28} {-height - 2}Q0 {-height - 40 - half * 0.3f} {half + 28} {-height - 2}Z"), marble, 7);
        });
    }

    static void DrawBubble(Pen pen, SignedColour it)
    {
        pen.Line = 3;
        pen.Fill(Shape.Oval(0, 0, 32, 32), Mix(it.Colour, Milk, 0.1f), 5);
        pen.Draw(it.Sign, 0, 2, 18, it.Ink);
        pen.Stroke(Shape.Curve(-21, -8, -15, -18, -4, -23), Clear(Milk, 0.9f), 5);
    }
}
