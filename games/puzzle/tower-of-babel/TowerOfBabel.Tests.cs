namespace Kelmo.Games.TorreDeBabel1;

public sealed class TowerOfBabelTests
{
    const int two = 1;                                                // the number of the shape "o#"

    [Fact]
    public void Who_lays_the_bricks_well_builds_all_three_levels()
    {
        using Play play = Play.Game("tower-of-babel");
        play.Tap("Play");
        play.Until(() => play.Sees("/10"), seconds: 300, meanwhile: play.Fairly);
        play.Until(() => play.Sees("/20"), seconds: 300, meanwhile: play.Fairly);
        play.Until(() => play.Scene == "TorreDeBabel_Victory", seconds: 600, meanwhile: play.Fairly);
        play.Celebrate(seconds: 60);
    }

    [Fact]
    public void Who_leaves_the_menu_finds_the_games_on_a_wide_screen()
    {
        using Play play = Play.Game("tower-of-babel");
        Assert.True(Camera.IsUpright);
        play.Tap("Leave");
        play.Until(() => play.Scene == "GameSelection", seconds: 2);
        Assert.False(Camera.IsUpright);
    }

    /// <summary>The pile reaches the clouds, and the next try begins as the first did.</summary>
    [Fact]
    public void Who_only_watches_does_not_lose_but_who_lets_all_fall_does_and_tries_again()
    {
        using Play play = Begin();
        TB_Group first = play.Find<TB_Group>();
        play.Wait(60);
        Assert.True(first.Alive());
        play.Tap("Left");
        play.Until(() => play.Sees("touched the clouds"), seconds: 400);
        play.Wait(3);
        Assert.Empty(Drawn(play));
        Assert.Equal(0, Scenes.Find("Hand")?.Alpha ?? 0);             // the one that shows the buttons
        play.Tap("Again");
        play.Until(() => play.CanTap("Next"), seconds: 3);
        play.Wait(1);
        Assert.True(play.Sees("LEVEL 1"));                            // without the story
        Assert.True(play.Sees("00") && play.Sees("/05"));
    }

    /// <summary>Whatever it is, as soon as any button has been pressed.</summary>
    [Fact]
    public void The_first_piece_fills_the_row_that_others_have_begun()
    {
        for (int i = 0; i < 6; i++)
        {
            using Play play = Begin(isBegun: true);
            play.Wait(0.5f);
            play.Tap("Down");
            play.Until(() => play.Sees("01"), seconds: 40);
        }
    }

    [Fact]
    public void A_piece_that_fills_two_rows_lets_all_above_sink_by_two()
    {
        using Play play = Begin();
        Lay(play, "#......", "###.###", "###.###");
        Drop(play, Falls(play, two), turned: true);
        Assert.Equal(["#......"], Drawn(play));
        Assert.True(play.Sees("02"));
    }

    /// <summary>Rows beyond those that were asked for count too.</summary>
    [Fact]
    public void The_level_ends_with_the_piece_that_reaches_its_rows_and_the_next_one_is_twice_as_fast()
    {
        using Play play = Begin();
        var game = play.Find<TB_GameManager>();
        float pace = game.blockSpeed;
        game.linhasCount = 4;
        Lay(play, "###.###", "###.###");
        Drop(play, Falls(play, two), turned: true);
        play.Until(() => play.Sees("Well done!"), seconds: 1);
        Assert.True(play.Sees("06"));
        play.Wait(2);
        Assert.Null(Scenes.Find<TB_Group>());
        play.Tap("Next");
        play.Until(() => play.CanTap("Next"), seconds: 2);
        play.Wait(1);
        Assert.True(play.Sees("LEVEL 2") && play.Sees("00") && play.Sees("/10"));
        Assert.Equal(pace / 2, game.blockSpeed);
    }

    /// <summary>In the column beside the wall there is room for an upright piece, not for one that lies.</summary>
    [Fact]
    public void A_piece_stops_at_the_walls_and_turns_only_where_there_is_room()
    {
        using Play play = Begin();
        SceneObject piece = Falls(play, two).Object;
        play.Tap("Turn");
        for (int i = 0; i < 5; i++) play.Tap("Right");
        Assert.Equal(6, piece.X);
        play.Tap("Turn");
        Assert.Equal(180, MathF.Abs(piece.Angle));
        play.Tap("Turn");
        play.Tap("Turn");                                             // would stick out to the right
        Assert.Equal(90, (piece.Angle + 360) % 360);
    }

    /// <summary>Held, it falls by a row in every third frame; not while the game is paused.</summary>
    [Fact]
    public void The_held_button_drops_a_piece_until_it_lies()
    {
        using Play play = Begin();
        TB_Group piece = play.Find<TB_Group>();
        float top = piece.Object.Y;
        play.Hold(Scenes.Find("Down")!, 0.3f);
        Assert.InRange(top - piece.Object.Y, 5, 7);
        play.Tap("Pause");
        play.Wait(1);
        float height = piece.Object.Y;
        play.Press(Key.Down, 2);
        Assert.Equal(height, piece.Object.Y);
    }

    [Fact]
    public void The_shadow_lies_where_the_piece_will_land()
    {
        using Play play = Begin();
        Lay(play, ".##....", ".##....");
        TB_Group piece = Falls(play, two);
        play.Tap("Left");
        play.Wait(0.5f);
        Assert.Equal(new Vector2(2, 2), piece.instantiateObject!.Position);
        Drop(play, piece);
        Assert.Equal(["..##...", ".##....", ".##...."], Drawn(play).TakeLast(3));
    }

    [Fact]
    public void A_row_shines_while_the_piece_above_would_fill_it()
    {
        using Play play = Begin();
        Lay(play, "##..###", "###.###");
        Falls(play, two);
        bool Shines(int row) => Scenes.Find("Full soon")!.Children[row].Alpha > 0.9f;
        play.Wait(1);
        Assert.False(Shines(0) || Shines(1));                         // it lies on top, one column too far to the right
        play.Tap("Turn");
        play.Wait(1);
        Assert.True(Shines(0));
        Assert.False(Shines(1));
    }

    [Theory, InlineData(6.5f, 6), InlineData(7.5f, 8), InlineData(0.5f, 0), InlineData(-2.5f, -2)]
    public void Halves_belong_to_the_even_neighbour(float place, int cell) => Assert.Equal(new Vector2(cell), TB_Grid.roundVec2(new Vector2(place)));

    /// <summary>To the moment when the first piece falls, onto empty ground if nobody has begun to build.</summary>
    static Play Begin(bool isBegun = false)
    {
        Play play = Play.Game("tower-of-babel");
        play.Tap("Play");
        play.Until(() => Scenes.Find<TB_Group>() is not null && Scenes.Find("Prepare") is null, seconds: 30, meanwhile: play.ReadOn);
        if (!isBegun) Scenes.Find("Begun")!.DestroyNow();
        return play;
    }

    /// <summary>Another piece in place of the one that is falling.</summary>
    static TB_Group Falls(Play play, int shape)
    {
        TB_Group other = play.Find<TB_Group>();
        other.instantiateObject!.DestroyNow();
        other.Object.DestroyNow();
        var spawner = play.Find<TB_Spawner>();
        var piece = spawner.groups[shape].Copy(spawner.tower, spawner.Object.Position).Get<TB_Group>();
        play.Frame();
        return piece;
    }

    static void Drop(Play play, TB_Group piece, bool turned = false)
    {
        if (turned) play.Tap("Turn");
        play.Until(() => !piece.Alive(), seconds: 5, meanwhile: () => play.Hold(Scenes.Find("Down")!, 0.1f));
    }

    /// <summary>Lays stones onto the empty ground, as they are drawn.</summary>
    static void Lay(Play play, params string[] rows)
    {
        var pile = new SceneObject("Pile");
        play.Find<TB_Spawner>().tower.Add(pile);
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
                if (rows[^(y + 1)][x] == '#') pile.Add(new Stone(new Vector2(x, y), Pictures.Stones[0], BrickShape.Tag));
        play.Find<TB_Grid>().Register(pile, pile.Children);
    }

    /// <summary>What lies on the ground, without the piece that falls.</summary>
    static string[] Drawn(Play play)
    {
        var grid = play.Find<TB_Grid>();
        string RowAt(int y) => string.Concat(Enumerable.Range(0, grid.w).Select(x => grid.IsBuilt(new Vector2(x, y)) ? '#' : '.'));
        return [.. Enumerable.Range(0, grid.h).Select(RowAt).Where(row => row.Contains('#')).Reverse()];
    }
}
