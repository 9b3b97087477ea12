/*
 * Plays two short demonstrations of the throw, one with a jar and one with Goliath, as scenery for
 * the tutorial cards. Each class keeps its moving props as fields and hands its Show routine to a
 * GuidedHand. Show begins by putting those props back to their starting places and switching them
 * on or off, so it can run again from any state. A motion that is yielded holds the routine until
 * it ends; one that is merely called runs beside the next steps.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>Shows what to do, again and again: a ring comes to a jar and shines, a hand presses, a stone flies.</summary>
sealed class Lesson : SceneObject
{
    readonly SceneObject ring = new Prop(Aim.Round.Ring), shine = new Prop(Aim.Round.GoldenRing),
        jar = new Prop(Pictures.Jar, at: (110, 26)), stone = new Prop(Pictures.Stone, scale: 1.4f), button = LevelCard.Button(Aim.Round, -270);

    public Lesson() : base("Lesson") =>
        Add([TutorialPage.Window(LevelCard.Land(Pictures.Pasture, 0), LevelCard.Wall(), jar, ring, shine, button, stone, new GuidedHand(Show))]);

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        (ring.Position, shine.Position, stone.Position) = (new(330, 26), jar.Position, button.Position);
        (ring.Active, shine.Active, stone.Active, jar.Active) = (true, false, false, true);
        // The ring crosses 220 units, from x = 330 to the jar at 110, and only then does the
        // golden one take its place.
        yield return ring.SlideTo(jar.Position, 1.4f, Ease.Linear);
        (ring.Active, shine.Active) = (false, true);
        yield return hand.Tap(button);
        stone.Active = true;
        // The jump takes a world position, unlike the slide above, which takes the jar's local
        // one.
        yield return stone.JumpTo(jar.WorldPosition, 75, 0.4f);
        (shine.Active, stone.Active, jar.Active) = (false, false, false);
    }
}

/// <summary>Goliath comes nearer while a ring goes to and fro; when he is large it shines, a hand presses, and a stone flies.</summary>
sealed class GiantLesson : SceneObject
{
    const float Ground = -118, Near = 1.02f;

    /// <summary>
    /// 180 above the feet at Ground, for a giant of scale Near; it has to move when either of these
    /// changes.
    /// </summary>
    static readonly Vector2 head = new(20, 62);

    readonly SceneObject giant = new Person(Cast.Goliath, at: (20, Ground), scale: Near),
        david = new Person(Cast.David, at: (-250, Ground), scale: 0.8f, Gesture.SlingThrow),
        ring = new Prop(Aim.Round.Ring, scale: 0.8f), shine = new Prop(Aim.Round.GoldenRing, at: head, scale: 0.8f),
        stone = new Prop(Pictures.Stone, scale: 1.6f), flash = new Prop(Pictures.Flash, at: head), button = LevelCard.Button(Aim.Round, 270);

    public GiantLesson() : base("Lesson") => Add([LevelCard.Land(Pictures.Valley, 90), giant, david, ring, shine, flash, button, stone, new GuidedHand(Show)]);

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        (ring.Active, shine.Active, stone.Active, flash.Active) = (true, false, false, false);
        (giant.Position, giant.Scale, ring.Position, stone.Position) = (new(20, -40), new Vector2(0.35f), new(-150, 0), david.Position + new Vector2(40, 130));
        // Not yielded, so he walks and grows while the ring swings. The three slides last 0.9 +
        // 0.9 + 0.6 = 2.4 seconds, just as long as his way, so the ring meets his head when he has
        // reached full size.
        giant.SlideTo(new Vector2(20, Ground), 2.4f, Ease.Linear);
        giant.ScaleTo(Near, 2.4f, Ease.Linear);
        yield return ring.SlideTo(new Vector2(170, 20), 0.9f, Ease.InOutSine);
        yield return ring.SlideTo(new Vector2(-150, 40), 0.9f, Ease.InOutSine);
        yield return ring.SlideTo(head, 0.6f, Ease.InOutSine);
        (ring.Active, shine.Active) = (false, true);
        yield return hand.Tap(button);
        stone.Active = true;
        yield return stone.JumpTo(shine.WorldPosition, 60, 0.4f);
        (shine.Active, stone.Active, flash.Active) = (false, false, true);
        // Keeps the flash in sight before the routine ends.
        yield return Wait.Seconds(0.8f);
    }
}
