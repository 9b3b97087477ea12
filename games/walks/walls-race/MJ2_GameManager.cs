namespace MuralhasDeJerico2;

/// <summary>Counts rounds, hearts and the time of the race, and knows its two ends.</summary>
public sealed class MJ2_GameManager : Component
{
    const int Lives = 3, Rounds = 3;

    static readonly Template batidaTemplate = Bursts.Smoke(Field.Pixel);

    readonly FirstOnly start = new(), end = new();

    /// <summary>The hero's car may be driven; the race clock runs.</summary>
    public bool canMove, shouldStartTimer;

    /// <summary>Seconds since the start.</summary>
    public float timer;

    public int vida = Lives;

    /// <summary>How often the line was crossed.</summary>
    public int numberOfLaps;

    public required Label timerText;

    public required HeartRow vidasSceneItem;

    /// <summary>Seven, of which four lie there already; one more falls with each round.</summary>
    public required WallRow walls;

    public required BestThree bestTimes;

    public required EndPanel youLoseGamePanel, youWinGamePanel;

    public required AudioClip batidaAudioClip, comemoracaoAudioClip, gameOverAudioClip, wonAudioClip;

    /// <summary>Minutes and seconds without zeros before them, as they are stored.</summary>
    public string myTimeText => $"{Minutes:0}:{Seconds:0}";

    /// <summary>Another round is done: for the windows in the city.</summary>
    public Action<int> OnLap { get; set; } = _ => { };

    public bool IsOver => end.IsTaken;

    float Minutes => MathF.Floor(timer / 60);

    float Seconds => MathF.Round(timer % 60, MidpointRounding.AwayFromZero);

    /// <summary>The child has pressed the first arrow: from here on it counts.</summary>
    public void callInitGame()
    {
        if (!start.Take()) return;
        canMove = shouldStartTimer = true;
        Scenes.Find<MJ2_GrumoCar>()?.GrumoStartMove();
    }

    public void SetCanMove(bool value) => canMove = value && !IsOver;

    public void KiroFinishLap()
    {
        if (IsOver) return;
        if (numberOfLaps > 0) comemoracaoAudioClip.Play();
        walls.FallNext();
        OnLap(Led.Level = ++numberOfLaps);
        if (numberOfLaps >= Rounds) GameIsOverWon();
    }

    public void GainLife()
    {
        if (vida < Lives && !IsOver) vidasSceneItem.Show(++vida);
    }

    public void LoseLife()
    {
        if (IsOver) return;
        vidasSceneItem.Show(--vida);
        if (vida == 0) GameIsOverLost();
    }

    public void PlayBatidaAnimation(Vector2 position)
    {
        batidaTemplate.Copy(at: position);
        batidaAudioClip.Play();
    }

    public void EndGame()
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        CongratulationsController.Show("GameSelection");
    }

    public void RestartGame() => Scenes.Load("Gameplay");

    public void GoBackToMenu() => Scenes.Load("MuralhasDeJerico2Main");

    /// <summary>Each round is a level: who has driven one knows how to steer.</summary>
    protected override void OnFirstFrame() => Led.Level = 0;

    protected override void OnFrame()
    {
        if (!shouldStartTimer) return;
        timer += Time.Delta;
        timerText.Text = $"{Minutes:00}:{Seconds:00}";
    }

    void GameIsOverLost()
    {
        Led.LosesAll();                                               // he has to drive all rounds once more
        End(gameOverAudioClip, youLoseGamePanel);
    }

    void GameIsOverWon()
    {
        bestTimes.Enter(timer, myTimeText);
        End(wonAudioClip, youWinGamePanel);
    }

    void End(AudioClip sound, EndPanel panel)
    {
        if (!end.Take()) return;
        canMove = shouldStartTimer = false;
        sound.Play();
        Object.Later(1, () => panel.Active = true);
    }
}
