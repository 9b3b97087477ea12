/*
 * Animates a round window by one number, the cutoff. SpriteMask turns that number into the radius
 * of a clip on its object, and FxFeedbackSpriteMask changes it at once or frame by frame in a
 * routine. Playing shows the mask first, then sets or moves the cutoff; the routine may hide it
 * again at its end. The running routine is kept in a field, which decides whether a new play may
 * start and whether there is anything to stop.
 */
namespace Dravon.Mekto.Fx;

/// <summary>A round window in its object: at 0 it is open, at 1 nothing is seen any more.</summary>
public sealed class SpriteMask(float radius) : Component
{
    float cutoff;

    public float AlphaCutoff
    {
        get => cutoff;
        set
        {
            // The value is kept as given, only the radius is clamped: with radius 100, 0.25 leaves
            // 75 open, and 1.5 leaves 0 but reads back as 1.5.
            cutoff = value;
            float open = radius * (1 - Math.Clamp(value, 0, 1));
            Window.Shape = Shape.Oval(0, 0, open, open);
        }
    }

    Clip Window { get; } = new(Shape.Oval(0, 0, radius, radius));

    protected override void OnCreated() => Object.Add(Window);
}

/// <summary>Opens or closes a window over a picture.</summary>
public sealed class FxFeedbackSpriteMask : FxFeedback
{
    public enum Modes { OverTime, Instant, ToDestination }

    static readonly PerRun<bool> authorized = new(true);

    public SpriteMask? BoundSpriteMask;
    public Modes Mode = Modes.OverTime;
    public float Duration = 0.2f;

    /// <summary>Hidden at first and after each movement.</summary>
    public bool StartsOff;

    /// <summary>May begin again while it still moves.</summary>
    public bool AllowAdditivePlays;

    public float InstantAlpha = 1;
    public Easing Curve = Ease.InCubic;
    public float CurveRemapZero, CurveRemapOne = 1, DestinationAlpha = 1;

    Routine? movement;
    float _initialValue;

    /// <summary>Switches off all effects of this kind.</summary>
    public static ref bool FeedbackTypeAuthorized => ref authorized.Value;

    public override float FeedbackDuration
    {
        get => Mode == Modes.Instant ? 0 : Duration * TimeMultiplier;
        set => Duration = value;
    }

    protected override void CustomInitialization(SceneObject owner)
    {
        if (Active && StartsOff) Turn(false);
        if (BoundSpriteMask is not null) _initialValue = BoundSpriteMask.AlphaCutoff;
    }

    protected override void CustomPlayFeedback(Vector2 position, float intensity = 1)
    {
        if (!Active || !FeedbackTypeAuthorized) return;
        // Read afresh at each play, so that ToDestination sets out from where the window stands
        // now.
        if (BoundSpriteMask is not null) _initialValue = BoundSpriteMask.AlphaCutoff;
        Turn(true);
        if (Mode == Modes.Instant)
        {
            if (BoundSpriteMask is not null) BoundSpriteMask.AlphaCutoff = InstantAlpha;
        }
        else if (movement is not { IsDone: false } || AllowAdditivePlays) movement = Run(SpriteMaskSequence());
    }

    protected override void CustomStopFeedback(Vector2 position, float intensity = 1)
    {
        // Stopping leaves the window as open and as visible as it is at that moment.
        if (!Active || !FeedbackTypeAuthorized || movement is not { IsDone: false }) return;
        base.CustomStopFeedback(position, intensity);
        movement.Stop();
        movement = null;
    }

    /// <summary>
    /// A movement left here unfinished would keep later plays from starting.
    /// </summary>
    protected override void OnDisabled() => movement = null;

    IEnumerator<Wait> SpriteMaskSequence()
    {
        float length = FeedbackDuration, journey = PlaysBackwards ? length : 0;
        IsPlaying = true;
        // A length of 0 skips the loop and so the division. With Duration 0.2 and TimeMultiplier 2
        // the length is 0.4, so after 0.1 seconds the curve gets 0.25.
        while (journey >= 0 && journey <= length && length > 0)
        {
            SetAlpha(journey / length);
            yield return Wait.Frame;
            journey += PlaysBackwards ? -Time.Delta : Time.Delta;
        }
        // The last step overshoots the range and ends the loop, so the exact end is set here.
        SetAlpha(PlaysBackwards ? 0 : 1);
        if (StartsOff) Turn(false);
        IsPlaying = false;
    }

    void SetAlpha(float t)
    {
        if (BoundSpriteMask is null) return;
        BoundSpriteMask.AlphaCutoff = Mode switch
        {
            Modes.OverTime => float.Lerp(CurveRemapZero, CurveRemapOne, Curve(t)),
            Modes.ToDestination => float.Lerp(_initialValue, DestinationAlpha, Curve(t)),
            _ => 0,
        };
    }

    void Turn(bool status)
    {
        if (BoundSpriteMask is null) return;
        BoundSpriteMask.Object.Active = status;
        BoundSpriteMask.Enabled = status;
    }
}
