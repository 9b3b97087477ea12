using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Kelmo.Desktop;

static unsafe class DeviceLanguage
{
    /// <summary>What the system's user prefers to read, such as "pt-BR"; empty if it doesn't say.</summary>
    public static string Read()
    {
        int count;
        SDL_Locale** preferred = SDL_GetPreferredLocales(&count);
        if (preferred is null) return "";
        string language = count > 0 ? Marshal.PtrToStringUTF8((nint)preferred[0]->language) ?? "" : "";
        SDL_free(preferred);
        return language;
    }
}
