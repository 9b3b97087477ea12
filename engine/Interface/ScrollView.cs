using SkiaSharp;

namespace Engine;

/// <summary>
/// A window onto something larger, which a finger pushes and the mouse wheel turns; it runs on a little and stops at its
/// ends. Buttons in it still work. Its content is a child of the same object:
/// <code>new SceneObject("Shelf") { new ScrollView(800, 400, books), books }</code>
/// </summary>
public class ScrollView(float width, float height, SceneObject content) : Visual, IDraggable, IWheelable
{
    const float UnitsPerNotch = 90, SpeedLeftAfterASecond = 0.08f, Stretch = 0.4f;

    readonly Clip clip = new(width, height);
    Vector2 home, grabbed, from, before, speed;
    Pointer? finger;                                                  // of several the one that came last
    bool runsOn;

    public SceneObject Content { get; } = content;

    public bool Horizontal { get; set; } = true;

    public bool Vertical { get; set; } = true;

    /// <summary>Free room around the content, which is measured by what can be seen of it.</summary>
    public float Margin { get; set; }

    /// <summary>How far it is scrolled, from 0 at the left and at the top to 1 at the other end: for scrollbars.</summary>
    public Vector2 Scrolled
    {
        get
        {
            var (least, most) = Limits();
            Vector2 way = most - least, at = Content.Position;
            return new Vector2(way.X > 0 ? Math.Clamp((most.X - at.X) / way.X, 0, 1) : 0, way.Y > 0 ? Math.Clamp((at.Y - least.Y) / way.Y, 0, 1) : 0);
        }
        set
        {
            var (least, most) = Limits();
            speed = default;
            SetContentPosition(new Vector2(most.X + (least.X - most.X) * value.X, least.Y + (most.Y - least.Y) * value.Y));
        }
    }

    public override IEnumerable<Picture> Pictures => [];

    public override SKRect Bounds => SKRect.Create(-width / 2, -height / 2, width, height);

    public override void Draw(Painter painter) { }

    /// <summary>Every move of the content goes through here.</summary>
    public virtual void SetContentPosition(Vector2 position) => Content.Position = position;

    float IDraggable.DragBegins => IDraggable.Scrolling;

    public void OnDragBegin(Pointer pointer)
    {
        pointer.TakeOver(Object);                                     // the button that was pressed is not meant any more
        (finger, runsOn, from, speed) = (pointer, true, Object.ToOwn(Camera.ToWorld(pointer.DraggedFrom)), default);
        grabbed = before = Content.Position;
    }

    public void OnDrag(Pointer pointer)
    {
        if (pointer != finger) return;
        Vector2 way = Object.ToOwn(pointer.Position) - from, wanted = grabbed + new Vector2(Horizontal ? way.X : 0, Vertical ? way.Y : 0), allowed = Within(wanted);
        SetContentPosition(allowed + (wanted - allowed) * Stretch);
    }

    public void OnDragEnd(Pointer pointer)
    {
        if (pointer == finger) finger = null;
    }

    public void OnWheel(Pointer pointer, float notches)
    {
        var (least, most) = Limits();
        bool down = Vertical && most.Y > least.Y;
        Push((down ? new Vector2(0, -notches) : new Vector2(notches, 0)) * UnitsPerNotch);
    }

    /// <summary>Moves the content at once, as far as it goes.</summary>
    public void Push(Vector2 way)
    {
        speed = default;
        SetContentPosition(Within(Content.Position + way));
    }

    protected override void OnCreated()
    {
        Touchable = true;
        Object.Size = new Vector2(width, height);
        Object.Add(clip);
        home = Content.Position;
    }

    /// <summary>Now the content is laid out. What is larger than the window begins at its upper left corner.</summary>
    protected override void OnFirstFrame()
    {
        if (Content.Position != home) return;                         // somebody has scrolled already
        var (least, most) = Limits();
        SetContentPosition(new Vector2(most.X, least.Y));
    }

    protected override void OnDisabled() => (finger, runsOn) = (null, false);

    protected override void OnFrame()
    {
        if (finger is not null)
        {
            speed = Vector2.Lerp(speed, (Content.Position - before) / Time.RealDelta, 0.35f);
            before = Content.Position;
        }
        else if (runsOn) RunOn();
    }

    void RunOn()
    {
        foreach (Pointer pointer in World.Current.Input.Pointers)
            if (pointer.WentDown && Contains(pointer.Position)) speed = default;      // a finger stops it
        Vector2 at = Content.Position, allowed = Within(at);
        if (Vector2.Distance(allowed, at) > 0.5f)
        {
            speed = default;
            SetContentPosition(Vector2.Lerp(at, allowed, 0.2f));
            return;
        }
        if (speed.Length() > 10) SetContentPosition(at + speed * Time.RealDelta);
        else runsOn = false;
        speed *= MathF.Pow(SpeedLeftAfterASecond, Time.RealDelta);
    }

    Vector2 Within(Vector2 position)
    {
        var (least, most) = Limits();
        return Vector2.Clamp(position, least, most);
    }

    /// <summary>Where the content may lie so that it fills the window. If it is smaller, it stays where it was put.</summary>
    (Vector2 Least, Vector2 Most) Limits()
    {
        Area room = Room.Of(Content, Object);
        Vector2 half = new Vector2(width, height) / 2 - new Vector2(Margin);
        Vector2 least = half - (room.Most - Content.Position), most = -half - (room.Least - Content.Position);
        if (!Horizontal || least.X >= most.X) least.X = most.X = home.X;
        if (!Vertical || least.Y >= most.Y) least.Y = most.Y = home.Y;
        return (least, most);
    }
}
