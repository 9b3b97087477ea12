using SkiaSharp;

namespace Kelmo.Games.CuraDeNaama1;

/// <summary>Bands of light and shade that lie across the land: by them one sees how fast Kiro walks.</summary>
public sealed class CN1_Grass : Ground
{
    readonly Bands bands = new();

    public static CN1_Grass instance => Scenes.Find<CN1_Grass>()!;

    protected override void OnCreated() => Object.Add(bands);

    protected override void Show() => bands.Walked = walked;

    sealed class Bands : Visual
    {
        const float Deep = 0.9f, HalfScreen = 700, Darkest = 0.09f;

        public float Walked { get; set; }

        public override IEnumerable<Picture> Pictures => [];

        public override SKRect Bounds => new(-HalfScreen, -Road.Horizon, HalfScreen, 360);

        public override void Draw(Painter painter)
        {
            float first = 1 - Walked % (2 * Deep);                    // under the lower edge of the screen
            for (float away = first; away < 1 / Road.Far + 2; away += 2 * Deep)
            {
                float near = 1 / MathF.Max(0.7f, away), far = 1 / MathF.Max(0.7f, away + Deep);
                var band = new SKRect(-HalfScreen, Road.Drop * far - Road.Horizon, HalfScreen, Road.Drop * near - Road.Horizon);
                painter.Fill(band, Object, Clear(Plum, Darkest * MathF.Min(1, far * 3)));
            }
        }
    }
}
