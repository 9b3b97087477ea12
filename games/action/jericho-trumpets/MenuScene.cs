/*
 * Builds the menu's scene: the wall still whole, Joshua, two priests with horns, three drifting
 * notes and the start menu. The manager is put in with its music and title, and the two helpers
 * make the figures that appear more than once.
 */
namespace Kelmo.Games.MurosDeJerico;

/// <summary>Joshua and two priests before the wall.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("victory", new Dress(Shift: 3, Pace: 0.86, Lead: "flute"));

    public static void Build(Scene scene)
    {
        scene.Add(
            new SceneObject("Manager")
            {
                new MJ1_GameManager { menuTheme = music, Title = Texts.All("title") },
            },
            new City(top: 96, new Image(Pictures.Cracks[0])),
            new Person(Cast.Joshua, at: (-350, -330), scale: 1.75f, Gesture.Wave),
            Blower(230, 1.45f, note: 1), Blower(450, 1.6f, note: 0),
            Floating(-120, -70, 2), Floating(10, -190, 4), Floating(70, -40, 3),
            new StartMenu(new MJ1_Menu()));
    }

    /// <summary>
    /// One note picks both the robe's colour and the horn, so man and trumpet match.
    /// </summary>
    static SceneObject Blower(float x, float size, int note) => new("Priest", at: (x, -290), scale: size)
    {
        new Person(Pictures.Priest(Horns.ColourOf(note)), facesLeft: false),
        new Prop(Horns.Picture(note), at: (13, 100), scale: 0.7f),
    };

    /// <summary>
    /// The sway's second value grows with the note, 2.0, 2.2 and 2.4 here, so the three don't move
    /// alike.
    /// </summary>
    static SceneObject Floating(float x, float y, int note) => new("Note", at: (x, y), scale: 0.85f)
    {
        new Sway(8, 1.6f + note * 0.2f), new Prop(Horns.Note(note)),
    };
}
