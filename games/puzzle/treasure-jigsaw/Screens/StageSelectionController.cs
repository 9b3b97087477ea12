namespace Kelmo.Games.TesouroCeu;

/// <summary>Shows which lock is next, opens the one whose key was just won, and asks once for the number of pieces.</summary>
public sealed class StageSelectionController : Component
{
    /// <summary>Soft, for who thinks. It is that of the music here; what the family has chosen stays.</summary>
    public const float MusicVolume = 0.35f;

    static readonly PerRun<int> currentLevelSelected = new(-1);

    /// <summary>The size that was chosen for this treasure, -1 for none.</summary>
    public static ref int m_currentLevelSelected => ref currentLevelSelected.Value;

    public required List<GameStateAndSprite> gameStates;
    public required SceneObject m_ageRangeTwo, m_ageRangeFive, clouds;
    public AudioClip m_cloudsIn = Sounds.Effect("whoosh"), m_levelClickedSound = Sounds.Effect("pop"), opens = Sounds.Effect("harp-up");

    public required SpokenText voice;

    /// <summary>A lock opens: time to be glad.</summary>
    public Action? onOpening;

    readonly FirstOnly chosen = new();

    public bool IsYoungerAgeGroup() => Preferences.GetInt("age") < 3;

    public void OnFinishCloundsAnimations()
    {
        if (m_currentLevelSelected >= 0)
        {
            OnLevelSelected(m_currentLevelSelected);
            return;
        }
        voice.Text = Texts.Get("size");
        (IsYoungerAgeGroup() ? m_ageRangeTwo : m_ageRangeFive).Active = true;
    }

    public void OnLevelSelected(int level)
    {
        if (!chosen.Take()) return;
        m_levelClickedSound.Play();
        m_currentLevelSelected = level;
        TesouroGameManager.Show(level, (int)AppController.SELECTED_WEEK);
    }

    public void OnFinishLockerAnim()
    {
        TesouroManager.ResetGame();
        Scenes.Load(ChestScene.Name);
    }

    protected override void OnFirstFrame()
    {
        if (TesouroManager.CurrentStage == GameStage.First) m_currentLevelSelected = -1;
        UnlockStage(TesouroManager.CurrentStage);
    }

    void UnlockStage(GameStage stage)
    {
        if (stage != GameStage.FINAL) Offer(gameStates.First(it => it.State == stage));
        foreach (GameStateAndSprite opened in gameStates.Take((int)stage - 2)) opened.AnimLocker.Active = false;
        if (stage == GameStage.First) return;
        GameStateAndSprite won = gameStates.First(it => it.State == stage - 1);
        if (stage == GameStage.FINAL) won.AnimLocker.Get<GenericEventTrigger>().Callback = OnFinishLockerAnim;
        won.AnimLocker.Restart("Open");
        opens.Play();
        onOpening?.Invoke();
    }

    void Offer(GameStateAndSprite locker)
    {
        voice.Text = Texts.Get("padlock");
        locker.LightLocker.Active = true;
        locker.ClickButton.OnTap = () =>
        {
            if (clouds.Active) return;
            m_cloudsIn.Play();
            clouds.Active = true;
        };
    }
}
