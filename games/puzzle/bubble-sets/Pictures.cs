using SkiaSharp;

namespace Kelmo.Games.SauloJesus1;

/// <summary>What only this game draws: the wall where they rise, bubbles, Kiro's tub and the shapes of his foam.</summary>
static class Pictures
{
    /// <summary>A bubble's room.</summary>
    public const float Cell = 56;

    /// <summary>The picture that comes out of the foam.</summary>
    public const float PictureWidth = 438, PictureHeight = 292;

    public static readonly IReadOnlyList<SignedColour> Colours = [SignedColour.Red, SignedColour.Yellow, SignedColour.Blue, SignedColour.Green, SignedColour.Purple];

    public static readonly IReadOnlyDictionary<SignedColour, Picture> Bubbles = Colours.ToDictionary(it => it, it => Pen.Draw(pen => pen.At(0, 0, Cell / 66, () => DrawBubble(pen, it))));

    static readonly SKColor plaster = Mix(Sand, Linen, 0.65f), foam = Mix(Milk, Sky, 0.1f), wood = Mix(Clay, Sand, 0.25f);

    public static readonly Picture
        /// <summary>As high as the screen: in its stripes the bubbles rise, and its roof stops them. The lowest row stands on 0; three rows are in the water.</summary>
        Wall = Pen.Draw(pen =>
        {
            const float Half = BubblePileBoard.Columns * Cell / 2, High = BubblePileBoard.Rows * Cell, Water = 3 * Cell;
            pen.Fill(Shape.Box(-Half - 12, -High - 8, 2 * Half + 24, High - Water + 20, 6), plaster, 6);
            pen.Mark(Shape.Box(-Half - 16, -Water, 2 * Half + 32, Water + 40, 0), Mix(Sky, Lake, 0.42f));
            for (int x = 0; x < BubblePileBoard.Columns; x += 2) pen.Mark(Shape.Box(x * Cell - Half, -High, Cell, High + 40, 0), Clear(Milk, 0.3f));
            pen.Stroke(Shape.Curve(-Half - 14, -Water, -Half / 2, -Water - 6, 0, -Water, Half / 2, -Water + 6, Half + 14, -Water), Milk, 7);
            pen.Fill(Shape.Box(-Half - 32, -High - 26, 2 * Half + 64, 26, 10), wood, 6);
        }),
        /// <summary>Around the picture.</summary>
        Frame = Pen.Draw(pen => pen.Fill(Shape.Box(-PictureWidth / 2 - 14, -PictureHeight / 2 - 14, PictureWidth + 28, PictureHeight + 28, 14), wood, 7)),
        /// <summary>For the three that come next: a pipe that leads to the water below the wall. Its middle is 0.</summary>
        Pipe = Pen.Draw(pen => pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-29, -82, 58, 164, 29), Clear(Mix(Sky, Milk, 0.6f), 0.9f), 5);
            pen.Stroke(Shape.Curve(0, 84, 6, 116, 34, 128), Milk, 9);
            pen.Mark(Shape.Round(3, 30, 110, 30, 146, 58, 130), Milk);
        })),
        /// <summary>In front of the wall, across the whole screen.</summary>
        Pool = Land.Wide(land =>
        {
            land.Waves(552, 7, 160, Mix(Sky, Lake, 0.3f));
            land.Waves(622, 9, 213, Mix(Sky, Lake, 0.5f), 60);
            land.Waves(694, 9, 256, Mix(Sky, Lake, 0.62f), 20);
        }),
        /// <summary>Foam as far as the tub: no room is left. Its middle is 0.</summary>
        Full = Pen.Draw(pen => pen.At(0, 0, 1.08f, () =>
        {
            for (int x = 0; x < 3; x++)
                for (int y = 0; y < 3; y++) pen.At((x - 1) * Cell, (y - 1) * Cell, Cell / 66, () => DrawBubble(pen, Colours[(x + 2 * y) % Colours.Count]));
        })),
        /// <summary>Around a bubble that will burst.</summary>
        Rim = Pen.Draw(pen => pen.Stroke(Shape.Oval(0, 0, 30, 30), Sun, 8)),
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

    /// <summary>What Kiro's foam looks like: a dab, a crown, horns, a ship, a rabbit's ears. Their foot is on his head.</summary>
    public static readonly Picture[] Shapes =
    [
        Shaped((-40, -4, 13), (-20, -10, 19), (8, -8, 16), (28, -2, 12), (50, 8, 8)),
        Shaped((-40, -8, 20), (-14, -10, 22), (14, -10, 22), (40, -8, 20), (-46, -36, 13), (0, -42, 15), (46, -36, 13), (-48, -56, 8), (0, -66, 9), (48, -56, 8)),
        Shaped((-30, -6, 22), (0, -10, 24), (30, -6, 22), (-52, -26, 16), (52, -26, 16), (-62, -46, 12), (62, -46, 12), (-60, -64, 8), (60, -64, 8)),
        Shaped((-54, -26, 15), (-30, -12, 22), (0, -8, 24), (30, -12, 22), (54, -26, 15), (0, -38, 9), (0, -54, 9), (18, -62, 14), (32, -50, 11), (4, -76, 11)),
        Shaped((-26, -8, 22), (0, -12, 24), (26, -8, 22), (-24, -36, 14), (24, -36, 14), (-28, -60, 14), (28, -60, 14), (-30, -82, 10), (30, -82, 10)),
    ];

    /// <summary>So near that its people fill the frame.</summary>
    /// <param name="middle">Where they stand in it.</param>
    public static Picture Nearer(Picture still, float middle, float width)
    {
        const float Foot = 290;
        float height = width * PictureHeight / PictureWidth;
        return PictureParts.Part(still, SKRect.Create(middle - width / 2, Foot - height, width, height));
    }

    /// <summary>The sign of the button that lets the three go: they rise.</summary>
    public static void DrawRise(Pen pen)
    {
        for (int i = -1; i <= 1; i++) pen.At(i * 27, 27 - 5 * MathF.Abs(i), 0.4f, () => DrawBubble(pen, Colours[i + 1]));
        pen.Stroke(Shape.Curve(0, 8, 0, -18), Cocoa, 11);
        pen.Mark(Shape.Round(3, -24, -12, 24, -12, 0, -40), Cocoa);
    }

    /// <summary>Two arrows that go round the three bubbles on the button.</summary>
    public static void DrawTurn(Pen pen)
    {
        foreach (int degrees in new[] { 0, 180 })
            pen.At(0, 0, 1, () =>
            {
                pen.Stroke(Shape.Curve(-17, -36, -29, -31, -34, -22), Cocoa, 5);
                pen.Mark(Shape.Round(2, -25, -24, -43, -24, -35, -12), Cocoa);
            }, degrees);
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
