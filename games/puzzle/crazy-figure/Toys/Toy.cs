namespace Kelmo.Games.FiguraMaluca;

/// <summary>
/// Somebody of the week's story as a wooden toy of three blocks: head, middle and feet. All toys have the same neck and the
/// same waist, so that any head fits on any middle.
/// </summary>
sealed class Toy(Action<Pen> drawHead, Action<Pen> drawBody, object kind, Thing? thing = null)
{
    /// <summary>How the height of a whole toy is shared, in units of a person.</summary>
    static readonly float[] cuts = [-234, -118, -58, 10];

    const float Half = 78;

    /// <summary>So much larger the blocks in the drums are than people.</summary>
    const float Scale = 2.47f;

    /// <summary>Whose word and sentence belong to it. Grumo has none.</summary>
    public Thing? Thing => thing;

    /// <summary>Toys of one kind look alike, as a sheep and its lamb do.</summary>
    public object Kind => kind;

    /// <summary>Head, middle and feet, as large as they are in the drums, each around its own middle.</summary>
    public Picture[] Blocks { get; } = [.. Enumerable.Range(0, 3).Select(row => Block(row, row == 0 ? drawHead : drawBody))];

    /// <summary>With the feet at 0.</summary>
    public Picture Whole { get; } = Pen.Draw(pen =>
    {
        pen.Shadow(0, 4, 50);
        pen.Line = 3.8f;
        drawBody(pen);
        drawHead(pen);
    });

    public static float Width => 2 * Half * Scale;

    public static float HeightOf(int row) => (cuts[row + 1] - cuts[row]) * Scale;

    /// <summary>How high above the feet a block's middle is.</summary>
    public static float MiddleOf(int row) => -(cuts[row] + cuts[row + 1]) / 2 * Scale;

    /// <summary>Three blocks on top of each other, whosever they are, with the feet at 0.</summary>
    public static Picture Mixed(params Picture[] blocks) => Pen.Draw(pen =>
    {
        pen.Shadow(0, 4 * Scale, 50 * Scale);
        foreach (var (row, block) in blocks.Index()) pen.At(0, -MiddleOf(row), 1, () => block.Draw(pen.Canvas));
    });

    static Picture Block(int row, Action<Pen> draw)
    {
        const float Shared = 0.8f;                                    // else a line would shine through between them
        float top = cuts[row] - Shared, bottom = cuts[row + 1] + Shared, middle = (top + bottom) / 2;
        var frame = new SkiaSharp.SKRect(-Half * Scale, (top - middle) * Scale, Half * Scale, (bottom - middle) * Scale);
        return Pen.Draw(pen => pen.Inside(Shape.Box(frame.Left, frame.Top, frame.Width, frame.Height, 0), () => pen.At(0, -middle * Scale, Scale, () =>
        {
            pen.Line = 2.5f;
            draw(pen);
        })), frame);
    }
}
