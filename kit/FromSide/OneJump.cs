namespace Kelmo.Games.Generics;

/// <summary>
/// Where a held button jumps on and on: a finger that holds it about as long as the helping hand does means one jump. Keys know nothing of
/// it. It lies on the button to jump.
/// </summary>
public sealed class OneJump : Component, IPressable
{
    /// <summary>Seconds of a press: a jump has begun by then, and from then on the finger means the next one, too.</summary>
    const float Begun = 0.6f, GoesOn = 1.3f;

    double pressedAt = double.MinValue;
    bool isHeld;

    /// <summary>The button is still held, and nobody means to jump again.</summary>
    public bool IsEnough => isHeld && Time.Now - pressedAt is > Begun and < GoesOn;

    public void OnPress(Pointer pointer) => (isHeld, pressedAt) = (true, Time.Now);

    public void OnRelease(Pointer pointer) => isHeld = false;

    protected override void OnDisabled() => isHeld = false;
}
