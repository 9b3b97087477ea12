namespace Art;

public static partial class Things
{
    /// <summary>So long is a piece of pipe: a cell of its board.</summary>
    public const float PipeLength = 160;

    const float PipeWidth = 64, PipeWindow = 34;

    static readonly SKColor emptyPipe = Mix(Night, Plum, 0.45f);

    /// <summary>The colours of running water: the broad stream, and the light on it.</summary>
    internal static readonly SKColor Stream = Mix(Sky, Lake, 0.35f), StreamLight = Mix(Sky, Milk, 0.6f);

    /// <summary>
    /// A piece of water pipe around its middle, open at some of its sides. Through the long window in it one sees whether water runs.
    /// One that comes alive on a board is a <see cref="Art.Pipe"/>.
    /// </summary>
    /// <param name="water">From 0, empty, to 1.</param>
    public static void Pipe(Pen pen, Sides open, SKColor colour, float water = 0)
    {
        const float Half = PipeLength / 2;
        SKPath cell = Shape.Box(-Half, -Half, PipeLength, PipeLength, 0), way = PipeWay(open, Sides.None, 1);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(way, PipeWidth).And(cell), colour, 8);
            foreach (Sides side in Each(open)) pen.At(0, 0, 1, () => pen.Fill(Shape.Box(-PipeWidth / 2 - 9, -Half, PipeWidth + 18, 20, 5), Light(colour), 4), Turn(side));
        });
        pen.Mark(Shape.Tube(way, PipeWindow).And(cell), emptyPipe);
        if (water <= 0) return;
        SKPath run = PipeWay(open, Sides.None, water);
        pen.Mark(Shape.Tube(run, PipeWindow).And(cell), Stream);
        pen.Stroke(run, StreamLight, 6, cell);
    }

    /// <summary>The way that water takes through a pipe, as far as it has come.</summary>
    /// <param name="from">Where it comes in; else at the first open side.</param>
    internal static SKPath PipeWay(Sides open, Sides from, float far)
    {
        Sides start = (open & from) != 0 ? from : Each(open).FirstOrDefault();
        Sides[] ends = [.. Each(open & ~start)];
        SKPoint a = Edge(start);
        return Shape.Build(path =>
        {
            foreach (Sides end in ends.Length == 0 ? [Sides.None] : ends)
            {
                SKPoint b = Edge(end);
                bool isBend = ends.Length == 1 && MathF.Abs(a.X) != MathF.Abs(b.X);
                const int Steps = 24;
                path.MoveTo(a);
                for (int i = 1; i <= Steps * far; i++)
                {
                    float t = i / (float)Steps;
                    path.LineTo(isBend ? Bend(a, b, t) : t < 0.5f ? Between(a, default, 2 * t) : Between(default, b, 2 * t - 1));
                }
            }
        });
    }

    /// <summary>A quarter of a circle around the corner between two sides.</summary>
    static SKPoint Bend(SKPoint a, SKPoint b, float t)
    {
        var (sin, cos) = MathF.SinCos(t * MathF.PI / 2);
        return new(a.X + b.X - b.X * cos - a.X * sin, a.Y + b.Y - b.Y * cos - a.Y * sin);
    }

    static SKPoint Between(SKPoint a, SKPoint b, float t) => new(float.Lerp(a.X, b.X, t), float.Lerp(a.Y, b.Y, t));

    static SKPoint Edge(Sides side) => side switch
    {
        Sides.Up => new(0, -PipeLength / 2),
        Sides.Right => new(PipeLength / 2, 0),
        Sides.Down => new(0, PipeLength / 2),
        Sides.Left => new(-PipeLength / 2, 0),
        _ => default,
    };

    static float Turn(Sides side) => side switch { Sides.Right => 90, Sides.Down => 180, Sides.Left => 270, _ => 0 };

    static IEnumerable<Sides> Each(Sides open) => new[] { Sides.Up, Sides.Right, Sides.Down, Sides.Left }.Where(side => (open & side) != 0);
}
