namespace Kelmo.Games.VIdazera3;

/// <summary>The ark on a mountain top under the rainbow, its door open. The dove lands on Noah's hand.</summary>
static class LastPicture
{
    static readonly Vector2 hand = new(-188, -124);

    public static void Build(Scene scene)
    {
        var dove = new SceneObject("Dove", at: (420, 250), scale: 0.7f) { new AnimalView(Animals.DoveWithTwig) { FacesLeft = true } };
        dove.Add(new WhenShown(() => dove.MoveTo(hand, 3, Ease.OutQuad)));
        scene.Add(
            new Prop(Pictures.MountainTop),
            new Prop(Pictures.OpenArk, at: (190, -150), scale: 2.1f),
            Out(Animals.Elephant, 70, -245, 0.95f), Out(Animals.Giraffe, 385, -240, 1),
            Out(Animals.Lion, 275, -325, 0.95f), Out(Animals.Sheep, -50, -335, 0.9f),
            new Person(Pictures.Noah with { InRight = null, Mood = Mood.Laugh }, at: (-330, -310), scale: 1.7f, Gesture.Point),
            dove);
    }

    /// <summary>Why the order counts: two elephants wanted in at the same time.</summary>
    public static Why StuckInDoor() => new(Why.Hearts,
        new Prop(Pictures.Elephants, at: (84, Why.Ground), scale: 0.9f),
        new Person(Pictures.Noah with { Mood = Mood.Surprised }, at: (240, Why.Ground), scale: 0.9f, Gesture.Think));

    /// <summary>What comes next: the rain, and all are in the dry.</summary>
    public static SceneWindow Aboard() => EndPanel.Window(new Prop(Scenery.StormySea, scale: 0.46f), new Prop(Pictures.Afloat, at: (0, -70), scale: 0.72f));

    static SceneObject Out(Animal animal, float x, float y, float size) => new("Animal", at: (x, y), scale: size)
    {
        new AnimalView(animal) { FacesLeft = true },
    };
}
