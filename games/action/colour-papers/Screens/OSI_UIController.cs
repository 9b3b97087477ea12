namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Story and play one after the other; chances, clock and counters; the way from level to level.</summary>
public sealed class OSI_UIController : TimedHud
{
    const int Chances = 5, Minutes = 2;
    const float ScreenFades = 1, LevelFades = 0.5f, CardCloses = 0.3f, Closed = 0.2f, CountersApart = 162;

    /// <summary>Papers of each colour that a level asks for.</summary>
    public const int quantityToBeCollected = 4;

    readonly AudioClip wrongChoice = Sounds.Effect("heart-lost"), gameOver = Sounds.Effect("harp-down"),
        rigthChoice = Sounds.Effect("star"), next = Sounds.Effect("level-up");

    public required SceneObject introduction, tutorial, gameplay;

    /// <summary>What a level asks for; one card each.</summary>
    public required IReadOnlyList<SceneObject> objective;

    /// <summary>After a level, one of them by chance.</summary>
    public required EndPanel[] nextLevel;

    public required EndPanel victory, defeatByTime, defeatByLife;
    public required HeartRow lifeDisplay;
    public required Label timer;

    /// <summary>For every colour, in the order of <see cref="OSI_LevelSettings.Colours"/>.</summary>
    public required IReadOnlyList<Tally> objectiveDisplay;

    public required Servant servant;

    Rounds rounds = null!;

    public OSI_UIController() => min = Minutes;

    public static OSI_UIController Instance => Running<OSI_UIController>();

    protected override Label ClockLabel => timer;

    protected override bool ClockWaits => true;

    static OSI_GameManager Game => OSI_GameManager.Instance;

    /// <summary>So many papers of the colour are collected as the level asks for.</summary>
    public bool isComplete(SignedColour colour) => DisplayOf(colour).IsFull;

    /// <summary>After the story.</summary>
    public void goToTutorial() => ScreenFade.Through(() => (introduction.Active, tutorial.Active) = (false, true), ScreenFades);

    /// <summary>The first level lies ready behind its card.</summary>
    public void goToObjective() => ScreenFade.Through(() => (tutorial.Active, gameplay.Active) = (false, true), ScreenFades);

    /// <summary>The card closes, and the papers come.</summary>
    public void goToGameplay()
    {
        PicturesOf(rounds.Index).Active = false;                      // their window would be cut anew in every frame
        PageOf(rounds.Index).ScaleTo(new Vector2(Closed, 1), CardCloses).Then(rounds.Play);
    }

    public void rightClick(SignedColour colour)
    {
        rigthChoice.Play();
        DisplayOf(colour).Count++;
        servant.Free(colour);
        if (checkVictory()) endGame();
    }

    /// <summary>Costs a chance.</summary>
    public void wrongClick()
    {
        wrongChoice.Play();
        lifeDisplay.Show(--Game.life);
        servant.Stumble();
        if (Game.life <= 0) End(defeatByLife, gameOver);
    }

    public bool checkVictory() => Game.getLevel().Asked.All(isComplete);

    public void nxtLevel() => ScreenFade.Through(rounds.Next, LevelFades);

    public void finishGame() => ScreenFade.Through(Game.GoToVictory, LevelFades);

    public override void PauseGame()
    {
        if (!Game.isPlaying) return;
        base.PauseGame();
        Game.SetGameState(false);
    }

    public override void ReturnGame()
    {
        base.ReturnGame();
        Game.SetGameState(true);
    }

    /// <summary>Begins the level anew with its card, after a defeat or out of a pause.</summary>
    public override void RestartGame()
    {
        Time.Scale = 1;
        ScreenFade.Through(() =>
        {
            pauseBack!.Active = false;
            rounds.Again();
        }, LevelFades);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        rounds = new Rounds(objective.Count)
        {
            Index = Game.index_, Cards = objective, Prepare = setGame, Begin = _ => Game.SetGameState(true), AtEnd = finishGame, Pause = LevelFades,
        };
        gameplay.Add(rounds);
    }

    protected override void OnTimeUp() => End(defeatByTime, gameOver);

    void setGame(int level)
    {
        Game.SetGameState(false);
        Game.index_ = level;
        Game.life = Chances;
        lifeDisplay.Show(Chances);
        SetClock(Minutes, 0);
        PageOf(level).Scale = Vector2.One;
        PicturesOf(level).Active = true;
        int asked = Game.getLevel().Asked.Count;
        servant.Wrap(Game.getLevel().Asked);
        float size = 1.6f - 0.12f * asked;                            // the fewer there are, the larger they can be
        for (int i = 0; i < objectiveDisplay.Count; i++)
        {
            objectiveDisplay[i].Scale = new Vector2(size);
            objectiveDisplay[i].Count = 0;
            objectiveDisplay[i].Active = i < asked;
            objectiveDisplay[i].X = (i - (asked - 1) / 2f) * CountersApart * size;
        }
    }

    void endGame() => End(rounds.Index + 1 < objective.Count ? nextLevel.GetRandomItem() : victory, next);

    /// <summary>The panel comes behind a white cover.</summary>
    void End(EndPanel panel, AudioClip sound)
    {
        if (!rounds.End(panel)) return;
        Game.SetGameState(false);
        sound.Play();
        ScreenFade.Through(() => { }, LevelFades);
    }

    /// <summary>What closes of a card; the dim behind it stays until the level begins.</summary>
    SceneObject PageOf(int level) => objective[level].Child("Page")!;

    SceneObject PicturesOf(int level) => PageOf(level).Child("Sheet")!.Child("Pictures")!;

    Tally DisplayOf(SignedColour colour) => objectiveDisplay[OSI_LevelSettings.Colours.ToList().IndexOf(colour)];
}
