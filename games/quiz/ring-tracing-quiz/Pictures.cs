using System.Collections.Concurrent;
using Kelmo.Films;

namespace Kelmo.Games.SonhosDeJose2;

/// <summary>How a ring looks: not touched yet, touched at the right moment or at a wrong one.</summary>
enum Shine { Normal, Right, Wrong }

static class Pictures
{
    /// <summary>Of what the stars become, at its full size.</summary>
    public const float FigureHeight = 380;

    const float Horizon = 556, Water = 568, Roof = 652;

    static readonly ConcurrentDictionary<(char, Shine, SKColor?), Picture> rings = [];

    static readonly ConcurrentDictionary<(char, SKColor), Picture> tiles = [];

    static readonly ConcurrentDictionary<string, Picture> inStars = [], drawn = [];

    static readonly SKColor light = Mix(Sky, Milk, 0.6f);

    /// <summary>To the stars.</summary>
    public static readonly Figure PointingUp = Cast.JosephInEgypt with { InRight = null, Stance = new Pose(new(-42, -62), new(82, -128)) { Turn = 0.5f } };

    public static readonly Picture
        /// <summary>The sun has just gone; the first stars stand over the river.</summary>
        Nile = Land.Wide(land =>
        {
            Pen pen = land.Pen;
            land.Sky(Mix(Denim, Lilac, 0.25f), Mix(Lilac, Rose, 0.2f), Mix(Apricot, Rose, 0.25f), Mix(Sun, Apricot, 0.45f));
            land.Glow(830, 350, 380, Sun, 0.5f);
            land.Stars(46, 330);
            land.Moon(176, 300, 40);
            land.Put(Buildings.Pyramid, Mix(Plum, Rose, 0.45f), (1010, Horizon + 4, 1.15f), (1150, Horizon + 4, 0.7f), (330, Horizon + 4, 0.62f));
            land.Hill(Mix(Sand, Apricot, 0.35f), Horizon, Horizon - 6, Horizon + 4, Horizon - 4, Horizon);
            land.Put(pen => Buildings.House(pen, Linen, Coral), (1176, Horizon + 8, 0.8f), (250, Horizon + 8, 0.7f));
            pen.Gradient(Shape.Box(-4, Water, 1288, 160, 0), Water, Roof, Mix(Lake, Lilac, 0.35f), Mix(Lake, Denim, 0.4f));
            var chance = new Random(34);
            for (int i = 0; i < 34; i++)
                pen.Mark(
                    Shape.Box((i + chance.NextSingle()) * 1280 / 34, Water + 8 + chance.NextSingle() * 70, 20 + 50 * chance.NextSingle(), 4, 2),
                    Clear(Mix(Sun, Milk, 0.4f), 0.6f));
            land.Put(Growth.Palm, Olive, (28, Roof + 20, 1.5f), (1262, Roof + 20, -1.4f));
            pen.Mark(Shape.Box(-4, Roof, 1288, 80, 0), Mix(Coral, Linen, 0.35f));
            pen.Mark(Shape.Box(-4, Roof - 12, 1288, 20, 6), Mix(Linen, Rose, 0.3f));
            for (int i = 0; i < 13; i++) pen.Mark(Shape.Round(4, i * 104 + 14, Roof + 66, i * 104 + 50, Roof + 20, i * 104 + 86, Roof + 66), i % 2 == 0 ? Lake : Sun);
            land.Grain(0.4f);
        }),
        /// <summary>Behind the rings; a finger draws on it.</summary>
        MilkyWay = Pen.Draw(pen =>
        {
            foreach (float part in new[] { 1f, 0.8f, 0.58f }) pen.Mark(Shape.Oval(0, 0, 400 * part, 236 * part), Clear(Mix(Sky, Mint, 0.4f), 0.08f));
        }),
        Paper = Pen.Draw(pen => Wood.Box(pen, 330, 122, 34, Milk, 6, gleam: false)),
        Star = Pen.Draw(pen =>
        {
            foreach (float radius in new[] { 92f, 70 }) pen.Mark(Shape.Oval(0, 0, radius, radius), Clear(Sun, 0.12f));
            Things.Star(pen);
        }),
        /// <summary>It has shut its eyes to bow.</summary>
        Bowing = Pen.Draw(pen =>
        {
            Things.Star(pen);
            foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Arc(side * 12 - 6, 0, side * 12, 5, side * 12 + 6, 0), Cocoa, 4);
            pen.Stroke(Shape.Arc(-6, 12, 0, 17, 6, 12), Cocoa, 4);
        }),
        Drowned = Pen.Draw(pen =>
        {
            pen.Inside(Shape.Box(-80, -80, 160, 92, 0), () => pen.At(0, 0, 0.9f, () => Things.Star(pen), 14));
            pen.Stroke(Shape.Curve(-60, 14, -20, 8, 20, 14, 60, 8), Clear(light, 0.9f), 5);
        }),
        Sign = Pen.Draw(pen => Wood.Box(pen, 640, 124, 50, Milk, 8, gleam: false)),
        GameIcon = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Piece(() => pen.Fill(Shape.Tube(Shape.Svg($"M{side * 20} 30L{side * 26 + 4} 78H{side * 26 + 22}"), 13), Sun, 3));
            pen.At(0, -8, 1.6f, () => Things.Star(pen));
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(side * 17, -10, 6.5f, 9), Cocoa);
            pen.Stroke(Shape.Arc(-12, 8, 0, 17, 12, 8), Cocoa, 4.5f);
        });

    static readonly SKColor[] colours = [Meadow, Rose, Sky, Mix(Coral, Sun, 0.45f), Lilac, Mix(Clay, Linen, 0.35f), Mix(Mint, Lake, 0.3f)];

    /// <summary>A letter's star and its tile are of one colour, so that a child sees the order who knows no letter. It differs from word to word.</summary>
    public static SKColor ColourOf(string word, int letter) => colours[(letter * 3 + word[0]) % colours.Length];

    /// <summary>A star with a letter in it.</summary>
    /// <param name="own">Its colour until it is touched.</param>
    public static Picture Ring(char letter, Shine shine, SKColor? own = null) => rings.GetOrAdd((letter, shine, own), _ => Pen.Draw(pen =>
    {
        (SKColor star, SKColor fill, SKColor ink) = shine switch
        {
            Shine.Right => (Sun, Mix(Sun, Apricot, 0.6f), Cocoa),
            Shine.Wrong => (Rose, Pomegranate, Milk),
            _ => (Milk, own ?? light, Cocoa),
        };
        pen.Line = 4.5f;
        pen.Fill(Shape.Star(0, 0, 64, 0.68f, 8, 0.06f), star, 5);
        pen.Mark(Shape.Oval(0, 0, 35, 35), fill);
        new TextBlock($"{letter}", new TextStyle(46, ink, Weight.Bold)).Draw(pen.Canvas, 0, 0);
        if (shine == Shine.Wrong) pen.At(30, 30, 0.7f, () => Ui.Wrong.Draw(pen.Canvas));
    }));

    /// <summary>A drawing in lines of light.</summary>
    public static Picture InStars(string figure) => inStars.GetOrAdd(figure, _ =>
    {
        Picture drawing = figure == "Pyramid" ? pyramid : Wardrobe.LineDrawing(figure, 2.4f);
        return Pen.Draw(pen =>
        {
            Picture whole = Ui.Centred(drawing, FigureHeight);
            pen.Through(Ui.Silhouette(whole, Denim), [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0.85f, 0]);
            Ui.Lines(whole, light).Draw(pen.Canvas);
        });
    });

    /// <summary>A drawing in its colours, with a golden rim.</summary>
    public static Picture Drawn(string figure) => drawn.GetOrAdd(figure, _ => Pen.Draw(pen =>
    {
        Picture whole = Ui.Centred(figure == "Pyramid" ? Pen.Draw(it => DrawPyramid(it, Mix(Sun, Sand, 0.5f))) : Pen.Draw(it =>
        {
            it.Line /= 1.8f;                                          // something small that is shown large
            Wardrobe.Pen(figure)!(it);
        }), FigureHeight);
        Ui.Silhouette(whole, Sun, rim: 12).Draw(pen.Canvas);
        whole.Draw(pen.Canvas);
    }));

    /// <summary>On which the letters stand out from the wall.</summary>
    public static Picture Board(float wide) => Pen.Draw(pen => Wood.Box(pen, wide, 78, 20, Mix(Cocoa, Plum, 0.4f), 5, gleam: false));

    /// <summary>In the wall of the terrace: a letter that is wanted, golden once it was found.</summary>
    public static Picture Tile(char letter, SKColor colour) => tiles.GetOrAdd((letter, colour), _ => Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Fill(Shape.Box(-31, -31, 62, 62, 14), colour, 5);
        new TextBlock($"{letter}", new TextStyle(44, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    }));

    static readonly Picture pyramid = Pen.Draw(pen => DrawPyramid(pen, Milk));

    static void DrawPyramid(Pen pen, SKColor colour)
    {
        pen.Line = 3;
        SKPath whole = Shape.Round(5, -130, 0, 0, -150, 130, 0);
        pen.Fill(whole, colour, 0);
        pen.Stroke(Shape.Svg($"M0 -150L24 0"), Cocoa, 3, whole);
        for (int i = 1; i < 5; i++) pen.Stroke(Shape.Svg($"M-130 {-30 * i}H130"), Cocoa, 3, whole);
    }
}
