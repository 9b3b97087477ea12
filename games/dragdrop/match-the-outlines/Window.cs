namespace Kelmo.Games.AcerteAsCores;

/// <summary>The kitchen window that fills the screen, and its sill.</summary>
static class Window
{
    public const float Width = 1130, Height = 506, Sill = -346;

    public static readonly Vector2 Middle = new(0, 82);

    /// <summary>Around its own middle.</summary>
    public static readonly SKPath Pane = Shape.Box(-Width / 2, -Height / 2, Width, Height, 22);

    static readonly SKColor[] light = [Mix(SkiaSharp.SKColors.White, Lilac, 0.25f), Mix(SkiaSharp.SKColors.White, Apricot, 0.16f), SkiaSharp.SKColors.White];

    /// <summary>Early in the morning; with each level the sun rises.</summary>
    public static SKColor Light(int level) => light[level];

    public static SceneObject Frame(int level) => new("Window")
    {
        new Image(Pictures.Frame) { Tint = light[level] },
        new SceneObject("Curtain", at: (0, 360)) { new Image(Pictures.Valance(Week.Cloth)) { Tint = light[level] } },
    };
}
