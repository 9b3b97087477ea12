/*
 * Samson's one stance and the two gestures made from it, a looping hold and a single heave.
 */
namespace Kelmo.Games.SansaoEDalila;

/// <summary>Samson's hands on both pillars.</summary>
static class Pushing
{
    static readonly Pose stand = new(new(-71, -100), new(71, -100)) { Turn = 0 };

    /// <summary>
    /// Heave blends along half a sine wave: nothing at t = 0, full at 0.5, nothing again at 1.
    /// </summary>
    public static readonly Gesture
        Hold = new(1.6f, 6, (t, _) => stand with { Bob = 1.5f * MathF.Sin(t * MathF.Tau) }, Loop: true) { Rests = true, Mood = Mood.Calm },
        Heave = new(0.45f, 6, (t, _) => Pose.Blend(stand, stand with { Left = new(-76, -112), Right = new(76, -112), Bob = -9, Tilt = 5 }, MathF.Sin(t * MathF.PI))) { Mood = Mood.Asleep };
}
