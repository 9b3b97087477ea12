/*
 * Builds the single help page and the little play in its window. Build wraps the page in a
 * PageTurner that closes the tutorial at its end. OutOfTheWay sets out the crate, the dove and
 * Mary once, and its Show routine then moves them step by step, waiting on tweens and on the
 * hand's tap.
 */
namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>One page before the journey, with a small scene. What whales and clocks are for is told when they come.</summary>
static class Explanation
{
    const float Ground = -104;

    public static SceneObject Build()
    {
        // The controller is looked up only when the page ends, because the Hud calls this before
        // it has made one.
        var tutorial = new PageTurner { AtEnd = () => RJ2_UIController.Instance.CloseTutorial() };
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("help"), OutOfTheWay()),
        ];
        return new SceneObject("Tutorial") { tutorial, tutorial.m_panels };
    }

    /// <summary>A crate stops Mary. A finger breaks it, its dove flies off, and she runs on to the city's gate.</summary>
    static SceneObject OutOfTheWay()
    {
        const float From = -330, Before = -170, CrateAt = -60, GateAt = 270;
        SceneObject crate = new Prop(Pictures.Crate, at: (CrateAt, Ground)), dove = new("Dove", scale: 0.9f) { Animals.Dove.Moving() };
        var mary = new Person(Cast.MaryMagdalene, at: (From, Ground), also: [Gesture.Run], facesLeft: false);
        var middle = new SceneObject("Middle", at: (CrateAt + 10, Ground + 56));
        return new("Out of the way")
        {
            TutorialPage.Window(Land(), new Prop(Pictures.OpenGate, at: (GateAt, Ground), scale: 0.45f), crate, dove, mary), middle, new GuidedHand(Show),
        };

        // The first step puts Mary, crate and dove back to their beginnings, so the show can start
        // from whatever state the last run left.
        IEnumerator<Wait> Show(GuidedHand hand)
        {
            (mary.X, crate.Scale, crate.Active, dove.Active) = (From, Vector2.One, true, false);
            yield return Run(Before, 0.9f);
            yield return hand.Tap(middle);
            hand.FadeTo(0, 0.2f);
            dove.Active = true;
            dove.Position = new Vector2(CrateAt, Ground + 40);
            // Nobody waits for this slide: the dove flies for 1.3 seconds while the crate is
            // flattened in 0.5 and Mary is already running on.
            dove.SlideTo(new Vector2(CrateAt + 160, 220), 1.3f, Ease.InQuad);
            yield return crate.ScaleTo(new Vector2(1.2f, 0), 0.5f, Ease.OutQuad);
            crate.Active = false;
            yield return Run(GateAt, 1.8f);
            yield return Wait.Seconds(0.6f);
        }

        Wait Run(float x, float seconds)
        {
            mary.View.Do(Gesture.Run);
            // The tween is returned so that Show can wait for it, and Mary stands idle again as
            // soon as it ends.
            Tween way = mary.SlideTo(new Vector2(x, Ground), seconds, Ease.Linear);
            way.Then(() => mary.View.Do(Gesture.Idle));
            return way;
        }
    }

    static Prop Land() => new(Riverside.Still, at: (0, 60), scale: 0.7f);
}
