namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Taps a fish of the kind that the sign shows.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<HJ1_GameManager>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<HJ1_StageManager>() is not { IsPlaying: true } stage) return;
        if (Scenes.FindAll<HJ1_FishController>().FirstOrDefault(fish => stage.IsWanted(fish) && hand.CanTap(fish.Look)) is HJ1_FishController found)
            hand.Tap(found.Look);
    }
}
