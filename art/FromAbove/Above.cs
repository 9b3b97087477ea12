namespace Art;

/// <summary>
/// Land seen from above, for mazes and maps: of everything the top is seen whole and the front a third. A picture's middle
/// is that of its cell; what is high reaches over the cell behind it, so what stands further down is drawn later. People
/// of scale 0.65 suit it.
/// </summary>
public static partial class Above
{
    /// <summary>The width and height of a cell. For larger ones, all is shown larger.</summary>
    public const float Cell = 80;

    /// <summary>How much of a front is seen of what is as high as a cell.</summary>
    const float Front = Cell / 3;

    /// <summary>Thinner than on people, who are shown smaller here.</summary>
    const float Line = 3.2f;

    /// <summary>A stretch of ground, whose soils meet in soft edges. The picture's middle is that of the stretch.</summary>
    /// <param name="soilAt">The soil at x and y, with y upwards. It is asked for cells around the stretch too, and when the picture is painted.</param>
    /// <param name="left">The first column, for a land that is painted in several stretches.</param>
    /// <param name="bottom">The lowest row.</param>
    public static Picture Ground(int columns, int rows, Func<int, int, Soil> soilAt, int left = 0, int bottom = 0) =>
        Land.Sized(columns * Cell, rows * Cell, land => new Ground(land, left, bottom, columns, rows, soilAt).Paint());

    /// <summary>One cell of ground with straight edges.</summary>
    public static Picture Ground(Soil soil) => grounds[(int)soil];

    static readonly Picture[] grounds = [.. Enum.GetValues<Soil>().Select(soil => Ground(1, 1, (_, _) => soil))];

    static Picture Draw(Action<Pen> draw) => Pen.Draw(pen =>
    {
        pen.Line = Line;
        draw(pen);
    });
}
