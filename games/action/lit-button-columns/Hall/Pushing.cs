namespace Kelmo.Games.SansaoEDalila;

/// <summary>Samson's hands on both pillars.</summary>
static class Pushing
{
    static readonly Pose stand = new(new(-71, -100), new(71, -100)) { Turn = 0 };
    static readonly Pose heaving = stand with { Left = new(-76, -112), Right = new(76, -112), Bob = -9, Tilt = 5 };

    /// <summary>Few different poses, so that few pictures are drawn.</summary>
    public static readonly Gesture
        Hold = new(1.6f, 4, (t, _) => stand with { Bob = MathF.Round(MathF.Sin(t * MathF.Tau)) }, Loop: true) { Rests = true, Mood = Mood.Calm },
        Heave = new(0.45f, 6, (t, _) => Pose.Blend(stand, heaving, MathF.Round(4 * MathF.Sin(t * MathF.PI)) / 4)) { Mood = Mood.Asleep };
}
