/// <summary>Walks to where the map was tapped; a drag moves the map and not him.</summary>
public sealed class PointerNavigation : Component
{
    const float DragBegins = 0.1f, Nothing = 0.00001f;

    /// <summary>Units a second, and how near is near enough.</summary>
    public float _speed = 1, StopDistance = 0.5f;

    public Action<Vector2>? OnPlayerMove;

    Vector2 _targetPosition, _lastClickedPosition;

    public bool IsDragging { get; private set; }

    protected override void OnCreated() => _targetPosition = Object.WorldPosition;

    protected override void OnFrame()
    {
        FollowPointer(Input.Pointer);
        Vector2 way = _targetPosition - Object.WorldPosition;
        float distance = way.Length();
        if (distance <= StopDistance) return;
        if (distance > Nothing) Object.WorldPosition += way / distance * _speed * Time.Delta;
        OnPlayerMove?.Invoke(Object.WorldPosition);
    }

    void FollowPointer(Pointer pointer)
    {
        if (pointer.WentDown) (IsDragging, _lastClickedPosition) = (false, pointer.Position);
        if (pointer.IsDown && Vector2.Distance(pointer.Position, _lastClickedPosition) > DragBegins) IsDragging = true;
        if (!pointer.WentUp) return;
        if (!IsDragging) _targetPosition = _lastClickedPosition;
        IsDragging = false;
    }
}

/// <summary>Draws what stands further along an axis behind the rest: with (0, 1), who stands lower is in front.</summary>
public sealed class SortingAxisCamera : Component
{
    public Vector2 Axis = Vector2.UnitY;

    protected override void OnAfterFrame()
    {
        IReadOnlyList<SceneObject> row = Object.Children;
        for (int i = 1; i < row.Count; i++)
            for (int k = i; k > 0 && Distance(row[k]) > Distance(row[k - 1]); k--) row[k].Index = k - 1;
    }

    float Distance(SceneObject it) => Vector2.Dot(it.Position, Axis);
}
