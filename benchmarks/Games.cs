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
        for (int page = 0; page < 2; page++)
        {
            program.Play.Wait(1);
            program.Play.Tap("Next");
        }
        program.Play.Until(() => program.Play.Sees("20/50"), seconds: 60, program.Play.Fairly);
        return program.Session.Times!;
    }

    /// <summary>The most that the system sees it hold, in MiB, while a child tries everything. Nothing is thrown away for the measure.</summary>
    public static double MostMemory()
    {
        using var program = new Program(null);
        UserFiles.KeepIn(Directory.CreateTempSubdirectory("kelmo-memory").FullName);      // tunes are kept there, as in a family's
        double most = 0;
        for (int i = 1; i <= 100; i++)
        {
            GameCard game = GameShelf.All[i % GameShelf.All.Count];
            Shell.Open(game);
            program.Play.Wait(1);
            most = Math.Max(most, Memory);
            for (double end = Time.Now + (i <= GameShelf.All.Count ? 3 : 0); Time.Now < end && World.Current.Scenes.Game is not null; program.Play.Frame())
                if (game.NewPlayer() is not null) program.Play.Fairly();                       // past the menu and the explanations too
            if (Memory > most) Console.WriteLine(FormattableString.Invariant($"    {most = Memory:0} MiB in {game.Key}, {World.Current.Gallery.Pixels / 262144} of them pictures, {GC.GetTotalMemory(false) / 1048576} objects"));
            Scenes.Load("GameSelection");
            program.Play.Wait(0.5f);
            most = Math.Max(most, Memory);
            if (i is 9 or 100) Console.WriteLine(FormattableString.Invariant($"    {Memory:0} MiB after {i} games, {most:0} at most"));
        }
        return most;
    }

    static double Memory
    {
        get
        {
            using Process own = Process.GetCurrentProcess();
            return own.WorkingSet64 / 1048576.0;
        }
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
