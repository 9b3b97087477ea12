namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>Whether the basket drifts, how long it still takes to the princess, and the two ends: found, or out of reach.</summary>
public sealed class NM_GameManager : Component
{
    /// <summary>So far ahead it is lost.</summary>
    public const float Lost = 17;

    const float FirstCry = 3, CriesEvery = 15;

    static readonly AudioClip babySound = Sounds.Effect("baby"), gameOverSound = Sounds.Effect("harp-down");

    public required SceneObject YouLosePanel;

    /// <summary>Everything that steers.</summary>
    public required SceneObject buttons;

    public required SceneObject moises, player;

    public required Label timerText;

    public bool gameIsOver, runTimer, triggerOnce = true;

    public float initialTimer = 120, timer;

    public NM_GameManager() => timer = initialTimer;

    /// <summary>How far the basket is ahead.</summary>
    public float Gap => moises.Alive() ? moises.X - player.X : Lost;

    /// <summary>With the child's first step the river takes the basket along.</summary>
    public void InitGame()
    {
        if (runTimer || gameIsOver || !triggerOnce) return;
        moises.Get<NM_MoisesMovement>().Runs = runTimer = true;
        Run(Cry());
    }

    public void RestartGame() => Scenes.Load(MosesBasket.Gameplay);

    public void ReturnToMenu() => Scenes.Load(MosesBasket.Main);

    protected override void OnFirstFrame() => ShowTime();

    protected override void OnFrame()
    {
        if (!runTimer) return;
        if (Gap >= Lost) Lose();
        else if ((timer -= Time.Delta) <= 0) Win();
        else ShowTime();
    }

    void ShowTime() => timerText.Text = ClockText.Long(timer);

    void Lose()
    {
        (gameIsOver, runTimer) = (true, false);
        moises.Destroy();
        AudioController.Instance.Stop(AudioController.SoundType.SoundEffect2D);
        gameOverSound.Play(0.75f);
        buttons.Active = false;
        YouLosePanel.Active = true;
    }

    void Win()
    {
        timerText.Text = ClockText.Short(timer = 0);
        triggerOnce = runTimer = false;
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        AudioController.Instance.Stop(AudioController.SoundType.SoundEffect2D);
        buttons.Destroy();
        Scenes.Load(MosesBasket.Victory);
    }

    IEnumerator<Wait> Cry()
    {
        yield return Wait.Seconds(FirstCry);
        while (runTimer)
        {
            babySound.Play(0.75f);
            yield return Wait.Seconds(CriesEvery);
        }
    }
}
