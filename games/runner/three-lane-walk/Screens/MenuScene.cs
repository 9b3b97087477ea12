/*
 * Builds the menu and hands the manager its music: the menu theme, the victory theme and one song
 * for each of three levels. The clips and the avenue are static, so later visits to the menu use
 * the same ones.
 */
namespace Kelmo.Games.CuraDeNaama1;

/// <summary>At the beginning of the avenue: Naaman is ready on his horse, and Kiro knows the way.</summary>
static class MenuScene
{
    static readonly AudioClip first = Song(-2, 0.92), second = Song(0, 0.95), third = Song(2, 1), victory = Sounds.Music("praise");

    static readonly Picture avenue = StoryPictures.Scenery(level: 0);

    public static void Build(Scene scene)
    {
        var menu = new CN1_StartEndGame();
        scene.Add(
            new SceneObject("Manager") { new CN1_GameManager { menuTheme = first, victoryTheme = victory, levelSongs = [first, second, third] } },
            new Prop(avenue),
            new SceneObject("Naaman", at: (330, -300), scale: 1.5f) { new Rider(Animals.Horse, Cast.Naaman).View() },
            new Person(Cast.Kiro, at: (-300, -310), scale: 1.9f, Gesture.Wave),
            new StartMenu(menu));
    }

    /// <summary>
    /// The tune is the same for each level; shift and pace climb together, from -2 and 0.92 to 2
    /// and 1.
    /// </summary>
    static AudioClip Song(int shift, double pace) => Sounds.Music("run", new Dress(Shift: shift, Pace: pace, Lead: "guitar"));
}
