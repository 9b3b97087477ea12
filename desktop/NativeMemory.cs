using System.Runtime.InteropServices;

namespace Kelmo.Desktop;

static unsafe class NativeMemory
{
    /// <summary>
    /// Linux' memory manager keeps what images leave behind for later, in pieces that later ones don't fit in: after many
    /// games a third more memory was taken. Images that get memory of their own give it back at once, and open as fast.
    /// </summary>
    public static void GiveBackImages()
    {
        const int OwnMemoryFrom = -3, Bytes = 256 * 1024;
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out nint c) && NativeLibrary.TryGetExport(c, "mallopt", out nint set))
            ((delegate* unmanaged[Cdecl]<int, int, int>)set)(OwnMemoryFrom, Bytes);
    }
}
