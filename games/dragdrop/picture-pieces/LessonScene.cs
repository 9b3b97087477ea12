namespace Kelmo.Games.GenteTaBiblia;

/// <summary>Shadows on a sunlit sheet, Kiro beside it, and the stickers on a blanket in front. Who has been found comes out from behind the sheet.</summary>
sealed class LessonScene
{
    const float Apart = 205;

    readonly AllGameSettings settings = Week.Settings();
    readonly PuzzlePiecePlace one = new(), left = new() { IsJustOne = true }, right = new() { IsJustOne = true };
    readonly Person kiro = new(Cast.Kiro, at: (-562, -196), scale: 1.4f, Gesture.Point);
    readonly SceneObject tray = new("Tray");
    readonly Flags flags;
    readonly GameController game;

    LessonScene()
    {
        Task.Run(FindShadows);
        flags = new(settings.Pieces.Pieces.Count + settings.DoublePieces.Count);
        game = new()
        {
            m_gameSettings = settings, m_piecePlaceSingle = one, m_piecePlaceDouble1 = left, m_piecePlaceDouble2 = right,
            m_singlePanel = new("One") { Shadow(one, 0) }, m_doublePanel = new("Two", active: false) { Shadow(left, -Apart), Shadow(right, Apart) },
            m_puzzlePiece = new Template(() => new SceneObject("Sticker") { new PuzzlePiece(), new Image { Touchable = true } }),
            m_piecesController = new()
            {
                piecesRoot = tray, volume = 0.2f,
                pecaSelecionada = Sounds.Effect("pop"), pecaEncaixa = Sounds.Effect("fits"), erroEncaixe = Sounds.Effect("boing"),
            },
            m_words = new("", Ui.Title(38) with { Width = 860, Lines = 1 }), m_kiro = kiro.View, m_silly = new(), m_found = new(),
            m_rightAudios = new(Texts.All("right.1"), Texts.All("right.2"), Texts.All("right.3")),
            m_wrongAudios = new(Texts.All("wrong.1"), Texts.All("wrong.2")),
            m_whiteImage = new Cover(isClosed: true), m_correctImage = AllOfThem(), onTurnDone = flags.ColourOne,
        };
    }

    public static void Build(Scene scene) => scene.Add(new LessonScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Game") { game.m_piecesController, game, new BackgroundMusic(Week.Music), new SoundWhile(Week.Outside, () => true) { Volume = 0.12f } },
        new Sheet(), flags, new SceneObject("Found", at: (551, -119), scale: 0.43f) { game.m_found },
        game.m_singlePanel, game.m_doublePanel, game.m_silly, kiro,
        new Prop(Pictures.Blanket), tray,
        new SceneObject("Help", order: 5) { Help() },
        new Canvas
        {
            new SceneObject("Words", at: Place.Top(44)) { game.m_words },
            new SceneObject("Say again", at: Place.TopRight(64, 60)) { new RoundButton(Icon.Sound, Plum, game.TellAgain, radius: 44) { Sound = null } },
            TopRow.Pause(Week.Lesson), game.m_correctImage, game.m_whiteImage,
        },
    ];

    IdleHelp Help() => IdleHelp.HowToDrag(
        game.Tray.Select(piece => piece.Object), game.Open.Select(place => place.Object), () => game.GameState == GameStates.Running, leads: true);

    /// <summary>At the end: whom the child has brought out of the shadow, side by side.</summary>
    SceneObject AllOfThem() => new("Check mark", at: Sheet.Middle, active: false)
    {
        new PopIn(), new Prop(Ui.Seal(Icon.Check, Olive, radius: 72), at: (0, 96)),
        settings.Pieces.Pieces.Select((piece, i) => new Prop(piece.ColorSprite, at: ((i - (settings.Pieces.Pieces.Count - 1) / 2f) * 142, -78), scale: 0.45f)),
    };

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
