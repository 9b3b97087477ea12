namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The pictures of the two pages: jump over the hole; bread for the hungry.</summary>
static class Explanations
{
    const float Foot = -84, Hole = -60, Near = 2;

    static readonly Picture sky = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -136, 780, 272, 0), -130, 130, Sky, Mix(Sun, Milk, 0.6f)));

    /// <summary>The ground is twice as large as in the run, and so is the danger.</summary>
    public static SceneObject Jump() => TutorialPage.Window(
    [
        new Prop(sky),
        new SceneObject("Ground", at: (Hole, Foot + 26), scale: Near)
        {
            Enumerable.Range(-3, 8).Select(i => new Prop(i == 0 ? Pictures.Hole : Pictures.Ground, at: (i * Track.TileWidth, 0))),
            new Prop(Pictures.CrackedLid),
        },
        new Person(Cast.Kiro, at: (-220, Foot), scale: 0.95f, Gesture.Jump, facesLeft: false) { new Animator("over") { { "over", new Motion(2.2f, Over).Again() } } },
        new Prop(RoundButton.Look(Icon.Jump, Denim, radius: 66), at: (290, 30)),
        new SceneObject("Hand") { new PointingHand(new Vector2(290, 20)) },
    ]);

    public static SceneObject Feed() => TutorialPage.Window(
        new Prop(sky),
        new Person(Cast.Kiro, at: (-268, -112), scale: 1.15f, Gesture.Jump, facesLeft: false),
        new Prop(Pictures.Halo, at: (-160, 46)), new Prop(Pictures.Bread, at: (-160, 46)) { new Sway(7, 1.1f) },
        TutorialPage.LeadsTo((-30, 0), 0.8f),
        Eater(Cast.Crowd[1], 76), Eater(Cast.Children[0], 196), Eater(Cast.Crowd[2], 312));

    static Person Eater(Figure who, float x) => new(HillRow.Fed(who), at: (x, -112), scale: 1.3f, HillRow.Eat);

    /// <summary>Runs up, over it, and again.</summary>
    static void Over(SceneObject kiro, float t)
    {
        float air = Math.Clamp((t - 0.25f) / 0.5f, 0, 1);
        kiro.Position = new Vector2(-290 + 440 * t, Foot + 66 * 4 * air * (1 - air));
    }
}
