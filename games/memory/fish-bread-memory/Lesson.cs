namespace Kelmo.Games.LoavesAndFishes;

/// <summary>What is in the baskets, then lids on them; a hand opens the right one. And whoever opens the wolf's loses a heart.</summary>
static class Lesson
{
    public static SceneObject Build(Kind wanted)
    {
        SceneObject page = null!;
        page = new TutorialPage(Texts.Get("look"), () => page.Active = false, say: null, new Baskets(wanted)) { Active = false };
        return page;
    }

    sealed class Baskets : SceneObject
    {
        readonly PMP_Cards[] baskets;

        public Baskets(Kind wanted) : base("Baskets")
        {
            baskets = [.. new[] { Kind.Nothing, wanted, Kind.Wolf }.Select((kind, i) => new PMP_Cards(i + 1, kind, _ => { }))];
            Add([
                TutorialPage.Window(
                [
                    new Prop(Pier.Planks, at: (100, 0), scale: 0.8f),
                    .. baskets.Select((basket, i) => new SceneObject("Basket", at: (i * 166 - 290, 0), scale: 0.95f) { basket }),
                    new Prop(Pictures.Open(Kind.Wolf), at: (206, 0), scale: 0.62f), TutorialPage.LeadsTo((262, 0), 0.5f), new Prop(Why.Heart, at: (336, 0), scale: 0.6f) { new Sway(6) },
                ]),
                new GuidedHand(Show),
            ]);
        }

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            foreach (PMP_Cards basket in baskets) basket.Turn(up: true);
            yield return Wait.Seconds(2.5f);
            foreach (PMP_Cards basket in baskets) basket.Turn(up: false);
            yield return Wait.Seconds(1.5f);
            yield return hand.Tap(baskets[1].Object, () => baskets[1].Turn(up: true));
            baskets[1].Object.Mark(isRight: true, Pictures.MarkPlace, seconds: 1.5f);
            yield return Wait.Seconds(1.7f);
        }
    }
}
