/*
 * Acts out one good push in the tutorial's window. The constructor lays out two pillars with
 * Samson between them and gives Show to a GuidedHand. Each pass of Show first sets all parts back,
 * then closes the ring, taps, and lets the crack grow.
 */
namespace Kelmo.Games.SansaoEDalila;

/// <summary>Shows what to do, again and again: the ring closes and shines, only then a hand presses, and the pillar cracks.</summary>
sealed class Lesson : SceneObject
{
    const float Wide = 1.7f, Ground = -150, Aside = 150;

    readonly SceneObject ring = new Prop(Pictures.Ring, at: (Aside, 6)), shine = new Prop(Pictures.ShiningRing, at: (Aside, 6)),
        button = new Prop(Pictures.WaitButton, at: (Aside, 6)), now = new Prop(Pictures.LitButton, at: (Aside, 6)),
        right = new Prop(Ui.Right, at: (300, 50), scale: 1.6f);

    readonly Image crack = new(Pictures.GoldenCracks[0]) { From = FillFrom.Bottom };
    readonly Person samson = new(Cast.Samson, at: (-16, Ground), scale: 1.15f, Pushing.Hold, also: [Pushing.Heave]);

    public Lesson() : base("Lesson") => Add(
    [
        TutorialPage.Window(
            new Prop(Pictures.Room, at: (0, 60), scale: 0.62f),
            new Prop(Pictures.Pillars[0], at: (-16 - Aside - 16, Ground), scale: 0.7f), new Prop(Pictures.Pillars[0], at: (Aside, Ground), scale: 0.7f),
            new SceneObject("Crack", at: (Aside, Ground), scale: 0.7f) { crack },
            samson, button, now, ring, shine, right),
        new GuidedHand(Show),
    ]);

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        (ring.Scale, shine.Scale, ring.Active, shine.Active, now.Active, right.Active, crack.Fill) = (new(Wide), Vector2.One, true, false, false, false, 0);
        // Slower than in play, where the ring closes within one second.
        yield return ring.ScaleTo(1, 1.4f, Ease.Linear);
        ring.Active = false;
        shine.Active = now.Active = true;
        yield return shine.ScaleTo(PushButton.Closed, 0.3f, Ease.Linear);
        // Samson heaves from within the tap, so that his push goes with the hand's press and not
        // with the ring's closing.
        yield return hand.Tap(button, () => samson.View.Do(Pushing.Heave));
        (shine.Active, now.Active, right.Active) = (false, false, true);
        // Runs from 0 to 1 and fills the crack from the bottom up.
        yield return crack.Object.Change(0, 1, 0.8f, fill => crack.Fill = fill);
        yield return Wait.Seconds(0.5f);
    }
}
