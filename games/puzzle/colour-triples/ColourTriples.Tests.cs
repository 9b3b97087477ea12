using Art;

namespace Kelmo.Games.SauloJesus2;

public sealed class ColourTriplesTests
{
    static ESJ2_Game Board => Scenes.Find<ESJ2_Game>()!;

    static ESJ2_GameManager Manager => ESJ2_GameManager.instance;

    /// <summary>Boards as they are seen, with a digit for each colour; the last row is the lowest.</summary>
    [Theory]
    [InlineData("111", "...", 1)]
    [InlineData("1111", "....", 2)]
    [InlineData("11111", ".....", 3)]
    [InlineData("2../2../111", ".../2../2..", 1)]
    [InlineData("1/1/1/1", "./././1", 1)]
    [InlineData("2/1/1/1", "./././2", 1)]
    [InlineData("22./112/111", ".../22./112", 1)]                     // what has formed behind the search stays until the next one
    [InlineData("121/212", "121/212", 0)]
    public void Three_alike_leave_and_what_lies_above_comes_down(string before, string after, int triples)
    {
        ESJ2_PieceInfo?[,] board = Read(before);
        Assert.Equal(triples, Triples.TakeOut(board, out _).Count);
        Assert.Equal(after, Write(board));
    }

    [Fact]
    public void A_lantern_rests_until_the_first_move_and_is_lost_when_it_is_full()
    {
        using Play play = Begin();
        Assert.Equal([0, 1, 0], new[] { Board.fPiece!, Board.sPiece!, Board.tPiece! }.Select(pane => pane.colorInfo));
        play.Wait(30);
        Assert.Equal(8, Board.fPiece!.y);
        Assert.Single(Scenes.FindAll<PointingHand>());                // it shows the button that helps
        play.Tap("Left");
        play.Wait(0.1f);
        Assert.Empty(Scenes.FindAll<PointingHand>());
        play.Until(() => play.CanTap("Again"), seconds: 40);
        Assert.False(Manager.isPlaying);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => Manager.isPlaying, seconds: 2);              // the tutorial isn't shown again
        Assert.Equal((0, 16), (Manager.levelIndex, ESJ2_UIController.instance.points));
    }

    /// <summary>Two of a colour lie there, and the hand leads to them.</summary>
    [Fact]
    public void One_press_brings_the_first_three()
    {
        using Play play = Begin(isBegun: true);
        play.Tap("Left");
        play.Wait(0.1f);
        Assert.Equal(3, Board.Object.Children.Count(it => it is { Name: "Rim", Active: true }));
        play.Until(() => ESJ2_UIController.instance.points == 15, seconds: 15);
    }

    /// <summary>One that hangs over a gap falls on by itself; the others stay.</summary>
    [Fact]
    public void Panes_that_lie_across_split_over_a_gap()
    {
        using Play play = Begin();
        play.Tap("Left");                                             // the first three stand upright in the third column
        play.Until(() => Board.fPiece?.y == 8 && Board.gridPositions[2, 2] is not null, seconds: 12);
        play.Tap("Turn");
        play.Until(() => Board.sPiece is null || Board.tPiece?.y == 3 && Board.sPiece.y < 3, seconds: 12);
        Assert.Equal((2, 3), (Board.tPiece!.x, Board.tPiece.y));
        Assert.Equal(Board.sPiece!.y, Board.fPiece!.y);
    }

    /// <summary>One lies in the way of the left one only.</summary>
    [Fact]
    public void The_outlines_show_where_each_pane_will_lie()
    {
        using Play play = Begin();
        Board.gridPositions[2, 0] = new ESJ2_PieceInfo { colorInfo = 2, x = 2 };
        play.Tap("Turn");
        play.Wait(0.1f);
        ESJ2_PieceInfo[] panes = [Board.fPiece!, Board.sPiece!, Board.tPiece!];
        Vector2[] shown = [.. Board.Object.Children.Where(it => it.Name == "Place").Select(it => it.Position)];
        play.Until(() => Board.fPiece != panes[0], seconds: 15);
        Assert.Equal(panes.Select(pane => ESJ2_Game.PlaceOf(pane.x, pane.y)), shown);
        Assert.Equal([0, 0, 1], panes.Select(pane => pane.y).Order());
    }

    [Fact]
    public void Panes_turn_around_the_middle_one_and_not_through_a_wall()
    {
        using Play play = Begin();
        ESJ2_PieceInfo first = Board.fPiece!, middle = Board.sPiece!;
        foreach (var (x, y) in new[] { (1, 0), (0, -1), (-1, 0), (0, 1) })
        {
            Board.RotatePiece();
            Assert.Equal((x, y), (first.x - middle.x, first.y - middle.y));
        }
        for (int i = 0; i < 5; i++) Board.MoveToTheLeft();
        Assert.Equal(0, middle.x);
        Board.RotatePiece();
        Assert.Equal((0, 1), (first.x - middle.x, first.y - middle.y));
    }

    /// <summary>From the first lantern on: the page before it has shown the button.</summary>
    [Fact]
    public void The_outer_two_change_places()
    {
        using Play play = Begin();
        (ESJ2_PieceInfo first, ESJ2_PieceInfo third) = (Board.fPiece!, Board.tPiece!);
        play.Tap("Swap");
        Assert.Equal((10, 8), (first.y, third.y));
        Assert.Equal([third, first], new[] { Board.gridPositions[3, 8], Board.gridPositions[3, 10] });
    }

    /// <summary>Several points can be on their way when the last one is counted.</summary>
    [Fact]
    public void The_story_is_told_once_and_leads_to_the_next_lantern()
    {
        using Play play = Begin();
        ESJ2_UIController.instance.points = 2;
        for (int i = 0; i < 3; i++) ESJ2_UIController.instance.MakeAPointSoon();
        play.Until(() => play.CanTap("Next"), seconds: 6);
        play.Tap("Next");
        play.Until(() => Manager.isPlaying, seconds: 3);
        play.Wait(3);
        Assert.Equal((1, 16), (Manager.levelIndex, ESJ2_UIController.instance.points));
    }

    static Play Begin(bool isBegun = false)
    {
        Play play = Play.Game("colour-triples");
        play.Tap("Play");
        play.Until(() => Manager.isPlaying, seconds: 15, meanwhile: play.ReadOn);
        play.Wait(0.2f);
        Board.isLed = () => false;                                    // nobody here waits for the hand
        for (int y = 0; y < 2 && !isBegun; y++)
        {
            Board.gridPositions[2, y]!.Object.DestroyNow();
            Board.gridPositions[2, y] = null;
        }
        return play;
    }

    static ESJ2_PieceInfo?[,] Read(string drawing)
    {
        string[] rows = drawing.Split('/');
        var board = new ESJ2_PieceInfo?[rows[0].Length, rows.Length];
        for (int x = 0; x < rows[0].Length; x++)
            for (int y = 0; y < rows.Length; y++)
                if (rows[rows.Length - 1 - y][x] is not '.' and char colour) board[x, y] = new ESJ2_PieceInfo { colorInfo = colour - '0' };
        return board;
    }

    static string Write(ESJ2_PieceInfo?[,] board) => string.Join('/', Enumerable.Range(0, board.GetLength(1)).Reverse().Select(y =>
        string.Concat(Enumerable.Range(0, board.GetLength(0)).Select(x => board[x, y] is ESJ2_PieceInfo pane ? $"{pane.colorInfo}" : "."))));
}
