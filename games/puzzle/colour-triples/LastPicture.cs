namespace Kelmo.Games.SauloJesus2;

/// <summary>How the game ends: Ananias holds the lantern before Saul's face, and he blinks: he sees colours! Or the lantern smokes.</summary>
static class LastPicture
{
    const float Ground = -330;

    static readonly Figure saul = Cast.Paul with { InRight = null, Mood = Mood.Surprised, Stance = Pose.Stand };

    static readonly Figure greenNose = Pictures.LampMaker with { Mood = Mood.Sad, OnHead = pen => pen.Mark(Shape.Oval(0, 8, 9, 8), Meadow) };

    public static void Build(Scene scene) => scene.Add(
        new Street().InAllColours(),
        new Person(Pictures.Ananias, at: (-190, Ground), scale: 2.1f),
        new Person(saul, at: (170, Ground), scale: 2.1f),
        Cheek(SignedColour.Red, 122, -62), Cheek(SignedColour.Yellow, 170, 20), Cheek(SignedColour.Blue, 216, -66),
        new Prop(Pictures.HangingLamp(SignedColour.Green), at: (-610, 60), scale: 1.7f) { new Sway(2, 3.4f) }, new Prop(Pictures.HangingLamp(SignedColour.Yellow), at: (600, 110), scale: 1.7f) { new Sway(2, 2.9f) });

    public static void BeforeParty(Scene scene)
    {
        Build(scene);
        scene.Add(new Canvas { TopRow.Home(), new SceneObject("On", WayOn.Corner) { new PopIn(2.5f), new WayOn(new ESJ2_StartEndGame().FinishGame, at: default) } });
    }

    public static Why Stuffed() => new(Why.Board,
        new Prop(Scenery.StarryNight, scale: 0.5f),
        new Prop(Pictures.Stuffed, at: (60, Why.Ground), scale: 0.46f),
        new Person(greenNose, at: (195, Why.Ground), scale: 0.95f, Gesture.Sad));

    static SceneObject Cheek(SignedColour colour, float x, float y) => new Prop(Pictures.Lights[colour], at: (x, y), scale: 0.32f) { new Sway(3, 2) };
}
