using System.Diagnostics;

namespace Kelmo.Benchmarks;

static class Games
{
    /// <summary>Half a minute of a lively game, in its own time.</summary>
    public static TimeSheet PlayOne()
    {
        using var program = new Program(new TimeSheet());
        Shell.Open(GameShelf.Get("shepherd-water-balloons"));
        program.Play.Wait(1);
        program.Play.Tap("Play");
        for (int page = 0; page < 3; page++)
        {
            program.Play.Wait(1);
            program.Play.Tap("Next");
        }
        program.Play.Until(() => program.Play.Sees("20/50"), seconds: 60, program.Play.Fairly);
        return program.Session.Times!;
    }

    /// <summary>What a child who tries everything leaves behind.</summary>
    public static double MemoryGrowth()
    {
        using var program = new Program(null);
        double early = 0;
        for (int i = 1; i <= 200; i++)
        {
            Shell.Open(GameShelf.All[i % GameShelf.All.Count]);
            program.Play.Wait(0.1f);
            Scenes.Load("GameSelection");
            program.Play.Wait(0.05f);
            if (i == 100) early = MemoryAtRest(program.Play);
        }
        double late = MemoryAtRest(program.Play);
        Console.WriteLine(FormattableString.Invariant($"    {early:0} MiB, then {late:0} MiB"));
        return late / early;
    }

    /// <summary>In MiB, when the last music has been made and what nobody needs is thrown away.</summary>
    static double MemoryAtRest(Play play)
    {
        play.Wait(3);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        using Process own = Process.GetCurrentProcess();
        return own.WorkingSet64 / 1048576.0;
    }

    /// <summary>The whole program in its window.</summary>
    sealed class Program : IDisposable
    {
        readonly World world = new() { Random = new Random(1) };

        public Program(TimeSheet? times)
        {
            Shell.Prepare(world);
            Utils.Localization.LocalizationManager.Instance.CurrentLanguage = Languages.Of("en");
            Session = new Session(world, Window.Open("Kelmo", new WindowLook((1280, 720)), card: false), times);
        }

        public Session Session { get; }

        public Play Play => Session.Play;

        public void Dispose()
        {
            Session.Dispose();
            world.Dispose();
        }
    }
}
