namespace Kelmo.Games.TesouroCeu;

public enum GameStage { First = 1, Second, Third, FINAL }

public enum GameDifficulty { _2x2, _3x3, _4x4 }

/// <summary>How far the child is on the way to the treasure, from scene to scene.</summary>
public static class TesouroManager
{
    static readonly PerRun<GameStage> currentStage = new(GameStage.First);
    static readonly PerRun<GameDifficulty> difficultLevel = new();

    public static readonly IReadOnlyDictionary<GameDifficulty, int> DIFFICULTY_TO_PIECES = new Dictionary<GameDifficulty, int>
    {
        [GameDifficulty._2x2] = 4, [GameDifficulty._3x3] = 9, [GameDifficulty._4x4] = 16,
    };

    public static ref GameStage CurrentStage => ref currentStage.Value;

    public static ref GameDifficulty DifficultLevel => ref difficultLevel.Value;

    public static void ResetGame()
    {
        CurrentStage = GameStage.First;
        DifficultLevel = GameDifficulty._2x2;
        StageSelectionController.m_currentLevelSelected = -1;
    }
}
