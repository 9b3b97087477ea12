namespace Kelmo.Utils;

/// <summary>
/// Who listens to which event. An event is known by the simple name of its class, so two classes of the same name can't
/// share a dispatcher. Who subscribes or leaves during an event is heard, or forgotten, from the next one on.
/// </summary>
public abstract class TypedEvents
{
    readonly Dictionary<string, BaseEvent> m_eventMap = [];

    public void Subscribe<T>(Action<T> callback) => EntryOf<T>().Add(callback);

    public void Unsubscribe<T>(Action<T> callback) => Find<T>()?.Remove(callback);

    public bool HasListeners<T>() => Find<T>() is { ListenerCount: > 0 };

    public bool IsSubscribed<T>(Action<T> callback) => EntryOf<T>().Has(callback);

    internal static string KeyOf<T>() => typeof(T).Name;

    internal BaseEvent? Find(string key) => m_eventMap.GetValueOrDefault(key);

    internal Event<T>? Find<T>() => (Event<T>?)Find(KeyOf<T>());

    Event<T> EntryOf<T>()
    {
        if (Find<T>() is Event<T> known) return known;
        var entry = new Event<T>();
        m_eventMap.Add(KeyOf<T>(), entry);
        return entry;
    }

    internal abstract class BaseEvent
    {
        public abstract void Invoke(QueuedEventDispatcher.BaseDataHolder dataHolder);
    }

    internal sealed class Event<T> : BaseEvent
    {
        readonly List<Action<T>> m_listeners = [];
        readonly List<Action<T>> m_listenersToRemove = [];
        readonly List<Action<T>> m_listenersToAdd = [];
        int depth;                                                    // a listener may emit the same event again

        public int ListenerCount => m_listeners.Count;

        bool m_invoking => depth > 0;

        public bool Has(Action<T> callback) => m_listeners.Contains(callback);

        public void Add(Action<T> callback) => (m_invoking ? m_listenersToAdd : m_listeners).Add(callback);

        public void Remove(Action<T> callback)
        {
            if (m_invoking) m_listenersToRemove.Add(callback);
            else m_listeners.Remove(callback);
        }

        public override void Invoke(QueuedEventDispatcher.BaseDataHolder dataHolder) =>
            Invoke(((QueuedEventDispatcher.DataHolder<T>)dataHolder).Data);

        public void Invoke(T data)
        {
            depth++;
            try
            {
                foreach (Action<T> listener in m_listeners) listener(data);
            }
            finally
            {
                depth--;
                if (!m_invoking) ApplyChanges();
            }
        }

        void ApplyChanges()
        {
            foreach (Action<T> gone in m_listenersToRemove) m_listeners.Remove(gone);
            m_listenersToRemove.Clear();
            m_listeners.AddRange(m_listenersToAdd);
            m_listenersToAdd.Clear();
        }
    }
}
