using SkiaSharp;

namespace Kelmo.Games.OBomPastor2;

/// <summary>The sheepfold at dawn: a wall of rough stones with thorns on top, its gate, and fog behind it.</summary>
static class Fold
{
    const float WallTop = 236, WallFoot = 384;

    static readonly SKColor stone = Mix(Mushroom, Silver, 0.5f);

    public static readonly Picture AtDawn = Land.Wide(land =>
    {
        land.Sky(Mix(Lilac, Sky, 0.4f), Mix(Rose, Milk, 0.35f), Mix(Apricot, Milk, 0.6f));
        land.Glow(980, 190, 150, Sun, 0.5f);
        land.Hill(Mix(Lilac, Milk, 0.45f), 150, 120, 160, 130, 168, 140);
        land.Put(Growth.Cypress, Mix(Cypress, Linen, 0.68f), (150, 230, 1.5f), (210, 236, 1.1f), (1130, 236, 1.6f));
        land.Put(Growth.OliveTree, Mix(Olive, Linen, 0.62f), (360, 244, 1.2f), (900, 244, 1.3f));
        DrawMist(land.Pen, 214);
        DrawWall(land.Pen);
        SKPath ground = land.Hill(Mix(Meadow, Olive, 0.45f), WallFoot, WallFoot - 6, WallFoot + 4, WallFoot - 4, WallFoot);
        land.Road(ground, 0.3f, 640, WallFoot, 130, 632, 470, 210, 664, 590, 360, 610, 760, 620);
        land.Grow(Mix(Olive, Meadow, 0.4f));
        land.Grain();
    });

    /// <summary>In front the figures are larger.</summary>
    public static float SizeAt(float y) => 1 - y * 0.0019f;

    /// <summary>Who stands further down hides who stands behind him.</summary>
    public static int OrderAt(float y) => (int)(-y / 4);

    /// <summary>They lie along the lower edge like cushions.</summary>
    public static SceneObject Sheep() => new("Sheep", order: 120)
    {
        Enumerable.Range(0, 6).Select(i => Lying(i * 232 - 580, 1.32f + i % 2 * 0.1f)),
    };

    static SceneObject Lying(float x, float size) => new("Sheep", at: Place.Bottom(6, x), scale: size)
    {
        (Animals.Sheep with { Does = Doing.Sleep }).View(), new Sway(1.2f, 2.6f),
    };

    static void DrawMist(Pen pen, float y)
    {
        for (int i = 0; i < 9; i++) pen.Mark(Shape.Oval(i * 170 - 40, y + i % 3 * 12, 190, 34), Clear(Milk, 0.55f));
    }

    static void DrawWall(Pen pen)
    {
        pen.Mark(Shape.Box(-20, WallTop + 8, 1320, WallFoot - WallTop, 10), Shade(stone));
        var luck = new Random(4);
        for (int row = 0; row < 5; row++)
            for (float x = -30 - row % 2 * 40; x < 1300;)
            {
                float width = 62 + luck.Next(46), y = WallTop + row * 31;
                SKPath rock = Shape.Blob(x + 5, y + 5, x + width / 2, y + luck.Next(4), x + width - 5, y + 5, x + width - 3, y + 24, x + width / 2, y + 29, x + 4, y + 25);
                pen.Mark(rock, Mix(stone, luck.Next(2) == 0 ? Linen : Lilac, 0.18f + luck.Next(4) * 0.07f));
                pen.Stroke(Shape.Curve(x + 12, y + 8, x + width / 2, y + 4, x + width - 18, y + 8), Clear(Milk, 0.4f), 4);
                x += width;
            }
        DrawThorns(pen);
        pen.At(640, WallFoot + 6, 1, () => DrawGate(pen));
    }

    /// <summary>Branches of a wild rose, with leaves and flowers: without them it would be barbed wire.</summary>
    static void DrawThorns(Pen pen)
    {
        SKColor twig = Mix(Clay, Plum, 0.35f), leaf = Mix(Olive, Linen, 0.25f);
        for (int i = -1; i < 16; i++)
        {
            float x = i * 84, y = WallTop - 2;
            foreach (int way in new[] { -1, 1 }) pen.Stroke(Shape.Curve(x, y + way * 9, x + 28, y - way * 13, x + 56, y - way * 13, x + 84, y + way * 9), twig, 5);
            foreach (var (dx, dy, turn) in new[] { (12f, -12f, -50f), (30f, 12f, 150f), (44f, -17f, 10f), (62f, -12f, 55f), (72f, 12f, 200f) })
                pen.At(x + dx, y + dy, 1, () => pen.Mark(Shape.Svg($"M0 8C-13 0 -10 -15 0 -22C10 -15 13 0 0 8Z"), i % 2 == 0 ? leaf : Mix(leaf, Cypress, 0.25f)), turn);
            foreach (float dx in new[] { 22f, 54f }) pen.Mark(Shape.Round(1, x + dx - 5, y - 10, x + dx + 2, y - 28, x + dx + 5, y - 10), twig);
            if (i % 2 == 0) DrawRose(pen, x + 84, y - 8);
        }
    }

    static void DrawRose(Pen pen, float x, float y)
    {
        for (int petal = 0; petal < 5; petal++) pen.At(x, y, 1, () => pen.Mark(Shape.Oval(0, -10, 9, 10), Mix(Rose, Milk, 0.25f)), petal * 72);
        pen.Mark(Shape.Oval(x, y, 6, 6), Sun);
    }

    static void DrawGate(Pen pen)
    {
        SKColor wood = Mix(Clay, Linen, 0.25f);
        pen.Mark(Shape.Box(-86, -176, 172, 178, 8), Mix(Meadow, Milk, 0.55f));
        foreach (float y in new[] { -128f, -52f }) pen.Mark(Shape.Box(-84, y, 168, 18, 5), Mix(wood, Shade(wood), 0.5f));
        for (int i = 0; i < 5; i++) pen.Mark(Shape.Round(6, i * 34 - 80, -150, i * 34 - 68, -164, i * 34 - 56, -150, i * 34 - 56, -4, i * 34 - 80, -4), wood);
        foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Box(side * 98 - 15, -196, 30, 200, 10), Mix(wood, Chestnut, 0.35f));
    }
}
