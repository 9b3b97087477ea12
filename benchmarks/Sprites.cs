using System.Diagnostics;
using SkiaSharp;

namespace Kelmo.Benchmarks;

/// <summary>What the scene layer costs on top of the drawing itself.</summary>
static class Sprites
{
    const int Count = 300, Frames = 120, Rounds = 5;

    static readonly Picture ball = new(canvas =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.Coral };
        canvas.DrawCircle(0, 0, 62, paint);
    });

    /// <summary>Both take turns, so that whatever else the machine does slows them down alike.</summary>
    public static double TimesByHand(bool card)
    {
        List<double> scene = [], hand = [];
        for (int round = 0; round < Rounds; round++)
        {
            scene.Add(ByScene(card));
            hand.Add(ByHand(card));
        }
        Console.WriteLine(FormattableString.Invariant($"    scene layer {Sheet.Median(scene):0.0} ms, by hand {Sheet.Median(hand):0.0} ms"));
        return Sheet.Median(scene) / Sheet.Median(hand);
    }

    static double ByScene(bool card)
    {
        using var screening = new Screening(Build, card);
        screening.Run(Frames * Clock.FrameSeconds);
        return Sheet.Median(screening.Times.Shown);
    }

    static void Build(Scene scene) => scene.Add(Enumerable.Range(0, Count).Select(i => new SceneObject("Ball") { new Image(ball), new Path(i) }).ToArray());

    static Vector2 PlaceOf(int ball, int frame) =>
        new(560 * MathF.Sin(ball * 1.7f + frame * 0.011f), 290 * MathF.Sin(ball * 2.3f + frame * 0.017f));

    static double ByHand(bool card)
    {
        using Window window = Window.Open("By hand", new WindowLook((1280, 720)), card);
        using SKImage image = Paint(window.Screen.Card);
        SKRectI[] whole = [new(0, 0, 1280, 720)];
        var pacer = new Pacer();
        var times = new List<double>();
        using var world = new World();
        for (int frame = 0; frame < Frames + 60; frame++)
        {
            pacer.Wait();
            var watch = Stopwatch.StartNew();
            window.ReadEvents(world);
            window.Screen.Draw(canvas =>
            {
                canvas.Clear(SKColors.Black);
                for (int i = 0; i < Count; i++)
                {
                    Vector2 place = PlaceOf(i, frame);
                    canvas.DrawImage(image, MathF.Round(640 + place.X - 64), MathF.Round(360 - place.Y - 64), SKSamplingOptions.Default);
                }
            }, whole);
            window.Screen.Present(whole);
            if (frame >= 60) times.Add(watch.Elapsed.TotalMilliseconds);
        }
        return Sheet.Median(times);
    }

    static SKImage Paint(GRContext? card)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(128, 128, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        surface.Canvas.Translate(64, 64);
        ball.Draw(surface.Canvas);
        SKImage image = surface.Snapshot();
        return card is null ? image : image.ToTextureImage(card, false);
    }

    sealed class Path(int ball) : Component
    {
        int frame;

        protected override void OnFrame() => Object.Position = PlaceOf(ball, frame++);
    }
}
