namespace Kelmo.Games.JonasFormas;

enum Way { Right, Up, Left, Down }

/// <summary>What a piece looks like: its arrow, its colour, and a second colour that some have.</summary>
readonly record struct Piece(Way ShapeType, string ColorType, string? SpecialColor = null);

/// <summary>A level as "levels.json" tells it.</summary>
/// <param name="ColorType">The colour that counts here.</param>
/// <param name="Points">Jonah's way, corner by corner; each leg wants an arrow.</param>
/// <param name="Seconds">How long each leg takes.</param>
/// <param name="OtherColor">Of pieces that don't count. At first there are none: one learns where arrows lead.</param>
/// <param name="TwoColoured">Some pieces have both colours, and count.</param>
sealed record HJ2_LevelSettings(string ColorType, float[][] Points, float[] Seconds, string? OtherColor = null, bool TwoColoured = false)
{
    /// <summary>On the ground of the sea Jonah is a fish.</summary>
    public const int Sea = 2;

    public int NumberPiecesToComplete => Seconds.Length;

    public IReadOnlyList<Vector2> Corners { get; } = [.. Points.Select(Place)];

    public IReadOnlyList<Way> DirectionsPerPiece { get; } = [.. Points.Zip(Points.Skip(1), (from, to) => (Place(to) - Place(from)) switch
    {
        { Y: 0, X: > 0 } => Way.Right,
        { Y: 0 } => Way.Left,
        { Y: > 0 } => Way.Up,
        _ => Way.Down,
    })];

    /// <summary>What the market draws from: each arrow that is needed twice, and later four that only look like it.</summary>
    public IReadOnlyList<Piece> Pieces =>
    [
        .. DirectionsPerPiece.Distinct().SelectMany(way =>
            new[] { new Piece(way, ColorType), TwoColoured ? new(way, OtherColor!, ColorType) : new(way, ColorType) }),
        .. OtherColor is null ? [] : Enum.GetValues<Way>().Select(way => new Piece(way, OtherColor)),
    ];

    public static HJ2_LevelSettings[] Read() => GameFiles.Here.Json<HJ2_LevelSettings[]>("levels.json");

    /// <summary>Half of the colour is enough.</summary>
    public bool Counts(Piece piece) => piece.ColorType == ColorType || piece.SpecialColor == ColorType;

    public bool Fits(Piece piece, int slot) => Counts(piece) && piece.ShapeType == DirectionsPerPiece[slot];

    static Vector2 Place(float[] point) => new(point[0], point[1]);
}
