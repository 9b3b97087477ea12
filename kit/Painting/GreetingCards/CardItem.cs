namespace Kelmo.Games.GreetingCards;

/// <summary>A thing on the card that can be dragged: a message, a drawing, a sticker. Its parts are <see cref="CardPart"/>s.</summary>
public abstract class CardItem : Component, IDraggable
{
    /// <summary>A small child's tap drifts so far and still colours: once a thing has been moved, taps colour no more.</summary>
    public const float StillATap = 36;

    /// <summary>Off, it stays where it is, and a finger that scribbles over a part of it has tapped that part.</summary>
    public bool dragOnSurfaces = true;

    /// <summary>What was under the finger last; the thing lies as it does.</summary>
    public SceneObject? m_DraggingPlane;

    public Vector2 offset;

    /// <summary>The nearest component of that kind, on the object or above it.</summary>
    public static T? FindInParents<T>(SceneObject? from) where T : class => from?.FindAbove<T>();

    float IDraggable.DragBegins => StillATap;

    void IDraggable.OnDrag(Pointer pointer)
    {
        if (!dragOnSurfaces || CardMaking.Live is not CardMaking maker || maker.state is STATE.PAUSADO or STATE.REDIMENSIONANDO) return;
        maker.selectedDrawing = this;
        maker.state = STATE.MOVENDO;
        SetDraggedPosition(pointer);
        Object.ToFront();
        World.Current.Log.Write("DEBUG: OnDrag");
    }

    void IDraggable.OnDragEnd(Pointer pointer)
    {
        if (!dragOnSurfaces) World.Current.Input.HitAt(Camera.ToWorld(pointer.PressedAt))?.Components.OfType<CardPart>().FirstOrDefault()?.PointerClickAction();
        if (!dragOnSurfaces || CardMaking.Live is not { state: STATE.MOVENDO }) return;
        UpdateZAxis();
        StayOnPaper();
        World.Current.Log.Write("DEBUG: OnEndDrag");
    }

    public void SetDraggedPosition(Pointer pointer)
    {
        if (!dragOnSurfaces || CardMaking.Live is not { state: STATE.MOVENDO }) return;
        if (pointer.Under.FirstOrDefault() is SceneObject plane) m_DraggingPlane = plane;
        if (m_DraggingPlane.Alive()) Object.Angle += AngleOf(m_DraggingPlane) - AngleOf(Object);
        Object.WorldPosition = pointer.Position + offset;
    }

    /// <summary>What was dropped last lies on top of everything.</summary>
    public void UpdateZAxis() => Object.ToFront();

    /// <summary>Its middle must not leave the paper, or nobody could take it again.</summary>
    void StayOnPaper()
    {
        Vector2 edge = Object.Parent!.Size * 0.44f, nearest = Vector2.Clamp(Object.Position, -edge, edge);
        if (nearest != Object.Position) Object.SlideTo(nearest, 0.25f, Ease.OutBack);
    }

    static float AngleOf(SceneObject it)
    {
        float angle = 0;
        for (SceneObject? at = it; at is not null; at = at.Parent) angle += at.Angle;
        return angle;
    }
}
