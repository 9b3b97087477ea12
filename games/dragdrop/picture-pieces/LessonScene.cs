namespace Kelmo.Games.GenteTaBiblia;

/// <summary>Shadows on a sunlit sheet, Kiro beside it, and the stickers on a blanket in front. Who has been found comes out from behind the sheet.</summary>
static class LessonScene
{
    const float Apart = 205;

    public static void Build(Scene scene)
    {
        AllGameSettings settings = Week.Settings();
        Task.Run(() => settings.Pieces.Pieces.Concat(settings.DoublePieces.SelectMany(pair => pair.Pieces)).OrderBy(piece => piece.Order).Select(piece => piece.BWSprite).Count(_ => true));
        var flags = new Flags(settings.Pieces.Pieces.Count + settings.DoublePieces.Count);
        var tray = new SceneObject("Tray");
        PuzzlePiecePlace one = new(), left = new() { IsJustOne = true }, right = new() { IsJustOne = true };
        SceneObject single = new("One") { Place(one, 0) }, both = new("Two", active: false) { Place(left, -Apart), Place(right, Apart) };
        var kiro = new Person(Cast.Kiro, at: (-562, -196), scale: 1.4f, Gesture.Point);
        var words = new Label("", Ui.Title(38) with { Width = 860, Lines = 1 });
        var found = new Image();
        var silly = new SillyShadow();
        var white = new Cover(isClosed: true);
        var check = new SceneObject("Check mark", at: Sheet.Middle, active: false) { new PopIn(), new Prop(Ui.Seal(Icon.Check, Olive, radius: 72), at: (0, 96)), AllOfThem(settings.Pieces.Pieces) };
        var pieces = new PuzzlePiecesController { piecesRoot = tray, volume = 0.2f, pecaSelecionada = Sounds.Effect("pop"), pecaEncaixa = Sounds.Effect("fits"), erroEncaixe = Sounds.Effect("boing") };
        var game = new GameController
        {
            m_gameSettings = settings,
            m_piecesController = pieces,
            m_puzzlePiece = new Template(() => new SceneObject("Sticker") { new PuzzlePiece(), new Image { Touchable = true } }),
            m_piecePlaceSingle = one, m_piecePlaceDouble1 = left, m_piecePlaceDouble2 = right,
            m_singlePanel = single, m_doublePanel = both,
            m_kiro = kiro.View, m_whiteImage = white, m_correctImage = check, m_words = words, m_silly = silly,
            m_rightAudios = new(Texts.All("right.1"), Texts.All("right.2"), Texts.All("right.3")),
            m_wrongAudios = new(Texts.All("wrong.1"), Texts.All("wrong.2")),
            onTurnDone = flags.ColourOne, m_found = found,
        };
        scene.Add(
            new SceneObject("Game") { pieces, game, new BackgroundMusic(Week.Music), new SoundWhile(Week.Outside, () => true) { Volume = 0.12f } },
            new Sheet(), flags, new SceneObject("Found", at: (551, -119), scale: 0.43f) { found }, single, both, silly, kiro,
            new Prop(Pictures.Blanket),
            tray,
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(game.Tray.Select(piece => piece.Object), game.Open.Select(place => place.Object), () => game.GameState == GameStates.Running) },
            new Canvas
            {
                new SceneObject("Words", at: Engine.Place.Top(44)) { words },
                new SceneObject("Say again", at: Engine.Place.TopRight(64, 60)) { new RoundButton(Icon.Sound, Plum, game.TellAgain, radius: 44) { Sound = null } },
                TopRow.Pause(Week.Lesson), check, white,
            });
    }

    /// <summary>Whom the child has brought out of the shadow, side by side.</summary>
    static SceneObject AllOfThem(IReadOnlyList<GamePiece> pieces) => new("All", at: (0, -78))
    {
        pieces.Select((piece, i) => new Prop(piece.ColorSprite, at: ((i - (pieces.Count - 1) / 2f) * 142, 0), scale: 0.45f)),
    };

    static SceneObject Place(PuzzlePiecePlace place, float x) => new("Shadow", at: (Sheet.Middle.X + x, Sheet.Middle.Y))
    {
        place, new CustomAnimation(), new TapArea(GamePiece.Width, GamePiece.Height), new SceneObject("Look") { new Image() },
    };
}
