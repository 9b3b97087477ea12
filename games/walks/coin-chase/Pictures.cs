namespace Kelmo.Games.ServoImpiedoso;

/// <summary>What only this game draws: the treasury from two sides, its gold, and the bags that Kiro fills.</summary>
static class Pictures
{
    static readonly SKColor marble = Mix(Linen, Peach, 0.35f), wall = Mix(Straw, Linen, 0.55f), gold = Mix(Sun, Straw, 0.25f), hem = Mix(gold, Linen, 0.3f), carpet = Mix(Lake, Sky, 0.25f);

    public static readonly Grumo GreedyGrumo = Animals.Grumo with { Mischief = Mischief.Hold, Holds = Things.MoneyBag };

    public static readonly Picture
        Floor = Land.Wide(DrawFloor),
        Treasury = Land.Wide(DrawTreasury),
        /// <summary>Carpet above, its golden hem, and the floor: what the cards play on.</summary>
        CarpetEdge = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-390, -140, 780, 280, 0), carpet);
            foreach (float x in new[] { -330f, -165, 0, 165, 330 }) pen.Mark(Shape.Star(x, -30, 34, 0.5f, 4, 0.1f), Clear(gold, 0.25f));
            pen.Mark(Shape.Box(-390, 92, 780, 30, 0), hem);
            pen.Mark(Shape.Box(-390, 122, 780, 30, 0), marble);
        }),
        Chest = Pen.Draw(Things.OpenChest),
        ChestFront = Pen.Draw(pen => pen.Inside(Shape.Box(-100, -74, 200, 90, 0), () => Things.OpenChest(pen))),
        Bag = Pen.Draw(Things.MoneyBag),
        Heap = Pen.Draw(pen =>
        {
            Things.PileOfCoins(pen);
            pen.At(-62, 4, 0.8f, () => Things.PileOfCoins(pen));
            pen.At(64, 6, 0.9f, () => Things.PileOfCoins(pen));
        }),
        Coin = Pen.Draw(pen =>
        {
            pen.Glow(0, 0, 76, Clear(Sun, 0.6f));
            pen.At(0, 0, 1.4f, () => Things.Coin(pen));
        }),
        BigCoin = Pen.Draw(pen =>
        {
            pen.Glow(0, 0, 110, Clear(Sun, 0.75f));
            pen.At(0, 0, 2, () =>
            {
                pen.Fill(Shape.Oval(0, 0, 32, 32), Sun, 6);
                pen.Stroke(Shape.Oval(0, 0, 25, 25), Light(Sun), 4);
                new TextBlock("10", new TextStyle(32, Brick, Weight.Bold)).Draw(pen.Canvas, 0, 0);
            });
        }),
        Mouse = Pen.Draw(pen =>
        {
            Animals.Mouse.DrawHead(pen);
            pen.Fill(Shape.Round(3, -24, -26, -28, -62, -13, -46, 1, -68, 15, -46, 30, -62, 26, -26), Milk, 5);
            pen.Stroke(Shape.Curve(-20, -34, 2, -30, 22, -34), Coral, 5);
        }),
        DizzyStars = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-46f, 4f, 13f), (-16f, -12f, 16f), (20f, -12f, 16f), (48f, 4f, 13f) })
                pen.Fill(Shape.Star(x, y, size), Sun, 3);
        }),
        EmptyPockets = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Blob(side * 20, -8, side * 40, 0, side * 42, 22, side * 26, 24, side * 18, 8), Milk, 4);
        }),
        /// <summary>Cut open, so that one sees what is in it.</summary>
        OpenBag = Pen.Draw(pen =>
        {
            pen.Shadow(0, 66, 70);
            pen.Fill(Shape.Svg($"M-46 -50C-82 -20 -88 66 -52 66H52C88 66 82 -20 46 -50Z"), Clay, 8);
            pen.Mark(Shape.Svg($"M-42 -44C-72 -16 -76 56 -48 56H48C76 56 72 -16 42 -44Z"), Linen);
            pen.Fill(Shape.Blob(-58, -52, -30, -62, 0, -58, 30, -62, 58, -52, 40, -40, 0, -44, -40, -40), Coral, 5);
        }),
        CoinInBag = Pen.Draw(pen => pen.At(0, 0, 0.46f, () => Things.Coin(pen))),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-16, 40, 0.95f, () => Things.OpenChest(pen));
            pen.At(44, 24, 1.05f, () => Things.Coin(pen));
        });

    /// <summary>A paper on a bag.</summary>
    public static Picture NameTag(string name) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-36, -14, 72, 28, 7), Milk, 3);
        new TextBlock(name, new TextStyle(21, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    });

    /// <summary>Seen from above, but for the wall at the back. Sunlight lies on it in stripes.</summary>
    static void DrawFloor(Land land) => land.Put(pen =>
    {
        pen.Mark(Shape.Box(-645, -365, 1290, 730, 0), marble);
        for (int row = 0; row < 7; row++)
            for (int column = 0; column < 14; column++)
                if ((row + column) % 2 == 0) pen.Mark(Shape.Box(-645 + column * 96, -Hall.WallFoot + row * 96, 96, 96, 2), Clear(Milk, 0.14f));
        for (int id = 1; id <= 3; id++) DrawCarpet(pen, Hall.Carpet(id));
        for (int id = 1; id <= 3; id++) DrawHem(pen, Hall.Carpet(id));
        pen.Mark(Shape.Box(-645, -365, 1290, 365 - Hall.WallFoot, 0), wall);
        for (int i = 0; i < 28; i++) pen.Mark(Shape.Box(-690 + i % 14 * 100 + i / 14 * 50, -354 + i / 14 * 74, 88, 62, 10), Clear(Light(wall), 0.16f));
        pen.Mark(Shape.Box(-645, -Hall.WallFoot - 14, 1290, 16, 0), Mix(wall, Clay, 0.5f));
        foreach (float x in new[] { -66f, 196, 444 })
        {
            pen.At(x, -262, 1.15f, () => Furniture.Opening(pen, wall, Sky));
            for (int stripe = 0; stripe < 4; stripe++)
            {
                float from = x - 40 + stripe * 24, to = from + 150 + stripe * 26;
                pen.Mark(Shape.Round(1, from, -Hall.WallFoot, from + 15, -Hall.WallFoot, to + 42, 365, to, 365), Glow(0.2f));
            }
        }
    }, (640, 360, 1));

    static void DrawCarpet(Pen pen, Area at)
    {
        pen.Mark(Shape.Box(at.Least.X, -at.Most.Y, at.Size.X, at.Size.Y, 0), carpet);
        Vector2 middle = at.Middle;
        pen.Stroke(Shape.Box(at.Least.X + 44, -at.Most.Y + 44, at.Size.X - 88, at.Size.Y - 88, 30), Clear(gold, 0.28f), 5);
        pen.Mark(Shape.Star(middle.X, -middle.Y, 60, 0.5f, 8, 0.1f), Clear(gold, 0.22f));
    }

    /// <summary>Full of the prints of those who march there.</summary>
    static void DrawHem(Pen pen, Area at)
    {
        const float Step = 44, Aside = 9;
        SKPath around = Shape.Box(at.Least.X, -at.Most.Y, at.Size.X, at.Size.Y, 4);
        pen.Stroke(around, Shade(hem), 58);
        pen.Stroke(around, hem, 50);
        void Prints(float x, float y, float length, float degrees) => pen.At(x, y, 1, () =>
        {
            for (int i = 0; (i + 1.5f) * Step < length; i++) pen.Draw(Badge.Paw, i % 2 == 0 ? Aside : -Aside, -(i + 1) * Step, 9, Clear(Brick, 0.45f));
        }, degrees);
        Prints(at.Least.X, -at.Least.Y, at.Size.Y, 0);
        Prints(at.Least.X, -at.Most.Y, at.Size.X, 90);
        // Where two carpets meet, one row is enough.
        if (at.Least.Y <= Hall.Low) Prints(at.Most.X, -at.Least.Y, at.Size.X, 270);
        if (at.Most.X >= Hall.Right) Prints(at.Most.X, -at.Most.Y, at.Size.Y, 180);
    }

    /// <summary>The treasury, as one sees it from its door.</summary>
    static void DrawTreasury(Land land)
    {
        land.StoneWall(wall);
        land.Slabs(470, marble);
        foreach (float x in new[] { 206f, 1074 })
            land.Put(pen => Furniture.Opening(pen, wall, Sky), (x, 286, 1.9f));
        foreach (float x in new[] { 206f, 1074 })
            for (int stripe = 0; stripe < 4; stripe++)
            {
                float from = x - 72 + stripe * 42, to = from - 200 + stripe * 18;
                land.Pen.Mark(Shape.Round(1, from, 402, from + 24, 402, to + 64, 730, to, 730), Glow(0.35f));
            }
        land.Put(pen => Furniture.Pillar(pen, Mix(marble, Milk, 0.2f), 560), (60, 560, 1.2f), (1220, 560, 1.2f));
        land.Grain(0.5f);
    }
}
