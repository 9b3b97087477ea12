namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>Knows which stands are free, who may hop, and when all six have changed sides.</summary>
public sealed class SS2_CharacterManager : SS2_Puzzle
{
    public const string SceneName = "Gameplay_1";

    /// <summary>Nobody else is pushed while one is in the air.</summary>
    const float LockSeconds = 1.5f;

    const float PeacockSeconds = 1.4f, LostSeconds = 0.6f;

    static readonly PerRun<bool> skips = new();
    static readonly PerRun<int> round = new();

    bool isLocked;

    /// <summary>From left to right.</summary>
    public required SS2_StandBehaviour[] allPositions;

    public required SS2_CharacterBehaviour[] allCharacters;

    /// <summary>One for each landing on the own stand. Nobody ever comes back to a stand, so six are all.</summary>
    public List<bool> checkList = [];

    /// <summary>What the animals do when they have made it.</summary>
    public Action onWon = () => { };

    /// <summary>Counted from 0.</summary>
    public static ref int Round => ref round.Value;

    public static bool IsLastRound => Round == Hops.Starts.Count - 1;

    /// <summary>Who begins again knows what to do.</summary>
    public static ref bool shouldDestroyTutorial => ref skips.Value;

    public bool CanClick => IsPlaying && !isLocked;

    /// <summary>Nobody can hop any more, and it isn't solved.</summary>
    public bool IsStuck => CanClick && !Array.Exists(allCharacters, CanHop);

    /// <summary>Who hops next on a way that leads to the end; nobody once there is none.</summary>
    public SS2_CharacterBehaviour? Next => Hops.Way(Row, Hops.Goal) is [string next, ..] ? Array.Find(allCharacters, it => it.Sign == Hops.Mover(Row, next)) : null;

    /// <summary>The row as <see cref="Hops"/> writes it.</summary>
    internal string Row => string.Concat(allPositions.Select(stand => Array.Find(allCharacters, it => it.currentStandID == stand.id)?.Sign ?? '.'));

    /// <returns>0: it can't move; 1: onto the next stand; 2: over a neighbour.</returns>
    public int CheckNextPositions(int currentID, bool facingRight) =>
        Hops.Reach(currentID - 1, facingRight, allPositions.Length, stand => allPositions[stand].empty);

    public bool CanHop(SS2_CharacterBehaviour animal) => CheckNextPositions(animal.currentStandID, animal.isFacingRight) > 0;

    public void CallDisableButton()
    {
        isLocked = true;
        Object.Later(LockSeconds, () => isLocked = false);
    }

    public void SetupCheckList()
    {
        checkList.Add(true);
        CheckIfGameIsOver();
    }

    /// <summary>Once more, without the tutorial.</summary>
    public void ReloadScene()
    {
        shouldDestroyTutorial = true;
        Scenes.Load(SceneName);
    }

    public void NextRound()
    {
        Round++;
        ReloadScene();
    }

    protected override void TimeIsUp() => YouLoseGame();

    void CheckIfGameIsOver()
    {
        if (checkList.Count == allCharacters.Length && End(youWinPanel, SS2_AudioController.youWinSound, PeacockSeconds)) onWon();
    }

    void YouLoseGame()
    {
        if (End(youLosePanel, SS2_AudioController.youLoseSound, LostSeconds)) shouldDestroyTutorial = false;
    }
}
