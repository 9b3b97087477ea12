using System.Globalization;
using System.Threading;
using Kelmo.Games.Generics;
using Kelmo.Utils.Localization;
using SkiaSharp;

namespace Kelmo.Benchmarks;

/// <summary>
/// How long a child waits for each next screen: from the shelf into a game, through its menu, explanations and levels, to the party and
/// back. It counts what the program has to work until the screen stands, as a free machine with four cores would do it: so the figures are
/// the same however busy this one is.
/// </summary>
sealed class Ways : IDisposable
{
    /// <summary>A screen is looked at before the next press.</summary>
    const float Looks = 4;

    /// <summary>Seconds of play, with all its screens. Who hasn't won by then is led to the party.</summary>
    const float Plays = 30;

    const int Cores = 4;

    const double Soon = 100, Longest = 250;

    readonly World world = new() { Random = new Random(1) };
    readonly SKSurface surface = SKSurface.Create(new SKImageInfo(1280, 720, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
    readonly Painter painter;
    readonly List<double> ways;
    readonly string who;
    readonly List<Picture> missed = [];
    string opened = "", before = "";
    double openedAt, painted, late;

    Ways(GameCard game, LocalizationLanguage language, List<double> ways)
    {
        this.ways = ways;
        who = $"{game.Key,-28} {language.ToString()[..2].ToLowerInvariant()}";
        world.Log.Sink = line => Tell(line, "can't be looked at ahead");
        Shell.Prepare(world);
        LocalizationManager.Instance.CurrentLanguage = language;
        world.Gallery.FitTo(1280, 720);
        painter = new Painter(world) { KeepsPace = true };
        world.Gallery.PaintedAtOpening = missed.Add;
        world.Gallery.PaintedLate = (picture, took) => late += took.TotalMilliseconds;
        Scenes.Loaded += (scene, added) => opened += added ? $"+{scene.Name}" : scene.Name;
    }

    /// <summary>What other threads than this one have worked.</summary>
    static double Others => ThreadClock.WorkedByAll - ThreadClock.Worked;

    /// <param name="chosen">Keys of games and languages, such as "pt"; all where there are none.</param>
    public static void Measure(string[] chosen, Sheet sheet)
    {
        string[] tongues = ["pt", "en", "es"], keys = [.. chosen.Except(tongues)];
        foreach (string tongue in chosen.Length > keys.Length ? chosen.Intersect(tongues) : tongues)
        {
            var ways = new List<double>();
            foreach (GameCard game in GameShelf.All.Where(it => it.NewPlayer() is not null && (keys.Length == 0 || keys.Contains(it.Key))))
            {
                using var measured = new Ways(game, LanguageTag.Of(tongue), ways);
                measured.Go(game);
            }
            double[] works = [.. ways.Order()];
            sheet.Add($"nine of ten screens, {tongue}", TimeSheet.Part(works, 0.9), Soon, "ms");
            sheet.Add($"all {works.Length} screens, {tongue}", works[^1], Longest, "ms");
        }
    }

    void Go(GameCard game)
    {
        try
        {
            using var play = new Play(world, Frame);
            Scenes.Load("GameSelection");
            play.Wait(Looks);
            Shell.Open(game);
            play.Frame();
            for (double end = Time.RealNow + Plays; Time.RealNow < end && world.Scenes.Game is not null && Scenes.Find<CongratulationsController>() is null; play.Frame())
            {
                if (Time.RealNow - openedAt < Clock.FrameSeconds * 2) play.Wait(Looks);
                play.Fairly();
            }
            if (world.Scenes.Game is not null && Scenes.Find<CongratulationsController>() is null)
            {
                play.Wait(Looks + 1);                                 // the last screen may have come a moment ago
                if (Scenes.Find<CongratulationsController>() is null) CongratulationsController.Show("GameSelection");
            }
            play.Until(() => Scenes.Find<CongratulationsController>() is not null, seconds: 5);
            play.Until(() => play.Scene == "GameSelection", seconds: 20);
        }
        catch (PlayException fault) { Console.WriteLine($"{who}: {fault.Message}"); }
    }

    /// <summary>What is painted for later gets as much time as passes in the game, on one core, however fast that is played here.</summary>
    void LetPaint()
    {
        while (world.Gallery.IsPreparing && Others - painted < Clock.FrameSeconds * 1000) Thread.Sleep(1);
        painted = Others;
    }

    void Frame()
    {
        LetPaint();
        opened = "";
        missed.Clear();
        late = 0;
        long room = world.Gallery.Pixels * 4 >> 20;
        double all = ThreadClock.WorkedByAll, start = ThreadClock.Worked;
        world.Step();
        double stepped = ThreadClock.Worked;
        if (world.Gallery.IsBusy) GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);       // as the program does meanwhile
        double cleaned = ThreadClock.Worked;
        while (world.Gallery.IsBusy) Thread.Sleep(1);
        bool isNew = painter.Compose(1280, 720);
        double composed = ThreadClock.Worked, last = composed;
        while (opened != "" && !painter.IsWhole)                      // what lies on top of a game comes a few frames later
        {
            Thread.Sleep(1);
            last = ThreadClock.Worked;
            isNew |= painter.Compose(1280, 720);
        }
        double whole = ThreadClock.Worked, compose = composed - cleaned + whole - last;
        if (opened == "" || before == "")
        {
            before = Scenes.Active.Name;
            return;
        }
        if (isNew) painter.Draw(surface.Canvas);
        double drawn = (ThreadClock.Worked - whole) / Cores, own = ThreadClock.Worked - start;
        double pictures = (ThreadClock.WorkedByAll - all - own) / Cores, work = cleaned - start + compose + pictures + drawn;
        string what = $"{before} > {opened}";
        ways.Add(work);
        if (work > Soon)
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{work,5:0} ms {who} {what}: step {stepped - start:0}, collector {cleaned - stepped:0}, " +
                $"pictures {pictures:0}, compose {compose:0} (late {late:0}), draw {drawn:0}; {room} MB before; " +
                $"{missed.Count} pictures: {string.Join(", ", missed.Select(Stutter.OwnerOf).Distinct().Take(8))}"));
        (before, openedAt) = (Scenes.Active.Name, Time.RealNow);
    }

    void Tell(string line, string ifIt)
    {
        if (line.Contains(ifIt)) Console.WriteLine($"        {who}: {line}");
    }

    public void Dispose()
    {
        surface.Dispose();
        world.Dispose();
    }
}
