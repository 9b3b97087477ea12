namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Cards on a blanket in the grass, a clock, and what each pair tells.</summary>
static class BoardScene
{
    /// <summary>Their middle: above them there is room for the lake and the clock.</summary>
    static readonly Vector2 middle = new(0, -62);

    public static void Build(Scene scene, string level)
    {
        MemoryBoard board = GameFiles.Here.Json<Dictionary<string, MemoryBoard>>("boards.json")[level];
        MemoryPair[] pairs = board.Draw();
        SM1_CardShuffler? shuffler = null;
        Picture[] faces = [.. pairs.Select(pair => pair.Face())];
        SceneObject shade = Shade();
        SceneObject[] messages = [.. pairs.Select((pair, i) => new Message(pair.Text.Now, pair.Look, faces[i], () => shuffler!.CloseMessage()))];

        var (places, size) = board.Lay(920, 588);
        SceneObject[] cards = [.. places.Select(at => Card(at + middle, size, shade))];
        shuffler = new SM1_CardShuffler
        {
            m_layerBlack = shade,
            m_allCards = [.. cards.Select(card => card.Get<SM1_CardScript>())],
            m_index = [.. pairs.SelectMany((_, i) => new[] { i, i })],
            m_frontCards = [.. faces],
            sounds = [.. pairs.Select(pair => Sounds.Effect(pair.Sound))],
            m_message = [.. messages],
        };
        var clock = new Label("", Plate.Style);
        Gesture[] feelings = [Gesture.Hop, Gesture.Cheer, Gesture.Wave];
        Person kiro = new(Cast.Kiro, at: (-552, -338), scale: 1.7f, Gesture.Sit, also: feelings), nuva = new(Cast.Nuva, at: (552, -338), scale: 1.7f, Gesture.Sit, also: feelings);

        SceneObject Sparrow(int step) => new("Sparrow", at: (step * 60, 420), scale: 0.85f) { new AnimalView(Animals.Sparrow), new Perch(cards, IsDown, step) };

        scene.Add(
            new SceneObject("Game")
            {
                shuffler,
                new SM1_GameController { m_levelName = level, m_timerText = clock, m_wrong = Sounds.Effect("wrong"), m_right = Sounds.Effect("right"), friends = [kiro.View, nuva.View] },
            },
            Mountainside.View(),
            new SceneObject("Cards") { cards },
            Sparrow(3), Sparrow(5),
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(cards.Where(IsDown), runs: () => SM1_GameController.instance.m_playable, first: 1.5f, most: 1) },
            new Canvas
            {
                TopRow.Clock(clock),
                TopRow.Pause(level),
                shade,
                messages,
            },
            new Canvas("Friends", order: 1500) { Mountainside.Grass(-1), Mountainside.Grass(1), kiro, nuva });      // they stay in front of whatever covers the cards
    }

    static SceneObject Card(Vector2 at, float size, SceneObject shade) => new("Card", at, size)
    {
        new SM1_CardScript { m_backSide = Pictures.Back, m_layerBlack = shade },
        new Image(Pictures.Back) { Touchable = true },
        new AudioSource { Loop = false },
    };

    static bool IsDown(SceneObject card) => !card.Get<SM1_CardScript>().GetFlipped();

    /// <summary>Comes softly, so that the pair is seen before its message; but no card can be tapped from the first moment on.</summary>
    static SceneObject Shade() => new("Shade", active: false)
    {
        Ui.Dimmed(0.45f),
        new TweenPlayer("Dim", 1, (it, t) => it.Alpha = 0.02f + 0.98f * t, Ease.InCubic) { PlaysWhenShown = true },
    };
}
