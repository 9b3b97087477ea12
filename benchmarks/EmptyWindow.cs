using System.Diagnostics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Kelmo.Benchmarks;

/// <summary>The least that a program on these libraries does until something can be seen.</summary>
static unsafe class EmptyWindow
{
    public static void Show()
    {
        SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        SDL_Window* window = SDL_CreateWindow("Empty", 1280, 720, 0);
        SDL_Surface* shown = SDL_GetWindowSurface(window);
        using (SKSurface surface = SKSurface.Create(new SKImageInfo(shown->w, shown->h, SKImageInfo.PlatformColorType, SKAlphaType.Premul), shown->pixels, shown->pitch))
            surface.Canvas.Clear(SKColors.SkyBlue);
        SDL_UpdateWindowSurface(window);
        Console.WriteLine(FormattableString.Invariant($"first picture after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0} ms"));
        SDL_Quit();
    }
}
