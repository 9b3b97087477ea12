using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Memory for images and sounds that goes back to the system with them. Linux' memory manager puts large things into gaps between
/// small ones and keeps those gaps for later: after many games 50 MB lay there for nothing.
/// </summary>
internal static unsafe partial class SystemMemory
{
    /// <summary>Bytes from which on a thing gets pages of its own; of each a part of the last one stays empty.</summary>
    const long Least = 32 * 1024;

    /// <summary>Empty memory, to be given back with the same number of bytes.</summary>
    public static void* Take(long bytes)
    {
        const int ReadAndWrite = 3, OfNoFile = 0x22;
        if (!HasOwn(bytes)) return NativeMemory.AllocZeroed((nuint)bytes);
        void* start = Map(null, (nuint)bytes, ReadAndWrite, OfNoFile, -1, 0);
        return start == (void*)-1 ? throw new OutOfMemoryException() : start;
    }

    public static void GiveBack(void* start, long bytes)
    {
        if (!HasOwn(bytes)) NativeMemory.Free(start);
        else if (start is not null) _ = Unmap(start, (nuint)bytes);
    }

    /// <summary>An empty bitmap. An image made of it keeps its memory for as long as it needs it.</summary>
    public static SKBitmap Bitmap(int width, int height)
    {
        var info = new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        var bitmap = new SKBitmap();
        bitmap.InstallPixels(info, (nint)Take(info.BytesSize64), info.RowBytes, (start, _) => GiveBack((void*)start, info.BytesSize64));
        return bitmap;
    }

    static bool HasOwn(long bytes) => OperatingSystem.IsLinux() && bytes >= Least;

    [LibraryImport("libc", EntryPoint = "mmap")]
    private static partial void* Map(void* at, nuint bytes, int access, int kind, int file, nint from);

    [LibraryImport("libc", EntryPoint = "munmap")]
    private static partial int Unmap(void* start, nuint bytes);
}
