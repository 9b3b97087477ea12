using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Threading;

namespace Sound;

/// <summary>
/// The library of the free speech program. Linux desktops bring it for their screen reader, mostly without the program. The whole process
/// has one voice and one listener there, so texts wait for each other.
/// </summary>
public sealed unsafe partial class EspeakLibrary : ISpeaker
{
    const string Name = "libespeak-ng.so.1";

    // How its manual calls them: texts are spoken while the caller waits; a missing voice folder is told, and doesn't end the program.
    const int Synchronous = 2, DontExit = 0x8000;

    /// <summary>Of a text: it is written in UTF-8, and double brackets hold signs for sounds.</summary>
    const int Utf8 = 1, Phonemes = 0x100;

    const int Pace = 1;

    static readonly Lock turn = new();
    static readonly List<short> heard = [];

    /// <summary>Samples a second, or less than nothing if it finds no voices. Asked for once: it can't begin a second time.</summary>
    static readonly Lazy<int> rate = new(() => Begin(Synchronous, 0, null, DontExit), LazyThreadSafetyMode.None);

    public static bool There => OperatingSystem.IsLinux() && NativeLibrary.TryLoad(Name, out _);

    /// <summary>It sounds like the program, so that clips of either are good for both.</summary>
    public string Voice(Tongue tongue) => EspeakSpeaker.Key(tongue);

    public bool Speak(string text, Tongue tongue, string file)
    {
        try
        {
            if (Speak(Pronunciation.Of(text, tongue), EspeakSpeaker.VoiceOf(tongue)) is not byte[] spoken) return false;
            File.WriteAllBytes(file, spoken);
            return true;
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException or BadImageFormatException) { return false; }       // another edition
    }

    static byte[]? Speak(string text, (string Name, int Pace) voice)
    {
        lock (turn)
        {
            if (rate.Value <= 0 || Choose(voice.Name) != 0 || Set(Pace, voice.Pace, 0) != 0) return null;
            heard.Clear();
            ListenWith(&Hear);
            int bytes = System.Text.Encoding.UTF8.GetByteCount(text) + 1;                  // and the sign that ends it
            if (Say(text, (nuint)bytes, 0, 1, 0, Utf8 | Phonemes, null, null) != 0) return null;
            return Wave.ToWav(heard.Count, rate.Value, ears: 1, samples => CollectionsMarshal.AsSpan(heard).CopyTo(samples));
        }
    }

    /// <returns>0: go on.</returns>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Hear(short* samples, int count, void* events)
    {
        if (samples is not null) heard.AddRange(new ReadOnlySpan<short>(samples, count));
        return 0;
    }

    [LibraryImport(Name, EntryPoint = "espeak_Initialize", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Begin(int output, int milliseconds, string? folder, int options);

    [LibraryImport(Name, EntryPoint = "espeak_SetSynthCallback")]
    private static partial void ListenWith(delegate* unmanaged[Cdecl]<short*, int, void*, int> listener);

    [LibraryImport(Name, EntryPoint = "espeak_SetVoiceByName", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Choose(string voice);

    [LibraryImport(Name, EntryPoint = "espeak_SetParameter")]
    private static partial int Set(int parameter, int value, int isRelative);

    [LibraryImport(Name, EntryPoint = "espeak_Synth", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Say(string text, nuint bytes, uint from, int unit, uint to, uint flags, uint* number, void* mark);
}
