namespace Kelmo.Games.FiguraMaluca;

/// <summary>Drums and televisions, and their lamps.</summary>
static class Pictures
{
    static readonly SKColor wood = Mix(Clay, Chestnut, 0.25f), pale = Mix(Linen, Sand, 0.4f);

    public static readonly Picture
        Post = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Box(-214, -324, 428, 640, 26), wood, 12);
            pen.Fill(Shape.Box(-262, 306, 524, 60, 22), Shade(wood), 10);
        }),
        Rim = Pen.Draw(pen => Wood.Box(pen, 452, 16, 8, Light(wood), 4)),
        Aerial = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Tube(Shape.Svg($"M0 0L-62 -44M0 0L62 -44"), 7), Silver, 2);
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 62, -46, 8, 8), Coral, 2);
        }),
        Lamp = Bulb(Mix(Cocoa, Linen, 0.45f), null, 0),
        GreenLight = Bulb(Meadow, Icon.Check, 0),
        RedLight = Bulb(Coral, Icon.Close, 0),
        ShinyGreenLight = Bulb(Meadow, Icon.Check, 0.55f),
        ShinyRedLight = Bulb(Coral, Icon.Close, 0.55f),
        YellowLight = Bulb(Sun, null, 0.4f),
        GameIcon = Pen.Draw(pen =>
        {
            const float Size = 0.4f;
            float top = -100;
            for (int row = 0; row < 3; row++)                         // each row has turned as far as it liked
            {
                float height = Toy.HeightOf(row) * Size;
                pen.Fill(Shape.Box(-92, top, 184, height, 12), new[] { Coral, Sun, Sky }[row], 5);
                pen.At((row - 1) * 14, top + height / 2, Size, () => new[] { ToyMaker.Hen, ToyMaker.Grumo, ToyMaker.King }[row].Blocks[row].Draw(pen.Canvas));
                top += height;
            }
        });

    /// <summary>Snow on the screen, while no programme has been found.</summary>
    public static readonly Picture[] Noise = [.. Enumerable.Range(0, 3).Select(row => Pen.Draw(pen =>
    {
        float width = Toy.Width, height = Toy.HeightOf(row);
        SKPath screen = Shape.Box(-width / 2, -height / 2, width, height, 0);
        pen.Mark(screen, Mix(Silver, Milk, 0.3f));
        var chance = new Random(row);
        for (int i = 0; i < height * 2; i++)
        {
            float size = 3 + 5 * chance.NextSingle();
            pen.Mark(Shape.Oval((chance.NextSingle() - 0.5f) * width, (chance.NextSingle() - 0.5f) * height, size, size), i % 3 == 0 ? Clear(Night, 0.35f) : Clear(Milk, 0.9f), screen);
        }
    }))];

    /// <summary>What lies over a block in its drum: the wood is round, and darker towards its sides.</summary>
    public static readonly Picture[] Roundness = [.. Enumerable.Range(0, 3).Select(row => Pen.Draw(pen =>
    {
        float width = Toy.Width, height = Toy.HeightOf(row);
        for (int i = 1; i <= 4; i++)
            foreach (int side in new[] { -1, 1 })
                pen.Mark(Shape.Box(side < 0 ? -width / 2 : width / 2 - i * 13, -height / 2, i * 13, height, 0), Clear(Chestnut, 0.09f));
    }))];

    /// <summary>Each toy's own, and at the end Grumo's: some wear nearly the same robe, and have the same feet.</summary>
    static readonly SKColor[] own = [.. new[] { Sun, Lake, Rose, Meadow, Plum, Silver }.Select(colour => Mix(colour, Milk, 0.45f))];

    /// <summary>Behind a toy's block: three of one colour belong together.</summary>
    public static readonly Picture[][] Grounds = [.. Enumerable.Range(0, 3).Select(row => own.Select(colour => Pen.Draw(pen =>
        pen.Mark(Shape.Box(-Toy.Width / 2, -Toy.HeightOf(row) / 2, Toy.Width, Toy.HeightOf(row), 0), colour))).ToArray())];

    static readonly SKColor[] televisions = [Apricot, Lake, Rose];

    /// <summary>Behind the blocks: a drum of pale wood, or the box of a television.</summary>
    public static readonly Picture[] Drums = [.. Enumerable.Range(0, 3).Select(row => Case(row, isTelevision: false))],
        Televisions = [.. Enumerable.Range(0, 3).Select(row => Case(row, isTelevision: true))];

    /// <summary>A whole toy on a stand of its colour.</summary>
    public static Picture OnStand(Toy toy, int number) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Oval(0, 8, 68, 19), own[number], 8);
        toy.Whole.Draw(pen.Canvas);
    });

    static Picture Case(int row, bool isTelevision) => Pen.Draw(pen =>
    {
        float width = Toy.Width, height = Toy.HeightOf(row);
        if (isTelevision) Wood.Box(pen, width + 130, height + 12, 26, televisions[row], 0);
        pen.Line = 5;
        pen.Fill(Shape.Box(-width / 2 - 6, -height / 2, width + 12, height, 14), isTelevision ? Mix(Sky, Milk, 0.5f) : pale, 0);
    });

    /// <summary>A sign tells as much as the colour does.</summary>
    static Picture Bulb(SKColor colour, Icon? sign, float glow) => Pen.Draw(pen =>
    {
        if (glow > 0) foreach (float radius in new[] { 60f, 48f }) pen.Mark(Shape.Oval(0, 0, radius, radius), Clear(colour, glow / 2));
        Wood.Block(pen, inner => Shape.Oval(0, 0, 34 - inner, 34 - inner), colour, 5);
        if (sign is Icon icon) pen.At(0, 0, 0.62f, () => Icons.Draw(pen, icon, Milk, Clear(Milk, 0)));
    });
}
