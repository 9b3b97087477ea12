using System.Globalization;
using System.Reflection;
using Kelmo.Films;

namespace Kelmo.Games.Generics;

/// <summary>
/// What a line of a <see cref="SearchPicture"/> says that somebody does: <c>left</c>, a <see cref="Art.Gesture"/>, a <see cref="Doing"/> of an animal or a
/// <see cref="Mischief"/> of Grumo, <c>holds Fish</c>, <c>wears Basket</c> on the head, <c>turned 20</c>, <c>sways 6 2</c> degrees and seconds, <c>goes 200 0 8</c>
/// there and back in so many seconds, <c>moves</c> on the spot.
/// </summary>
sealed class Doings
{
    const float Worn = 0.62f, InHand = 0.55f, HeadTop = -26;

    static readonly Dictionary<string, Gesture> gestures = typeof(Gesture).GetFields(BindingFlags.Static | BindingFlags.Public)
        .Where(field => field.FieldType == typeof(Gesture)).ToDictionary(field => Wardrobe.Plain(field.Name), field => (Gesture)field.GetValue(null)!);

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
                case "moves": Moves = true; break;
                case "holds": holds = left.Dequeue(); break;
                case "wears": wears = left.Dequeue(); break;
                case "turned": Angle = Number(); break;
                case "sways": (Sway, SwaySeconds) = (Number(), Number()); break;
                case "goes": (Way, WaySeconds) = (new Vector2(Number(), Number()), Number()); break;
                default:
                    bool isKnown = Enum.TryParse(word, ignoreCase: true, out doing) | Enum.TryParse(word, ignoreCase: true, out mischief);
                    Gesture = GestureOf(word);
                    if (!isKnown && Gesture is null) throw new FormatException($"Nobody knows how to do \"{word}\"");
                    break;
            }
    }

    public bool IsLeft { get; }

    public bool Moves { get; }

    public float Angle { get; }

    public float Sway { get; }

    public float SwaySeconds { get; }

    public Vector2 Way { get; }

    public float WaySeconds { get; }

    public Gesture? Gesture { get; }

    public static Gesture? GestureOf(string word) => gestures.GetValueOrDefault(word);

    public Figure Dress(Figure person)
    {
        if (holds is not null) person = person with { InRight = InHandOf(holds), InLeft = null, HeldBehind = false, Stance = Pose.Hold };
        return wears is null ? person : person with { OnHead = pen => pen.At(0, HeadTop, Worn, () => DrawingOf(wears)(pen)) };
    }

    public Animal Train(Animal animal) => animal switch
    {
        Beast beast => beast with { Does = doing },
        Grumo grumo => grumo with { Mischief = mischief, Holds = holds is null ? null : DrawingOf(holds), Wears = wears is null ? null : DrawingOf(wears) },
        _ => animal,
    };

    /// <summary>Made for a hand, or else any thing, smaller.</summary>
    static Action<Pen> InHandOf(string thing) =>
        typeof(Held).GetMethod(thing, [typeof(Pen)]) is MethodInfo held ? held.CreateDelegate<Action<Pen>>() : pen => pen.At(0, 0, InHand, () => DrawingOf(thing)(pen));

    static Action<Pen> DrawingOf(string thing) => Wardrobe.Pen(thing) ?? throw new FormatException($"There is no drawing \"{thing}\"");
}

/// <summary>What its line says after the colon: a sound, a gesture, a movement, <c>throws Egg</c>.</summary>
sealed class Answers
{
    static readonly IReadOnlySet<string> moves = new HashSet<string> { "hops", "spins", "shakes", "swells", "tumbles", "flies" };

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

    public string Move { get; } = "";

    public Gesture? Gesture { get; }
}
