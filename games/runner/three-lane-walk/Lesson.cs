/*
 * Builds a small window onto the road of a level, where two endless motions of the same three
 * seconds run side by side: Come brings the thing along the middle lane, and StepAside takes Kiro
 * out of it. Neither looks at the other; only the equal length and Step make him leave in time.
 */
namespace Kelmo.Games.CuraDeNaama1;

/// <summary>A look at the road in the explanation of each level: a thing comes, a finger presses an arrow, and Kiro steps aside.</summary>
static class Lesson
{
    const float Size = 0.6f, Seconds = 3, Step = 0.45f;

    public static SceneObject Of(int level)
    {
        (Picture land, Picture thing) = level switch
        {
            0 => (Lands.Avenue, Pictures.Rock),
            1 => (Lands.Orchards, Pictures.Cart),
            _ => (Lands.Pass, Pictures.Thorns),
        };
        return TutorialPage.Window(
            new SceneObject("Road", at: (0, 30), scale: Size)
            {
                new Prop(land), StoryPictures.Roadside(level),
                new SceneObject("Thing") { new Animator("comes") { { "comes", new Motion(Seconds, Come).Again() } }, new Prop(thing) },
                new SceneObject("Kiro", at: Road.At(Road.Middle, Road.Kiro), scale: 1.5f)
                {
                    new Animator("steps") { { "steps", new Motion(Seconds, StepAside).Again() } },
                    new FigureView(Cast.Kiro, Gesture.WalkUp),
                },
            },
            new Prop(RoundButton.Look(Icon.Left, Denim, radius: 50), at: (-310, -66)),
            new Prop(RoundButton.Look(Icon.Right, Denim, radius: 50), at: (310, -66)),
            new SceneObject("Hand") { new PointingHand(new Vector2(310, -70)) });
    }

    static void Come(SceneObject thing, float t)
    {
        // It goes on to 1.1, past Kiro, so that it is seen to miss him.
        float near = Road.Between(Road.Far, 1.1f, t);
        thing.Position = Road.At(Road.Middle, near);
        thing.Scale = new Vector2(near);
        thing.Order = near > Road.Kiro ? 1 : 0;                       // in front of Kiro, once it is past him
    }

    /// <summary>
    /// From t 0.45 to 0.55, so from 1.35 to 1.65 seconds, he slides one lane to the right, and
    /// stays there until the round begins again.
    /// </summary>
    static void StepAside(SceneObject kiro, float t) => kiro.X = Road.LaneWidth * Road.Kiro * Ease.InOutSine(Math.Clamp((t - Step) * 10, 0, 1));
}
