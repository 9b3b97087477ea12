using Kelmo.Films;
using SkiaSharp;

namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>
/// Five moments of the film, each with a wall colour of its own behind the people. They are seen from so near that every piece
/// shows something else.
/// </summary>
static class Paintings
{
    public const int Columns = 3, Rows = 3;

    public const float Width = 684, Height = 480;

    static readonly Lazy<ThemeBook> book = new(() => ThemeBook.Of(AppConstants.Theme.desconhecido));

    static readonly float[] strong = [1.4f, -0.3f, -0.1f, 0, -0.03f, -0.2f, 1.3f, -0.1f, 0, -0.03f, -0.2f, -0.3f, 1.5f, 0, -0.03f, 0, 0, 0, 1, 0];

    static readonly Moment[] moments =
    [
        new(0, Middle: 96, Mix(Lake, Night, 0.55f), Mix(Sky, Lake, 0.25f), (Things.SunWithRays, 0))
        {
            Statues = [(-238, Mix(Chestnut, Plum, 0.3f), Mix(Sun, Apricot, 0.2f)), (415, Mix(Plum, Night, 0.3f), Mix(Rose, Coral, 0.35f))],
        },
        new(1, Middle: 160, Mix(Cypress, Night, 0.2f), Mix(Meadow, Sun, 0.3f)),
        new(2, Middle: 64, Mix(Plum, Night, 0.5f), Mix(Lilac, Rose, 0.2f)),
        new(3, Middle: 128, Night, Mix(Denim, Sky, 0.6f), (Things.Moon, -1)),
        new(6, Middle: -80, Mix(Pomegranate, Plum, 0.5f), Mix(Rose, Lilac, 0.35f), (Things.SunWithRays, -1), (pen => Animals.Dove.Draw(pen), 1)),
    ];

    public static readonly Picture[] All = [.. moments.Select(Paint)];

    /// <summary>What the film says about it.</summary>
    public static string WordsOf(int painting) => string.Join(" ", book.Value.Film.Scenes[moments[painting].Scene].Moments.Select(moment => moment.Words?.Now));

    /// <summary>In strong colours: time has taken some of them away.</summary>
    static Picture Paint(Moment moment)
    {
        SKRect frame = SKRect.Create(-Width / 2, -Height / 2, Width, Height);
        Picture fresh = Pen.Draw(pen => Draw(pen, moment), frame);
        return Pen.Draw(pen => pen.Through(fresh, strong), frame);
    }

    static void Draw(Pen pen, Moment moment)
    {
        StillParts still = book.Value.Apart(moment.Scene);
        pen.At(-moment.Middle * Height / still.Place.Size.Y, 0, Height / still.Place.Size.Y, () =>
        {
            pen.Through(still.Place, Between(moment.Dark, moment.Light));
            foreach (var (x, dark, light) in moment.Statues) DrawSpot(pen, still.Place, x, Between(dark, light));
            foreach (StillPart part in still.Parts) pen.At(part.At.X, -part.At.Y, 1, () => part.Picture.Draw(pen.Canvas));
        });
        foreach (var (thing, column) in moment.Sky) pen.At(column * Width / Columns, 4 - Height / Rows, 0.72f, () => thing(pen));
    }

    /// <summary>The place in other colours, around a statue only: else blue would stand on blue, and no piece could be told from the next.</summary>
    static void DrawSpot(Pen pen, Picture place, float x, float[] colours)
    {
        const float Y = -70, Radius = 250;
        using SKShader shader = SKShader.CreateRadialGradient(new(x, Y), Radius, [Milk, Milk, Clear(Milk, 0)], [0, 0.55f, 1], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        int saved = pen.Canvas.SaveLayer();
        pen.Through(place, colours);
        pen.Canvas.DrawPaint(mask);
        pen.Canvas.RestoreToCount(saved);
    }

    /// <summary>The darkest becomes one colour, the lightest the other.</summary>
    static float[] Between(SKColor dark, SKColor light)
    {
        const float Least = 0.48f;                                    // scenery has no black
        return [.. Row(dark.Red, light.Red), .. Row(dark.Green, light.Green), .. Row(dark.Blue, light.Blue), 0, 0, 0, 1, 0];

        static float[] Row(byte from, byte to)
        {
            float step = (to - from) / 255f / (1 - Least);
            return [0.3f * step, 0.59f * step, 0.11f * step, 0, from / 255f - Least * step];
        }
    }

    /// <param name="Scene">Of the film, counted from 0.</param>
    /// <param name="Middle">What of it is in the middle.</param>
    /// <param name="Sky">What the painter has put where the sky was empty, from -1 on the left to 1.</param>
    sealed record Moment(int Scene, float Middle, SKColor Dark, SKColor Light, params (Action<Pen> Thing, int Column)[] Sky)
    {
        /// <summary>Where each stands in the scenery, and in which colours.</summary>
        public (float X, SKColor Dark, SKColor Light)[] Statues { get; init; } = [];
    }
}
