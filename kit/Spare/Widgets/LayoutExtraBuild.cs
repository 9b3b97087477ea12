namespace Dravon.UI;

/// <summary>Sets the rows below its object anew, for who needs their places before the frame ends.</summary>
public sealed class LayoutExtraBuild : Component
{
    const float Delay = 0.1f;

    public bool forceOnStart = true;

    public void Force() => Object.Find<Grid>()?.Arrange();

    public void DelayedForce() => Object.Later(Delay, Force);

    protected override void OnFirstFrame()
    {
        if (forceOnStart) Run(AtEndOfFrame());
    }

    IEnumerator<Wait> AtEndOfFrame()
    {
        yield return Wait.Frame;
        Force();
    }
}
