/*
 * Gathers by reflection what the static classes of the art kit offer, and hands it out by name.
 * Two dictionaries are filled when they are first asked, one of roles by CollectRoles and one of
 * scenery; both are keyed by Plain, and lookups put the asked name through it too. A role is kept
 * as a function of a number, which single ones ignore and groups use to pick a member.
 */
using System.Reflection;

namespace Kelmo.App;

/// <summary>
/// Finds people, animals, things and scenery of the art kit by the names that are written in films. Case, blanks and signs
/// don't matter: "Pharaoh's daughter" is <c>Cast.PharaohsDaughter</c>; "Joseph empty-handed" has put down what he holds. Of several, such as the disciples, a number picks one.
/// </summary>
static class Wardrobe
{
    static readonly Lazy<Dictionary<string, Func<int, object>>> roles = new(CollectRoles);
    static readonly Lazy<Dictionary<string, Picture>> scenery = new(() => Fields<Picture>(typeof(Art.Scenery)).ToDictionary(it => Plain(it.Name), it => it.Value));

    public static string Plain(string name) => string.Concat(name.Where(char.IsLetterOrDigit)).ToLowerInvariant();

    public static bool Knows(string name) => roles.Value.ContainsKey(Plain(name));

    /// <param name="number">Counted from 0 among several of the name.</param>
    /// <returns>A figure, an animal, a picture, or what is made anew each time.</returns>
    public static object Role(string name, int number) => roles.Value[Plain(name)](number);

    public static bool HasScenery(string name) => scenery.Value.ContainsKey(Plain(name));

    public static Picture Scenery(string name) => scenery.Value.GetValueOrDefault(Plain(name)) ?? throw new FormatException($"there is no scenery \"{name}\"");

    /// <summary>
    /// The order decides who wins when two names are equal after Plain: a later assignment replaces
    /// an earlier one, so an animal beats a figure, while a thing, added with TryAdd, gives way to
    /// both.
    /// </summary>
    static Dictionary<string, Func<int, object>> CollectRoles()
    {
        var all = new Dictionary<string, Func<int, object>>();
        foreach (var (name, figure) in Fields<Figure>(typeof(Cast)))
        {
            all[Plain(name)] = _ => figure;
            Figure free = figure with { InRight = null, InLeft = null, HeldBehind = false, Stance = Pose.Stand };
            all[Plain(name) + "emptyhanded"] = _ => free;
        }
        foreach (var (name, animal) in Fields<Animal>(typeof(Animals))) all[Plain(name)] = _ => animal;
        foreach (var (name, several) in Fields<IReadOnlyList<Figure>>(typeof(Cast))) AddSeveral(name, several);
        foreach (var (name, several) in Fields<IReadOnlyList<Grumo>>(typeof(Animals))) AddSeveral(name, several);
        foreach (MethodInfo thing in typeof(Things).GetMethods(BindingFlags.Static | BindingFlags.Public))
            if (Drawing(thing) is Picture picture) all.TryAdd(Plain(thing.Name), _ => picture);
        foreach (var (name, picture) in Fields<Picture>(typeof(Effects))) all[Plain(name)] = _ => picture;
        all["rain"] = _ => Effects.Rain();
        all["sparkles"] = _ => Effects.Sparkles();
        return all;

        void AddSeveral(string name, IReadOnlyList<object> several)
        {
            // Here the number counts from 0 and wraps: of 12, number 12 is the first again. The
            // keys below count from 1, so a name with 3 at its end is the one at index 2.
            all[Plain(name)] = number => several[number % several.Count];
            for (int i = 0; i < several.Count; i++)
            {
                // Copied because the lambda runs later: i is shared by the whole loop and would by
                // then be past the end.
                object one = several[i];
                all[Plain(name) + (i + 1)] = _ => one;
            }
        }
    }

    /// <summary>
    /// The parameters decide: a lone Pen is drawn as it is, two with a colour at the end get theirs
    /// from ColourOf, and null makes CollectRoles skip the method.
    /// </summary>
    static Picture? Drawing(MethodInfo thing) => thing.GetParameters().Select(it => it.ParameterType).ToArray() switch
    {
        [var pen] when pen == typeof(Pen) => Pen.Draw(thing.CreateDelegate<Action<Pen>>()),
        [_, var colour] when colour == typeof(SKColor) => Coloured(thing.CreateDelegate<Action<Pen, SKColor>>(), ColourOf(thing.Name)),
        _ => null,
    };

    static SKColor ColourOf(string thing) => thing switch
    {
        nameof(Things.Bush) => Olive,
        nameof(Things.Grapes) => Plum,
        nameof(Things.Sack) or nameof(Things.Seed) => Straw,
        nameof(Things.WateringCan) or nameof(Things.Cloak) => Lake,
        _ => Coral,
    };

    static Picture Coloured(Action<Pen, SKColor> draw, SKColor colour) => Pen.Draw(pen => draw(pen, colour));

    /// <summary>
    /// Goes by the value and not by the declared type, so fields that hold null drop out.
    /// </summary>
    static IEnumerable<(string Name, T Value)> Fields<T>(Type type) =>
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public)
        let value = field.GetValue(null)
        where value is T
        select (field.Name, (T)value);
}
