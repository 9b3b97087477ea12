namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>Opens the next dark lamp and types what is still missing.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<SDM_GameController>() is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (Scenes.Find<SDM_GameController>() is not { IsPlaying: true } game) return;
        if (game.Open is null) hand.Tap($"Lamp {game.Next}");
        else if (game.Row!.Boxes.FirstOrDefault(box => !box.IsFull) is DropPlace next) hand.Tap(Scenes.Find($"Key {next.Object.Name[^1]}")!);
    }
}
