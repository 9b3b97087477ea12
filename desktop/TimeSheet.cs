using System.Diagnostics;

namespace Kelmo.Desktop;

/// <summary>How long everything took that the player had to wait for.</summary>
sealed class TimeSheet
{
    /// <summary>Seconds at the beginning of a screen in which things are still made ready.</summary>
    const double Settling = 1;

    readonly List<(string Screen, double Age, double Drawn, double Shown, double Worked)> frames = [];
    readonly List<(string Screen, double Took)> openings = [];
    readonly Stopwatch age = new();
    Scene? screen;

    double firstPicture, firstScreen, workToPicture, workToScreen;

    /// <summary>Milliseconds from the frame in which each screen was asked for until its pictures were there.</summary>
    public IReadOnlyList<(string Screen, double Took)> Openings => openings;

    /// <summary>Milliseconds for the game's step and its drawing.</summary>
    public double[] Frames => [.. frames.Select(f => f.Drawn).Order()];

    /// <summary>With the time that the display took.</summary>
    public double[] Shown => [.. frames.Select(f => f.Shown).Order()];

    /// <summary>The longest frame of a screen that had been there for a second.</summary>
    public double Longest => frames.Where(f => f.Age > Settling).Select(f => f.Drawn).DefaultIfEmpty().Max();

    static double SinceStart => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

    /// <summary>The window is there, with a greeting in it.</summary>
    public void SeeWindow() => (firstPicture, workToPicture) = (SinceStart, ThreadClock.WorkedByAll);

    /// <param name="drawn">Milliseconds until the frame was drawn.</param>
    /// <param name="shown">Until the display had it too.</param>
    /// <param name="worked">Of that, what the program itself had to do: the rest belongs to others on this machine.</param>
    public void Add(double drawn, double shown, double worked)
    {
        if (firstScreen == 0) (firstScreen, workToScreen) = (SinceStart, ThreadClock.WorkedByAll);
        if (Scenes.Active != screen)
        {
            openings.Add((Scenes.Active.Name, drawn));
            screen = Scenes.Active;
            age.Restart();
        }
        else frames.Add((screen.Name, age.Elapsed.TotalSeconds, drawn, shown, worked));
    }

    public static double Part(double[] sorted, double part) => sorted.Length == 0 ? 0 : sorted[(int)((sorted.Length - 1) * part)];

    /// <summary>The report, a line for each thing.</summary>
    public override string ToString()
    {
        var to = new StringWriter();
        using Process own = Process.GetCurrentProcess();
        to.WriteLine($"first picture after {firstPicture:0} ms, first screen after {firstScreen:0} ms");
        to.WriteLine($"the processor worked {workToPicture:0} ms for that picture, {workToScreen:0} ms for that screen");
        to.WriteLine($"memory at most {own.PeakWorkingSet64 / 1048576} MiB");
        to.WriteLine($"opened: {string.Join(", ", openings.Select(o => $"{o.Screen} in {o.Took:0} ms"))}");
        Write(to, "step and draw", Frames);
        Write(to, "with showing", Shown);
        foreach (var (name, after, drawn, _, worked) in frames.Where(f => f.Drawn > 33))
            to.WriteLine($"a slow frame: {drawn:0} ms, {worked:0} of them work, in {name}, {after:0.00} s after it opened");
        return to.ToString().TrimEnd();
    }

    static void Write(StringWriter to, string what, double[] sorted) =>
        to.WriteLine($"{what}, {sorted.Length} frames: median {Part(sorted, 0.5):0.0} ms, 95 % under {Part(sorted, 0.95):0.0}, longest {Part(sorted, 1):0.0}");
}
