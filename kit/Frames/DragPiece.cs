namespace Kelmo.Games.Generics;

/// <summary>
/// A thing that follows the finger. Let go over one of its targets it asks whether it belongs there; else, or when the
/// answer is no, it glides back home. Small fingers miss: what is nearly there counts.
/// <code>new DragPiece { targets = [manger], onDrop = (piece, place) => gift.FitsInto(place) }</code>
/// </summary>
public sealed class DragPiece : Component, IPressable, IDraggable
{
    public IReadOnlyList<SceneObject> targets = [];

    /// <summary>Whether the piece stays where it was dropped. The game moves it to its exact place.</summary>
    public Func<DragPiece, SceneObject, bool> onDrop = (_, _) => false;

    public Action? onPick, onHome;

    /// <summary>So far from a target's middle, in units of the world, it still counts as dropped on it.</summary>
    public float reach = 90;

    public float homeSeconds = 0.35f;

    /// <summary>Cleared for a piece that has found its place.</summary>
    public bool canClick = true;

    Vector2 grip;
    bool isCarried;

    public Vector2 Home { get; set; }

    public void OnPress(Pointer pointer)
    {
        if (!canClick) return;
        isCarried = true;
        Object.StopTweens();
        Object.ToFront();
        grip = Object.WorldPosition - pointer.Position;
        onPick?.Invoke();
    }

    public void OnDrag(Pointer pointer)
    {
        if (isCarried) Object.WorldPosition = pointer.Position + grip;
    }

    public void OnRelease(Pointer pointer)
    {
        if (!isCarried) return;
        isCarried = false;
        SceneObject? target = Below();
        if (target is not null && onDrop(this, target)) canClick = false;
        else GoHome();
    }

    public void GoHome()
    {
        onHome?.Invoke();
        Object.SlideTo(Home, homeSeconds);
    }

    protected override void OnCreated() => Home = Object.Position;

    /// <summary>Hidden in the middle of a drag, it is found at home again.</summary>
    protected override void OnDisabled()
    {
        if (!isCarried) return;
        isCarried = false;
        Object.Position = Home;
    }

    SceneObject? Below() => targets
        .Where(target => target.Alive() && target.IsActive)
        .Select(target => (Target: target, Distance: Vector2.Distance(target.WorldPosition, Object.WorldPosition)))
        .Where(near => near.Distance <= reach)
        .OrderBy(near => near.Distance)
        .Select(near => near.Target)
        .FirstOrDefault();
}
