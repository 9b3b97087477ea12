/*
 * Paints the landscape of the journey and sets it up as scene objects. The pictures are kept in
 * static fields and shared by Build, which makes the moving land, and Still, which lays them into
 * one picture. In Build three layers are moved by RJ2_BackgroundScroller and stand still whenever
 * the journey does, while the city grows with the share of the way that the caller's function
 * reports. Water and Wave draw a river arm for a given half width and must keep matching edges,
 * since one goes in front of the other.
 */
namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>The land on the way: the river, the near bank on which Mary walks, and the city, which comes nearer.</summary>
static class Riverside
{
    /// <summary>Where feet stand, and where the bank meets the river.</summary>
    public const float Ground = -222, Bank = -110;

    /// <summary>So fast Mary runs, for each sixtieth of a second.</summary>
    public const float Pace = 8;

    /// <summary>
    /// Width is both the length of a strip and the distance after which a layer starts over, so the
    /// two can't drift apart.
    /// </summary>
    const float Width = 1280, FarHigh = 300, RiverHigh = 150, NearHigh = 264;

    /// <summary>
    /// These stand above the pictures because static fields are set in the order of the text, and
    /// the drawings read them.
    /// </summary>
    static readonly SKColor clear = Mix(Sky, Lake, 0.3f), deep = Mix(Lake, Denim, 0.25f), grass = Mix(Meadow, Olive, 0.2f), spring = Mix(Rose, Milk, 0.3f);

    static readonly Picture
        sky = Land.Wide(land =>
        {
            land.DaySky();
            land.Sun(600, 290, 84);
            land.Clouds(Milk, (300, 226, 0.7f), (790, 206, 0.6f), (1030, 232, 0.8f));
            land.Hill(Mix(Lilac, Sky, 0.45f), 300, 250, 290, 320, 290, 240, 290);
            land.Grain();
        }),
        far = Land.Strip(land =>
        {
            land.Hill(Mix(Mint, Meadow, 0.35f), 96, 120, 110, 82, 104, 124, 108);
            land.Put((pen, colour) => Growth.FruitTree(pen, colour, Milk), spring, (90, 150, 1.15f), (170, 156, 0.9f), (560, 160, 1.2f), (1010, 146, 1), (1230, 152, 1.1f));
            land.Put(Growth.Cypress, Cypress, (620, 156, 1), (940, 146, 0.9f));
            land.Put(pen => Buildings.House(pen, Linen, Brick), (330, 172, 1.5f));
            land.Put(pen => Buildings.House(pen, Mix(Linen, Rose, 0.3f), Coral), (800, 170, 1.3f));
            land.Hill(Mix(Meadow, Mint, 0.2f), 168, 174, 166, 172, 178, 170, 172);
            land.Grain(0.8f);
        }, Width, FarHigh),
        river = Land.Strip(land =>
        {
            land.Waves(14, 7, 128, Mix(clear, Milk, 0.2f));
            land.Waves(62, 8, 160, clear, shift: 50);
            land.Ripples(24, 140, Clear(Milk, 0.5f), count: 30);
            land.Grain(0.6f);
        }, Width, RiverHigh),
        near = Land.Strip(land =>
        {
            land.Hill(grass, 12, 18, 12, 8, 14, 18, 12);
            land.Pen.Mark(Shape.Box(-10, 88, Width + 20, 74, 0), Mix(Sand, Clay, 0.12f));
            land.Pen.Mark(Shape.Box(-10, 88, Width + 20, 12, 0), Mix(Sand, Linen, 0.5f));
            land.Stones(Mix(Sand, Clay, 0.3f), (120, 130, 1), (430, 146, 0.9f), (760, 124, 1.1f), (1090, 144, 0.9f));
            land.Put(Growth.Tuft, Mix(Olive, Meadow, 0.3f), (60, 78, 1), (340, 66, 0.9f), (690, 74, 1), (990, 70, 1), (210, 226, 1.5f), (620, 246, 1.7f), (1160, 224, 1.5f));
            // Flowers with y above 100 lie in front of the path, nearer to the eye, and are drawn
            // at 1.5 times the size: the one at (90, 226) is large, the one at (170, 60) is not.
            foreach (var (colour, x, y) in new[] { (Coral, 170f, 60f), (Milk, 520f, 70f), (Lilac, 860f, 64f), (Milk, 90f, 226f),
                (Coral, 420f, 232f), (Sun, 800f, 226f), (Lilac, 1010f, 240f), (Rose, 1250f, 236f) })
                land.Put(Growth.Flower, colour, (x, y, y > 100 ? 1.5f : 1));
            land.Grain(0.8f);
        }, Width, NearHigh),
        city = Pen.Draw(pen =>
        {
            SKColor wall = Mix(Linen, Sand, 0.4f);
            pen.Gradient(Shape.Svg($"M-300 70C-220 -20 -120 -60 0 -60C120 -60 220 -20 300 70Z"), -60, 70, Mix(Mint, Meadow, 0.4f), Mix(Mint, Meadow, 0.2f));
            // Painted from back to front: hill, houses, temple, wall, and the gate last, so that
            // each may cover the foot of what is behind it.
            foreach (var (x, y, size) in new[] { (-104f, -62f, 0.8f), (112f, -60f, 0.8f), (-46f, -86f, 0.8f), (58f, -84f, 0.85f) })
                pen.At(x, y, size, () => Buildings.TallHouse(pen, x < 0 ? wall : Mix(Linen, Rose, 0.3f), x < 0 ? Coral : Brick));
            pen.At(4, -92, 0.62f, () => Buildings.Temple(pen, Milk));
            pen.At(-170, -30, 0.8f, () => Buildings.Wall(pen, wall, 425));
            pen.At(0, -24, 0.8f, () => Buildings.Gate(pen, wall));
        }),
        glint = Pen.Draw(pen => pen.Mark(Shape.Svg($"M0 -15Q2 -2 15 0Q2 2 0 15Q-2 2 -15 0Q-2 -2 0 -15Z"), Milk));

    /// <summary>All of it in one picture, for pages and for places where nobody walks.</summary>
    public static readonly Picture Still = Pen.Draw(pen =>
    {
        sky.Draw(pen.Canvas);
        pen.At(250, -10, 0.8f, () => city.Draw(pen.Canvas));
        // The heights change sign because y runs downwards for the pen but upwards in the scene:
        // NearAt is -228, so the near bank is drawn at 228.
        pen.At(0, -FarAt, 1, () => far.Draw(pen.Canvas));
        pen.At(0, -RiverAt, 1, () => river.Draw(pen.Canvas));
        pen.At(0, -NearAt, 1, () => near.Draw(pen.Canvas));
    });

    /// <summary>
    /// Middle of the strip, found from its upper edge at 150: 150 - 300 / 2 = 0.
    /// </summary>
    static float FarAt => 150 - FarHigh / 2;

    /// <summary>
    /// The upper edge lies at 0 and the lower one at -150, which is below the top of the near
    /// strip, so no gap shows between river and bank.
    /// </summary>
    static float RiverAt => Bank + 110 - RiverHigh / 2;

    /// <summary>
    /// The strip begins 14 above Bank, at -96, leaving room for the uneven grass; its middle is at
    /// -228.
    /// </summary>
    static float NearAt => Bank + 14 - NearHigh / 2;

    /// <param name="done">How much of the way lies behind her, from 0 to 1.</param>
    public static SceneObject[] Build(Func<float> done)
    {
        // Belongs to this one Build and lives on in the function below, so a new scene begins with
        // the small city again.
        float seen = 0;
        var town = new Prop(city, at: (200, 4), order: -95);
        town.Add(new EachFrame(() =>
        {
            // done() jumps at each obstacle, so the city follows it gradually. Its scale goes from
            // 0.55 at the start to 1.15 at the end, with 0.85 halfway.
            seen = Smooth.Towards(seen, done(), Time.Delta * 0.1f);
            town.Scale = new Vector2(0.55f + 0.6f * seen);
        }));
        // The nearer a layer, the higher its order and its speed, which gives the land its depth.
        // The city lies between sky and far hills and doesn't scroll. At Pace the near bank runs 8
        // * 60 = 480 units a second.
        return
        [
            new Prop(sky, order: -100), town,
            Layer(far, FarAt, -90, 2), Layer(river, RiverAt, -88, 4.2f), Layer(near, NearAt, -80, Pace),
            new SceneObject("Sparkle", at: (0, -55), order: -78) { Particles.Sparkle(new Vector2(1280, 90), 7, glint) },
        ];
    }

    /// <summary>An arm of the river that crosses the way, so wide to each side of its middle.</summary>
    public static Picture Water(float half) => Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 })
            pen.Mark(Shape.Svg($"M{side * (half - 30)} {-Bank - 12}L{side * (half + 8)} 368H{side * (half + 44)}L{side * (half + 4)} {-Bank - 4}Z"), Mix(Mushroom, Sand, 0.4f));
        // Narrower at the top than below, as if seen from the near side: with a half of 200 the
        // edges are 172 from the middle above and 212 below.
        SKPath water = Shape.Svg($"M{-half + 28} {-Bank - 16}H{half - 28}L{half + 12} 368H{-half - 12}Z");
        pen.Gradient(water, -Bank, 368, clear, deep);
        // The remainder is taken before the sum, which scatters the glints without chance. With a
        // half of 200 the fourth starts at -200 + 40 + 291 % 250 = -119. The half must be above
        // 75, or there is no span to spread them over.
        for (int i = 0; i < 7; i++) pen.Mark(Shape.Box(-half + 40 + i * 97 % (2 * half - 150), 130 + i * 33, 70, 5, 3), Clear(Milk, 0.4f), water);
    });

    /// <summary>Its nearest wave, which hides what floats from below.</summary>
    public static Picture Wave(float half) => Pen.Draw(pen =>
    {
        float wide = half + 4;
        // Each T mirrors the control point before it, so the crest swings between 246 and 274
        // around 260. The lower corners are those of Water, so both pictures end alike.
        SKPath wave = Shape.Svg($"M{-wide} 262Q{-wide * 0.75f} 246 {-wide * 0.5f} 260T0 260T{wide * 0.5f} 260T{wide} 260L{half + 12} 368H{-half - 12}Z");
        pen.Gradient(wave, 250, 368, Mix(clear, deep, 0.5f), deep);
        // Repeats only the crest, not the closed outline, and starts 6 further in on each side.
        pen.Stroke(Shape.Svg($"M{-wide + 6} 262Q{-wide * 0.75f} 246 {-wide * 0.5f} 260T0 260T{wide * 0.5f} 260T{wide - 6} 260"), Clear(Milk, 0.7f), 6);
    });

    static SceneObject Layer(Picture strip, float y, int order, float speed)
    {
        // startPosition stays 0, so a layer at -1285 jumps by 1280 to -5 and keeps the 5 it had
        // run too far.
        var layer = new SceneObject("Layer", at: (0, y), order: order) { new RJ2_BackgroundScroller { endPosition = -Width, speed = speed } };
        // Two copies side by side: while the first leaves on the left the second fills its place,
        // and after the jump the picture looks the same.
        foreach (float x in new[] { 0, Width }) layer.Add(new Prop(strip, at: (x, 0)));
        return layer;
    }
}
