using System.Collections.Concurrent;

namespace Art;

public enum Temper { Happy, Sly, Angry, Sad, Surprised, Asleep }

/// <summary>
/// An animal of the picture book: <c>Animals.Lion.View()</c> stands and blinks, <c>Animals.Lion.Moving()</c> walks on the
/// spot, <c>Animals.Lion.Head</c> is for cards and icons. One that goes about in a game is an <see cref="AnimalView"/>.
/// It looks to the right, its face to the child; the ground is at 0, and what swims lies around 0. A sheep is 130 high.
/// </summary>
public abstract record Animal
{
    const int Frames = 8;
    internal const float BlinkEvery = 3.4f, BlinkSeconds = 0.12f;

    static readonly ConcurrentDictionary<(Animal, Moment, bool Head), Picture> drawn = new();

    public float Size { get; init; } = 1;

    public Temper Temper { get; init; }

    /// <summary>A flower behind the ear, where him and her look alike otherwise.</summary>
    public bool Flower { get; init; }

    public Picture Standing => PictureAt(default);

    public Picture Blinking => PictureAt(new Moment(Blink: true));

    public Picture Head => drawn.GetOrAdd((this, default, true), key => Pen.Draw(pen => key.Item1.DrawHead(pen)));

    /// <summary>One whole movement, such as two steps or a beat of the wings.</summary>
    public IEnumerable<Picture> Movement => Enumerable.Range(0, Frames).Select(frame => PictureAt(new Moment(frame / (float)Frames, Moves: true)));

    public Flipbook View(bool flip = false) =>
        new((Standing, BlinkEvery), (Blinking, BlinkSeconds)) { Flip = flip };

    /// <summary>Walks, flies, swims or hops on the spot.</summary>
    /// <param name="seconds">For one whole movement.</param>
    public Flipbook Moving(bool flip = false, float seconds = 0.8f) =>
        new([.. Movement.Select(picture => (picture, seconds / Frames))]) { Flip = flip };

    public void Draw(Pen pen, Moment at = default) => AtSize(pen, () => DrawBody(pen, at));

    /// <summary>The head alone, around 0: for cards, icons and peeping out.</summary>
    public void DrawHead(Pen pen, bool blink = false) => DrawFace(pen, new Moment(Blink: blink));

    protected abstract void DrawBody(Pen pen, Moment at);

    /// <summary>What has no head of its own shows itself whole.</summary>
    protected virtual void DrawFace(Pen pen, Moment at) => DrawBody(pen, at);

    /// <summary>A small animal has a finer outline than a large one, but not as fine as its size.</summary>
    void AtSize(Pen pen, Action draw)
    {
        float line = pen.Line;
        pen.Line = line / MathF.Sqrt(Size);
        pen.At(0, 0, Size, draw);
        pen.Line = line;
    }

    Picture PictureAt(Moment moment) => drawn.GetOrAdd((this, moment, false), key => Pen.Draw(pen => key.Item1.Draw(pen, key.Item2)));
}

/// <summary>A moment of an animal's movement, whose phase runs from 0 to 1. The default one is at rest.</summary>
public readonly record struct Moment(float Phase = 0, bool Moves = false, bool Blink = false)
{
    /// <summary>To and fro.</summary>
    public float Swing(float reach, float later = 0) => Moves ? reach * MathF.Sin((Phase + later) * MathF.Tau) : 0;

    /// <summary>Up from the ground in one half of the movement; upwards is negative.</summary>
    public float Lift(float height, float later = 0) => Moves ? -height * MathF.Max(0, MathF.Cos((Phase + later) * MathF.Tau)) : 0;
}
