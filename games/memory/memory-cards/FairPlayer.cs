namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Turns one card after the other and remembers what was seen.</summary>
sealed class FairPlayer : IFairPlayer
{
    readonly HashSet<SM1_CardScript> seen = [];

    public bool? HasErred => SM1_GameController.Found is { HasErred: true };

    public void Play(IHand hand)
    {
        if (hand.CanTap("Close")) hand.Tap("Close");
        else if (SM1_GameController.Found is { m_playable: true } game && !game.GetIsFlipping()) TurnOne(hand);
    }

    void TurnOne(IHand hand)
    {
        SM1_CardScript[] hidden = [.. Scenes.FindAll<SM1_CardScript>().Where(card => !card.GetFinished() && !card.GetFlipped())];
        SM1_CardScript? open = Scenes.FindAll<SM1_CardScript>().FirstOrDefault(card => card.GetFlipped() && !card.GetFinished());
        SM1_CardScript[] known = [.. hidden.Where(seen.Contains)];
        SM1_CardScript? next = known.FirstOrDefault(card => open is null ? known.Count(other => other.GetIndex() == card.GetIndex()) == 2 : card.GetIndex() == open.GetIndex());
        next ??= hidden.FirstOrDefault(card => !seen.Contains(card)) ?? hidden.FirstOrDefault();
        if (next is null || !hand.CanTap(next.Object)) return;
        seen.Add(next);
        hand.Tap(next.Object);
    }
}
