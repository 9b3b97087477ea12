/*
 * Plays a throw as a small looped scene inside the tutorial window: a GuidedHand runs Show, which
 * moves and swaps the same few props and needs no level or controller.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>Shows what to do, again and again: a ring comes to a jar and shines, a hand presses, a stone flies.</summary>
sealed class Lesson : SceneObject
{
    readonly SceneObject ring = new Prop(JarScenery.LeftRing), shine = new Prop(JarScenery.LeftRingShining),
        jar = new Prop(Pictures.Jar, at: (110, 26)), stone = new Prop(Pictures.Stone, scale: 1.4f), button = LevelCard.Button(Coral, -270);

    public Lesson() : base("Lesson") => Add([TutorialPage.Window(LevelCard.Land(Pictures.Pasture, 0), LevelCard.Wall(), jar, ring, shine, button, stone), new GuidedHand(Show)]);

    /// <summary>
    /// Starts by putting back what the round before has moved or hidden; without this the jar,
    /// hidden at the end, would be missing in the next round.
    /// </summary>
    IEnumerator<Wait> Show(GuidedHand hand)
    {
        (ring.Position, shine.Position, stone.Position) = (new(330, 26), jar.Position, button.Position);
        (ring.Active, shine.Active, stone.Active, jar.Active) = (true, false, false, true);
        yield return ring.SlideTo(jar.Position, 1.4f, Ease.Linear);
        (ring.Active, shine.Active) = (false, true);
        yield return hand.Tap(button);
        stone.Active = true;
        // Flies to the WorldPosition of the jar, while the ring uses its local Position.
        yield return stone.JumpTo(jar.WorldPosition, 75, 0.4f);
        (shine.Active, stone.Active, jar.Active) = (false, false, false);
    }
}
