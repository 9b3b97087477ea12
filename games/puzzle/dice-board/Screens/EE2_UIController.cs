namespace Kelmo.Games.EliasEliseu2;

/// <summary>What comes after the climb.</summary>
public sealed class EE2_UIController : PrefixedHud
{
    public required SceneObject victoryGO;

    readonly AudioClip endLevel = Sounds.Effect("level-up");

    public static EE2_UIController instance => Running<EE2_UIController>();

    static new EE2_GameManager Manager => EE2_GameManager.instance;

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
}
