/*
 * Fills the menu with the hills, Kiro, the flock and the start menu, which leads to "Game". The
 * text "lane-name" decides how many sheep there are: they stand 110 apart in two alternating rows,
 * the third at (255, -170).
 */
namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>The flock waits in the order of the name; the donkey is ready.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("lullaby", new Dress(Shift: 4, Lead: "flute"));

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Hills") { Pictures.Layers.Select(layer => new Prop(layer)) },
        new SceneObject("Kiro", at: (-350, -300), scale: 1.9f) { Pictures.Kiro.View() },
        new SceneObject("Flock") { Texts.Get("lane-name").Select(Sheep) },
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = music }));

    static SceneObject Sheep(char letter, int i) => new("Sheep", at: (35 + i * 110, i % 2 == 0 ? -170 : -300), scale: 1.25f)
    {
        new LetterSheep($"{letter}").View(),
    };
}
