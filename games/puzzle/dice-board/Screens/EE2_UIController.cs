namespace Kelmo.Games.EliasEliseu2;

/// <summary>What comes before and after the climb.</summary>
public sealed class EE2_UIController : PrefixedHud
{
    /// <summary>What is told before the climb, all that one plays with, and what is told after it.</summary>
    public required SceneObject objectiveGO, gameplayGO, victoryGO;

    readonly AudioClip endLevel = Sounds.Effect("level-up");

    public static EE2_UIController instance => Running<EE2_UIController>();

    static new EE2_GameManager Manager => EE2_GameManager.instance;

    public void OpenObjective() => (objectiveGO.Active, gameplayGO.Active, victoryGO.Active) = (true, false, false);

    public void CloseObjective()
    {
        (objectiveGO.Active, gameplayGO.Active) = (false, true);
        Manager.isPlaying = true;
    }

    public void PlayerWin()
    {
        Manager.isPlaying = false;
        victoryGO.Active = true;
        endLevel.Play();
        World.Current.Log.Write("Ganhou");
    }

    /// <summary>On to the next mountain, or to the last summit.</summary>
    public void CloseVictory()
    {
        if (Manager.GetLevelIndex() + 1 == Manager.levelSongs.Count)
        {
            Manager.GoToVictory();
            return;
        }
        Manager.AddLevelIndex();
        Manager.GoToGame();
    }

    public override void RestartGame()
    {
        Time.Scale = 1;
        Manager.GoToGame();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        OpenObjective();
    }
}
