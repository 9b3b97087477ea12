using System.Threading;
using SkiaSharp;

namespace Kelmo.Tests.Engine;

/// <summary>What a child sees while something large is painted in the middle of play.</summary>
public sealed class PaceTests
{
    [Fact]
    public void No_frame_waits_for_a_new_picture_and_what_belongs_together_comes_at_once()
    {
        using var bench = new Bench();
        using SKSurface surface = SKSurface.Create(new SKImageInfo(1280, 720));
        using var isPainted = new ManualResetEventSlim();
        Picture Slow(SKColor colour) => new(canvas =>
        {
            isPainted.Wait(5000);                                     // a frame that waits for it sees it, and fails
            canvas.DrawRect(-50, -50, 100, 100, new SKPaint { Color = colour });
        });
        var bird = new Image(Square(SKColors.Red));
        Scenes.Active.Add(new SceneObject("Bird", at: (-300, 0)) { bird });
        bench.World.Gallery.FitTo(1280, 720);
        var painter = new Painter(bench.World) { KeepsPace = true, Sides = SKColors.White };
        for (int frame = 0; frame < 10; frame++) Seen();

        bird.Picture = Slow(SKColors.Blue);
        Scenes.Active.Add(new SceneObject("Panel") { new Prop(Slow(SKColors.Green)), new Prop(Square(SKColors.Yellow), at: (300, 0)) });
        Assert.Equal((SKColors.Red, SKColors.White, SKColors.White), Seen());
        isPainted.Set();
        var seen = Seen();
        Beside.Until(() => (seen = Seen()).Panel != SKColors.White);
        Assert.Equal(SKColors.Yellow, seen.Words);
        Beside.Until(() => Seen() == (SKColors.Blue, SKColors.Green, SKColors.Yellow));

        (SKColor Bird, SKColor Panel, SKColor Words) Seen()
        {
            bench.Frames(1);
            if (painter.Compose(1280, 720)) painter.Draw(surface.Canvas);
            using SKPixmap pixels = surface.PeekPixels();
            return (pixels.GetPixelColor(340, 360), pixels.GetPixelColor(640, 360), pixels.GetPixelColor(940, 360));
        }
    }

    [Fact]
    public void Who_gets_a_new_look_stays_even_if_he_came_from_far_and_his_foot_is_outside()
    {
        using var bench = new Bench();
        using SKSurface surface = SKSurface.Create(new SKImageInfo(1280, 720));
        static Picture Tall(SKColor colour) => new(canvas => canvas.DrawRect(-50, -300, 100, 300, new SKPaint { Color = colour }));
        var giant = new Image(Tall(SKColors.Red));
        Scenes.Active.Add(new SceneObject("Far land") { new SceneObject("Giant", at: (0, -400)) { giant } });
        Scenes.Find("Far land")!.IsFarOff = true;
        bench.World.Gallery.FitTo(1280, 720);
        _ = giant.Picture!.Bounds;                                     // as after a while of play
        var painter = new Painter(bench.World) { KeepsPace = true, Sides = SKColors.White };
        Beside.Until(() => Seen() == SKColors.Red);
        giant.Picture = Tall(SKColors.Blue);
        Assert.NotEqual(SKColors.White, Seen());
        Beside.Until(() => Seen() == SKColors.Blue);

        SKColor Seen()
        {
            bench.Frames(1);
            if (painter.Compose(1280, 720)) painter.Draw(surface.Canvas);
            using SKPixmap pixels = surface.PeekPixels();
            return pixels.GetPixelColor(640, 600);
        }
    }

    static Picture Square(SKColor colour) => new(canvas => canvas.DrawRect(-50, -50, 100, 100, new SKPaint { Color = colour }));
}
