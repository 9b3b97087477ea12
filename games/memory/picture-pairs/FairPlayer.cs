namespace Kelmo.Games.MesaPosta;

/// <summary>Taps two equal things, first those that are missing on the table.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<PSP1_LevelController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<PSP1_LevelController>() is { IsFree: true, Next: SceneObject next } && hand.CanTap(next)) hand.Tap(next);
    }
}
