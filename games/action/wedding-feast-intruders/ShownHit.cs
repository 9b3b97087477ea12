namespace Kelmo.Games.Casamento2;

/// <summary>
/// For who hits nobody for a while: a hand goes along with the ring and taps when a whole rascal's face is in it. Who isn't led any more only
/// sees the tart hop that he can throw.
/// </summary>
sealed class ShownHit : Component
{
    const float Soon = 8;

    /// <summary>Below the face.</summary>
    static readonly Vector2 finger = new(30, -44);

    int hits;
    bool isPlaying;

    public required PBC2_AimController Aim;
    public required SceneObject Tart;

    protected override void OnCreated()
    {
        QueuedEventDispatcher events = PBC2_GameManager.Instance.Dispatcher;
        events.Subscribe<OnRoundStart>(_ => isPlaying = true);
        events.Subscribe<OnRoundEnd>(_ => isPlaying = false);
        events.Subscribe<OnGameEnd>(_ => isPlaying = false);
        events.Subscribe<OnIntruderHit>(_ => hits++);
        Object.Add(new ComesBack(Hand(), [Tart], () => hits, () => isPlaying) { First = Soon });
    }

    SceneObject Hand()
    {
        var hand = new SceneObject("Hand") { new SceneObject("Finger") { new PointingHand(finger) { PressesWhile = () => Aim.IsOnARascal } } };
        hand.Add(new EachFrame(() => hand.WorldPosition = Aim.Object.WorldPosition));
        return hand;
    }
}
