/*
 * Leads through the panels of a level and keeps isPlaying in step with them. The order is story,
 * if there is one, then level card, objective and play; help interrupts play, and winning or
 * losing ends it. Each closing method is called by its panel and opens what comes next.
 */
namespace Kelmo.Games.JonasFormas;

/// <summary>The panels around a level: its story, its colour, what is new, help, and both ends.</summary>
sealed class HJ2_UIController : PrefixedHud
{
    /// <summary>Only some levels have one.</summary>
    public SceneObject? historyGO;

    public required SceneObject levelGO, objectiveGO, helpGO, defeatGO;

    /// <summary>One of them praises.</summary>
    public required IReadOnlyList<SceneObject> victoryGO;

    readonly AudioClip victorySound = Sounds.Effect("level-up"), gameOverSound = Sounds.Effect("harp-down");

    public static HJ2_UIController instance => Running<HJ2_UIController>();

    static new HJ2_GameManager Manager => HJ2_GameManager.instance;

    public void CloseHistory()
    {
        // Only the story itself calls this, so it exists here.
        historyGO!.Active = false;
        levelGO.Active = true;
    }

    public void CloseLevel()
    {
        levelGO.Active = false;
        OpenObjective();
    }

    public void OpenObjective()
    {
        if (!HJ2_CharacterController.instance.isWalking) objectiveGO.Active = true;
    }

    public void CloseObjective()
    {
        objectiveGO.Active = false;
        Manager.isPlaying = true;
    }

    public void OpenHelp()
    {
        // Must be asked before isPlaying is cleared. A refused call changes nothing.
        if (!HJ2_LevelController.instance.CanLay) return;
        Manager.isPlaying = false;
        helpGO.Active = true;
    }

    public void CloseHelp()
    {
        helpGO.Active = false;
        Manager.isPlaying = true;
    }

    public void WinGame()
    {
        Manager.isPlaying = false;
        victorySound.Play();
        victoryGO.ToList().GetRandomItem().Active = true;
    }

    public void LostGame()
    {
        Manager.isPlaying = false;
        gameOverSound.Play();
        defeatGO.Active = true;
    }

    /// <summary>On to the next level, or to the beach of Nineveh.</summary>
    public void CloseVictory()
    {
        Manager.AddLevelIndex();
        // The number of theme songs serves as the number of levels: with four, index 3 still opens
        // a level and index 4 leads to the victory scene.
        if (Manager.GetLevelIndex() < Manager.levelThemeSongs.Count) Manager.GoToGame();
        else Manager.GoToVictory();
    }

    protected override void OnFirstFrame()
    {
        // Play stays off until CloseObjective turns it on.
        Manager.isPlaying = false;
        (historyGO ?? levelGO).Active = true;
    }
}
