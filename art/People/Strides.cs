namespace Art;

/// <summary>
/// Lets a person walk up, down, left or right as soon as their object is moved, whoever moves it, as animals do by themselves.
/// <code>var view = new FigureView(Cast.Kiro) { Also = Strides.All }; new SceneObject("Look") { view, new Strides(view) }</code>
/// Whatever else the person is told to do is done until the next step.
/// </summary>
public sealed class Strides(FigureView view) : Component
{
    /// <summary>So much steeper than aside it must go until one sees him from the front or from behind.</summary>
    const float Steep = 1.05f;

    const float StandsAfter = 0.1f, Least = 12, Slowest = 0.7f, Fastest = 2.4f;          // seconds; units a second; times the usual pace

    Vector2 last;
    float still = StandsAfter;

    /// <summary>What the view must be able to show: <c>Also = Strides.All</c></summary>
    public static Gesture[] All => [Gesture.Walk, Gesture.WalkUp, Gesture.WalkDown];

    public bool IsWalking { get; private set; }

    protected override void OnCreated() => last = Object.WorldPosition;

    protected override void OnFrame()
    {
        if (Time.Delta == 0) return;
        Vector2 way = (Object.WorldPosition - last) / MathF.Max(Object.WorldScale, 0.0001f) / Time.Delta, size = Vector2.Abs(way);
        last = Object.WorldPosition;
        still = way.Length() > Least ? 0 : still + Time.Delta;        // what physics moves rests in some frames
        if (still > 0 && still < StandsAfter) return;
        if (still > 0)
        {
            if (IsWalking) view.Do(Gesture.Idle);
            IsWalking = false;
            view.Haste = 1;
            return;
        }
        IsWalking = true;
        if (size.Y > Steep * size.X) view.Do(way.Y > 0 ? Gesture.WalkUp : Gesture.WalkDown);
        else
        {
            view.FacesLeft = way.X < 0;
            view.Do(Gesture.Walk);
        }
        view.Haste = Math.Clamp(way.Length() / Gesture.Walk.Speed, Slowest, Fastest);
    }
}

public static class Walking
{
    /// <summary>
    /// Goes from place to place in the world, also up and down, without a stop between them:
    /// <code>yield return jonah.View.WalkAlong(stones, secondsEach: 0.5f);</code>
    /// </summary>
    /// <param name="view">Shows <see cref="Strides.All"/> too.</param>
    /// <param name="secondsEach">From one place to the next; left out, the steps are as long as the way.</param>
    public static Tween WalkAlong(this FigureView view, IReadOnlyList<Vector2> places, float? secondsEach = null)
    {
        SceneObject it = view.Object;
        if (it.Find<Strides>() is null) it.Add(new Strides(view));
        var way = new Spline([it.WorldPosition, .. places], straight: true);
        float seconds = secondsEach * places.Count ?? way.Length / (Gesture.Walk.Speed * it.WorldScale);
        return it.Animate(seconds, t =>
        {
            int leg = Math.Min((int)(t * places.Count), places.Count - 1);
            it.WorldPosition = secondsEach is null ? way.At(t) : Vector2.Lerp(way[leg].Place, way[leg + 1].Place, t * places.Count - leg);
        }, Ease.Linear);
    }
}
