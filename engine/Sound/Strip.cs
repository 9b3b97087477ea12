namespace Engine;

/// <summary>
/// A long row of numbers that gives its memory back at once. The garbage collector would leave tens of megabytes of finished
/// music lying for as long as a child sits in a menu.
/// </summary>
public sealed unsafe class Strip<T>(int length) : IDisposable where T : unmanaged
{
    T* start = (T*)SystemMemory.Take((long)length * sizeof(T));

    public int Length { get; } = length;

    public long Bytes => (long)Length * sizeof(T);

    public Span<T> Span => start is null ? throw new ObjectDisposedException(nameof(Strip<>)) : new(start, Length);

    public void Dispose()
    {
        SystemMemory.GiveBack(start, Bytes);
        start = null;
    }
}
