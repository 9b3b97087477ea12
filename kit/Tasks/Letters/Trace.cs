namespace Kelmo.Games.Generics;

/// <summary>
/// What a finger runs over, in its order: letters of a word, rings of a figure. It goes on the object that holds the things;
/// they, or a ground behind them, are touchable. The whole way between two frames counts, since a quick finger jumps over a
/// ring and the next one would be wrong. In a pause and under a panel nothing counts.
/// <code>new SceneObject("Rings") { new Trace(rings) { Reach = 36, OnTouched = Light, OnLifted = Judge }, rings }</code>
/// </summary>
public sealed class Trace(IReadOnlyList<SceneObject> things) : Component, IPressable
{
    readonly List<SceneObject> touched = [];
    Pointer? finger;
    Vector2 last;

    /// <summary>So near the finger must come to a thing's middle, in units of the world.</summary>
    public float Reach { get; set; } = 36;

    /// <summary>The line that follows the finger; it stays when the finger is lifted, until <see cref="Reset"/> or the next stroke.</summary>
    public Engine.Line Line { get; } = new(14, Clear(Sun, 0.8f)) { Soft = true };

    /// <summary>Each thing once a stroke.</summary>
    public Action<SceneObject>? OnTouched { get; init; }

    /// <summary>The finger has left the screen; told what it ran over, in its order.</summary>
    public Action<IReadOnlyList<SceneObject>>? OnLifted { get; init; }

    /// <summary>Whether the game is on.</summary>
    public Func<bool> Runs { get; init; } = () => true;

    /// <summary>The stroke is wiped away; only a new touch begins another one.</summary>
    public void Reset()
    {
        finger = null;
        touched.Clear();
        Line.Clear();
    }

    public void OnPress(Pointer pointer)
    {
        if (finger is not null || !IsOn) return;
        Reset();
        finger = pointer;
        last = pointer.Position;
        RunTo(last);
    }

    public void OnRelease(Pointer pointer)
    {
        if (pointer != finger) return;
        if (IsOn) RunTo(pointer.Position);
        if (finger is null) return;                                   // what it touched last has ended the stroke
        finger = null;
        if (IsOn) OnLifted?.Invoke([.. touched]);
        else Reset();
    }

    protected override void OnCreated() => Object.Add(new SceneObject("Trace", order: 1) { Line });

    protected override void OnFrame()
    {
        if (finger is null) return;
        if (IsOn) RunTo(finger.Position);
        else Reset();
    }

    protected override void OnDisabled() => Reset();

    bool IsOn => Time.Scale > 0 && Runs();

    void RunTo(Vector2 here)
    {
        Vector2 from = last, way = here - from;
        last = here;
        if (Line.Points.Count == 0 || way != default) Line.Add(Object.ToOwn(here));
        float Along(SceneObject thing) => way == default ? 0 : Math.Clamp(Vector2.Dot(thing.WorldPosition - from, way) / way.LengthSquared(), 0, 1);
        bool IsMet(SceneObject thing) => thing.IsActive && Vector2.Distance(thing.WorldPosition, from + way * Along(thing)) <= Reach;
        foreach (SceneObject thing in things.Except(touched).Where(IsMet).OrderBy(Along).ToArray())
        {
            touched.Add(thing);
            OnTouched?.Invoke(thing);
            if (finger is null) return;                               // a wrong one has ended the stroke
        }
    }
}
