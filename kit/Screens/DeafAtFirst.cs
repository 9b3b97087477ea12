namespace Kelmo.Games.Generics;

/// <summary>For what comes up while a child still taps at the play: it can't be taken before it was seen.</summary>
public sealed class DeafAtFirst : Component
{
    const float Seconds = 0.8f;

    protected override void OnEnabled()
    {
        Object.Deaf = true;                                           // from the first frame on
        Run(Wake());
    }

    protected override void OnDisabled() => Object.Deaf = false;

    IEnumerator<Wait> Wake()
    {
        yield return Wait.RealSeconds(Seconds);
        Object.Deaf = false;
    }
}
