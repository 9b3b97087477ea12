using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.Generics;

/// <summary>The water along the lower edge of a level, in front of who falls in: <c>Surf.Of(map.Width, Lake, pixel)</c></summary>
public static class Surf
{
    /// <summary>So far there is water below the waves: the view sinks a little after who falls in.</summary>
    const float High = 136, Deep = 160, Beyond = 15;

    static readonly ConcurrentDictionary<SKColor, Picture> waves = new(), depths = new();

    /// <param name="width">Of the level, in its own units; the water reaches further to both sides.</param>
    /// <param name="pixel">How large a unit of the art kit is in this world.</param>
    public static SceneObject Of(float width, SKColor colour, float pixel) => new("Surf", at: (width / 2, 0.25f), scale: pixel, order: 10)
    {
        new Wallpaper(waves.GetOrAdd(colour, Wave), (width + 2 * Beyond) / pixel, High) { Speed = new Vector2(-26, 0) },
        new SceneObject("Depth", at: (0, 2 - (High + Deep) / 2)) { new Wallpaper(depths.GetOrAdd(colour, Depth), (width + 2 * Beyond) / pixel, Deep) },
    };

    static Picture Depth(SKColor colour) =>
        new(canvas => new Pen(canvas).Mark(Shape.Box(-80, -Deep, 160, 2 * Deep, 0), Mix(colour, Night, 0.15f)), new SKRect(-60, -Deep / 2, 60, Deep / 2)) { Repeats = true };

    static Picture Wave(SKColor colour) => new(canvas =>
    {
        var pen = new Pen(canvas);                                    // beyond the frame on both sides, so that no seam is seen
        pen.Mark(Shape.Svg($"M-180 -34Q-150 -52 -120 -34T-60 -34T0 -34T60 -34T120 -34T180 -34V80H-180Z"), Clear(colour, 0.95f));
        pen.Mark(Shape.Svg($"M-180 6Q-150 -6 -120 6T-60 6T0 6T60 6T120 6T180 6V80H-180Z"), Clear(Mix(colour, Night, 0.25f), 0.6f));
        pen.Stroke(Shape.Svg($"M-180 -34Q-150 -52 -120 -34T-60 -34T0 -34T60 -34T120 -34T180 -34"), Mix(colour, Milk, 0.7f), 5);
    }, new SKRect(-60, -High / 2, 60, High / 2))
    { Repeats = true };
}
