namespace Kelmo.Games.MurosDeJerico;

/// <summary>Remembers what the trumpets have blown and plays it after them.</summary>
sealed class FairPlayer : IFairPlayer
{
    /// <summary>From one note to the next.</summary>
    const float Rests = 0.5f;

    double next;

    public bool? HasErred => Scenes.Find<MJ1_LevelController>() is { errors: > 0 };

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game" || Time.Now < next || MJ1_LevelController.instance is not { Listens: true } level) return;
        hand.Tap(level.Next);
        next = Time.Now + Rests;
    }
}
