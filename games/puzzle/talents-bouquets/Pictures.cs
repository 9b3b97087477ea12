namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>Flowers, papers, laces and cards, and signs made of them.</summary>
static class Pictures
{
    public static readonly IReadOnlyDictionary<char, Picture>
        Wrappers = Drawn(Bouquet.Wrappers, DrawWrapper), Flowers = Drawn(Bouquet.FlowerKinds, DrawFlower),
        Laces = Drawn(Bouquet.Laces, DrawLace), Cards = Drawn(Bouquet.Cards, DrawCard),
        /// <summary>Each part as it stands on the counter, to be taken.</summary>
        Offers = Drawn(Bouquet.Wrappers + Bouquet.FlowerKinds + Bouquet.Laces + Bouquet.Cards, DrawOffer);

    /// <summary>From each head down into the paper.</summary>
    public static readonly IReadOnlyList<Picture> Stems =
    [
        .. Bouquet.Heads.Select(head => Pen.Draw(pen =>
        {
            pen.Fill(Shape.Tube(Shape.Curve(head.X, -head.Y, head.X * 0.6f, -head.Y * 0.5f, head.X * 0.1f, 60), 12), Olive, 2);
            pen.At(head.X * 0.78f, -head.Y * 0.66f, 1, () => pen.Fill(Shape.Blob(0, 0, 22, -20, 46, -18, 26, 4), Meadow, 4), head.X < 0 ? 200 : -10);
        })),
    ];

    public static readonly Picture
        /// <summary>Where a flower is still missing.</summary>
        Gap = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 42, 42), Mix(Lilac, Milk, 0.72f));
            pen.Stroke(Shape.Oval(0, 0, 42, 42), Plum, 5);
        }),
        /// <summary>Around the flower that comes next.</summary>
        Glow = Pen.Draw(pen => pen.Stroke(Shape.Oval(0, 0, 48, 48), Sun, 15)),
        NoWrapper = Pen.Draw(pen =>
        {
            SKPath paper = Paper('p');
            pen.Mark(paper, Mix(Lilac, Milk, 0.72f));
            pen.Stroke(paper, Plum, 5);
        }),
        /// <summary>On it stands what somebody dreams of.</summary>
        Dream = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Fluff(0, 0, 142, 146, 11), Milk, 7);
            pen.Fill(Shape.Oval(-128, 138, 17, 15), Milk, 4);
            pen.Fill(Shape.Oval(-160, 168, 10, 9), Milk, 3);
        }),
        Badge = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 24, 24), Milk, 4)),
        ClockRim = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Oval(0, 0, 48, 48), Linen, 7);
            pen.Mark(Shape.Oval(0, 0, 38, 38), Mix(Linen, Mushroom, 0.4f));
        }),
        ClockFace = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 38, 38), Coral)),
        ClockHands = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Svg($"M0 -24V0L16 9"), Cocoa, 6);
            for (int i = 0; i < 12; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Box(-1.5f, -36, 3, i % 3 == 0 ? 8 : 5, 1), Cocoa), i * 30);
        }),
        /// <summary>Three windows, and their light on the wet street.</summary>
        House = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-470, -300, 940, 440, 16), -300, 140, Mix(Denim, Plum, 0.45f), Mix(Denim, Lilac, 0.4f));
            for (int i = -1; i <= 1; i++)
            {
                float x = i * 300;
                pen.Gradient(Shape.Round(4, x - 90, 140, x + 90, 140, x + 140, 350, x - 140, 350), 140, 350, Clear(Sun, 0.5f), Clear(Sun, 0));
                pen.Glow(x, -60, 230, Clear(Sun, 0.5f));
                pen.Fill(Shape.Box(x - 122, -212, 244, 262, 20), Mix(Linen, Clay, 0.3f), 7);
                pen.Mark(Shape.Box(x - 106, -196, 212, 230, 10), Mix(Sun, Milk, 0.45f));
                pen.Fill(Shape.Box(x - 138, 34, 276, 26, 9), Mix(Linen, Milk, 0.4f), 5);
            }
        }),
        Petal = Pen.Draw(pen => pen.Fill(Shape.Drop(0, 0, 9), Mix(Sky, Milk, 0.4f), 2)),
        /// <summary>Out of a flower that nobody wished for.</summary>
        Pollen = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 7, 7), Sun, 2)),
        Wilted = Pen.Draw(pen =>
        {
            for (int i = 0; i < 3; i++)
            {
                float x = i * 74 - 74;
                pen.Fill(Shape.Tube(Shape.Curve(x * 0.3f, 90, x * 0.7f, -30, x + 16, -56, x + 34, -20), 9), Mix(Olive, Straw, 0.4f), 2);
                pen.At(x + 36, 0, 0.72f, () => DrawFlower(pen, Bouquet.FlowerKinds[i]), 150);
            }
            pen.At(0, 92, 0.62f, () => DrawBucket(pen, Lake));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            foreach (var (kind, x, y) in new[] { ('m', -74f, -58f), ('o', 74f, -58f), ('t', 0f, -92f) }) pen.At(x, y, 1.3f, () => DrawFlower(pen, kind));
            pen.At(0, 34, 0.86f, () => DrawWrapper(pen, 'w'));
            pen.At(0, 98, 0.86f, () => DrawLace(pen, 'x'));
        });

    static readonly IReadOnlyDictionary<(Kind, bool), Picture> tabs = Enum.GetValues<Kind>()
        .SelectMany(kind => new[] { (kind, false), (kind, true) })
        .ToDictionary(it => it, it => Pen.Draw(pen => DrawTab(pen, it.Item1, it.Item2)));

    public static Picture Tab(Kind kind, bool isOpen) => tabs[(kind, isOpen)];

    /// <summary>As it is in the bouquet.</summary>
    public static Picture Of(Kind kind, char code) => (kind switch { Kind.Wrapper => Wrappers, Kind.Flower => Flowers, Kind.Lace => Laces, _ => Cards })[code];

    static void DrawOffer(Pen pen, char code)
    {
        if (Bouquet.FlowerKinds.Contains(code))
        {
            foreach (var (x, y) in new[] { (-44f, -84f), (44f, -84f), (0f, -112f) })
            {
                pen.Stroke(Shape.Curve(x, y, 0, 0), Olive, 9);
                pen.At(x, y, 0.86f, () => DrawFlower(pen, code));
            }
            DrawBucket(pen, Mix(Sky, Milk, 0.35f));
            return;
        }
        Wood.Box(pen, 214, 184, 28, Mix(Linen, Milk, 0.5f), 7, gleam: false);
        if (Bouquet.Wrappers.Contains(code)) pen.At(0, -6, 0.56f, () => DrawFilled(pen, code));
        else if (Bouquet.Laces.Contains(code)) pen.At(0, -8, 1.08f, () => DrawLace(pen, code));
        else pen.At(0, -4, 1.5f, () => DrawCard(pen, code));
    }

    static void DrawBucket(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        SKPath bucket = Shape.Round(8, -74, -58, 74, -58, 56, 74, -56, 74);
        pen.Fill(bucket, colour, 9);
        pen.Stroke(Shape.Curve(-80, -20, 0, -12, 80, -20), Light(colour), 9, bucket);
        pen.Fill(Shape.Box(-80, -66, 160, 18, 8), Light(colour), 4);
    });

    /// <summary>A tulip, a daisy, a star and a ball: none has the shape of another.</summary>
    static void DrawFlower(Pen pen, char kind) => pen.Piece(() =>
    {
        if (kind == 't') pen.Fill(Shape.Svg($"M-38 -40L-18 -20L0 -46L18 -20L38 -40C48 8 30 42 0 44S-48 8 -38 -40Z"), Coral, 8);
        else if (kind == 'm')
        {
            for (int i = 0; i < 9; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Oval(0, -29, 10, 17), Milk, 3), i * 40);
            pen.Fill(Shape.Oval(0, 0, 18, 18), Sun, 4);
        }
        else if (kind == 'r')
        {
            pen.Fill(Shape.Star(0, 0, 50, 0.46f, 5, 0.1f), Mix(Lake, Denim, 0.35f), 7);
            pen.Fill(Shape.Oval(0, 0, 11, 11), Mix(Sky, Milk, 0.5f), 2);
        }
        else
        {
            pen.Fill(Shape.Fluff(0, 0, 36, 36, 9), Mix(Plum, Lilac, 0.45f), 7);
            foreach (float size in new[] { 22f, 10f }) pen.Stroke(Shape.Oval(0, 0, size, size), Mix(Lilac, Milk, 0.35f), 5);
        }
    });

    static Dictionary<char, Picture> Drawn(string codes, Action<Pen, char> draw) => codes.ToDictionary(code => code, code => Pen.Draw(pen => draw(pen, code)));

    /// <summary>Its upper edge has points, waves, or is straight.</summary>
    static SKPath Paper(char kind) => kind switch
    {
        'p' => Shape.Svg($"M-152 -78L-104 -34L-58 -62L0 -26L58 -62L104 -34L152 -78L36 76L68 144H-68L-36 76Z"),
        'w' => Shape.Svg($"M-150 -56Q-112 -88 -76 -46Q-38 -8 0 -44Q38 -8 76 -46Q112 -88 150 -56L36 76L68 144H-68L-36 76Z"),
        _ => Shape.Svg($"M-144 -50H144L36 76L68 144H-68L-36 76Z"),
    };

    static void DrawWrapper(Pen pen, char kind)
    {
        SKPath paper = Paper(kind);
        SKColor colour = kind switch { 'p' => Mix(Sky, Lake, 0.25f), 'w' => Mix(Rose, Coral, 0.2f), _ => Mix(Sun, Straw, 0.3f) };
        pen.Fill(paper, colour, 9);
        if (kind == 'p')
            for (int i = 0; i < 14; i++) pen.Mark(Shape.Oval(i % 5 * 52 - 104 + i / 5 * 26, i / 5 * 48 - 22, 8, 8), Milk, paper);
        else if (kind == 'w')
            for (int i = 0; i < 4; i++)
                pen.Stroke(Shape.Curve(-150, i * 44 - 20, -50, i * 44 - 4, 50, i * 44 - 20, 150, i * 44 - 4), Mix(Milk, Rose, 0.2f), 8, paper);
        else
            for (int i = -3; i <= 3; i++) pen.Stroke(Shape.Curve(i * 46, -60, i * 10, 80, i * 24, 150), Milk, 10, paper);
    }

    /// <summary>With green in it, so that one sees what the paper is for.</summary>
    static void DrawFilled(Pen pen, char kind)
    {
        foreach (float lean in new[] { -46f, 46f, -24f, 24f, 0f })
            pen.At(0, 40, 1, () => pen.Fill(Shape.Blob(-7, 0, -26, -110, 0, -166, 26, -110, 7, 0), lean == 0 ? Meadow : Olive, 6), lean);
        DrawWrapper(pen, kind);
    }

    /// <summary>A bow, long tails, or a heart on a thin string.</summary>
    static void DrawLace(Pen pen, char kind) => pen.At(0, 0, 1.25f, () => pen.Piece(() =>
    {
        if (kind == 'x')
        {
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Blob(0, 0, side * 34, -30, side * 66, -22, side * 64, 24, side * 32, 22), Pomegranate, 6);
            pen.Fill(Shape.Oval(0, 0, 15, 17), Light(Pomegranate), 4);
        }
        else if (kind == 'y')
        {
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Svg($"M{side * 2} 0L{side * 30} 66L{side * 44} 52L{side * 62} 58L{side * 20} -6Z"), Olive, 5);
            pen.Fill(Shape.Box(-44, -15, 88, 28, 11), Olive, 5);
        }
        else
        {
            pen.Fill(Shape.Box(-44, 2, 88, 12, 5), Lilac, 3);
            pen.Fill(Shape.Heart(0, 6, 34), Plum, 6);
        }
    }));

    static void DrawCard(Pen pen, char kind)
    {
        pen.Fill(Shape.Box(-46, -35, 92, 70, 10), Milk, 5);
        if (kind == 'd') pen.Mark(Shape.Heart(0, 1, 23), Coral);
        else if (kind == 'c') pen.Mark(Shape.Star(0, 2, 29), Mix(Sun, Apricot, 0.35f));
        else
        {
            pen.Stroke(Shape.Oval(0, 0, 23, 23), Lake, 5);
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(side * 8, -6, 4, 4), Lake);
            pen.Stroke(Shape.Curve(-11, 5, 0, 13, 11, 5), Lake, 5);
        }
    }

    static void DrawTab(Pen pen, Kind kind, bool isOpen)
    {
        Wood.Box(pen, 112, 90, 24, isOpen ? Sun : Milk, isOpen ? 3 : 8, gleam: false);
        if (kind == Kind.Wrapper) pen.At(0, 2, 0.29f, () => DrawFilled(pen, 'p'));
        else if (kind == Kind.Flower) pen.At(0, 0, 0.76f, () => DrawFlower(pen, 'm'));
        else if (kind == Kind.Lace) pen.At(0, 0, 0.55f, () => DrawLace(pen, 'x'));
        else pen.At(0, 0, 0.8f, () => DrawCard(pen, 'd'));
    }
}
