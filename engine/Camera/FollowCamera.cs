namespace Engine;

/// <summary>
/// Leads the camera after an object. Target, size and limits may change in play: the view then goes over softly. Of
/// several that are switched on, the one of the highest priority leads, and among equals the latest.
/// </summary>
public sealed class FollowCamera(SceneObject? target = null) : Component
{
    static readonly PerRun<List<FollowCamera>> all = new(() => []);

    Vector2 speed;
    float growth;

    public SceneObject? Target { get; set; } = target;

    /// <summary>Where the middle of the view is, seen from the target.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>About so long the view lags behind; 0 ties it to the target.</summary>
    public float Seconds { get; set; } = 0.25f;

    /// <summary>Half the height of what is seen; left out, the size stays as it is.</summary>
    public float? HalfHeight { get; set; }

    /// <summary>Nothing outside is seen.</summary>
    public Area? Limits { get; set; }

    /// <summary>The view never goes up and down, as in a running game.</summary>
    public bool KeepsHeight { get; init; }

    public int Priority { get; set; }

    static FollowCamera? Leader
    {
        get
        {
            FollowCamera? leader = null;
            foreach (FollowCamera one in all.Value)
                if (leader is null || one.Priority >= leader.Priority) leader = one;
            return leader;
        }
    }

    /// <summary>Goes to the target at once: after a jump to another place.</summary>
    public void Jump() => Lead(0);

    protected override void OnEnabled() => all.Value.Add(this);

    protected override void OnDisabled() => all.Value.Remove(this);

    protected override void OnFirstFrame()
    {
        if (Leader == this && !World.Current.Camera.IsLed) Jump();    // the scene begins with the right view
    }

    protected override void OnAfterFrame()
    {
        if (Leader == this) Lead(Seconds);
    }

    void Lead(float seconds)
    {
        World.Current.Camera.IsLed = true;
        float size = HalfHeight ?? Camera.HalfHeight;
        Camera.HalfHeight = seconds == 0 ? size : Smooth.Damp(Camera.HalfHeight, size, ref growth, seconds);
        if (!Target.Alive()) return;
        Vector2 goal = Target.DrawnPosition + Offset;
        if (KeepsHeight) goal.Y = Camera.Position.Y;
        if (Limits is Area limits) goal = limits.Hold(goal, Camera.ScreenSize / Camera.Zoom);
        bool isThere = Vector2.Distance(Camera.Position, goal) < size * 1e-4f;               // a tenth of a pixel: a still screen costs nothing
        Camera.Position = seconds == 0 || isThere ? goal : Smooth.Damp(Camera.Position, goal, ref speed, seconds);
    }
}
