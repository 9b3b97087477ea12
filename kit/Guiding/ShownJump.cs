namespace Kelmo.Games.Generics;

/// <summary>
/// For a hand that shows a jump early enough for a slow child: who is quicker has pressed before the jump would be right, so while he is
/// <see cref="Led"/> his is kept until then. Who only hammers the button has to jump for himself.
/// <code>var jump = new ShownJump(help, () => Lookout.IsRight, kiro.Jump); new RoundButton(Icon.Jump, Denim, jump.Press)</code>
/// </summary>
public sealed class ShownJump : EarlyPress
{
    /// <summary>Who has pressed so many seconds ago taps on and on without looking.</summary>
    const float Hammers = 1.2f;

    double lastPress = double.MinValue;
    bool isCalm;

    /// <param name="help">Its hand lies on the button.</param>
    /// <param name="isRight">A jump that begins now leads over what comes.</param>
    public ShownJump(PressHere help, Func<bool> isRight, Action jump) : base(jump) =>
        (Until, For) = (isRight, () => isCalm && Led.Now && help.IsSeen ? float.PositiveInfinity : 0);

    public override void Press()
    {
        (isCalm, lastPress) = (Time.Now - lastPress > Hammers, Time.Now);
        base.Press();
    }
}
