using Kelmo.Films;

namespace Kelmo.Games.Biblia;

/// <summary>Which scenes of the week's film are drawn, and who is missing in them.</summary>
static class Levels
{
    /// <summary>Smaller things stay in the drawing.</summary>
    const float Smallest = 75;

    /// <summary>How many stickers each level should have. Not every film has scenes with just as many.</summary>
    static readonly int[] wanted = [3, 4, 5];

    static readonly string[] leads = ["ukulele", "marimba", "pizzicato", "glock"];

    public static int Count => wanted.Length;

    static int Week => (int)AppController.SELECTED_WEEK;

    public static AudioClip Music => Sounds.Music("praise", new Dress(Shift: -4 + Week % 5, Pace: 1.08, Lead: leads[Week % leads.Length]));

    /// <param name="level">Counted from 1.</param>
    public static string SceneOf(int level) => $"Aula_{Week}_Level_0{level}";

    /// <summary>Three scenes in the order of the story, in which hardly a sticker is lacking, from as near its beginning and end as can be.</summary>
    public static int[] Scenes(ThemeBook book)
    {
        int[] missing = [.. book.Film.Scenes.Select((_, scene) => Missing(book.Apart(scene), wanted.Length).Count)];
        int[] scenes = [.. Enumerable.Range(0, missing.Length).Where(scene => missing[scene] > 0)];
        return (from first in scenes
                from second in scenes.Where(it => it > first)
                from third in scenes.Where(it => it > second)
                let three = new[] { first, second, third }
                orderby three.Select((scene, level) => Math.Max(0, wanted[level] - missing[scene])).Sum(lacking => lacking * lacking),
                    first - third, Math.Abs(first + third - 2 * second)
                select three).First();
    }

    /// <summary>The largest are stickers, all others stay in the drawing; so does who is cut off by its edge, if two whole ones are left.</summary>
    public static IReadOnlyList<StillPart> Missing(StillParts scene, int level)
    {
        StillPart[] fit = [.. scene.Parts.Where(part => !part.IsLarge && part.Names[0] != "smoke"
            && MathF.Min(part.Picture.Size.X, part.Picture.Size.Y) >= Smallest)],
            whole = [.. fit.Where(part => !IsCutOff(part))];
        return [.. (whole.Length >= 2 ? whole : fit).OrderByDescending(part => part.Picture.Size.X * part.Picture.Size.Y).Take(wanted[level - 1])];
    }

    static bool IsCutOff(StillPart part)
    {
        Vector2 edge = (Still.Size - part.Picture.Size) / 2 - Vector2.One;
        return MathF.Abs(part.At.X) > edge.X || part.At.Y > edge.Y;
    }
}
