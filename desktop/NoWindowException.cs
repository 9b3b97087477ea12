using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Kelmo.Desktop;

/// <summary>The program can't be seen on this machine; says so in plain words, and what is missing.</summary>
sealed class NoWindowException() : Exception($"Kelmo can't open a window on this machine ({SDL_GetError()}). {Need()}")
{
    /// <summary>Without one of these there is no window under Linux; the packages of Debian, Ubuntu and their kin.</summary>
    static readonly (string File, string Package)[] libraries =
    [
        ("libX11.so.6", "libx11-6"), ("libXext.so.6", "libxext6"), ("libXcursor.so.1", "libxcursor1"), ("libXfixes.so.3", "libxfixes3"),
        ("libXi.so.6", "libxi6"), ("libXrandr.so.2", "libxrandr2"), ("libXss.so.1", "libxss1"), ("libxkbcommon.so.0", "libxkbcommon0"),
    ];

    /// <summary>After a double click nobody reads a console: the system is asked to show the words, if it can.</summary>
    public unsafe void Show()
    {
        SDL_ResetHint(SDL_HINT_VIDEO_DRIVER);                         // whichever way shows at least a message
        SDL_ShowSimpleMessageBox(SDL.SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Kelmo", Message, null);
    }

    static string Need()
    {
        if (!OperatingSystem.IsLinux()) return "It needs a screen.";
        string[] missing = [.. libraries.Where(library => !NativeLibrary.TryLoad(library.File, out _)).Select(library => library.Package)];
        return missing.Length == 0 ? "It needs a screen." : $"It needs some of the system's own parts first: sudo apt install {string.Join(' ', missing)}";
    }
}
