using Dravon.Mekto;

namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Stays from the story to the end, while its steps take turns in it.</summary>
static class GameScene
{
    static readonly BasicFlowScenes steps = new("Story", "Level 1", "Level 2", "Level 3", "Level 4", "Level 5", "Victory");

    public static void Build(Scene scene) => Build(scene, new BaseMinigameManager { _scenes = steps });

    /// <summary>From the pause: the level in which the son was.</summary>
    public static void BuildAgain(Scene scene) => Build(scene, new SameLevel());

    static void Build(Scene scene, MinigameManager manager)
    {
        Camera.HalfHeight = LevelScene.View;                          // before the buttons come, which are painted for it
        scene.Add(new SceneObject("Steps") { manager }, new SceneObject("GameController") { new FP2_GameController() });
    }

    sealed class SameLevel : MinigameManager
    {
        protected override void OnCreated()
        {
            base.OnCreated();
            Scenes = steps;
        }

        protected override void OnFirstFrame() => GoToStep(CurrentScene ?? 0);
    }
}
