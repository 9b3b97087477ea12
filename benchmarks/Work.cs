using System.Collections.Concurrent;
using System.Threading;

namespace Kelmo.Benchmarks;

/// <summary>
/// How long the processor works for a frame where there is no graphics card, in each game's menu and in its play. A family's second
/// computer is often old: what takes one core here most of a frame's 16 ms stutters there. It counts the work of the thread that draws,
/// so a busy machine says nearly the same.
/// </summary>
static class Work
{
    /// <summary>Seconds. A menu comes to rest before it is measured.</summary>
    const float Settles = 4, Looks = 3;

    /// <summary>Play is measured in so many parts, each as long as a look at the menu, and the dearest counts: it is what stutters.</summary>
    const int Parts = 12;

    const int Told = 10;

    /// <param name="keys">Of games; all when there are none.</param>
    public static void Measure(string[] keys, Sheet sheet)
    {
        var menus = new ConcurrentBag<(string Game, double Work)>();
        var games = new ConcurrentBag<(string Game, double Work)>();
        SideBySide.Each(GameShelf.All.Where(it => keys.Length == 0 || keys.Contains(it.Key)), game => Look(game, menus, games), atOnce: Environment.ProcessorCount);
        Tell("menu", menus, 8, sheet);
        Tell("game in play", games, 14, sheet);
    }

    static void Tell(string what, IEnumerable<(string Game, double Work)> all, double goal, Sheet sheet)
    {
        (string, double Work)[] dearest = [.. all.OrderByDescending(it => it.Work).Take(Told)];
        if (dearest.Length == 0) return;
        foreach (var (game, work) in dearest) Console.WriteLine(FormattableString.Invariant($"    {work,5:0.0} ms {game}"));
        sheet.Add($"work for a frame of the dearest {what}", dearest[0].Work, goal, "ms");
    }

    static void Look(GameCard game, ConcurrentBag<(string, double)> menus, ConcurrentBag<(string, double)> games)
    {
        using var stage = new Stage();
        var (world, painter) = (stage.World, stage.Painter);
        double worked = 0;
        int frames = 0;
        void Frame()
        {
            double before = ThreadClock.Worked;
            world.Step();
            worked += ThreadClock.Worked - before;
            while (world.Gallery.IsBusy) Thread.Sleep(1);
            for (int ms = 0; ms < 16 && world.Gallery.IsPreparing; ms++) Thread.Sleep(1);      // in a window, too, there is time to paint ahead
            before = ThreadClock.Worked;
            if (painter.Compose(1280, 720)) painter.Draw(stage.Canvas);
            worked += ThreadClock.Worked - before;
            frames++;
        }
        using var play = new Play(world, Frame);
        double WorkInFrame(Action act)
        {
            (worked, frames) = (0, 0);
            for (double end = Time.RealNow + Looks; Time.RealNow < end; play.Frame()) act();
            return worked / frames;
        }
        try
        {
            Shell.Open(game);
            play.Wait(Settles);
            menus.Add((game.Key, WorkInFrame(() => { })));
            if (game.NewPlayer() is null) return;
            double dearest = 0;
            for (int part = 0; part < Parts && world.Scenes.Game is not null; part++) dearest = Math.Max(dearest, WorkInFrame(play.Fairly));
            games.Add((game.Key, dearest));
        }
        catch (PlayException fault) { Console.WriteLine($"{game.Key}: {fault.Message}"); }
    }
}
