/*
 * Builds the menu and, with it, the OSI_GameManager that carries levels, level index and chances
 * into the game; index_ is left at 0, so play begins with the first level.
 */
namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The bills whirl over the roofs, and the servant jumps after them.</summary>
static class MenuScene
{
    static readonly AudioClip running = Sounds.Music("run", new Dress(Shift: 1, Pace: 1, Lead: "glock")),
        calm = Sounds.Music("calm-lake", new Dress(Shift: 2, Lead: "glock"));

    public static void Build(Scene scene) => scene.Add(
    [
        new SceneObject("Manager") { new OSI_GameManager { levels = OSI_LevelSettings.All, menuTheme = running, victoryTheme = calm } },
        new Balcony(), StoryPictures.Whirl(),
        new Person(Cast.DebtorServant, at: (0, -345), scale: 1.5f, Gesture.Cheer),
        new StartMenu(new OSI_Menu()),
    ]);
}
