using System.Reflection;

namespace Kelmo.Films;

/// <summary>
/// Finds people, animals, things and scenery of the art kit by the names that are written in films. Case, blanks and signs
/// don't matter: "Pharaoh's daughter" is <c>Cast.PharaohsDaughter</c>; "Joseph empty-handed" has put down what he holds, and
/// "praying Jonah" folds his hands. Of several, such as the disciples, a number picks one.
/// </summary>
public static partial class Wardrobe
{
    static readonly Lazy<Dictionary<string, Func<int, object>>> roles = new(CollectRoles);
    static readonly Lazy<Dictionary<string, Action<Pen, SKColor?>>> things = new(CollectThings);
    static readonly Lazy<Dictionary<string, Picture>> scenery = new(() => Fields<Picture>(typeof(Art.Scenery)).ToDictionary(it => Plain(it.Name), it => it.Value));

    public static string Plain(string name) => string.Concat(name.Where(char.IsLetterOrDigit)).ToLowerInvariant();

    public static bool Knows(string name) => roles.Value.ContainsKey(Plain(name));

    /// <param name="number">Counted from 0 among several of the name.</param>
    /// <returns>A figure, an animal, a picture, or what is made anew each time.</returns>
    public static object Role(string name, int number) => roles.Value[Plain(name)](number);

    /// <summary>Whether <see cref="Picture"/> knows it.</summary>
    public static bool Draws(string drawing) => Knows(drawing) || Pen(drawing) is not null || Several(drawing) is not null || IsSum(drawing);

    /// <summary>Somebody or something as a picture: "Noah", "sad Noah", "cloak Plum", "5 loaf", "3 loaf - 1", "2 loaf + 1 loaf".</summary>
    public static Picture Picture(string drawing)
    {
        if (IsSum(drawing)) return Sum(drawing);
        if (Several(drawing) is var (count, one))
            return Rows([.. Enumerable.Range(0, count).Select(i => Knows(one) && Role(one, i) is Figure person ? person.Picture() : Picture(one))]);
        if (Pen(drawing) is Action<Pen> draw) return Art.Pen.Draw(draw);
        return Role(drawing, 0) as Picture ?? throw new ArgumentException($"There is no drawing \"{drawing}\"");
    }

    static readonly IReadOnlyDictionary<string, Mood> moods = new Dictionary<string, Mood>
    {
        ["happy"] = Mood.Laugh, ["sad"] = Mood.Sad, ["angry"] = Mood.Angry, ["surprised"] = Mood.Surprised, ["sleeping"] = Mood.Asleep,
    };

    /// <summary>How a person, an animal or a thing is drawn, for pages to colour; nothing for what isn't made of strokes.</summary>
    public static Action<Pen>? Pen(string drawing)
    {
        if (Knows(drawing))
            return Role(drawing, 0) switch
            {
                Figure figure => pen => figure.Draw(pen, figure.Stance, shadow: false),
                Animal animal => pen => animal.Draw(pen),
                _ => things.Value.TryGetValue(Plain(drawing), out Action<Pen, SKColor?>? thing) ? pen => thing(pen, null) : null,
            };
        if (drawing.Split(' ', 2) is [var mood, var who] && moods.TryGetValue(mood.ToLowerInvariant(), out Mood face)
            && Knows(who) && Role(who, 0) is Figure moved)
            return pen => (moved with { Mood = face }).Draw(pen, moved.Stance, shadow: false);
        int last = drawing.LastIndexOf(' ');
        if (last <= 0 || typeof(Pal).GetField(drawing[(last + 1)..])?.GetValue(null) is not SKColor colour) return null;
        return things.Value.TryGetValue(Plain(drawing[..last]), out Action<Pen, SKColor?>? coloured) ? pen => coloured(pen, colour) : null;
    }

    /// <summary>The lines of a drawing on white paper, as on a page to colour; the white shape of what isn't made of strokes.</summary>
    /// <param name="scale">How large it is shown: its lines don't grow with it.</param>
    public static Picture LineDrawing(string drawing, float scale = 1)
    {
        if (Pen(drawing) is not Action<Pen> draw) return Ui.Silhouette(Picture(drawing), Milk, rim: 4, Cocoa);
        draw = Finer(draw, scale);
        bool isPerson = Knows(drawing) && Role(drawing, 0) is Figure;                          // known by the face, not by each fold of a coat
        return (isPerson ? new ColouringPage(draw) : new ColouringPage(draw, smallestArea: 10) { ShowsStrokes = true }).Picture;
    }

    /// <summary>For something small that is shown large.</summary>
    internal static Action<Pen> Finer(Action<Pen> draw, float scale) => pen =>
    {
        const float Thickest = 2.3f;
        pen.Line *= MathF.Min(1, Thickest / scale);
        draw(pen);
    };

    static (int Count, string One)? Several(string drawing) =>
        drawing.Split(' ', 2) is [var number, var one] && int.TryParse(number, out int count) && count is > 0 and <= 30 && Draws(one) ? (count, one) : null;

    /// <summary>So that a child can count them.</summary>
    static Picture Rows(Picture[] all)
    {
        const float Size = 100, Apart = 112;
        int count = all.Length, columns = count <= 3 ? count : (int)MathF.Ceiling(MathF.Sqrt(count)), rows = (count + columns - 1) / columns;
        return Art.Pen.Draw(pen =>
        {
            for (int i = 0; i < count; i++)
            {
                int row = i / columns, inRow = Math.Min(columns, count - row * columns);
                pen.At((i % columns - (inRow - 1) / 2f) * Apart, (row - (rows - 1) / 2f) * Apart, 1, () => Ui.Centred(all[i], Size).Draw(pen.Canvas));
            }
        });
    }

    public static bool HasScenery(string name) => scenery.Value.ContainsKey(Plain(name));

    public static Picture Scenery(string name) => scenery.Value.GetValueOrDefault(Plain(name)) ?? throw new FormatException($"there is no scenery \"{name}\"");

    static Dictionary<string, Func<int, object>> CollectRoles()
    {
        var all = new Dictionary<string, Func<int, object>>();
        foreach (var (name, figure) in Fields<Figure>(typeof(Cast)))
        {
            all[Plain(name)] = _ => figure;
            Figure free = figure with { InRight = null, InLeft = null, HeldBehind = false, Stance = Pose.Stand };
            all[Plain(name) + "emptyhanded"] = _ => free;
            Figure praying = free with { Mood = Mood.Asleep, Stance = Pose.Pray };
            all["praying" + Plain(name)] = _ => praying;
        }
        foreach (var (name, animal) in Fields<Animal>(typeof(Animals))) all[Plain(name)] = _ => animal;
        foreach (var (name, several) in Fields<IReadOnlyList<Figure>>(typeof(Cast))) AddSeveral(name, several);
        foreach (var (name, several) in Fields<IReadOnlyList<Grumo>>(typeof(Animals))) AddSeveral(name, several);
        foreach (var (name, living) in Fields<Living>(typeof(Together))) all[Plain(name)] = _ => new LivingView(living);
        foreach (var (name, draw) in things.Value)
        {
            Picture picture = Art.Pen.Draw(pen => draw(pen, null));
            all.TryAdd(name, _ => picture);
        }
        foreach (var (name, picture) in Fields<Picture>(typeof(Effects))) all[Plain(name)] = _ => picture;
        foreach (var (name, front) in Fields<Front>(typeof(Front)))
        {
            Picture picture = Art.Pen.Draw(pen => front.Draw(pen));
            all["near" + Plain(name)] = _ => picture;
        }
        all["rain"] = _ => Effects.Rain();
        all["sparkles"] = _ => Effects.Sparkles();
        return all;

        void AddSeveral(string name, IReadOnlyList<object> several)
        {
            all[Plain(name)] = number => several[number % several.Count];
            for (int i = 0; i < several.Count; i++)
            {
                object one = several[i];
                all[Plain(name) + (i + 1)] = _ => one;
            }
        }
    }

    /// <summary>All drawings of things by their plain names. Those that can have several colours have one of their own when none is given.</summary>
    static Dictionary<string, Action<Pen, SKColor?>> CollectThings()
    {
        var all = new Dictionary<string, Action<Pen, SKColor?>>();
        foreach (MethodInfo thing in typeof(Things).GetMethods(BindingFlags.Static | BindingFlags.Public))
            if (Drawing(thing) is Action<Pen, SKColor?> draw) all.TryAdd(Plain(thing.Name), draw);
        return all;
    }

    static Action<Pen, SKColor?>? Drawing(MethodInfo thing)
    {
        Type[] needs = [.. thing.GetParameters().Select(it => it.ParameterType)];
        if (needs is [var pen] && pen == typeof(Pen))
        {
            var draw = thing.CreateDelegate<Action<Pen>>();
            return (pen, _) => draw(pen);
        }
        if (needs is not [_, var colour] || colour != typeof(SKColor)) return null;
        var paint = thing.CreateDelegate<Action<Pen, SKColor>>();
        SKColor usual = ColourOf(thing.Name);
        return (pen, colour) => paint(pen, colour ?? usual);
    }

    static SKColor ColourOf(string thing) => thing switch
    {
        nameof(Things.Bush) => Olive,
        nameof(Things.Grapes) => Plum,
        nameof(Things.Sack) or nameof(Things.Seed) => Straw,
        nameof(Things.WateringCan) or nameof(Things.Cloak) => Lake,
        _ => Coral,
    };

    static IEnumerable<(string Name, T Value)> Fields<T>(Type type) =>
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public)
        let value = field.GetValue(null)
        where value is T
        select (field.Name, (T)value);
}
