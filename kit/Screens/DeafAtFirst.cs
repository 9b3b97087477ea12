namespace Kelmo.Games.Generics;

/// <summary>For things that come up under the finger which has just asked for them: the second half of a double tap takes none of them.</summary>
public sealed class DeafAtFirst(float seconds = 0.4f) : Component
{
    protected override void OnEnabled()
    {
        Object.Deaf = true;                                           // from the first frame on
        Run(Wake());
    }

    protected override void OnDisabled() => Object.Deaf = false;

    IEnumerator<Wait> Wake()
    {
        yield return Wait.RealSeconds(seconds);
        Object.Deaf = false;
    }
}
