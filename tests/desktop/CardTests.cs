using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Kelmo.Desktop;
using SDL;
using SkiaSharp;

namespace Kelmo.Tests.Desktop;

/// <summary>Drawing with OpenGL, in a window that nobody sees, where this machine has it.</summary>
[Collection(nameof(Engine.Alone))]
public sealed class CardTests : IDisposable
{
    readonly World world = new();
    Window window = null!;
    Session session = null!;

    [OpenGlFact]
    public void A_window_whose_card_is_lost_goes_on_with_the_processor()
    {
        Show(Red(width: 100));
        Assert.NotNull(window.Screen.Card);
        window.Screen.Card.AbandonContext();
        session.Play.Wait(0.2f);
        Assert.Null(window.Screen.Card);
        Assert.Equal(SKColors.Red, Middle());
    }

    [OpenGlFact]
    public void A_window_larger_than_the_card_takes_is_drawn_by_the_processor()
    {
        Show(Red(width: 100), windowWidth: 20_000);
        Assert.Equal(SKColors.Red, Middle());
    }

    [OpenGlFact]
    public void A_picture_wider_than_the_card_takes_is_shown()
    {
        Show(Red(width: 40_000));
        Assert.NotNull(window.Screen.Card);
        Assert.Equal(SKColors.Red, Middle());
    }

    [OpenGlFact]
    public void Waves_leave_nothing_on_the_card()
    {
        Show(new Art.Water(() => 1));
        long before = BytesOnCard();
        session.Play.Wait(1);
        Assert.InRange(BytesOnCard(), 1, before);
    }

    public void Dispose()
    {
        session?.Dispose();
        world.Dispose();
    }

    void Show(SceneObject it, int windowWidth = 640)
    {
        SDL3.SDL_SetHint(SDL3.SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        window = Window.Open("Test", new WindowLook((windowWidth, 360)), card: true);
        session = new Session(world, window);
        world.Scenes.Shell.Add("Test", scene => scene.Add(it));
        Scenes.Load("Test");
        session.Play.Wait(0.2f);
    }

    static SceneObject Red(float width)
    {
        SKRect area = SKRect.Create(-width / 2, -50, width, 100);
        return new("Red") { new Image(new Picture(canvas => canvas.DrawRect(area, new SKPaint { Color = SKColors.Red }), area)) };
    }

    SKColor Middle()
    {
        using SKImage shown = window.Screen.Snapshot();
        using SKBitmap pixels = SKBitmap.FromImage(shown);
        return pixels.GetPixel(pixels.Width / 2, pixels.Height / 2);
    }

    long BytesOnCard()
    {
        window.Screen.Card!.GetResourceCacheUsage(out _, out long bytes);
        return bytes;
    }

    sealed class OpenGlFactAttribute : FactAttribute
    {
        public OpenGlFactAttribute([CallerFilePath] string? file = null, [CallerLineNumber] int line = -1) : base(file, line)
        {
            if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libEGL.so.1", out _)) Skip = "This machine has no OpenGL without a screen.";
        }
    }
}
