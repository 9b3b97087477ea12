using Dravon.Mekto;

namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Stays while the three steps of the game take turns in it.</summary>
static class GameScene
{
    public const string Tutorial = "Talk", Crossing = "Crossing", Victory = "Victory";

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Sea, order: -10),
        new SceneObject("Steps") { new BaseMinigameManager { _returnScene = "GameSelection", _scenes = new BasicFlowScenes(Tutorial, Crossing, Victory) } });
}
