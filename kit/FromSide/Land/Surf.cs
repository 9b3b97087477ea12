using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.Generics;

/// <summary>The water along the lower edge of a level, in front of who falls in: <c>Surf.Of(map.Width, Lake, pixel)</c></summary>
public static class Surf
{
    const float High = 136, Beyond = 15;

    static readonly ConcurrentDictionary<SKColor, Picture> waves = new();

    /// <param name="width">Of the level, in its own units; the water reaches further to both sides.</param>
    /// <param name="pixel">How large a unit of the art kit is in this world.</param>
    public static SceneObject Of(float width, SKColor colour, float pixel) => new("Surf", at: (width / 2, 0.25f), scale: pixel, order: 10)
    {
        new Wallpaper(waves.GetOrAdd(colour, Wave), (width + 2 * Beyond) / pixel, High) { Speed = new Vector2(-26, 0) },
    };

    static Picture Wave(SKColor colour) => new(canvas =>
    {
        var pen = new Pen(canvas);
        pen.Mark(Shape.Svg($"M-60 -34Q-30 -52 0 -34T60 -34V80H-60Z"), Clear(colour, 0.95f));
        pen.Mark(Shape.Svg($"M-60 6Q-30 -6 0 6T60 6V80H-60Z"), Clear(Mix(colour, Night, 0.25f), 0.6f));
        pen.Stroke(Shape.Svg($"M-60 -34Q-30 -52 0 -34T60 -34"), Mix(colour, Milk, 0.7f), 5);
    }, new SKRect(-60, -High / 2, 60, High / 2))
    { Repeats = true };
}
