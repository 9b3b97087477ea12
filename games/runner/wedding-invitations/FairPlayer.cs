/*
 * Plays a level as a careful child would. In each frame a jump that is due comes first; only
 * otherwise, after a pause for thought, does it tap the window of a guest.
 */
namespace Kelmo.Games.Casamento1;

/// <summary>Looks at who stands at the window, and jumps in good time.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Thinks = 0.8f, Jumps = 0.8f;

    float rested;
    bool hasErred, isAtJump;

    /// <summary>
    /// Once true it stays true, even when the wrongly served window is gone.
    /// </summary>
    public bool? HasErred => hasErred |= Scenes.FindAll<PBC1_WindowSlot>().Any(slot => slot is { InvitationAccepeted: true, Settings.Correct: false });

    public void Play(IHand hand)
    {
        if (!hand.Scene.StartsWith("Game", StringComparison.Ordinal) || PBC1_GameManager.Instance.IsOver) return;
        rested += Time.Delta;
        // With a Late of 0.5, a mouse away from the button starts at 1.3 seconds and not at 0.8.
        // For a window it needs twice Late to spare, there and back.
        float soon = hand.HasKeys || isAtJump ? Jumps : Jumps + hand.Late;             // a mouse has to get there first
        if (Lookout.Seconds < soon && !hand.Find<PBC1_KiroController>().m_jumping)
        {
            hand.Press(Key.Space);
            isAtJump = true;
        }
        else if ((rested > Thinks || !hand.HasKeys) && Lookout.Window(isGuest: true) is { } window && (hand.HasKeys || Lookout.Seconds > Jumps + 2 * hand.Late))
        {
            hand.Tap(() => Camera.ToScreen(window.Object.WorldPosition));
            (rested, isAtJump) = (0, false);
        }
    }
}
