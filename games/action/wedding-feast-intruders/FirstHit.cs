namespace Kelmo.Games.Casamento2;

/// <summary>For who hits nobody for a while: a hand goes along with the ring and taps whenever a whole face is in it, until the first rascal is hit.</summary>
sealed class FirstHit : Component
{
    const float ComesAfter = 8;

    /// <summary>Below the face.</summary>
    static readonly Vector2 finger = new(30, -44);

    public required PBC2_AimController Aim;

    readonly SceneObject hand = new("Hand", active: false);

    protected override void OnCreated()
    {
        hand.Add(new SceneObject("Finger")
        {
            new PointingHand(finger) { PressesWhile = () => Aim.IsOnAFace }, new EachFrame(() => hand.Position = Aim.Object.WorldPosition),
        });
        Object.Add(hand);
        QueuedEventDispatcher events = PBC2_GameManager.Instance.Dispatcher;
        events.Subscribe<OnRoundStart>(_ => Object.Later(ComesAfter, () => hand.Active = true));
        events.Subscribe<OnGameEnd>(_ => hand.Active = false);
        events.Subscribe<OnIntruderHit>(_ => Object.Destroy());
    }
}
