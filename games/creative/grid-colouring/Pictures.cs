using SkiaSharp;

namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The beds and who sits in them, the king's drawings, and the garden around.</summary>
static class Pictures
{
    /// <summary>A bed with its path: ten of them fill the height of the screen.</summary>
    public const float Bed = 67;

    /// <summary>How much smaller the king's drawing is.</summary>
    public const float Drawn = 0.435f;

    /// <summary>The menu's.</summary>
    public const string Heart = "0000000000000000000000040040000044444400004444440000044440000000440000000000000000000000000000000000";

    const float Half = Bed / 2 - 2, Garden = SS1_DrawInfos.Side * Bed / 2, Paper = Garden * Drawn;

    static readonly SignedColour[] colours = [SignedColour.White, SignedColour.Green, SignedColour.Yellow, SignedColour.Blue, SignedColour.Red];
    static readonly SKColor stone = Mix(Linen, Rose, 0.2f), lawn = Mix(Meadow, Mint, 0.45f), dug = Mix(Clay, Chestnut, 0.3f), hedge = Mix(Cypress, Meadow, 0.35f), leaves = Mix(Cypress, Meadow, 0.5f);

    static readonly SKPath hole = Shape.Box(-28, -19, 56, 38, 5);

    public static readonly Picture[]
        /// <summary>By the numbers of their colours. The flowers have the colour's sign as their shape.</summary>
        Beds = [.. colours.Select(colour => Pen.Draw(pen => DrawBed(pen, colour)))],
        /// <summary>For the buttons, by the numbers of their colours: a bed as large as there is room, and for white a spade.</summary>
        Seeds = [.. colours.Select(colour => Pen.Draw(pen =>
        {
            DrawBed(pen, colour);
            if (colour == SignedColour.White) pen.At(-3, 46, 0.92f, () => Held.Spade(pen), degrees: 20);
        }, SKRect.Create(-29, -29, 58, 58)))],
        /// <summary>For each colour but white its flower, in a ring of light.</summary>
        Hints = [.. colours.Skip(1).Select(colour => Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, Half + 2, Half + 2), Clear(Sun, 0.55f));
            pen.Mark(Shape.Oval(0, 0, Half - 5, Half - 5), Milk);
            pen.At(0, 0, 0.72f, () => DrawFlower(pen, colour));
        }))];

    public static readonly Picture
        Mole = Pen.Draw(pen =>
        {
            pen.Line = 3;
            pen.Fill(Shape.Fluff(0, 18, 28, 11, 9), Mix(Chestnut, Clay, 0.4f), 4);
            Ui.Centred(Animals.Mole.Head, 52).Draw(pen.Canvas);
            pen.At(19, -19, 0.44f, () => Ui.Wrong.Draw(pen.Canvas));
        }),
        /// <summary>Lies over the bed where the finger is, and over the same one of the drawing.</summary>
        Shine = Pen.Draw(pen =>
        {
            SKPath rim = Shape.Box(-Half, -Half, 2 * Half, 2 * Half, 12);
            pen.Stroke(rim, Cocoa, 9);
            pen.Stroke(rim, Sun, 5);
        }),
        Lawn = Above.Ground(17, 10, (_, _) => Soil.Grass),
        /// <summary>Between the beds of a lawn.</summary>
        Furrows = Pen.Draw(pen =>
        {
            for (int i = 1; i < SS1_DrawInfos.Side; i++)
                foreach (bool across in new[] { false, true })
                {
                    float at = i * Bed - Garden;
                    SKPath furrow = across ? Shape.Box(-Garden, at - 2.5f, 2 * Garden, 5, 2) : Shape.Box(at - 2.5f, -Garden, 5, 2 * Garden, 2);
                    pen.Mark(furrow, Clear(Mix(hedge, Cypress, 0.3f), i == SS1_DrawInfos.Side / 2 ? 0.75f : 0.4f));
                }
        }),
        /// <summary>The soil, and a hedge around it.</summary>
        Paths = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Mark(Shape.Box(-Garden - 10, -Garden, 2 * Garden + 30, 2 * Garden + 24, 26), Clear(Plum, 0.25f));
            SKPath meadow = Shape.Box(-Garden - 2, -Garden - 2, 2 * Garden + 4, 2 * Garden + 4, 14);
            pen.Mark(meadow, lawn);
            pen.Inside(meadow, () => pen.At(0, 0, 1, () => Lawn!.Draw(pen.Canvas)));
            SKPath around = Shape.Box(-Garden - 7, -Garden - 7, 2 * Garden + 14, 2 * Garden + 14, 19);
            pen.Stroke(around, Cocoa, 18);
            pen.Stroke(around, hedge, 10);
        }),
        /// <summary>The king's coloured window; the drawing is its glass.</summary>
        Window = Pen.Draw(pen =>
        {
            pen.Line = 6;
            SKPath Arch(float more)
            {
                float side = Paper + more, top = -Paper - 52 - more;
                return Shape.Svg($"M{-side} {side}V{-Paper + 10}Q{-side} {top} 0 {top}T{side} {-Paper + 10}V{side}Z");
            }
            pen.Fill(Arch(20), Mix(Clay, Chestnut, 0.15f), 9);
            pen.Gradient(Arch(2), -Paper - 50, Paper, Mix(Sky, Milk, 0.2f), Mix(Sky, Milk, 0.8f));
            foreach (var (size, strength) in new[] { (74f, 0.4f), (44, 0.8f) }) pen.Mark(Shape.Oval(0, -Paper - 6, size, size * 0.8f), Clear(Sun, strength), Arch(2));
        }),
        /// <summary>Lines between the panes: they help to count.</summary>
        Lattice = Pen.Draw(pen =>
        {
            for (int i = 1; i < SS1_DrawInfos.Side; i++)
            {
                pen.Mark(Shape.Box(i * Bed - Garden - 2, -Garden, 4, 2 * Garden, 0), Clear(Milk, 0.8f));
                pen.Mark(Shape.Box(-Garden, i * Bed - Garden - 2, 2 * Garden, 4, 0), Clear(Milk, 0.8f));
            }
        }),
        EmptyFrame = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Box(-34, -25, 68, 50, 10), Sun, 5);
            pen.Mark(hole, Mix(Sky, Milk, 0.55f));
            pen.Mark(Shape.Oval(13, -8, 6, 6), Milk);
            pen.Mark(Shape.Curve(-28, 19, -28, 10, -10, -3, 4, 9, 14, 4, 28, 12, 28, 19), Mix(Mint, Sky, 0.3f), hole);
        }),
        /// <summary>What the first garden uncovers, large and in its frame.</summary>
        Reward = Ui.Framed(Story.Pictures[0], 214, 142),
        FirstFramed = Framed(Story.Pictures[0]),
        /// <summary>A single bed before anything grows there.</summary>
        Dug = Pen.Draw(DrawDug),
        /// <summary>The palace's wall, with its edge to the garden at 0.</summary>
        Wall = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Mark(Shape.Box(-900, -500, 922, 1000, 0), Clear(Plum, 0.25f));
            pen.Mark(Shape.Box(-900, -500, 900, 1000, 0), Mix(stone, Sand, 0.3f));
            foreach (var (x, y) in new[] { (-110f, -320f), (-420f, -60f), (-90f, 120f), (-430f, 170f), (-170f, 220f) }) pen.Mark(Shape.Box(x, y, 66, 20, 8), Mix(stone, Clay, 0.22f));
            pen.Fill(Shape.Box(-24, -500, 24, 1000, 0), Mix(stone, Clay, 0.25f), 6);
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
            for (int i = 0; i < Heart.Length; i++)
                if (Heart[i] != '0') pen.At((i % 5 - 2) * 40, (i / 5 - 2) * 40, 40.6f / Bed, () => Beds[Heart[i] - '0'].Draw(pen.Canvas));
            pen.At(66, 112, 0.62f, () => Things.WateringCan(pen, Lake));
        });

    /// <summary>What a colour's button and card show around it.</summary>
    public static SKColor GroundOf(int colour) => colour == 0 ? dug : leaves;

    /// <summary>As it is on the king's paper.</summary>
    public static Picture Drawing(string beds) => Pen.Draw(pen => EachFlower(beds, (at, digit) => pen.At(at.X, at.Y, 1, () => Beds[digit].Draw(pen.Canvas))));

    /// <summary>As it is in the garden before anything grows: the soil is dug where flowers belong.</summary>
    public static Picture DugFor(string beds) => Pen.Draw(pen => EachFlower(beds, (at, _) => pen.At(at.X, at.Y, 1, () => DrawDug(pen))));

    /// <summary>From the middle of the garden.</summary>
    public static Vector2 PlaceOf(int bed) => new((bed % SS1_DrawInfos.Side - (SS1_DrawInfos.Side - 1) / 2f) * Bed, ((SS1_DrawInfos.Side - 1) / 2f - bed / SS1_DrawInfos.Side) * Bed);

    /// <summary>A small picture in the frame that was empty.</summary>
    public static Picture Framed(Picture picture) => Pen.Draw(pen =>
    {
        float fills = MathF.Max(hole.Bounds.Width / picture.Bounds.Width, hole.Bounds.Height / picture.Bounds.Height);
        EmptyFrame.Draw(pen.Canvas);
        pen.Inside(hole, () => pen.At(0, 0, fills, () => pen.At(-picture.Bounds.MidX, -picture.Bounds.MidY, 1, () => picture.Draw(pen.Canvas))));
    });

    /// <summary>Where it is, y downwards, and its colour.</summary>
    static void EachFlower(string beds, Action<Vector2, int> draw)
    {
        foreach (var (i, digit) in beds.Index())
            if (digit != '0') draw(PlaceOf(i) * new Vector2(1, -1), digit - '0');
    }

    /// <summary>White is bare soil, through which one sees whether it is dug.</summary>
    static void DrawBed(Pen pen, SignedColour colour)
    {
        SKPath bed = Shape.Box(-Half, -Half, 2 * Half, 2 * Half, 13);
        if (colour == SignedColour.White)
        {
            pen.Mark(bed, Clear(Milk, 0.14f));
            return;
        }
        pen.Line = 3;
        pen.Fill(bed, leaves, 4);
        DrawFlower(pen, colour);
    }

    /// <summary>A large one with the colour's sign in the middle; green is a bush.</summary>
    static void DrawFlower(Pen pen, SignedColour colour) => pen.At(0, 0, Half / 27, () =>
    {
        pen.Line = 3;
        if (colour == SignedColour.Green) pen.Fill(Shape.Fluff(0, 0, 23, 23, 9), Mix(colour.Colour, Meadow, 0.25f), 5);
        else
        {
            pen.Piece(() =>
            {
                for (int i = 0; i < 6; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Oval(0, -15, 11.5f, 10.5f), colour.Colour, 2), i * 60);
            });
            pen.Mark(Shape.Oval(0, 0, 10.5f, 10.5f), colour.Colour);
        }
        pen.Draw(colour.Sign, 0, 0, 10, colour.Ink);
    });

    /// <summary>Something wants to grow here.</summary>
    static void DrawDug(Pen pen)
    {
        pen.Line = 3;
        pen.Fill(Shape.Box(-Half, -Half, 2 * Half, 2 * Half, 11), dug, 4);
        pen.Mark(Shape.Oval(0, 3, 18, 10), Mix(dug, Cocoa, 0.55f));
        pen.Mark(Shape.Oval(0, 7, 14, 6), Mix(dug, Cocoa, 0.8f));
    }
}
