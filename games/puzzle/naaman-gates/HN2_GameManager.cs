namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Knows which phase is played, counts the lives and shows the panels. Phase and lives outlast the scene, so a lost life costs one phase only.</summary>
public sealed class HN2_GameManager : Component
{
    /// <summary>So many hearts there can be, and so many are there at first.</summary>
    public const int MostLifes = 3, FirstLifes = 2;

    /// <summary>Seconds in which one sees what went wrong, before the panel comes.</summary>
    const float Looking = 1.6f;

    static readonly PerRun<int> level = new(1), lives = new(FirstLifes);
    static readonly PerRun<bool> erred = new();

    readonly FirstOnly leaves = new();

    /// <summary>Counted from 1.</summary>
    public static ref int currentLevel => ref level.Value;

    public static ref int lifes => ref lives.Value;

    /// <summary>A life was lost since the walk began.</summary>
    public static bool HasErred => erred.Value;

    public required IReadOnlyList<HN2_FaseManager> allFases;

    public required HN2_Player player;

    public required HeartRow lifesImage;

    public required LosePanels youLosePanel;

    public required SceneObject youWinGamePanel;

    public readonly AudioClip comemoracaoSound = Sounds.Effect("level-up"), erroSound = Sounds.Effect("wrong"), clicarPortaoSound = Sounds.Effect("door-open"),
        termineiArrastarSound = Sounds.Effect("stone-slide"), coracaoSound = Sounds.Effect("heart-won"), waterDropSound = Sounds.Effect("splash"), snakeSound = Sounds.Effect("snake");

    public HN2_FaseManager Current => allFases[currentLevel - 1];

    public static void Reset() => (level.Value, lives.Value, erred.Value) = (1, FirstLifes, false);

    /// <summary>A heart that he never had is empty, not broken.</summary>
    public void SetupLifesImage()
    {
        lifesImage.Show(lifes);
        foreach (SceneObject missing in lifesImage.Children.Where(it => it.Name == "Cross")) missing.Find<Image>()!.Picture = HasErred ? Ui.LostHeart : Pictures.EmptyHeart;
    }

    public void RemoveLife()
    {
        erred.Value = true;
        lifes--;
        SetupLifesImage();
        int reason = currentLevel;
        Object.Later(Looking, () => youLosePanel.Show(reason, isLast: lifes <= 0));
    }

    public void AddLife()
    {
        if (lifes < MostLifes) lifes++;
        SetupLifesImage();
    }

    /// <summary>The river is reached. Nothing moves any more.</summary>
    public void Finish()
    {
        youWinGamePanel.Active = true;
        Time.Scale = 0;
        comemoracaoSound.Play();
    }

    /// <summary>He has arrived where the next gates are.</summary>
    public void NextPhase()
    {
        currentLevel++;
        allFases[currentLevel - 2].Object.Destroy();
        if (currentLevel == allFases.Count) snakeSound.Play(0.2f);
        BeginPhase();
    }

    public void GoToScene(string name)
    {
        if (!leaves.Take()) return;
        Time.Scale = 1;
        Scenes.Load(name);
    }

    void BeginPhase()
    {
        Led.Level = currentLevel - 1;
        Current.Begin();
        if (currentLevel < allFases.Count) Scenes.PaintAhead(allFases[currentLevel].Object);      // he sees it while he walks there
    }

    protected override void OnFirstFrame()
    {
        Time.Scale = 1;
        AudioController.Instance.Play(MenuScene.Song, AudioController.SoundType.Music, loop: true);
        SetupLifesImage();
        BeginPhase();
    }
}
