using Kelmo.Films;

namespace Kelmo.Games.GiraGira;

/// <summary>
/// Who sits in the rows in front of the stage and is seen from behind: people and animals of the week's story, with their
/// neighbours. When a turn is won, a wave goes through the rows.
/// </summary>
public sealed class Spectators : SceneObject
{
    const int Groups = 4, InGroup = 3;
    const float Edge = -376, Step = 330, Later = 0.22f, CheerSeconds = 2;

    /// <summary>Rows are drawn once for each list, so each week keeps its own.</summary>
    static readonly System.Collections.Concurrent.ConcurrentDictionary<AppConstants.Theme, IReadOnlyList<Figure>> seated = new();

    readonly Crowd[] crowds;
    readonly List<CrowdView> people = [];
    readonly List<SceneObject> animals = [];

    public Spectators(ThemeBook book) : base("Rows")
    {
        IReadOnlyList<Figure> who = seated.GetOrAdd(book.Theme.Theme, _ => [.. PeopleOf(book).Concat(Cast.Crowd).Take(Groups * InGroup)]);
        Animal[] beasts = [.. AnimalsOf(book).Concat([Animals.Camel, Animals.Sheep, Animals.Donkey]).Distinct().Take(Groups - 1)];
        crowds = [.. Enumerable.Range(0, Groups).Select(group => new Crowd(Seating.Front, InGroup, group * InGroup) { Who = who })];
        for (int group = 0; group < Groups; group++)
        {
            people.Add(new CrowdView(crowds[group]));
            Add(new SceneObject("Group", at: ((group - (Groups - 1) / 2f) * Step, Edge)) { people[group] });
        }
        for (int i = 0; i < beasts.Length; i++)
        {
            var beast = new SceneObject("Animal", at: ((i - (beasts.Length - 1) / 2f) * Step, Edge + 46)) { new Sway(3, 2.6f), new Image(FromBehind(beasts[i])) };
            animals.Add(beast);
            Add(beast);
        }
    }

    /// <summary>People of the story, without Jesus, who doesn't come to look on.</summary>
    public static IEnumerable<Figure> PeopleOf(ThemeBook book) => RolesOf(book).OfType<Figure>();

    /// <summary>Those that have legs to sit on.</summary>
    public static IEnumerable<Animal> AnimalsOf(ThemeBook book) => RolesOf(book).OfType<Animal>().Where(animal => animal.Standing.Bounds.Bottom < 20 && animal.Standing.Bounds.Height > 80);

    /// <summary>Has the cheering painted while nobody needs it yet: with it the show would open later.</summary>
    public void GetReady() => Scenes.PaintAhead(new SceneObject("Cheering") { crowds.Select(crowd => new SceneObject("Group") { new CrowdView(crowd) { Also = [Stir.Cheer] } }) });

    public void Cheer()
    {
        for (int i = 0; i < people.Count; i++)
        {
            CrowdView group = people[i];
            this.Later(i * Later, () => group.Do(Stir.Cheer));
            this.Later(i * Later + CheerSeconds, () => group.Do(Stir.Rest));
        }
        for (int i = 0; i < animals.Count; i++)
        {
            SceneObject beast = animals[i];
            this.Later((i + 0.5f) * Later, () => beast.JumpTo(beast.WorldPosition, 50, 0.5f).Again(3));
        }
    }

    static IEnumerable<object> RolesOf(ThemeBook book) => book.Things.Select(thing => thing.Drawn)
        .Concat(book.Film.Scenes.SelectMany(scene => scene.Moments).SelectMany(moment => moment.Parts).Select(part => part.Name))
        .Select(Wardrobe.Plain).Distinct()
        .Where(name => Wardrobe.Knows(name) && !name.StartsWith("jesus", StringComparison.Ordinal) && !name.Contains("baby", StringComparison.Ordinal))
        .Select(name => Wardrobe.Role(name, 0));

    /// <summary>The shape of its head against the light of the stage.</summary>
    static Picture FromBehind(Animal animal)
    {
        SKColor dusk = Mix(Mix(Cocoa, Night, 0.45f), Chestnut, 0.2f);
        Picture head = Ui.Silhouette(Ui.Centred(animal.Head, 128), dusk);
        return Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 86, 62, 60), dusk);
            head.Draw(pen.Canvas);
        });
    }
}
