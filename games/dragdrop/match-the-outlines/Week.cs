namespace Kelmo.Games.AcerteAsCores;

/// <summary>What the week's theme brings into the kitchen: who lives outside, the colour of the curtain, the dress of the tune.</summary>
static class Week
{
    /// <summary>How many outlines each level has.</summary>
    static readonly int[] outlines = [3, 4, 5];

    static readonly SKColor[] cloths = [Coral, Lake, Sun, Olive, Rose, Apricot, Lilac];
    static readonly string[] leads = ["vibes", "musicbox", "kalimba"];

    static readonly PerRun<(ThemeBook? Book, Thing[] Things)> mixed = new();

    static int Number => (int)AppController.SELECTED_WEEK;

    public static SKColor Cloth => cloths[Number % cloths.Length];

    public static AudioClip Music => Sounds.Music("happy-walk", new Dress(Shift: -5 + Number % 4, Pace: 0.88, Lead: leads[Number % leads.Length]));

    /// <summary>What is seen through the window: the story begins in the first level and ends in the last one.</summary>
    public static Picture Outside(int level) => ThemeBook.Now.StillAt(level / (outlines.Length - 1f));

    /// <summary>Other things in each level, and in another order whenever the game begins.</summary>
    public static Thing[] ThingsFor(int level)
    {
        ThemeBook book = ThemeBook.Now;
        if (level == 0 || mixed.Value.Book != book) mixed.Value = (book, Mix(book.Things));
        return [.. mixed.Value.Things.Skip(outlines[..level].Sum()).Take(outlines[level])];
    }

    /// <summary>People and all else take turns, so that no level is full of outlines that look alike.</summary>
    static Thing[] Mix(IReadOnlyList<Thing> things)
    {
        List<Thing> people = [.. things.Where(thing => thing.Person is not null)], others = [.. things.Except(people)];
        people.Shuffle();
        others.Shuffle();
        return [.. InTurns(others).Concat(InTurns(people)).OrderBy(it => it.Turn).Select(it => it.Thing)];

        // Evenly over the whole row, however few they are.
        static IEnumerable<(Thing Thing, float Turn)> InTurns(List<Thing> some) => some.Select((thing, i) => (thing, (i + 0.5f) / some.Count));
    }
}
