using System.Collections.Concurrent;
using System.Diagnostics;
using System.Threading;

namespace Kelmo.Benchmarks;

/// <summary>
/// Plays the first minute of each game at its own pace, drawn by the processor, and tells where the picture stood still and what was
/// being painted then. It counts the time that the drawing thread worked, not the time that passed: other programs don't matter.
/// </summary>
static class Stutter
{
    const float Seconds = 60;

    /// <summary>Two frames of the display.</summary>
    const double Longest = 33;

    /// <summary>The window draws in bands, one on each; a family's machine has four.</summary>
    const int Cores = 4;

    /// <summary>Seconds in which a new screen is still made ready.</summary>
    const double Settling = 0.5;

    /// <param name="keys">Of games; all when there are none.</param>
    public static void Measure(string[] keys, Sheet sheet)
    {
        GameCard[] games = [.. GameShelf.All.Where(it => keys.Length == 0 || keys.Contains(it.Key))];
        var found = new ConcurrentBag<double>();
        SideBySide.Each(games, game => Play(game, found), atOnce: 16);
        sheet.Add($"frames over {Longest} ms after a screen's first half second", found.Count, 0, "");
        sheet.Add("the longest of them", found.DefaultIfEmpty().Max(), Longest, "ms");
    }

    static void Play(GameCard game, ConcurrentBag<double> found)
    {
        using var stage = new Stage();
        var (world, painter) = (stage.World, stage.Painter);
        var late = new List<(Picture It, TimeSpan Took)>();           // named later: looking for the owners takes longer than the frame
        world.Gallery.PaintedLate = (picture, took) => late.Add((picture, took));
        var pace = new Stopwatch();
        Scene? screen = null;
        double opened = 0;
        void Frame()
        {
            pace.Restart();
            late.Clear();
            double before = ThreadClock.Worked;
            TimeSpan cleaned = GC.GetTotalPauseDuration();
            world.Step();
            double stepped = ThreadClock.Worked;
            while (world.Gallery.IsBusy) Thread.Sleep(1);
            bool isNew = painter.Compose(1280, 720);
            double composed = ThreadClock.Worked;
            if (isNew) painter.Draw(stage.Canvas);
            double drawn = (ThreadClock.Worked - composed) / Cores, took = composed - before + drawn;
            if (screen != Scenes.Active) (screen, opened) = (Scenes.Active, Time.RealNow);
            double age = Time.RealNow - opened;
            if (took > Longest && age > Settling)
            {
                found.Add(took);
                string pictures = string.Join(", ", late.Select(it => $"{OwnerOf(it.It)} {it.It.Size.X:0}x{it.It.Size.Y:0} {it.Took.TotalMilliseconds:0} ms"));
                string parts = $"step {stepped - before:0}, drawing {drawn:0}, collector {(GC.GetTotalPauseDuration() - cleaned).TotalMilliseconds:0}";
                Console.WriteLine(FormattableString.Invariant($"{game.Key}: {took:0} ms in {screen.Name} after {age:0.00} s, ") + $"{parts}; {pictures}");
            }
            if (pace.Elapsed.TotalSeconds < 1 / 60.0) Thread.Sleep((int)Math.Max(0, 1000 / 60.0 - pace.Elapsed.TotalMilliseconds));
        }
        try
        {
            using var play = new Play(world, Frame);
            Shell.Open(game);
            play.Frame();
            while (Time.RealNow < Seconds)
            {
                if (game.NewPlayer() is not null) play.Fairly();
                play.Frame();
            }
        }
        catch (PlayException fault) { Console.WriteLine($"{game.Key}: {fault.Message}"); }
    }

    /// <summary>The names from the scene down to who shows it.</summary>
    public static string OwnerOf(Picture picture)
    {
        Visual? owner = Scenes.FindAll<Visual>().FirstOrDefault(it => it.Pictures.Contains(picture));
        if (owner is null) return "?";
        string text = owner is IReadable words ? $" \"{words.Text}\"" : "";
        string path = owner.Object.Name;
        for (SceneObject? it = owner.Object.Parent; it is not null; it = it.Parent) path = $"{it.Name}/{path}";
        return path + text;
    }
}
