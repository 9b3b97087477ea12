using SkiaSharp;

namespace Kelmo.Games.FiguraMaluca;

/// <summary>The toy shop on an evening street.</summary>
static class Pictures
{
    static readonly SKColor wood = Mix(Clay, Chestnut, 0.25f), pale = Mix(Linen, Sand, 0.4f), dusk = Mix(Night, Plum, 0.35f);
    static readonly SKColor[] bulbs = [Sun, Coral, Mint, Sky, Apricot, Lilac];

    public static readonly Picture
        Shelf = Pen.Draw(pen =>
        {
            pen.Line = 5;
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Svg($"M{side * 120} 8V58Q{side * 104} 26 {side * 60} 18Z"), wood, 4);
            pen.Fill(Shape.Box(-180, -8, 360, 24, 8), Light(wood), 6);
        }),
        Dog = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Blob(-78, 60, -84, 150, -60, 260, 60, 260, 84, 150, 78, 60, 0, 30), Straw, 14);
            pen.Piece(() =>
            {
                SKPath head = Shape.Blob(-74, 4, -62, -54, 0, -76, 62, -54, 74, 4, 54, 56, 0, 72, -54, 56);
                pen.Fill(head, Straw, 14);
                pen.Inlay(Shape.Blob(6, -90, 80, -80, 84, 0, 30, -10), Chestnut, head, 6);
            });
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Blob(side * 56, -56, side * 92, -34, side * 104, 30, side * 88, 62, side * 68, 36), Chestnut, 9);
            pen.Fill(Shape.Blob(-60, 64, 0, 84, 60, 64, 62, 84, 0, 106, -62, 84), Coral, 5);
        }),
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

    static readonly SKColor[] televisions = [Apricot, Lake, Rose];

    /// <summary>Behind the blocks: a drum of pale wood, or the box of a television.</summary>
    public static readonly Picture[] Drums = [.. Enumerable.Range(0, 3).Select(row => Case(row, isTelevision: false))],
        Televisions = [.. Enumerable.Range(0, 3).Select(row => Case(row, isTelevision: true))];

    static Picture Case(int row, bool isTelevision) => Pen.Draw(pen =>
    {
        float width = Toy.Width, height = Toy.HeightOf(row);
        if (isTelevision) Wood.Box(pen, width + 130, height + 12, 26, televisions[row], 0);
        pen.Line = 5;
        pen.Fill(Shape.Box(-width / 2 - 6, -height / 2, width + 12, height, 14), isTelevision ? Mix(Sky, Milk, 0.5f) : pale, 0);
    });

    /// <summary>The shop's window from the street, with this week's land painted on the back wall.</summary>
    public static Picture Shop(StoryLook look) => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-700, -420, 1400, 840, 0), dusk);
        SKPath pane = Shape.Box(-622, -318, 1244, 700, 34);
        pen.Inside(pane, () =>
        {
            pen.At(0, -40, 1, () => look.LandAt(look.Hour).Draw(pen.Canvas));
            pen.Mark(pane, Clear(Linen, 0.2f));                       // old paint
            pen.Gradient(pane, -318, 380, Glow(0.4f), Glow(0.1f), Clear(Chestnut, 0.12f));
            SKPath floor = Shape.Box(-700, 236, 1400, 200, 0);
            pen.Mark(floor, Light(wood));
            for (int i = -6; i <= 6; i++) pen.Stroke(Shape.Curve(i * 90, 236, i * 150, 400), Clear(Chestnut, 0.35f), 4, floor);
            pen.Stroke(Shape.Curve(-700, 236, 700, 236), Chestnut, 8);
        });
        pen.Stroke(pane, Shade(wood), 26);
        pen.Stroke(pane, wood, 16);
        DrawBulbs(pen, -334, 17);
    });

    /// <summary>From the other side of the street: the lit door stands open.</summary>
    public static Picture Street(StoryLook look) => Pen.Draw(pen =>
    {
        SKPath all = Shape.Box(-700, -420, 1400, 840, 0);
        pen.Inside(all, () => look.LandAt(Daylight.Evening).Draw(pen.Canvas));
        pen.Line = 6;
        pen.Fill(Shape.Box(-720, -250, 700, 520, 10), Mix(dusk, Coral, 0.35f), 14);
        SKPath window = Shape.Box(-330, -130, 260, 250, 16), door = Shape.Box(-590, -130, 190, 400, 60);
        foreach (SKPath hole in new[] { window, door })
        {
            pen.Fill(hole, Mix(Sun, Milk, 0.5f), 0);
            pen.Stroke(hole, wood, 14);
        }
        pen.At(-270, 108, 0.9f, () => ToyMaker.Hen.Whole.Draw(pen.Canvas));
        pen.At(-140, 108, 0.9f, () => Things.Drum(pen));
        for (int i = 0; i < 9; i++) pen.Fill(Shape.Svg($"M{-730 + i * 80} -250H{-650 + i * 80}V-172Q{-690 + i * 80} -146 {-730 + i * 80} -172Z"), i % 2 == 0 ? Coral : Milk, 6);
        pen.Mark(Shape.Box(-720, 264, 1440, 160, 0), Mix(Heather, Linen, 0.35f));
        for (int i = 0; i < 14; i++) pen.Stroke(Shape.Curve(i * 110 - 700, 268, i * 130 - 830, 400), Clear(Plum, 0.25f), 4);
        pen.Mark(Shape.Svg($"M-590 266H-400L-180 400H-640Z"), Glow(0.55f));
        DrawBulbs(pen, -300, 17);
    });

    static void DrawBulbs(Pen pen, float y, int count)
    {
        float HangsAt(int i) => y + (i % 4 is 1 or 3 ? 12 : i % 4 == 2 ? 17 : 0);
        pen.Stroke(Shape.Curve([.. Enumerable.Range(0, count).SelectMany(i => new[] { (i - count / 2) * 82f, HangsAt(i) })]), Cocoa, 4);
        for (int i = 0; i < count; i++)
        {
            float x = (i - count / 2) * 82, low = HangsAt(i) + 16;
            pen.Mark(Shape.Oval(x, low, 27, 27), Clear(bulbs[i % bulbs.Length], 0.28f));
            pen.Fill(Shape.Oval(x, low, 11, 14), Light(bulbs[i % bulbs.Length]), 3);
        }
    }

    /// <summary>A sign tells as much as the colour does.</summary>
    static Picture Bulb(SKColor colour, Icon? sign, float glow) => Pen.Draw(pen =>
    {
        if (glow > 0) foreach (float radius in new[] { 60f, 48f }) pen.Mark(Shape.Oval(0, 0, radius, radius), Clear(colour, glow / 2));
        Wood.Block(pen, inner => Shape.Oval(0, 0, 34 - inner, 34 - inner), colour, 5);
        if (sign is Icon icon) pen.At(0, 0, 0.62f, () => Icons.Draw(pen, icon, Milk, Clear(Milk, 0)));
    });
}
