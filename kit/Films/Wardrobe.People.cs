using System.Collections.Concurrent;

namespace Kelmo.Films;

public static partial class Wardrobe
{
    static readonly ConcurrentDictionary<(string, Mood?), Picture> faces = new();

    /// <summary>
    /// A <see cref="Figure"/> or an <see cref="Animal"/>, named as in films: "Jonah", "Four friends 2", "Snake"; people can have a
    /// mood, "sad Job".
    /// </summary>
    public static object Somebody(string name) => Find(name) ?? throw new FormatException($"Nobody is called {name} in the art kit");

    /// <summary>What a mood is like, since faces alone are hard to tell apart on a small card.</summary>
    static readonly IReadOnlyDictionary<string, Action<Pen>> weathers = new Dictionary<string, Action<Pen>>
    {
        ["happy"] = Things.SunWithRays, ["sad"] = Things.RainCloud, ["angry"] = Things.ThunderCloud, ["sleeping"] = Things.Moon,
        ["surprised"] = pen => new TextBlock("!", new TextStyle(130, Coral, Weight.Bold)).Draw(pen.Canvas, 0, 0),
    };

    /// <summary>
    /// The head of whoever a drawing shows, with the weather of his mood if it names one; all of somebody who prays, as his hands tell
    /// it. Nothing for animals and things.
    /// </summary>
    public static Picture? Head(string drawing)
    {
        if (Find(drawing) is not Figure who) return null;
        if (who.Stance == Pose.Pray) return who.Picture();
        Picture head = who.Portrait();
        if (!weathers.TryGetValue(drawing.Split(' ')[0].ToLowerInvariant(), out Action<Pen>? weather)) return head;
        return Art.Pen.Draw(pen =>
        {
            float size = head.Bounds.Height * 0.58f;
            head.Draw(pen.Canvas);
            pen.At(head.Bounds.Right + size * 0.45f, head.Bounds.Top + size * 0.5f, 1, () => Ui.Centred(Art.Pen.Draw(weather), size).Draw(pen.Canvas));
        });
    }

    /// <summary>The round face beside somebody's words.</summary>
    public static Picture Face(string name, Mood? mood = null) =>
        faces.GetOrAdd((name, mood), _ => Portraits.Round(Somebody(name) is Figure person
            ? (person with { Mood = mood ?? person.Mood }).Portrait()
            : ((Animal)Somebody(name)).Head, Sky, 70));

    /// <summary>"sad Job" is Job.</summary>
    public static string WithoutMood(string name) => !Knows(name) && name.Split(' ', 2) is [_, var who] && Find(name) is not null ? who : name;

    static object? Find(string name)
    {
        if (Knows(name)) return Role(name, 0) is var it and (Figure or Animal) ? it : null;
        if (name.Split(' ', 2) is not [var word, var who]) return null;
        bool isMood = moods.TryGetValue(word.ToLowerInvariant(), out Mood mood) || Enum.TryParse(word, ignoreCase: true, out mood);
        return isMood && Find(who) is Figure person ? person with { Mood = mood } : null;
    }
}
