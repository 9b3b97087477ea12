namespace Brotevo;

/// <summary>Steps through a list one item at a time and tells whoever shows it. The first item is told at once.</summary>
public abstract class Sequence<T> where T : class
{
    protected int cursor;

    Action<T>? show;
    Action? finish, last;

    protected abstract List<T> Items { get; }

    public bool isEnd => Items.Count == cursor + 1;

    public bool isValid => cursor < Items.Count;

    protected void Begin(Action<T> onItem, Action? onFinish, Action? onLast)
    {
        cursor = 0;
        (show, finish, last) = (onItem, onFinish, onLast);
        Deliver();
    }

    /// <summary>Past the last item the end is told, and the last item stays.</summary>
    public void Next()
    {
        if (isEnd)
        {
            finish?.Invoke();
            return;
        }
        cursor++;
        if (isEnd) last?.Invoke();
        Deliver();
    }

    protected void Deliver()
    {
        if (isValid) show?.Invoke(Items[cursor]);
    }
}
