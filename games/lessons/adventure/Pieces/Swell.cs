using SkiaSharp;

namespace Brotevo;

/// <summary>Waves over the whole width of a water, which heave, and higher in a storm.</summary>
static class Swell
{
    const float Pixel = LevelScene.Pixel, Width = 340, Crest = 34, RiseSeconds = 3;

    static readonly Picture
        far = Waves(240, Mix(Denim, Night, 0.15f), Mix(Denim, Night, 0.4f)),
        near = Waves(480, Mix(Lake, Night, 0.42f), Mix(Denim, Night, 0.8f));

    /// <summary>Behind everything that swims. A ship's side hides where they end below.</summary>
    /// <param name="rest">How high their crests reach when all is calm.</param>
    /// <param name="rise">How much higher in a storm.</param>
    /// <param name="storm">From 0 to 1, asked in every frame.</param>
    public static SceneObject Far(Block water, float rest, float rise, Func<float> storm) => Make(water, far, 46, -8, rest, rise, storm);

    /// <summary>In front of ships.</summary>
    /// <param name="order">Above 0 also in front of people.</param>
    public static SceneObject Near(Block water, float rest, float rise, Func<float> storm, int order = -1) => Make(water, near, -70, order, rest, rise, storm);

    static SceneObject Make(Block water, Picture waves, float speed, int order, float rest, float rise, Func<float> storm)
    {
        var swell = new SceneObject("Swell", at: (water.X + water.Width / 2f, rest), scale: Pixel, order: order)
        {
            new SceneObject("Surface", at: (0, -waves.Size.Y / 2))
            {
                new Wallpaper(waves, water.Width / Pixel, waves.Size.Y) { Speed = new Vector2(speed, 0) },
            },
        };
        float now = storm();
        swell.Add(new EachFrame(() =>
        {
            now = Smooth.Towards(now, storm(), Time.Delta / RiseSeconds);
            swell.Y = rest + now * rise + (0.06f + 0.22f * now) * MathF.Sin((float)(Time.Now % 1000) * 1.7f + order);
        }));
        return swell;
    }

    static Picture Waves(float height, SKColor top, SKColor deep) => new(canvas =>
    {
        var pen = new Pen(canvas);
        float rest = -height / 2 + Crest;
        pen.Mark(Surface(rest, height / 2), Mix(top, Milk, 0.45f));
        pen.Gradient(Surface(rest + 7, height / 2), rest - Crest, height / 2, top, deep);
    }, new SKRect(0, -height / 2, Width, height / 2))
    { Repeats = true };

    static SKPath Surface(float y, float bottom) => Shape.Svg($"M0 {y}C50 {y} 110 {y - Crest} 170 {y - Crest}S290 {y} {Width} {y}V{bottom}H0Z");
}
