namespace Kelmo.Games.CuraDeNaama1;

/// <summary>A look at the road in the explanation of each level: a thing comes, a finger presses an arrow, and Kiro steps aside.</summary>
static class Lesson
{
    const float Size = 0.6f, Seconds = 4;

    /// <summary>When the finger presses, Kiro steps, and the thing is passed: parts of the whole.</summary>
    const float Press = 0.42f, Step = 0.46f, Release = 0.54f, Passed = 0.78f;

    /// <summary>As much as the page's window shows.</summary>
    static readonly IReadOnlyList<Picture> lands =
        [.. Enumerable.Range(0, 3).Select(level => StoryPictures.Scenery(level, seen: new SkiaSharp.SKRect(-640, -170, 640, 270)))];

    public static SceneObject Land(int level) => new Prop(lands[level], at: (0, 30), scale: Size);

    public static SceneObject Of(int level)
    {
        Picture thing = level switch { 0 => Pictures.Ox, 1 => Pictures.Donkey, _ => Pictures.Camel };
        var kiro = new Animator("steps") { { "steps", new Motion(Seconds, StepAside).Again() } };
        return TutorialPage.Window(
            new SceneObject("Road", at: (0, 30), scale: Size)
            {
                new Prop(lands[level]),
                new SceneObject("Thing") { new Animator("comes") { { "comes", new Motion(Seconds, Come).Again() } }, new Prop(thing) },
                new SceneObject("Kiro", at: Road.At(Road.Middle, Road.Kiro), scale: 1.5f)
                {
                    kiro, new FigureView(Cast.Kiro, Gesture.WalkUp),
                    new SceneObject("Tick", at: (0, 205)) { new Animator("comes") { { "comes", new Motion(Seconds, Praise).Again() } }, new Image(Ui.Right) },
                },
            },
            new Prop(RoundButton.Look(Icon.Left, Denim, radius: 50), at: (-306, -40)),
            new Prop(RoundButton.Look(Icon.Right, Denim, radius: 50), at: (306, -40)),
            new SceneObject("Hand") { new PointingHand(new Vector2(306, -34)) { PressesWhile = () => kiro.Progress is > Press and < Release } });
    }

    static void Come(SceneObject thing, float t)
    {
        float near = Road.Between(Road.Far, 1.3f, MathF.Min(1, t / 0.9f));
        thing.Position = Road.At(Road.Middle, near);
        thing.Scale = new Vector2(near);
        thing.Order = near > Road.Kiro ? 1 : 0;                       // in front of Kiro, once it is past him
    }

    static void Praise(SceneObject tick, float t) => tick.Scale = new Vector2(1.7f * Ease.OutBack(Math.Clamp((t - Passed) * 12, 0, 1)));

    static void StepAside(SceneObject kiro, float t) => kiro.X = Road.LaneWidth * Road.Kiro * Ease.InOutSine(Math.Clamp((t - Step) * 14, 0, 1));
}
