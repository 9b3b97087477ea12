namespace Kelmo.Games.Casamento2;

/// <summary>A hand goes along with the ring and taps whenever a rascal's whole face is in it, until the child has hit the first one.</summary>
sealed class FirstHit : Component
{
    /// <summary>Below the face.</summary>
    static readonly Vector2 finger = new(30, -44);

    public required PBC2_AimController Aim;

    readonly SceneObject hand = new("Hand", active: false);

    protected override void OnCreated()
    {
        hand.Add(new SceneObject("Finger") { new PointingHand(finger) { PressesWhile = () => Aim.IsOnAFace }, new EachFrame(() => hand.Position = Aim.Object.WorldPosition) });
        Object.Add(hand);
        QueuedEventDispatcher events = PBC2_GameManager.Instance.Dispatcher;
        events.Subscribe<OnRoundStart>(_ => hand.Active = true);
        events.Subscribe<OnGameEnd>(_ => hand.Active = false);
        events.Subscribe<OnIntruderHit>(_ => Object.Destroy());
    }
}
