namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>The vat or the maze, whichever comes next.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        CVV2_GameManager manager = CVV2_GameManager.instance;
        CVV2_Questions question = CVV2_Questions.Read()[Math.Min(manager.indexLevel, CVV2_GameManager.Levels - 1)];
        if (manager.part1) MixingScene.Build(scene, question);
        else MazeScene.Build(scene, question, manager.indexLevel);
    }
}
