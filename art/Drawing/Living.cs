using System.Collections.Concurrent;

namespace Art;

/// <summary>
/// Whatever lives and is drawn as one picture: an animal, a rider, two people arm in arm. <see cref="View"/> stands and
/// blinks, <see cref="Moving"/> moves on the spot; a <see cref="LivingView"/> does either, as its object goes or rests.
/// </summary>
public abstract record Living
{
    const int Frames = 8;
    internal const float BlinkEvery = 3.4f, BlinkSeconds = 0.12f;

    static readonly ConcurrentDictionary<(Living, Moment), Picture> drawn = new();

    public float Size { get; init; } = 1;

    public Picture Standing => PictureAt(default);

    public Picture Blinking => PictureAt(new Moment(Blink: true));

    /// <summary>One whole movement, such as two steps or a beat of the wings.</summary>
    public IEnumerable<Picture> Movement => Enumerable.Range(0, Frames).Select(frame => PictureAt(new Moment(frame / (float)Frames, Moves: true)));

    public Flipbook View(bool flip = false) =>
        RestSeconds > 0 ? Moving(flip, RestSeconds) : new((Standing, BlinkEvery), (Blinking, BlinkSeconds)) { Flip = flip };

    /// <summary>Who does more than blink where he is, chews or breathes, needs so long for one whole movement.</summary>
    internal virtual float RestSeconds => 0;

    /// <summary>How it is on its way to another place: whoever lies or sits gets up for that.</summary>
    internal virtual Living Going => this;

    /// <summary>Walks, flies, swims or hops on the spot.</summary>
    /// <param name="seconds">For one whole movement.</param>
    public Flipbook Moving(bool flip = false, float seconds = 0.8f) =>
        new([.. Movement.Select(picture => (picture, seconds / Frames))]) { Flip = flip };

    public void Draw(Pen pen, Moment at = default) => AtSize(pen, () => DrawBody(pen, at));

    protected abstract void DrawBody(Pen pen, Moment at);

    /// <summary>Something small has a finer outline than something large, but not as fine as its size.</summary>
    void AtSize(Pen pen, Action draw)
    {
        float line = pen.Line;
        pen.Line = line / MathF.Sqrt(Size);
        pen.At(0, 0, Size, draw);
        pen.Line = line;
    }

    Picture PictureAt(Moment moment) => drawn.GetOrAdd((this, moment), key => Pen.Draw(pen => key.Item1.Draw(pen, key.Item2)));
}

/// <summary>A moment of a movement, whose phase runs from 0 to 1. The default one is at rest.</summary>
public readonly record struct Moment(float Phase = 0, bool Moves = false, bool Blink = false)
{
    /// <summary>To and fro.</summary>
    public float Swing(float reach, float later = 0) => Moves ? reach * MathF.Sin((Phase + later) * MathF.Tau) : 0;

    /// <summary>Up from the ground in one half of the movement; upwards is negative.</summary>
    public float Lift(float height, float later = 0) => Moves ? -height * MathF.Max(0, MathF.Cos((Phase + later) * MathF.Tau)) : 0;
}
