using SkiaSharp;

namespace Engine;

/// <summary>The movements that games use: <c>balloon.MoveTo(goal, 0.75f, Ease.InQuad).Then(Burst)</c>.</summary>
public static class Tweens
{
    /// <summary>
    /// Every tween that begins from now on goes on while the game stands still, as if it said <see cref="Tween.InRealTime"/>. The
    /// next scene that takes the place of this one sets it back.
    /// </summary>
    public static bool AllInRealTime { set => World.Current.Tweens.AllInRealTime = value; }

    /// <summary>To a place in the world.</summary>
    public static Tween MoveTo(this SceneObject it, Vector2 goal, float seconds, Easing? ease = null) =>
        it.Change(() => it.WorldPosition, goal, seconds, ease, Vector2.Lerp, at => it.WorldPosition = at);

    /// <summary>To a place in the world, in an arc that rises so high over the straight way.</summary>
    public static Tween JumpTo(this SceneObject it, Vector2 goal, float height, float seconds, Easing? ease = null) => new(it, seconds, ease, () =>
    {
        Vector2 from = it.WorldPosition;
        return t => it.WorldPosition = Vector2.Lerp(from, goal, t) + new Vector2(0, 4 * height * t * (1 - t));
    });

    /// <summary>To a place within the parent.</summary>
    public static Tween SlideTo(this SceneObject it, Vector2 goal, float seconds, Easing? ease = null) =>
        it.Change(() => it.Position, goal, seconds, ease, Vector2.Lerp, at => it.Position = at);

    public static Tween TurnTo(this SceneObject it, float degrees, float seconds, Easing? ease = null) =>
        it.Change(() => it.Angle, degrees, seconds, ease, float.Lerp, angle => it.Angle = angle);

    public static Tween ScaleTo(this SceneObject it, float scale, float seconds, Easing? ease = null) =>
        it.Change(() => it.Scale, new Vector2(scale), seconds, ease, Vector2.Lerp, size => it.Scale = size);

    public static Tween FadeTo(this SceneObject it, float alpha, float seconds, Easing? ease = null) =>
        it.Change(() => it.Alpha, alpha, seconds, ease, float.Lerp, value => it.Alpha = value);

    public static Tween ScaleTo(this SceneObject it, Vector2 scale, float seconds, Easing? ease = null) =>
        it.Change(() => it.Scale, scale, seconds, ease, Vector2.Lerp, size => it.Scale = size);

    /// <summary>Colours one picture or text of an object; by the colour's alpha it can fade alone.</summary>
    public static Tween TintTo(this Visual it, SKColor colour, float seconds, Easing? ease = null) =>
        it.Object.Change(() => it.Tint, colour, seconds, ease, Between, tint => it.Tint = tint);

    /// <summary>Any number: <c>it.Change(360, 180, 2, h => Camera.HalfHeight = h)</c></summary>
    public static Tween Change(this SceneObject it, float from, float to, float seconds, Action<float> set, Easing? ease = null) =>
        it.Change(() => from, to, seconds, ease, float.Lerp, set);

    /// <summary>Any value of the object, from 0 to 1.</summary>
    public static Tween Animate(this SceneObject it, float seconds, Action<float> set, Easing? ease = null) =>
        new(it, seconds, ease ?? Ease.Linear, () => set);

    /// <summary>Calls something later, unless the object is gone by then or the tween is stopped.</summary>
    public static Tween Later(this SceneObject it, float seconds, Action action) => Call(it, seconds).Then(action);

    /// <summary>Calls something again and again, the first time after <paramref name="first"/> seconds.</summary>
    public static Tween Every(this SceneObject it, float seconds, Action action, float? first = null) =>
        Call(it, seconds).Again().After((first ?? seconds) - seconds).EachTime(action);

    /// <summary>Forgets the calls of an operation that <see cref="Later"/> or <see cref="Every"/> still have to make.</summary>
    public static void CancelCalls(this SceneObject it, Action action)
    {
        foreach (Tween tween in World.Current.Tweens.Of(it))
            if (tween.Calls(action)) tween.Stop();
    }

    /// <summary>Stops its movements where they are, and forgets its calls.</summary>
    public static void StopTweens(this SceneObject it)
    {
        foreach (Tween tween in World.Current.Tweens.Of(it)) tween.Stop();
    }

    /// <summary>Brings its movements to their end at once. Calls still come in their time.</summary>
    public static void FinishTweens(this SceneObject it, bool callBack = true)
    {
        foreach (Tween tween in World.Current.Tweens.Of(it))
            if (!tween.IsCall) tween.Finish(callBack);
    }

    /// <summary>Brings every movement of the program to its end at once. Calls still come in their time.</summary>
    public static void FinishAll(bool callBack = true) => World.Current.Tweens.FinishAll(callBack);

    static Tween Call(SceneObject it, float seconds) => new(it, seconds, Ease.Linear, () => _ => { }) { IsCall = true };

    static Tween Change<T>(this SceneObject it, Func<T> get, T to, float seconds, Easing? ease, Func<T, T, float, T> between, Action<T> set) =>
        new(it, seconds, ease, () =>
        {
            T from = get();
            return t => set(t == 1 ? to : between(from, to, t));
        });

    static SKColor Between(SKColor a, SKColor b, float t)
    {
        byte Part(byte from, byte to) => (byte)Math.Clamp(MathF.Round(float.Lerp(from, to, t)), 0, 255);          // some easings go past the goal
        return new SKColor(Part(a.Red, b.Red), Part(a.Green, b.Green), Part(a.Blue, b.Blue), Part(a.Alpha, b.Alpha));
    }
}
