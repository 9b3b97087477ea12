namespace Kelmo.Games.Generics;

/// <summary>For things that come up under the finger which has just asked for them: the second half of a double tap takes none of them.</summary>
public sealed class DeafAtFirst : Component
{
    const float DoubleTap = 0.4f;

    protected override void OnEnabled() => Run(Wake());

    protected override void OnDisabled() => Object.Deaf = false;

    IEnumerator<Wait> Wake()
    {
        Object.Deaf = true;
        yield return Wait.RealSeconds(DoubleTap);
        Object.Deaf = false;
    }
}
