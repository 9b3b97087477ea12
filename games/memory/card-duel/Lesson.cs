/*
 * Builds the tutorial that runs before the duel. Build makes a PageTurner with one page and gives
 * it the action to call at its end. The page, Swimming, plays the game with the same card class as
 * the duel: GuidedHand steps through Show, which sets the cards out, swaps them, has one tapped
 * and lets the stone fly.
 */
namespace Kelmo.Games.DaveDozeza2;

/// <summary>Keep your eye on the smooth stone, which hits Goliath.</summary>
static class Lesson
{
    const float Ground = -112;

    public static SceneObject Build(Action begin)
    {
        // The turner comes first because the page takes it as an argument; its panels are filled
        // in afterwards.
        var tutorial = new PageTurner { AtEnd = begin };
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("watch"), new Swimming()),
        ];
        return new SceneObject("Pages") { Ui.Dimmed(), tutorial, tutorial.m_panels };
    }

    static Prop Land() => new(Brook.Valley, at: (0, -34), scale: 0.7f);

    /// <summary>
    /// One smooth stone and two waves turn over and change places; a hand finds the smooth one, and it hits Goliath. The hand stays
    /// until that was seen.
    /// </summary>
    sealed class Swimming : SceneObject
    {
        const float Passes = 1.3f;

        static readonly Vector2[] places = [new(-280, 12), new(-130, 12), new(20, 12)];

        /// <summary>
        /// The card at index 0 is the smooth one, and Show counts on that. A tap on these cards
        /// calls an empty action, as Show turns them itself.
        /// </summary>
        readonly DG2_CardBehaviour[] cards = [.. new[] { true, false, false }.Select(isGood => new DG2_CardBehaviour(isGood, _ => { }))];
        readonly SceneObject stone = new Prop(Pictures.Stone);
        readonly SceneObject stars = new("Stars") { new Prop(Ui.Star, at: (204, 84), scale: 0.55f), new Prop(Ui.Star, at: (300, 88), scale: 0.55f) };
        readonly Person goliath = new(Cast.Goliath, at: (250, Ground), scale: 0.9f, also: [DG2_AnimationController.Staggers]);

        public Swimming() : base("Swimming") => Add(
        [
            TutorialPage.Window([Land(), goliath, .. cards.Select(card => new SceneObject("Card", scale: 0.9f) { card }), stone, stars]),
            new GuidedHand(Show),
        ]);

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            // Everything is put back first, so that a further run does not start from the end of
            // the last.
            stone.Active = stars.Active = false;
            for (int i = 0; i < cards.Length; i++)
            {
                cards[i].Object.Position = places[i];
                cards[i].Turn(down: false);
            }
            yield return Wait.Seconds(2.5f);
            foreach (DG2_CardBehaviour card in cards) card.Turn(down: true);
            yield return Wait.Seconds(1.7f);
            // The smooth card swaps with its right neighbour twice: it goes from -280 to -130 and
            // then to 20, while the waves move to -280 and -130. The wait is 0.15 longer than a
            // pass, so one swap is over before the next starts.
            for (int i = 1; i < cards.Length; i++)
            {
                cards[0].Pass(places[i], Passes, above: true);
                cards[i].Pass(places[i - 1], Passes, above: false);
                yield return Wait.Seconds(Passes + 0.15f);
            }
            yield return hand.Tap(cards[0].Object, () => cards[0].Turn(down: false));
            yield return Wait.Seconds(1.2f);
            (stone.Active, stone.Position) = (true, cards[0].Object.Position);
            // The stone has just been shown at the card's place and leaves from there.
            yield return stone.JumpTo(goliath.ToWorld(new Vector2(0, 180)), 50, 0.5f);
            (stone.Active, stars.Active) = (false, true);
            goliath.View.Do(DG2_AnimationController.Staggers);
            yield return Wait.Seconds(2);
        }
    }
}
