using Dravon.Mekto;

namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Stays while the three steps of the game take turns in it.</summary>
static class GameScene
{
    public const string Tutorial = "Talk", Crossing = "Crossing", Victory = "Victory";

    static readonly BasicFlowScenes steps = new(Tutorial, Crossing, Victory);

    public static void Build(Scene scene) => Build(scene, new BaseMinigameManager { _scenes = steps });

    /// <summary>For who begins again from the pause, and knows the talk already.</summary>
    public static void BuildAgain(Scene scene) => Build(scene, new CrossingFirst());

    static void Build(Scene scene, MinigameManager manager) => scene.Add(new Prop(Pictures.Sea, order: -10), new SceneObject("Steps") { manager });

    sealed class CrossingFirst : MinigameManager
    {
        protected override void OnCreated()
        {
            base.OnCreated();
            Scenes = steps;
        }

        protected override void OnFirstFrame() => GoToStep(1);
    }
}
