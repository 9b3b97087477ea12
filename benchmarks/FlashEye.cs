using System.Runtime.InteropServices;
using System.Threading;
using SkiaSharp;

namespace Kelmo.Benchmarks;

/// <summary>Looks at what a world shows, painted small in the program's own way, and counts the flashes.</summary>
sealed class FlashEye : IDisposable
{
    readonly World world;
    readonly Painter painter;
    readonly SKSurface surface = SKSurface.Create(new SKImageInfo(FlashCounter.Width, FlashCounter.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
    readonly SKPixmap pixels;

    public FlashEye(World world)
    {
        (this.world, pixels) = (world, surface.PeekPixels());
        painter = new Painter(world) { Sides = Art.Pal.Sky };
        world.Gallery.FitTo(FlashCounter.Width, FlashCounter.Height);
    }

    public FlashCounter Counter { get; } = new();

    /// <summary>What was seen last, row by row.</summary>
    public ReadOnlySpan<SKColor> Picture => MemoryMarshal.Cast<byte, SKColor>(pixels.GetPixelSpan());

    /// <summary>Asked in each frame. Not each is looked at.</summary>
    public bool Look()
    {
        while (world.Gallery.IsBusy) Thread.Sleep(1);
        if (world.Clock.Frame % (60 / FlashCounter.PicturesInSecond) > 0) return false;
        if (painter.Compose(FlashCounter.Width, FlashCounter.Height)) painter.Draw(surface.Canvas);
        Counter.Look(Picture);
        return true;
    }

    public void Dispose()
    {
        pixels.Dispose();
        surface.Dispose();
    }
}
