/*
 * Builds the board of one level, from 1 to 3. The boards table gives rows and special cards;
 * PairsOf works out the pairs from it, and Build lays the places, makes the cards and hands them
 * with numbers and faces to the shuffler, which deals on its first frame. The controller calls
 * PairsOf too, for its flowers, and keeps card counts of its own, so a changed board has to be
 * changed there as well.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>The cards of a level beside the tomb. Their faces are people, animals and things of the week's story.</summary>
static class LevelScene
{
    static readonly Vector2 middle = new(-244, -6), room = new(560, 670), card = new(158, 212);

    static readonly SKColor[] colours = [Sky, Mint, Rose, Sand, Lilac, Mix(Sky, Lake, 0.45f), Mix(Coral, Milk, 0.35f), Mix(Olive, Mint, 0.4f)];

    /// <summary>How many lie in each row, and which cards do something.</summary>
    static readonly (int[] Rows, int[] Special)[] boards =
    [
        ([3, 3, 3], [JRL1_GameController.Clock]),
        ([4, 4, 4, 4], [JRL1_GameController.Kiro, JRL1_GameController.Grumo]),
        ([5, 5, 5, 5, 5], [JRL1_GameController.Grumo]),
    ];

    /// <summary>
    /// Cards without the special ones, halved: (9 - 1) / 2 = 4, (16 - 2) / 2 = 7, (25 - 1) / 2 =
    /// 12. What is left after the special cards must be even, or one card would get no number.
    /// </summary>
    public static int PairsOf(int level) => (boards[level - 1].Rows.Sum() - boards[level - 1].Special.Length) / 2;

    public static void Build(Scene scene, int level)
    {
        var (rows, special) = boards[level - 1];
        int pairs = PairsOf(level);
        Thing[] things = [.. ThemeBook.Now.Things];
        // Shuffles the copy made above, so the theme's own list keeps its order for the scenes
        // that pick from it by position.
        things.Shuffle();
        var (places, size) = CardRows.Lay(rows, card, room);
        SceneObject[] cards = [.. places.Select(at => Card(at + middle, size))];
        scene.Add(
            new SceneObject("Deal")
            {
                new JRL1_CardShuffler
                {
                    // Numbers 1 to pairs point into m_frontCards, so the theme needs twelve things
                    // for level 3. The special faces must stay in the order Kiro, Grumo, clock,
                    // because 0, -1 and -2 are negated to find them. With eight colours, the ninth
                    // pair begins again with the first.
                    m_allCards = [.. cards.Select(card => card.Get<JRL1_CardScript>())],
                    m_index = [.. Enumerable.Range(1, pairs).SelectMany(pair => new[] { pair, pair }), .. special],
                    m_frontCards = [.. things.Take(pairs).Select((thing, i) => Cards.Face(thing.Picture, colour: colours[i % colours.Length]))],
                    m_specialCards = [Pictures.KiroCard, Pictures.GrumoCard, Pictures.ClockCard],
                },
            },
            new SceneObject("Cards") { cards },
            new SceneObject("Help", order: 5)
            {
                IdleHelp.HowToChoose(
                    cards.Where(IsDown), runs: () => JRL1_GameController.Found is { m_playable: true }, first: 1.5f, most: 1,
                    right: () => JRL1_GameController.instance.Twin, patience: Led.HasLost ? 4 : 7),      // five minutes were long enough
            });
    }

    static SceneObject Card(Vector2 at, float size) => new("Card", at, size)
    {
        new JRL1_CardScript { m_backSide = Pictures.Back }, new Image(Pictures.Back) { Touchable = true },
        new AudioSource { Clip = Sounds.Effect("whoosh"), Volume = 0.4f, Loop = false },
    };

    static bool IsDown(SceneObject card) => !card.Get<JRL1_CardScript>().GetFlipped();
}
