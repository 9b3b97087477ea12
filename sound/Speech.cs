using System.Diagnostics;
using System.Runtime.Versioning;
using System.Text;
using System.Text.RegularExpressions;
using Engine;

namespace Sound;

/// <summary>The program's languages, by the numbers under which they are stored.</summary>
public enum Tongue { Portuguese = 0, English = 1, Spanish = 2 }

/// <summary>A program or system service that writes speech to a WAV file.</summary>
public interface ISpeaker
{
    /// <summary>Names program, voice and settings; another name means other sound, so it is part of the cache's key.</summary>
    string Voice(Tongue tongue);
    /// <summary>Writes the file; false when it can't speak this language or fails.</summary>
    bool Speak(string text, Tongue tongue, string file);
}

/// <summary>
/// Says any text of the game. Each clip is made once and kept as a file; without a speaker a silent clip of
/// fitting length stands in, so that games which wait for the end of a clip play the same everywhere.
/// </summary>
/// <param name="folder">Where clips are kept; without one they are spoken anew each time.</param>
public sealed partial class Narrator(string? folder, ISpeaker? speaker)
{
    /// <summary>8 above the music.</summary>
    public const double Loudness = -16;

    /// <summary>The best speaker of this machine, or none.</summary>
    public static ISpeaker? Find() =>
        OperatingSystem.IsWindows() && WindowsSpeaker.There ? new WindowsSpeaker()
        : OperatingSystem.IsMacOS() && File.Exists("/usr/bin/say") ? new MacSpeaker()
        : EspeakSpeaker.Path is string path ? new EspeakSpeaker(path)
        : EspeakLibrary.There ? new EspeakLibrary() : null;

    /// <summary>The clip of a text. Takes up to a tenth of a second or so when it is new: call it off the main loop.</summary>
    public Wave Say(string text, Tongue tongue) => Spoken(Clean(text), tongue) ?? new Wave(Wave.Samples(Estimate(text, tongue)));

    /// <summary>Whether words are heard, and not only their silence.</summary>
    public bool CanSay(string text, Tongue tongue)
    {
        using Wave? spoken = Spoken(Clean(text), tongue);
        return spoken is not null;
    }

    Wave? Spoken(string text, Tongue tongue) => text == "" || speaker is null ? null : Kept(text, tongue) ?? New(text, tongue);

    string? FileOf(string text, Tongue tongue) =>
        folder is null ? null : Path.Combine(folder, SoundFolder.NameOf($"1\n{speaker!.Voice(tongue)}\n{tongue}\n{text}") + ".wav");

    Wave? Kept(string text, Tongue tongue)
    {
        string? file = FileOf(text, tongue);
        if (!File.Exists(file)) return null;
        try
        {
            Wave? wave = Polish(File.ReadAllBytes(file));
            SoundFolder.Touch(file!);
            return wave;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
    }

    Wave? New(string text, Tongue tongue)
    {
        string draft = Path.Combine(Path.GetTempPath(), $"kelmo-{Path.GetRandomFileName()}.wav");
        try
        {
            if (!speaker!.Speak(text, tongue, draft) || File.ReadAllBytes(draft) is not byte[] spoken || Polish(spoken) is not Wave wave) return null;
            if (FileOf(text, tongue) is string file) UserFiles.Write(file, spoken, new Log());       // where it can't be kept, it is spoken anew each time
            return wave;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return null; }
        finally { ThrowAway(draft); }
    }

    static void ThrowAway(string draft)
    {
        try { File.Delete(draft); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }       // there is no folder for it, or the speaker still holds it
    }

    /// <summary>
    /// Seconds that a text takes, fitted to measured speech: so much for the start, each letter, each digit,
    /// each comma and each end of a sentence inside the text. On average 4 to 6 % off.
    /// </summary>
    public static double Estimate(string text, Tongue tongue)
    {
        text = Clean(text);
        var (start, letter, digit, comma, stop) = tongue switch
        {
            Tongue.Portuguese => (0.24, 0.096, 0.47, 0.40, 0.68),
            Tongue.English => (0.46, 0.085, 0.41, 0.52, 0.83),
            _ => (0.32, 0.096, 0.46, 0.39, 0.73),
        };
        string inside = text.TrimEnd('.', '!', '?', ' ');
        return start + letter * text.Count(char.IsLetter) + digit * text.Count(char.IsDigit)
            + comma * Commas().Count(inside) + stop * Stops().Count(inside);
    }

    [GeneratedRegex(@"[,;:]+(?=\s)")] private static partial Regex Commas();
    [GeneratedRegex(@"[.!?…]+(?=\s)")] private static partial Regex Stops();
    [GeneratedRegex(@"<[^<>]{1,60}>|[\[\]\\|{}*_#<>]|\p{C}")] private static partial Regex Unspoken();
    [GeneratedRegex(@"\s+")] private static partial Regex Spaces();

    /// <summary>
    /// Takes out text formatting and signs that a speech program could read as commands. What is written in capitals is said
    /// in small letters: a voice spells "TELL US" as a name of letters. One letter alone keeps its name.
    /// </summary>
    static string Clean(string text)
    {
        text = Spaces().Replace(Unspoken().Replace(Spaces().Replace(text, " "), ""), " ").Trim();
        if (text.Length > 1 && !text.Any(char.IsLower)) text = text.ToLowerInvariant();
        return text.Length > 1500 ? text[..1500] : text;
    }

    /// <summary>Reads a 16-bit WAV, cuts the silence around the speech, warms it a little and sets its loudness.</summary>
    public static Wave? Polish(byte[] wav)
    {
        int rate = 0, channels = 0, from = 0, bytes = 0;
        for (long at = 12; at + 8 <= wav.Length;)
        {
            string kind = Encoding.ASCII.GetString(wav, (int)at, 4);
            long size = BitConverter.ToUInt32(wav, (int)at + 4);
            if (kind == "fmt " && at + 24 <= wav.Length)
            {
                channels = BitConverter.ToInt16(wav, (int)at + 10);
                rate = BitConverter.ToInt32(wav, (int)at + 12);
                if (BitConverter.ToInt16(wav, (int)at + 22) != 16) return null;
            }
            if (kind == "data") { from = (int)at + 8; bytes = (int)Math.Min(size, wav.Length - from); break; }
            at += 8 + size + (size & 1);
        }
        if (rate is < 8000 or > 96000 || channels is < 1 or > 2 || bytes < 400) return null;
        int count = bytes / 2 / channels;
        float Sample(int i) => i < 0 || i >= count ? 0 : BitConverter.ToInt16(wav, from + i * 2 * channels) / 32768f;
        int first = 0, last = count - 1;
        while (first < last && Math.Abs(Sample(first)) < 0.006f) first++;
        while (last > first && Math.Abs(Sample(last)) < 0.006f) last--;
        if (last - first < rate / 50) return null;
        const double Before = 0.03, After = 0.22;
        var wave = new Wave(Wave.Samples((last - first) / (double)rate + Before + After));
        for (int i = 0; i < wave.Length; i++)
        {
            double at = first + (i / (double)Wave.Rate - Before) * rate;
            int k = (int)Math.Floor(at);
            float p = (float)(at - k), a = Sample(k - 1), b = Sample(k), c = Sample(k + 1), d = Sample(k + 2);
            wave.Left[i] = wave.Right[i] = b + p * 0.5f * (c - a + p * (2 * a - 5 * b + 4 * c - d + p * (3 * (b - c) + d - a)));
        }
        Master.Finish(wave, Loudness, false, Math.Min(7000, rate * 0.42), isSpoken: true);
        return wave;
    }
}

/// <summary>The free speech program of Linux; also runs elsewhere when it is installed.</summary>
public sealed class EspeakSpeaker(string path) : ISpeaker
{
    public static string? Path => (Environment.GetEnvironmentVariable("PATH") ?? "").Split(System.IO.Path.PathSeparator)
        .Select(f => System.IO.Path.Combine(f, OperatingSystem.IsWindows() ? "espeak-ng.exe" : "espeak-ng")).FirstOrDefault(File.Exists);

    /// <summary>Who speaks, and how many words in a minute.</summary>
    internal static (string Name, int Pace) VoiceOf(Tongue tongue) => tongue switch
    {
        Tongue.Portuguese => ("pt-br+f2", 130),
        Tongue.English => ("en-us+f2", 125),
        _ => ("es-419+f2", 130),
    };

    /// <summary>With a number that goes up whenever words are said otherwise: then they are spoken anew.</summary>
    internal static string Key(Tongue tongue) => "espeak-ng 2 " + string.Join(' ', Settings(tongue));

    static string[] Settings(Tongue tongue) => ["-v", VoiceOf(tongue).Name, "-s", $"{VoiceOf(tongue).Pace}"];

    public string Voice(Tongue tongue) => Key(tongue);

    public bool Speak(string text, Tongue tongue, string file) =>
        Tool.Run(path, [.. Settings(tongue), "-z", "-b", "1", "--stdin", "-w", file], Pronunciation.Of(text, tongue));
}

/// <summary>The voices of macOS.</summary>
public sealed class MacSpeaker : ISpeaker
{
    public string Voice(Tongue tongue) => tongue switch { Tongue.Portuguese => "Luciana", Tongue.English => "Samantha", _ => "Paulina" };

    public bool Speak(string text, Tongue tongue, string file) =>
        Tool.Run("/usr/bin/say", ["-v", Voice(tongue), "-r", "150", "-o", file, "--file-format=WAVE", "--data-format=LEI16@22050", "-f", "-"], text);
}

/// <summary>Runs a program with a list of arguments and a text on its standard input; no shell reads either.</summary>
static class Tool
{
    public static bool Run(string program, string[] arguments, string text)
    {
        var start = new ProcessStartInfo(program, arguments)
        {
            UseShellExecute = false, CreateNoWindow = true, RedirectStandardInput = true, StandardInputEncoding = new UTF8Encoding(false),
            RedirectStandardError = true,                          // what it complains of helps nobody who plays
        };
        try
        {
            using Process process = Process.Start(start)!;
            process.BeginErrorReadLine();
            process.StandardInput.Write(text);
            process.StandardInput.Close();
            if (process.WaitForExit(20_000)) return process.ExitCode == 0;
            process.Kill();
            return false;
        }
        catch (Exception e) when (e is System.ComponentModel.Win32Exception or IOException) { return false; }
    }
}

/// <summary>The voices of Windows, through its speech interface; needs no program and no package.</summary>
public sealed class WindowsSpeaker : ISpeaker
{
    public static bool There => OperatingSystem.IsWindows() && Type.GetTypeFromProgID("SAPI.SpVoice") is not null;

    static string[] Languages(Tongue tongue) => tongue switch
    {
        Tongue.Portuguese => ["416", "816"],
        Tongue.English => ["409", "809"],
        _ => ["80A", "C0A", "40A"],
    };

    public string Voice(Tongue tongue) => "sapi " + Languages(tongue)[0];

    public bool Speak(string text, Tongue tongue, string file) => OperatingSystem.IsWindows() && SpeakHere(text, tongue, file);

    [SupportedOSPlatform("windows")]
    static bool SpeakHere(string text, Tongue tongue, string file)
    {
        try
        {
            dynamic voice = Activator.CreateInstance(Type.GetTypeFromProgID("SAPI.SpVoice")!)!;
            dynamic? found = First(tongue, language => voice.GetVoices(language, "")) ?? Added(tongue);
            if (found is null) return false;                       // never speak Portuguese with an English voice
            dynamic stream = Activator.CreateInstance(Type.GetTypeFromProgID("SAPI.SpFileStream")!)!;
            stream.Open(file, 3, false);                           // 3: create for writing
            try
            {
                voice.Voice = found;
                voice.AudioOutputStream = stream;
                voice.Rate = -2;
                voice.Speak(text, 16);                             // 16: plain text, not markup, not a file name
            }
            finally { stream.Close(); }
            return true;
        }
        catch (Exception) { return false; }                        // the system's error codes arrive as exceptions of any kind
    }

    /// <summary>A voice that was added in the settings stands in a newer list, which the older one doesn't show.</summary>
    [SupportedOSPlatform("windows")]
    static dynamic? Added(Tongue tongue)
    {
        try
        {
            dynamic category = Activator.CreateInstance(Type.GetTypeFromProgID("SAPI.SpObjectTokenCategory")!)!;
            category.SetId(@"HKEY_LOCAL_MACHINE\SOFTWARE\Microsoft\Speech_OneCore\Voices", false);
            return First(tongue, language => category.EnumerateTokens(language, ""));
        }
        catch (Exception) { return null; }                         // an older Windows has no such list
    }

    static dynamic? First(Tongue tongue, Func<string, dynamic> find)
    {
        foreach (string language in Languages(tongue))
        {
            dynamic voices = find("Language=" + language);
            if (voices.Count > 0) return voices.Item(0);
        }
        return null;
    }
}
