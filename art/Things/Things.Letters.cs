namespace Art;

// Letters on other things than wooden tiles: all around 0 and about as large as a tile.
public static partial class Things
{
    /// <summary>A hewn stone with the letter carved into it.</summary>
    public static void LetterStone(Pen pen, string text)
    {
        SKColor stone = Mix(Linen, Pal.Mushroom, 0.3f);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(10, -43, -38, -8, -42, 40, -40, 44, 6, 41, 45, -2, 47, -42, 44), Mix(stone, Shade(stone), 0.9f), 0);
            SKPath face = Shape.Round(10, -43, -40, -8, -44, 40, -42, 43, 0, 40, 34, -2, 37, -42, 34);
            pen.Fill(face, stone, 6);
            foreach (var (x, y) in new[] { (-32f, 24f), (27f, -31f), (30f, 22f) }) pen.Mark(Shape.Oval(x, y, 5, 3), Mix(stone, Shade(stone), 0.5f), face);
        });
        Write(pen, text, -2, -3, 56, Milk, 70);                       // light on the lower edge: the letter lies deeper
        Write(pen, text, -3.5f, -5, 56, Mix(Chestnut, Plum, 0.3f), 70);
    }

    /// <summary>A hollow in stone, into which such a letter fits; its rim, 102 wide, is seen around the letter.</summary>
    public static void LetterHollow(Pen pen, SKColor rim)
    {
        pen.Mark(Shape.Box(-51, -51, 102, 102, 16), rim);
        SKPath hole = Shape.Box(-45, -45, 90, 90, 12);
        pen.Mark(hole, Mix(Plum, Cocoa, 0.55f));
        pen.Stroke(hole.Move(5, 7), Clear(Cocoa, 0.55f), 12, hole);
    }

    /// <summary>A tablet of clay with the letter as raised dots, to be read with the fingers.</summary>
    /// <param name="shown">Whether the letter itself stands there too.</param>
    /// <param name="spanish">Accents are written otherwise there.</param>
    public static void LetterClay(Pen pen, string text, bool shown = true, bool spanish = false)
    {
        pen.Piece(() =>
        {
            SKPath tablet = Shape.Blob(-36, -52, 0, -57, 36, -52, 41, 0, 37, 50, 0, 55, -37, 50, -41, 0);
            pen.Fill(tablet, Mix(Clay, Rose, 0.2f), 8);
            pen.Stroke(Shape.Arc(-24, -46, 0, -51, 20, -47), Light(Clay), 4, tablet);
        });
        float middle = shown ? -17 : 0, apart = shown ? 23 : 32;
        Braille.Draw(pen, text.Length > 0 ? text[0] : ' ', 0, middle, apart, Linen, spanish);
        if (shown) Write(pen, text, 0, 33, 30, Cocoa, 60);
    }

    /// <summary>A round fish that carries the letter on its side; it looks to the right.</summary>
    public static void LetterFish(Pen pen, string text, SKColor colour)
    {
        SKColor fins = Mix(colour, Shade(colour), 0.5f);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-38 0C-48 -12 -56 -32 -66 -30C-72 -16 -63 -7 -63 0C-63 7 -72 18 -66 32C-56 34 -48 12 -38 0Z"), fins, 4);
            pen.Fill(Shape.Svg($"M-22 -36C-12 -60 16 -58 28 -38Z"), fins, 3);
            SKPath body = Shape.Blob(-46, 0, -31, -35, 4, -45, 38, -30, 53, 2, 38, 32, 4, 45, -31, 35);
            pen.Fill(body, colour, 8);
            pen.Mark(Shape.Oval(-7, 1, 33, 34), Mix(colour, Milk, 0.78f), body);
        });
        pen.Eye(38, -9, 5.4f);
        pen.Stroke(Shape.Arc(37, 10, 43, 15, 48, 8), Cocoa, 3.4f);
        Write(pen, text, -7, 1, 58, Cocoa, 56);
    }

    /// <summary>A piece of cloth with a stitched hem.</summary>
    public static void LetterCloth(Pen pen, string text, SKColor colour)
    {
        pen.Piece(() =>
        {
            SKPath cloth = Shape.Blob(-43, -40, -20, -43, 4, -39, 26, -43, 43, -39, 40, -14, 44, 12, 41, 40, 18, 44, -6, 39, -26, 44, -43, 39, -40, 12, -44, -14);
            pen.Fill(cloth, colour, 6);
            for (int side = 0; side < 4; side++)
                pen.At(0, 0, 1, () => { foreach (float x in new[] { -24f, -8f, 8f, 24f }) pen.Stroke(Shape.Curve(x - 4, -32, x + 4, -32), Light(colour), 3.6f); }, side * 90);
        });
        Write(pen, text, 0, 0, 48, On(colour), 56);
    }

    /// <summary>A wooden crate with the letter painted on it.</summary>
    public static void LetterCrate(Pen pen, string text)
    {
        pen.At(0, 40, 1, () => pen.Piece(() =>
        {
            Planks(pen, Shape.Box(-42, -82, 84, 84, 7), Straw, -54, -26);
            pen.Fill(Shape.Tube(Shape.Box(-37, -77, 74, 74, 4), 10), Clay, 3);
            foreach (var (x, y) in new[] { (-37f, -77f), (37f, -77f), (-37f, -3f), (37f, -3f) }) pen.Mark(Shape.Oval(x, y, 2.4f, 2.4f), Chestnut);
        }));
        Write(pen, text, 0, 0, 50, Mix(Pomegranate, Cocoa, 0.5f), 54);
    }

    static void Write(Pen pen, string text, float x, float y, float size, SKColor colour, float width) =>
        new TextBlock(text, new TextStyle(size, colour, Weight.Bold) { Width = width, Lines = 1 }).Draw(pen.Canvas, x, y);

    /// <summary>The raised ones of the six dots: 1 to 3 down the left side, 4 to 6 down the right one.</summary>
}
