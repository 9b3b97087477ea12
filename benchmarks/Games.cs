using System.Diagnostics;
using System.Globalization;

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
    /// <returns>During thirty games, and during a hundred.</returns>
    public static (double Thirty, double Hundred) MostMemory()
    {
        using var program = new Program(null);
        UserFiles.KeepIn(Directory.CreateTempSubdirectory("kelmo-memory").FullName);      // tunes are kept there, as in a family's
        double most = 0, ofThirty = 0;
        void Look(string where)
        {
            if (Memory <= most) return;
            most = Memory;
            Console.WriteLine(FormattableString.Invariant($"    {most:0} MiB {where}, {World.Current.Gallery.Pixels / 262144} of them pictures, {GC.GetTotalMemory(false) / 1048576} objects"));
        }
        for (int i = 1; i <= 100; i++)
        {
            GameCard game = GameShelf.All[i % GameShelf.All.Count];
            Try(game, program.Play, () => Look($"in {game.Key}"));
            Scenes.Load("GameSelection");
            program.Play.Wait(0.5f);
            Look($"after {game.Key}");
            if (i == 30) ofThirty = most;
            if (i % 10 == 0) Console.WriteLine(FormattableString.Invariant($"    {Memory:0} MiB after {i} games"));
        }
        return (ofThirty, most);
    }

    /// <summary>Through the menu and the explanations, into play.</summary>
    static void Try(GameCard game, Play play, Action look)
    {
        Shell.Open(game);
        play.Wait(1);
        look();
        for (double end = Time.Now + 3; Time.Now < end && World.Current.Scenes.Game is not null; play.Frame())
            if (game.NewPlayer() is not null) play.Fairly();
        look();
    }

    /// <summary>What would be free without the program: of libraries that others use too, only its part.</summary>
    static double Memory
    {
        get
        {
            const string File = "/proc/self/smaps_rollup", Part = "Pss:";
            if (OperatingSystem.IsLinux() && System.IO.File.ReadLines(File).FirstOrDefault(line => line.StartsWith(Part, StringComparison.Ordinal)) is string line)
                return double.Parse(line.Split(' ', StringSplitOptions.RemoveEmptyEntries)[1], CultureInfo.InvariantCulture) / 1024;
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
            Utils.Localization.LocalizationManager.Instance.CurrentLanguage = Utils.Localization.LocalizationLanguage.English;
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
