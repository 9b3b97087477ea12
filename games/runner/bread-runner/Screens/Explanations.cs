/*
 * Builds the pictures that the two explanation pages show before a run. Jump sets Kiro beside a
 * hole and lets Over carry him across it again and again; Feed is a still row of eaters below Kiro
 * and a swaying loaf. Both share the one sky picture, but each call makes new scene objects.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The pictures of the two pages: jump over the hole; bread for the hungry.</summary>
static class Explanations
{
    const float Foot = -34, Hole = 0, Near = 1.7f;

    static readonly Picture sky = Pen.Draw(pen => pen.Gradient(Shape.Box(-200, -210, 400, 420, 0), -200, 200, Sky, Mix(Sun, Milk, 0.6f)));

    /// <summary>As in the run, with the large button below him.</summary>
    public static SceneObject Jump() => TutorialPage.Window(
    [
        new Prop(sky),
        new SceneObject("Ground", at: (Hole, Foot + 26), scale: Near)
        {
            Enumerable.Range(-2, 5).Select(i => new Prop(i == 0 ? Pictures.Hole : Pictures.Ground, at: (i * Track.TileWidth, 0))),
            new Prop(Pictures.CrackedLid),
        },
        new Person(Cast.Kiro, at: (-160, Foot), scale: 1, Gesture.Jump, facesLeft: false)
        {
            new Animator("over") { { "over", new Motion(2.2f, Over).Again() } },
        },
        new Prop(RoundButton.Look(Icon.Jump, Denim, radius: 66), at: (0, -128)),
        new SceneObject("Hand") { new PointingHand(new Vector2(0, -138)) },
    ]);

    public static SceneObject Feed() => TutorialPage.Window(
        new Prop(sky),
        new Person(Cast.Kiro, at: (-110, 36), scale: 0.95f, Gesture.Jump, facesLeft: false),
        new Prop(Pictures.Halo, at: (-4, 130)), new Prop(Pictures.Bread, at: (-4, 130)) { new Sway(7, 1.1f) },
        new SceneObject("Leads to", at: (100, 40)) { new PointingArrow() },
        Eater(Cast.Crowd[1], -116), Eater(Cast.Children[0], 4), Eater(Cast.Crowd[2], 120));

    static Person Eater(Figure who, float x) => new(HillRow.Fed(who), at: (x, -186), scale: 1.16f, HillRow.Eat);

    /// <summary>Runs up, over it, and again.</summary>
    static void Over(SceneObject kiro, float t)
    {
        // Held at 0 until t is 0.25 and at 1 from 0.75 on, so he leaves the ground at x -110 and
        // lands at 110.
        float air = Math.Clamp((t - 0.25f) / 0.5f, 0, 1);
        // The product air * (1 - air) is 0.25 at most, so the factor 4 makes 56 the full height:
        // at t 0.5 he is at x 0, over the hole, and at y 22.
        kiro.Position = new Vector2(-220 + 440 * t, Foot + 56 * 4 * air * (1 - air));
    }
}
