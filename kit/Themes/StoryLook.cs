using System.Collections.Concurrent;
using Kelmo.Films;

namespace Kelmo.Games.Generics;

/// <summary>
/// What a game that comes in every week takes from the week's story, so that it is never the same: its land and the hour,
/// people who look on, and other clothes for its tune.
/// <code>
/// StoryLook look = StoryLook.Now;
/// scene.Add(new Prop(look.Land.In(look.Hour)), new Person(look.People[0], at: (200, -300)));
/// </code>
/// </summary>
public sealed class StoryLook
{
    const int Fewest = 12;

    static readonly ConcurrentDictionary<int, StoryLook> known = new();

    /// <summary>Rooms, places that are on no map, and the open sea, on which nobody stands.</summary>
    static readonly IReadOnlySet<Picture> notOutside = new HashSet<Picture>
    {
        Scenery.House, Scenery.UpperRoom, Scenery.Stable, Scenery.Temple, Scenery.Palace, Scenery.Prison, Scenery.PharaohsHall, Scenery.Heaven, Scenery.Sides, Scenery.Sea,
    };

    /// <summary>From the horizon nearly down to the lower edge there is water, or the air before a ship's rail.</summary>
    static readonly IReadOnlySet<Picture> wet = new HashSet<Picture>
    {
        Scenery.Galilee, Scenery.GalileeAtDusk, Scenery.GalileeAtNight, Scenery.Harbour, Scenery.Jordan, Scenery.JordanBank, Scenery.River, Scenery.ShipDeck, Scenery.StormySea,
    };

    /// <summary>They have a light of their own.</summary>
    static readonly IReadOnlySet<Picture> dark = new HashSet<Picture>
    {
        Scenery.StarryNight, Scenery.BethlehemNight, Scenery.GalileeAtNight, Scenery.GalileeAtDusk,
        Scenery.OliveGarden, Scenery.StormySea,
    };

    readonly string lead;
    readonly int number;

    StoryLook(ThemeBook book)
    {
        number = (int)book.Theme.Theme;
        (Hour, lead) = MoodOf(book.Film.Music);
        Land = book.Film.Scenes.Select(scene => scene.Place == Scenery.JordanBank ? Scenery.Jordan : scene.Place).Where(place => !notOutside.Contains(place))
            .GroupBy(place => place).MaxBy(same => same.Count())?.Key ?? Scenery.Jerusalem;
        Things = [.. book.Things.Where(thing => !Wardrobe.Knows(thing.Drawn) || Wardrobe.Role(thing.Drawn, 0) is not Figure).Select(thing => thing.Picture)];
        Animals = [.. book.Things.Select(thing => thing.Drawn).Where(Wardrobe.Knows).Select(name => Wardrobe.Role(name, 0)).OfType<Animal>()];
        People = [.. PeopleOf(book).Concat(Cast.Children).Concat(Cast.Crowd).DistinctBy(Bare).Take(Fewest)];
    }

    public static StoryLook Now => Of(AppController.SELECTED_WEEK);

    public static StoryLook Of(AppConstants.Theme theme) => known.GetOrAdd((int)theme, _ => new StoryLook(ThemeBook.Of(theme)));

    /// <summary>Where most of the story happens under the open sky.</summary>
    public Picture Land { get; }

    /// <summary>Who stands in the middle of the land, and not at its lower edge, needs something under his feet.</summary>
    public bool IsByWater => wet.Contains(Land);

    /// <summary>Goes with the mood of the film's music.</summary>
    public Daylight Hour { get; }

    /// <summary>Twelve who may look on, cheer and laugh; those of the story come first. Jesus isn't one of them, nor are robbers.</summary>
    public IReadOnlyList<Figure> People { get; }

    /// <summary>
    /// Those who may look on while these questions are asked: nobody who is an answer to one of them, right or wrong. Whom a question
    /// speaks of comes last, since he stands there already while it is asked.
    /// </summary>
    public IEnumerable<Figure> PeopleBeside(Question[] questions)
    {
        HashSet<Figure> answers = Among(questions.SelectMany(question => question.Answers).Select(answer => answer.Drawn?.Now)),
            topics = Among(questions.Select(question => QuestionTopic.DrawnIn(question, ThemeBook.Of((AppConstants.Theme)number).Things)));
        return People.Where(person => !answers.Contains(Bare(person))).OrderBy(person => topics.Contains(Bare(person)));
    }

    static HashSet<Figure> Among(IEnumerable<string?> drawings) =>
        [.. drawings.OfType<string>().SelectMany(drawn => new[] { drawn, drawn[(drawn.IndexOf(' ') + 1)..] })          // "Noah", "sad Noah", "3 soldier"
            .Where(Wardrobe.Knows).Select(name => Wardrobe.Role(name, 0)).OfType<Figure>().Select(Bare)];

    /// <summary>Who somebody is, whatever is in his hands, however he feels, ill or healed, with and without his cloak.</summary>
    static Figure Bare(Figure person) => person with { Mood = default, Spots = false, IsBlind = false, Cloak = null, InRight = null, InLeft = null, HeldBehind = false, Stance = Pose.Stand };

    /// <summary>What belongs to the story and isn't a person, the best known first.</summary>
    public IReadOnlyList<Picture> Things { get; }

    public IReadOnlyList<Animal> Animals { get; }

    /// <summary>The land at another hour, if it isn't dark already.</summary>
    public Picture LandAt(Daylight hour) => dark.Contains(Land) ? Land : Land.In(hour);

    /// <summary>In the week's own light, for games that know no danger: there a storm is over.</summary>
    public Picture MildLand => LandAt(Hour == Daylight.Storm ? Daylight.Noon : Hour);

    /// <summary>A game keeps its tune and its pace; the key and the instrument are those of the week.</summary>
    public Dress Dress(Dress own) => own with { Shift = own.Shift + number % 5 - 2, Lead = lead == "" ? own.Lead : lead };

    static (Daylight, string Lead) MoodOf(string tune) => tune switch
    {
        "praise" => (Daylight.Dawn, "harp"),
        "calm-lake" => (Daylight.Noon, "flute"),
        "lullaby" => (Daylight.Evening, "musicbox"),
        "desert" => (Daylight.Evening, "oud"),
        "run" => (Daylight.Dawn, "marimba"),
        "storm" => (Daylight.Storm, "clarinet"),
        _ => (Daylight.Noon, ""),
    };

    static IEnumerable<Figure> PeopleOf(ThemeBook book) => book.Things.Select(thing => thing.Drawn)
        .Concat(book.Film.Scenes.SelectMany(scene => scene.Moments).SelectMany(moment => moment.Parts).Select(part => part.Name))
        .Select(Wardrobe.Plain).Distinct()
        .Where(name => Wardrobe.Knows(name) && !name.Contains("baby", StringComparison.Ordinal))
        .Where(name => !name.StartsWith("jesus", StringComparison.Ordinal) && !name.StartsWith("angel", StringComparison.Ordinal))
        .Select(name => Wardrobe.Role(name, 0)).OfType<Figure>().Where(person => person.Mask is null);
}
