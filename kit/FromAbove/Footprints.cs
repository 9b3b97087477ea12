namespace Kelmo.Games.Generics;

/// <summary>
/// Beside a <see cref="Stroll"/>: where somebody has been, his prints stay, so that nobody searches the same corner twice.
/// <code>new SceneObject("Shepherd", at) { new Stroll(() => cross.Way), new Footprints(Footprints.Sandal) }</code>
/// </summary>
/// <param name="step">Drawn for a step upwards, in the art kit's units.</param>
public sealed class Footprints(Picture step) : Component
{
    /// <summary>A sole and its heel.</summary>
    public static readonly Picture Sandal = Pen.Draw(pen => pen.Mark(Shape.Oval(0, -4, 5.5f, 7).Plus(Shape.Oval(0, 6, 4, 4)), Pal.Clear(Chestnut, 0.45f)));

    const float Every = 0.5f, Aside = 0.09f;

    /// <summary>A place that is crossed again and again doesn't become a puddle of prints.</summary>
    const int Most = 2;

    readonly Tracks tracks = new(step);
    readonly Dictionary<(int, int), int> places = [];
    Vector2 last;
    bool isLeft;

    /// <summary>Wipes all prints away: he comes into another land at the same place of the world.</summary>
    public void Clear()
    {
        tracks.Clear();
        places.Clear();
        last = Object.WorldPosition;
    }

    protected override void OnFirstFrame()
    {
        last = Object.WorldPosition;
        Object.Scene!.Add(new SceneObject("Footprints", scale: Field.Pixel, order: Field.Flat - 1) { tracks });
    }

    protected override void OnAfterFrame()
    {
        Vector2 here = Object.WorldPosition, way = here - last;
        if (way.Length() < Every) return;
        bool isCarried = way.Length() > 2 * Every;                    // through a door, not on foot
        last = here;
        (int, int) place = Ways.PlaceOf(here);
        if (isCarried || places.GetValueOrDefault(place) >= Most) return;
        places[place] = places.GetValueOrDefault(place) + 1;
        isLeft = !isLeft;
        Vector2 to = Vector2.Normalize(way), across = new(to.Y, -to.X);
        tracks.Add((here + across * (isLeft ? -Aside : Aside)) / Field.Pixel, MathF.Abs(way.X) > MathF.Abs(way.Y));
    }

    /// <summary>All prints as one thing of the scene.</summary>
    sealed class Tracks(Picture up) : Visual
    {
        readonly Picture aside = new(canvas =>
        {
            canvas.RotateDegrees(90);
            up.Draw(canvas);
        });

        readonly List<(Vector2 At, bool IsAside)> prints = [];

        public override IEnumerable<Picture> Pictures => [up, aside];

        public override SkiaSharp.SKRect Bounds => prints.Count == 0 ? default
            : SkiaSharp.SKRect.Inflate(new(prints.Min(it => it.At.X), -prints.Max(it => it.At.Y), prints.Max(it => it.At.X), -prints.Min(it => it.At.Y)), 40, 40);

        public void Add(Vector2 at, bool isAside) => prints.Add((at, isAside));

        public void Clear() => prints.Clear();

        public override void Draw(Painter painter)
        {
            Area seen = Camera.Area;
            foreach (var (at, isAside) in prints)
                if (seen.Contains(at * Field.Pixel)) painter.Draw(isAside ? aside : up, Object, RestScale, shift: at);
        }
    }
}
