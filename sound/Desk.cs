namespace Sound;

/// <summary>
/// Where one voice is made at a time. All use the same room, one after the other: thousands of notes in arrays of their own
/// would fill the memory. When all is made, the garbage collector may take it: each of thirty threads would keep a megabyte for ever.
/// </summary>
static class Desk
{
    [ThreadStatic] static WeakReference<float[]>? room;

    /// <summary>Silence to write a voice into. What lay there before on this thread is gone.</summary>
    public static Span<float> Clear(double seconds)
    {
        int length = Wave.Samples(seconds);
        if (room is null || !room.TryGetTarget(out float[]? desk) || desk.Length < length) room = new(desk = new float[length]);
        Span<float> voice = desk.AsSpan(0, length);
        voice.Clear();
        return voice;
    }
}
