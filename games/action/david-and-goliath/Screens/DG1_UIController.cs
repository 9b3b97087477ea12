namespace Kelmo.Games.DaviEGolias;

/// <summary>Opens the levels one after the other; clock, lives and hits; and all the panels between and after them.</summary>
public sealed class DG1_UIController : TimedHud
{
    /// <summary>Minutes, seconds and lives of each level.</summary>
    static readonly (int Min, int Sec, int Lives)[] limits = [(1, 0, 5), (2, 0, 5), (2, 0, 5), (0, 30, 3)];

    const int Practice = 0, Goliath = 3;

    /// <summary>One star is for having been there.</summary>
    const int HitsForStar = 2;

    public required SceneObject tutorialGO, popupGO, defeatLifeGO, defeatTimeGO, finalVictoryGO;

    public required EndPanel victoryGO;

    /// <summary>Its first child is the level.</summary>
    public required SceneObject gameplayGO;

    public required Label timeText, lifeText, scoreText;
    public required List<Template> levels;

    public AudioClip? gameoverSound, victorySound;
    public required Term objective, excelent, victory, defeatTime, defeatLife;

    /// <summary>What is said with the card of each level.</summary>
    public required IReadOnlyList<Term> levelAudio;

    /// <summary>Hits that win the second and the third level.</summary>
    public int totalScoreToFinish = 30;

    public SceneObject currentLevel = null!;
    public int lives, score;

    Rounds rounds = null!;

    public static DG1_UIController instance => Running<DG1_UIController>();

    protected override Label ClockLabel => timeText;

    static DG1_GameManager Game => DG1_GameManager.instance;

    public void CloseTutorial()
    {
        Game.PlayedFirstTime();
        tutorialGO.Active = false;
        gameplayGO.Active = popupGO.Active = true;
    }

    public void SayObjective() => Game.Say(objective);

    public void SayLevel() => Game.Say(levelAudio[Game.levelIndex]);

    /// <summary>The card has been read: the level begins.</summary>
    public void ClosePopup() => rounds.Play();

    /// <summary>On to the next level.</summary>
    public void CloseVictory() => rounds.Next();

    public void FinalVictory() => Game.GoToVictory();

    public void MakePoint()
    {
        score++;
        WriteScore();
        scoreText.Object.PunchScale(new Vector2(0.5f), 0.3f);
        if (Game.levelIndex is not (Practice or Goliath) && score >= totalScoreToFinish) WinLevel();
    }

    public void LoseLife()
    {
        lives--;
        lifeText.Text = $"{lives}";
        lifeText.Object.PunchScale(new Vector2(0.5f), 0.3f);
        if (lives <= 0) Lose(defeatLifeGO, defeatLife);
    }

    /// <summary>The time is up, or Goliath is here.</summary>
    public void DefeatGolias() => Lose(defeatTimeGO, defeatTime);

    /// <summary>Goliath lies there.</summary>
    public void WinGame()
    {
        rounds.End(finalVictoryGO);
        Game.Say(victory);
        victorySound.Play();
    }

    /// <summary>The first minute was for fun; it is won by whoever is still there.</summary>
    protected override void OnTimeUp()
    {
        if (Game.levelIndex == Practice) WinLevel();
        else DefeatGolias();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        currentLevel = gameplayGO.Children[0];
        rounds = new Rounds(levels.Count) { Index = Game.levelIndex, Cards = popupGO.Children, Prepare = LayOut, Begin = Begin, Pause = 0 };
        gameplayGO.Add(rounds);
    }

    protected override void OnFirstFrame()
    {
        if (Game.IsItTheFirstTime())
        {
            CloseTutorial();
            return;
        }
        gameplayGO.Active = false;
        tutorialGO.Active = true;
        SayObjective();
    }

    void LayOut(int level)
    {
        if (Game.levelIndex != level)
        {
            Game.levelIndex = level;
            Game.SetLevelSong();
        }
        currentLevel.Destroy();
        currentLevel = levels[level].Copy(gameplayGO);
        currentLevel.Index = 0;
        (int minutes, int seconds, lives) = limits[level];
        SetClock(minutes, seconds);
        score = 0;
        lifeText.Text = $"{lives}";
        WriteScore();
        SayLevel();
    }

    void Begin(int level)
    {
        Game.SetGameState(true);
        if (level == Goliath)
        {
            DG1_ReticleGolias.instance.StartReticle();
            DG1_GoliasController.instance.StartGolias();
            Move.IsMade = true;                                       // who has come so far has played, and he walks with the clock
            return;
        }
        foreach (string reticle in level == Practice ? ["Reticle"] : new[] { "Reticle1", "Reticle2" })
            Scenes.Find(reticle)!.Get<DG1_ReticleBehaviour>().StartReticle();
        DG1_TargetController.instance.StartTargets();
    }

    void Lose(SceneObject panel, Term words)
    {
        if (!rounds.End(panel)) return;
        Game.SetGameState(false);
        Game.Say(words);
        gameoverSound.Play();
    }

    void WinLevel()
    {
        if (!rounds.End(victoryGO)) return;
        Game.SetGameState(false);
        victoryGO.Stars = Math.Min(1 + score / HitsForStar, 3);
        victorySound.Play();
        Game.Say(excelent);
    }

    void WriteScore() => scoreText.Text = Game.levelIndex switch
    {
        Practice => $"{score}",
        Goliath => $"{score:D2}/1",
        _ => $"{score:D2}/{totalScoreToFinish}",
    };
}
