namespace Kelmo.Games.Generics;

/// <summary>
/// Takes two picks and judges whether they belong together. Whoever is quicker has tapped all the same: the next two taps that come
/// while something still rises or two are judged are kept, and come next. Were one lost, all that follow would be paired wrongly.
/// Nothing is its own partner.
/// <code>
/// var pairs = new PairPicker { Lift = card => card.ScaleTo(1.2f, 0.5f), Suit = (one, other) => KindOf(one) == KindOf(other), OnPair = Join, OnMiss = Sink };
/// new Tap(() => pairs.Pick(card))
///
/// IEnumerator&lt;Wait&gt; Sink(SceneObject one, SceneObject other)
/// {
///     one.ScaleTo(1, 0.3f);
///     yield return other.ScaleTo(1, 0.3f);
/// }
/// </code>
/// </summary>
public sealed class PairPicker : Component
{
    const int Kept = 2;

    /// <summary>Picked, or being judged: another tap on it says nothing new.</summary>
    readonly List<SceneObject> held = [];

    /// <summary>Tapped too early.</summary>
    readonly Queue<SceneObject> next = new();

    bool isBusy;

    /// <summary>What is picked shows it. Null lets the next tap count at once.</summary>
    public required Func<SceneObject, Wait?> Lift { get; init; }

    public required Func<SceneObject, SceneObject, bool> Suit { get; init; }

    /// <summary>What becomes of two that belong together, and of two that don't; the one picked first comes first.</summary>
    public required Func<SceneObject, SceneObject, IEnumerator<Wait>> OnPair { get; init; }

    public required Func<SceneObject, SceneObject, IEnumerator<Wait>> OnMiss { get; init; }

    /// <summary>For special cards: true for one that has acted by itself and waits for no partner.</summary>
    public Func<SceneObject, bool>? Alone { get; init; }

    /// <summary>Two have been judged and lie still: the moment to ask whether all is found.</summary>
    public Action? OnSettled { get; init; }

    /// <summary>Whether somebody may pick now.</summary>
    public Func<bool> Runs { get; init; } = () => true;

    /// <summary>Waits for its partner.</summary>
    public SceneObject? First { get; private set; }

    /// <summary>A tap counts now.</summary>
    public bool IsFree => !isBusy && Runs();

    public void Pick(SceneObject it)
    {
        if (!Runs() || held.Contains(it) || next.Contains(it)) return;
        if (!isBusy) Run(Take(it));
        else if (next.Count < Kept) next.Enqueue(it);
    }

    /// <summary>A new deal: what was picked is forgotten.</summary>
    public void Clear()
    {
        StopRoutines();
        First = null;
        foreach (SceneObject it in held.Where(it => it.Alive())) it.Deaf = false;     // it may have been on its way
        held.Clear();
        next.Clear();
        isBusy = false;
    }

    protected override void OnDisabled() => Clear();

    IEnumerator<Wait> Take(SceneObject it)
    {
        isBusy = true;
        held.Add(it);
        if (Lift(it) is Wait rises) yield return rises;
        if (Alone?.Invoke(it) == true) held.Remove(it);
        else if (!First.Alive()) First = it;
        else
        {
            SceneObject first = First;
            First = null;
            first.Deaf = it.Deaf = true;                              // on their way they pass over others, which can be tapped
            yield return Run(Suit(first, it) ? OnPair(first, it) : OnMiss(first, it));
            first.Deaf = it.Deaf = false;
            held.Clear();
            isBusy = false;
            OnSettled?.Invoke();
        }
        isBusy = false;
        while (!isBusy && next.TryDequeue(out SceneObject? early))
            if (early.Alive() && early.IsActive) Pick(early);
    }
}
