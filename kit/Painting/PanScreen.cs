namespace Drawing.Tools;

/// <summary>Moves the camera over a picture, and never beyond its edges.</summary>
public class PanScreen : Component, ITools
{
    public required DrawingScript drawingScript;

    /// <summary>The picture around which nothing is seen.</summary>
    public required Visual gameBackground;

    /// <summary>Shines while the tool is in use.</summary>
    public SceneObject? selectedImage;

    public bool isSelected;

    protected Vector2 screenMinBounds, screenMaxBounds, touchStart;

    public void OnToolChange()
    {
        isSelected = drawingScript.CheckTool(AllTools.PanAndZoom);
        selectedImage?.Active = isSelected;
    }

    public virtual void Initialize() => (screenMinBounds, screenMaxBounds) = (gameBackground.Extent.Least, gameBackground.Extent.Most);

    /// <summary>Where the camera may go. A view that is larger than the picture stays at one of its edges.</summary>
    public Vector2 ClampCamera(Vector2 TargetPos)
    {
        Vector2 half = Camera.Area.Size / 2;
        return new(
            Within(TargetPos.X, screenMinBounds.X + half.X, screenMaxBounds.X - half.X),
            Within(TargetPos.Y, screenMinBounds.Y + half.Y, screenMaxBounds.Y - half.Y));
    }

    /// <summary>What lay under the finger when it came down stays under it.</summary>
    public void Pan()
    {
        if (!Input.Pointer.IsDown || (drawingScript.AdvancedScene && !isSelected)) return;
        Camera.Position = ClampCamera(Camera.Position + touchStart - Input.Pointer.Position);
    }

    protected override void OnFirstFrame() => Initialize();

    static float Within(float wanted, float least, float most) => wanted < least ? least : MathF.Min(wanted, most);
}

/// <summary>
/// Two fingers bring the picture nearer, and so does the mouse wheel. In the free drawing they do so only with the tool for it,
/// and then one finger moves the picture.
/// </summary>
public sealed class CameraZoom : PanScreen
{
    const float PerUnit = 0.01f, UnitsPerNotch = 40;

    /// <summary>Half the height of what is seen when it is nearest.</summary>
    public required float zoomOutMin;

    public float zoomOutMax;

    public override void Initialize()
    {
        base.Initialize();
        zoomOutMax = Camera.HalfHeight;
        World.Current.Camera.PaintInSteps();
    }

    /// <summary>What lies between the fingers stays there, also when they move on together.</summary>
    public void Zoom(float Increment)
    {
        Pointer one = Input.Touches[0], other = Input.Touches[^1];
        Vector2 middle = (one.ScreenPosition + other.ScreenPosition) / 2;
        Zoom(Increment, middle - (one.Moved + other.Moved) / 2, middle);
    }

    public void ZoomWithPan()
    {
        Zoom(Spread());
        Pan();
    }

    protected override void OnFrame()
    {
        Pointer finger = Input.Pointer;
        bool isFree = !drawingScript.AdvancedScene || isSelected;
        if (finger.IsOverInterface || !isFree) return;
        if (finger.WentDown) touchStart = finger.Position;
        if (Input.Wheel != 0) Zoom(Input.Wheel * UnitsPerNotch * PerUnit, finger.ScreenPosition, finger.ScreenPosition);
        if (Input.Touches.Count == 2)
        {
            if (drawingScript.AdvancedScene) ZoomWithPan();
            else Zoom(Spread());
        }
        else if (drawingScript.AdvancedScene) Pan();
    }

    /// <summary>How far the fingers have parted in this frame, in units of the world.</summary>
    static float Spread()
    {
        Pointer one = Input.Touches[0], other = Input.Touches[1];
        Vector2 now = one.ScreenPosition - other.ScreenPosition, before = now - one.Moved + other.Moved;
        return (now.Length() - before.Length()) * PerUnit;
    }

    void Zoom(float increment, Vector2 from, Vector2 to)
    {
        Vector2 held = Camera.ToWorld(from);
        Camera.HalfHeight = Math.Clamp(Camera.HalfHeight - increment, zoomOutMin, zoomOutMax);
        Camera.Position = ClampCamera(Camera.Position + held - Camera.ToWorld(to));
    }
}
