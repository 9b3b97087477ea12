namespace Kelmo.Games.SauloJesus2;

/// <summary>Three equal panes in a line; x and y are those of the middle one.</summary>
readonly record struct Triple(int X, int Y, bool IsAcross, int Colour);

/// <summary>Finds what is alike, takes it out and lets what lies above it come down.</summary>
static class Triples
{
    /// <summary>
    /// Looks through the board once, column by column from the bottom. A pane that is taken out still counts until the search has
    /// ended, unless another one has come into its cell: so four in a row are two triples, and five are three. What the falling
    /// panes form behind the search is found the next time.
    /// </summary>
    /// <param name="gone">All panes that left.</param>
    public static List<Triple> TakeOut(ESJ2_PieceInfo?[,] board, out HashSet<ESJ2_PieceInfo> gone)
    {
        int width = board.GetLength(0), height = board.GetLength(1);
        HashSet<ESJ2_PieceInfo> leaving = [];
        List<Triple> found = [];
        for (int x = 0; x < width; x++)
            for (int y = 0; y < height; y++)
            {
                if (board[x, y] is null) continue;
                if (x > 0 && x < width - 1 && AreAlike(board[x - 1, y], board[x, y], board[x + 1, y]))
                {
                    found.Add(new Triple(x, y, true, board[x, y]!.colorInfo));
                    for (int column = x - 1; column <= x + 1; column++) Take(column, y, count: 1);
                }
                if (y > 0 && y < height - 1 && AreAlike(board[x, y - 1], board[x, y], board[x, y + 1]))
                {
                    found.Add(new Triple(x, y, false, board[x, y]!.colorInfo));
                    Take(x, y - 1, count: 3);
                }
            }
        for (int x = 0; x < width; x++)
            for (int y = 0; y < height; y++)
                if (board[x, y] is ESJ2_PieceInfo pane && leaving.Contains(pane)) board[x, y] = null;
        gone = leaving;
        return found;

        // The panes above come down by as many rows.
        void Take(int x, int lowest, int count)
        {
            for (int y = lowest; y < lowest + count; y++) leaving.Add(board[x, y]!);
            for (int y = lowest + count; y < height; y++)
            {
                if (board[x, y] is not ESJ2_PieceInfo above) continue;
                board[x, y - count] = above;
                board[x, y] = null;
            }
        }
    }

    static bool AreAlike(ESJ2_PieceInfo? one, ESJ2_PieceInfo? other, ESJ2_PieceInfo? third) =>
        one is not null && one.colorInfo == other?.colorInfo && one.colorInfo == third?.colorInfo;
}
