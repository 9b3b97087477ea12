namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>Stones with signs, the boxes for them, and what stands around in the camp.</summary>
static class Pictures
{
    /// <summary>How wide a stone is, and how far it is from one hollow to the next.</summary>
    public const float Large = 122, LargeApart = 132;

    /// <summary>The hewn stones of the tower.</summary>
    public const float Hewn = 150, High = 94, HewnApart = 154;

    const float Flat = 0.86f;

    static readonly SKColor stone = Mix(Mushroom, Linen, 0.42f), wood = Mix(Straw, Linen, 0.3f), hollow = Mix(Clay, Chestnut, 0.6f), weave = Mix(Brick, Plum, 0.22f);

    /// <summary>Three of the twelve stones, their box and the man behind it have one colour and one sign: whoever can't read numbers goes by them.</summary>
    public static readonly IReadOnlyList<SignedColour> Threes = [SignedColour.Orange, SignedColour.Blue, SignedColour.Yellow, SignedColour.Purple];

    public static readonly Picture
        /// <summary>Woven, for all that waits to be carried.</summary>
        Mat = Pen.Draw(pen =>
        {
            SKPath mat = Shape.Round(14, -500, -100, 500, -100, 560, 104, -560, 104);
            pen.Fill(mat, weave, 6);
            for (int i = 0; i < 3; i++) pen.Stroke(Shape.Curve(-540, -44 + i * 46, 540, -44 + i * 46), Mix(weave, Plum, 0.3f), 17, mat);
            for (int i = 0; i < 2; i++)
            {
                pen.Stroke(Shape.Curve(-540 + i * 26, -84 + i * 172, 540 - i * 26, -84 + i * 172), Mix(Sun, Straw, 0.4f), 7, mat);
                for (int k = -11; k < 12; k++)
                    pen.Mark(Shape.Round(2, k * 48 - 13, -66 + i * 134, k * 48, -77 + i * 134, k * 48 + 13, -66 + i * 134, k * 48, -55 + i * 134), Mix(Apricot, Linen, 0.3f), mat);
            }
        }),
        Flap = Pen.Draw(pen =>
        {
            for (int i = 0; i < 10; i++)
            {
                SKColor cloth = i % 2 == 0 ? Mix(Sky, Milk, 0.3f) : Mix(Linen, Sand, 0.4f);
                pen.Gradient(Shape.Box(-750 + i * 150, -400, 151, 800, 0), -400, 400, cloth, Mix(cloth, Shade(cloth), 0.7f));
            }
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Box(side * 738 - 12, -400, 24, 800, 0), Mix(Sun, Clay, 0.3f));
        }),
        /// <summary>All twelve.</summary>
        Pile = Pen.Draw(pen => DrawPile(pen, [4, 3, 3, 2])),
        /// <summary>Who goes on feet, and not who swims. Neither of the two can be chosen.</summary>
        Walkers = Pen.Draw(pen =>
        {
            pen.At(-56, 0, 1, () => Ui.Centred(Animals.Ox.Standing, 116).Draw(pen.Canvas));
            pen.At(-22, 44, 0.8f, () => Ui.Right.Draw(pen.Canvas));
            pen.At(58, 4, 1, () => Ui.Centred(Animals.OrangeFish.Standing, 92).Draw(pen.Canvas));
            pen.At(84, 44, 0.8f, () => Ui.Wrong.Draw(pen.Canvas));
        }),
        /// <summary>A stone that has just fallen into the water.</summary>
        Splash = Pen.Draw(pen =>
        {
            pen.At(0, 20, 1.35f, () => Things.Splash(pen));
            pen.At(0, -4, 1, () => DrawStone(pen, 88, Mix(stone, Linen, 0.3f)), -14);
            pen.Fill(Shape.Blob(-84, 40, -50, 22, -20, 34, 12, 22, 46, 32, 84, 38, 52, 62, -50, 62), Mix(Sky, Milk, 0.3f), 5);
        }),
        /// <summary>Without its shadow: it is carried.</summary>
        Ark = Pen.Draw(pen => pen.Inside(Shape.Box(-200, -200, 400, 196, 0), () => Things.GoldenArk(pen))),
        TentAtNight = Pen.Draw(pen =>
        {
            pen.At(-14, 54, 0.85f, () => Things.Tent(pen));
            pen.At(60, 4, 0.5f, () => Things.Moon(pen));
        }),
        /// <summary>Somebody thinks of something: the small bubbles lead to his head, on the left.</summary>
        Thought = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Oval(-186, 84, 12, 10), Milk, 4);
            pen.Fill(Shape.Oval(-160, 62, 18, 15), Milk, 4);
            pen.Fill(Shape.Blob(-150, 10, -130, -60, -60, -84, 10, -92, 90, -84, 142, -54, 156, 4, 130, 62, 60, 86, -20, 84, -100, 76), Milk, 6);
        }),
        /// <summary>Behind a count.</summary>
        CountPlate = Pen.Draw(pen => pen.Fill(Shape.Box(-66, -25, 132, 50, 24), Linen, 5)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 66, 0.6f, () => DrawPile(pen, [3, 2, 1]));
            pen.Fill(Shape.Blob(-92, 62, -60, 50, -30, 60, 0, 50, 30, 60, 60, 50, 92, 62, 80, 88, 0, 94, -80, 88), Mix(Sky, Lake, 0.4f), 7);
        });

    /// <summary>From 1 to 12: as they lie there, green with a tick, and red with a cross.</summary>
    public static readonly Picture[]
        Numbers = [.. Enumerable.Range(1, 12).Select(Numbered)],
        GreenNumbers = [.. Enumerable.Range(1, 12).Select(number => Judged(number, Mix(Meadow, Linen, 0.2f), Ui.Right))],
        RedNumbers = [.. Enumerable.Range(1, 12).Select(number => Judged(number, Mix(Coral, Rose, 0.35f), Ui.Wrong))];

    /// <summary>From the middle of a box to one of its hollows.</summary>
    public static Vector2 Hollow(int hollow, int count, float apart) => new((hollow - (count - 1) / 2f) * apart, 0);

    /// <summary>A sign as large as a stone can bear it.</summary>
    public static Picture Sign(Picture picture) => Ui.Centred(picture, 86);

    /// <summary>A sign as it is painted on stones and into hollows.</summary>
    public static Picture Painted(Badge sign, float size, SKColor colour) => Pen.Draw(pen => pen.Draw(sign, 0, 0, size, colour));

    /// <summary>A number that can also be counted.</summary>
    public static Picture Counted(int number) => Pen.Draw(pen =>
    {
        new TextBlock($"{number}", new TextStyle(62, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, -10);
        for (int dot = 0; dot < number; dot++) pen.Mark(Shape.Oval((dot - (number - 1) / 2f) * 15, 32, 5.5f, 5.5f), Pomegranate);
    });

    /// <summary>So many pebbles, as on a die.</summary>
    public static Picture Pebbles(int number) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        foreach (var (x, y) in Die(number)) pen.Fill(Shape.Oval(x, y, 14, 12), stone, 4);
    });

    /// <summary>So many flat dots, as on a die, for a hollow: they don't touch.</summary>
    public static Picture Dots(int number) => Pen.Draw(pen =>
    {
        foreach (var (x, y) in Die(number)) pen.Mark(Shape.Oval(x, y, 11, 10), Linen);
    });

    static (float X, float Y)[] Die(int number) => number switch
    {
        2 => [(-17, 0), (17, 0)],
        3 => [(0, -16), (-19, 15), (19, 15)],
        4 => [(-18, -16), (18, -16), (-18, 16), (18, 16)],
        _ => [(-24, -18), (24, -18), (0, 0), (-24, 18), (24, 18)],
    };

    public static Picture Stone(Picture sign) => Stone(sign, Large, stone);

    /// <summary>A row of the tower that waits for its three stones, counted from 0.</summary>
    public static Picture EmptyRow(int row, IReadOnlyList<int> numbers, bool showsNumbers) => Pen.Draw(pen =>
    {
        for (int i = 0; i < numbers.Count; i++)
            pen.At(Hollow(i, numbers.Count, HewnApart).X, 0, 1, () =>
            {
                SKPath place = Shape.Box(4 - Hewn / 2, 4 - High / 2, Hewn - 8, High - 8, 26);
                pen.Mark(place, Clear(Milk, 0.55f));
                pen.Stroke(place, Threes[row].Colour, 7);
                if (showsNumbers) new TextBlock($"{numbers[i]}", new TextStyle(54, Mix(Cocoa, Linen, 0.45f), Weight.Bold)).Draw(pen.Canvas, -22, 0);
                pen.Draw(Threes[row].Sign, showsNumbers ? 40 : 0, 0, showsNumbers ? 17 : 24, Mix(Threes[row].Colour, Cocoa, 0.25f));
            });
    });

    /// <summary>A wooden box with a hollow for each thing; what is drawn in a hollow belongs there.</summary>
    public static Picture Tray(Picture[] signs) => Pen.Draw(pen =>
    {
        const float width = Large, apart = LargeApart;
        float whole = (signs.Length - 1) * apart + width + 22, high = width * Flat + 26;
        pen.Shadow(0, high / 2, whole / 2);
        pen.Fill(Shape.Box(-whole / 2, -high / 2, whole, high, 22), wood, 8);
        for (int i = 0; i < signs.Length; i++)
            pen.At(Hollow(i, signs.Length, apart).X, 0, 1, () =>
            {
                pen.Mark(Shape.Oval(0, 0, width / 2, width / 2 * Flat), Mix(hollow, Cocoa, 0.5f));
                pen.Mark(Shape.Oval(0, 4, width / 2 - 3, width / 2 * Flat - 4), hollow);
                Ui.Silhouette(signs[i], Mix(Linen, hollow, 0.2f)).Draw(pen.Canvas);
            });
    });

    /// <summary>A row whose stones are all there.</summary>
    public static Picture FullRow(IReadOnlyList<int> numbers) => Pen.Draw(pen =>
    {
        for (int i = 0; i < numbers.Count; i++) pen.At(Hollow(i, numbers.Count, HewnApart).X, 0, 1, () => GreenNumbers[numbers[i] - 1].Draw(pen.Canvas));
    });

    /// <summary>Beside a man: the sign of his tribe.</summary>
    public static Picture Banner(Picture sign, SKColor colour) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Shape.Box(-5, -226, 10, 226, 4), Chestnut, 3);
        pen.Fill(Shape.Box(-62, -222, 124, 10, 5), Chestnut, 3);
        pen.Fill(Shape.Svg($"M-56 -212H56V-108L0 -92L-56 -108Z"), colour, 7);
        pen.Mark(Shape.Oval(0, -160, 47, 44), Milk);
        pen.At(0, -160, 0.98f, () => sign.Draw(pen.Canvas));
    });

    static Picture Numbered(int number) => Pen.Draw(pen =>
    {
        SignedColour three = Threes[(number - 1) / 3];
        DrawHewn(pen, Mix(three.Colour, Milk, 0.35f), $"{number}", -22);
        pen.Draw(three.Sign, 40, 0, 17, Mix(three.Colour, Cocoa, 0.6f));
    });

    static Picture Judged(int number, SKColor colour, Picture mark) => Pen.Draw(pen =>
    {
        DrawHewn(pen, colour, $"{number}", 0);
        pen.At(56, -32, 0.62f, () => mark.Draw(pen.Canvas));
    });

    static void DrawHewn(Pen pen, SKColor colour, string number, float x)
    {
        pen.Fill(Shape.Box(3 - Hewn / 2, 3 - High / 2, Hewn - 6, High - 6, 26), colour, 9);
        pen.Mark(Shape.Oval(-34, -30, 20, 5), Light(colour));
        new TextBlock(number, new TextStyle(62, Cocoa, Weight.Bold)).Draw(pen.Canvas, x, 0);
    }

    static Picture Stone(Picture sign, float width, SKColor colour) => Pen.Draw(pen =>
    {
        DrawStone(pen, width, colour);
        sign.Draw(pen.Canvas);
    });

    static void DrawStone(Pen pen, float width, SKColor colour) => pen.Piece(() =>
    {
        float w = width / 2 - 3, h = w * Flat;
        pen.Fill(Shape.Blob(-w, h * 0.15f, -w * 0.82f, -h * 0.66f, -w * 0.1f, -h, w * 0.72f, -h * 0.76f, w, h * 0.05f, w * 0.74f, h * 0.8f, 0, h, -w * 0.76f, h * 0.8f), colour, 8);
        pen.Mark(Shape.Oval(-w * 0.46f, -h * 0.66f, w * 0.2f, h * 0.09f), Light(colour));
    });

    /// <summary>Rows of stones, the lowest first, on the ground.</summary>
    static void DrawPile(Pen pen, int[] rows)
    {
        for (int row = 0; row < rows.Length; row++)
            for (int i = 0; i < rows[row]; i++)
                pen.At((i - (rows[row] - 1) / 2f) * 76, -34 - row * 58, 1, () => DrawStone(pen, 88, Mix(stone, i % 2 == row % 2 ? Sand : Heather, 0.25f)), (i * 7 + row * 5) % 11 - 5);
    }
}
