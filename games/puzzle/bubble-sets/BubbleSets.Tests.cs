/*
 * Checks the bubble puzzle on two levels. The first tests give Foam small tables drawn as text and
 * compare what bursts, rises or is stopped. The others play the real game through Play: Begin
 * opens it and waits until the board can be steered, then buttons, keys or drags act, and the
 * tests look at the board, the picture and the level. Unless a test asks for the prepared board,
 * Begin clears the grid first, so that it starts empty.
 */
using Art;
using Dravon.Mekto;

namespace Kelmo.Games.SauloJesus1;

public sealed class BubbleSetsTests
{
    /// <summary>
    /// Looked up at each use, because a new round brings a new board and a kept reference would
    /// point to the old one.
    /// </summary>
    static BubblePileBoard Board => Scenes.Find<BubblePileBoard>()!;

    /// <summary>As it is seen, from the roof down. A digit is a colour.</summary>
    [Theory]
    [InlineData("1./1./1./2.", 3, "2./../../..")]
    [InlineData("1./1./1./1.", 4, "../../../..")]
    [InlineData("14./1../1../23.", 3, "24./.3./.../...")]
    [InlineData("111/1../1..", 5, ".../.../...")]
    [InlineData("2../2.1/11.", 0, "211/2../1..")]
    public void Three_alike_burst_and_what_is_loose_rises(string before, int burst, string after)
    {
        // In the fourth drawing the three 1s on the left burst, the 2 below them rises to the
        // roof, and the 3 rises until it lies under the 4.
        SignedColour?[,] table = Read(before);
        // One round is tested, without looking for new matches after the rise. The board itself
        // repeats this until nothing bursts.
        List<(int X, int Y)> gone = Foam.Matches(table);
        foreach (var (x, y) in gone) table[x, y] = null;
        Foam.Rise(table);
        Assert.Equal((burst, after), (gone.Count, Write(table)));
    }

    /// <summary>
    /// Both cells start in the lowest row. With right 0 they are the same cell and rise 2 rows to
    /// the roof; a bubble at the roof of column 2 leaves 1, one in the middle leaves 0, and one on
    /// the starting cell itself gives null.
    /// </summary>
    [Theory]
    [InlineData("..2/.../...", 0, 2)]
    [InlineData("..2/.../...", 2, 1)]                                 // the one below the bubble stops all
    [InlineData("..2/..1/...", 2, 0)]
    [InlineData("..2/..1/..2", 2, null)]
    public void A_set_rises_until_one_of_it_is_stopped(string table, int right, int? rows) =>
        Assert.Equal(rows, Foam.Flight(Read(table), [(0, 0), (right, 0)]));

    /// <summary>The buttons rest meanwhile, so a second press brings no second three.</summary>
    [Fact]
    public void Three_bubbles_stay_where_they_are_stopped_and_the_next_three_come()
    {
        using Play play = Begin();
        // Noted before anything moves, since letting go replaces both the steered three and the
        // next ones.
        SignedColour[] colours = [.. Board.controlledSet.actors.Select(it => BubblePileBoard.ColourOf(it)!)], next = [.. Board.Next];
        play.Tap("Left");
        play.Wait(0.1f);
        Vector2[] shown = [.. Board.Object.Children.Where(it => it.Name == "Landing").Select(it => it.WorldPosition)];
        // One step left of the start is column 2. On an empty board of 12 rows, three upright
        // bubbles end in rows 9 to 11.
        Assert.Equal([(2, 9), (2, 10), (2, 11)], shown.Select(Board.grid.GetNearGridIndex));
        play.Tap("Let go");
        play.Tap("Let go");
        play.Until(() => Board.IsReady, seconds: 4);
        SignedColour?[,] table = Board.Table;
        // The colours come by chance. Three alike would burst at once and leave the cells empty,
        // so the places are compared only for mixed colours.
        if (colours.Distinct().Count() > 1) Assert.Equal(colours, Enumerable.Range(9, 3).Select(y => table[2, y]!));
        Assert.Equal(next, Board.controlledSet.actors.Select(it => BubblePileBoard.ColourOf(it)!));
        // None if they burst, three if they stay; more would mean that the second press had sent
        // another set.
        Assert.InRange(Board.grid._actors.Count, 0, 3);
    }

    [Fact]
    public void The_first_breath_bursts_three()
    {
        using Play play = Begin(isPrepared: true);
        // The uppermost of the three joins the two of its colour that wait at the roof. That burst
        // takes one of the 9 parts of the first picture, so 8 are left.
        play.Tap("Let go");
        play.Until(() => Scenes.Find<ESJ_LevelManager>()!.Picture.Left == 8, seconds: 3);
    }

    /// <summary>Small children tap what they want to rise, and their finger slips a little. Who pulls only steers.</summary>
    [Theory]
    [InlineData("the bubbles", 0, true)]
    [InlineData("the bubbles", 18, true)]
    [InlineData("the bubbles", 110, false)]
    [InlineData("Kiro", 0, true)]
    public void A_tap_on_the_bubbles_or_on_Kiro_lets_them_rise(string what, float slip, bool rises)
    {
        using Play play = Begin();
        Vector2 at = what == "Kiro" ? Scenes.Find("Bather")!.WorldPosition : Board.controlledSet.Object.WorldPosition;
        play.Drag(at, at + new Vector2(slip, 0));
        play.Wait(0.2f);
        // HasRisen is set as soon as the three are let go, so the test need not wait for the
        // landing.
        Assert.Equal(rises, Board.HasRisen);
    }

    [Fact]
    public void At_the_edge_they_neither_leave_the_board_nor_turn()
    {
        using Play play = Begin();
        // Three presses lead from column 3 to column 0, and the other two find no room. A turn
        // would need column -1, so the three stay upright.
        for (int i = 0; i < 5; i++) play.Press(Key.Left);
        play.Tap("Turn");
        play.Wait(0.2f);
        Assert.Equal([(0, 0), (0, 1), (0, 2)], Board.Cells);
    }

    /// <summary>There is no room to turn there.</summary>
    [Fact]
    public void Who_is_at_the_wall_is_led_away_from_it_before_he_turns()
    {
        using Play play = Begin();
        for (int set = 0; set < 8; set++)
        {
            // Remembered because a new middle bubble is the sign that the next set has come;
            // IsReady alone could still be true for the old one.
            Actor middle = Board.controlledSet.actors[1];
            for (int i = 0; i < 3; i++) play.Press(set % 2 == 0 ? Key.Left : Key.Right);
            int presses = 0;
            // Letting go makes the board unready and the advice null, which ends the loop. Advice
            // that goes back and forth would use up the 15 presses and fail.
            for (; presses < 15 && Board.Advice.Next is string button; presses++) play.Tap(button);
            Assert.True(presses < 15, $"Set {set} never rises");
            play.Until(() => Board.IsReady && Board.controlledSet.actors[1] != middle, seconds: 8);
        }
    }

    /// <summary>A hand on the buttons, later than a slow child presses them.</summary>
    [Fact]
    public void Who_does_only_what_the_hand_shows_wins_the_first_picture()
    {
        using Play play = Begin(isPrepared: true);
        play.Until(() => play.CanTap("Next"), seconds: 300, meanwhile: () =>
        {
            // Nothing is pressed unless a hand shows it, so the hands alone must lead to the end
            // of the level.
            if (Scenes.FindAll<PressHere>().FirstOrDefault(help => help.Shown is not null) is { Shown: SceneObject button }) play.Tap(button);
        });
    }

    [Fact]
    public void Foam_that_reaches_the_water_ends_the_round_and_the_same_picture_comes_again()
    {
        using Play play = Begin();
        // Never steered, the sets pile up in the middle column. Without a burst, four of them fill
        // its 12 rows and leave no room for a fifth.
        play.Until(() => play.CanTap("Again"), seconds: 90, meanwhile: () => { if (play.CanTap("Let go")) play.Tap("Let go"); });
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => Scenes.Find<BubblePileBoard>() is { IsReady: true }, seconds: 4);
        // Still the first level, and all 9 parts are to be won again.
        Assert.Equal((0, 9), (ESJ_LevelManager.difficulty, Scenes.Find<ESJ_LevelManager>()!.Picture.Left));
    }

    [Fact]
    public void The_last_part_of_the_picture_ends_the_level()
    {
        using Play play = Begin();
        ESJ_LevelManager levels = play.Find<ESJ_LevelManager>();
        // Eight of nine parts: the wait that follows gives a button that came too early time to
        // show itself.
        for (int i = 0; i < 8; i++) levels.GetRandomTile();
        play.Wait(2);
        Assert.False(play.CanTap("Next"));
        levels.GetRandomTile();
        // One call more than there are parts; it must neither disturb the ending nor skip a level.
        levels.GetRandomTile();
        play.Until(() => play.CanTap("Next"), seconds: 4);
        play.Wait(1);
        play.Tap("Next");
        play.Until(() => Scenes.Find<BubblePileBoard>() is { IsReady: true }, seconds: 4);
        Assert.Equal((1, 12), (ESJ_LevelManager.difficulty, play.Find<ESJ_LevelManager>().Picture.Left));
    }

    /// <summary>
    /// With isPrepared the bubbles that lie at the roof from the beginning stay there.
    /// </summary>
    static Play Begin(bool isPrepared = false)
    {
        Play play = Play.Game("bubble-sets");
        play.Tap("Play");
        play.Until(() => Scenes.Find<BubblePileBoard>() is { IsReady: true }, seconds: 15, meanwhile: play.ReadOn);
        play.Wait(0.2f);
        if (isPrepared) return play;
        // A copy is walked through, because the bubbles are taken out of the grid meanwhile.
        foreach (Actor bubble in Board.grid._actors.ToArray())
        {
            Board.grid.actorHideHandle(bubble);
            bubble.Object.DestroyNow();
        }
        return play;
    }

    /// <summary>
    /// The first row of the drawing is the roof and so gets the highest y: in "..2/.../..." the 2
    /// lands at (2, 2). A digit is the index in SignedColour.All, a dot stays null, and all rows
    /// must be as long as the first.
    /// </summary>
    static SignedColour?[,] Read(string drawing)
    {
        string[] rows = drawing.Split('/');
        var table = new SignedColour?[rows[0].Length, rows.Length];
        for (int x = 0; x < rows[0].Length; x++)
            for (int y = 0; y < rows.Length; y++)
                if (rows[rows.Length - 1 - y][x] is not '.' and char colour) table[x, y] = SignedColour.All[colour - '0'];
        return table;
    }

    /// <summary>
    /// The reverse of Read, again from the roof down, so that a failed comparison shows two
    /// drawings that can be laid side by side.
    /// </summary>
    static string Write(SignedColour?[,] table) => string.Join('/', Enumerable.Range(0, table.GetLength(1)).Reverse().Select(y =>
        string.Concat(Enumerable.Range(0, table.GetLength(0)).Select(x => table[x, y] is SignedColour colour ? $"{SignedColour.All.ToList().IndexOf(colour)}" : "."))));
}
