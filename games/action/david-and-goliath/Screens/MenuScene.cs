/*
 * Fills the start scene with a manager that carries the themes, level songs and texts, and with
 * the valley, the two figures and the start menu. The clips are static fields, so each is made
 * once and shared by later builds.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>The small one and the large one.</summary>
static class MenuScene
{
    /// <summary>
    /// Practice is both menu theme and first level song.
    /// </summary>
    static readonly AudioClip
        practice = Sounds.Music("happy-walk", new Dress(Shift: -3, Lead: "flute")), valley = Sounds.Music("desert"),
        danger = Sounds.Music("storm"), victory = Sounds.Music("praise", new Dress(Shift: 2));

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager")
        {
            new DG1_GameManager
            {
                menuTheme = practice, victoryTheme = victory, levelSongs = [practice, valley, valley, danger],
                Title = Texts.All("title"),
                final = Texts.All("final"),
            },
        },
        new Prop(Pictures.Valley),
        new Person(Cast.Goliath, at: (415, -350), scale: 2.2f),
        new Person(Cast.David, at: (-310, -335), scale: 1.75f),
        new StartMenu(new DG1_StartEndGame()));
}
