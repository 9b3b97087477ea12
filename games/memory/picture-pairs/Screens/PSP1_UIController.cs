namespace Kelmo.Games.MesaPosta;

/// <summary>Hearts, the pairs that are still to come, the week's story on the tablecloth, and all panels around the play.</summary>
sealed class PSP1_UIController : PrefixedHud
{
    const int Pairs = 30;

    readonly AudioClip victorySound = Sounds.Effect("cheer"), defeatSound = Sounds.Effect("crash");
    readonly HeartRow lifeDisplay = TopRow.Hearts(PSP1_GameManager.Lives);
    readonly Tally countText = new(Pictures.Pair, at: Place.TopRight(200, 54)) { Count = Pairs };
    readonly SceneObject gameplay = new("Gameplay", active: false);
    readonly StoryCloth historyText = new();
    readonly PSP1_LevelSettings[] levels = PSP1_LevelSettings.All;
    readonly EndPanel[] victoryGO;
    readonly EndPanel tryAgain, gameOver;
    readonly Rounds rounds;

    public PSP1_UIController()
    {
        rounds = new Rounds(levels.Length) { Pause = 1.2f, Index = Game.indexLevel, Prepare = Prepare, Begin = Begin, AtEnd = Game.FinishGame };
        Board = new PSP1_LevelController(() => rounds.IsPlaying) { Table = new Supper(), OnFull = Defeat, OnServed = CountDown };
        victoryGO = [.. Texts.Story("won").Select((text, level) =>
            new EndPanel(Texts.Get("laid"), text.Now, next: CloseVictory, shows: LastPicture.Next(levels, level + 1)))];
        tryAgain = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: rounds.Again, leave: QuitGame, why: LastPicture.Tipped());
        gameOver = new EndPanel(Texts.Get("over"), Texts.Get("over.text"), again: BeginAnew, leave: QuitGame, why: new Why(Why.Hearts, LastPicture.Full()));
    }

    public PSP1_LevelController Board { get; }

    static PSP1_GameManager Game => PSP1_GameManager.instance;

    /// <summary>What lies over the table, for the game's canvas.</summary>
    public IEnumerable<SceneObject> Furniture()
    {
        var hint = new PairHint(Place.TopRight(60, 58), () => Board.Pairs.Cast<(SceneObject, SceneObject)?>().FirstOrDefault())
        {
            Keeps = cell => cell.Scale.X > 1 && cell == Board.First, Runs = () => rounds.IsPlaying,
        };
        gameplay.Add([historyText, TopRow.Pause(PauseGame), lifeDisplay, countText, hint]);
        gameplay.Add(rounds);
        return [gameplay, .. victoryGO, tryAgain, gameOver, MakePausePanel()];
    }

    /// <summary>The child has seen how it goes.</summary>
    public void CloseTutorial()
    {
        Game.tutorialDone = true;
        gameplay.Active = true;
    }

    void Prepare(int level)
    {
        Board.Prepare(levels[level]);
        lifeDisplay.Show(Game.lives);
        countText.Count = Pairs;
    }

    void Begin(int level)
    {
        historyText.Tell(level);
        Board.SetLevel();
    }

    void CountDown()
    {
        countText.Count--;
        if (Board.Table.IsLaid) Victory();
    }

    void Victory()
    {
        if (!rounds.End(victoryGO[rounds.Index])) return;
        victorySound.Play();
        Game.SetFinalSong();
    }

    void CloseVictory()
    {
        Game.indexLevel++;
        Game.lives = PSP1_GameManager.Lives;
        if (Game.indexLevel < levels.Length) Game.SetLevelSong();
        rounds.Next();
    }

    /// <summary>A full shelf costs a heart.</summary>
    void Defeat()
    {
        if (!rounds.End(Game.lives > 1 ? tryAgain : gameOver)) return;
        lifeDisplay.Show(--Game.lives);
        Board.Shelf.Tip();
        defeatSound.Play();
    }

    /// <summary>From the first level on, with all hearts.</summary>
    void BeginAnew()
    {
        Led.LosesAll();
        (Game.indexLevel, Game.lives) = (0, PSP1_GameManager.Lives);
        Game.SetLevelSong();
        Game.GoToGame();
    }
}
