/*
 * Steers a level from its first frame to its end. The tutorial, if it is due, leads to
 * setLevelText, which builds the level behind its panel; SkipLevelText then lets play begin. From
 * there the walker's contacts call LoseLife or GoVictory, and both ends go through StopPlay. The
 * game state in TRJ2_GameManager decides whether anything counts, the clock included.
 */
namespace Kelmo.Games.RiverCrossing;

/// <summary>Explanation, level panel and play one after the other; hearts, a clock that counts up, and both ends.</summary>
public sealed class TRJ2_UIController : PrefixedHud
{
    const float CheerSeconds = 1.6f;

    public required SceneObject tutorialGO, gameplayGO, levelGO, victoryGO, defeatGO;
    public required HeartRow lifeDisplay;
    public required Label timer;
    public required Flash redFade;
    public AudioClip? hitSound, levelCompleteSound, gameOver;

    public int lives = 3, min, sec;

    /// <summary>The clock waits for it.</summary>
    readonly FirstMove move = new(() => Game.GetGameState());

    readonly SecondClock clock;

    /// <summary>
    /// Tick is an instance method, which a field initializer can't refer to, so the clock is made
    /// here; move already exists by then.
    /// </summary>
    public TRJ2_UIController() => clock = new SecondClock(Tick) { Runs = () => move.IsMade && Game.GetGameState() };

    public static TRJ2_UIController instance => Running<TRJ2_UIController>();

    static TRJ2_GameManager Game => TRJ2_GameManager.instance;

    public void SkipTutorial()
    {
        tutorialGO.Active = false;
        setLevelText();
    }

    /// <summary>
    /// Play stays off here, so the walker and a first obstacle can already stand behind the panel
    /// without anything happening to him.
    /// </summary>
    public void setLevelText()
    {
        levelGO.Active = true;
        clock.Restart();
        SetClock(0, 0);
        gameplayGO.Active = true;
        TRJ2_LevelController.instance.CreateLevel();
    }

    public void SkipLevelText()
    {
        levelGO.Active = false;
        Game.SetGameState(true);
    }

    /// <param name="touched">What pinched him.</param>
    public void LoseLife(SceneObject touched)
    {
        redFade.Now(Coral, seconds: 0.4f);
        TRJ2_LevelController level = TRJ2_LevelController.instance;
        // This takes the behaviour off the touched obstacle, so while it fades it can neither
        // pinch again nor count as passed.
        level.DestroyObstacles(touched);
        // In the first level nothing else would bring the next one, as the cleared obstacles never
        // reach the destroyer. In the second a routine keeps making them, and another call would
        // start a second routine beside it.
        if (Game.GetLevelIndex() == 0) level.CreateObstacle();
        hitSound.Play();
        lifeDisplay.Show(--lives);
        if (lives <= 0) Defeat();
    }

    /// <summary>One sees whom he has reached, and then the panel.</summary>
    public void GoVictory()
    {
        StopPlay();
        levelCompleteSound.Play();
        Object.Later(CheerSeconds, () => victoryGO.Active = true);
    }

    public void GoNextLevel()
    {
        if (Game.GetLevelIndex() > 0) Game.GoToVictory();
        else
        {
            // The index must rise before the scene changes, because the new scene reads it while
            // it is being built.
            Game.UpgradeLevelIndex();
            Game.changeScene();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(move);
        Object.Add(clock);
    }

    /// <summary>The game is explained once after each visit of the menu.</summary>
    protected override void OnFirstFrame()
    {
        if (Game.GetFirstTime())
        {
            tutorialGO.Active = true;
            Game.SetFirstTime();
        }
        else setLevelText();
    }

    void Defeat()
    {
        StopPlay();
        gameOver.Play();
        defeatGO.Active = true;
    }

    static void StopPlay()
    {
        // Both flags are needed: the ride looks only at the move state, so with the button still
        // held he would walk on after the end.
        Game.SetGameState(false);
        Game.SetMoveState(false);
    }

    void Tick()
    {
        // After 0:59 comes 1:00.
        if (sec == 59) SetClock(min + 1, 0);
        else SetClock(min, sec + 1);
    }

    void SetClock(int minutes, int seconds)
    {
        (min, sec) = (minutes, seconds);
        timer.Text = ClockText.Short(min * 60 + sec);
    }
}
