/*
 * Paints the bay once into static pictures and wraps the near views, the water and a palm in scene
 * objects that move. Draw makes the wide view and DrawClose the near view of one ground; both
 * paint from back to front, so later calls cover earlier ones. Close, Surf and Palm take functions
 * for threat, heave and wind, and so follow values that change during play.
 */
namespace Kelmo.Games.DoisFundamentos;

/// <summary>A bay with sand on the left and rock on the right, before the storm, in it, and washed clean.</summary>
static class Bay
{
    /// <summary>Where people and houses stand.</summary>
    public const float Ground = -225;

    public const float SandX = -352, RockX = 352;

    /// <summary>
    /// Static fields are set in the order they are written, so Black has to follow Fine. It is made
    /// from the fine picture and therefore has no rainbow.
    /// </summary>
    public static readonly Picture
        Fine = Land.Wide(land => Draw(land, isClean: false)), Clean = Land.Wide(land => Draw(land, isClean: true)),
        Black = Fine.In(Daylight.Storm);

    /// <summary>From close by, the ground on which the child builds. A fine day turns dark as the storm comes nearer.</summary>
    public static SceneObject Close(bool isSand, Func<float> threat)
    {
        Picture land = isSand ? CloseSand : CloseRock;
        // The share of the storm picture ends at 0.8, when threat is 1, so the land is never
        // wholly dark. DF1_UIController turns the object on when the building site opens.
        return new SceneObject(isSand ? "Sand spit" : "Cliff", active: false) { new Fading(() => threat() * 0.8f, land, land.In(Daylight.Storm)) };
    }

    static readonly Picture CloseSand = Land.Wide(land => DrawClose(land, isSand: true)), CloseRock = Land.Wide(land => DrawClose(land, isSand: false));

    public static SceneObject Surf(Func<float> heave) => new("Surf", order: 6) { new Water(heave, horizon: -290) };

    /// <summary>It bends before the wind.</summary>
    public static SceneObject Palm(Func<float> wind, float x = 0, float size = 0.82f)
    {
        var palm = new Prop(Pictures.Palm, at: (x, Ground + 12), scale: size, name: "Palm");
        float time = 0;
        palm.Add(new EachFrame(() =>
        {
            // Adding up the scaled time keeps the swing smooth when the wind changes; multiplying
            // the whole time by the wind would make the palm jump. Wind 1 runs it 3.5 times as
            // fast as none.
            time += Time.Delta * (1 + 2.5f * wind());
            // Without wind the angle swings between -1.5 and -4.5, at wind 1 between -17.5 and
            // -28.5.
            palm.Angle = -(3 + 20 * wind()) - (1.5f + 4 * wind()) * MathF.Sin(time * 1.6f);
        }));
        return palm;
    }

    static void Draw(Land land, bool isClean)
    {
        land.DaySky();
        land.Sun(640, 150, 56);
        if (isClean) land.Rainbow(640, 500, 440);
        land.Clouds(Milk, (330, 120, 0.7f), (960, 150, 0.8f));
        land.Hill(Mix(Lilac, Sky, 0.3f), 396, 372, 380, 404, 420, 416, 390, 352, 340);
        land.Water(400, Mix(Sky, Milk, 0.3f), Mix(Sky, Lake, 0.5f), Lake);
        land.Beach(Sand, 520, 528, 536, 546, 566, 640, 760, 780, 790);
        land.Stones(Mix(Sand, Linen, 0.5f), (60, 640, 1), (430, 650, 0.9f));
        DrawRock(land.Pen);
        land.Grain();
    }

    /// <summary>The other ground lies beyond the water.</summary>
    static void DrawClose(Land land, bool isSand)
    {
        Pen pen = land.Pen;
        land.DaySky();
        land.Sun(250, 130, 52);
        land.Clouds(Milk, (470, 90, 0.8f), (1010, 150, 1));
        land.Hill(Mix(Lilac, Sky, 0.35f), 420, 404, 396, 410, 420, 400, 380);
        land.Water(416, Mix(Sky, Milk, 0.3f), Mix(Sky, Lake, 0.45f), Lake);
        if (isSand)
        {
            // The far rock is the one of the wide view, made smaller: its right end at x 1300
            // lands at 1300 * 0.8 - 560 = 480.
            pen.At(-560, -116, 0.8f, () => DrawRock(pen));
            pen.Gradient(Shape.Svg($"M-20 700C120 600 330 588 560 586S900 590 960 640Q1000 690 900 740H-20Z"), 580, 720, Mix(Sand, Sun, 0.2f), Mix(Sand, Clay, 0.25f));
            foreach (var (x, y) in new[] { (160f, 668f), (420, 640), (640, 664), (800, 634) }) pen.Mark(Shape.Oval(x, y, 16, 6), Clear(Clay, 0.5f));
            pen.At(240, 652, 0.7f, () => Animals.Crab.Draw(pen));
        }
        else
        {
            pen.Mark(Shape.Svg($"M-20 470Q60 436 170 470Z"), Sand);
            SKColor stone = Mix(Heather, Lilac, 0.45f);
            SKPath rock = Shape.Round(20, -20, 606, 120, 588, 560, 580, 900, 588, 966, 640, 940, 760, -20, 760);
            pen.Gradient(rock, 570, 730, Mix(stone, Linen, 0.45f), stone, Shade(stone));
            foreach (float x in new[] { 180f, 420, 700, 860 }) pen.Stroke(Shape.Svg($"M{x} 620L{x + 18} 660L{x + 4} 730"), Clear(Shade(stone), 0.8f), 6, rock);
            land.Put(Growth.Tuft, Meadow, (90, 604, 1), (880, 600, 0.9f));
        }
        land.Grain();
    }

    /// <summary>
    /// Draw uses it at full size and DrawClose smaller, so a change here shows in both views.
    /// </summary>
    static void DrawRock(Pen pen)
    {
        SKColor stone = Mix(Heather, Lilac, 0.45f);
        SKPath rock = Shape.Round(20, 668, 740, 690, 640, 724, 590, 800, 566, 1000, 558, 1300, 548, 1300, 740);
        pen.Gradient(rock, 550, 730, Mix(stone, Linen, 0.35f), stone, Shade(stone));
        // At the right end the light top reaches up to y 540 but the outline only to 548; Inside
        // cuts off what sticks out.
        pen.Inside(rock, () =>
        {
            pen.Mark(Shape.Round(12, 700, 600, 810, 560, 1300, 540, 1300, 596, 1010, 604, 830, 612), Mix(stone, Linen, 0.55f));
            foreach (float x in new[] { 770f, 930, 1110, 1230 }) pen.Stroke(Shape.Svg($"M{x} 628L{x + 18} 664L{x + 4} 730"), Clear(Shade(stone), 0.8f), 6);
        });
    }
}
