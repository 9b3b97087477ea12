namespace Kelmo.Games.SauloJesus2;

/// <summary>How the game ends: Ananias holds the lantern before Saul's face, and he blinks: he sees colours! Or the lantern smokes.</summary>
static class LastPicture
{
    const float Ground = -330;

    static readonly Figure saul = Cast.Paul with { InRight = null, Mood = Mood.Surprised, Stance = Pose.Stand };

    static readonly Figure greenNose = Pictures.LampMaker with { Mood = Mood.Sad, OnHead = pen => pen.Mark(Shape.Oval(0, 8, 9, 8), Meadow) };

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.VillageStreet),
        Ray(SignedColour.Blue, -76), Ray(SignedColour.Red, -8), Ray(SignedColour.Yellow, 60),
        new Person(Pictures.Ananias, at: (-190, Ground), scale: 2.1f),
        new Person(saul, at: (170, Ground), scale: 2.1f),
        new Prop(Pictures.HangingLamp(SignedColour.Green), at: (-610, 60), scale: 1.7f) { new Sway(2, 3.4f) },
        new Prop(Pictures.HangingLamp(SignedColour.Yellow), at: (600, 110), scale: 1.7f) { new Sway(2, 2.9f) });

    public static void BeforeParty(Scene scene)
    {
        Build(scene);
        var on = new WayOn(new ESJ2_StartEndGame().FinishGame, at: default);
        scene.Add(new Canvas { TopRow.Home(), new SceneObject("On", WayOn.Corner) { new PopIn(2.5f), on } });
    }

    public static Why Stuffed() => new(Pictures.Stuffed,
        new Prop(Scenery.VillageStreet, scale: 0.5f),
        new Person(greenNose, at: (130, Why.Ground), scale: 1.1f, Gesture.Sad));

    /// <summary>From the lantern onto the street between them: on somebody's face or coat it would look like a stain.</summary>
    static SceneObject Ray(SignedColour colour, float x)
    {
        Vector2 from = new(-14, -86), way = new Vector2(x, Ground) - from;
        return new("Ray", at: (from.X, from.Y))
        {
            new Prop(Pictures.Beams[colour])
            {
                Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI, Scale = new Vector2(way.Length() / Pictures.BeamLength, 0.4f), Alpha = 0.7f,
            },
            new Prop(Pictures.Lights[colour], at: (way.X, way.Y)) { Scale = new Vector2(0.4f, 0.13f) }, new Sway(2, 3),
        };
    }
}
