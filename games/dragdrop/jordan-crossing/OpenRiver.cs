/*
 * Paints the whole background once, when the class is first used, and each OpenRiver shows that
 * same still picture. The painting goes from back to front, sky, sun, hill, ground, water and
 * stones, so a step that is moved up can be covered by a later one.
 */
namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>The river stands open: its water is piled up on both sides, and the morning sun shines on the dry ground between.</summary>
sealed class OpenRiver : SceneObject
{
    const float Shore = 452;

    static readonly Picture look = Land.Wide(land =>
    {
        Pen pen = land.Pen;
        land.Sky(Mix(Sky, Milk, 0.2f), Mix(Sun, Milk, 0.45f), Mix(Apricot, Sun, 0.4f));
        land.Rays(640, 250, 900, 0, 360, 18, Mix(Sun, Milk, 0.5f));
        land.Sun(640, 250, 86, Mix(Sun, Milk, 0.55f));
        land.Hill(Mix(Apricot, Rose, 0.35f), 420, 402, 416, 396, 414, 404, 420);
        // The edge of the ground is at 496 on both sides and rises to 444 in the middle, as y
        // grows downwards.
        pen.Gradient(Shape.Svg($"M-10 {Shore + 44}Q640 {Shore - 60} 1290 {Shore + 44}V730H-10Z"), Shore - 40, 720, Mix(Sand, Sun, 0.25f), Mix(Sand, Clay, 0.3f));
        foreach (int side in new[] { -1, 1 })
        {
            // Mirrors a distance from the middle: 270 becomes 370 on the left and 910 on the
            // right.
            float X(float x) => 640 + side * x;
            SKPath water = Shape.Svg($"M{X(270)} -10C{X(240)} 120 {X(290)} 260 {X(262)} {Shore - 16}L{X(660)} {Shore + 46}V-10Z");
            pen.Gradient(water, 0, Shore, Mix(Sky, Lake, 0.35f), Mix(Lake, Denim, 0.2f), Mix(Lake, Denim, 0.6f));
            for (int i = 0; i < 6; i++) pen.Stroke(Shape.Curve(X(330 + i * 58), 60 + i % 3 * 50, X(342 + i * 58), 150 + i % 3 * 50, X(326 + i * 58), 230 + i % 3 * 60), Clear(Milk, 0.2f), 9, water);
            // The foam runs down the inner edge from -4 to 16 * 27 - 4 = 428, just above the foot
            // of the water at 436.
            for (int i = 0; i < 17; i++)
            {
                float x = 262 + 12 * MathF.Sin(i * 0.9f), y = i * 27 - 4;
                pen.Mark(Shape.Oval(X(x + 12), y + 8, 27, 24), Clear(Mix(Sky, Milk, 0.45f), 0.9f));
                pen.Mark(Shape.Oval(X(x), y, 23, 21), Mix(Milk, Sky, 0.06f));
            }
        }
        land.Stones(Mix(Sand, Clay, 0.35f), (130, 700, 1), (660, 470, 0.7f), (1180, 706, 1.1f));
        land.Grain(0.5f);
    });

    public OpenRiver() : base("River", order: -10) => Add(new Prop(look));
}
