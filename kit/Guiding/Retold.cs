namespace Kelmo.Games.Generics;

/// <summary>
/// A little story in steps, which begins anew each time its object is shown: a moving picture on a page that explains.
/// <code>new Retold(() => Pushes(shepherd, box))</code>
/// </summary>
public sealed class Retold(Func<IEnumerator<Wait>> steps) : Component
{
    protected override void OnEnabled() => Run(steps());
}
