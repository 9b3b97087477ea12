namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>Runs on the clock's plate: counts the pieces and the time, and leads to either end.</summary>
public sealed class TJ1_GameController : StoryClock<TJ1_GameController>
{
    /// <summary>So many are loose at first.</summary>
    public const int Pieces = 47;

    public const int Minutes = 5;

    const float FadeSeconds = 2, SecondsToLook = 3;

    /// <summary>The whole window without the edges of its pieces. It can't be seen at first.</summary>
    public required SceneObject m_finalImage;

    public int m_dockedPieces;

    readonly AudioClip error = Sounds.Effect("boing"), whole = Sounds.Effect("harp-up");
    readonly FirstOnly m_onceFinal = new();
    readonly FirstMove move;
    bool isLaidOut, isOver;

    public TJ1_GameController()
    {
        (m_initialMinutes, m_finalSeconds) = (Minutes, 1);
        move = new FirstMove(() => IsPlaying) { WaitsAgain = Led.HasLost };
    }

    /// <summary>Told with the last piece.</summary>
    public Action OnWhole { get; init; } = () => { };

    public bool IsPlaying => isLaidOut && !isOver && m_dockedPieces < Pieces;

    protected override bool Runs => move.IsMade;

    public int Mistakes { get; private set; }

    /// <summary>Gives the friends their first panes and then says so.</summary>
    public required Func<Action, IEnumerator<Wait>> LayOut { get; init; }

    public void DockPiece()
    {
        m_dockedPieces++;
        if (m_dockedPieces < Pieces) return;
        whole.Play();
        m_finalImage.Alpha = 0;
        m_finalImage.Active = true;
        OnWhole();
    }

    public void PlayErrorSound()
    {
        Mistakes++;
        error.Play(0.6f);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Object.Add(move);
        Run(LayOut(() => isLaidOut = true));
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (m_dockedPieces < Pieces || m_finalImage.Alpha >= 1) return;
        m_finalImage.Alpha = MathF.Min(1, m_finalImage.Alpha + Time.Delta / FadeSeconds);
        if (m_finalImage.Alpha >= 1 && m_onceFinal.Take()) Object.Later(SecondsToLook, GoOn);
    }

    /// <summary>A window that is whole can't be lost any more.</summary>
    protected override void EndGame()
    {
        if (m_dockedPieces >= Pieces) return;
        isOver = true;
        GameOverModal.Show("Game", "Menu", Pictures.WhyLost());
    }

    static void GoOn()
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        Scenes.Load(ClosingStory.Name);
    }
}
