namespace Kelmo.Games.CardGridPairs;

/// <summary>Turns one card after the other and remembers what was seen.</summary>
sealed class FairPlayer : IFairPlayer
{
    readonly CardMemory memory = new();

    public bool? HasErred => Scenes.Find<JPP_UIController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<JPP_UIController>() is not { Waits: true } game) return;
        memory.Turn(hand, memory.Next(game.Cards.Where(card => !card.IsUp).Select(card => (card.Object, card.specialID == 0 ? card.id : 0)), game.OpenId));
    }
}
