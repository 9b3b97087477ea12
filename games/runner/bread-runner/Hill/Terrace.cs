/*
 * Shows one stretch of hillside as two pictures laid over each other, one in shade and one in sun,
 * and changes from the first to the second by fading. Both are drawn ahead for the rows of
 * HillRow.All and picked by row number, so a number must be a valid index into that table. HillRow
 * also gives the width, the places and the gaps, and a bush with three flowers grows where it
 * reports a gap.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The meadow on which a row of people sits: pale at first, golden green as soon as they eat.</summary>
sealed class Terrace : SceneObject
{
    const float LightSeconds = 0.7f;

    /// <summary>
    /// Stays above the two picture arrays: static fields are set from top to bottom, and their
    /// initialisers call Draw, which needs these colours.
    /// </summary>
    static readonly SKColor[] blossoms = [Sun, Coral, Milk];

    static readonly Picture[] inShade = [.. HillRow.All.Select((_, i) => Draw(i, isLit: false))],
        inSun = [.. HillRow.All.Select((_, i) => Draw(i, isLit: true))];

    readonly SceneObject sun, shade;

    public Terrace(int number, bool isLit) : base("Terrace")
    {
        // A terrace that starts lit has its shade switched off at once, the same end state that
        // LightUp reaches.
        Add(shade = new Prop(inShade[number], name: "Shade") { Active = !isLit });
        Add(sun = new Prop(inSun[number], name: "Sun") { Alpha = isLit ? 1 : 0 });
    }

    /// <summary>What its people are seen through as long as they wait.</summary>
    public static SKColor Shade(int number) => Mix(Mix(Mint, Silver, 0.62f), Milk, 0.15f * number);

    /// <summary>
    /// The shade stays on until the fade is over, or the background would show through the
    /// half-transparent sunny picture.
    /// </summary>
    public void LightUp() => sun.FadeTo(1, LightSeconds).Then(() => shade.Active = false);

    static Picture Draw(int number, bool isLit)
    {
        var (scale, people, _) = HillRow.All[number];
        // Upwards is negative here. Row 0 with scale 1.28 gets a width of 824.32, an edge at
        // -79.36, a wave of 11.52 and a depth of 236.4.
        float width = HillRow.Width(number), edge = -62 * scale, wave = 9 * scale, depth = 130 * scale + 70;
        SKColor green = isLit ? Mix(Mix(Meadow, Sun, 0.3f), Linen, 0.07f * number) : Shade(number);
        return Pen.Draw(pen =>
        {
            pen.Gradient(Ground(0, over: 1), edge - wave, depth, Light(green), Light(green));
            // Wider than its light rim, which would show as a thin line where two stretches meet.
            pen.Gradient(Ground(9 * scale, over: 4), edge - wave, depth, Mix(green, Light(green), 0.25f), green, Mix(green, Cypress, 0.35f));
            for (int i = 0; i < people; i++)
            {
                if (!HillRow.IsGap(number, i)) continue;
                float x = HillRow.PlaceOf(number, i);
                pen.At(x, 6 * scale, scale * 0.8f, () => Growth.Bush(pen, Mix(green, Cypress, 0.4f)));
                foreach (int side in new[] { -1, 0, 1 })
                {
                    // With side from -1 to 1 the index starts at i and can't be negative; place 4
                    // gives 1, 2, 0, so the flowers of one bush differ in colour.
                    SKColor blossom = Mix(blossoms[(i + side + 1) % blossoms.Length], green, isLit ? 0 : 0.4f);
                    pen.At(x + side * 34 * scale, (side == 0 ? 26 : 14) * scale, scale * 1.05f, () => Growth.Flower(pen, blossom));
                }
            }
        }, SkiaSharp.SKRect.Create(-width / 2 - 5, edge - 90 * scale, width + 10, depth - edge + 90 * scale));

        // Q bends the left half up and T mirrors it down on the right. The control point lies 2 *
        // wave above the edge, so the crest rises by one wave, which is where the gradients start.
        // Both ends are at the same height, so neighbouring stretches join.
        SKPath Ground(float down, float over)
        {
            float left = -width / 2 - over, right = width / 2 + over, top = edge + down;
            return Shape.Svg($"M{left} {top}Q{-width / 4} {top - 2 * wave} 0 {top}T{right} {top}V{depth}H{left}Z");
        }
    }
}
