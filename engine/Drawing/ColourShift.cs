using SkiaSharp;

namespace Engine;

/// <summary>Other colours for what is already painted: <c>image.Shift = ColourShift.Grey</c> for what is still locked.</summary>
/// <param name="Hue">1 is once around the wheel: a third makes red things green.</param>
/// <param name="Saturation">Added: -1 takes all colour away, 1 doubles it.</param>
/// <param name="Light">Added: -1 is black, 1 is white.</param>
public readonly record struct ColourShift(float Hue = 0, float Saturation = 0, float Light = 0)
{
    public static readonly ColourShift Grey = new(Saturation: -1);

    /// <summary>Null for what changes nothing.</summary>
    internal static SKColorFilter? Filter(SKColor tint, ColourShift shift)
    {
        SKColorFilter? tinted = tint == SKColors.White ? null : SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
        SKColorFilter? shifted = shift == default ? null : SKColorFilter.CreateColorMatrix(shift.Matrix());
        return tinted is null || shifted is null ? tinted ?? shifted : SKColorFilter.CreateCompose(tinted, shifted);
    }

    /// <summary>Turns the colours around the grey axis, and moves them away from it or towards it.</summary>
    float[] Matrix()
    {
        const float Red = 0.213f, Green = 0.715f, Blue = 0.072f;      // how bright each looks
        float cos = MathF.Cos(Hue * MathF.Tau) * (1 + Saturation), sin = MathF.Sin(Hue * MathF.Tau) * (1 + Saturation);
        return
        [
            Red + cos * (1 - Red) - sin * Red, Green - cos * Green - sin * Green, Blue - cos * Blue + sin * (1 - Blue), 0, Light,
            Red - cos * Red + sin * 0.143f, Green + cos * (1 - Green) + sin * 0.14f, Blue - cos * Blue - sin * 0.283f, 0, Light,
            Red - cos * Red - sin * (1 - Red), Green - cos * Green + sin * Green, Blue + cos * (1 - Blue) + sin * Blue, 0, Light,
            0, 0, 0, 1, 0,
        ];
    }
}
