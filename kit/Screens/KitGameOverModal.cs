/*
 * Show keeps two scene names for the current run and adds the modal scene; the handlers that Build
 * passes on read them only when called, so Show has to come first.
 */
using Dravon.Loading;
using Kelmo;
using Kelmo.Games.Generics;

namespace Dravon.UI;

/// <summary>A twin of the games' game-over screen, whose ways lead over the loading screen.</summary>
public sealed class GameOverModal : Component
{
    public const string SceneName = "GameOverModal";

    static readonly PerRun<(string Level, string Menu)> request = new();

    static ref string m_levelToReload => ref request.Value.Level;
    static ref string m_menu => ref request.Value.Menu;

    public static void Show(string levelToReload, string gameMenu)
    {
        request.Value = (levelToReload, gameMenu);
        LoadingManager.Scene.Add(SceneName);
    }

    public static void Build(Scene scene)
    {
        var over = new GameOverModal();
        PauseScenes.Build(scene, over, over.ReloadLevel, over.QuitLevel);
    }

    public void ReloadLevel() => Go(m_levelToReload);

    public void QuitLevel() => Go(m_menu);

    protected override void OnFirstFrame()
    {
        // Game time stops on the next line, and tweens bound to it would stand still.
        Tweens.AllInRealTime = true;
        Time.Scale = 0;
    }

    static void Go(string scene)
    {
        // The stopped clock outlives this scene, so it must run again before the next one loads.
        Time.Scale = 1;
        LoadingManager.Scene.Load(scene);
    }
}
