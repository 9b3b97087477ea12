/*
 * Builds the layer over the barn for the current level. SPJT1_HudController gets the same label,
 * tallies and marks that the canvas shows, so what it changes on them is what the child sees. The
 * help gets Sheaves and Places, which search the scene when they are read, because the belt keeps
 * changing what is there.
 */
namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>What lies over the barn while the child sorts: both counts, the mistakes, the clock, and a hand that shows how.</summary>
static class HudScene
{
    const int Mistakes = 5;

    /// <summary>
    /// Read at level - 1: 180 in the first level, 240 in the second. A further level needs an entry
    /// of its own.
    /// </summary>
    static readonly float[] seconds = [180, 240];

    public static void Build(Scene scene)
    {
        int level = SPJT1_GameController.Level;
        var time = new Label("", Plate.Style);
        Tally wheat = Count(Pictures.SmallWheat, x: 206), weeds = Count(Pictures.SmallWeeds, x: 376);
        SceneObject[] marks =
        [
            .. Enumerable.Range(0, Mistakes).Select(i => new Prop(Ui.Wrong, at: MarkAt(i), scale: 0.72f, name: "Mistake", active: false) { new PopIn() }),
        ];
        scene.Add(
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(Sheaves(), Places(), leads: true) },
            new Canvas("Hud")
            {
                new SPJT1_HudController
                {
                    m_errors = marks, m_timerText = time, m_trigoCounter = wheat, m_joioCounter = weeds, m_beginningTime = seconds[level - 1],
                },
                TopRow.Pause(SPJT1_GameController.SceneOf(level)), wheat, weeds, TopRow.Clock(time),
                marks,
            });
    }

    static Tally Count(Picture sheaf, float x) => new(sheaf, at: Place.TopLeft(x, 54), SPJT1_HudController.Goal, "D2");

    /// <summary>
    /// The offset shrinks by 54 from mark to mark: 440 for the first, 224 for the fifth.
    /// </summary>
    static Place MarkAt(int number) => Place.TopRight(440 - number * 54, 54);

    /// <summary>Those that are wanted, and still seen for a while, whenever the help asks.</summary>
    static IEnumerable<SceneObject> Sheaves()
    {
        foreach (DragPiece piece in Scenes.FindAll<DragPiece>())
            if (piece.Object.X is > -560 and < 60 && piece.Goal is not null) yield return piece.Object;
    }

    static IEnumerable<SceneObject> Places()
    {
        foreach (DropPlace place in Scenes.FindAll<DropPlace>()) yield return place.Object;
    }
}
