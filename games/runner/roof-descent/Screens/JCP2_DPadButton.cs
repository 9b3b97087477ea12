namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Pushes in its direction in every frame, as long as a finger or its key holds it.</summary>
public sealed class JCP2_DPadButton(Button button) : Component
{
    public bool m_clicking;

    public required Vector2 Value { get; init; }

    public required Action<Vector2> OnHold { get; init; }

    protected override void OnFrame()
    {
        m_clicking = button.IsHeld;
        if (m_clicking && Time.Delta > 0) OnHold(Value);
    }

    protected override void OnDisabled() => m_clicking = false;
}
