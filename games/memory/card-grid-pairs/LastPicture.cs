namespace Kelmo.Games.CardGridPairs;

/// <summary>
/// How the game ends: the rooster crows, and the sun is on the roofs. In the week of Pilate the morning comes to a quiet
/// garden; in that of Peter and John the healed man jumps for joy. Or the torch is out.
/// </summary>
static class LastPicture
{
    const int WeekOfPilate = 30;

    static readonly Picture garden = Scenery.OliveGarden.In(Daylight.Dawn), smoke = Pen.Draw(Things.Smoke);

    public static void Build(Scene scene)
    {
        if ((int)AppController.SELECTED_WEEK == WeekOfPilate)
            scene.Add(
                new Prop(garden),
                new Person(Cast.Mary, at: (-290, -290), scale: 1.7f, Gesture.Sit), new Person(Cast.John, at: (-90, -300), scale: 1.75f, Gesture.Sit),
                new Person(Cast.Kiro, at: (90, -310), scale: 1.6f, Gesture.Sit), Crowing(420, -250, 1.7f));
        else
            scene.Add(
                new Prop(Rooftop.Sunny),
                new Person(Cast.Peter with { Mood = Mood.Laugh }, at: (-470, -290), scale: 1.7f, Gesture.Cheer),
                new Person(Cast.John with { Mood = Mood.Laugh }, at: (-280, -320), scale: 1.65f, Gesture.Cheer),
                new SceneObject("Jumps", at: (-60, -300))
                {
                    new Person(Cast.ManAtTheGateHealed, scale: 1.6f, gesture: Gesture.Cheer), new FloatBehavior { m_floatSpeed = 5, m_offset = 26 },
                },
                new Person(Cast.Kiro, at: (140, -320), scale: 1.55f, Gesture.Cheer), Crowing(500, -300, 1.9f));
    }

    /// <summary>The rooster doesn't want to see it.</summary>
    public static Why Out() => new(Why.Time,
        Daybreak.At(0),
        new SceneObject("Torch", at: (40, -20), scale: 1.3f)
        {
            new Prop(Pictures.Holder),
            new Prop(smoke, at: (4, 30), scale: 0.5f) { new Sway(8, 1.6f) }, new Prop(smoke, at: (16, 66), scale: 0.7f) { new Sway(8, 2.1f) },
        },
        new SceneObject("Rooster", at: (200, Why.Ground), scale: 1.3f) { Pictures.Hidden.View(flip: true) });

    static SceneObject Crowing(float x, float y, float size) => new("Rooster", at: (x, y), scale: size)
    {
        Animals.Rooster.View(flip: true), new Prop(Pictures.Crow, at: (-70, 70), scale: 0.7f) { Angle = 180 },
    };
}
