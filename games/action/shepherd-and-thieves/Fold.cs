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
        Lying(-555, 1.9f), Lying(-268, 1.6f), Lying(20, 1.5f), Lying(300, 1.6f), Lying(580, 1.9f),
    };

    static SceneObject Lying(float x, float size) => new("Sheep", at: Place.Bottom(-44, x), scale: size)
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

    static void DrawThorns(Pen pen)
    {
        SKColor twig = Mix(Chestnut, Plum, 0.4f);
        for (int strand = 0; strand < 2; strand++)
            for (float x = -30; x < 1300; x += 64)
            {
                float y = WallTop - 4 - strand * 12, from = x + strand * 30;
                pen.Stroke(Shape.Curve(from, y + 6, from + 32, y - 14, from + 68, y + 6), twig, 6);
                foreach (var (dx, dy, lean) in new[] { (14f, -7f, -5f), (34f, -13f, 3f), (54f, -6f, 7f) })
                    pen.Mark(Shape.Round(1, from + dx - 5, y + dy + 2, from + dx + lean, y + dy - 15, from + dx + 5, y + dy + 2), twig);
            }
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
