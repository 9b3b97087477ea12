using System.Collections.Concurrent;

namespace Kelmo.Films;

public static partial class Wardrobe
{
    static readonly ConcurrentDictionary<(string, Mood?), Picture> faces = new();

    /// <summary>A <see cref="Figure"/> or an <see cref="Animal"/>, named as in films: "Jonah", "Four friends 2", "Snake"; people can have a mood, "sad Job".</summary>
    public static object Somebody(string name) => Find(name) ?? throw new FormatException($"Nobody is called {name} in the art kit");

    /// <summary>The head of whoever a drawing shows, so that a mood is seen on a small card too; nothing for animals and things.</summary>
    public static Picture? Head(string drawing) => (Find(drawing) as Figure)?.Portrait();

    /// <summary>The round face beside somebody's words.</summary>
    public static Picture Face(string name, Mood? mood = null) =>
        faces.GetOrAdd((name, mood), _ => Portraits.Round(Somebody(name) is Figure person ? (person with { Mood = mood ?? person.Mood }).Portrait() : ((Animal)Somebody(name)).Head, Sky, 70));

    static object? Find(string name)
    {
        if (Knows(name)) return Role(name, 0) is var it and (Figure or Animal) ? it : null;
        return name.Split(' ', 2) is [var word, var who] && (moods.TryGetValue(word.ToLowerInvariant(), out Mood mood) || Enum.TryParse(word, ignoreCase: true, out mood)) && Find(who) is Figure person
            ? person with { Mood = mood }
            : null;
    }
}
