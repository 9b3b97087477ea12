namespace Kelmo.Games.Casamento2;

/// <summary>A hand on a cake taps whenever a rascal's whole face is in the ring, until the child has hit the first one.</summary>
sealed class FirstHit : Component
{
    public required PBC2_AimController Aim;

    readonly SceneObject hand = new("Hand", active: false);

    protected override void OnCreated()
    {
        hand.Add(new SceneObject("Finger") { new PointingHand(GameScene.OnTheTable) { PressesWhile = () => Aim.IsOnAFace } });
        Object.Add(hand);
        QueuedEventDispatcher events = PBC2_GameManager.Instance.Dispatcher;
        events.Subscribe<OnRoundStart>(_ => hand.Active = true);
        events.Subscribe<OnGameEnd>(_ => hand.Active = false);
        events.Subscribe<OnIntruderHit>(_ => Object.Destroy());
    }
}
