namespace Kelmo.Games.Casamento1;

/// <summary>Looks at who stands at the window, and jumps in good time.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Thinks = 0.8f;

    float rested;
    bool hasErred;

    public bool? HasErred => hasErred |= Scenes.FindAll<PBC1_WindowSlot>().Any(slot => slot is { InvitationAccepeted: true, Settings.Correct: false });

    public void Play(IHand hand)
    {
        if (!hand.Scene.StartsWith("Game", StringComparison.Ordinal) || PBC1_GameManager.Instance.IsOver) return;
        rested += Time.Delta;
        if (Lookout.Seconds < 0.8f && !hand.Find<PBC1_KiroController>().m_jumping) hand.Press(Key.Space);
        else if (rested > Thinks && Lookout.Window(isGuest: true) is { } window)
        {
            hand.Tap(() => Camera.ToScreen(window.Object.WorldPosition));
            rested = 0;
        }
    }
}
