namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>What the explanation shows: where he wants to go, how one steers past something, and how one waits until something has flown by.</summary>
static class Lesson
{
    const float Size = 0.54f, Seconds = 4.6f;

    /// <summary>From when to when the finger holds the arrow: parts of the whole.</summary>
    const float Press = 0.2f, Release = 0.55f;

    /// <summary>Down there is Jesus.</summary>
    public static SceneObject Goal() => TutorialPage.Window(
        new Prop(Rooms.Ground, at: (0, 110), scale: 0.62f),
        new MatView(at: (-190, -30), Size), new SceneObject("Down", at: (-20, -84)) { new PointingArrow(-60) },
        new Person(Cast.Jesus, at: (130, -112), scale: 0.95f, Gesture.Welcome),
        new SceneObject("Listeners", at: (300, -112), scale: 0.6f) { new CrowdView(new Crowd(Seating.Slope, 3, First: 5)) });

    public static SceneObject Steer()
    {
        var bag = new SceneObject("Bag", at: (-90, 140), scale: 0.62f) { new Sway(38, 2.3f), new SceneObject("Rope") { new Image(Pictures.BagRope(170)) }, new Prop(Pictures.SandBag, at: (0, -170)), Hurts(-78, -236) };
        bag.Child("Rope")!.Angle = 90;
        return Page("Loom", bag, Icon.Right, t => new Vector2(-70 + 210 * Ease.InOutSine(Part(t, Press + 0.03f, Release)), 30 - 120 * t));
    }

    public static SceneObject Hold()
    {
        var bird = new SceneObject("Bird", at: (-430, -122), scale: 0.8f) { Pictures.AngryBird.Moving(), Hurts(-112, 62) };
        bird.Add(new Animator("flies") { { "flies", new Motion(Seconds, (it, t) => it.X = -430 + 900 * Part(t, 0.18f, 0.62f)).Again() } });
        return Page("Dovecot", bird, Icon.Up, t => new Vector2(0, 76 - 36 * Part(t, 0, Press) + 4 * Part(t, Press, Release) - 120 * Part(t, Release, 1)));
    }

    static SceneObject Page(string room, SceneObject danger, Icon icon, Func<float, Vector2> way)
    {
        var sinks = new Animator("sinks") { { "sinks", new Motion(Seconds, (it, t) => it.Position = way(t)).Again() } };
        var button = new Vector2(310, -50);
        return TutorialPage.Window(
            new Prop(Rooms.Of(room), scale: 0.62f), danger,
            new SceneObject("Mat") { sinks, new MatView(scale: Size) },
            new Prop(RoundButton.Look(icon, Denim, radius: 54), at: button),
            new SceneObject("Hand") { new PointingHand(button + new Vector2(0, 4)) { PressesWhile = () => sinks.Progress is > Press and < Release } });
    }

    /// <summary>Whoever touches this loses a heart.</summary>
    static Prop Hurts(float x, float y) => new(Ui.LostHeart, at: (x, y), scale: 1.4f);

    /// <summary>0 before, 1 after, and evenly between.</summary>
    static float Part(float t, float from, float to) => Math.Clamp((t - from) / (to - from), 0, 1);
}
