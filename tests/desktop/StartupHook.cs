using System.Threading;

/// <summary>Brings down the program that the runtime loads it into, as soon as its log begins. The runtime wants this name.</summary>
static class StartupHook
{
    public const string Log = "KELMO_TEST_LOG";

    public static void Initialize() => new Thread(() =>
    {
        string log = Environment.GetEnvironmentVariable(Log)!;
        while (!File.Exists(log) || new FileInfo(log).Length < 200) Thread.Sleep(10);
        throw new InvalidOperationException("The roof came down");
    })
    { IsBackground = true }.Start();
}
