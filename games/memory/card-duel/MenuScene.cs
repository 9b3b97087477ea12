/*
 * Lays out the menu over the brook, with its two pieces of music, the figures and the start
 * buttons.
 */
namespace Kelmo.Games.DaveDozeza2;

/// <summary>The small one looks into the brook, the large one waits.</summary>
static class MenuScene
{
    static readonly AudioClip
        first = Sounds.Music("desert", new Dress(Shift: -1, Pace: 1.15f, Lead: "horn")),
        second = Sounds.Music("desert", new Dress(Shift: 2, Pace: 1.08f, Lead: "oud"));

    /// <summary>
    /// Stones with an even index show their back, the others a good face: index 1 takes Good[0] and
    /// index 3 Good[1]. Good has two faces, so a sixth stone would reach past its end.
    /// </summary>
    static readonly (float X, float Y, float Size)[] stones = [(-430, -230, 1.2f), (-220, -250, 1.25f), (0, -220, 1.2f), (220, -250, 1.25f), (430, -225, 1.2f)];

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new DG2_BackgroundAudio { backgroundAudio1 = first, backgroundAudio2 = second } },
        Brook.View(),
        Brook.Sheep(),
        new SceneObject("Stones") { stones.Select((it, i) => new Prop(i % 2 == 0 ? Pictures.Back : Pictures.Good[i / 2], at: (it.X, it.Y), scale: it.Size)) },
        new Person(Cast.Goliath, at: (522, -88), scale: 1.28f),
        new GiantsShield(DG2_GameManager.GoliathsLife, at: new(384, -16), scale: 0.66f),
        new Person(Cast.David, Brook.David, Brook.DavidsSize),
        new StartMenu(() => Scenes.Load("Game"), WayOut.ToShelf));
}
