namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>Judges each drop, counts it, and can take it back.</summary>
public sealed class SS2_HanoiManager : SS2_Puzzle
{
    public const string SceneName = "Gameplay_2";

    /// <summary>The highest tower needs fifteen.</summary>
    public const int Steps = 20;

    const float WonSeconds = 1.4f, LostSeconds = 0.8f;

    static readonly PerRun<bool> skips = new();
    static readonly PerRun<int> round = new();

    readonly Stack<(SS2_PieceBehaviour Disc, SS2_DroperBehaviour From)> lastMoves = new();

    public int numberOfMoves, maxNumberofMoves = Steps;

    public required SS2_DroperBehaviour[] pegs;

    /// <summary>The smallest first.</summary>
    public required SS2_PieceBehaviour[] discs;

    public required Label moveCounterText;

    public required Button rewindButton;

    /// <summary>For who has no moves left; the other one is for who has no time.</summary>
    public required SceneObject noMovesPanel;

    public Action onWon = () => { };

    /// <summary>Counted from 0.</summary>
    public static ref int Round => ref round.Value;

    public static string Start => Tower.Starts[Round];

    public static bool IsLastRound => Round == Tower.Starts.Count - 1;

    public static ref bool shouldDestroyTutorialCanvas => ref skips.Value;

    /// <summary>The tower as <see cref="Tower"/> writes it.</summary>
    internal string Discs => string.Concat(discs.Select(disc => Array.IndexOf(pegs, disc.Peg)));

    /// <summary>Takes back the last drop. It counts no more.</summary>
    public void GetBackOneMove()
    {
        if (!IsPlaying || !Array.TrueForAll(discs, disc => disc.IsResting) || !lastMoves.TryPop(out var last)) return;
        numberOfMoves--;
        UpdateMoveCounterTXT();
        last.Disc.FlyTo(last.From);
    }

    public void RestartGame()
    {
        shouldDestroyTutorialCanvas = true;
        Scenes.Load(SceneName);
    }

    public void NextRound()
    {
        Round++;
        RestartGame();
    }

    internal void Drop(SS2_PieceBehaviour disc, SS2_DroperBehaviour peg)
    {
        if (peg == disc.Peg)                                          // only lifted and set down again, as the helping hand does
        {
            disc.FallOn(peg);
            return;
        }
        lastMoves.Push((disc, disc.Peg));
        numberOfMoves++;
        UpdateMoveCounterTXT();
        if (peg.Top is SS2_PieceBehaviour top && top.sizeID < disc.sizeID)
        {
            top.Object.PunchScale(new Vector2(0.1f, -0.25f), 0.5f, vibrato: 5);
            disc.ReturnToOriginalPosition();
        }
        else disc.FallOn(peg);
        if (!CheckIfGameIsOver()) CheckNumberOfMoves();
    }

    protected override void TimeIsUp() => YouLoseGame(youLosePanel);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Led.Level = Round;                                            // another riddle: its first tower is led again
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        rewindButton.Interactable = IsPlaying && lastMoves.Count > 0 && Array.TrueForAll(discs, disc => disc.IsResting);
    }

    void UpdateMoveCounterTXT() => moveCounterText.Text = $"{numberOfMoves}/{maxNumberofMoves}";

    /// <summary>The last move may still complete the tower.</summary>
    bool CheckIfGameIsOver()
    {
        if (!Tower.IsMoved(Discs)) return false;
        if (End(youWinPanel, SS2_AudioController.youWinSound, WonSeconds)) onWon();
        return true;
    }

    void CheckNumberOfMoves()
    {
        if (numberOfMoves >= maxNumberofMoves) YouLoseGame(noMovesPanel);
    }

    void YouLoseGame(SceneObject panel)
    {
        if (End(panel, SS2_AudioController.youLoseSound, LostSeconds)) shouldDestroyTutorialCanvas = false;
    }
}
