namespace Kelmo.Games.SnakeHit;

/// <summary>Both places, seen from close to the ground.</summary>
static class Lands
{
    public static readonly Picture Eden = Land.Wide(DrawEden), Malta = Land.Wide(DrawMalta);

    public static readonly Picture Glow = Pen.Draw(pen =>
    {
        foreach (var (radius, strength) in new[] { (250f, 0.1f), (190f, 0.12f), (130f, 0.16f), (80f, 0.2f) }) pen.Mark(Shape.Oval(0, -40, radius, radius * 0.8f), Clear(Apricot, strength));
    });

    static void DrawEden(Land land)
    {
        land.Sky(Mix(Mint, Sky, 0.35f), Mix(Mint, Milk, 0.35f), Mix(Mint, Sun, 0.25f));
        land.Rays(640, -60, 520, 20, 160, 9);
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.6f), (60, 300, 1.8f), (190, 290, 1.5f), (320, 300, 1.7f), (960, 300, 1.7f), (1090, 290, 1.5f), (1220, 300, 1.8f));
        land.Hill(Mix(Meadow, Mint, 0.35f), 284, 276, 284, 290, 284, 276, 284);
        SKPath tree = Shape.Svg($"M450 -10C474 110 456 196 380 240C290 288 130 284 -20 300V380C150 356 300 362 420 344C520 330 570 344 640 356C710 344 760 330 860 344C980 362 1130 356 1300 380V300C1150 284 990 288 900 240C824 196 806 110 830 -10Z");
        SKColor bark = Mix(Mix(Chestnut, Clay, 0.45f), Olive, 0.22f), groove = Mix(bark, Cocoa, 0.25f);
        land.Pen.Gradient(tree, -10, 380, Mix(bark, Cocoa, 0.12f), Mix(bark, Sand, 0.22f));
        foreach (float side in new[] { -1f, 1f })
            foreach (var (top, foot, low) in new[] { (30f, 60f, 330f), (84f, 190f, 322f), (140f, 400f, 322f) })
                land.Pen.Stroke(Shape.Curve(640 + side * top, -10, 640 + side * top, 130, 640 + side * (top + foot) / 2, 250, 640 + side * foot, low), groove, 7, tree);
        SKPath earth = land.Hill(Mix(Mix(Olive, Meadow, 0.35f), Sand, 0.25f), 356, 344, 350, 360, 350, 344, 356);
        foreach (var (x, y, wide) in new[] { (150f, 420f, 100f), (470f, 468f, 130f), (830f, 430f, 110f), (1140f, 500f, 140f), (250f, 610f, 150f), (700f, 640f, 170f), (1020f, 660f, 120f) })
            land.Pen.Mark(Shape.Oval(x, y, wide, wide * 0.2f), Clear(Sun, 0.22f), earth);
        foreach (var (x, y, wide) in new[] { (560f, 100f, 30f), (700f, 170f, 38f), (610f, 240f, 26f), (330f, 300f, 34f), (960f, 300f, 40f) }) land.Pen.Mark(Shape.Oval(x, y, wide, wide * 0.6f), Clear(Sun, 0.3f), tree);
        land.Put(Growth.Tuft, Mix(Olive, Cypress, 0.3f), (80, 470, 1.2f), (360, 400, 0.9f), (640, 420, 1), (930, 470, 1.2f), (1230, 440, 1.1f), (480, 560, 1.4f), (800, 570, 1.4f), (180, 560, 1.3f), (1110, 590, 1.5f));
        land.Put(Growth.Flower, Milk, (300, 470, 1), (990, 400, 0.9f), (60, 590, 1.2f), (1190, 540, 1.1f));
        land.Grain();
    }

    static void DrawMalta(Land land)
    {
        land.NightSky();
        land.Stars(36, 170, pattern: 6);
        land.Moon(1090, 110, 40);
        land.InLight(Mix(Denim, Mushroom, 0.5f), 0.6f, () =>
        {
            land.Hill(Mix(Lilac, Denim, 0.4f), 240, 190, 216, 236, 250, 250, 250);
            land.Water(236, Mix(Lake, Denim, 0.4f), Mix(Lake, Sky, 0.3f));
            land.Ripples(246, 320, Clear(Milk, 0.4f));
            land.Hill(Mix(Sand, Clay, 0.2f), 330, 316, 322, 334, 322, 314, 326);
            land.Hill(Mix(Sand, Clay, 0.32f), 470, 456, 470, 480, 470, 456, 466);
            land.Stones(Mix(Mushroom, Sand, 0.4f), (80, 420, 1), (350, 430, 0.8f), (930, 440, 0.9f), (1200, 420, 1.1f), (490, 600, 1.2f), (790, 610, 1.1f));
        });
        land.Grain(0.5f);
    }
}
