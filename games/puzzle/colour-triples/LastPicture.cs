namespace Kelmo.Games.SauloJesus2;

/// <summary>How the game ends: Ananias holds the lantern before Saul's face, and he blinks: he sees colours! Or the lantern smokes.</summary>
static class LastPicture
{
    const float Ground = -330;

    static readonly Figure saul = Cast.Paul with { InRight = null, Mood = Mood.Surprised, Stance = Pose.Stand };

    static readonly Figure greenNose = Pictures.LampMaker with { Mood = Mood.Sad, OnHead = pen => pen.Mark(Shape.Oval(0, 8, 9, 8), Meadow) };

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.VillageStreet),
        new Person(Pictures.Ananias, at: (-190, Ground), scale: 2.1f),
        new Person(saul, at: (170, Ground), scale: 2.1f),
        Spot(SignedColour.Yellow, 96, -232), Spot(SignedColour.Red, 150, -196), Spot(SignedColour.Green, 174, -262), Spot(SignedColour.Blue, 226, -214),
        new Prop(Pictures.HangingLamp(SignedColour.Green), at: (-610, 60), scale: 1.7f) { new Sway(2, 3.4f) }, new Prop(Pictures.HangingLamp(SignedColour.Yellow), at: (600, 110), scale: 1.7f) { new Sway(2, 2.9f) });

    public static void BeforeParty(Scene scene)
    {
        Build(scene);
        scene.Add(new Canvas { TopRow.Home(), new SceneObject("On", WayOn.Corner) { new PopIn(2.5f), new WayOn(new ESJ2_StartEndGame().FinishGame, at: default) } });
    }

    public static Why Stuffed() => new(Pictures.Stuffed,
        new Prop(Scenery.VillageStreet, scale: 0.5f),
        new Person(greenNose, at: (130, Why.Ground), scale: 1.1f, Gesture.Sad));

    /// <summary>On his coat, not on his face, where it would look like a bruise.</summary>
    static SceneObject Spot(SignedColour colour, float x, float y) => new Prop(Pictures.LightOf(colour), at: (x, y)) { new Sway(5, 2) };
}
