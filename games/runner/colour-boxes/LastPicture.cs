/*
 * Builds the pictures that close the game, each one anew when it is asked for. Yard holds the end
 * scene: Build puts it straight into a scene, and Story sets it before a second picture in the
 * dungeon. InTheCan and Sung belong to a lost and a won run. Who stands in the yard and the
 * dungeon depends on Inmates.IsOfPeter, which is read at each call.
 */
namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>How it ends: the cells are open, and nobody has run away. Or Nuva sits in a trash can.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(Yard());

    public static SceneObject[] Story() =>
    [
        Yard(),
        new SceneObject("Jailer's question")
        {
            Pictures.DungeonByTorchlight(),
            new Person(Cast.Jailer, at: (-160, -320), scale: 1.8f, Inmates.IsOfPeter ? Gesture.Think : Gesture.Kneel),
            new Person(Inmates.Friends.First, at: (130, -310), scale: 1.8f, Gesture.Point, facesLeft: true),
            new Person(Inmates.Friends.Second, at: (340, -310), scale: 1.8f),
        },
    ];

    /// <summary>A mouse sings on.</summary>
    public static Why InTheCan() => new(Why.Hearts,
        new SceneObject("Yard", at: (0, -40), scale: 0.6f) { new Prop(Pictures.Yard) },
        new Prop(Pictures.NuvaInCan, at: (90, Why.Ground)),
        new SceneObject("Mouse", at: (225, Why.Ground), scale: 1.1f) { Animals.Mouse.View() },
        new Prop(Pictures.Note, at: (190, -6)) { new Sway(14, 0.8f) });

    /// <summary>Nuva has come to the end of the song, beside those who sang it.</summary>
    public static SceneWindow Sung() => EndPanel.Window(
        new Prop(Pictures.Yard, at: (0, 20)), new SceneObject("Cells", at: (150, -58), scale: 0.95f) { new Cells(hasBreach: false) },
        new Person(Cast.Nuva, at: (150, -90), scale: 1.05f, Gesture.Cheer));

    /// <summary>
    /// The cells are made here and not kept in a field, so Build and Story don't hang one object
    /// under two parents.
    /// </summary>
    static SceneObject Yard()
    {
        var cells = new Cells(hasBreach: false);
        // As many as Inmates.Others holds, however many letters were found in the run.
        cells.Sing(5);
        return new SceneObject("Open cells")
        {
            new Prop(Pictures.Yard),
            new Prop(Pictures.Moon, at: (500, 270)),
            new SceneObject("Cells", at: (20, -140), scale: 1.36f) { cells },
            new Person(Inmates.IsOfPeter ? Cast.Angel : Cast.Jailer, at: (-250, -340), scale: 1.45f, Inmates.IsOfPeter ? Gesture.Welcome : Gesture.Point),
            new Person(Cast.Nuva, at: (250, -335), scale: 1.4f, Gesture.Cheer),
        };
    }
}
