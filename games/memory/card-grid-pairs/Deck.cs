namespace Kelmo.Games.CardGridPairs;

/// <summary>The cards of each level: people, animals and things of the week's story, other ones from level to level.</summary>
sealed class Deck
{
    /// <summary>So many pairs of a level have something to tell; with more, a child waits too often.</summary>
    const int Told = 3;

    static readonly SKColor[] colours = [Mint, Sky, Rose, Sand, Lilac, Mix(Olive, Mint, 0.5f), Mix(Coral, Milk, 0.4f)];

    readonly (Thing Thing, Picture Face)[][] levels;

    public Deck(IReadOnlyList<JPP_GameSettings> settings)
    {
        Thing[] things = [.. ThemeBook.Now.Things];
        things.Shuffle();
        int next = 0;
        levels = [.. settings.Select(level => Enumerable.Range(0, level.Pairs).Select(Draw).ToArray())];

        (Thing, Picture) Draw(int place)
        {
            Thing thing = things[next++ % things.Length];
            return (thing, Cards.Face(thing.Picture, colour: colours[place]));
        }
    }

    /// <summary>A level's cards in an order that is drawn anew.</summary>
    public SceneObject[] Deal(int level, JPP_GameSettings settings, Action<SceneObject> tapped)
    {
        SceneObject[] cards =
        [
            .. levels[level].SelectMany((it, i) => new[] { Half(it.Thing, it.Face, i + 1), Half(it.Thing, it.Face, i + 1) }),
            .. settings.Special.Select(special => Card(Pictures.Special(special), new JPP_Cards { id = 0, specialID = special })),
        ];
        cards.Shuffle();
        return cards;

        SceneObject Half(Thing thing, Picture face, int pair) =>
            Card(face, new JPP_Cards { id = pair, objectName = thing.Word, description = thing.Sentence, showDescription = pair <= Told });

        SceneObject Card(Picture face, JPP_Cards card)
        {
            SceneObject it = new("Card");
            it.Add(card);
            it.Add(new Tap(() => tapped(it)));
            it.Add(new TurningCard(face, Pictures.Back) { Seconds = 1 });
            return it;
        }
    }
}
