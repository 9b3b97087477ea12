namespace Kelmo.Games.SauloJesus2;

/// <summary>Tries in its mind where the three panes fit best: for the fair player, and for the hand that leads whoever hesitates.</summary>
sealed class Advice(ESJ2_Game game)
{
    public const string Turn = "Turn", Swap = "Swap", Left = "Left", Right = "Right";

    const int Width = ESJ2_Game.gridWidth, Height = ESJ2_Game.gridHeigth;

    /// <summary>The colours from the bottom up or from left to right, and the column of the middle one.</summary>
    readonly record struct Plan(bool IsAcross, bool IsTurned, int Column);

    ESJ2_PieceInfo? planned;
    Plan plan;

    /// <summary>The button that helps now; none when the three only have to fall.</summary>
    public string? Next
    {
        get
        {
            if (game is not { fPiece: ESJ2_PieceInfo first, sPiece: ESJ2_PieceInfo middle, tPiece: ESJ2_PieceInfo third }) return null;
            if (planned != middle) (planned, plan) = (middle, Best([first.colorInfo, middle.colorInfo, third.colorInfo]));
            bool isAcross = game.rotateDir % 2 == 1, isTurned = isAcross ? first.x > third.x : first.y > third.y;
            if (isAcross != plan.IsAcross) return middle.x == 0 ? Right : middle.x == Width - 1 ? Left : Turn;       // at the wall there is no room to turn
            return isTurned != plan.IsTurned ? Swap : middle.x > plan.Column ? Left : middle.x < plan.Column ? Right : null;
        }
    }

    Plan Best(int[] colours)
    {
        if (game.FirstColumn is int column) return new(IsAcross: false, IsTurned: false, column);
        ESJ2_PieceInfo?[,] now = (ESJ2_PieceInfo?[,])game.gridPositions.Clone();
        foreach (ESJ2_PieceInfo? pane in new[] { game.fPiece, game.sPiece, game.tPiece }) now[pane!.x, pane.y] = null;
        int[] next = [.. game.NextColours];
        return Ways().MaxBy(way => After(now, colours, way) is var (board, score) ? score + Ways().Max(then => After(board, next, then).Score) : 0);
    }

    static IEnumerable<Plan> Ways() =>
        from isAcross in new[] { false, true }
        from isTurned in new[] { false, true }
        from column in Enumerable.Range(isAcross ? 1 : 0, isAcross ? Width - 2 : Width)
        select new Plan(isAcross, isTurned, column);

    static (ESJ2_PieceInfo?[,] Board, int Score) After(ESJ2_PieceInfo?[,] before, int[] colours, Plan way)
    {
        var board = (ESJ2_PieceInfo?[,])before.Clone();
        for (int i = 0; i < colours.Length; i++)
        {
            int x = way.Column + (way.IsAcross ? i - 1 : 0), y = 0;
            while (y < Height && board[x, y] is not null) y++;
            if (y >= Height - 1) return (before, -100000);
            board[x, y] = new ESJ2_PieceInfo { colorInfo = colours[way.IsTurned ? colours.Length - 1 - i : i] };
        }
        int score = 200 * Triples.TakeOut(board, out _).Count;
        for (int x = 0; x < Width; x++)
            for (int y = 0; y < Height; y++)
            {
                if (board[x, y] is not ESJ2_PieceInfo pane) continue;
                score -= y * y;
                if (x + 1 < Width && board[x + 1, y]?.colorInfo == pane.colorInfo) score += 5;
                if (y + 1 < Height && board[x, y + 1]?.colorInfo == pane.colorInfo) score += 5;
            }
        return (board, score);
    }
}
