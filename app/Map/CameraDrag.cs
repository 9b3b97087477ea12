using Kelmo.App;

/// <summary>
/// Scrolls the map: it sticks to the finger, glides on when it is thrown, and follows the mouse wheel, the arrow keys and the arrows
/// at the screen's edge. It moves in frames and not in physics steps, so that it never judders.
/// </summary>
public sealed class CameraDrag : Component, IPressable, IDraggable, IWheelable
{
    const float DragBegins = 0.1f, Slowing = 3, WheelStep = 150, KeySpeed = 900, ArrivalSeconds = 1;

    public bool lockXAxis;

    /// <summary>The highest place of the camera; the lowest is 0.</summary>
    public float maxHeigth;

    /// <summary>A finger that trembles moves nothing. A tenth of this is the way after which it drags.</summary>
    public float _dragSensitivity = 1;

    /// <summary>How far the map goes with the finger; with 1 it sticks to it.</summary>
    public float _dragMultiplier = 1;

    Vector2 camStartPoint, startDragPoint;
    float speed, wheelGoal;

    /// <summary>How far the finger has dragged the map.</summary>
    public Vector2 DeltaDrag { get; private set; }

    /// <summary>Where the camera goes next.</summary>
    public Vector2 DestinationPosition { get; private set; }

    public bool IsTouching { get; private set; }

    public bool IsDrag { get; private set; }

    public void OnPress(Pointer pointer)
    {
        IsTouching = true;
        speed = 0;
        wheelGoal = DestinationPosition.Y;
    }

    public void OnRelease(Pointer pointer) => IsTouching = false;

    float IDraggable.DragBegins => IDraggable.Scrolling;

    public void OnDragBegin(Pointer pointer)
    {
        pointer.TakeOver(Object);                                     // no button under the finger is meant any more
        camStartPoint = Camera.Position;
        startDragPoint = pointer.ScreenPosition;
    }

    public void OnDrag(Pointer pointer)
    {
        DeltaDrag = (pointer.ScreenPosition - startDragPoint) * _dragMultiplier;
        IsDrag |= DeltaDrag.Length() > _dragSensitivity * DragBegins;
        if (IsDrag) wheelGoal = Inside(camStartPoint - DeltaDrag).Y;
    }

    public void OnDragEnd(Pointer pointer) => IsDrag = false;

    public void OnWheel(Pointer pointer, float notches) => Steer(notches * WheelStep);

    /// <summary>Begins where the child played last; the cover opens when the camera is there.</summary>
    protected override void OnFirstFrame()
    {
        int last = Preferences.GetInt(ThemeSpot.LastPlayed);
        DestinationPosition = Inside(new Vector2(0, last > 0 ? Art.ThemeMap.HeightFor(last) : 0));
        wheelGoal = DestinationPosition.Y;
        Camera.Position = DestinationPosition;
        Run(FadeController.FadeTo(0, ArrivalSeconds));
    }

    protected override void OnFrame()
    {
        float delta = Time.RealDelta, before = DestinationPosition.Y;
        if (Input.Vertical != 0) Steer(Input.Vertical * KeySpeed * delta);
        if (IsDrag)
        {
            DestinationPosition = Inside(DestinationPosition with { Y = wheelGoal });
            speed = float.Lerp(speed, (DestinationPosition.Y - before) / delta, 0.4f);
        }
        else
        {
            speed *= MathF.Exp(-Slowing * delta);
            if (MathF.Abs(speed) > 4) wheelGoal = Inside(new Vector2(0, before + speed * delta)).Y;
            DestinationPosition = DestinationPosition with { Y = MathF.Abs(speed) > 4 ? wheelGoal : Smooth.Towards(before, wheelGoal, MathF.Abs(wheelGoal - before) * 12 * delta + 0.5f) };
        }
        if (DestinationPosition != Camera.Position) Camera.Position = DestinationPosition;
    }

    /// <summary>Wheel, keys and arrows are obeyed at once, also while the map still glides.</summary>
    public void Steer(float way)
    {
        speed = 0;
        wheelGoal = Inside(new Vector2(0, wheelGoal + way)).Y;
    }

    Vector2 Inside(Vector2 place) => new(lockXAxis ? 0 : place.X, Math.Clamp(place.Y, 0, maxHeigth));
}
