using System.Diagnostics;
using System.Net;
using System.Runtime.CompilerServices;
using System.Threading;

namespace Kelmo.Tests;

/// <summary>
/// Waits in real time for what runs beside a test, on other threads or in other programs. A busy machine may take as long as
/// it likes; only what never comes is a fault.
/// </summary>
static class Beside
{
    static readonly TimeSpan never = TimeSpan.FromMinutes(2);

    /// <summary>A company's proxy doesn't find the servers that tests open on their own machine: who asks there waits for ever.</summary>
    [ModuleInitializer]
    internal static void AskNoProxy() => HttpClient.DefaultProxy = new WebProxy();

    public static void Until(Func<bool> holds, Action? meanwhile = null, [CallerArgumentExpression(nameof(holds))] string words = "")
    {
        for (long begin = Stopwatch.GetTimestamp(); !holds(); Thread.Sleep(1))
        {
            Assert.True(Stopwatch.GetElapsedTime(begin) < never, $"Never came: {words}");
            meanwhile?.Invoke();
        }
    }
}
