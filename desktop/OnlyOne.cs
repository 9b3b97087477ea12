using System.Threading;

namespace Kelmo.Desktop;

/// <summary>
/// One program at a time plays on the same data: a child clicks on and on until something comes. A later start calls the first one, whose
/// window may lie hidden since yesterday, and ends when it has come. If the first one hangs, the later one plays in its place.
/// </summary>
sealed class OnlyOne : IDisposable
{
    const int LookEvery = 500, WaitStep = 50, LongestWait = 10_000;

    /// <summary>How systems say that another program has locked a file: Windows, Linux, macOS.</summary>
    static readonly int[] isLocked = [unchecked((int)0x80070020), 11, 35];

    readonly string running, call;
    FileStream? held;
    Timer? looks;

    public OnlyOne(string folder)
    {
        (running, call) = (Path.Combine(folder, "kelmo.running"), Path.Combine(folder, "kelmo.called"));
        try
        {
            Directory.CreateDirectory(folder);
            if (TryHold()) File.Delete(call);
            else IsFirst = NobodyComes();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }      // where nothing can be kept, one can still play
    }

    public bool IsFirst { get; } = true;

    /// <param name="come">On another thread, which runs on while the game hangs: so it gets the question whether it is still called, for when it comes.</param>
    public void WhenCalled(Action<Func<bool>> come) => looks = new Timer(_ =>
    {
        if (held is null) Try(() => TryHold());                       // as soon as the one that hung has ended
        if (File.Exists(call)) come(TakeCall);
    }, null, LookEvery, LookEvery);

    public void Dispose()
    {
        looks?.Dispose();
        held?.Dispose();
    }

    bool TryHold()
    {
        try
        {
            held = new FileStream(running, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            return true;
        }
        catch (IOException fault) when (isLocked.Contains(fault.HResult)) { return false; }
    }

    /// <summary>The first program hangs, or has just been closed. Of several that wait, only the one that takes the call away plays.</summary>
    bool NobodyComes()
    {
        Try(() => File.WriteAllText(call, ""));
        for (int waited = 0; waited < LongestWait && !TryHold(); waited += WaitStep)
        {
            Thread.Sleep(WaitStep);
            if (!File.Exists(call)) return false;
        }
        return TakeCall() || held is not null;
    }

    /// <summary>A file can be moved only once, but deleted by two at the same time.</summary>
    bool TakeCall()
    {
        string mine = $"{call}.{Environment.ProcessId}";
        return Try(() => File.Move(call, mine, overwrite: true)) && Try(() => File.Delete(mine));
    }

    static bool Try(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { return false; }
    }
}
