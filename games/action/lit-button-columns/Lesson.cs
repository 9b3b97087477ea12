/*
 * Plays the tutorial's demonstration: the window holds all the parts, and GuidedHand runs Show,
 * which hides and reveals them in step with the hand.
 */
namespace Kelmo.Games.SansaoEDalila;

/// <summary>Shows what to do, again and again: the ring closes and shines, and only then a hand presses.</summary>
sealed class Lesson : SceneObject
{
    const float Wide = 1.9f;

    readonly SceneObject ring = new Prop(Pictures.Ring, at: (0, 6)), shine = new Prop(Pictures.ShiningRing, at: (0, 6)), button = new Prop(Pictures.LitButton, at: (0, 6)),
        right = new Prop(Ui.Right, at: (120, 60), scale: 1.6f);

    public Lesson() : base("Lesson") => Add([TutorialPage.Window(new Prop(Pictures.Room, at: (0, 60), scale: 0.62f), new Prop(Pictures.Pillars[0], at: (0, -330)), button, ring, shine, right), new GuidedHand(Show)]);

    /// <summary>
    /// Sets all four parts first, because a pass ends with the ring hidden and the right sign
    /// showing. The ring takes 1.4 seconds to close, slower than the game's 1.
    /// </summary>
    IEnumerator<Wait> Show(GuidedHand hand)
    {
        (ring.Scale, ring.Active, shine.Active, right.Active) = (new(Wide), true, false, false);
        yield return ring.ScaleTo(1, 1.4f, Ease.Linear);
        (ring.Active, shine.Active) = (false, true);
        yield return hand.Tap(button);
        (shine.Active, right.Active) = (false, true);
        yield return Wait.Seconds(0.8f);
    }
}
