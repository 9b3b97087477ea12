using System.Collections.Concurrent;

namespace Kelmo.Films;

public static partial class Wardrobe
{
    static readonly ConcurrentDictionary<(string, Mood?), Picture> faces = new();

    /// <summary>A <see cref="Figure"/> or an <see cref="Animal"/>, named as in films: "Jonah", "Four friends 2", "Snake"; people can have a mood, "sad Job".</summary>
    public static object Somebody(string name)
    {
        if (Knows(name) && Role(name, 0) is var it and (Figure or Animal)) return it;
        if (name.Split(' ', 2) is [var word, var who] && Enum.TryParse(word, ignoreCase: true, out Mood mood) && Somebody(who) is Figure person) return person with { Mood = mood };
        throw new FormatException($"Nobody is called {name} in the art kit");
    }

    /// <summary>The round face beside somebody's words.</summary>
    public static Picture Face(string name, Mood? mood = null) =>
        faces.GetOrAdd((name, mood), _ => Portraits.Round(Somebody(name) is Figure person ? (person with { Mood = mood ?? person.Mood }).Portrait() : ((Animal)Somebody(name)).Head, Sky, 70));
}
