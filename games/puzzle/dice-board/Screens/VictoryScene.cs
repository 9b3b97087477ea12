/*
 * Builds the closing scene, a canvas with story pages that get the whirlwind and the summit as
 * pictures, from new scene objects and two static drawings that are made once.
 */
namespace Kelmo.Games.EliasEliseu2;

/// <summary>The end of the story, which begins the tale of the burnt track.</summary>
static class VictoryScene
{
    /// <summary>
    /// FinishGame is bound to the manager while the scene is built, not when the story ends, so the
    /// instance has to exist by then.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(new Canvas
    {
        new StoryPages(Texts.Story("end"), [Whirlwind(), LastPicture.Summit()], atEnd: EE2_GameManager.instance.FinishGame),
    });

    static SceneObject Whirlwind() => new("Whirlwind")
    {
        new Prop(Scenery.Heaven),
        new SceneObject("Wind", at: (40, -330)) { new Sway(3, 2.6f), new Prop(wind) }, new Prop(chariot, at: (-60, -220), scale: 1.7f),
        new Person(Cast.Elijah, at: (-80, -150), scale: 1.1f, Gesture.Welcome),
        new SceneObject("Horse", at: (230, -230), scale: 1.5f) { new AnimalView(Animals.HorseOfFire) },
    };

    /// <summary>It winds around chariot and horse, and carries leaves along.</summary>
    static readonly Picture wind = Pen.Draw(pen =>
    {
        for (int ring = 0; ring < 6; ring++)
        {
            // Each ring reaches 66 further to both sides and 84 higher than the last, shifted by
            // 12 to left and right in turn: ring 0 has half 130, y -20, x -12; ring 5 has half
            // 460, y -440, x 12.
            float half = 130 + ring * 66, y = -20 - ring * 84, x = ring % 2 * 24 - 12;
            // The wide stroke has to come first: the narrow one on the same curve then leaves a
            // rim of 8 on either side.
            foreach (var (wide, colour) in new[] { (38f, Mix(Sky, Denim, 0.3f)), (22f, Mix(Milk, Sky, 0.25f)) })
                pen.Stroke(Shape.Curve(x - half, y - 22, x - half * 0.7f, y + 14, x, y + 30, x + half * 0.7f, y + 12, x + half, y - 26, x + half * 0.55f, y - 52), colour, wide);
        }
        foreach (var (x, y, turn) in new[] { (-330f, -300f, 20f), (350f, -250f, -40f), (-240f, -140f, 70f), (260f, -90f, 10f), (-420f, -420f, -20f) })
            pen.At(x, y, 1, () => pen.Fill(Shape.Blob(-20, 0, 0, -11, 22, 0, 0, 11), Olive, 4), turn);
    }), chariot = Pen.Draw(Things.Chariot);
}
