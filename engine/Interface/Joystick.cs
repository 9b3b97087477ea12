namespace Engine;

/// <summary>
/// A knob that is pushed in any direction, for walking about. The arrow keys push it too, while it can be seen and
/// nothing lies over it. Subclasses draw it, with the knob at <see cref="Knob"/>.
/// </summary>
/// <param name="reach">How far the knob can be pushed.</param>
public abstract class Joystick(float reach) : Visual, IPressable, IDraggable
{
    Vector2 pushed;
    bool isHeld;

    /// <summary>Up to 1 long, y upwards; nothing when it is let go or covered.</summary>
    public Vector2 Direction
    {
        get
        {
            Vector2 way = isHeld ? pushed : Shortened(new Vector2(Input.Horizontal, Input.Vertical));
            return way != default && IsFree ? way : default;
        }
    }

    public Vector2 Knob => Direction * reach;

    public void OnPress(Pointer pointer)
    {
        isHeld = true;
        OnDrag(pointer);
    }

    public void OnDrag(Pointer pointer) => pushed = Shortened(Object.ToOwn(pointer.Position) / reach);

    public void OnRelease(Pointer pointer)
    {
        if (World.Current.Input.AlsoOn(Object, pointer) is not Pointer other) LetGo();
        else if (isHeld) OnDrag(other);
    }

    /// <summary>Whoever holds it has to press it anew.</summary>
    public void LetGo() => isHeld = false;

    protected override void OnCreated() => Touchable = true;

    protected override void OnDisabled() => LetGo();

    static Vector2 Shortened(Vector2 way) => way.Length() > 1 ? Vector2.Normalize(way) : way;
}
