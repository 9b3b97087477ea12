/*
 * Keeps two scene names from Show until the child chooses, and stops the game's time meanwhile.
 * Both ways out run through Go, which lets time run again before it loads the chosen scene.
 */
using Dravon.Loading;

namespace Kelmo.Games.Generics;

/// <summary>The screen after a lost round of the runner games: once more, or out.</summary>
public sealed class GameOverModal : Component
{
    public const string SceneKey = "GameOver";

    static readonly PerRun<(string Level, string Menu)> request = new();

    static ref string m_levelToReload => ref request.Value.Level;
    static ref string m_menu => ref request.Value.Menu;

    public static void Show(string levelToReload, string gameMenu)
    {
        request.Value = (levelToReload, gameMenu);
        LoadingManager.Scene.AddPathWithRemoteContent(SceneKey);
    }

    public void ReloadLevel() => Go(m_levelToReload);

    public void QuitLevel() => Go(m_menu);

    protected override void OnFirstFrame()
    {
        Tweens.AllInRealTime = true;
        Time.Scale = 0;
    }

    static void Go(string scene)
    {
        // OnFirstFrame left it at 0, and the next scene would begin with time standing still.
        Time.Scale = 1;
        Scenes.Load(scene);
    }
}
