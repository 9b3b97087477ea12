using SkiaSharp;

namespace Kelmo.Games.SauloJesus1;

/// <summary>What only this game draws: the garden wall, bubbles, Kiro's tub and the shapes of his foam.</summary>
static class Pictures
{
    /// <summary>A bubble's room.</summary>
    public const float Cell = 76;

    public static readonly IReadOnlyList<SignedColour> Colours = [SignedColour.Red, SignedColour.Yellow, SignedColour.Blue, SignedColour.Green];

    public static readonly IReadOnlyDictionary<SignedColour, Picture> Bubbles = Colours.ToDictionary(it => it, it => Pen.Draw(pen => pen.At(0, 0, Cell / 66, () => DrawBubble(pen, it))));

    /// <summary>On what isn't washed yet.</summary>
    public static readonly SKColor Dust = Mix(Sand, Mushroom, 0.3f);

    static readonly SKColor plaster = Mix(Sand, Linen, 0.5f), foam = Mix(Milk, Sky, 0.1f), wood = Mix(Clay, Sand, 0.25f);

    public static readonly Picture
        /// <summary>The garden wall, around 0: the cells lie in its middle, and the picture reaches a little beyond them.</summary>
        Wall = Pen.Draw(pen =>
        {
            const float Half = BubblePileBoard.Columns * Cell / 2, High = Half * 9 / 16;
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(-Half - 16, -High - 6, 2 * Half + 32, 2 * High + 20, 6), plaster, 6);
                pen.Fill(Shape.Box(-Half - 34, -High - 22, 2 * Half + 68, 26, 10), wood, 6);
            });
        }),
        /// <summary>In front of the wall, across the whole screen.</summary>
        Pool = Land.Wide(land =>
        {
            land.Waves(552, 7, 160, Mix(Sky, Lake, 0.3f));
            land.Waves(622, 9, 213, Mix(Sky, Lake, 0.5f), 60);
            land.Waves(694, 9, 256, Mix(Sky, Lake, 0.62f), 20);
        }),
        /// <summary>Foam as far as the tub: no room is left. Its middle is 0.</summary>
        Full = Pen.Draw(pen => pen.At(0, 0, 0.8f, () =>
        {
            for (int x = 0; x < 3; x++)
                for (int y = 0; y < 3; y++) pen.At((x - 1) * Cell, (y - 1) * Cell, Cell / 66, () => DrawBubble(pen, Colours[(x + 2 * y) % Colours.Count]));
        })),
        /// <summary>On which the new bubbles go up and down, around its middle.</summary>
        Rail = Pen.Draw(pen =>
        {
            const float High = BubblePileBoard.Rows * Cell / 2;
            pen.Mark(Shape.Box(-9, 40 - High, 18, 2 * High - 80, 9), Clear(Milk, 0.65f));
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Round(6, -30, side * (High - 44), 30, side * (High - 44), 0, side * (High - 8)), Milk, 5);
        }),
        /// <summary>Around a bubble that will burst.</summary>
        Rim = Pen.Draw(pen => pen.Stroke(Shape.Oval(0, 0, 36, 36), Sun, 9)),
        /// <summary>Alike, so they are about to burst.</summary>
        Three = Pen.Draw(pen =>
        {
            foreach (int x in new[] { -1, 0, 1 })
                pen.At(x * 62, 0, 0.8f, () =>
                {
                    DrawBubble(pen, SignedColour.Red);
                    pen.Stroke(Shape.Oval(0, 0, 34, 34), Sun, 9);
                });
        }),

        Tub = Pen.Draw(pen =>
        {
            pen.Piece(() =>
            {
                SKPath tub = Shape.Svg($"M-106 0H106Q104 90 92 170H-92Q-104 90 -106 0Z");
                pen.Fill(tub, Mix(Coral, Linen, 0.35f), 10);
                pen.Stroke(Shape.Curve(-110, 50, 0, 60, 110, 50), Mix(Sun, Linen, 0.3f), 15, tub);
            });
            pen.Piece(() =>
            {
                foreach (var (x, y, size) in new[] { (-92f, -4f, 28f), (-48f, -12f, 35f), (0f, -7f, 33f), (48f, -12f, 35f), (92f, -2f, 27f) }) pen.Fill(Shape.Oval(x, y, size, size * 0.72f), foam, 5);
            });
        }),
        /// <summary>Air that is blown, or soap.</summary>
        Puff = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 15, 15), Clear(Milk, 0.75f));
            pen.Stroke(Shape.Oval(0, 0, 15, 15), Clear(Denim, 0.7f), 3);
        }),

        SwimRing = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath ring = Shape.Oval(0, 0, 68, 25);
            pen.Fill(ring, Coral, 8);
            foreach (int x in new[] { -44, 0, 44 }) pen.Stroke(Shape.Curve(x * 0.9f, -30, x, 30), Milk, 13, ring);
        })),
        LilyPad = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 66, 17), Mix(Meadow, Olive, 0.4f), 6)),

        Duck = Pen.Draw(pen => pen.Piece(() =>
        {
            pen.Fill(Shape.Blob(-44, -34, -30, -14, 0, -22, 34, -26, 44, -6, 20, 12, -20, 12, -42, -4), Sun, 6);
            pen.Fill(Shape.Oval(24, -44, 25, 23), Sun, 5);
            pen.Fill(Shape.Blob(44, -46, 66, -42, 62, -34, 44, -34), Apricot, 2);
            pen.Mark(Shape.Oval(30, -50, 4, 5.5f), Cocoa);
        })),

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

    /// <summary>So near that the people fill the wall, between the new bubbles and the foam.</summary>
    public static Picture Nearer(Picture still, float from) => PictureParts.Part(still, SKRect.Create(from, -181, 1024, 482));

    /// <summary>The sign of the button with which Kiro blows: all three fly away.</summary>
    public static void DrawBlow(Pen pen)
    {
        DrawThree(pen, -22);
        pen.Stroke(Shape.Curve(2, 0, 24, 0), Cocoa, 9);
        pen.At(44, 0, 1, () => pen.Mark(Shape.Round(3, -22, -17, -22, 17, 0, 0), Cocoa));
    }

    /// <summary>Only an arrow: two signs with bubbles would look alike.</summary>
    public static void DrawTurn(Pen pen)
    {
        pen.Stroke(Shape.Svg($"M4 -27A27 27 0 1 0 27 4"), Cocoa, 11);
        pen.At(27, 2, 1, () => pen.Mark(Shape.Round(3, -19, 4, 19, 4, 0, -20), Cocoa), -4);
    }

    static void DrawThree(Pen pen, float x)
    {
        for (int i = 0; i < 3; i++) pen.At(x, (i - 1) * 27, 0.42f, () => DrawBubble(pen, Colours[i]));
    }

    static Picture Shaped(params (float X, float Y, float Size)[] puffs) => Pen.Draw(pen => pen.Piece(() =>
    {
        foreach (var (x, y, size) in puffs) pen.Fill(Shape.Oval(x, y, size, size * 0.92f), foam, size * 0.2f);
    }));

    static void DrawBubble(Pen pen, SignedColour it)
    {
        pen.Line = 3;
        pen.Fill(Shape.Oval(0, 0, 32, 32), Mix(it.Colour, Milk, 0.1f), 5);
        pen.Draw(it.Sign, 0, 2, 18, it.Ink);
        pen.Stroke(Shape.Curve(-21, -8, -15, -18, -4, -23), Clear(Milk, 0.9f), 5);
    }
}
