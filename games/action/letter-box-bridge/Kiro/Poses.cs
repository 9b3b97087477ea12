namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Kiro runs and stands, with a box on his head or without one.</summary>
static class Poses
{
    static readonly Gesture
        hold = Gesture.Idle with { PoseAt = (t, own) => Lift(Gesture.Idle.PoseAt(t, own)) },
        carry = Gesture.Run with { PoseAt = (t, own) => Lift(Gesture.Run.PoseAt(t, own)) with { Lean = 0 } };

    public static Gesture[] All => [Gesture.Idle, Gesture.Run, hold, carry];

    public static Gesture Of(bool walks, bool carries) => walks ? carries ? carry : Gesture.Run : carries ? hold : Gesture.Idle;

    static Pose Lift(Pose pose) => pose with { Left = new(-52, -150), Right = new(52, -150) };
}
