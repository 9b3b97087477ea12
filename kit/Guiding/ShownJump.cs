namespace Kelmo.Games.Generics;

/// <summary>
/// For a hand that shows a jump early enough for a slow child: who is quicker has pressed before the jump would be right, so his is kept
/// until then. Who only hammers the button never sees the hand, and has to jump for himself.
/// <code>var jump = new ShownJump(help, () => Lookout.IsRight, kiro.Jump); new RoundButton(Icon.Jump, Denim, jump.Press)</code>
/// </summary>
/// <param name="help">Its hand lies on the button.</param>
/// <param name="isRight">A jump that begins now leads over what comes.</param>
public sealed class ShownJump(PressHere help, Func<bool> isRight, Action jump) : Component
{
    /// <summary>Seconds that even a quick child needs from seeing the hand to pressing.</summary>
    const float Quickest = 0.2f;

    float shown;
    bool isKept;

    public void Press()
    {
        isKept = shown > Quickest && !isRight();
        if (!isKept) jump();
    }

    protected override void OnFrame()
    {
        shown = help.Shown is null ? 0 : shown + Time.Delta;
        if (!isKept || !isRight()) return;
        isKept = false;
        jump();
    }

    protected override void OnDisabled() => isKept = false;
}
