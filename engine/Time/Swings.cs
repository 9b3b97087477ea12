namespace Engine;

/// <summary>
/// Short swings around a rest: a thing that was hit, a wrong answer, a card that is read aloud. A second one of a kind
/// first ends the one before, else quick taps would make things grow or wander for good.
/// </summary>
public static class Swings
{
    /// <summary>Swells the object and lets it swing back to its own size.</summary>
    public static Tween PunchScale(this SceneObject it, Vector2 strength, float seconds, int vibrato = 10, float elasticity = 1) =>
        it.Swing("scale", seconds, () => it.Scale, (rest, t) => it.Scale = rest + strength * Punch(t, seconds, vibrato, elasticity));

    public static Tween PunchPosition(this SceneObject it, Vector2 strength, float seconds, int vibrato = 10, float elasticity = 1) =>
        it.Swing("place", seconds, () => it.Position, (rest, t) => it.Position = rest + strength * Punch(t, seconds, vibrato, elasticity));

    public static Tween PunchAngle(this SceneObject it, float degrees, float seconds, int vibrato = 10, float elasticity = 1) =>
        it.Swing("angle", seconds, () => it.Angle, (rest, t) => it.Angle = rest + degrees * Punch(t, seconds, vibrato, elasticity));

    /// <summary>On the spot, as high as its parent counts: a button of the interface hops the same in every world.</summary>
    public static Tween Hop(this SceneObject it, float height, float seconds) =>
        it.Swing("place", seconds, () => it.Position, (rest, t) => it.Position = rest + new Vector2(0, 4 * height * t * (1 - t)));

    /// <summary>Trembles in all directions, less and less. More than four times in a second would make the eye see a large thing flash.</summary>
    public static Tween ShakePosition(this SceneObject it, float strength, float seconds, int vibrato = 4) =>
        it.Swing("place", seconds, () => it.Position, (rest, t) => it.Position = rest + strength * (1 - t) * Tremble(t * seconds * vibrato));

    public static Tween ShakeAngle(this SceneObject it, float degrees, float seconds, int vibrato = 4) =>
        it.Swing("angle", seconds, () => it.Angle, (rest, t) => it.Angle = rest + degrees * (1 - t) * Tremble(t * seconds * vibrato).X);

    /// <summary>It, or what it stands on, swings on the spot and isn't on its way.</summary>
    public static bool IsSwinging(this SceneObject it)
    {
        for (SceneObject? on = it; on is not null; on = on.Parent)
            foreach (Tween tween in World.Current.Tweens.Of(on))
                if (tween.Swings == "place") return true;
        return false;
    }

    static Tween Swing<T>(this SceneObject it, string kind, float seconds, Func<T> get, Action<T, float> set)
    {
        foreach (Tween swing in World.Current.Tweens.Of(it))
            if (swing.Swings == kind) swing.Finish();
        return new Tween(it, seconds, Ease.Linear, () =>
        {
            T rest = get();
            return t => set(rest, t);
        })
        { Swings = kind };
    }

    /// <summary>A fading swing; without elasticity it never passes the rest on the way back.</summary>
    static float Punch(float t, float seconds, int vibrato, float elasticity)
    {
        if (t >= 1) return 0;
        float halves = MathF.Max(1, MathF.Round(vibrato * seconds));
        float swing = MathF.Sin(t * halves * MathF.PI) * (1 - t);
        return swing < 0 ? swing * elasticity : swing;
    }

    /// <summary>Looks like chance and uses none up: mere looks must not change the game.</summary>
    static Vector2 Tremble(float swings) => new(MathF.Sin(swings * MathF.Tau), MathF.Sin(swings * 1.37f * MathF.Tau));
}
