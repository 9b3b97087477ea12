using System.Runtime.InteropServices;
using Kelmo.Utils.Localization;
using SDL;
using static SDL.SDL3;

namespace Kelmo.Desktop;

static unsafe class DeviceLanguage
{
    /// <summary>What the system's user likes best to read of what the program speaks, such as "pt-BR"; empty if it doesn't say.</summary>
    public static string Read()
    {
        int count;
        SDL_Locale** preferred = SDL_GetPreferredLocales(&count);
        if (preferred is null) return "";
        string[] wishes = new string[count];
        for (int i = 0; i < count; i++) wishes[i] = Marshal.PtrToStringUTF8((nint)preferred[i]->language) ?? "";
        SDL_free(preferred);
        return Choose(wishes);
    }

    /// <param name="wishes">The dearest first.</param>
    internal static string Choose(params string[] wishes) => Array.Find(wishes, wish => LanguageTag.Read(wish) is not null) ?? wishes.FirstOrDefault("");
}
