namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>Catches what the verse lacks.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<JEO2_GameController>() is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (Scenes.Find<JEO2_GameController>() is not { IsPlaying: true } game) return;
        if (game.RightPlanks.FirstOrDefault(plank => hand.CanTap(plank.Board)) is JEO2_PlankController right) hand.Tap(right.Board);
    }
}
