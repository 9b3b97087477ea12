namespace Kelmo.Games.GenteTaBiblia;

/// <summary>Shadows on a sunlit sheet, Kiro beside it, and the stickers on a blanket in front. Who has been found comes out from behind the sheet.</summary>
sealed class LessonScene
{
    const float Apart = 205;

    readonly AllGameSettings settings = Week.Settings();
    readonly PuzzlePiecePlace one = new(), left = new() { IsJustOne = true }, right = new() { IsJustOne = true };
    readonly Person kiro = new(Cast.Kiro, at: (-562, -196), scale: 1.4f, Gesture.Point);
    readonly Label words = new("", Ui.Title(38) with { Width = 860, Lines = 1 });
    readonly Image found = new();
    readonly SillyShadow silly = new();
    readonly SceneObject single, both, tray = new("Tray"), check, white = new Cover(isClosed: true);
    readonly Flags flags;
    readonly PuzzlePiecesController carrying;
    readonly GameController game;

    LessonScene()
    {
        Task.Run(FindShadows);
        flags = new(settings.Pieces.Pieces.Count + settings.DoublePieces.Count);
        single = new("One") { Shadow(one, 0) };
        both = new("Two", active: false) { Shadow(left, -Apart), Shadow(right, Apart) };
        check = new("Check mark", at: Sheet.Middle, active: false) { new PopIn(), new Prop(Ui.Seal(Icon.Check, Olive, radius: 72), at: (0, 96)), AllOfThem() };
        carrying = new()
        {
            piecesRoot = tray, volume = 0.2f,
            pecaSelecionada = Sounds.Effect("pop"), pecaEncaixa = Sounds.Effect("fits"), erroEncaixe = Sounds.Effect("boing"),
        };
        game = new()
        {
            m_gameSettings = settings, m_piecesController = carrying,
            m_puzzlePiece = new Template(() => new SceneObject("Sticker") { new PuzzlePiece(), new Image { Touchable = true } }),
            m_piecePlaceSingle = one, m_piecePlaceDouble1 = left, m_piecePlaceDouble2 = right, m_singlePanel = single, m_doublePanel = both,
            m_kiro = kiro.View, m_whiteImage = white, m_correctImage = check, m_words = words, m_silly = silly, m_found = found,
            m_rightAudios = new(Texts.All("right.1"), Texts.All("right.2"), Texts.All("right.3")),
            m_wrongAudios = new(Texts.All("wrong.1"), Texts.All("wrong.2")),
            onTurnDone = flags.ColourOne,
        };
    }

    public static void Build(Scene scene) => scene.Add(new LessonScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Game") { carrying, game, new BackgroundMusic(Week.Music), new SoundWhile(Week.Outside, () => true) { Volume = 0.12f } },
        new Sheet(), flags, new SceneObject("Found", at: (551, -119), scale: 0.43f) { found }, single, both, silly, kiro,
        new Prop(Pictures.Blanket), tray,
        new SceneObject("Help", order: 5) { Help() },
        new Canvas
        {
            new SceneObject("Words", at: Place.Top(44)) { words },
            new SceneObject("Say again", at: Place.TopRight(64, 60)) { new RoundButton(Icon.Sound, Plum, game.TellAgain, radius: 44) { Sound = null } },
            TopRow.Pause(Week.Lesson), check, white,
        },
    ];

    IdleHelp Help() => IdleHelp.HowToDrag(
        game.Tray.Select(piece => piece.Object), game.Open.Select(place => place.Object), () => game.GameState == GameStates.Running);

    /// <summary>Whom the child has brought out of the shadow, side by side.</summary>
    SceneObject AllOfThem()
    {
        IReadOnlyList<GamePiece> pieces = settings.Pieces.Pieces;
        return new("All", at: (0, -78))
        {
            pieces.Select((piece, i) => new Prop(piece.ColorSprite, at: ((i - (pieces.Count - 1) / 2f) * 142, 0), scale: 0.45f)),
        };
    }

    static SceneObject Shadow(PuzzlePiecePlace place, float x) => new("Shadow", at: (Sheet.Middle.X + x, Sheet.Middle.Y))
    {
        place, new CustomAnimation(), new TapArea(GamePiece.Width, GamePiece.Height), new SceneObject("Look") { new Image() },
    };

    /// <summary>The first ones first, beside the game: each shadow takes a moment.</summary>
    void FindShadows()
    {
        IEnumerable<GamePiece> all = settings.Pieces.Pieces.Concat(settings.DoublePieces.SelectMany(pair => pair.Pieces));
        foreach (GamePiece piece in all.OrderBy(it => it.Order)) _ = piece.BWSprite;
    }
}
