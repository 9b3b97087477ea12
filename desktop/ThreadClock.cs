using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Kelmo.Desktop;

/// <summary>How long this thread has worked: on a busy machine much more time passes, and nobody here can help that.</summary>
static partial class ThreadClock
{
    const int AllThreads = 2, ThisThread = 3;                         // CLOCK_PROCESS_CPUTIME_ID, CLOCK_THREAD_CPUTIME_ID

    /// <summary>Milliseconds for which this thread has worked. On other systems than Linux, the time that has passed.</summary>
    public static double Worked => Of(ThisThread);

    /// <summary>Milliseconds for which all threads of the program together have worked. On other systems than Linux, the time that has passed.</summary>
    public static double WorkedByAll => Of(AllThreads);

    static double Of(int clock) => OperatingSystem.IsLinux() && Read(clock, out Moment moment) == 0
        ? moment.Seconds * 1000.0 + moment.Nanoseconds / 1e6
        : Stopwatch.GetElapsedTime(0).TotalMilliseconds;

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int Read(int clock, out Moment moment);

    readonly struct Moment
    {
        public readonly long Seconds, Nanoseconds;
    }
}
