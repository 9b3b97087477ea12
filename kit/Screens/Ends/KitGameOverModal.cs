using Dravon.Loading;
using Kelmo.Games.Generics;

namespace Dravon.UI;

/// <summary>A twin of the games' game-over screen, whose ways lead over the loading screen.</summary>
public sealed class GameOverModal : GameOverTwin<GameOverModal>
{
    public const string SceneName = "GameOverModal";

    public static void Show(string levelToReload, string gameMenu, Why? why = null)
    {
        (m_levelToReload, m_menu, m_why) = (levelToReload, gameMenu, why);
        LoadingManager.Scene.Add(SceneName);
    }

    public static void Build(Scene scene)
    {
        var over = new GameOverModal();
        PauseScenes.Build(scene, over, over.ReloadLevel, over.QuitLevel, m_why);
    }

    protected override void Load(string scene) => LoadingManager.Scene.Load(scene);
}
