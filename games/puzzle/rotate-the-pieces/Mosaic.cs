using SkiaSharp;

namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>A picture of large painted tiles, and who gets up from it. Every square has something that shows where its top is.</summary>
sealed class Mosaic
{
    /// <summary>One of its squares.</summary>
    public const float Side = 230;

    readonly Vector2 at;
    readonly Lazy<Picture[]> steps;

    /// <param name="ground">All but the hero, around the middle, with y downwards.</param>
    /// <param name="hero">At rest, and then on the way.</param>
    /// <param name="at">The hero's middle, with y upwards.</param>
    /// <param name="near">The hero at rest from close by, in place of the first picture.</param>
    Mosaic(int columns, int rows, Action<Pen> ground, Func<IEnumerable<Picture>> hero, float size, Vector2 at, Vector2 leaves, Picture? near = null)
    {
        (Columns, Rows, this.at, Leaves) = (columns, rows, at, leaves);
        var frame = SKRect.Create(-columns * Side / 2, -rows * Side / 2, columns * Side, rows * Side);
        var large = new Lazy<Picture[]>(() => Enlarge([.. hero()], size));
        Empty = Pen.Draw(ground, frame);
        Whole = Pen.Draw(pen =>
        {
            Empty.Draw(pen.Canvas);
            pen.At(at.X, -at.Y, 1, () => (near ?? large.Value[0]).Draw(pen.Canvas));
        }, frame);
        steps = new(() => near is null ? large.Value : [near, .. large.Value.Skip(1)]);
    }

    public int Columns { get; }

    public int Rows { get; }

    /// <summary>With its hero.</summary>
    public Picture Whole { get; }

    /// <summary>When its hero has gone.</summary>
    public Picture Empty { get; }

    /// <summary>Where the hero goes, seen from the middle.</summary>
    public Vector2 Leaves { get; }

    /// <summary>The hero alone: the first picture lies there, the others go.</summary>
    public SceneObject Hero()
    {
        Picture[] all = steps.Value;
        SceneObject lies = new("Lies") { new Image(all[0]) }, goes = new("Goes") { new Flipbook(10, all[Math.Min(1, all.Length - 1)..]) };
        return new("Hero", at) { new Animator { { "Lies", lies }, { "Goes", goes } } };
    }

    /// <summary>The cat looks out, with its paws on the frame.</summary>
    static readonly Picture Face = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Fill(Shape.Blob(-150, 260, -140, 120, 0, 60, 140, 120, 150, 260), Animals.Cat.Fur, 10);
        pen.Line = 2;
        pen.At(0, 50, 4.5f, () => Animals.Cat.DrawHead(pen));
        pen.Line = 6;
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 128, 206, 52, 36), Milk, 8);
    }, SKRect.Create(-Side, -Side, 2 * Side, 2 * Side));

    public static readonly IReadOnlyList<Mosaic> All =
    [
        new(2, 2, pen =>
        {
            Backdrop(pen, Mix(Lake, Sky, 0.35f), Mix(Sky, Milk, 0.45f));
            pen.Mark(Shape.Oval(0, 250, 420, 130), Mix(Meadow, Olive, 0.3f));
            pen.At(-10, 190, 1.5f, () => Animals.Mouse.Draw(pen));       // behind the cat, until it goes
        }, () => Animals.Cat.Movement.Prepend(Animals.Cat.Standing), size: 350, at: default, leaves: new(800, -40), near: Face),
        new(3, 2, pen =>
        {
            Backdrop(pen, Mix(Sky, Lake, 0.1f), Mix(Rose, Sun, 0.3f));
            pen.Mark(Shape.Blob(-400, 10, -240, -14, -80, 12, 80, -12, 240, 14, 400, -8, 400, 260, -400, 260), Mix(Denim, Lake, 0.4f));
            pen.At(-238, -130, 0.95f, () => Things.SunWithRays(pen));
            pen.At(232, -96, 1, () => Animals.Seagull.Draw(pen));
            pen.At(-228, 124, 1.15f, () => Animals.OrangeFish.Draw(pen));
            pen.At(6, 206, 0.85f, () => Animals.Octopus.Draw(pen));
            pen.At(236, 186, 1.15f, () => Animals.Crab.Draw(pen));
        }, () => Animals.Dolphin.Movement.Prepend(Animals.Dolphin.Standing), size: 520, at: new(-4, 10), leaves: new(1000, -60)),
        new(3, 2, pen =>
        {
            Backdrop(pen, Mix(Denim, Night, 0.35f), Mix(Lilac, Rose, 0.4f));
            pen.Fill(Shape.Tube(Shape.Curve(-380, 120, -120, 152, 120, 140, 380, 96), 30), Mix(Clay, Apricot, 0.25f), 6);
            pen.At(-240, -118, 1.25f, () => Things.Moon(pen));
            pen.At(236, -120, 1.2f, () => Things.Star(pen));
            pen.At(-240, 112, 1.1f, () => Animals.Raven.Draw(pen));
            pen.At(240, 96, 1.35f, () => Animals.Snail.Draw(pen));
        }, () => Animals.Owl.Movement.Prepend(Animals.Owl.Standing), size: 410, at: new(0, 4), leaves: new(700, 620)),
        new(4, 2, pen =>
        {
            Backdrop(pen, Mix(Coral, Rose, 0.3f), Mix(Sun, Milk, 0.4f));
            pen.Mark(Shape.Blob(-500, 96, -340, 74, -160, 98, 20, 76, 200, 98, 360, 74, 500, 92, 500, 260, -500, 260), Mix(Lake, Denim, 0.35f));
            pen.At(-346, -110, 1.05f, () => Things.SunWithRays(pen));
            pen.At(350, -86, 1.1f, () => Animals.Seagull.Draw(pen));
            pen.At(-346, 152, 1.05f, () => Animals.RedFish.Draw(pen));
            pen.At(350, 150, 1.15f, () => Animals.Whale.Draw(pen));
        }, () => [Pen.Draw(Things.Ship)], size: 380, at: new(0, 4), leaves: new(1200, 30)),
    ];

    static void Backdrop(Pen pen, SKColor top, SKColor bottom) => pen.Gradient(Shape.Box(-500, -300, 1000, 600, 0), -Side, Side, top, bottom);

    /// <summary>All by the same measure, around the middle of the first, and with the same room: so the stones lie still while it goes.</summary>
    static Picture[] Enlarge(Picture[] pictures, float size)
    {
        const float More = 0.7f;                                      // for legs, fins and wings
        SKRect first = pictures[0].Bounds;
        float scale = size / MathF.Max(first.Width, first.Height);
        var room = SKRect.Create(-More * size, -More * size, 2 * More * size, 2 * More * size);
        return [.. pictures.Select(picture => Pen.Draw(pen => pen.At(-first.MidX * scale, -first.MidY * scale, scale, () => picture.Draw(pen.Canvas)), room))];
    }
}
