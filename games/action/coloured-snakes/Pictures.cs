namespace Kelmo.Games.SnakeHit;

/// <summary>Holes, links of the long snake, badges and the icon.</summary>
static class Pictures
{
    static readonly IReadOnlyDictionary<SignedColour, Picture>
        wanted = Each((pen, colour) => pen.At(0, 61, 0.5f, () => pen.Inside(Shape.Box(-140, -260, 280, 262, 0), () => new HoodedSnake(colour).Draw(pen)))),
        badges = Each(DrawBadge),
        links = Each(DrawLink),
        tails = Each((pen, colour) => pen.Fill(Shape.Svg($"M-12 -19C20 -22 62 -18 96 -2C62 12 20 20 -12 19Z"), colour.Colour, 5)),
        firstLinks = Each((pen, colour) =>
        {
            DrawLink(pen, colour);
            pen.At(-32, -8, 0.72f, () => new HoodedSnake(colour, Face.Glad).DrawHead(pen, 0), flip: true);
        });

    /// <summary>What is seen of a snake: all above the hole, and a little within it.</summary>
    public static readonly SKPath Opening = Shape.Box(-140, -360, 280, 360, 0).Plus(Shape.Oval(0, 0, 62, 19));

    public static readonly Picture
        EarthHole = Pen.Draw(pen =>
        {
            SKColor earth = Mix(Clay, Chestnut, 0.35f);
            pen.Shadow(0, 12, 118);
            pen.Fill(Shape.Blob(-112, 12, -84, -20, -30, -34, 34, -34, 86, -20, 112, 12, 70, 32, 0, 38, -70, 32), earth, 8);
            foreach (var (x, y) in new[] { (-84f, 10f), (-52f, 24f), (20f, 29f), (64f, 22f), (88f, 6f) }) pen.Mark(Shape.Oval(x, y, 8, 5), Mix(earth, Sand, 0.4f));
            DrawDepth(pen);
        }),
        WoodHole = Pen.Draw(pen =>
        {
            pen.Shadow(0, 14, 122);
            foreach (var (x, y, turn, wide) in new[] { (-62f, -16f, -14f, 110f), (60f, -18f, 12f, 112f), (-78f, 12f, 20f, 90f), (80f, 12f, -18f, 92f), (0f, 26f, 3f, 150f) })
                pen.At(x, y, 1, () => pen.Piece(() =>
                {
                    pen.Fill(Shape.Box(-wide / 2, -13, wide, 26, 12), Mix(Chestnut, Clay, 0.4f), 6);
                    pen.Fill(Shape.Oval(wide / 2 - 6, 0, 9, 12), Sand, 2);
                }), turn);
            DrawDepth(pen);
        }),
        Fire = Pen.Draw(Things.Campfire),
        Board = Pen.Draw(pen => Wood.Box(pen, 324, 136, 34, Milk, 7, gleam: false)),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath frame = Shape.Box(-100, -100, 200, 200, 26);
            pen.Inside(frame, () =>
            {
                pen.Gradient(frame, -100, 100, Mix(Mint, Sky, 0.3f), Mix(Meadow, Olive, 0.4f));
                DrawInHole(pen, SignedColour.Blue, -56, 28, 0.48f);
                DrawInHole(pen, SignedColour.Yellow, 54, 28, 0.48f);
                DrawInHole(pen, SignedColour.Red, -2, 78, 0.66f);
            });
        }, SkiaSharp.SKRect.Create(-100, -100, 200, 200));

    /// <summary>A small snake, for the counter.</summary>
    public static Picture Wanted(SignedColour colour) => wanted[colour];

    public static Picture Badge(SignedColour colour) => badges[colour];

    public static Picture Link(SignedColour colour) => links[colour];

    /// <summary>With the head of them all.</summary>
    public static Picture FirstLink(SignedColour colour) => firstLinks[colour];

    /// <summary>Ties on behind the last link.</summary>
    public static Picture TailEnd(SignedColour colour) => tails[colour];

    static Dictionary<SignedColour, Picture> Each(Action<Pen, SignedColour> draw) => SignedColour.All.ToDictionary(colour => colour, colour => Pen.Draw(pen => draw(pen, colour)));

    static void DrawInHole(Pen pen, SignedColour colour, float x, float y, float size) => pen.At(x, y, size, () =>
    {
        EarthHole.Draw(pen.Canvas);
        pen.Inside(Opening, () => new HoodedSnake(colour).Draw(pen));
    });

    static void DrawDepth(Pen pen)
    {
        pen.Mark(Shape.Oval(0, 0, 70, 24), Mix(Cocoa, Chestnut, 0.35f));
        pen.Mark(Shape.Oval(0, 2, 62, 19), Mix(Cocoa, Night, 0.3f));
    }

    static void DrawBadge(Pen pen, SignedColour colour)
    {
        pen.Line = 6;
        pen.Fill(Shape.Oval(0, 0, 92, 92), Milk, 6);
        pen.Fill(Shape.Oval(0, 0, 74, 74), colour.Colour, 9);
        pen.Draw(colour.Sign, 0, 0, 40, colour.Ink);
    }

    static void DrawLink(Pen pen, SignedColour colour)
    {
        pen.Fill(Shape.Box(-37, -25, 74, 50, 22), colour.Colour, 8);
        pen.Draw(colour.Sign, 3, 0, 15, colour.Ink);
    }
}
