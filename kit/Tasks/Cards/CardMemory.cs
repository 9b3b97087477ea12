namespace Kelmo.Games.Generics;

/// <summary>For a fair player of a memory game: remembers what it has seen, and says which card to turn next.</summary>
public sealed class CardMemory
{
    readonly HashSet<SceneObject> seen = [];

    /// <param name="hidden">All that lie face down, and which pair each belongs to; 0 and below belong to none.</param>
    /// <param name="open">The pair of the card that waits for its partner.</param>
    public SceneObject? Next(IEnumerable<(SceneObject Card, int Pair)> hidden, int? open)
    {
        (SceneObject Card, int Pair)[] all = [.. hidden], known = [.. all.Where(it => it.Pair > 0 && seen.Contains(it.Card))];
        SceneObject? next = known.FirstOrDefault(it => open is null ? known.Count(other => other.Pair == it.Pair) == 2 : it.Pair == open).Card;
        return next ?? all.FirstOrDefault(it => !seen.Contains(it.Card)).Card ?? all.FirstOrDefault().Card;
    }

    /// <summary>Taps it, and will know its face.</summary>
    public void Turn(IHand hand, SceneObject? card)
    {
        if (card is null || !hand.CanTap(card)) return;
        seen.Add(card);
        hand.Tap(card);
    }

    /// <summary>On a table of <see cref="MemoryCard"/>s.</summary>
    public void TurnOne(IHand hand)
    {
        MemoryCard[] left = [.. Scenes.FindAll<MemoryCard>().Where(card => !card.GetFinished())];
        var hidden = left.Where(card => !card.GetFlipped()).Select(card => (card.Object, card.GetIndex() + 1));
        Turn(hand, Next(hidden, left.FirstOrDefault(card => card.GetFlipped())?.GetIndex() + 1));
    }
}
