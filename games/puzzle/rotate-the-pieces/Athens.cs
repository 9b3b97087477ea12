using Dravon.Mekto;

namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>The sunny city stays, while tutorial and mosaics take turns in it.</summary>
static class Athens
{
    public const string Scene = "TutorialNew", Tutorial = "Tutorial";

    public static string Level(int number) => $"Level {number + 1}";

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.Athens, name: "City") { Order = -10 }, new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
        new SceneObject("Steps")
        {
            new BaseMinigameManager
            {
                _returnScene = "Menu", _scenes = new BasicFlowScenes([Tutorial, .. Mosaic.All.Select((_, i) => new SceneReference(Level(i)))]),
            },
        });
}
