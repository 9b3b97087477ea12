namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>From high above the planks spell a name, and on the beach everybody waves. Or the shark gives Paul a ride.</summary>
static class LastPicture
{
    const float Height = 0.31f;

    public static void Build(Scene scene) => scene.Add(FromAbove());

    public static SceneObject FromAbove()
    {
        SceneObject planks = Planks.Float();
        return new SceneObject("From above")
        {
            new WhenShown(() => Planks.Spell(planks, each: 0)),
            new SceneObject("Sea") { Sea.Water() },
            new SceneObject("All", at: (-40, -30), scale: Height)
            {
                new SceneObject("Middle", at: -Wreck.Middle) { planks, Island.Ship(), Island.Beach(people: 2.1f) },
            },
        };
    }

    /// <summary>It carries him like a cross old donkey.</summary>
    public static Why OnTheShark() => new(Why.Hearts,
        new SceneObject("Sea") { Sea.Water() },
        new SceneObject("Ride", at: (130, Why.Ground + 34))
        {
            new Sway(4, 2.4f),
            new SceneObject("Shark", scale: 1.5f) { Animals.Shark.View() },
            new Person(Cast.Paul with { InRight = null, Mood = Mood.Sad }, at: (-2, 58), scale: 0.7f, Gesture.Sit),
        });
}
