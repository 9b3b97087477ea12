using System.Diagnostics;
using Kelmo.Desktop;
using Sound;

namespace Kelmo.Tests.Desktop;

/// <summary>The real program, as somebody starts it from a command line.</summary>
public sealed class ProgramTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-program").FullName;

    [Theory]
    [InlineData("--dance", "Unknown option --dance")]
    [InlineData("--tour", "--tour needs a value")]
    [InlineData("--headless", "--headless needs a tour")]
    [InlineData("--size 12", "like 1280x720")]
    [InlineData("--size 0x5", "like 1280x720")]
    [InlineData("--size 2000000000x720", "like 1280x720")]
    [InlineData("--seed 99999999999999", "no whole number")]
    public void A_wrong_option_is_named(string line, string told) =>
        Assert.Contains(told, Assert.Throws<FormatException>(() => Options.Read(line.Split(' '))).Message);

    [Theory]
    [InlineData("--data")]
    [InlineData("--tour")]
    public void An_empty_value_is_none(string option) =>
        Assert.Contains("needs a value", Assert.Throws<FormatException>(() => Options.Read([option, ""])).Message);

    [Theory]
    [InlineData("ca es en", "es")]
    [InlineData("pt-BR en", "pt-BR")]
    [InlineData("de fr", "de")]
    [InlineData("", "")]
    public void Of_what_the_system_s_user_reads_the_first_language_counts_that_the_program_speaks(string wishes, string expected) =>
        Assert.Equal(expected, DeviceLanguage.Choose(wishes.Split(' ', StringSplitOptions.RemoveEmptyEntries)));

    [Fact]
    public void A_tour_that_is_disappointed_ends_with_1_and_tells_what_was_there()
    {
        File.WriteAllText(Path.Combine(folder, "a.tour"), "open shepherd-water-balloons\nexpect \"Noah\"");
        var (result, told) = Run("--headless", "--language", "en", "--tour", Path.Combine(folder, "a.tour"));
        Assert.Equal(1, result);
        Assert.Contains("\"Menu\" shows: \"Shoo, wolves!\", \"Play\"", told);
    }

    [Fact]
    public void Without_a_screen_the_program_says_so_in_one_sentence()
    {
        var (result, told) = Run("--data", Path.Combine(folder, "data"));
        Assert.Equal(1, result);
        Assert.StartsWith("Kelmo can't open a window on this machine", told);
        Assert.Single(told.Trim().Split('\n'));
    }

    [Fact]
    public void With_one_processor_and_no_sound_a_game_is_played_in_silence_and_the_log_tells_why()
    {
        string tour = Path.Combine(folder, "a.tour");
        File.WriteAllText(tour, "open storm-lanes\nwait 1");
        var (result, told) = Run(["--cpu", "--data", folder, "--tour", tour], start =>
        {
            start.Environment["DOTNET_PROCESSOR_COUNT"] = "1";
            start.Environment["SDL_VIDEO_DRIVER"] = "dummy";          // a window that nobody sees
            start.Environment["SDL_AUDIO_DRIVER"] = "none";
            start.Environment["PATH"] = "";
        });
        Assert.Equal((0, ""), (result, told));
        string log = File.ReadAllText(Path.Combine(folder, "kelmo.log"));
        Assert.Contains("no sound device", log);
        if (OperatingSystem.IsLinux() && !EspeakLibrary.There) Assert.Contains("no speech program", log);
    }

    [Fact]
    public void The_log_tells_of_a_crash()
    {
        string log = Path.Combine(folder, "kelmo.log"), tour = Path.Combine(folder, "a.tour");
        File.WriteAllText(tour, "wait 1000000");
        Run(["--headless", "--data", folder, "--tour", tour], start =>
        {
            start.Environment["DOTNET_STARTUP_HOOKS"] = typeof(StartupHook).Assembly.Location;
            start.Environment[StartupHook.Log] = log;
        });
        Assert.Contains("CRASH System.InvalidOperationException: The roof came down", File.ReadAllText(log));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    static (int Result, string Told) Run(params string[] arguments) => Run(arguments, _ => { });

    static (int Result, string Told) Run(string[] arguments, Action<ProcessStartInfo> prepare)
    {
        var start = new ProcessStartInfo("dotnet", ["exec", Path.Combine(AppContext.BaseDirectory, "kelmo.dll"), .. arguments]) { RedirectStandardError = true };
        start.Environment["SDL_VIDEO_DRIVER"] = "none";               // as on a machine without a display
        prepare(start);
        using Process process = Process.Start(start)!;
        string told = process.StandardError.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, told);
    }
}
