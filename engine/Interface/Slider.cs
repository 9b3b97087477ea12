namespace Engine;

/// <summary>A knob on a track, moved by a finger or a tap beside it. Subclasses draw it, with the knob at <see cref="KnobX"/>.</summary>
public abstract class Slider : Visual, IPressable, IDraggable
{
    float value;

    /// <param name="track">The knob's way from end to end.</param>
    protected Slider(float track, Action<float> onChange, float value = 0)
    {
        Track = track;
        OnChange = onChange;
        this.value = value;
        Touchable = true;
    }

    public Action<float> OnChange { get; set; }

    public float Track { get; }

    public float Least { get; set; }

    public float Most { get; set; } = 1;

    public bool Interactable { get; set; } = true;

    /// <summary>Always between the ends. A change is told, whoever makes it.</summary>
    public float Value
    {
        get => value;
        set
        {
            float before = this.value;
            SetQuietly(value);
            if (this.value != before) OnChange(this.value);
        }
    }

    /// <summary>The knob's place on the track, whose middle is 0.</summary>
    public float KnobX => ((value - Least) / MathF.Max(Most - Least, 1e-6f) - 0.5f) * Track;

    protected bool IsHeld { get; private set; }

    public void SetQuietly(float wanted) => value = Math.Clamp(wanted, Least, Most);

    public void OnPress(Pointer pointer)
    {
        IsHeld = Interactable;
        Follow(pointer);
    }

    public void OnDrag(Pointer pointer) => Follow(pointer);

    public void OnRelease(Pointer pointer) => IsHeld = false;

    protected override void OnDisabled() => IsHeld = false;

    void Follow(Pointer pointer)
    {
        if (IsHeld) Value = Least + (Object.ToOwn(pointer.Position).X / Track + 0.5f) * (Most - Least);
    }
}
