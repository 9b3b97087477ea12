namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>Explains the game, and shows each painting that is whole.</summary>
public sealed class DD2_UIController : PrefixedHud
{
    public required SceneObject tutorialGO;

    /// <summary>One for each painting.</summary>
    public required IReadOnlyList<SceneObject> victoryGO;

    readonly AudioClip congratsSound = Sounds.Effect("level-up");

    public static DD2_UIController instance => Running<DD2_UIController>();

    static new DD2_GameManager Manager => DD2_GameManager.instance;

    public void CloseTutorial() => tutorialGO.Active = false;

    public void Win()
    {
        Manager.isPlaying = false;
        victoryGO[Manager.GetLevelIndex()].Active = true;
        Manager.SetFinalSong();
        congratsSound.Play();
    }

    /// <summary>On to the next painting, or out of the last one.</summary>
    public void CloseVictory()
    {
        int painting = Manager.GetLevelIndex();
        if (painting + 1 == victoryGO.Count)
        {
            Manager.FinishGame();
            return;
        }
        Manager.AddLevelIndex();
        victoryGO[painting].Active = false;
        DD2_LevelController.instance.CreateLevel();
        Manager.SetLevelSong();
    }
}
