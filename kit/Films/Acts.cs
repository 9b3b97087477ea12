/*
 * Turns short English phrases into the acts that a film player carries out one after the other.
 * The list reader first parses each phrase alone: little words go, the verb loses its s, and the
 * verb's entry takes its arguments from the same run of words. It then walks over the acts in
 * order and carries posture and feeling from one to the next. Parsing touches no actor; only an
 * act's Do does, while its other properties tell beforehand what it will need. An unknown verb or
 * a word left over throws, so one bad phrase yields no acts at all.
 */
namespace Kelmo.Films;

/// <summary>One thing that a player does, read from words such as "walk to the left".</summary>
/// <param name="Do">Begins it, and gives back what there is to wait for before the next one.</param>
public sealed record Act(Func<FilmActor, Wait?> Do)
{
    /// <summary>What has to be drawn before the film begins.</summary>
    public Gesture[] Shows { get; init; } = [];

    /// <summary>Goes along on the way, and stays at its end: nobody smiles who goes away sad.</summary>
    public Gesture? Feeling { get; init; }

    /// <summary>The mouth will move.</summary>
    public bool Talks { get; init; }

    /// <summary>Says where the player is, so that no place has to be found.</summary>
    public bool Places { get; init; }

    /// <summary>A place that is known before the scene begins.</summary>
    public FilmSpot? Starts { get; init; }

    /// <summary>How large the player is made, or 0.</summary>
    public float Size { get; init; }

    /// <summary>Only then the player is there.</summary>
    public bool Brings { get; init; }

    /// <summary>Nobody has to see it: a place, a size, a pause.</summary>
    public bool IsSilent => Places || Size > 0 || IsPause;

    public bool IsPause { get; init; }
}

/// <summary>All words that players understand. Little words and the s of "walks" don't matter.</summary>
static class Acts
{
    /// <summary>How long somebody is seen doing a lasting thing before the next one.</summary>
    const float Holds = 1.6f;

    /// <summary>
    /// Taken out before the verb is looked for, so "is sad" reads as "sad". A word that an act has
    /// to ask for, such as "to" or "in", must not stand here.
    /// </summary>
    static readonly IReadOnlySet<string> little = new HashSet<string> { "the", "a", "an", "and", "then", "is", "are", "his", "her", "their", "away", "with", "very" };

    /// <summary>
    /// Must stay above the gesture table, which uses angry: static fields are set in the order of
    /// the text, and further down the entry would be null.
    /// </summary>
    static readonly Gesture angry = Gesture.Idle with { Mood = Mood.Angry }, blind = Gesture.Idle with { Mood = Mood.Asleep };

    /// <summary>
    /// Several words may share one gesture, and the list reader compares gestures, not words: "cry"
    /// is a feeling because it gives the same gesture as "sad".
    /// </summary>
    static readonly IReadOnlyDictionary<string, Gesture> gestures = new Dictionary<string, Gesture>
    {
        ["stand"] = Gesture.Idle, ["stop"] = Gesture.Idle, ["glad"] = Gesture.Glad, ["happy"] = Gesture.Glad, ["laugh"] = Gesture.Glad, ["sad"] = Gesture.Sad, ["cry"] = Gesture.Sad,
        ["afraid"] = Gesture.Afraid, ["sit"] = Gesture.Sit, ["kneel"] = Gesture.Kneel, ["lie"] = Gesture.Lie, ["sleep"] = Gesture.Sleep, ["pray"] = Gesture.Pray,
        ["think"] = Gesture.Think, ["point"] = Gesture.Point, ["welcome"] = Gesture.Welcome, ["cheer"] = Gesture.Cheer, ["wave"] = Gesture.Wave, ["throw"] = Gesture.Throw, ["sling"] = Gesture.Sling,
        ["hop"] = Gesture.Hop, ["push"] = Gesture.Push, ["pull"] = Gesture.Pull, ["row"] = Gesture.Row, ["ride"] = Gesture.Ride, ["struggle"] = Gesture.Struggle,
        ["stumble"] = Gesture.Hurt, ["work"] = Gesture.Strike with { Loop = true, Seconds = 0.7f }, ["carry"] = Gesture.Carry,
        ["pour"] = Gesture.Pour with { Holds = Held.PouringJug }, ["angry"] = angry,
    };

    /// <summary>
    /// Asked only after the fixed verbs, as a verb of its own: "is big" does the same as "size
    /// 1.5".
    /// </summary>
    static readonly IReadOnlyDictionary<string, float> sizes = new Dictionary<string, float> { ["tiny"] = 0.35f, ["small"] = 0.6f, ["big"] = 1.5f, ["large"] = 1.5f, ["huge"] = 2.2f };

    /// <summary>
    /// What somebody does one after the other. Who kneels, sits, points or goes somewhere keeps the feeling; who is down there feels
    /// something new without getting up; who kneels also prays there.
    /// </summary>
    public static Act[] Read(string[] phrases)
    {
        // Each phrase is read without its neighbours; the loop below rewrites acts where an
        // earlier one matters.
        Act[] acts = [.. phrases.Select(Read)];
        // The posture low down (kneeling, sitting, lying) and the feeling that are in force before
        // the act at hand.
        Gesture? low = null, feeling = null;
        for (int i = 0; i < acts.Length; i++)
        {
            // Matches exactly one gesture. Acts that show none leave posture and feeling as they
            // are: after "kneel", "talk", "sad" the player is sad on the knees.
            if (acts[i].Shows is not [Gesture gesture]) continue;     // talks, turns, waits
            // Has to come before the posture is judged, because praying is no posture low down and
            // would end the kneeling. The body stays that of kneeling and only the mood is taken
            // from the prayer.
            if (gesture == Gesture.Pray && low == Gesture.Kneel)
            {
                acts[i] = Doing(low with { Mood = gesture.Mood });
                continue;
            }
            // Gestures are compared by value, so a changed copy, such as a sad way of kneeling, no
            // longer counts as the plain one. That is why low and feeling keep the plain gestures.
            bool isFeeling = gesture == Gesture.Glad || gesture == Gesture.Sad || gesture == Gesture.Afraid || gesture == angry || gesture == blind;
            if (gesture == Gesture.Kneel || gesture == Gesture.Sit || gesture == Gesture.Lie) low = gesture;
            else if (!isFeeling) low = null;
            // A way that has a mood of its own is left out and keeps that mood.
            bool isWay = gesture is { Travels: true, Mood: null }, isPointing = gesture == Gesture.Point;
            // A new feeling replaces the old one. Otherwise it lasts while the player is low down,
            // on a way or pointing, and anything else ends it: in "sad", "cheer", "walk to the
            // left" the walk is no longer sad.
            feeling = isFeeling ? gesture : low is null && !isWay && !isPointing ? null : feeling;
            if (feeling is null) continue;
            // Low down, even a feeling becomes the posture with another mood: "kneel", "sad" gives
            // a sad kneeling. A way keeps its Do and gets the feeling besides, and shows two
            // gestures, the gait in that mood and the feeling for its end.
            if (low is not null) acts[i] = Doing(low with { Mood = feeling.Mood });
            else if (isPointing) acts[i] = Doing(gesture with { Mood = feeling.Mood });
            else if (isWay) acts[i] = acts[i] with { Feeling = feeling, Shows = [gesture with { Mood = feeling.Mood }, feeling] };
        }
        return acts;
    }

    static Act Read(string phrase)
    {
        var words = new FilmWords(phrase.Split(' ').Where(word => !little.Contains(word.ToLowerInvariant())));
        string verb = words.Next();
        // The stem goes first, so "walks" finds "walk"; the word as written is the second try, for
        // one whose own ending is an s.
        Act act = Find(Stem(verb), words) ?? Find(verb, words) ?? throw new FormatException($"nobody knows how to \"{verb}\"");
        // Every word must have been used: "sits quickly" fails at "quickly".
        return words.IsOver ? act : throw new FormatException($"\"{words.Next()}\" is too much in \"{phrase}\"");
    }

    /// <summary>
    /// The longer endings are tested before the plain s: "pushes" becomes "push", where the last
    /// rule would leave "pushe".
    /// </summary>
    static string Stem(string verb) => verb switch
    {
        "cries" => "cry",
        "carries" => "carry",
        "flies" => "fly",
        _ when verb.EndsWith("shes") || verb.EndsWith("ches") => verb[..^2],
        _ when verb.EndsWith('s') => verb[..^1],
        _ => verb,
    };

    /// <summary>
    /// The arms read their words at once and not within Do, since the caller checks right
    /// afterwards that none is left. Order counts for "fall": alone or with a number it drifts
    /// down, with "down" it ends lying, and with anything else it is unknown.
    /// </summary>
    static Act? Find(string verb, FilmWords words) => verb switch
    {
        "at" => Placed(words.Spot()),
        "in" => Aboard(words, inside: true),
        "on" => Aboard(words, inside: false),
        "enter" or "come" => Enter(words),
        "walk" => Go(words, Gesture.Walk),
        "run" => Go(words, Gesture.Run),
        "climb" => Go(words, Gesture.Climb),
        "swim" => Go(words, Gesture.Swim),
        "fly" => Go(words, null, flies: true),
        "go" or "sail" or "float" => Go(words, null),
        "jump" => Jump(words),
        "roll" => Roll(words),
        "leave" => Leave(words),
        "rise" => Drift(words, 1),
        "sink" or "fall" when words.IsOver || words.IsNumber => Drift(words, -1),
        "fall" when words.Take("down") => new Act(actor => actor.FallDown()) { Shows = [Gesture.Lie] },
        "appear" => new Act(actor => actor.Fade(0, 1)) { Brings = true },
        "disappear" => new Act(actor => actor.Fade(1, 0)),
        "hide" => new Act(actor => { actor.Object.Alpha = 0; return null; }),
        "show" => new Act(actor => { actor.Object.Alpha = 1; return null; }),
        "grow" => new Act(actor => actor.Grow(0.1f, 1)) { Brings = true },
        "shrink" => new Act(actor => actor.Grow(1, 0.1f)),
        "face" => Face(words),
        "hold" => Hold(words),
        "drop" => new Act(actor => { actor.Drop(); return null; }),
        "wait" => Pause(words.Number(1)),
        "shake" => new Act(actor => actor.Object.ShakePosition(8, 0.6f)),
        "bob" => new Act(actor => { actor.Bob(); return null; }),
        "swing" => new Act(actor => { actor.Object.Add(new Sway(4)); return null; }),
        "turn" when words.IsNumber => Turn(words.Number(0)),
        "size" => Sized(words.Number(1)),
        "talk" => new Act(actor => { actor.Talks = true; return null; }) { Talks = true },
        "blind" => new Act(actor => { actor.Do(blind, 0); return null; }) { Shows = [blind] },
        "quiet" => new Act(actor => { actor.Talks = false; return null; }),
        _ when sizes.TryGetValue(verb, out float size) => Sized(size),
        _ when gestures.TryGetValue(verb, out Gesture? gesture) => Doing(gesture),
        _ => null,
    };

    /// <summary>
    /// Also used to rebuild acts in the list reader; whatever else the replaced act had set is gone
    /// then.
    /// </summary>
    static Act Doing(Gesture gesture) => new(actor => actor.Do(gesture, Holds)) { Shows = [gesture] };

    /// <summary>
    /// The spot is already known here, so it can be given as Starts; boarding a carrier can't do
    /// that.
    /// </summary>
    static Act Placed(FilmSpot spot) => new(actor => { actor.Stand(spot); return null; }) { Places = true, Starts = spot };

    static Act Aboard(FilmWords words, bool inside)
    {
        string carrier = words.Name();
        // The first number is x and the second y; with one number y stays null, and without any
        // both do.
        float? x = words.IsNumber ? words.Number(0) : null, y = words.IsNumber ? words.Number(0) : null;
        return new Act(actor => { actor.Board(carrier, inside, x, y); return null; }) { Places = true };
    }

    /// <summary>From a side, or down from the sky, to the own place or another.</summary>
    static Act Enter(FilmWords words)
    {
        // No gait means that no gesture is shown, as in "comes down from the sky".
        Gesture? gait = words.Take("running") ? Gesture.Run : words.Take("flying") || words.Take("down") ? null : Gesture.Walk;
        words.Take("from");
        string side = words.Take("left") ? "left" : words.Take("right") ? "right" : words.Take("sky") ? "sky" : "";
        FilmSpot? goal = words.Take("to") ? words.Spot() : null;
        return new Act(actor => actor.Enter(side, goal, gait)) { Shows = gait is null ? [] : [gait], Places = goal is not null };
    }

    /// <summary>
    /// Going, sailing, floating and flying have no gait and show nothing, so who sits and then
    /// sails still sits for the feeling that follows.
    /// </summary>
    static Act Go(FilmWords words, Gesture? gait, bool flies = false)
    {
        words.Take("to");
        FilmSpot goal = words.Spot();
        float? seconds = words.Take("in") ? words.Number(1) : null;
        return new Act(actor => actor.Go(goal, gait, seconds, flies)) { Shows = gait is null ? [] : [gait] };
    }

    static Act Jump(FilmWords words)
    {
        words.Take("to");
        FilmSpot goal = words.Spot();
        return new Act(actor => actor.Jump(goal)) { Shows = [Gesture.Jump] };
    }

    static Act Roll(FilmWords words)
    {
        words.Take("to");
        FilmSpot goal = words.Spot();
        return new Act(actor => actor.Roll(goal));
    }

    static Act Leave(FilmWords words)
    {
        Gesture? gait = words.Take("running") ? Gesture.Run : words.Take("flying") ? null : Gesture.Walk;
        words.Take("to");
        string side = words.Take("left") ? "left" : words.Take("right") ? "right" : words.Take("sky") ? "sky" : "";
        return new Act(actor => actor.Leave(side, gait)) { Shows = gait is null ? [] : [gait] };
    }

    /// <summary>
    /// The way is 1 or -1: "sink 40" gives -40, and "rise" without a number 120.
    /// </summary>
    static Act Drift(FilmWords words, int way)
    {
        float height = words.Number(120) * way;
        return new Act(actor => actor.Drift(height));
    }

    static Act Face(FilmWords words)
    {
        bool left = words.Take("left");
        // Asking for "right" also uses the word up; otherwise it would be left over and refused.
        if (!left && !words.Take("right")) throw new FormatException("faces left or right?");
        return new Act(actor => { actor.FacesLeft = left; return null; });
    }

    static Act Hold(FilmWords words)
    {
        string thing = words.Name();
        return new Act(actor => { actor.Hold(thing); return null; }) { Shows = [FilmActor.Carrying] };
    }

    static Act Pause(float seconds) => new(_ => Wait.Seconds(seconds)) { IsPause = true };

    /// <summary>
    /// Adds to the angle at the moment the act runs, so "turn 90" twice makes a half turn.
    /// </summary>
    static Act Turn(float degrees) => new(actor => actor.Object.TurnTo(actor.Object.Angle + degrees, 0.7f));

    static Act Sized(float size) => new(actor => { actor.Resize(size); return null; }) { Size = size };
}
