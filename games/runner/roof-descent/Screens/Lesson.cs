namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>What the explanation shows: where he wants to go, and what costs a heart on the way.</summary>
static class Lesson
{
    /// <summary>Down there is Jesus.</summary>
    public static SceneObject Goal() => TutorialPage.Window(
        new Prop(Rooms.Ground, at: (0, 110), scale: 0.62f),
        new MatView(at: (-190, -30), scale: 0.54f), new SceneObject("Down", at: (-20, -84)) { new PointingArrow(-60) },
        new SceneObject("Bag", at: (-10, 40), scale: 0.6f) { new Prop(Pictures.SandBag), DangerSign.Over(height: 66) },
        new Person(Cast.Jesus, at: (130, -112), scale: 0.95f, Gesture.Welcome),
        new SceneObject("Listeners", at: (300, -112), scale: 0.6f) { new CrowdView(new Crowd(Seating.Slope, 3, First: 5)) });
}
