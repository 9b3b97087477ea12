namespace Kelmo.Games.FiguraMaluca;

/// <summary>What comes from the week's story: five toys and the dress of the tune.</summary>
sealed class Week
{
    public const int Toys = 5;

    /// <summary>Nobody makes fun of them.</summary>
    static readonly string[] neverMixed = ["jesus", "mary", "angel", "baby", "hurt"];

    static readonly PerRun<Week?> latest = new();

    readonly int number;

    Week(int number)
    {
        this.number = number;
        Figures = [.. Choose()];
    }

    /// <summary>It stays the same while a child plays, and so do its pictures.</summary>
    public static Week Now
    {
        get
        {
            int number = (int)AppController.SELECTED_WEEK;
            return latest.Value is Week known && known.number == number ? known : latest.Value = new Week(number);
        }
    }

    /// <summary>The five that the child puts together.</summary>
    public IReadOnlyList<Toy> Figures { get; }

    /// <summary>Drums stand there in one week, televisions in the next.</summary>
    public bool HasTelevisions => number % 2 == 1;

    public AudioClip Music => Sounds.Music("quiz-show", StoryLook.Now.Dress(new Dress(Shift: -4, Pace: 1.06, Lead: "ukulele")));

    /// <summary>People first, then two animals or more, the best known of each: a king with the feet of a hen is funnier than one with those of another king.</summary>
    static IEnumerable<Toy> Choose()
    {
        Toy[] all = [.. ThemeBook.Now.Things.Where(thing => !neverMixed.Any(Films.Wardrobe.Plain(thing.Drawn).Contains)).Select(ToyMaker.Of).OfType<Toy>().DistinctBy(toy => toy.Kind)];
        Toy[] people = [.. all.Where(toy => toy.Thing!.Person is not null)], animals = [.. all.Except(people)];
        int least = Math.Max(Toys - people.Length, Math.Min(2, animals.Length));
        return people.Take(Toys - least).Concat(animals.Take(least));
    }
}
