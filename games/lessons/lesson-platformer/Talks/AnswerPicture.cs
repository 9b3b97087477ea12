using System.Collections.Concurrent;
using Kelmo.Films;
using SkiaSharp;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// An answer as a small scene under the open sky: "Shepherd &amp; 3 Sheep". Drawings are named as in films; words in quotes stand there large,
/// for numbers: "“7”". Several beside somebody else stand close together, "3 Sheep &amp; Shepherd"; alone they stand in rows, to be counted.
/// </summary>
static class AnswerPicture
{
    public const float Width = 344, Height = 262;

    /// <summary>Stands beside the others, and the sun is going down.</summary>
    const string Dusk = "Dusk";

    const float Ground = 92, Room = 214, Sign = 150, Apart = 8, Closer = 0.6f;

    const int MostTogether = 4;

    static readonly ConcurrentDictionary<string, Picture> drawn = new();

    public static Picture Of(string scene) => drawn.GetOrAdd(scene, _ =>
    {
        string[] parts = scene.Split('&', StringSplitOptions.TrimEntries);
        string[] things = [.. parts.Where(part => part != Dusk)];
        return Draw([.. things.SelectMany(part => parts.Length > 1 ? Together(part) : [(Part(part), 0)])], isDusk: things.Length < parts.Length);
    });

    /// <summary>How much of the one before it each hides.</summary>
    static IEnumerable<(Picture Look, float Hides)> Together(string part) =>
        part.Split(' ', 2) is [var number, var one] && int.TryParse(number, out int count) && count <= MostTogether
            ? Enumerable.Range(0, count).Select(i => (Part(one), i == 0 ? 0 : Closer))
            : [(Part(part), 0)];

    static Picture Draw((Picture Look, float Hides)[] parts, bool isDusk) => Pen.Draw(pen =>
    {
        SKPath field = Shape.Box(-Width / 2, -Height / 2, Width, Height, 20);
        if (isDusk)
        {
            pen.Gradient(field, -Height / 2, Ground, Mix(Lilac, Plum, 0.3f), Mix(Rose, Lilac, 0.3f), Apricot);
            pen.Mark(Shape.Oval(-110, Ground - 24, 46, 46), Mix(Sun, Coral, 0.3f), field);
        }
        else pen.Gradient(field, -Height / 2, Ground, Mix(Sky, Milk, 0.1f), Mix(Sky, Milk, 0.6f));
        pen.Mark(Shape.Oval(-60, Ground + 70, 300, 100), Mix(Meadow, Mint, 0.35f), field);
        pen.Mark(Shape.Oval(120, Ground + 92, 320, 104), Meadow, field);
        pen.Inside(field, () => Draw(pen, parts));
    }, new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2));

    static Picture Part(string name)
    {
        if (name[0] == '“')
        {
            var large = new TextBlock(name.Trim('“', '”'), Ui.Title(Sign) with { Width = Width - 30, Lines = 1 });
            return Pen.Draw(pen => large.Draw(pen.Canvas, 0, -Sign / 2));
        }
        if (!Wardrobe.Draws(name) && Enum.TryParse(name, out Icon sign)) return Icons.Of(sign, Cocoa, 0.8f * Sign);
        return Wardrobe.Picture(name);
    }

    /// <summary>Side by side, each on its foot, as large as they fit.</summary>
    static void Draw(Pen pen, (Picture Look, float Hides)[] all)
    {
        float[] scales = [.. all.Select(it => Room / MathF.Max(it.Look.Bounds.Height, it.Look.Bounds.Width * 0.62f))];
        float[] steps = [.. all.Zip(scales, (it, scale) => it.Hides > 0 ? -it.Hides * it.Look.Bounds.Width * scale : Apart)];       // from the one before it
        float wide = all.Zip(scales, (it, scale) => it.Look.Bounds.Width * scale).Sum() + steps.Skip(1).Sum();
        float fit = MathF.Min(1, (Width - 24) / wide), x = -wide * fit / 2;
        for (int i = 0; i < all.Length; i++)
        {
            (Picture it, float scale) = (all[i].Look, scales[i] * fit);
            if (i > 0) x += steps[i] * fit;
            bool isFlat = all.Length == 1 && it.Bounds.Height * scale < Room / 2;         // it lies a little higher, nearer to the middle
            pen.At(x - it.Bounds.Left * scale, Height / 2 - (isFlat ? 66 : 26) - it.Bounds.Bottom * scale, scale, () => it.Draw(pen.Canvas));
            x += it.Bounds.Width * scale;
        }
    }
}
