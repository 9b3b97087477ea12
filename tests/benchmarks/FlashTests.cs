using Kelmo.Benchmarks;
using SkiaSharp;

namespace Kelmo.Tests.Benchmarks;

/// <summary>Made-up pictures, of which everybody knows whether they flash.</summary>
public sealed class FlashTests
{
    static readonly SKColor dark = new(60, 60, 60), light = new(220, 220, 220);

    static readonly SKPaint outline = new() { Color = dark, IsStroke = true, StrokeWidth = 2 }, lamp = new() { Color = dark };

    /// <summary>What is painted at a time, whether that flashes more than three times in a second, and why.</summary>
    public static TheoryData<string, bool, Action<SKCanvas, float>> Pictures => new()
    {
        { "four flashes", true, (canvas, t) => canvas.Clear(IsOn(4, t) ? light : dark) },
        { "four soft ones", true, (canvas, t) => canvas.Clear(Grey(140 + 80 * MathF.Sin(4 * t * MathF.Tau))) },
        { "soft ones over bright and dark things", true, (canvas, t) => Stripes(canvas, 0, Grey(130 + 90 * MathF.Sin(4 * t * MathF.Tau))) },
        { "two each for three seconds", false, (canvas, t) => canvas.Clear(IsOn(2, t) ? light : dark) },
        { "a tenth part of white is missing to a change", false, (canvas, t) => canvas.Clear(Grey(IsOn(10, t) ? 128 : 110)) },
        { "bright on both sides", false, (canvas, t) => canvas.Clear(Grey(IsOn(10, t) ? 255 : 232)) },
        { "as dark as that, red", true, (canvas, t) => canvas.Clear(IsOn(5, t) ? new(160, 0, 0) : new(20, 20, 20)) },
        { "as dark as that, blue", false, (canvas, t) => canvas.Clear(IsOn(5, t) ? new(0, 0, 160) : new(20, 20, 20)) },
        { "a third of the block", true, (canvas, t) => Lamp(canvas, t, 50, 33) },
        { "a sixth of the block", false, (canvas, t) => Lamp(canvas, t, 34, 25) },
        { "wide stripes that race by", true, (canvas, t) => Stripes(canvas, 600 * t, dark) },
        { "wide stripes that stroll by", false, (canvas, t) => Stripes(canvas, 40 * t, dark) },
        { "an outline that shakes", false, (canvas, t) => canvas.DrawRect(60 + (IsOn(10, t) ? 3 : 0), 30, 100, 80, outline) },
    };

    [Theory, MemberData(nameof(Pictures))]
    public void Only_what_is_bright_large_and_quick_enough_counts(string what, bool flashes, Action<SKCanvas, float> paint)
    {
        var counter = new FlashCounter();
        using var picture = new SKBitmap(FlashCounter.Width, FlashCounter.Height);
        using var canvas = new SKCanvas(picture);
        float most = 0;
        for (int i = 0; i < 3 * FlashCounter.PicturesInSecond; i++)
        {
            canvas.Clear(light);
            paint(canvas, i / (float)FlashCounter.PicturesInSecond);
            counter.Look(picture.Pixels);
            most = MathF.Max(most, counter.Flashes);
        }
        Assert.True(most > FlashCounter.Most == flashes, $"{what}: {most}");
    }

    /// <summary>Three ways in which a panel comes over the play: a screen of its own, one of the game's, and the question before a painting.</summary>
    [Theory, InlineData("shepherd-water-balloons"), InlineData("animal-pairs"), InlineData("colour-papers"), InlineData("rotate-the-pieces")]
    public void A_pause_that_is_opened_and_closed_all_the_time_does_not_flicker(string game)
    {
        using Play play = Play.Game(game);
        play.Until(() => play.CanTap("Pause"), seconds: 60, meanwhile: play.Fairly);
        play.Wait(1);
        using var eye = new FlashEye(World.Current);
        float most = 0;
        int opened = 0;
        play.BeforeFrame = () =>
        {
            if (eye.Look()) most = MathF.Max(most, eye.Counter.Flashes);
        };
        for (double end = Time.RealNow + 5; Time.RealNow < end; play.Wait(0.07f))
        {
            bool wasOpen = Time.Scale == 0;
            play.Press(Key.Escape);
            if (!wasOpen && Time.Scale == 0) opened++;
        }
        Assert.InRange(most, 0, FlashCounter.Most);
        Assert.InRange(opened, 4, 50);                                // it goes on answering
    }

    static bool IsOn(float perSecond, float t) => t * perSecond % 1 < 0.5f;

    static SKColor Grey(float light) => new((byte)light, (byte)light, (byte)light);

    static void Lamp(SKCanvas canvas, float t, int width, int height)
    {
        if (IsOn(5, t)) canvas.DrawRect(96, 50, width, height, lamp);
    }

    static void Stripes(SKCanvas canvas, float shift, SKColor colour)
    {
        using var stripe = new SKPaint { Color = colour };
        for (float x = shift % 56 - 56; x < FlashCounter.Width; x += 56) canvas.DrawRect(x, 0, 28, FlashCounter.Height, stripe);
    }
}
