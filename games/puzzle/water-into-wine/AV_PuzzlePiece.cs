namespace TransformaAguaEmVinho;

/// <summary>Named by the sides at which it is open as it was made: left, top, right, bottom.</summary>
public enum PieceType { LR, LTR, LTRB, TR }

/// <summary>A pipe that the child lays. It is turned in the stock, and lies as it was taken.</summary>
public sealed class AV_PuzzlePiece(PieceType id, Pipe pipe) : Component
{
    public PieceType ID => id;

    public Pipe Pipe => pipe;

    public static Sides OpenSidesOf(PieceType type) => type switch
    {
        PieceType.LR => Sides.Left | Sides.Right,
        PieceType.LTR => Sides.Left | Sides.Up | Sides.Right,
        PieceType.TR => Sides.Up | Sides.Right,
        _ => Sides.Left | Sides.Up | Sides.Right | Sides.Down,
    };
}

/// <summary>A place on the wall, with those beside it.</summary>
public sealed class AV_PuzzlePiecePlace(int row, int column, DropPlace place) : Component
{
    public string Name => $"N{row}-{column}";

    public (int X, int Y) At => (column, row);

    /// <summary>The water comes here first.</summary>
    public bool IsInitial { get; init; }

    /// <summary>From here it must leave the wall.</summary>
    public bool IsEnd { get; init; }

    /// <summary>Above, below, left, right, as far as there are any.</summary>
    public List<AV_PuzzlePiecePlace> Nodes { get; } = [];

    public AV_PuzzlePiece? CurrentPiece => place.Held is [DragPiece piece, ..] ? piece.Object.Get<AV_PuzzlePiece>() : null;
}
