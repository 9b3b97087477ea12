namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>Opens the next dark lamp and types what is still missing; a wrong letter he takes back. Out of a house that shines already he goes back.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<SDM_GameController>() is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (Scenes.Find<SDM_GameController>() is not { IsPlaying: true } game) return;
        if (game.IsFree) hand.Tap($"Lamp {game.Next}");
        else if (game.Open is null) hand.Tap("Hill");                 // that one burns already
        else hand.Tap(Scenes.Objects().OfType<SDM_KeyboardControl>().First().NextKey);
    }
}
