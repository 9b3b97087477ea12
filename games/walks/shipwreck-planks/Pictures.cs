using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>The broken ship, its planks and the beach, seen from above, and the letters on them.</summary>
static class Pictures
{
    /// <summary>A grown-up is a quarter of the screen's height.</summary>
    public const float PersonSize = 0.95f;

    static readonly SKColor jade = Sea.Jade, foam = Sea.FoamColour;

    /// <summary>What the ship was painted with, a colour for each letter.</summary>
    static readonly SKColor[] paints = [Coral, Sun, Mix(Lilac, Milk, 0.25f), Apricot, Mix(Milk, Linen, 0.5f)];

    static readonly ConcurrentDictionary<(Wreck.Lies, int), Picture> planks = [];

    public static readonly Picture
        FoamFleck = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 11, 9), foam)),
        Shadow = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 34, 13), Clear(Cocoa, 0.3f))),
        /// <summary>In front of who swims.</summary>
        Ripples = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Svg($"M-62 -26Q0 6 62 -26Q74 34 0 40Q-74 34 -62 -26Z"), jade);
            pen.Stroke(Shape.Svg($"M-62 -26Q0 6 62 -26"), foam, 9);
            pen.Stroke(Shape.Curve(-80, 2, 0, 34, 80, 2), Clear(foam, 0.7f), 7);
        }),
        LetterPlate = Pen.Draw(pen => Wood.Box(pen, 380, 84, 30, Milk, 6, gleam: false)),
        Shark = Pen.Draw(pen => Animals.Shark.Draw(pen)),
        HalfHead = DrawHead(open: false),
        FullHead = DrawHead(open: true),
        Accent = Pen.Draw(pen => pen.At(0, 0, 1, () => DrawBoards(pen, 150, 70, paints[3]), -32)),
        BrokenShip = Pen.Draw(pen =>
        {
            SKPath hull = Shape.Svg($"M-330 0C-300 -120 -150 -190 60 -190L110 -150L70 -110L150 -60L90 -10L170 40L96 90L140 150L60 190C-150 190 -300 120 -330 0Z");
            pen.Mark(Shape.Blob(-372, 0, -270, -176, 10, -236, 178, -190, 214, -30, 196, 130, 60, 232, -270, 176), Clear(foam, 0.55f));
            pen.Fill(hull, Mix(Clay, Coral, 0.4f), 12);
            SKPath deck = Shape.Svg($"M-276 0C-250 -92 -130 -146 50 -148L60 -110L20 -90L100 -50L44 -6L110 40L50 80L80 130L50 148C-130 146 -250 92 -276 0Z");
            pen.Fill(deck, Mix(Sand, Linen, 0.4f), 6);
            for (int i = -4; i <= 4; i++) pen.Stroke(Shape.Curve(-300, i * 32, 0, i * 33, 140, i * 32), Clear(Clay, 0.6f), 4, deck);
            pen.Fill(Shape.Box(-196, 34, 92, 70, 10), Mix(Chestnut, Cocoa, 0.4f), 0);
            pen.Stroke(Shape.Svg($"M-172 36V102M-150 36V102M-128 36V102"), Clay, 6);
            pen.At(-30, 84, 1.05f, () => Above.Barrel.Draw(pen.Canvas));
            pen.Fill(Shape.Tube(Shape.Svg($"M-120 0L190 -150"), 26), Clay, 6);
            pen.Fill(Shape.Svg($"M-20 -190Q90 -150 60 -30Q120 10 210 -20L180 -90L236 -120L190 -190L120 -236Z"), Milk, 10);
            pen.Stroke(Shape.Svg($"M30 -186Q130 -150 150 -20"), Coral, 22);
        }),
        /// <summary>The water's edge is at 0.</summary>
        Beach = Pen.Draw(pen =>
        {
            SKPath Edge(float x) => Shape.Svg($"M{x} -1700C{x + 60} -1400 {x - 70} -1100 {x + 10} -800S{x + 60} -300 {x} 0S{x + 70} 500 {x} 800S{x - 60} 1300 {x + 30} 1700H1900V-1700Z");
            pen.Mark(Edge(-46), Clear(foam, 0.6f));
            pen.Mark(Edge(-16), foam);
            pen.Mark(Edge(4), Mix(Sand, Clay, 0.25f));
            pen.Mark(Edge(60), Mix(Sand, Linen, 0.45f));
            var chance = new Random(2);
            for (int i = 0; i < 90; i++) pen.Mark(Shape.Oval(150 + chance.Next(1500), chance.Next(-1600, 1600), 9, 5), Clear(Clay, 0.3f));
        }),
        /// <summary>As much of the beach as a menu shows or an explanation. The whole one, as large as there, would take 80 MB.</summary>
        Shore = new(canvas => Beach!.Draw(canvas), SKRect.Create(-80, -400, 780, 800)),
        GameIcon = Pen.Draw(pen =>
        {
            DrawBoards(pen, 230, 84, Coral);
            pen.At(0, 14, 0.74f, () => Cast.Paul.Draw(pen, Pose.Rise));
            pen.At(14, 112, 1.5f, () => Animals.Shark.Standing.Draw(pen.Canvas));
        });

    /// <param name="letter">Its number in the name.</param>
    public static Picture Plank(Wreck.Lies lies, int letter) => planks.GetOrAdd((lies, letter), key => Pen.Draw(pen =>
    {
        Vector2 size = Wreck.SizeOf(key.Item1) * Wreck.Unit;
        pen.Mark(Shape.Box(-size.X / 2 - 13, -size.Y / 2 - 9, size.X + 26, size.Y + 30, 26), Clear(foam, 0.65f));
        DrawBoards(pen, size.X, size.Y, paints[key.Item2]);
    }));

    /// <summary>In the colour of its planks.</summary>
    public static Picture Letter(char sign, int number) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-32, -32, 64, 64, 12), paints[number], 6);
        new TextBlock($"{sign}", new TextStyle(46, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    });

    /// <summary>
    /// Three boards along the longer side, nailed together, with a front edge. The storm has splintered their ends and rubbed off some paint.
    /// </summary>
    static void DrawBoards(Pen pen, float width, float height, SKColor paint)
    {
        const float Thick = 14;
        bool isFlat = width >= height;
        float far = (isFlat ? width : height) / 2, half = (isFlat ? height : width) / 2;
        SKPath Turned(params float[] points) => Shape.Round(4, isFlat ? points : [.. points.Chunk(2).SelectMany(it => new[] { it[1], it[0] })]);
        SKPath Board(int i)
        {
            float near = -half + i * half * 2 / 3, other = near + half * 2 / 3, third = (other - near) / 3;
            float begin = -far + i % 2 * 7, end = far - (i + 1) % 2 * 6;
            return Turned(
                begin, near, end, near, end - 9, near + third, end - 1, near + 1.7f * third, end - 7, other,
                begin + 7, other, begin, other - third, begin + 9, other - 1.8f * third);
        }

        pen.Line = 5;
        SKPath top = Board(0).Plus(Board(1)).Plus(Board(2));
        pen.Piece(() =>
        {
            pen.Fill(top.Move(0, Thick), Shade(Shade(paint)), 0);
            pen.Fill(top, paint, 7);
        });
        SKColor groove = Shade(Shade(paint)), wood = Mix(Sand, Clay, 0.35f);
        for (int i = 0; i < 3; i++)
        {
            float middle = (i - 1) * half * 2 / 3, worn = far * (i == 1 ? -0.45f : 0.3f * (i + 1));
            if (i > 0) pen.Stroke(Line(-far, middle - half / 3, far, middle - half / 3), groove, 5, top);
            pen.Stroke(Line(-far * 0.6f, middle - 4, far * 0.1f, middle - 2), Shade(paint), 3.4f, top);
            pen.Mark(Turned(worn - 24, middle - 2, worn - 6, middle - 8, worn + 26, middle, worn + 4, middle + 7), Clear(wood, 0.75f), top);
        }
        foreach (int x in new[] { -1, 1 })
            foreach (int y in new[] { -1, 1 }) pen.Mark(Shape.Oval(x * (width / 2 - 21), y * (height / 2 - 18), 5, 5), Cocoa);

        SKPath Line(float x, float y, float toX, float toY) => isFlat ? Shape.Curve(x, y, toX, toY) : Shape.Curve(y, x, toY, toX);
    }

    /// <summary>Comes up beside a plank; the water's edge is at 0.</summary>
    static Picture DrawHead(bool open) => Pen.Draw(pen =>
    {
        float up = open ? -40 : 0;
        SKColor skin = Mix(Heather, Denim, 0.35f);
        pen.Mark(Shape.Oval(0, 8, 92, 34), foam);
        pen.Inside(Shape.Box(-120, -220, 240, 232, 0), () =>
        {
            pen.Fill(Shape.Svg($"M-62 60C-66 {up - 20} -36 {up - 92} 0 {up - 98}C36 {up - 92} 66 {up - 20} 62 60Z"), skin, 9);
            foreach (int side in new[] { -1, 1 })
            {
                pen.Mark(Shape.Oval(side * 28, up - 44, 8, 9), Cocoa);
                pen.Stroke(Shape.Svg($"M{side * 44} {up - 66}L{side * 16} {up - 54}"), Cocoa, 7);
            }
            if (!open) return;
            pen.Fill(Shape.Svg($"M-44 {up - 6}Q0 {up - 34} 44 {up - 6}Q40 {up + 44} 0 {up + 46}Q-40 {up + 44} -44 {up - 6}Z"), Pomegranate, 4);
            foreach (int i in new[] { -2, -1, 0, 1, 2 }) pen.Mark(Shape.Round(1, i * 16 - 8, up - 16, i * 16 + 8, up - 16, i * 16, up + 4), Milk);
        });
        pen.Stroke(Shape.Curve(-96, 8, 0, 30, 96, 8), foam, 10);
    });
}
