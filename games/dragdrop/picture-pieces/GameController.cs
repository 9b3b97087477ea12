/*
 * Runs the sticker game turn by turn, with GameState as the gate: stickers can be selected only
 * while it is Running. Initial picks what comes next through HandleRandomize, ShowOne or ShowTwo
 * fills the places and the tray, and the end of the drawing opens the gate. The pieces controller
 * then reports each drop to OnDropCorrectPiece or OnDropWrongPiece. A full turn fades out and sets
 * the state back to Initial; when no pair is left, GameOverSuccess ends the game.
 */
namespace Kelmo.Games.GenteTaBiblia;

/// <summary>
/// SingleStage must stay first: m_stage is never set at the start and so begins with the value
/// zero.
/// </summary>
public enum GameStages { SingleStage, DoubleStage }

/// <summary>One shadow after the other draws itself and waits for its sticker, then two at once.</summary>
public sealed class GameController : BaseGameManager
{
    const float ShakeSeconds = 1, ShakeDegrees = 45;

    /// <summary>Seconds in which a shadow draws itself. Its sentence takes longer; whoever knows already needn't wait for it.</summary>
    const float Drawing = 1;

    static readonly Template stars = Bursts.Stars();

    public required AllGameSettings m_gameSettings;
    public required PuzzlePiecesController m_piecesController;
    public required Template m_puzzlePiece;
    public required PuzzlePiecePlace m_piecePlaceSingle, m_piecePlaceDouble1, m_piecePlaceDouble2;
    public required SceneObject m_singlePanel, m_doublePanel;
    public required FigureView m_kiro;

    /// <summary>Covers the screen until everything stands.</summary>
    public required SceneObject m_whiteImage;

    /// <summary>Shown at the end.</summary>
    public required SceneObject m_correctImage;

    /// <summary>What is being told, to read along.</summary>
    public required Label m_words;

    public required SillyShadow m_silly;

    /// <summary>Stands beside the sheet: who was there last.</summary>
    public required Image m_found;

    public required PlayRandomSound m_rightAudios, m_wrongAudios;

    /// <summary>Told when all shadows of a turn have their colours.</summary>
    public required Action onTurnDone;

    public float FadeTime = 1.5f, PunchTime = 1.5f;
    public Vector2 PunchScale = new(0.12f, 0.12f);

    public readonly AudioClip m_drawingAudio = Sounds.Effect("page"), m_finishAudio = Sounds.Effect("party"), m_stageTwoAudio = Sounds.Effect("harp-up");

    /// <summary>
    /// What has been shown already. These two lists are only added to, so no piece or pair gets a
    /// second turn within its stage.
    /// </summary>
    readonly List<GamePiece> m_randomizedSinglePieces = [];
    readonly List<GamePieces> m_randomizedDoublePieces = [];
    readonly List<PuzzlePiece> m_puzzlePieces = [];
    GamePiece? m_currentRandomizedPiece;
    GamePieces? m_currentRandomizedDoublePiece;
    /// <summary>
    /// Right drops in this turn only; Initial sets it back to zero.
    /// </summary>
    int m_piecesRightCount;
    AudioClip? localizedNarrationSound;

    public GameStages m_stage { get; private set; }

    /// <summary>A sticker was brought to a shadow that isn't its own.</summary>
    public bool HasErred { get; private set; }

    /// <summary>Shadows that wait for their colours whenever somebody looks.</summary>
    public IEnumerable<PuzzlePiecePlace> Open
    {
        get
        {
            // Nothing is open while a shadow draws itself, a sticker shakes or a picture fades. In
            // the single stage no further test is needed, since the right drop ends Running at
            // once.
            if (GameState != GameStates.Running) yield break;
            IEnumerable<PuzzlePiecePlace> places = m_stage == GameStages.SingleStage
                ? [m_piecePlaceSingle]
                : Doubles.Where(place => !place.AlreadyHadAPieceDropped);
            foreach (PuzzlePiecePlace place in places) yield return place;
        }
    }

    public IReadOnlyList<PuzzlePiece> Tray => m_puzzlePieces;

    /// <summary>
    /// Pairs and single pieces together, because a wrong sticker may come from outside the current
    /// turn.
    /// </summary>
    IEnumerable<GamePiece> All => m_gameSettings.DoublePieces.SelectMany(pair => pair.Pieces).Concat(m_gameSettings.Pieces.Pieces);

    PuzzlePiecePlace[] Doubles => [m_piecePlaceDouble1, m_piecePlaceDouble2];

    /// <summary>Praise is soft in Portuguese.</summary>
    static float SpeechVolume => LocalizationManager.Instance.CurrentLanguage == LocalizationLanguage.Portuguese ? 0.3f : 1;

    /// <summary>Of all that is or was on the cloth in this turn.</summary>
    IReadOnlyList<GamePiece> Current => m_stage == GameStages.DoubleStage
        ? m_currentRandomizedDoublePiece?.Pieces ?? []
        : m_currentRandomizedPiece is GamePiece piece ? [piece] : [];

    /// <summary>For a child who wants to hear it again: who is waiting?</summary>
    public void TellAgain()
    {
        // With two shadows this tells of the first that is still open; outside Running, Open is
        // empty and nothing is said.
        if (Current.FirstOrDefault(piece => Open.Any(place => place.PieceID == piece.Id)) is GamePiece piece) Narrate(piece);
    }

    protected override void OnCreated()
    {
        m_piecesController.OndDropWrongPieceCallback += OnDropWrongPiece;
        m_piecesController.OnDropCorrectPieceCallback += OnDropCorrectPiece;
    }

    protected override void OnFirstFrame() => m_whiteImage.FadeTo(0, 0.5f);

    protected override void OnFrame()
    {
        base.OnFrame();
        // After the base, so that a state changed there already counts in this frame.
        m_piecesController.CanSelectPiece = GameState == GameStates.Running;
    }

    protected override void Initial()
    {
        m_piecesRightCount = 0;
        m_kiro.Do(Gesture.Point);
        // Must come before HandleRandomize, which may set GameOverSuccess; afterwards it would
        // overwrite the end of the game.
        GameState = GameStates.Wait;
        HandleRandomize();
    }

    protected override void GameOverSucess()
    {
        GameState = GameStates.Wait;
        m_kiro.Do(Gesture.Cheer);
        m_finishAudio.Play(0.3f);
        m_correctImage.Active = true;
        Run(ChangeScene());
    }

    void HandleRandomize()
    {
        m_singlePanel.Active = m_stage == GameStages.SingleStage;
        m_doublePanel.Active = m_stage == GameStages.DoubleStage;
        if (m_stage == GameStages.SingleStage) ShowOne();
        else ShowTwo();
    }

    void ShowOne()
    {
        m_currentRandomizedPiece = RandomizePiece(m_gameSettings.Pieces.Pieces, m_randomizedSinglePieces, m_gameSettings.Pieces.UseOrder);
        if (m_currentRandomizedPiece is not GamePiece piece)
        {
            // All single pieces have been shown. Initial runs again at once, this time swapping
            // the panels and going to ShowTwo; it can't come back here, as the stage is never set
            // back.
            m_stage = GameStages.DoubleStage;
            Initial();
            return;
        }
        Narrate(piece);
        m_randomizedSinglePieces.Add(piece);
        AnimateOnePiece(m_piecePlaceSingle, piece, () => GameState = GameStates.Running);
        HandleInstantiatePuzzlePieces([piece]);
    }

    void ShowTwo()
    {
        m_currentRandomizedDoublePiece = RandomizePieces(m_gameSettings.DoublePieces, m_randomizedDoublePieces);
        if (m_currentRandomizedDoublePiece is not GamePieces pair)
        {
            GameState = GameStates.GameOverSuccess;
            return;
        }
        m_stageTwoAudio.Play(0.05f);
        m_words.Text = Texts.Get("two");
        StopNarrationSound();
        localizedNarrationSound = Texts.Speech(m_words.Text);
        localizedNarrationSound.Play();
        m_randomizedDoublePieces.Add(pair);
        // Cleared before the state becomes Running, or Open would leave out the places filled in
        // the last turn.
        foreach (PuzzlePiecePlace place in Doubles) place.AlreadyHadAPieceDropped = false;
        AnimateOnePiece(m_piecePlaceDouble1, pair.Pieces[0], null);
        // Only one of the two drawings opens the game, which is enough because both take the same
        // time. A pair needs exactly two pieces: with fewer the index fails, and a third would be
        // counted in Current but have no place.
        AnimateOnePiece(m_piecePlaceDouble2, pair.Pieces[1], () => GameState = GameStates.Running);
        HandleInstantiatePuzzlePieces(pair.Pieces);
    }

    /// <summary>
    /// Takes the first piece not yet shown, sorted by its Order or by a key from Chance. Null means
    /// that all have had their turn, and the callers move on.
    /// </summary>
    internal static GamePiece? RandomizePiece(IEnumerable<GamePiece> pieces, ICollection<GamePiece> exceptList, bool order) =>
        pieces.Except(exceptList).OrderBy(piece => order ? piece.Order : Chance.Between(0, 1)).FirstOrDefault();

    static GamePieces? RandomizePieces(IEnumerable<GamePieces> pairs, ICollection<GamePieces> exceptList) =>
        pairs.Except(exceptList).OrderBy(_ => Chance.Between(0, 1)).FirstOrDefault();

    /// <summary>The tray: what is wanted, and the first others of the story.</summary>
    void HandleInstantiatePuzzlePieces(IReadOnlyList<GamePiece> mustHavePiece)
    {
        foreach (PuzzlePiece old in m_puzzlePieces) old.Object.Destroy();
        m_puzzlePieces.Clear();
        // The wanted pieces are always in; others fill up to MinPieces. With 4 and one wanted,
        // three others join; if the difference is zero or less, Take adds none.
        List<GamePiece> all = [.. mustHavePiece, .. m_gameSettings.Pieces.Pieces.Except(mustHavePiece).Take(m_gameSettings.MinPieces - mustHavePiece.Count)];
        all.Shuffle();
        foreach (GamePiece piece in all) m_puzzlePieces.Add(InstantiatePiece(piece));
        // Stickers were added in the order of the shuffled list, so one index serves both and the
        // wanted one has no fixed place.
        for (int i = 0; i < all.Count; i++) m_puzzlePieces[i].Object.Position = Sheet.PlaceInTray(i, all.Count);
    }

    PuzzlePiece InstantiatePiece(GamePiece gamePiece)
    {
        PuzzlePiece piece = m_piecesController.InstantiatePiece(m_puzzlePiece, false);
        piece.PieceID = gamePiece.Id;
        piece.Get<Image>().Picture = gamePiece.BorderSprite;
        return piece;
    }

    void AnimateOnePiece(PuzzlePiecePlace place, GamePiece gamePiece, Action? onFinish)
    {
        place.PieceID = gamePiece.Id;
        place.CurrentImage!.Picture = gamePiece.BWSprite;
        CustomAnimation drawing = place.Get<CustomAnimation>();
        drawing.SetSprite(gamePiece.DrawingAnimation);
        // Makes each drawing last one second, however many pictures it has: 20 pictures give 3,
        // which is 0.05 seconds each. There must be at least one picture, as Play returns on an
        // empty list without the callback, and the state would stay at Wait.
        drawing.FrameRate = 60 * Drawing / drawing.Animation.Count;
        // Set before Play and also when null, so that no callback of an earlier turn is left.
        drawing.OnFinishAnimationCallback = onFinish;
        drawing.Play();
        m_drawingAudio.Play(0.1f);
    }

    void OnDropCorrectPiece(PuzzlePiece piece, PuzzlePiecePlace place)
    {
        // Before the test of the state, so it is also done for a drop that doesn't count.
        m_piecesController.ResetPiecePosition();
        if (GameState != GameStates.Running) return;
        // Closes the gate while this drop is handled; it opens again below only if another shadow
        // of the turn is still waiting.
        GameState = GameStates.Wait;
        StopNarrationSound();
        m_kiro.Do(Gesture.Cheer);
        AudioClip praise = m_rightAudios.GetRandomClip();
        praise.Play(SpeechVolume);
        place.CurrentImage!.Picture = Current.First(it => it.Id == piece.PieceID).ColorSprite;
        DoPunchOnCorrectPiece(place);
        stars.Copy(at: place.Object.WorldPosition);
        // A single piece ends its turn at once, as 1 < 1 is false. Of a pair, the first drop gives
        // 1 < 2 and play goes on, the second gives 2 < 2 and ends it.
        if (++m_piecesRightCount < Current.Count)
        {
            GameState = GameStates.Running;
            return;
        }
        onTurnDone();
        // The praise is heard to its end before the fading starts; the state stays at Wait until
        // the next turn.
        WaitCallback(praise.Seconds, () =>
        {
            if (m_stage == GameStages.DoubleStage) PiecePlaceFade(m_piecePlaceDouble1, null);
            // Only this fade carries the callback, so a pair starts the next turn once and not
            // twice.
            PiecePlaceFade(m_stage == GameStages.DoubleStage ? m_piecePlaceDouble2 : place, () => GameState = GameStates.Initial);
        });
    }

    /// <summary>The wrong sticker throws a silly shadow for a moment. Who only taps one has brought nothing to the sheet, and isn't told that it was wrong.</summary>
    void OnDropWrongPiece(PuzzlePiece piece)
    {
        // Let go within half a sticker's room of its home, it counts as a tap: it goes back, and
        // neither HasErred nor the state changes.
        if (Vector2.Distance(piece.Object.WorldPosition, piece.Home) < Sheet.StickerRoom / 2)
        {
            m_piecesController.ResetPiecePosition(piece);
            return;
        }
        HasErred = true;
        GameState = GameStates.Wait;
        m_piecesController.CanSelectPiece = false;                    // at once: another finger may press in this very frame
        m_kiro.Do(Gesture.Oops);
        StopNarrationSound();
        m_wrongAudios.GetRandomClip().Play(SpeechVolume);
        // Can't be used while it shakes; the callback below enables it again before sending it
        // home.
        piece.Enabled = false;
        // Searched in All and not in Current, since the sticker may be one of those that only fill
        // the tray. The shadow gets the same seconds as the shake.
        m_silly.Show(All.First(it => it.Id == piece.PieceID), m_stage == GameStages.SingleStage ? m_singlePanel : m_doublePanel, ShakeSeconds);
        piece.Object.ShakeAngle(ShakeDegrees, ShakeSeconds).Then(() =>
        {
            piece.Enabled = true;
            m_piecesController.ResetPiecePosition(piece);
            m_kiro.Do(Gesture.Point);
            // The same turn goes on: the count of right drops is untouched, so a shadow already
            // coloured in a pair still counts.
            GameState = GameStates.Running;
        });
    }

    void Narrate(GamePiece piece)
    {
        // The old sound must be stopped before the field is overwritten, because
        // StopNarrationSound finds it only there.
        StopNarrationSound();
        localizedNarrationSound = piece.NarrationAudio;
        localizedNarrationSound.Play();
        m_words.Text = piece.Words;
    }

    void StopNarrationSound()
    {
        foreach (AudioClip? clip in new[] { localizedNarrationSound, m_stage == GameStages.DoubleStage ? m_stageTwoAudio : null })
            if (clip is not null) AudioController.Instance.StopSound(clip, exclusive: true);
    }

    /// <summary>
    /// The sideways punch takes the sign of the place's scale: 0.12 becomes -0.12 for a mirrored
    /// place.
    /// </summary>
    void DoPunchOnCorrectPiece(PuzzlePiecePlace place) =>
        place.CurrentImage!.Object.PunchScale(PunchScale with { X = PunchScale.X * MathF.Sign(place.Object.Scale.X) }, PunchTime, vibrato: 0);

    void PiecePlaceFade(PuzzlePiecePlace place, Action? callback)
    {
        SceneObject picture = place.CurrentImage!.Object;
        picture.FadeTo(0, FadeTime).Then(() =>
        {
            // Taken over before the place is emptied below, otherwise there would be no picture
            // left to show beside the sheet.
            m_found.Picture = place.CurrentImage!.Picture;
            m_found.Object.Hop(60, 0.6f);
            place.CurrentImage!.Picture = null;                       // else it would flash up once more
            callback?.Invoke();
            // The image is used again in the next turn; left at 0, its new shadow couldn't be
            // seen.
            picture.Alpha = 1;
        });
    }

    void WaitCallback(float time, Action callback) => Object.Later(time, callback);

    static IEnumerator<Wait> ChangeScene()
    {
        // Real seconds, so the wait for the closing scene doesn't depend on the game's own time.
        yield return Engine.Wait.RealSeconds(2);
        CongratulationsController.Show("GameSelection");
    }
}
