/*
 * Puts one board together and wires its parts. The constructor draws the pairs and makes faces,
 * messages, things and sounds from them in the same order, so a pair's number is its index in each
 * of these lists. The shuffler gets the lists and deals on its first frame; until then the cards
 * have no number from it. All then adds the same objects to the scene, with the shade and the
 * messages last in the canvas.
 */
namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Jesus in the middle, cards on both sides of him, a clock, and what each pair tells.</summary>
sealed class BoardScene
{
    /// <summary>From him to the middle of each half of the cards, and the room for it.</summary>
    static readonly Vector2 side = new(432, -22), room = new(380, 540), card = new(158, 212);

    static readonly Gesture[] feelings = [Gesture.Hop, Gesture.Cheer, Gesture.Wave];

    readonly string level;
    /// <summary>
    /// One shade for the cards, the shuffler and the canvas. Field initializers run before the
    /// constructor's body, so it exists when Lay makes the cards.
    /// </summary>
    readonly SceneObject shade = Shade();
    readonly SceneObject[] cards, messages;
    readonly OpenHands hands;
    readonly Person kiro = Friend(Cast.Kiro, -206), nuva = Friend(Cast.Nuva, 206);
    readonly Label clock = new("", Plate.Style);
    readonly SM1_CardShuffler shuffler;

    BoardScene(string level)
    {
        this.level = level;
        // The level must be a key in the file, as the indexer throws on an unknown one.
        MemoryPair[] pairs = GameFiles.Here.Json<Dictionary<string, MemoryBoard>>("boards.json")[level].Draw();
        Picture[] faces = [.. pairs.Select(pair => pair.Face())];
        // The shuffler is assigned only further down. The lambda reads the field when a message is
        // closed, not now, and that is why the exclamation mark holds.
        messages = [.. pairs.Select((pair, i) => new Message(pair.Text.Now, pair.Look, faces[i], () => shuffler!.CloseMessage()))];
        cards = Lay(pairs.Length);
        hands = new([.. pairs.Select(pair => Ui.Centred(Named.Picture(pair.Look), 128))]);
        // With three pairs m_index is 0, 0, 1, 1, 2, 2: as many numbers as there are cards, since
        // Lay makes one card per pair on each side.
        shuffler = new()
        {
            m_layerBlack = shade,
            m_allCards = [.. cards.Select(card => card.Get<SM1_CardScript>())],
            m_index = [.. pairs.SelectMany((_, i) => new[] { i, i })],
            m_frontCards = [.. faces],
            sounds = [.. pairs.Select(pair => Sounds.Effect(pair.Sound))],
            m_message = [.. messages],
        };
    }

    public static void Build(Scene scene, string level) => scene.Add(new BoardScene(level).All());

    SceneObject[] All() =>
    [
        Game(), Mountainside.View(),
        new SceneObject("Cards") { cards },
        hands, kiro, nuva, Help(),
        new Canvas { TopRow.Clock(clock), TopRow.Pause(level), shade, messages },
    ];

    SceneObject Game() => new("Game")
    {
        shuffler,
        new SM1_GameController
        {
            m_levelName = level, m_timerText = clock, friends = [kiro.View, nuva.View], Hands = hands,
            m_wrong = Sounds.Effect("wrong"), m_right = Sounds.Effect("right"),
        },
    };

    /// <summary>
    /// Where is lazy, so the cards that lie face down are looked up at each enumeration.
    /// </summary>
    SceneObject Help() => new("Help", order: 5)
    {
        IdleHelp.HowToChoose(cards.Where(IsDown), runs: () => SM1_GameController.instance.m_playable, first: 1.5f, most: 1, right: () => SM1_GameController.instance.Twin),
    };

    /// <summary>Half of the cards on each side of him.</summary>
    SceneObject[] Lay(int onEachSide)
    {
        var (places, size) = CardRows.Lay(onEachSide, card, room, most: 1.08f);
        // The left half is shifted, not mirrored: a place at x 80 gives -352 on the left and 512
        // on the right.
        return [.. places.Select(at => Card(at + side with { X = -side.X }, size)), .. places.Select(at => Card(at + side, size))];
    }

    SceneObject Card(Vector2 at, float size) => new("Card", at, size)
    {
        new SM1_CardScript { m_backSide = Pictures.Back, m_layerBlack = shade },
        new Image(Pictures.Back) { Touchable = true },
        new AudioSource { Loop = false },
    };

    static Person Friend(Figure who, float x) => new(who, at: (x, -348), scale: 0.95f, Gesture.Sit, also: feelings);

    static bool IsDown(SceneObject card) => !card.Get<SM1_CardScript>().GetFlipped();

    /// <summary>Comes softly, so that the pair is seen before its message; but no card can be tapped from the first moment on.</summary>
    static SceneObject Shade() => new("Shade", active: false)
    {
        Ui.Dimmed(0.45f),
        new TweenPlayer("Dim", 1, (it, t) => it.Alpha = 0.02f + 0.98f * t, Ease.InCubic) { PlaysWhenShown = true },
    };
}
