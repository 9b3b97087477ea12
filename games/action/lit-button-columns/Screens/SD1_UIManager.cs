namespace Kelmo.Games.SansaoEDalila;

/// <summary>From the story through the practice to the levels: lives, good taps, all panels, and the stones at the end.</summary>
public sealed class SD1_UIManager : PrefixedHud
{
    const int Lives = 3, MoreInEachLevel = 10;
    const float HeartGoes = 0.5f, HeartsApart = 60, StoneFalls = 0.3f;

    /// <summary>Seconds between two lightings in the second and the third level, for who comes there without a new try.</summary>
    static readonly float[] paces = [1.7f, 1.3f];

    public required SceneObject historyGO, tutorialGO, gameplayGO, rockGO, lifeDisplay;

    /// <summary>One for each level.</summary>
    public required IReadOnlyList<SceneObject> levelGO, victoryGO;

    /// <summary>On each level's card: how many pushes it takes.</summary>
    public required IReadOnlyList<Tally> goals;

    public required EndPanel defeatGO;

    /// <summary>A heart.</summary>
    public required Template life;

    /// <summary>Shows how much of the level is done: a crack.</summary>
    public required Image barCount;

    public required Image rightCol, leftCol;

    /// <summary>How the pillars look in each level.</summary>
    public required IReadOnlyList<Picture> rightColumn, leftColumn;

    /// <summary>Each falls to the height of its own place.</summary>
    public required IReadOnlyList<SceneObject> rocks;

    public required Template dust;

    public AudioClip? victorySound, defeatSound, rockSound;
    public required Term gameover;

    /// <summary>Said with the card of each level, and when it is done.</summary>
    public required IReadOnlyList<Term> levelAudio, victoryAudio;

    public int lives = Lives, totalButtonsToPress = 10, buttonsPressed, rockIndex;

    readonly List<SceneObject> hearts = [];
    Rounds rounds = null!;

    /// <summary>What is lit before it may go dark without a push.</summary>
    public FirstMove Move { get; }

    public SD1_UIManager() => Move = new FirstMove(() => rounds.IsPlaying) { WaitsAgain = true };

    public static SD1_UIManager instance => Running<SD1_UIManager>();

    static SD1_GameManager Game => SD1_GameManager.instance;

    static SD1_LevelController Buttons => SD1_LevelController.instance;

    public bool GetTutorialState() => tutorialGO.Active;

    public int GetTotalButtonsToPress() => totalButtonsToPress;

    /// <summary>From the story to the tutorial, from there to the first level.</summary>
    public void ChangeModeState()
    {
        Hall.instance.TakePillars();
        (historyGO.Active, tutorialGO.Active, gameplayGO.Active) = (false, historyGO.Active, !historyGO.Active);
    }

    /// <summary>The card has been read.</summary>
    public void StartGame() => rounds.Play();

    public void SayLevel() => Game.Say(levelAudio[rounds.Index]);

    public void ButtonSuccessfulPressed()
    {
        barCount.Fill = (float)++buttonsPressed / totalButtonsToPress;
        Hall.instance.Push();
        if (buttonsPressed < totalButtonsToPress || !End(victoryGO[rounds.Index])) return;
        victorySound.Play();
        Game.Say(victoryAudio[rounds.Index]);
    }

    public void DecreaseLife()
    {
        if (lives <= 0) return;
        SceneObject heart = hearts[--lives];
        heart.ScaleTo(0, HeartGoes).Then(heart.Destroy);
        Hall.instance.Slip();
        if (lives > 0 || !End(defeatGO)) return;
        Game.Say(gameover);
        defeatSound.Play();
    }

    /// <summary>On to the next level, or to the end of the hall.</summary>
    public void CloseVictory()
    {
        Game.AddLevelIndex();
        totalButtonsToPress += MoreInEachLevel;
        if (Game.levelIndex <= paces.Length) Buttons.ChangeTimeSpawn(paces[Game.levelIndex - 1]);
        rounds.Next();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        rounds = new Rounds(levelGO.Count) { Index = Game.levelIndex, Cards = levelGO, Prepare = Prepare, Begin = Begin, AtEnd = LetStonesFall, Pause = HeartGoes / 2 };
        gameplayGO.Add(rounds);
        Object.Add(Move);
    }

    /// <summary>Who tries again has heard the story.</summary>
    protected override void OnFirstFrame()
    {
        Game.SetGameState(false);                                     // a level may have been left in its middle
        bool isNew = Game.levelIndex == 0;
        (historyGO.Active, gameplayGO.Active) = (isNew, !isNew);
        if (isNew) Hall.instance.Pray();
    }

    protected override void OnFrame()
    {
        if (TestKeys.Pressed(Key.C) && !rockGO.Active) LetStonesFall();
    }

    void Prepare(int level)
    {
        rightCol.Picture = rightColumn[level];
        leftCol.Picture = leftColumn[level];
        barCount.Fill = buttonsPressed = 0;
        Hall.instance.BeginCrack(level);
        goals[level].Count = totalButtonsToPress;
        foreach (SceneObject heart in hearts.Where(heart => heart.Alive())) heart.Destroy();
        hearts.Clear();
        for (lives = 0; lives < Lives; lives++)
        {
            hearts.Add(life.Copy(lifeDisplay));
            hearts[lives].Position = new Vector2(lives * HeartsApart, 0);
        }
        SayLevel();
    }

    void Begin(int level)
    {
        Game.SetGameState(true);
        Buttons.StartLevel();
    }

    bool End(SceneObject panel)
    {
        if (!rounds.End(panel)) return false;
        Game.SetGameState(false);
        Buttons.Rest();
        return true;
    }

    /// <summary>From here on nothing can be paused or begun again.</summary>
    void LetStonesFall()
    {
        Game.SetGameState(false);
        gameplayGO.Active = historyGO.Active = tutorialGO.Active = false;
        rockGO.Active = true;
        rockItAnimation();
    }

    void rockItAnimation()
    {
        SceneObject rock = rocks[rockIndex];
        rock.SlideTo(new Vector2(rock.X, 0), StoneFalls, Ease.InExpo).Then(() =>
        {
            rockIndex++;
            rockSound.Play();
            dust.Copy(rockGO, rock.WorldPosition).Index = 0;          // it comes out behind the stones
            Hall.instance.Fall();
            if (rockIndex < rocks.Count) rockItAnimation();
            else Game.GoToVictory();
        });
    }
}
