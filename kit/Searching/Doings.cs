/*
 * Turns the words of a picture's line into settings: Doings takes those before the colon, Answers
 * those after it. Both read from left to right, once, in the constructor. Some words take the next
 * ones as their values, and a word that nobody knows throws a FormatException. Inhabitant reads
 * the results and calls Dress for a figure or Train for an animal. Drawings are found by name and
 * shared through the static dictionaries.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using Kelmo.Films;

namespace Kelmo.Games.Generics;

/// <summary>What a line of a <see cref="SearchPicture"/> says that somebody does; this room's page lists the words.</summary>
sealed class Doings
{
    const float Worn = 0.62f, Handy = 0.55f, HeadTop = -26;

    /// <summary>
    /// The key is the field's name as Wardrobe.Plain writes it, and a word must match it exactly,
    /// capitals included. Two fields with the same plain name would make ToDictionary throw, and
    /// the class couldn't be used at all.
    /// </summary>
    static readonly IReadOnlyDictionary<string, Gesture> gestures = typeof(Gesture).GetFields(BindingFlags.Static | BindingFlags.Public)
        .Where(field => field.FieldType == typeof(Gesture)).ToDictionary(field => Wardrobe.Plain(field.Name), field => (Gesture)field.GetValue(null)!);

    /// <summary>Each way of drawing is kept: who is dressed in the same is known again, and painted already.</summary>
    static readonly ConcurrentDictionary<string, Action<Pen>> drawings = new(), inHands = new(), onHeads = new();

    readonly Doing doing;
    readonly Mischief mischief;
    readonly string? holds, wears;

    public Doings(string[] words)
    {
        var left = new Queue<string>(words);
        float Number() => float.Parse(left.Dequeue(), CultureInfo.InvariantCulture);
        while (left.TryDequeue(out string? word))
            switch (word)
            {
                case "left": IsLeft = true; break;
                case "holds": holds = left.Dequeue(); break;
                case "wears": wears = left.Dequeue(); break;
                case "turned": Angle = Number(); break;
                // Values are taken from left to right: "sways 5 2" gives Sway 5 and SwaySeconds 2.
                case "sways": (Sway, SwaySeconds) = (Number(), Number()); break;
                case "sunk": Sunk = Number(); break;
                case "wades": (Sunk, IsWet) = (Number(), true); break;
                // "goes 40 0 3" gives the Way (40, 0) in 3 seconds. With 0 seconds it stays,
                // because Goes is then false.
                case "goes": (Way, WaySeconds) = (new Vector2(Number(), Number()), Number()); break;
                default:
                    // TryParse would take digits, too, so the first character must be a letter:
                    // the 7 left over in "turned 5 7" is refused. The single | lets both enums try
                    // the word, even if the first one knows it.
                    bool isKnown = char.IsLetter(word[0]) && Enum.TryParse(word, ignoreCase: true, out doing) | Enum.TryParse(word, ignoreCase: true, out mischief);
                    Gesture = GestureOf(word);
                    if (!isKnown && Gesture is null) throw new FormatException($"Nobody knows how to do \"{word}\"");
                    break;
            }
    }

    public bool IsLeft { get; }

    public float Angle { get; }

    public float Sway { get; }

    public float SwaySeconds { get; }

    /// <summary>So much of it, in its own units, is hidden in a jar or under water.</summary>
    public float Sunk { get; }

    /// <summary>There are ripples around it.</summary>
    public bool IsWet { get; }

    public Vector2 Way { get; }

    public float WaySeconds { get; }

    public bool Goes => WaySeconds > 0;

    public Gesture? Gesture { get; }

    public static Gesture? GestureOf(string word) => gestures.GetValueOrDefault(word);

    public Figure Dress(Figure person)
    {
        // Holding takes both hands: whatever the left one had goes, and the stance changes to fit.
        if (holds is not null) person = person with { InRight = inHands.GetOrAdd(holds, InHand), InLeft = null, HeldBehind = false, Stance = Pose.Hold };
        return wears is null ? person : person with { OnHead = onHeads.GetOrAdd(wears, OnHead) };
    }

    /// <summary>
    /// A Beast takes only the doing, a Grumo the mischief and both things, in full size. Other
    /// animals come back unchanged.
    /// </summary>
    public Animal Train(Animal animal) => animal switch
    {
        Beast beast => beast with { Does = doing },
        Grumo grumo => grumo with { Mischief = mischief, Holds = holds is null ? null : DrawingOf(holds), Wears = wears is null ? null : DrawingOf(wears) },
        _ => animal,
    };

    /// <summary>Made for a hand, or else any thing, smaller.</summary>
    static Action<Pen> InHand(string thing) =>
        typeof(Held).GetMethod(thing, [typeof(Pen)]) is MethodInfo held
            ? held.CreateDelegate<Action<Pen>>()
            : pen => pen.At(0, 0, Handy, () => DrawingOf(thing)(pen));

    static Action<Pen> OnHead(string thing) => pen => pen.At(0, HeadTop, Worn, () => DrawingOf(thing)(pen));

    /// <summary>
    /// A wrong name throws at once for a Grumo, but for a figure only when it is painted, since
    /// InHand and OnHead ask inside their pen functions.
    /// </summary>
    static Action<Pen> DrawingOf(string thing) => drawings.GetOrAdd(thing, name => Wardrobe.Pen(name) ?? throw new FormatException($"There is no drawing \"{name}\""));
}

/// <summary>What its line says after the colon: a sound, a gesture, a movement, <c>throws Egg</c>.</summary>
sealed class Answers
{
    static readonly IReadOnlySet<string> moves = new HashSet<string> { "hops", "spins", "shakes", "swells", "tumbles", "flies" };

    /// <summary>
    /// "throws Egg pop spins" gives Thrown "Egg", Sound "pop" and Move "spins". A word that is both
    /// gesture and sound counts as the gesture, because sounds are tried last.
    /// </summary>
    public Answers(string[] words)
    {
        for (int i = 0; i < words.Length; i++)
            if (words[i] == "throws") Thrown = words[++i];
            else if (moves.Contains(words[i])) Move = words[i] == "hops" ? "" : words[i];
            else if (Doings.GestureOf(words[i]) is Gesture gesture) Gesture = gesture;
            else Sound = global::Sound.Effects.All.ContainsKey(words[i]) ? words[i] : throw new FormatException($"Nobody knows how to answer with \"{words[i]}\"");
    }

    public string? Sound { get; }

    public string? Thrown { get; }

    /// <summary>
    /// Empty means a hop, whether the line says "hops" or names no movement.
    /// </summary>
    public string Move { get; } = "";

    public Gesture? Gesture { get; }
}
