namespace Kelmo.Games.SauloJesus1;

/// <summary>What only this game draws: the bath house, bubbles, Kiro's tub and the shapes of his foam.</summary>
static class Pictures
{
    /// <summary>A bubble's room.</summary>
    public const float Cell = 52;
    const float Width = BubblePileBoard.Columns * Cell, Height = BubblePileBoard.Rows * Cell;

    public static readonly IReadOnlyList<SignedColour> Colours = [SignedColour.Red, SignedColour.Yellow, SignedColour.Blue, SignedColour.Green, SignedColour.Purple];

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
        Board = Pen.Draw(pen =>
        {
            SKPath inside = Shape.Box(-Width / 2 - 8, -Height - 6, Width + 16, Height + 8, 8);
            pen.Gradient(inside, -Height, 0, Mix(Denim, Lilac, 0.5f), Mix(Sky, Lilac, 0.4f));
            SKPath water = Shape.Curve(-Width / 2 - 8, -3 * Cell, -Width / 4, -3 * Cell - 7, 0, -3 * Cell, Width / 4, -3 * Cell + 7, Width / 2 + 8, -3 * Cell);
            pen.Gradient(Shape.Box(-Width / 2 - 8, -3 * Cell, Width + 16, 3 * Cell, 0), -3 * Cell, 0, Lake, Mix(Lake, Night, 0.35f));
            for (int x = 0; x < BubblePileBoard.Columns; x++)
                for (int y = 0; y < BubblePileBoard.Rows; y++) pen.Mark(Shape.Oval((x + 0.5f) * Cell - Width / 2, -(y + 0.5f) * Cell, 22, 22), Clear(Milk, y < 3 ? 0.09f : 0.15f));
            pen.Stroke(water, Clear(Milk, 0.8f), 7);
            pen.Piece(() =>
            {
                foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * (Width / 2 + 14) - 11, -Height - 6, 22, Height + 12, 6), marble, 6);
                pen.Fill(Shape.Box(-Width / 2 - 34, 1, Width + 68, 30, 10), marble, 7);
                pen.Fill(Shape.Svg($"M{-Width / 2 - 30} {-Height - 2}Q0 {-Height - 92} {Width / 2 + 30} {-Height - 2}Z"), marble, 7);
            });
            foreach (int x in new[] { -70, 0, 70 }) pen.Mark(Shape.Oval(x, -Height - 20 + MathF.Abs(x) * 0.06f, 11, 9), Sun);
        }),

        Frame = Pen.Draw(pen => pen.Fill(Shape.Box(-209, -106, 418, 212, 16), marble, 7)),

        /// <summary>For the three that come next.</summary>
        Bottle = Pen.Draw(pen =>
        {
            SKPath glass = Shape.Box(-35, -3 * Cell - 10, 70, 3 * Cell + 22, 24);
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(-19, -3 * Cell - 46, 38, 30, 8), Coral, 5);
                pen.Fill(Shape.Box(-15, -3 * Cell - 24, 30, 26, 4), Mix(Mint, Milk, 0.4f), 3);
                pen.Fill(glass, Mix(Mint, Milk, 0.4f), 6);
            });
        }),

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
            pen.Fill(sponge, Mix(Sun, Apricot, 0.35f), 10);
            foreach (var (x, y, size) in new[] { (-60f, -54f, 11f), (-20f, -30f, 8f), (10f, -64f, 12f), (52f, -38f, 10f), (-56f, -18f, 7f), (74f, -58f, 6f), (24f, -14f, 6f) }) pen.Mark(Shape.Oval(x, y, size, size * 0.8f), Mix(Clay, Apricot, 0.4f), sponge);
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
            pen.At(-46, 46, 1.7f, () => DrawBubble(pen, SignedColour.Red));
            pen.At(50, 30, 1.9f, () => DrawBubble(pen, SignedColour.Blue));
            pen.At(0, -50, 1.8f, () => DrawBubble(pen, SignedColour.Yellow));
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
        pen.At(0, 20, 0.72f, () => DrawBubble(pen, SignedColour.Yellow));
        pen.Stroke(Shape.Curve(0, -8, 0, -26), Cocoa, 9);
        pen.Mark(Shape.Round(3, -19, -19, 19, -19, 0, -42), Cocoa);
    }

    static Picture Shaped(params (float X, float Y, float Size)[] puffs) => Pen.Draw(pen => pen.Piece(() =>
    {
        foreach (var (x, y, size) in puffs) pen.Fill(Shape.Oval(x, y, size, size * 0.92f), foam, size * 0.2f);
    }));

    static void DrawBubble(Pen pen, SignedColour it)
    {
        pen.Line = 3;
        pen.Fill(Shape.Oval(0, 0, 23, 23), Mix(it.Colour, Milk, 0.1f), 5);
        pen.Draw(it.Sign, 0, 2, 11.5f, it.Ink);
        pen.Stroke(Shape.Curve(-16, -6, -11, -14, -3, -18), Clear(Milk, 0.9f), 4.5f);
    }
}
