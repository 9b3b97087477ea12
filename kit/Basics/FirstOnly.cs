namespace Kelmo.Games.Generics;

/// <summary>
/// Lets the first one through and nobody after: the last heart goes while the winning ball is in the air, and a child
/// must not see both ends.
/// <code>if (!end.Take()) return;</code>
/// </summary>
public sealed class FirstOnly
{
    public bool IsTaken { get; private set; }

    public bool Take()
    {
        bool first = !IsTaken;
        IsTaken = true;
        return first;
    }

    /// <summary>A new round, a new first one.</summary>
    public void Reset() => IsTaken = false;
}
