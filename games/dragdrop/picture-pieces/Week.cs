namespace Kelmo.Games.GenteTaBiblia;

/// <summary>What the week brings: who comes, what is heard of its land, the dress of the tune.</summary>
static class Week
{
    static readonly IReadOnlySet<Picture> byTheWater = new HashSet<Picture>
    {
        Scenery.Galilee, Scenery.GalileeAtDusk, Scenery.GalileeAtNight, Scenery.Harbour,
        Scenery.River, Scenery.Sea, Scenery.ShipDeck, Scenery.StormySea,
    };

    static int Number => (int)AppController.SELECTED_WEEK;

    public static string Lesson => $"Aula_{Number}";

    public static AudioClip Music => Sounds.Music("lullaby", StoryLook.Now.Dress(new Dress(Shift: -4, Pace: 1.05, Lead: "kalimba")));

    /// <summary>What is heard of the land.</summary>
    public static AudioClip Outside => Sounds.Effect(byTheWater.Contains(StoryLook.Now.Land) ? "waves" : "wind");

    /// <summary>Others each time, told in the order of the story. The youngest see fewer stickers at once.</summary>
    public static AllGameSettings Settings()
    {
        var (singles, pairs, stickers) = AppController.USER_AGE switch { 1 => (5, 1, 3), 3 => (6, 3, 5), _ => (6, 2, 4) };
        Thing[] all = [.. ThemeBook.Now.Things];
        GamePiece[] people = Mixed(all, isPerson: true), others = Mixed(all, isPerson: false);
        GamePiece[] chosen =
        [
            .. people.Zip(others, (person, other) => new[] { person, other }).SelectMany(both => both),
            .. people.Skip(others.Length),
            .. others.Skip(people.Length),
        ];
        GamePieces[] doubles = [.. chosen.Skip(singles).Chunk(2).Where(pair => pair.Length == 2).Take(pairs).Select(pair => new GamePieces(pair))];
        return new(new GamePieces([.. chosen.Take(singles)], UseOrder: true), doubles, stickers);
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
        thing.Person is Figure person
            ? (person.Size, person.Head, person.Head == default ? person.Hair : default, person.Beard, person.Wear, person.Wings is null)
            : thing;
}
