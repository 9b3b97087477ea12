using Kelmo.Games.Generics;
using Settings;
using Settings.Audio;

namespace Painting;

/// <summary>What a drawing game opens with: the usual start menu, in the place where the game is at home. Behind it comes <see cref="FabricaMain"/>.</summary>
public static class FirstScreen
{
    public const string Name = "Menu";

    /// <param name="status">What the game's scenes have in common, with its tunes.</param>
    public static void Build(Scene scene, SceneObject status, SceneObject[] place)
    {
        var bar = new LoadingBar(at: (0, -30));
        GameLoader loader = bar.Loader;
        var start = new StartMenu(play: loader.LoadAssets, leave: loader.QuitGame) { bar };
        (loader.playButton, loader.exitButton) = (start.Find<PillButton>(), start.Find<RoundButton>());
        scene.Add(status);
        scene.Add(place);
        scene.Add(start, new SceneObject("Loader") { loader, new WhenShown(() => AudioHandler.instance!.OpenMenu()) });
    }
}
