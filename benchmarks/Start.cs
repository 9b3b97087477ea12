using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Kelmo.Benchmarks;

static partial class Start
{
    /// <summary>From the start of the process to the first picture: the program's first screen, and an empty window.</summary>
    public static double TimesAnEmptyWindow()
    {
        string folder = AppContext.BaseDirectory, tour = Path.GetTempFileName();
        File.WriteAllText(tour, "wait 0.1");
        List<double> program = [], empty = [];
        for (int i = 0; i < 7; i++)
        {
            program.Add(FirstPicture(Path.Combine(folder, "kelmo"), "--report", "--cpu", "--tour", tour));
            empty.Add(FirstPicture(Path.Combine(folder, "Kelmo.Benchmarks"), "empty-window"));
        }
        File.Delete(tour);
        Console.WriteLine(FormattableString.Invariant($"    program {Sheet.Median(program):0} ms, empty window {Sheet.Median(empty):0} ms"));
        return Sheet.Median(program) / Sheet.Median(empty);
    }

    static double FirstPicture(string program, params string[] arguments)
    {
        using Process process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        process.ErrorDataReceived += (_, _) => { };
        process.BeginErrorReadLine();
        string said = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return double.Parse(Told().Match(said).Groups[1].Value);
    }

    [GeneratedRegex("first picture after (\\d+) ms")]
    private static partial Regex Told();
}
