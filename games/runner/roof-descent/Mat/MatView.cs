namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>The man on his mat, which hangs on four ropes from a long one. He sits at 0, with a blanket over his legs.</summary>
public sealed class MatView : SceneObject
{
    /// <summary>His arms fly up.</summary>
    public static readonly Gesture Startled = Gesture.Sit with { Mood = Mood.Surprised, PoseAt = (t, _) => Flail(5 * MathF.Sin(t * 4 * MathF.Tau)) };

    /// <summary>He can't walk: he holds on to the ropes and looks forward to what comes.</summary>
    public static readonly Gesture Waiting = Gesture.Sit with
    {
        Mood = Mood.Happy,
        PoseAt = (t, _) => Pose.Sit with { Left = new(-66, -70), Right = new(66, -70) },
    };

    public MatView(Place at = default, float scale = 1, Gesture? gesture = null, bool hangs = true) : base("Mat on its ropes", at, scale)
    {
        Man = new Person(Cast.Paralytic, at: (0, 2), scale: 1.1f, gesture ?? Waiting, also: [Startled], facesLeft: false);
        if (hangs) Add(new Prop(Pictures.LongRope, at: (0, Pictures.Knot)));
        Add([new Prop(Pictures.BackRopes), new Prop(Pictures.Mat), Man, new Prop(Pictures.Blanket), new Prop(Pictures.FrontRopes)]);
    }

    public Person Man { get; }

    static Pose Flail(float up) => Pose.Sit with { Left = new(-62, -124 - up), Right = new(62, -124 + up) };
}
