namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>The barn, with the mown field in its door and sunbeams between the boards. In Joseph's week it stands in Egypt.</summary>
static class Barn
{
    public const float Floor = -92, Belt = -262, BesideDoor = 425;

    const int WeekOfJoseph = 34;

    static readonly Picture
        home = Indoors.Barn(Scenery.WheatField), homeAtDusk = Indoors.Barn(Scenery.WheatField.In(Daylight.Evening)).In(Daylight.Evening),
        egypt = Indoors.Barn(Pyramids(Scenery.Egypt)), egyptAtDusk = Indoors.Barn(Pyramids(Scenery.Egypt.In(Daylight.Evening))).In(Daylight.Evening);

    static readonly Figure farmer = Cast.Farmer with { InRight = pen => pen.At(2, 44, 0.72f, () => Things.Wheat(pen), 8) };

    public static readonly AudioClip Music = Sounds.Music("happy-walk", new Dress(Shift: 3, Pace: 1.12, Lead: "clarinet"));

    public static bool IsInEgypt => (int)AppController.SELECTED_WEEK == WeekOfJoseph;

    /// <summary>Whose harvest it is.</summary>
    public static Figure Owner => IsInEgypt ? Cast.JosephInEgypt : farmer;

    public static SceneObject Room(bool atDusk = false) => new("Barn")
    {
        new Prop(IsInEgypt ? atDusk ? egyptAtDusk : egypt : atDusk ? homeAtDusk : home),
        new Prop(Pictures.Floor, at: (0, Floor + 34)),
        new SceneObject("Beam", at: (-250, -250)) { new Beam() },
        new SceneObject("Beam", at: (270, -250)) { new Beam() },
    };

    /// <summary>A beam along the lower edge, on which mice run to and fro.</summary>
    public static SceneObject Front() => new("Front")
    {
        new Prop(Pictures.Beam, at: (0, -345)),
        Mouse(-330, 0.5f), Mouse(280, 0.4f),
    };

    /// <summary>The part of the land with the large ones, which the door would leave out.</summary>
    static Picture Pyramids(Picture land) => Pen.Draw(pen => land.Draw(pen.Canvas), frame: SkiaSharp.SKRect.Create(land.Bounds.Left + 40, land.Bounds.Top + 130, 500, 590));

    static SceneObject Mouse(float x, float haste) => new("Mouse", at: (x, -330), scale: 1.15f) { new AnimalView(Animals.Mouse), new Swing { Horizontal = 280, Frequency = haste } };
}
