using SkiaSharp;

namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The beds and who sits in them, the king's drawings, and the garden around.</summary>
static class Pictures
{
    /// <summary>A bed with its path.</summary>
    public const float Bed = 58;

    /// <summary>The same in a drawing.</summary>
    public const float Drawn = 36;

    /// <summary>The menu's.</summary>
    public const string Heart = "0000000000000000000000040040000044444400004444440000044440000000440000000000000000000000000000000000";

    const float Half = Bed / 2 - 2;

    static readonly SignedColour[] colours = [SignedColour.White, SignedColour.Green, SignedColour.Yellow, SignedColour.Blue, SignedColour.Red];
    static readonly SKColor stone = Mix(Linen, Rose, 0.2f), path = Mix(Sand, Milk, 0.45f), leaves = Mix(Cypress, Meadow, 0.5f);

    static readonly SKPath hole = Shape.Box(-28, -19, 56, 38, 5);

    public static readonly Picture[]
        /// <summary>By the numbers of their colours. The flowers have the colour's sign as their shape.</summary>
        Beds = [.. colours.Select(colour => Pen.Draw(pen => DrawBed(pen, colour)))],
        /// <summary>The same, as large as a button has room.</summary>
        Seeds = [.. colours.Select(colour => Pen.Draw(pen => DrawBed(pen, colour), SKRect.Create(-25, -25, 50, 50)))],
        /// <summary>A star for each colour but white.</summary>
        Hints = [.. colours.Skip(1).Select(colour => Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Star(0, 0, 29), colour.Colour, 4);
            pen.Draw(colour.Sign, 0, 1, 8, colour.Ink);
        }))];

    public static readonly Picture
        Mole = Pen.Draw(pen =>
        {
            pen.Line = 3;
            pen.Fill(Shape.Fluff(0, 17, 25, 10, 9), Mix(Chestnut, Clay, 0.4f), 4);
            Ui.Centred(Animals.Mole.Head, 46).Draw(pen.Canvas);
        }),
        /// <summary>Lies over the bed where the finger is, and over the same one of the drawing.</summary>
        Shine = Pen.Draw(pen =>
        {
            SKPath rim = Shape.Box(-Half, -Half, 2 * Half, 2 * Half, 12);
            pen.Stroke(rim, Cocoa, 9);
            pen.Stroke(rim, Sun, 5);
        }),
        Lawn = Above.Ground(17, 10, (_, _) => Soil.Grass),
        /// <summary>The paths between the beds, and a hedge around them.</summary>
        Paths = Pen.Draw(pen =>
        {
            const float Side = SS1_DrawInfos.Side * Bed / 2;
            pen.Line = 5;
            pen.Mark(Shape.Box(-Side - 14, -Side - 2, 2 * Side + 34, 2 * Side + 28, 26), Clear(Plum, 0.25f));
            pen.Fill(Shape.Box(-Side - 15, -Side - 15, 2 * Side + 30, 2 * Side + 30, 24), Mix(Cypress, Meadow, 0.35f), 8);
            pen.Mark(Shape.Box(-Side - 3, -Side - 3, 2 * Side + 6, 2 * Side + 6, 14), path);
        }),
        Easel = Pen.Draw(pen =>
        {
            const float Side = SS1_DrawInfos.Side * Drawn / 2;
            pen.Line = 6;
            pen.Fill(Shape.Box(-Side - 20, -Side - 20, 2 * Side + 40, 2 * Side + 40, 20), Mix(Clay, Chestnut, 0.3f), 9);
            pen.Mark(Shape.Box(-Side - 6, -Side - 6, 2 * Side + 12, 2 * Side + 12, 10), path);
        }),
        /// <summary>The king's heart, as large as the garden.</summary>
        Flowers = Pen.Draw(pen => pen.At(0, 0, Bed / Drawn, () => Drawing(Heart).Draw(pen.Canvas))),
        /// <summary>Three beds for the tutorial, and the same on paper.</summary>
        ThreePaths = Pen.Draw(pen => DrawThree(pen, Mix(Cypress, Meadow, 0.35f), null)),
        ThreeDrawn = Pen.Draw(pen => DrawThree(pen, Mix(Clay, Chestnut, 0.3f), Beds[2])),
        /// <summary>What is uncovered.</summary>
        Reward = Ui.Framed(Story.Pictures[0], 470, 320),
        EmptyFrame = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Box(-34, -25, 68, 50, 10), Straw, 5);
            pen.Mark(hole, Clear(Cocoa, 0.45f));
        }),
        /// <summary>The edge of the tower, from which one looks down.</summary>
        Rail = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Mark(Shape.Box(-900, -6, 1800, 22, 0), Clear(Plum, 0.3f));
            for (float x = -880; x < 900; x += 160) pen.Fill(Shape.Box(x + 8, -10, 104, 50, 8), stone, 7);
            pen.Fill(Shape.Box(-900, 6, 1800, 120, 0), stone, 12);
            for (float x = -880; x < 900; x += 160) pen.Stroke(Shape.Curve(x, 26, x + 2, 60, x - 1, 120), Mix(stone, Shade(stone), 0.6f), 5);
        }),
        Can = Pen.Draw(pen => Things.WateringCan(pen, Coral)),
        GameIcon = Pen.Draw(pen =>
        {
            const string Heart = "0404044444444440444000400";
            for (int i = 0; i < Heart.Length; i++) pen.At((i % 5 - 2) * 40, (i / 5 - 2) * 40, 0.7f, () => Beds[Heart[i] - '0'].Draw(pen.Canvas));
            pen.At(66, 112, 0.62f, () => Things.WateringCan(pen, Lake));
        });

    /// <summary>As the colour's button and card show it.</summary>
    public static SKColor Leaves => leaves;

    public static Picture Drawing(string beds) => Pen.Draw(pen =>
    {
        for (int i = 0; i < beds.Length; i++)
        {
            Vector2 at = PlaceOf(i) * (Drawn / Bed);
            pen.At(at.X, -at.Y, Drawn / Bed, () => Beds[beds[i] - '0'].Draw(pen.Canvas));
        }
    });

    /// <summary>From the middle of the garden.</summary>
    public static Vector2 PlaceOf(int bed) => new((bed % SS1_DrawInfos.Side - (SS1_DrawInfos.Side - 1) / 2f) * Bed, ((SS1_DrawInfos.Side - 1) / 2f - bed / SS1_DrawInfos.Side) * Bed);

    /// <summary>A small picture in the frame that was empty.</summary>
    public static Picture Framed(Picture picture) => Pen.Draw(pen =>
    {
        EmptyFrame.Draw(pen.Canvas);
        pen.Inside(hole, () => pen.At(0, 0, hole.Bounds.Width / picture.Bounds.Width, () => pen.At(-picture.Bounds.MidX, -picture.Bounds.MidY, 1, () => picture.Draw(pen.Canvas))));
    });

    /// <summary>A large flower in its leaves, with the colour's sign in the middle; green is a bush.</summary>
    static void DrawBed(Pen pen, SignedColour colour)
    {
        SKPath bed = Shape.Box(-Half, -Half, 2 * Half, 2 * Half, 12);
        pen.Line = colour == SignedColour.White ? 2 : 3;              // a quiet ground for the others
        pen.Fill(bed, colour == SignedColour.White ? Mix(Mint, Milk, 0.35f) : leaves, 4);
        if (colour == SignedColour.Green)
        {
            pen.Fill(Shape.Fluff(0, 0, 23, 23, 9), Mix(colour.Colour, Meadow, 0.25f), 5);
            pen.Draw(colour.Sign, 0, 0, 10, colour.Ink);
            return;
        }
        bool isWhite = colour == SignedColour.White;
        int petals = isWhite ? 9 : 6;
        float wide = isWhite ? 6.5f : 11.5f;
        void Petals(Action<SKPath> petal)
        {
            for (int i = 0; i < petals; i++) pen.At(0, 0, 1, () => petal(Shape.Oval(0, -15, wide, 10.5f)), i * 360f / petals);
        }
        if (isWhite) Petals(petal => pen.Mark(petal, colour.Colour));
        else pen.Piece(() => Petals(petal => pen.Fill(petal, colour.Colour, 2)));
        pen.Mark(isWhite ? Shape.Oval(0, 0, 6.5f, 6.5f) : Shape.Oval(0, 0, 10.5f, 10.5f), isWhite ? Mix(Straw, Milk, 0.4f) : colour.Colour);
        if (!isWhite) pen.Draw(colour.Sign, 0, 0, 10, colour.Ink);
    }

    static void DrawThree(Pen pen, SKColor rim, Picture? flowers)
    {
        pen.Line = 6;
        pen.Fill(Shape.Box(-212, -88, 424, 176, 30), rim, 9);
        pen.Mark(Shape.Box(-196, -72, 392, 144, 20), path);
        for (int i = -1; i <= 1 && flowers is not null; i++) pen.At(i * 128, 0, 2.1f, () => flowers.Draw(pen.Canvas));
    }
}
