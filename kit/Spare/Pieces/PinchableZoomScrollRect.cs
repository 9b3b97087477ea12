/// <summary>A scrolled picture that two fingers or the mouse wheel make larger, around the place where they are.</summary>
public sealed class PinchableZoomScrollRect(float width, float height, SceneObject content) : ScrollView(width, height, content), IWheelable
{
    const float Same = 0.001f;

    public float _minZoom = 1, _maxZoom = 3;

    /// <summary>How fast the picture follows, the part of the way in a second.</summary>
    public float _zoomLerpSpeed = 10;

    /// <summary>The part that a notch of the wheel adds.</summary>
    public float _mouseWheelSensitivity = 0.1f;

    /// <summary>Set by a pinch until all fingers have gone: the last one doesn't push the picture.</summary>
    public bool blockPan;

    float _startPinchDist, _startPinchZoom;
    Vector2 _startPinchScreenPosition;
    bool _isPinching;

    /// <summary>What the picture grows or shrinks to.</summary>
    public float _currentZoom { get; private set; } = 1;

    public override void SetContentPosition(Vector2 position)
    {
        if (!_isPinching && !blockPan) base.SetContentPosition(position);
    }

    void IWheelable.OnWheel(Pointer pointer, float notches)
    {
        _startPinchScreenPosition = pointer.Position;
        ZoomTo(_currentZoom * (1 + notches * _mouseWheelSensitivity));
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        Pointer[] touches = [.. Input.Touches.Where(touch => touch.IsDown)];
        if (touches.Length == 2) Pinch(touches[0].Position, touches[1].Position);
        else _isPinching = false;
        if (touches.Length == 0) blockPan = false;
        if (MathF.Abs(Content.Scale.X - _currentZoom) > Same) Follow();
    }

    void Pinch(Vector2 one, Vector2 other)
    {
        float distance = MathF.Max(1, Vector2.Distance(one, other));
        if (!_isPinching)
        {
            (_isPinching, blockPan, _startPinchDist, _startPinchZoom) = (true, true, distance, _currentZoom);
            _startPinchScreenPosition = (one + other) / 2;
        }
        ZoomTo(_startPinchZoom * distance / _startPinchDist);
    }

    void ZoomTo(float zoom) => _currentZoom = Math.Clamp(zoom, _minZoom, _maxZoom);

    /// <summary>What lies under the fingers stays there.</summary>
    void Follow()
    {
        float scale = float.Lerp(Content.Scale.X, _currentZoom, Math.Clamp(_zoomLerpSpeed * Time.RealDelta, 0, 1));
        Vector2 under = Object.ToOwn(_startPinchScreenPosition);
        base.SetContentPosition(under + (Content.Position - under) * (scale / Content.Scale.X));
        Content.Scale = new Vector2(scale);
    }
}
