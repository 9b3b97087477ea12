namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>Finds the fewest swaps: each of them brings a piece to where it belongs.</summary>
static class Solver
{
    /// <summary>The next two pieces to be tapped; nothing when the painting is whole.</summary>
    public static (Tile Lost, Tile InItsPlace)? Next(TileBoard board) =>
        board.Wrong.FirstOrDefault() is Tile lost ? (lost, board.At(lost.Part)) : null;
}
