namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>Who steers, but hasn't found the strong jump after a while, sees a hand on its button until he has made one.</summary>
sealed class JumpHelp : Component
{
    const float Patience = 3;

    readonly SceneObject hand = new("Hand", active: false) { new PointingHand(default(Vector2)) };

    float steered;
    bool isKnown;

    /// <summary>Two hands at once would be one too many.</summary>
    public bool IsShown => hand.Active;

    protected override void OnCreated()
    {
        Object.Add(hand);
        EventDispatcher events = TV1_GameManager.Instance.Dispatcher;
        events.Subscribe<OnHorizontalInput>(_ => steered += Time.Delta);
        events.Subscribe<OnBounceBegin>(bounce =>
        {
            isKnown |= bounce.PowerBounce;
            hand.Active = !isKnown && steered > Patience;
        });
    }
}
