using Dravon.Loading;

namespace Kelmo.Games.Generics;

/// <summary>The screen after a lost round of the runner games: once more, or out.</summary>
public sealed class GameOverModal : GameOverTwin<GameOverModal>
{
    public const string SceneKey = "GameOver";

    public static void Show(string levelToReload, string gameMenu, Why? why = null)
    {
        (m_levelToReload, m_menu, m_why) = (levelToReload, gameMenu, why);
        LoadingManager.Scene.AddPathWithRemoteContent(SceneKey);
    }

    protected override void Load(string scene) => Scenes.Load(scene);
}
