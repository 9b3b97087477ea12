/*
 * Builds the page that shows, before a round, how the baskets are played, once for fish and once
 * for bread. Build wraps the page in an object that starts inactive; whoever wants the lesson
 * switches it on, and leaving the page only switches it off again. Inside, Show moves real cards
 * step by step, and its waits set the pace.
 */
namespace Kelmo.Games.LoavesAndFishes;

/// <summary>
/// The boy thinks of what he wants. The baskets are open, then they are closed; a hand opens the right one. Then the wolf's opens by
/// itself, since no hand may show a mistake: a heart breaks.
/// </summary>
static class Lesson
{
    public static SceneObject Build(Kind wanted)
    {
        SceneObject lesson = new("Lesson", active: false);
        lesson.Add(new TutorialPage(Texts.Get("look"), () => lesson.Active = false, say: null, new Baskets(wanted)));
        return lesson;
    }

    sealed class Baskets : SceneObject
    {
        const float Ground = -104;

        readonly PMP_Cards[] baskets;
        readonly Person boy = new(Cast.BoyWithLunch, at: (-290, Ground), scale: 0.8f, also: [Gesture.Hop, Gesture.Oops]);
        readonly SceneObject heart = new Prop(Why.Heart, at: (240, 66), scale: 0.8f) { new PopIn() };

        public Baskets(Kind wanted) : base("Baskets")
        {
            // Show relies on this order: index 1 holds what is wanted and index 2 the wolf. The
            // cards carry the numbers 1 to 3, and their click does nothing, so tapping them can't
            // disturb the lesson.
            baskets = [.. new[] { Kind.Nothing, wanted, Kind.Wolf }.Select((kind, i) => new PMP_Cards(i + 1, kind, _ => { }))];
            Add([
                TutorialPage.Window(
                [
                    new Prop(Shore.Land, at: (0, 120), scale: 0.8f),
                    boy, new Prop(Pictures.Thought, at: (-206, 66), scale: 0.62f), new Prop(Pictures.Of(wanted), at: (-206, 66), scale: 0.84f),
                    .. baskets.Select((basket, i) => new SceneObject("Basket", at: (i * 164 - 76, -16), scale: 0.98f) { basket }), heart,
                ]),
                new GuidedHand(Show),
            ]);
        }

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            // Sets the stage afresh, so that a repeated showing doesn't begin with the broken
            // heart or with closed lids.
            heart.Active = false;
            foreach (PMP_Cards basket in baskets) basket.Turn(up: true);
            yield return Wait.Seconds(2.5f);
            foreach (PMP_Cards basket in baskets) basket.Turn(up: false);
            yield return Wait.Seconds(1.5f);
            // The lid turns from within the hand's tap, so that the basket seems to open under the
            // finger.
            yield return hand.Tap(baskets[1].Object, () => baskets[1].Turn(up: true));
            baskets[1].Object.Mark(isRight: true, Pictures.MarkPlace, seconds: 1.5f);
            boy.View.Do(Gesture.Hop);
            yield return Wait.Seconds(1.7f);
            // The hand has to be gone before the wolf's basket opens, or the mistake would look
            // like its doing.
            hand.FadeTo(0, 0.2f);
            yield return Wait.Seconds(0.6f);
            baskets[2].Turn(up: true);
            yield return Wait.Seconds(0.5f);
            // The mark stays for 2 seconds and the last wait is 2.4, so it is gone before the
            // showing ends.
            baskets[2].Object.Mark(isRight: false, Pictures.MarkPlace, seconds: 2);
            heart.Active = true;
            boy.View.Do(Gesture.Oops);
            yield return Wait.Seconds(2.4f);
        }
    }
}
