/*
 * Builds the menu on the ground shared with the game, and hands StartMenu the gameplay scene's
 * name and the same music and volume.
 */
namespace Kelmo.Games.VIdazera3;

/// <summary>Noah waves everybody in, before it rains.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        scene.Add(ArkFoot.Land());
        scene.Add(
            new Person(Pictures.Noah, at: (-330, -320), scale: 2, Gesture.Wave),
            Waiting(Animals.Giraffe, 572, -230, 1.15f), Waiting(Animals.Elephant, 330, -310, 1.35f),
            Waiting(Animals.Sheep, 90, -325, 1.1f), Waiting(Animals.Frog, -110, -330, 1),
            new StartMenu(new MenuController { m_nextScene = "Zozuvor3_Gameplay", m_soundTrack = ArkFoot.Music, m_trilhaVolume = ArkFoot.MusicVolume }));
    }

    /// <summary>
    /// Who stands right of the middle looks left: the sheep at 90 does, while the frog at -110
    /// looks right.
    /// </summary>
    static SceneObject Waiting(Animal animal, float x, float y, float size) => new("Animal", at: (x, y), scale: size)
    {
        new AnimalView(animal) { FacesLeft = x > 0 },
    };
}
