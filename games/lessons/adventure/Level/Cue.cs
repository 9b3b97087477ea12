using Kelmo.Films;

namespace Brotevo;

/// <summary>What a week's own people get to play their part: their words from week.json, and the level around them.</summary>
sealed record Cue(WeekFile File, Talker Person, LevelMap Map, SceneObject World)
{
    public Conversation Hello => Needed(Said("hello", Person.Hello), "hello");

    public Conversation Tells => Needed(Said("tells", Person.Tells), "tells");

    public Conversation Then => Needed(Said("then", Person.Then), "then");

    public Conversation Goodbye => Needed(Said("goodbye", Person.Goodbye), "goodbye");

    public Quiz Asks => Needed(File.Quiz(Person, Person.Asks), "asks");

    public Quiz AsksToo => Needed(File.Quiz(Person, Person.AsksToo), "asksToo");

    /// <summary>One of the talks under "more".</summary>
    public Conversation Talk(string name) => Needed(Said(name, Person.More.GetValueOrDefault(name)), $"more: {name}");

    /// <summary>One of the questions under "asksMore".</summary>
    public Quiz Quiz(string name) => Needed(File.Quiz(Person, Person.AsksMore.GetValueOrDefault(name)), $"asksMore: {name}");

    /// <summary>The face beside the words of somebody else, or of the same one in another mood.</summary>
    public static Picture Face(string figure, Mood? mood = null) => Wardrobe.Face(figure, mood);

    /// <summary>Where a letter stands that means "place".</summary>
    public Vector2 Place(char sign) => Map.PlaceOf(sign);

    /// <summary>Where this person stands.</summary>
    public Vector2 Foot => Place((char)('1' + Array.IndexOf(File.People, Person)));

    /// <summary>One part of his talk. After the one that week.json names, the moment is seen that he stands in.</summary>
    public Conversation? Said(string part, Term[]? lines)
    {
        Conversation? talk = WeekFile.Talk(lines);
        if (Person.Moment != part) return talk;
        if (talk is null) throw new FormatException($"{Person.Name.En} says no \"{part}\" after which a moment could be seen");
        talk.Afterwards = Moment.In(Foot);
        return talk;
    }

    T Needed<T>(T? part, string name) where T : class => part ?? throw new FormatException($"{Person.Name.En} needs \"{name}\" in week.json");
}
