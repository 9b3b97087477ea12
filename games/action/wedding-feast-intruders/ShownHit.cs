namespace Kelmo.Games.Casamento2;

/// <summary>
/// For who hits nobody for a while: a hand goes along with the ring and taps when a whole rascal's face is in it. In the first round, where
/// only rascals sit, it leads on who follows it; later the child looks for himself, and sees it seldom.
/// </summary>
sealed class ShownHit : Component
{
    const float Soon = 8, Seldom = 20;

    /// <summary>Below the face.</summary>
    static readonly Vector2 finger = new(30, -44);

    int hits, rounds;
    bool isPlaying;

    public required PBC2_AimController Aim;

    protected override void OnCreated()
    {
        QueuedEventDispatcher events = PBC2_GameManager.Instance.Dispatcher;
        events.Subscribe<OnRoundStart>(_ => (rounds, isPlaying) = (rounds + 1, true));
        events.Subscribe<OnRoundEnd>(_ => isPlaying = false);
        events.Subscribe<OnGameEnd>(_ => isPlaying = false);
        events.Subscribe<OnIntruderHit>(_ => hits++);
        Object.Add(new ComesBack(Hand(), () => hits, () => isPlaying && rounds == 1) { First = Soon });
        Object.Add(new ComesBack(Hand(), () => hits, () => isPlaying && rounds > 1) { First = Seldom, Soon = Seldom });
    }

    SceneObject Hand()
    {
        var hand = new SceneObject("Hand") { new SceneObject("Finger") { new PointingHand(finger) { PressesWhile = () => Aim.IsOnARascal } } };
        hand.Add(new EachFrame(() => hand.WorldPosition = Aim.Object.WorldPosition));
        return hand;
    }
}
