namespace Kelmo.Games.TesouroCeu;

public enum GameState { Initial, Running, Pause, GameOverSuccess, GameOverFail, Wait }

/// <summary>Counts the pieces; the whole picture is worth a key.</summary>
public sealed class TesouroGameManager : Component
{
    const float Soft = 0.3f, BeforeNext = 0.8f;

    /// <summary>Seconds until the next picture is put together beside the play.</summary>
    const float BeforeAhead = 3;

    /// <summary>The chosen size.</summary>
    public static int m_level => (int)TesouroManager.DifficultLevel;

    public int CorrectPieces;
    public SceneObject? m_finalImageAnimation;
    public required SceneObject m_winKeyObjectAnimation;
    public required PuzzlePiecesController piecesController;
    public AudioClip desenhoFormado = Sounds.Effect("level-up"), ganhouChave = Sounds.Effect("star");

    public required SpokenText voice;

    readonly FirstOnly gained = new();
    GameState m_gameState = GameState.Initial;

    public bool IsRunning => m_gameState == GameState.Running;

    public static void Show(int level, int classSelected)
    {
        TesouroManager.DifficultLevel = (GameDifficulty)level;
        Scenes.Load(JigsawScene.NameOf(classSelected));
    }

    public void OnPauseClicked() => PauseModalController.Show(Scenes.Active.Name, TopRow.Menu);

    public void OnDropCorrectPiece()
    {
        CorrectPieces++;
        if (CorrectPieces != TesouroManager.DIFFICULTY_TO_PIECES[TesouroManager.DifficultLevel]) return;
        AudioController.Instance.Stop(AudioController.SoundType.SoundEffect2D);
        desenhoFormado.Play(Soft);
        m_gameState = GameState.GameOverSuccess;
        m_finalImageAnimation!.Active = true;
    }

    /// <summary>The child has seen the whole picture.</summary>
    public void OnFinishWinAnimation()
    {
        ganhouChave.Play(Soft);
        voice.Text = Texts.Get(TesouroManager.CurrentStage == GameStage.First ? "key" : "key.more");
        m_winKeyObjectAnimation.Active = true;
    }

    public void OnFinishGainKeyAnimation()
    {
        if (!gained.Take()) return;
        if (TesouroManager.CurrentStage < GameStage.FINAL) TesouroManager.CurrentStage++;
        Run(GoOn());
    }

    IEnumerator<Wait> GoOn()
    {
        yield return Wait.Seconds(BeforeNext);
        yield return Wait.Until(() => !voice.IsSpeaking);
        Scenes.Load(StageSelectScene.Name);
    }

    protected override void OnFirstFrame()
    {
        Led.Level = TesouroManager.CurrentStage - GameStage.First;
        voice.Text = Texts.Get("fit");
        piecesController.OnDropCorrectPieceCallback += OnDropCorrectPiece;
        piecesController.Initialize();
        m_gameState = GameState.Running;
        Week.Now.Current.Prepare(TesouroManager.DifficultLevel);
        if (TesouroManager.CurrentStage < GameStage.Third)
            Object.Later(BeforeAhead, () => Week.Now.Pictures[(int)TesouroManager.CurrentStage].Prepare(TesouroManager.DifficultLevel));
    }
}
