namespace Kelmo.Games.GenteTaBiblia;

/// <summary>What the week brings into the tent: who comes, the cloth and what shines through it, the dress of the tune.</summary>
static class Week
{
    /// <summary>Warm ones: others turn grey before a lamp.</summary>
    static readonly SKColor[] colours = [Apricot, Rose, Sun, Coral, Peach];
    static readonly IReadOnlySet<Picture> byTheWater = new HashSet<Picture> { Scenery.Galilee, Scenery.GalileeAtDusk, Scenery.GalileeAtNight, Scenery.Harbour, Scenery.River, Scenery.Sea, Scenery.ShipDeck, Scenery.StormySea };

    /// <summary>Only the last week's tent is kept: its screens share it.</summary>
    static readonly PerRun<(int Week, TentLook Look)?> latest = new();

    static int Number => (int)AppController.SELECTED_WEEK;

    public static string Lesson => $"Aula_{Number}";

    public static SKColor Colour => colours[Number % colours.Length];

    public static TentLook Tent
    {
        get
        {
            if (latest.Value?.Week != Number)
                latest.Value = (Number, new(Pictures.Cloth(Colour), Pictures.Through(StoryLook.Now.Land), Pictures.Threads(Weave), Pictures.Inside(Colour), Pictures.Tray(Colour)));
            return latest.Value!.Value.Look;
        }
    }

    /// <summary>At the water a sail hangs there; elsewhere a curtain or a woven blanket.</summary>
    static Weave Weave => byTheWater.Contains(StoryLook.Now.Land) ? Weave.Sail : Number % 2 == 0 ? Weave.Curtain : Weave.Wool;

    public static AudioClip Music => Sounds.Music("lullaby", StoryLook.Now.Dress(new Dress(Shift: -4, Pace: 1.05, Lead: "kalimba")));

    /// <summary>What is heard of the land outside.</summary>
    public static AudioClip Outside => Sounds.Effect(Weave == Weave.Sail ? "waves" : "wind");

    /// <summary>Others each time, told in the order of the story. The youngest see fewer glasses at once.</summary>
    public static AllGameSettings Settings()
    {
        var (singles, pairs, glasses) = AppController.USER_AGE switch { 1 => (5, 1, 3), 3 => (6, 3, 5), _ => (6, 2, 4) };
        Thing[] all = [.. ThemeBook.Now.Things];
        GamePiece[] people = Mixed(all, isPerson: true), others = Mixed(all, isPerson: false);
        GamePiece[] chosen = [.. people.Zip(others, (person, other) => new[] { person, other }).SelectMany(both => both), .. people.Skip(others.Length), .. others.Skip(people.Length)];
        GamePieces[] doubles = [.. chosen.Skip(singles).Chunk(2).Where(pair => pair.Length == 2).Take(pairs).Select(pair => new GamePieces(pair))];
        return new(new GamePieces([.. chosen.Take(singles)], UseOrder: true), doubles, glasses);
    }

    /// <summary>People and all else take turns: two people throw much the same shadow.</summary>
    static GamePiece[] Mixed(Thing[] all, bool isPerson)
    {
        List<(Thing Thing, int Id)> some = [.. all.Select((thing, i) => (thing, i)).Where(it => it.thing.Person is not null == isPerson)];
        some.Shuffle();
        return [.. some.DistinctBy(it => ShapeOf(it.Thing)).Select(it => new GamePiece(it.Thing, it.Id))];
    }

    /// <summary>Whom only the colour of their clothes tells apart can't both throw a shadow.</summary>
    static object ShapeOf(Thing thing) =>
        thing.Person is Figure person ? (person.Size, person.Head, person.Head == default ? person.Hair : default, person.Beard, person.Wear, person.Wings is null) : thing;
}
