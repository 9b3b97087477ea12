/*
 * Builds the menu's picture and, with it, the manager that holds the music for the menu, the story
 * and the drawings.
 */
namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The king looks down at a heart of flowers.</summary>
static class MenuScene
{
    static readonly AudioClip morning = Tune(3, "kalimba");

    public static void Build(Scene scene)
    {
        scene.Add(
            new SceneObject("Manager")
            {
                new SS1_GameManager
                {
                    // SetLevelSong steps on before it plays, so from songIndex 0 the harp comes
                    // first, then the flute, and only then the menu's own tune again.
                    menuTheme = morning, levelSongs = [morning, Tune(5, "harp"), Tune(1, "flute")], sceneTheme = Sounds.Music("praise"),
                    Title = Texts.All("title"),
                },
            },
            new Prop(Pictures.Lawn), Garden.Trees(),
            LastPicture.Slope(Pictures.Heart, at: (70, -112)),
            new Prop(Pictures.Rail, Place.Bottom(66)),
            new Person(Cast.Solomon, at: (-440, -345), scale: 1.9f, Gesture.Point),
            new Prop(Pictures.Can, Place.BottomRight(150, 10), scale: 2.1f),
            new StartMenu(new SS1_StartEndGame()));
    }

    static AudioClip Tune(int shift, string lead) => Sounds.Music("calm-lake", new Dress(Shift: shift, Pace: 0.92, Lead: lead));
}
