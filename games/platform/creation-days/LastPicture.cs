namespace Kelmo.Games.ACriacao2;

/// <summary>The seventh day at sunset: lion and lamb sleep against each other, and Kiro lies down too.</summary>
static class LastPicture
{
    const float Ground = -300;

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Eden.In(Daylight.Evening)),
        new SceneObject("Elephant", at: (-470, Ground + 60), scale: 1.5f) { (Animals.Elephant with { Does = Doing.Sleep }).View() },
        new SceneObject("Lion", at: (-130, Ground), scale: 1.9f) { (Animals.Lion with { Does = Doing.Sleep }).View() },
        new SceneObject("Lamb", at: (70, Ground - 14), scale: 1.3f) { (Animals.Lamb with { Does = Doing.Sleep }).View(flip: true) },
        new Person(Cast.Kiro with { Mood = Mood.Asleep }, at: (240, Ground - 10), scale: 1.5f, Gesture.Sit),
        new SceneObject("Dove", at: (385, Ground + 10), scale: 0.9f) { Animals.Dove.View(flip: true) });
}
