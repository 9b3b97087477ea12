namespace Kelmo.Games.ServoImpiedoso;

/// <summary>
/// Goes to the nearest coin in straight stretches, on which no Grumo will be, and steps aside when one comes. Until his first step the
/// Grumos stand still, also in his way, so he takes it in any case.
/// </summary>
sealed class FairPlayer : IFairPlayer
{
    const float Stands = 0.8f;

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game" || !PSI_GameManager.instance.isPlaying || hand.Find<PSI_KiroController>() is not { } kiro || kiro.isParalised()) return;
        var steps = new SafeSteps(kiro, hand.Late, Stands);
        Vector2 next = steps.Next();
        if (next == default && !PSI_UIController.Instance.Move.IsMade) next = steps.Aside();
        if (next != default) hand.Press(next.X > 0 ? Key.Right : next.X < 0 ? Key.Left : next.Y > 0 ? Key.Up : Key.Down, next.Length() / kiro.speed);
    }
}
