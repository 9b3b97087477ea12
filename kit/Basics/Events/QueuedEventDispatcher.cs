namespace Kelmo.Utils;

/// <summary>Like <see cref="EventDispatcher"/>, but events wait until their owner hands them out.</summary>
public sealed class QueuedEventDispatcher : TypedEvents
{
    readonly Queue<BaseDataHolder> m_dataHolderQueue = [];

    /// <summary>Keeps the event for <see cref="DispatchAll"/>; one that nobody ever subscribed to is dropped.</summary>
    public void Emit<T>(T data)
    {
        if (Find(KeyOf<T>()) is not null) m_dataHolderQueue.Enqueue(new DataHolder<T>(data));
    }

    /// <summary>Calls the listeners now, before all that is waiting.</summary>
    public void EmitImmediate<T>(T data) => DispatchEvent(new DataHolder<T>(data));

    /// <summary>Hands out what is waiting, and what the listeners add to it meanwhile.</summary>
    public void DispatchAll()
    {
        while (m_dataHolderQueue.TryDequeue(out BaseDataHolder? next)) DispatchEvent(next);
    }

    void DispatchEvent(BaseDataHolder dataHolder) => Find(dataHolder.PropertyName)?.Invoke(dataHolder);

    internal abstract class BaseDataHolder(string propertyName)
    {
        public string PropertyName { get; } = propertyName;
    }

    internal sealed class DataHolder<T>(T data) : BaseDataHolder(KeyOf<T>())
    {
        public T Data { get; } = data;
    }
}
