using SkiaSharp;

namespace Kelmo.Benchmarks;

/// <summary>The program in a world of its own, painted as in a window without a graphics card, but shown to nobody.</summary>
sealed class Stage : IDisposable
{
    readonly SKSurface surface = SKSurface.Create(new SKImageInfo(1280, 720, SKImageInfo.PlatformColorType, SKAlphaType.Premul));

    public Stage()
    {
        Shell.Prepare(World);
        Utils.Localization.LocalizationManager.Instance.CurrentLanguage = Utils.Localization.LocalizationLanguage.English;
        World.Gallery.FitTo(1280, 720);
        Painter = new Painter(World) { KeepsPace = true };
    }

    public World World { get; } = new() { Random = new Random(1) };

    public Painter Painter { get; }

    public SKCanvas Canvas => surface.Canvas;

    public void Dispose()
    {
        surface.Dispose();
        World.Dispose();
    }
}
