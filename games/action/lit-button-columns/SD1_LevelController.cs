namespace Kelmo.Games.SansaoEDalila;

/// <summary>Lights the buttons one after the other, never one twice in a row.</summary>
public sealed class SD1_LevelController : Component
{
    /// <summary>At least two.</summary>
    public required List<SD1_ButtonBehaviour> gameButtons;

    /// <summary>Seconds between two lightings. The first level leaves time to breathe, and keeps the beat of the drums.</summary>
    public float timeButtonActive = 2.4f;

    /// <summary>The button lit last.</summary>
    public int lastIndex;

    public SD1_ButtonBehaviour Last => gameButtons[lastIndex];

    public static SD1_LevelController instance => Scenes.Find<SD1_LevelController>()!;

    public void ChangeTimeSpawn(float newTime) => timeButtonActive = newTime;

    public void StartLevel()
    {
        Rest();
        Run(Light());
    }

    /// <summary>All go dark, and none is lit any more.</summary>
    public void Rest()
    {
        StopRoutines();
        foreach (SD1_ButtonBehaviour button in gameButtons) button.Rest();
    }

    IEnumerator<Wait> Light()
    {
        while (true)
        {
            yield return Wait.Seconds(timeButtonActive);
            if (!SD1_GameManager.instance.GetGameState()) yield break;
            int next = Chance.Whole(0, gameButtons.Count);
            if (next == lastIndex) next += next + 1 < gameButtons.Count ? 1 : -1;
            lastIndex = next;
            gameButtons[next].BorderCycle();
        }
    }
}
