using System.Threading;

namespace Kelmo.Desktop;

/// <summary>
/// One program at a time plays on the same data: a child clicks on and on until something comes. A later start ends at once and calls
/// the first one, whose window may lie hidden since yesterday.
/// </summary>
sealed class OnlyOne : IDisposable
{
    const int LookEvery = 500;

    /// <summary>How systems say that another program has locked a file: Windows, Linux, macOS.</summary>
    static readonly int[] isLocked = [unchecked((int)0x80070020), 11, 35];

    readonly string call;
    readonly FileStream? held;
    Timer? looks;

    public OnlyOne(string folder)
    {
        call = Path.Combine(folder, "kelmo.called");
        try
        {
            Directory.CreateDirectory(folder);
            held = new FileStream(Path.Combine(folder, "kelmo.running"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            File.Delete(call);
        }
        catch (IOException fault) when (isLocked.Contains(fault.HResult))
        {
            IsFirst = false;
            Try(() => File.WriteAllText(call, ""));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }      // where nothing can be kept, one can still play
    }

    public bool IsFirst { get; } = true;

    /// <param name="act">On another thread.</param>
    public void WhenCalled(Action act) => looks = new Timer(_ =>
    {
        if (File.Exists(call) && Try(() => File.Delete(call))) act();
    }, null, LookEvery, LookEvery);

    public void Dispose()
    {
        looks?.Dispose();
        held?.Dispose();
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
