using Kelmo.Films;

namespace Kelmo.Games.GiraGira;

/// <summary>A person or an animal of the story, and the scenes of its film in which they are seen.</summary>
/// <param name="Without">Nobody there looks like them or has a name like theirs.</param>
sealed record Meeting(Thing Who, int[] With, int[] Without)
{
    const int Others = 2, ShortestName = 3;

    /// <summary>Small on a card, nobody can tell them apart.</summary>
    static readonly string[][] alike = [["sheep", "lamb", "ram"], ["cow", "ox"], ["dove", "sparrow"], ["donkey", "horse"]];

    public static IEnumerable<Meeting> AllOf(ThemeBook book)
    {
        string[][] seen = [.. book.Film.Scenes.Select((_, scene) => SeenIn(book, scene).ToArray())];
        return book.Things.Where(IsAlive).Select(thing => Of(thing, seen)).Where(it => it.With.Length > 0 && it.Without.Length >= Others);
    }

    /// <summary>Who is seen in a scene: "David, sheep".</summary>
    public static string NamesIn(ThemeBook book, int scene)
    {
        HashSet<string> seen = [.. SeenIn(book, scene)];
        return string.Join(", ", book.Things.Where(thing => IsAlive(thing) && seen.Contains(Wardrobe.Plain(thing.Drawn))).Select(thing => thing.Word.Now));
    }

    public bool Equals(Meeting? other) => Who == other?.Who;

    public override int GetHashCode() => Who.GetHashCode();

    static IEnumerable<string> SeenIn(ThemeBook book, int scene) => book.Apart(scene).Parts.SelectMany(part => part.Names).Select(Wardrobe.Plain).Distinct();

    static bool IsAlive(Thing thing) => Wardrobe.Knows(thing.Drawn) && Wardrobe.Role(thing.Drawn, 0) is Figure or Animal;

    static Meeting Of(Thing thing, string[][] seen)
    {
        string name = Wardrobe.Plain(thing.Drawn);
        string[] words = [name, .. thing.Drawn.Split(' ').Where(word => word.Length >= ShortestName).Select(Wardrobe.Plain)];
        words = [.. words, .. alike.Where(kin => kin.Any(words.Contains)).SelectMany(kin => kin)];
        int[] all = [.. Enumerable.Range(0, seen.Length)];
        int[] with = [.. all.Where(scene => seen[scene].Contains(name))];
        int[] without = [.. all.Where(scene => !seen[scene].Any(there => words.Any(there.Contains)))];
        return new Meeting(thing, with, without);
    }
}
