/*
 * Builds the two moving pictures that explain the game: Jump shows Kiro clearing the hole again
 * and again beside the button and the hand, and Feed shows the bread he catches leading to three
 * people who eat. Both stand on the same sky, inside a window of the tutorial page.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The pictures of the two pages: jump over the hole; bread for the hungry.</summary>
static class Explanations
{
    const float Foot = -92;

    static readonly Picture sky = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -136, 780, 272, 0), -130, 130, Mix(Apricot, Rose, 0.35f), Mix(Sun, Milk, 0.45f)));

    public static SceneObject Jump() => TutorialPage.Window(
    [
        new Prop(sky),
        .. Enumerable.Range(-5, 11).Select(i => new Prop(i == 0 ? Pictures.Hole : Pictures.Ground, at: (i * Track.TileWidth - 70, Foot))),
        new Prop(Pictures.CrackedLid, at: (-70, Foot)),
        new Person(Cast.Kiro, at: (-220, Foot), scale: 0.95f, Gesture.Jump, facesLeft: false) { new Animator("over") { { "over", new Motion(2.2f, Over).Again() } } },
        new Prop(RoundButton.Look(Icon.Jump, Denim, radius: 60), at: (270, 20)),
        new SceneObject("Hand") { new PointingHand(new Vector2(270, 10)) },
    ]);

    public static SceneObject Feed() => TutorialPage.Window(
        new Prop(sky),
        new Person(Cast.Kiro, at: (-262, -84), scale: 0.95f, Gesture.Jump, facesLeft: false),
        new Prop(Pictures.Halo, at: (-170, 40), scale: 0.8f), new Prop(Pictures.Bread, at: (-170, 40), scale: 0.8f) { new Sway(7, 1.1f) },
        TutorialPage.LeadsTo((-48, 0), 0.8f),
        Eater(Cast.Crowd[1], 60), Eater(Cast.Children[0], 180), Eater(Cast.Crowd[2], 300));

    static Person Eater(Figure who, float x) => new(HillRow.Fed(who), at: (x, -108), scale: 1.15f, HillRow.Eat);

    /// <summary>Runs up, over it, and again.</summary>
    static void Over(SceneObject kiro, float t)
    {
        // He is in the air from t = 0.25 to 0.75. At 0.5, air is 0.5 and the curve reaches its
        // full 62, which puts him at (-70, -30), right over the hole at -70; a hole moved
        // elsewhere needs other numbers here.
        float air = Math.Clamp((t - 0.25f) / 0.5f, 0, 1);
        kiro.Position = new Vector2(-250 + 360 * t, Foot + 62 * 4 * air * (1 - air));
    }
}
