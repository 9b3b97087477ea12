/*
 * Keeps the lives of a stage and ends it in one of two ways. A wrong tap comes in through
 * LostLife, which ends the game at zero lives, and a finished stage through YouWinStage. Both ask
 * Rounds.End to show their panel and go on to End only if it returns true.
 */
namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>What all three stages share: lives, the sign, and the two ends.</summary>
sealed class HJ1_GameManager : Component
{
    readonly AudioClip comemoracaoAC = Sounds.Effect("level-up"), errouAC = Sounds.Effect("boing"), gameOverAC = Sounds.Effect("harp-down");

    public required HeartRow Hearts { get; init; }

    public required Sign Sign { get; init; }

    public required Rock Rock { get; init; }

    public required HJ1_FishSpawner Spawner { get; init; }

    public required HJ1_NarrationController Narration { get; init; }

    public required Rounds Rounds { get; init; }

    public required SceneObject winStagePanel, gameOverPanel;

    public int lifes = 3;

    /// <summary>Before the stage begins nothing counts either.</summary>
    public bool gameIsOver => !Rounds.IsPlaying;

    public bool HasErred { get; private set; }

    public static void ReturnToMenu() => Scenes.Load("HistoriaDeJonas1Main");

    public void StartSpawning() => Spawner.canSpawn = true;

    /// <summary>Ten of a kind have been found.</summary>
    public void Celebrate()
    {
        comemoracaoAC.Play(0.7f);
        Rock.Look();
    }

    public void LostLife()
    {
        // Once the round is over a wrong tap costs nothing, so lifes doesn't fall below 0.
        if (gameIsOver) return;
        HasErred = true;
        errouAC.Play(0.7f);
        // Lowered first, then shown: the first mistake takes 3 to 2 and shows 2.
        Hearts.Show(--lifes);
        if (lifes <= 0) GameOver();
    }

    public void YouWinStage()
    {
        if (Rounds.End(winStagePanel)) End();
    }

    void GameOver()
    {
        if (!Rounds.End(gameOverPanel)) return;
        gameOverAC.Play(0.7f);
        End();
    }

    void End()
    {
        Spawner.canSpawn = false;
        Narration.Hush();
    }
}
