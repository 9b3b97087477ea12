/*
 * Gives the menu its controller, and lets the end panel load scenes by name.
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

public sealed class JAA1_MenuController : MenuController;

/// <summary>After the third broken heart.</summary>
public sealed class JAA1_GameOverController : Component
{
    public void LoadScene(string sceneName) => Scenes.Load(sceneName);
}
