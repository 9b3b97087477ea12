using System.Collections.Concurrent;

namespace Art;

public enum Temper { Happy, Sly, Angry, Sad, Surprised, Asleep }

/// <summary>
/// An animal of the picture book: <c>Animals.Lion.View()</c> stands and blinks, <c>Animals.Lion.Moving()</c> walks on the
/// spot, <c>Animals.Lion.Head</c> is for cards and icons. One that goes about in a game is an <see cref="AnimalView"/>.
/// It looks to the right, its face to the child; the ground is at 0, and what swims lies around 0. A sheep is 130 high.
/// </summary>
public abstract record Animal : Living
{
    static readonly ConcurrentDictionary<Animal, Picture> heads = new();

    public Temper Temper { get; init; }

    /// <summary>A flower behind the ear, where him and her look alike otherwise.</summary>
    public bool Flower { get; init; }

    public Picture Head => heads.GetOrAdd(this, animal => Pen.Draw(pen => animal.DrawHead(pen)));

    /// <summary>The head alone, around 0: for cards, icons and peeping out.</summary>
    public void DrawHead(Pen pen, bool blink = false) => DrawFace(pen, new Moment(Blink: blink));

    /// <summary>Where somebody sits on its back.</summary>
    internal virtual SKPoint SaddleAt(Moment at) => new(-6, Standing.Bounds.Top * 0.72f / Size);

    /// <summary>What a rider holds on to.</summary>
    internal virtual SKPoint NeckAt(Moment at) => SaddleAt(at) + new SKPoint(44, -14);

    /// <summary>What has no head of its own shows itself whole.</summary>
    protected virtual void DrawFace(Pen pen, Moment at) => DrawBody(pen, at);
}
