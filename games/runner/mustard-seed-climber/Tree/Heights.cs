namespace Kelmo.Games.GraoMostarda1;

/// <summary>
/// What is seen around the tree on the way up: the evening over the land, the dusk over the clouds, the night. And the farm that stays
/// behind.
/// </summary>
static class Heights
{
    public static readonly Picture
        Day = Land.Wide(land =>
        {
            land.DaySky();
            land.Clouds(Milk, (150, 130, 1), (1080, 190, 1.1f));
            land.Hill(Mix(Lilac, Sky, 0.4f), 450, 420, 460, 430, 446, 410);
            land.Hill(Mix(Meadow, Mint, 0.35f), 530, 510, 540, 520, 536);
            land.Grain();
        }),
        /// <summary>So large that whoever climbs stands out before it.</summary>
        LowSun = Disc(Sun, Mix(Sun, Milk, 0.45f)), HighMoon = Disc(Milk, Mix(Milk, Lilac, 0.2f)),
        Evening = Land.Wide(land =>
        {
            land.Sky(Mix(Denim, Lilac, 0.35f), Mix(Lilac, Rose, 0.5f), Rose, Apricot);
            land.Hill(Mix(Lilac, Plum, 0.25f), 450, 420, 460, 430, 446, 410);
            land.Hill(Mix(Olive, Plum, 0.4f), 530, 510, 540, 520, 536);
            land.Grain();
        }),
        Dusk = Land.Wide(land =>
        {
            land.Sky(Night, Mix(Night, Plum, 0.55f), Plum, Mix(Plum, Coral, 0.6f));
            land.Stars(24, 240, pattern: 4);
            land.Clouds(Clear(Mix(Rose, Plum, 0.4f), 0.8f), (90, 650, 2.2f), (420, 700, 2.4f), (800, 690, 2.3f), (1180, 640, 2.2f));
            land.Grain();
        }),
        Starlight = Land.Wide(land =>
        {
            Midnight(land);
            land.Clouds(Clear(Mix(Denim, Night, 0.4f), 0.8f), (60, 690, 2.2f), (430, 730, 2.4f), (830, 720, 2.3f), (1200, 690, 2.2f));
            land.Grain();
        }),
        Farm = Pen.Draw(DrawFarm),
        Cloud = Pen.Draw(pen => Land.Cloud(pen, Clear(Mix(Rose, Milk, 0.3f), 0.75f)));

    static Picture Disc(SKColor glow, SKColor disc) => Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 460, glow);
        pen.Mark(Shape.Oval(0, 0, 262, 262), Clear(disc, 0.9f));
    });

    /// <summary>The sky of the last picture too, which comes down over this one.</summary>
    public static void Midnight(Land land)
    {
        land.Sky(Mix(Night, Cocoa, 0.35f), Night, Mix(Night, Denim, 0.35f), Mix(Denim, Plum, 0.5f));
        land.Stars(70, 520, pattern: 2);
    }

    /// <summary>A round piece of land, seen from above: house, fields and the farmer's lamp.</summary>
    static void DrawFarm(Pen pen)
    {
        SKPath land = Shape.Oval(0, 0, 420, 190);
        pen.Mark(Shape.Oval(0, 10, 460, 214), Clear(Mix(Apricot, Rose, 0.4f), 0.35f));
        pen.Mark(land, Mix(Meadow, Olive, 0.4f));
        pen.Inside(land, () =>
        {
            pen.Mark(Shape.Svg($"M-420 -20L-120 -60L-60 40L-420 120Z"), Mix(Sun, Straw, 0.5f));
            for (int i = 0; i < 6; i++) pen.Stroke(Shape.Svg($"M-420 {i * 24 - 8}L{-112 + i * 9} {i * 17 - 50}"), Mix(Straw, Clay, 0.3f), 5);
            pen.Mark(Shape.Svg($"M90 40L400 -10L420 110L130 180Z"), Mix(Clay, Sand, 0.35f));
            for (int i = 0; i < 6; i++) pen.Stroke(Shape.Svg($"M{100 + i * 6} {60 + i * 22}L420 {8 + i * 20}"), Mix(Clay, Chestnut, 0.4f), 5);
            pen.Stroke(Shape.Curve(-60, 200, 0, 100, -10, 20, 60, -60, 40, -180), Mix(Sand, Linen, 0.4f), 26);
        });
        foreach (var (x, y, size) in new[] { (-250f, -80f, 0.9f), (-190, -100, 0.8f), (230, -70, 0.9f), (290, -50, 1), (-90, 120, 1) })
            pen.At(x, y, size, () => Growth.Tree(pen, Cypress));
        pen.At(60, 20, 1.7f, () => Buildings.House(pen, Linen, Brick, lit: true));
    }
}
