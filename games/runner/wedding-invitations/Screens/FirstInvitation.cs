namespace Kelmo.Games.Casamento1;

/// <summary>
/// In the first level a hand taps somebody at a window, and goes along with them, until the child has invited the first one. In a level that
/// was lost it shows all of them.
/// </summary>
sealed class FirstInvitation : Component
{
    /// <summary>Seconds that the child has to find somebody alone.</summary>
    const float Patience = 5;

    const float Best = 280;

    /// <summary>Further left Kiro skates before the window.</summary>
    const float Left = Street.KiroX + 150;

    readonly SceneObject hand = new("Hand", active: false) { new SceneObject("Finger") { new PointingHand(default(Vector2)) } };

    PBC1_WindowSlot? shown;
    float wait = Led.HasLost ? 0 : Patience;

    protected override void OnCreated()
    {
        Object.Add(hand);
        PBC1_GameManager.Instance.Dispatcher.Subscribe<OnWindowHit>(hit => { if (hit.Correct && !Led.HasLost) Object.Destroy(); });
    }

    protected override void OnFrame()
    {
        if ((Led.Level > 0 && !Led.HasLost) || (wait -= Time.Delta) > 0) return;
        if (!shown.Alive() || !shown.IsWaiting || ScreenX(shown) < Left) shown = Waiting().MinBy(slot => MathF.Abs(ScreenX(slot) - Best));
        hand.Active = shown is not null && !PBC1_GameManager.Instance.IsOver && !Lookout.IsSoon;              // one hand at a time
        if (shown is not null) hand.WorldPosition = shown.Object.WorldPosition;
    }

    static IEnumerable<PBC1_WindowSlot> Waiting() => Scenes.FindAll<PBC1_WindowSlot>().Where(slot => slot is { IsWaiting: true, Settings.Correct: true } && ScreenX(slot) >= Left);

    static float ScreenX(PBC1_WindowSlot slot) => Camera.ToScreen(slot.Object.WorldPosition).X;
}
