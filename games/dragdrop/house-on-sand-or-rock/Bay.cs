using SkiaSharp;

namespace Kelmo.Games.DoisFundamentos;

/// <summary>A bay with sand on the left and rock on the right, before the storm, in it, and washed clean.</summary>
static class Bay
{
    /// <summary>Where people and houses stand.</summary>
    public const float Ground = -225;

    public const float SandX = -352, RockX = 352;

    public static readonly Picture
        Sultry = Land.Wide(land => Draw(land, isClean: false)), Clean = Land.Wide(land => Draw(land, isClean: true)),
        Black = Sultry.In(Daylight.Storm);

    /// <summary>The sky turns from yellow to black as the storm comes nearer, and the waves rise in front.</summary>
    public static SceneObject Place(Func<float> threat) => new("Bay") { new Fading(threat, Sultry, Black) };

    public static SceneObject Surf(Func<float> heave, Daylight hour = Daylight.Noon) => new("Surf", order: 6) { new Water(heave, horizon: -290, hour: hour) };

    /// <summary>It bends before the wind.</summary>
    public static SceneObject Palm(Func<float> wind, float x = 0, float size = 0.82f)
    {
        var palm = new Prop(Pictures.Palm, at: (x, Ground + 12), scale: size, name: "Palm");
        float time = 0;
        palm.Add(new EachFrame(() =>
        {
            time += Time.Delta * (1 + 2.5f * wind());
            palm.Angle = -(3 + 20 * wind()) - (1.5f + 4 * wind()) * MathF.Sin(time * 1.6f);
        }));
        return palm;
    }

    static void Draw(Land land, bool isClean)
    {
        if (isClean)
        {
            land.DaySky();
            land.Sun(640, 150, 56);
            land.Rainbow(640, 500, 440);
            land.Clouds(Milk, (330, 120, 0.7f), (960, 150, 0.8f));
        }
        else
        {
            land.Sky(Mix(Plum, Apricot, 0.35f), Mix(Coral, Apricot, 0.5f), Mix(Sun, Apricot, 0.35f), Mix(Sun, Milk, 0.45f));
            land.Clouds(Mix(Mix(Plum, Coral, 0.45f), Linen, 0.15f), (180, 120, 1.5f), (560, 90, 1.3f), (900, 140, 1.6f), (1200, 80, 1.2f));
        }
        land.Hill(isClean ? Mix(Lilac, Sky, 0.3f) : Mix(Lilac, Coral, 0.35f), 396, 372, 380, 404, 420, 416, 390, 352, 340);
        land.Water(400, isClean ? Mix(Sky, Milk, 0.3f) : Mix(Lake, Linen, 0.6f), isClean ? Mix(Sky, Lake, 0.5f) : Mix(Lake, Sky, 0.4f), Lake);
        land.Beach(Sand, 520, 528, 536, 546, 566, 640, 760, 780, 790);
        land.Stones(Mix(Sand, Linen, 0.5f), (60, 640, 1), (430, 650, 0.9f));
        DrawRock(land.Pen);
        land.Grain();
    }

    static void DrawRock(Pen pen)
    {
        SKColor stone = Mix(Heather, Lilac, 0.45f);
        SKPath rock = Shape.Round(20, 668, 740, 690, 640, 724, 590, 800, 566, 1000, 558, 1300, 548, 1300, 740);
        pen.Gradient(rock, 550, 730, Mix(stone, Linen, 0.35f), stone, Shade(stone));
        pen.Inside(rock, () =>
        {
            pen.Mark(Shape.Round(12, 700, 600, 810, 560, 1300, 540, 1300, 596, 1010, 604, 830, 612), Mix(stone, Linen, 0.55f));
            foreach (float x in new[] { 770f, 930, 1110, 1230 }) pen.Stroke(Shape.Svg($"M{x} 628L{x + 18} 664L{x + 4} 730"), Clear(Shade(stone), 0.8f), 6);
        });
    }
}
