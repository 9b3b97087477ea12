namespace Kelmo.Games.DoisFundamentos;

/// <summary>The parts, their places, and the time until the storm.</summary>
public sealed class DF1_LevelController : Component
{
    /// <summary>So many seconds before the end a clock ticks.</summary>
    const int Warning = 8;

    public const int Seconds = 90;

    public required ProgressBar timeBar;

    /// <summary>What can be dealt; each is used once.</summary>
    public required List<Template> pieces;

    /// <summary>Its children are the cells where the parts lie.</summary>
    public required SceneObject pieceParent;

    public AudioClip? wrongPlace, rightPlace, timeRunning;

    /// <summary>The builder knocks it in.</summary>
    public Action? onPlaced;

    public int pieceCount, numberPiecesToWin = HousePart.All.Count, secs = Seconds;

    float shown = Seconds;

    static DF1_GameManager Game => DF1_GameManager.instance;

    /// <summary>How near the storm is, from 0 to 1.</summary>
    public float Threat => 1 - shown / Seconds;

    /// <summary>All parts are in their places.</summary>
    public bool IsWhole => pieceCount >= numberPiecesToWin;

    public void SetPieces()
    {
        foreach (SceneObject cell in pieceParent.Children)
        {
            Template piece = pieces.GetRandomItem();
            pieces.Remove(piece);
            piece.Copy(cell);
        }
    }

    public void PutPiece()
    {
        pieceCount++;
        rightPlace.Play();
        onPlaced?.Invoke();
    }

    public void RefusePiece()
    {
        Game.mistakes++;
        wrongPlace.Play();
    }

    public void ConfirmPieces()
    {
        if (!Game.isPlaying) return;
        if (IsWhole)
        {
            Hush();
            Game.GoToVictory();
            return;
        }
        DF1_UIController.instance.ShowPopup(true);
        wrongPlace.Play();
    }

    protected override void OnCreated()
    {
        Led.Level = Game.levelIndex;
        SetPieces();
        var move = new FirstMove(() => Game.isPlaying) { WaitsAgain = true };
        Object.Add(move);
        Object.Add(new SecondClock(Tick) { Runs = () => move.IsMade && Game.isPlaying });
    }

    protected override void OnFrame() => shown = Smooth.Towards(shown, secs, Time.Delta * 1.5f);

    protected override void OnDestroyed() => Hush();

    void Tick()
    {
        secs--;
        timeBar.Value = secs / (float)Seconds;
        if (secs <= 0)
        {
            Hush();
            DF1_UIController.instance.Defeat();
        }
        else if (secs == Warning) timeRunning.Play();
    }

    void Hush()
    {
        if (timeRunning is not null) AudioController.Instance.StopSound(timeRunning, exclusive: true);
    }
}
