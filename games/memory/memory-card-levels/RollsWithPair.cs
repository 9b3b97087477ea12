/*
 * Plays a small lesson in which a hand finds a pair and the stone moves. The constructor lays out
 * cards, ticks and tomb once, and Show is the script that the GuidedHand runs over them. Show
 * first puts everything back, so it can start from whatever state an earlier run left.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>A hand turns up two cards: they are alike, and the stone rolls away from the tomb.</summary>
sealed class RollsWithPair : SceneObject
{
    const float CardY = 2;

    readonly SceneObject[] cards, ticks = [PreviewScene.Right(-300), PreviewScene.Right(-20)];
    readonly SceneObject tomb = new("Tomb", at: (236, -96), scale: 0.72f);
    float rolled;

    public RollsWithPair() : base("Pair")
    {
        IReadOnlyList<Thing> things = ThemeBook.Now.Things;
        // The first and third card show the same thing. Their x are -300, -160 and -20, so the two
        // ticks stand at the x of the equal cards.
        cards = [.. new[] { things[0], things[1], things[0] }.Select((thing, i) => new SceneObject("Card", at: (i * 140 - 300, CardY), scale: 0.86f)
        {
            new TurningCard(Cards.Face(thing.Picture, colour: Sun), Pictures.Back),
        })];
        Add([TutorialPage.Window([PreviewScene.Land(), tomb, .. cards, .. ticks]), new GuidedHand(Show)]);
    }

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        rolled = 0;
        // The copy lets children be destroyed while the loop walks over them.
        foreach (SceneObject old in tomb.Children.ToArray()) old.DestroyNow();
        tomb.Add(Garden.Tomb(() => rolled));
        foreach (SceneObject tick in ticks) tick.Active = false;
        foreach (SceneObject card in cards) card.Get<TurningCard>().Turn(up: false);
        yield return Wait.Seconds(0.8f);
        foreach (SceneObject card in new[] { cards[0], cards[2] })
        {
            yield return hand.Tap(card, () => card.Get<TurningCard>().Turn(up: true));
            yield return Wait.Seconds(0.5f);
        }
        hand.FadeTo(0, 0.2f);
        foreach (SceneObject tick in ticks) tick.Active = true;
        // The tomb reads this field through the lambda it was given above.
        rolled = 1;
        yield return Wait.Seconds(5);
    }
}
