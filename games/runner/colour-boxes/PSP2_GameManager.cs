namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The game lasts as long as its music, almost. Hearts, the lock of the jump buttons and both ends are here too.</summary>
public sealed class PSP2_GameManager : Component
{
    /// <summary>Seconds before the end of the music at which the game is won.</summary>
    const float BeforeEnd = 6;

    /// <summary>Without music, or with a short one, the game still lasts so long.</summary>
    const float Least = 60;

    /// <summary>The called colours must be understood.</summary>
    const float MusicVolume = 0.4f;

    const float LockSeconds = 1.2f, EndSeconds = 1.4f;

    readonly FirstOnly end = new();

    public required HeartRow lifesImage;
    public PSP2_CountDownbar bar = null!;                             // it knows the game too
    public required Cells backgroundItens;
    public required IReadOnlyList<JumpButton> jumpButtons;
    public SceneObject? youWinPanel, youLosePanel;
    public Why? why;
    public AudioClip? mainMusic, gameOverMusic, gameOver, comemoracao, errou, acertou, pegouLetra;

    public int lifes = 3;
    public float timer;
    public bool canRunTimer, imAtTutorial;

    /// <summary>Only the first end counts.</summary>
    public bool IsOver => end.IsTaken;

    /// <summary>How the hero takes it.</summary>
    public Action<bool> Ended { get; set; } = _ => { };

    public void LostLife()
    {
        lifesImage.Show(--lifes);
        if (lifes <= 0) GameOver(Why.Hearts);
    }

    public void YouWinGame()
    {
        if (!End(won: true)) return;
        comemoracao.Play();
        Object.Later(EndSeconds, () => youWinPanel?.Active = true);
    }

    /// <param name="reason">What ran out.</param>
    public void GameOver(Picture reason)
    {
        if (!End(won: false)) return;
        AudioController.Instance.Play(gameOverMusic, AudioController.SoundType.Music, MusicVolume);
        gameOver.Play();
        why?.Reason = reason;
        Object.Later(EndSeconds, () => youLosePanel?.Active = true);
    }

    public void UpdateBackground() => backgroundItens.Step();

    public void CallTurnOffJumpButtons() => Run(TurnOffJumpButtons());

    /// <summary>With the first jump. Until then a child may look on as long as it likes.</summary>
    public void Begin()
    {
        if (canRunTimer || IsOver || imAtTutorial) return;
        AudioController.Instance.Stop(AudioController.SoundType.Music);                  // the same tune would go on where it is
        PlaySong();
        timer = MathF.Max(Least, (mainMusic?.Seconds ?? 0) - BeforeEnd);
        canRunTimer = bar.shouldStart = true;
    }

    protected override void OnFirstFrame()
    {
        if (!imAtTutorial) PlaySong();
    }

    protected override void OnFrame()
    {
        if (!canRunTimer || imAtTutorial) return;
        timer -= Time.Delta;
        if (timer <= 0) YouWinGame();
    }

    void PlaySong() => AudioController.Instance.Play(mainMusic, AudioController.SoundType.Music, MusicVolume);

    bool End(bool won)
    {
        if (!end.Take()) return false;
        bar.shouldStart = canRunTimer = false;
        Switch(on: false);
        Ended(won);
        return true;
    }

    IEnumerator<Wait> TurnOffJumpButtons()
    {
        Switch(on: false);
        yield return Wait.Seconds(LockSeconds);
        Switch(on: !IsOver);
    }

    void Switch(bool on)
    {
        foreach (JumpButton button in jumpButtons) button.Interactable = on;
    }
}
