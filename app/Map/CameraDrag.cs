using Kelmo.App;

/// <summary>
/// Scrolls the map: it sticks to the finger, glides on when it is thrown, and follows the mouse wheel, the arrow keys and the arrows
/// at the screen's edge. It moves in frames and not in physics steps, so that it never judders.
/// </summary>
public sealed class CameraDrag : Component, IPressable, IDraggable, IWheelable
{
    const float DragBegins = 0.1f, WheelStep = 150, KeySpeed = 900, ArrivalSeconds = 1;

    /// <summary>A small hand throws the land so many times further than it has pushed: five swipes lead from end to end.</summary>
    const float Throw = 2.5f, Thrown = 150, ShortPush = 0.9f;

    /// <summary>Of the way that is left, so much is gone in a second; and at least so many units in a frame.</summary>
    const float Prompt = 12, Gliding = 2.6f, Least = 0.5f;

    /// <summary>Before the window got another shape: the part of the way up where the map was, and whether a theme's card was open.</summary>
    static readonly PerRun<(float Way, bool HasCard)?> kept = new();

    public bool lockXAxis;

    /// <summary>The highest place of the camera; the lowest is 0.</summary>
    public float maxHeigth;

    /// <summary>A finger that trembles moves nothing. A tenth of this is the way after which it drags.</summary>
    public float _dragSensitivity = 1;

    /// <summary>How far the map goes with the finger; with 1 it sticks to it.</summary>
    public float _dragMultiplier = 1;

    Vector2 camStartPoint, startDragPoint;
    Pointer? finger;                                                  // of several the one that came last
    float speed, goal, haste = Prompt;
    double dragBegan;

    /// <summary>Where the map opens: with the story that was played last, or where it was in a window of another shape.</summary>
    public static float Start =>
        kept.Value is var (way, _) ? way * Art.ThemeMap.Highest
        : Preferences.GetInt(ThemeSpot.LastPlayed) is > 0 and int last ? Art.ThemeMap.HeightFor(last)
        : 0;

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
        GoTo(DestinationPosition.Y, Prompt);                          // a finger stops it
    }

    public void OnRelease(Pointer pointer) => IsTouching = false;

    float IDraggable.DragBegins => IDraggable.Scrolling;

    public void OnDragBegin(Pointer pointer)
    {
        pointer.TakeOver(Object);                                     // no button under the finger is meant any more
        camStartPoint = Camera.Position;
        (finger, startDragPoint) = (pointer, pointer.DraggedFrom);
        dragBegan = Time.RealNow;
    }

    public void OnDrag(Pointer pointer)
    {
        if (pointer != finger) return;
        DeltaDrag = (pointer.ScreenPosition - startDragPoint) * _dragMultiplier;
        IsDrag |= DeltaDrag.Length() > _dragSensitivity * DragBegins;
        if (IsDrag) goal = Inside(camStartPoint - DeltaDrag).Y;
    }

    /// <summary>
    /// What was thrown comes to rest where whole rows are seen. A small hand often holds still for a moment before it lets go: a short push
    /// counts as a throw all the same.
    /// </summary>
    public void OnDragEnd(Pointer pointer)
    {
        if (pointer != finger) return;
        IsDrag = false;
        float seconds = (float)(Time.RealNow - dragBegan), pushed = (goal - camStartPoint.Y) / MathF.Max(seconds, 0.1f);
        if (seconds < ShortPush && MathF.Abs(pushed) > MathF.Abs(speed)) speed = pushed;
        if (MathF.Abs(speed) > Thrown) GoTo(MathF.Round((goal + speed * Throw / Gliding) / Art.ThemeMap.RowHeight) * Art.ThemeMap.RowHeight, Gliding);
    }

    public void OnWheel(Pointer pointer, float notches) => Steer(notches * WheelStep);

    /// <summary>For a window of another shape.</summary>
    public void ReopenHere()
    {
        kept.Value = (DestinationPosition.Y / MathF.Max(1, maxHeigth), Scenes.Find<ThemeBanner>() is not null);
        Scenes.Reload();
    }

    /// <summary>The cover opens when the camera is there.</summary>
    protected override void OnFirstFrame()
    {
        DestinationPosition = Inside(new Vector2(0, Start));
        if (kept.Value is (_, true)) ThemeBanner.Open();
        kept.Value = null;
        goal = DestinationPosition.Y;
        Camera.Position = DestinationPosition;
        Run(FadeController.FadeTo(0, ArrivalSeconds));
    }

    protected override void OnFrame()
    {
        float delta = Time.RealDelta, before = DestinationPosition.Y;
        if (Input.Vertical != 0) Steer(Input.Vertical * KeySpeed * delta);
        if (IsDrag)
        {
            DestinationPosition = Inside(DestinationPosition with { Y = goal });
            speed = float.Lerp(speed, (DestinationPosition.Y - before) / delta, 0.4f);
        }
        else DestinationPosition = DestinationPosition with { Y = Smooth.Towards(before, goal, MathF.Abs(goal - before) * MathF.Min(1, haste * delta) + Least) };
        if (DestinationPosition != Camera.Position) Camera.Position = DestinationPosition;
    }

    /// <summary>Wheel, keys and arrows are obeyed at once, also while the map still glides.</summary>
    public void Steer(float way) => GoTo((haste == Gliding ? DestinationPosition.Y : goal) + way, Prompt);

    void GoTo(float height, float haste)
    {
        goal = Inside(new Vector2(0, height)).Y;
        this.haste = haste;
    }

    Vector2 Inside(Vector2 place) => new(lockXAxis ? 0 : place.X, Math.Clamp(place.Y, 0, maxHeigth));
}
