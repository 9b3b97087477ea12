namespace Kelmo.Games.Generics;

/// <summary>
/// Whatever can be pressed or taken comes a little nearer as soon as the mouse lies on it. One for the whole program; a game
/// has nothing to do for it. Things that are only tapped don't answer: in many games they have to be found. Nor does what
/// has found its place for good.
/// </summary>
public sealed class MouseAnswer : Component
{
    const float Nearer = 0.07f, Seconds = 0.12f;

    /// <summary>Units: what is large would lie on its neighbours if it grew like a button.</summary>
    const float Most = 14;

    SceneObject? over;

    protected override void OnFrame()
    {
        Pointer mouse = Input.Pointer;
        if (mouse.Moved == default && !mouse.WentUp && !mouse.IsDown && !mouse.IsAway && (over is null || over.IsActive)) return;
        SceneObject? now = mouse.IsAway || mouse.IsDown ? null : Offered(World.Current.Input.HitAt(mouse.Position));
        if (now == over) return;
        Bring(over, 1);
        if (now is null) over = null;
        else Bring(over = now, 1 + MathF.Min(Nearer, Most / MathF.Max(1, Room.Of(now).Size.X * Camera.Zoom)));
    }

    /// <summary>The thing itself or what it is a part of.</summary>
    static SceneObject? Offered(SceneObject? it)
    {
        for (; it is not null; it = it.Parent)
            foreach (Component component in it.Components)
            {
                if (component is Button { Interactable: true }) return it;
                if (component is IDraggable { DragBegins: < IDraggable.Scrolling } and IPressable and not Visual and not DragPiece { canClick: false }) return it;
            }
        return null;
    }

    void Bring(SceneObject? it, float size)
    {
        if (it.Alive()) Object.Change(it.Magnify, size, Seconds, magnify => it.Magnify = magnify).InRealTime();
    }
}
