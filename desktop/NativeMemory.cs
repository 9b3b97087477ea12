using System.Runtime.InteropServices;

namespace Kelmo.Desktop;

/// <summary>
/// Linux' memory manager keeps what images leave behind for later, in pieces that later ones don't fit in: after many games
/// a third more memory was taken.
/// </summary>
static unsafe class NativeMemory
{
    /// <summary>
    /// Images that get memory of their own give it back at once, and open as fast. And not each of sixty threads needs a
    /// store of its own. To be called before there are any.
    /// </summary>
    public static void BeThrifty()
    {
        const int OwnMemoryFrom = -3, Bytes = 64 * 1024, MostStores = -8;
        if (Find("mallopt") is not (nint set and not 0)) return;
        var tell = (delegate* unmanaged[Cdecl]<int, int, int>)set;
        tell(OwnMemoryFrom, Bytes);
        tell(MostStores, 4);
    }

    /// <summary>Gives back what smaller pieces left behind, once a screen has been painted.</summary>
    public static void GiveBackRemains()
    {
        if (Find("malloc_trim") is nint trim and not 0) ((delegate* unmanaged[Cdecl]<nuint, int>)trim)(0);
    }

    static nint Find(string name) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out nint c) && NativeLibrary.TryGetExport(c, name, out nint found) ? found : 0;
}
