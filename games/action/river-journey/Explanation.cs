namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>One page before the journey, with a small scene. What whales and clocks are for is told when they come.</summary>
static class Explanation
{
    const float Ground = -104;

    public static SceneObject Build()
    {
        var tutorial = new PageTurner { AtEnd = () => RJ2_UIController.Instance.CloseTutorial() };
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("help"), TutorialPage.Window(
                Land(), Mary(-250),
                new Prop(Pictures.Crate, at: (-60, Ground)), new SceneObject("Hand") { new PointingHand(new Vector2(-50, -50)) },
                TutorialPage.LeadsTo((60, -20)), new Prop(Pictures.OpenGate, at: (270, Ground), scale: 0.45f))),
        ];
        return new SceneObject("Tutorial") { tutorial, tutorial.m_panels };
    }

    static Prop Land() => new(Riverside.Still, at: (0, 60), scale: 0.7f);

    static SceneObject Mary(float x) => new Person(Cast.MaryMagdalene, at: (x, Ground), gesture: Gesture.Run, facesLeft: false);
}
