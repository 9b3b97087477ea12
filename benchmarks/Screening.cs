using System.Diagnostics;

namespace Kelmo.Benchmarks;

/// <summary>One screen in the program's own window.</summary>
sealed class Screening : IDisposable
{
    readonly World world = new() { Random = new Random(1) };
    readonly Window window;
    readonly Session session;

    public Screening(Action<Scene> build, bool card = false)
    {
        world.Log.Sink = Console.Error.WriteLine;
        world.Scenes.Shell.Add("Before", _ => { });
        world.Scenes.Shell.Add("Measured", build);
        window = Window.Open("Kelmo", new WindowLook((1280, 720)), card);
        session = new Session(world, window, Times);
        foreach (string screen in new[] { "Before", "Measured" })
        {
            Scenes.Load(screen);
            Run(seconds: 1);
        }
    }

    public TimeSheet Times { get; } = new();

    public void Run(float seconds) => session.Play.Wait(seconds);

    /// <summary>How many cores it keeps busy.</summary>
    public double ProcessorShare(float seconds)
    {
        using Process own = Process.GetCurrentProcess();
        TimeSpan before = own.TotalProcessorTime;
        var watch = Stopwatch.StartNew();
        Run(seconds);
        own.Refresh();
        return (own.TotalProcessorTime - before) / watch.Elapsed;
    }

    /// <summary>Milliseconds of the processor for each frame; they say the same on a busy machine.</summary>
    public double WorkInFrame(float seconds)
    {
        int before = Times.Frames.Length;
        var watch = Stopwatch.StartNew();
        double share = ProcessorShare(seconds);
        return share * watch.Elapsed.TotalMilliseconds / (Times.Frames.Length - before);
    }

    public void Dispose()
    {
        session.Dispose();
        world.Dispose();
    }
}
