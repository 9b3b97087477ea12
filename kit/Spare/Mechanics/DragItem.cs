namespace Dravon.Mekto.Mechanics;

/// <summary>
/// Tells how a finger drags it and whether it was let go over a <see cref="DropSpot"/>. It doesn't move by itself; all
/// places are on the screen, from its middle.
/// </summary>
public class DragItem : Component, IPressable, IDraggable
{
    /// <summary>A drop spot has just taken it.</summary>
    internal bool dragInSpot;

    public Action? onPressDown, onDropInSpot, onDropOutSpot;
    public Action<Vector2>? onDragMove, onDragEnd;

    /// <summary>Where it was when it was pressed.</summary>
    protected Vector2 originPosition;

    protected Vector2 lastMousePosition;

    public Action<Vector2>? OnDragBegin { get; set; }

    public virtual void OnPress(Pointer pointer) => onPressDown?.Invoke();

    public virtual void BeginDrag(Pointer pointer)
    {
        lastMousePosition = pointer.ScreenPosition;
        OnDragBegin?.Invoke(pointer.ScreenPosition);
    }

    public virtual void OnDrag(Pointer pointer)
    {
        UpdatePosition(pointer.ScreenPosition);
        onDragMove?.Invoke(pointer.ScreenPosition);
        lastMousePosition = pointer.ScreenPosition;
    }

    public virtual void OnDragEnd(Pointer pointer)
    {
        (dragInSpot ? onDropInSpot : onDropOutSpot)?.Invoke();
        dragInSpot = false;
        onDragEnd?.Invoke(pointer.ScreenPosition);
    }

    public virtual void UpdatePosition(Vector2 dragPosition) { }

    public void BackToOrigin() => UpdatePosition(originPosition);

    void IDraggable.OnDragBegin(Pointer pointer) => BeginDrag(pointer);
}

/// <summary>What is dropped on it knows that it has arrived.</summary>
public class DropSpot : Component, IDropTarget
{
    public virtual void OnDrop(SceneObject dragged, Pointer pointer)
    {
        if (dragged.Components.OfType<DragItem>().FirstOrDefault() is DragItem item) item.dragInSpot = true;
    }
}
