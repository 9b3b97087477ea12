using System.Runtime.InteropServices;
using Engine;

namespace Sound;

/// <summary>
/// Finished tunes in the user's folder: each is computed once, not whenever a child comes back to a game. What has the right
/// name and length is whole, since it was written under another name first.
/// </summary>
public static class TuneShelf
{
    /// <summary>Another build of this library may play the same notes otherwise.</summary>
    static readonly string version = typeof(TuneShelf).Module.ModuleVersionId.ToString();

    /// <param name="folder">Without one the tune is made anew each time.</param>
    /// <param name="name">Names the tune and its dress.</param>
    public static Strip<short> Take(string? folder, string name, int samples, Func<Strip<short>> make)
    {
        if (folder is null) return make();
        string file = Path.Combine(folder, SoundFolder.NameOf($"{version} {name}") + ".pcm");
        if (Read(file, samples) is Strip<short> known) return known;
        Strip<short> tune = make();
        if (UserFiles.Write(file, MemoryMarshal.AsBytes(tune.Span), new Log())) SoundFolder.Tidy(folder);
        return tune;
    }

    static Strip<short>? Read(string file, int samples)
    {
        if (new FileInfo(file) is not { Exists: true } found || found.Length != samples * sizeof(short)) return null;
        var tune = new Strip<short>(samples);
        try
        {
            using (FileStream stream = File.OpenRead(file)) stream.ReadExactly(MemoryMarshal.AsBytes(tune.Span));
            SoundFolder.Touch(file);
            return tune;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            tune.Dispose();
            return null;
        }
    }
}
