using Engine.Physics;
using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// Lies on the button to jump, for who has only a mouse: a press that comes while something is in the way is kept until the way is free,
/// and then leads over it, whatever the finger does meanwhile.
/// </summary>
/// <param name="steers">Where an arrow is held, -1 or 1.</param>
sealed class Takeoff(PlayerCollider kiro, Func<Guide> guide, Func<float> steers) : Component, IPressable
{
    /// <summary>So long he waits at most; so long he goes on to want it once he may, since the finger may have gone; and so long he runs back at most.</summary>
    const float Patience = 6.5f, Goes = 0.1f, Runs = 1;

    Pointer? kept;
    double until, wentAt = double.MinValue;
    float from, back;
    bool hasWaited, isInAir;

    public required LeapOn Leap { get; init; }

    /// <summary>He waits for the right moment.</summary>
    public bool Waits => kept is not null;

    /// <summary>Now is the moment.</summary>
    public bool IsNow => Time.Now - wentAt < Goes && kiro.grounded;

    /// <summary>Where he goes: an arrow counts, unless a jump that was kept leads on.</summary>
    public float Way => IsRunningBack ? -1 : steers() == 0 || Leads ? Leap.Way : steers();

    /// <summary>What an arrow tells the jump.</summary>
    public float Steers => Leads ? 0 : steers();

    bool Leads => hasWaited && (isInAir || Time.Now - wentAt < Goes);

    bool IsRunningBack => back > 0 && Time.Now - wentAt < Runs && from - kiro.Object.X < back;

    public void OnPress(Pointer pointer)
    {
        if (kept is null) (until, hasWaited) = (steers() != 0 ? 0 : Time.Now + Patience, false);
        kept = pointer;
        Try();
    }

    public void OnRelease(Pointer pointer) => Leap.OnRelease(pointer);

    protected override void OnFrame()
    {
        isInAir = !kiro.grounded;
        Try();
    }

    protected override void OnDisabled() => (kept, hasWaited, back) = (null, false, 0);

    void Try()
    {
        if (kept is not Pointer press) return;
        bool canWait = kiro.grounded && Time.Now < until;
        Collider body = kiro.Get<BoxCollider>();
        if (canWait && !guide().IsFree(body, guide().Turned(body, kiro.isFlipped ? -1 : 1)))
        {
            hasWaited = true;
            return;
        }
        (kept, wentAt, from, back) = (null, Time.Now, kiro.Object.X, canWait ? guide().RunsBack : 0);
        Leap.OnPress(press);
        if (!press.IsDown) Leap.OnRelease(press);
    }
}
