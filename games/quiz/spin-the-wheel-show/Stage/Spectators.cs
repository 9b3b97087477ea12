using Kelmo.Films;

namespace Kelmo.Games.GiraGira;

/// <summary>People of the week's story, who jump up at the lower edge when a turn was won.</summary>
public sealed class Spectators : SceneObject
{
    const float Up = -372, Hidden = -760, CheerSeconds = 2;

    static readonly float[] places = [-560, 560];

    public Spectators(ThemeBook book) : base("Friends")
    {
        IsFarOff = true;
        IEnumerable<Figure> people = PeopleOf(book).Concat(Cast.Crowd).Distinct().Take(places.Length);
        Add([.. people.Select((who, i) =>
            new Person(who with { Mood = Mood.Laugh }, at: (places[i], Hidden), scale: 1.35f, Gesture.Cheer) { Active = false })]);
    }

    /// <summary>People of the story, without Jesus, who doesn't come to look on, and without robbers.</summary>
    public static IEnumerable<Figure> PeopleOf(ThemeBook book) => RolesOf(book).OfType<Figure>().Where(person => person.Mask is null);

    /// <summary>Those that have legs to sit on.</summary>
    public static IEnumerable<Animal> AnimalsOf(ThemeBook book) =>
        RolesOf(book).OfType<Animal>().Where(animal => animal.Standing.Bounds.Bottom < 20 && animal.Standing.Bounds.Height > 80);

    public void Cheer()
    {
        foreach (var (i, one) in Children.Index())
        {
            one.Active = true;
            one.SlideTo(new Vector2(one.X, Up), 0.45f, Ease.OutBack).After(i * 0.12f);
            this.Later(CheerSeconds, () => one.SlideTo(new Vector2(one.X, Hidden), 0.4f, Ease.InQuad).Then(() => one.Active = false));
        }
    }

    static IEnumerable<object> RolesOf(ThemeBook book) => book.Things.Select(thing => thing.Drawn)
        .Concat(book.Film.Scenes.SelectMany(scene => scene.Moments).SelectMany(moment => moment.Parts).Select(part => part.Name))
        .Select(Wardrobe.Plain).Distinct()
        .Where(name => Wardrobe.Knows(name) && !name.StartsWith("jesus", StringComparison.Ordinal) && !name.Contains("baby", StringComparison.Ordinal))
        .Select(name => Wardrobe.Role(name, 0));
}
