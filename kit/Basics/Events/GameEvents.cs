namespace Events;

/// <summary>
/// A named happening, such as "the lesson starts". Who raises it and who reacts to it know only this object, which a
/// game holds in a static field: <c>public static readonly GameEvents LessonStarts = new();</c>
/// </summary>
public sealed class GameEvents
{
    readonly PerRun<List<GameEventListener>> run = new(() => []);

    public IReadOnlyList<GameEventListener> listeners => run.Value;

    public void RegisterListener(GameEventListener listener)
    {
        if (!run.Value.Contains(listener)) run.Value.Add(listener);
    }

    public void UnRegisterListener(GameEventListener listener) => run.Value.Remove(listener);

    public void Raise() => Tell(listener => listener.OnEventRaised());

    public void Raise(Picture Value) => Tell(listener => listener.OnEventRaised(Value));

    public void Raise(int Value) => Tell(listener => listener.OnEventRaised(Value));

    /// <summary>The last one first, so that nobody is left out when a listener leaves while it is called.</summary>
    void Tell(Action<GameEventListener> call)
    {
        for (int i = listeners.Count - 1; i >= 0; i--)
            if (i < listeners.Count) call(listeners[i]);
    }
}
