namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>The man on his mat, which hangs on four ropes from a long one. He lies at 0.</summary>
public sealed class MatView : SceneObject
{
    /// <summary>His arms fly up.</summary>
    public static readonly Gesture Startled = Gesture.Sit with { Mood = Mood.Surprised, PoseAt = (t, _) => Pose.Sit with { Left = new(-62, -124 - 5 * MathF.Sin(t * 4 * MathF.Tau)), Right = new(62, -124 + 5 * MathF.Sin(t * 4 * MathF.Tau)) } };

    /// <summary>He can't walk: he lies there and looks forward to what comes.</summary>
    public static readonly Gesture Lying = Gesture.Lie with { Mood = Mood.Happy };

    public MatView(Place at = default, float scale = 1, Gesture? gesture = null, bool hangs = true) : base("Mat on its ropes", at, scale)
    {
        Man = new Person(Cast.Paralytic, at: (0, 2), scale: 1.02f, gesture ?? Lying, also: [Startled], facesLeft: false);
        if (hangs) Add(new Prop(Pictures.LongRope, at: (0, Pictures.Knot)));
        Add([new Prop(Pictures.BackRopes), new Prop(Pictures.Mat), Man, new Prop(Pictures.FrontRopes)]);
    }

    public Person Man { get; }
}
