namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>
/// How the game ends: the mother sits on the throne with her baby, the king on the lowest step beside her, and the other woman
/// stands there too. Or a monkey sits there.
/// </summary>
static class LastPicture
{
    /// <summary>How near one stands to the throne, and how high it is there.</summary>
    const float Near = 1.56f, Step = -160;

    static readonly Gesture rocks = Gesture.Sit with
    {
        EmptyHands = false,
        Mood = Mood.Happy,
        PoseAt = (t, _) => Pose.Sit with { Left = Pose.Cradle.Left, Right = Pose.Cradle.Right, Tilt = 4, Bob = Pose.Sit.Bob + MathF.Round(3 * MathF.Sin(t * MathF.Tau)) / 2 },
    };

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Near", at: (0, Step - ThroneRoom.Dais * Near), scale: Near) { ThroneRoom.Build(throneSize: 1.04f) },
        new Person(Cast.RealMother with { Mood = Mood.Happy }, at: (0, Step + 54), scale: 1.25f, rocks),
        new Person(Cast.Solomon with { InRight = null, Mood = Mood.Happy }, at: (-190, -318), scale: 1.5f, Gesture.Sit, facesLeft: false),
        new Person(Cast.OtherWoman with { Mood = Mood.Calm }, at: (215, -318), scale: 1.4f),
        Guest('B', -430), Guest('d', 400),
        ThroneRoom.Curtains());

    /// <summary>What comes after the tower: two women, one baby.</summary>
    public static SceneWindow TwoWomen() => EndPanel.Window(
        new Prop(ThroneRoom.Wall), new Person(Cast.RealMother, at: (-150, -92), scale: 0.86f),
        new Person(Cast.Solomon with { InRight = null }, at: (0, -92), scale: 0.86f, Gesture.Think),
        new Person(Cast.OtherWoman, at: (150, -92), scale: 0.86f, Gesture.Point));

    /// <summary>What happens while the king thinks: for the panel of a lost game.</summary>
    public static SceneObject[] MonkeyOnThrone() =>
    [
        new Prop(ThroneRoom.Wall),
        new Prop(throne, at: (60, Why.Ground), scale: 0.98f),
        new SceneObject("Monkey", at: (52, -32), scale: 0.9f)
        {
            new Image(Pictures.Animals['B'].Standing), new Prop(Pictures.Crown, at: (32, 62), scale: 0.95f),
        },
        new Person(Cast.Solomon with { InRight = null }, at: (210, Why.Ground), scale: 0.95f, Gesture.Think),
    ];

    static readonly Picture throne = Pen.Draw(Things.Throne);

    static SceneObject Guest(char sign, float x)
    {
        Animal kind = Pictures.Animals[sign];
        return new("Guest", at: (x, -310), scale: Pictures.SizeOf(kind, 190, 260)) { new AnimalView(kind) { FacesLeft = x > 0 } };
    }
}
