/*
 * Shows what a tap did to the face it hit, while the guest manager does the counting. OnAimHit
 * arrives first and leaves the target in a field; a wrong hit then throws at that target, and a
 * caught intruder is replaced by a still picture until the smoke comes.
 */
namespace Kelmo.Games.Casamento2;

/// <summary>A cream tart flies from the finger into the face of whoever is hit. A rascal sits there with it until the smoke takes him; a guest wipes it off.</summary>
sealed class Effects : Component
{
    const float Flight = 0.14f, CreamSeconds = 1.3f;

    readonly Template
        stars = Bursts.Stars(), tart = new(() => new Prop(Pictures.Tart, order: 35)),
        cream = new(() => new SceneObject("Cream", order: 8) { new Image(Pictures.Cream), new PopIn() });

    SceneObject? hit;

    protected override void OnCreated()
    {
        QueuedEventDispatcher events = PBC2_GameManager.Instance.Dispatcher;
        events.Subscribe<OnAimHit>(aimed => hit = aimed.SceneItem);
        // This event carries only a count, so the place comes from the OnAimHit handed out before
        // it.
        events.Subscribe<OnWrongIntruderCountChanged>(_ => Throw(hit!.WorldPosition, CreamSeconds));
        events.Subscribe<OnIntruderHit>(it => Chase(it.Intruder));
    }

    void Chase(PBC2_Guest intruder)
    {
        Vector2 place = intruder.Object.WorldPosition;
        // The manager has already switched the seat off, so a copy of its present picture stays
        // behind to take the tart.
        var caught = new Prop(intruder.Renderer.Picture!, at: place, order: 7, name: "Caught");
        Object.Add(caught);
        Throw(place, PBC2_Smoke.ComesAfter);
        Object.Later(PBC2_Smoke.ComesAfter, () => stars.Copy(at: place));
        caught.FadeTo(0, 0.15f).After(PBC2_Smoke.ComesAfter).Then(caught.Destroy);
    }

    void Throw(Vector2 at, float creamSeconds)
    {
        SceneObject cake = tart.Copy(at: Input.Pointer.Position);
        cake.MoveTo(at, Flight).Then(() =>
        {
            cake.Destroy();
            SceneObject splash = cream.Copy(at: at);
            // Flight is taken off because this starts on landing: for an intruder 0.5 - 0.14 =
            // 0.36 seconds, so cream and copy begin to fade together.
            splash.FadeTo(0, 0.2f).After(creamSeconds - Flight).Then(splash.Destroy);
        });
    }
}
