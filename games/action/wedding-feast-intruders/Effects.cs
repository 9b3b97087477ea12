namespace Kelmo.Games.Casamento2;

/// <summary>Stars for a rascal who is gone; cream on the face of a guest who was hit by mistake.</summary>
sealed class Effects : Component
{
    const float CreamSeconds = 1.3f;

    readonly Template stars = Bursts.Stars(), cream = new(() => new SceneObject("Cream", order: 8) { new Image(Pictures.Cream), new PopIn() });

    protected override void OnCreated()
    {
        QueuedEventDispatcher events = PBC2_GameManager.Instance.Dispatcher;
        events.Subscribe<OnIntruderHit>(hit => stars.Copy(at: hit.Intruder.Object.WorldPosition));
        events.Subscribe<OnAimHit>(hit =>
        {
            if (PBC2_GameManager.Instance.IsRoundOver || hit.SceneItem.Find<PBC2_Guest>() is not { IsIntruder: false }) return;
            SceneObject splash = cream.Copy(at: hit.SceneItem.WorldPosition);
            splash.FadeTo(0, 0.4f).After(CreamSeconds).Then(splash.Destroy);
        });
    }
}
