using System.Threading;
using System.Runtime.CompilerServices;

namespace Dravon.Loading;

/// <summary>Names a piece of content by its key, and says what it is.</summary>
public sealed record ContentReference<T>(string Key);

/// <summary>A request for content. A routine can wait for it, and so can a task, which then goes on in a frame of the game.</summary>
public abstract class ContentHandle(string key) : Wait, INotifyCompletion
{
    float part;

    public string Key { get; } = key;

    public bool IsDone { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float PercentComplete => IsDone && Succeeded ? 1 : Volatile.Read(ref part);

    public Exception? Fault { get; private protected set; }

    public bool Succeeded => IsDone && Fault is null;

    /// <summary>Done, with something to show for it, and not yet given back.</summary>
    public bool IsValid => Succeeded && !IsReleased;

    public bool IsReleased { get; private set; }

    public event Action? Completed;

    public ContentHandle GetAwaiter() => this;

    public bool IsCompleted => IsDone;

    public void GetResult() { }

    void INotifyCompletion.OnCompleted(Action goOn) => Completed += goOn;

    /// <summary>Gives back what was loaded. A second time does nothing.</summary>
    internal void Release()
    {
        if (IsReleased) return;
        IsReleased = true;
        Drop();
    }

    /// <summary>Once a frame, until the request is done.</summary>
    internal void Look()
    {
        if (IsDone || !IsRequestOver()) return;
        IsDone = true;
        foreach (Action tell in Completed?.GetInvocationList() ?? [])
        {
            try { tell(); }
            catch (Exception fault) { World.Current.Log.Error($"Told of {Key}", fault); }
        }
    }

    protected void Advance(float reached) => Volatile.Write(ref part, reached);

    protected abstract bool IsRequestOver();

    protected abstract void Drop();

    protected override bool IsOverAtOnce => IsDone;

    protected override bool IsOver(double gameSeconds, double realSeconds) => IsDone;
}

/// <param name="request">Started at once. It may report the part that is done, from any thread.</param>
public sealed class ContentHandle<T> : ContentHandle
{
    readonly Task<T?> request;

    internal ContentHandle(string key, Func<Action<float>, Task<T?>> begin) : base(key)
    {
        try { request = begin(Advance); }
        catch (Exception fault) { request = Task.FromException<T?>(fault); }
    }

    /// <summary>Missing until the request is done, when it failed, and after it was given back.</summary>
    public T? Result { get; private set; }

    protected override bool IsRequestOver()
    {
        if (!request.IsCompleted) return false;
        if (request.IsCompletedSuccessfully) Result = request.Result;
        else Fault = request.Exception?.GetBaseException() ?? new OperationCanceledException();
        return true;
    }

    protected override void Drop() => Result = default;
}
