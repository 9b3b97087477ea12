namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>The yard beside the field. In Joseph's week it lies in Egypt.</summary>
static class Yard
{
    /// <summary>The feet of basket and oven, and of what rides on the belt.</summary>
    public const float Floor = -138, Belt = -318;

    const int WeekOfJoseph = 34;

    static readonly Figure farmer = Cast.Farmer with { InRight = pen => pen.At(2, 44, 0.72f, () => Things.Wheat(pen), 8) };

    public static readonly AudioClip Music = Sounds.Music("happy-walk", new Dress(Shift: 3, Pace: 1.12, Lead: "clarinet"));

    static bool IsInEgypt => (int)AppController.SELECTED_WEEK == WeekOfJoseph;

    /// <summary>Whose harvest it is.</summary>
    public static Figure Owner => IsInEgypt ? Cast.JosephInEgypt : farmer;

    /// <summary>Grass lies before the field, so that the wheat is seen.</summary>
    public static SceneObject Land(bool isEvening = false)
    {
        Picture land = IsInEgypt ? Scenery.Egypt : Scenery.WheatField;
        return new("Land") { new Prop(isEvening ? land.In(Daylight.Evening) : land), new Prop(isEvening ? grassAtDusk : grass) };
    }

    static readonly Picture grass = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Svg($"M-660 66Q-300 30 40 56T660 44V380H-660Z"), 40, 360, Mix(Meadow, Straw, 0.3f), Mix(Meadow, Mint, 0.2f));
        foreach (var (x, y, colour) in new[] { (-590f, 190f, Sun), (-170f, 250f, Milk), (60f, 120f, Rose), (160f, 270f, Sun), (-130f, 96f, Milk), (610f, 230f, Rose) })
            pen.At(x, y, 0.36f, () => Things.Flower(pen, colour));
    }), grassAtDusk = grass.In(Daylight.Evening);
}
