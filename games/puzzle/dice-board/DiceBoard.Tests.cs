/*
 * Plays the game through taps, drags and waits, then checks where Kiro stands, what lies in the
 * slots and what the path shows. Begin opens a mountain, Throw puts down a chosen roll in place of
 * the lever's own, and Lay drags a number into a slot; where a sum is judged, a tap on Press
 * follows. Level and Kiro are looked up in the running scene, so a Play has to be started before
 * either is used.
 */
namespace Kelmo.Games.EliasEliseu2;

public sealed class DiceBoardTests
{
    /// <summary>
    /// Looked up anew at each use, so it follows the scene that is running now.
    /// </summary>
    static EE2_LevelController Level => EE2_LevelController.instance;

    static EE2_CharacterController Kiro => EE2_CharacterController.instance;

    /// <summary>Who changes a board is told here when it has become too long, too short or endless.</summary>
    [Fact]
    public void Each_mountain_is_climbed_in_about_six_turns()
    {
        using Play play = Play.Game("dice-board");
        Board[] boards = Board.Read();
        Assert.Equal([30, 13, 24], boards.Select(board => board.Tiles.Count));
        for (int level = 0; level < boards.Length; level++)
        {
            Board board = boards[level];
            int[] from = [.. board.Slides.Concat(board.Stairs).Select(link => link.Key)], to = [.. board.Slides.Concat(board.Stairs).Select(link => link.Value)];
            // Starts and ends together make eight different stones, as four links do that share no
            // stone.
            Assert.Equal(8, from.Concat(to).Distinct().Count());
            // Links count stones from 1 and both bounds are allowed: with 30 stones a link may
            // start at 2 to 26, so not on the first stone nor on the last four.
            Assert.All(from, tile => Assert.InRange(tile, 2, board.Tiles.Count - 4));
            Assert.InRange(Enumerable.Range(0, 2000).Average(_ => Solver.Turns(board, level)), 4.5, 6.8);
        }
    }

    [Fact]
    public void An_empty_slot_is_wrong_even_where_nought_is_right()
    {
        using Play play = Begin(level: 1);
        // Both have to agree: the path and the target are counted from the level's index, but Kiro
        // walks from his own.
        Kiro.tileIndex = Level.tileIndex = 5;
        Throw(play, new Roll(3, 3, 0, 0, AsksThird: false));
        Lay(play, 3, 0);
        Lay(play, 3, 1);
        play.Tap("Press");
        play.Wait(0.5f);
        // Looked at before the reset: null differs from the answer 0, so the empty slot is wrong.
        // Once the roll is gone, empty slots match its missing answers and Wrong would be empty.
        Assert.Equal((1, Level.slots[2], 5), (Level.Mistakes, Assert.Single(Level.Wrong), Kiro.tileIndex));
        play.Wait(2);
        Throw(play, new Roll(3, 3, 0, 0, AsksThird: false));
        foreach (var (value, slot) in new[] { (3, 0), (3, 1), (0, 2) }) Lay(play, value, slot);
        play.Tap("Press");
        play.Wait(1);
        // The target is 5 + 0 = 5, but Board.Stop takes at least 5 + 1 = 6, and Walk writes that
        // back to the level.
        Assert.Equal((6, 6), (Kiro.tileIndex, Level.tileIndex));      // one step he takes in any case, and the next sum is counted from there
    }

    [Fact]
    public void After_a_wrong_sum_nobody_walks_and_the_dice_are_thrown_again()
    {
        using Play play = Begin(level: 0);
        Throw(play, new Roll(3, 1, 0, 4, AsksThird: false));
        foreach (int slot in new[] { 0, 1, 2 }) Lay(play, 3, slot);
        play.Tap("Press");
        play.Wait(1);
        // Of 3, 3, 3 against 3, 1, 4 the first is right, which leaves two wrong slots but a single
        // mistake.
        Assert.Equal((1, 2, 0), (Level.Mistakes, Level.Wrong.Count(), Kiro.tileIndex));
        play.Wait(1.2f);
        Assert.True(Level.CanPull);
        Assert.All(Level.slots, slot => Assert.Null(slot.value));
    }

    /// <summary>
    /// Both sums are right, 3 + 1 = 4 on the first mountain and 3 - 1 = 2 on the second, so the
    /// sound is the one thing that may differ.
    /// </summary>
    [Theory, InlineData(0, 4, true), InlineData(1, 2, false)]
    public void The_sound_of_a_right_sum_belongs_to_the_first_mountain(int level, int result, bool isHeard)
    {
        using Play play = Begin(level);
        Throw(play, new Roll(3, 1, 0, result, AsksThird: false));
        foreach (var (value, slot) in new[] { (3, 0), (1, 1), (result, 2) }) Lay(play, value, slot);
        play.Tap("Press");
        Assert.Equal((0, isHeard), (Level.Mistakes, World.Current.Mixer.Playing.Any(voice => voice.Clip.Name == "right")));
    }

    [Fact]
    public void A_cave_leads_down_and_the_next_walk_begins_there()
    {
        using Play play = Begin(level: 0);
        // From index 11 four steps lead to 15, the stone numbered 16; its cave leads to stone 8,
        // which is index 7.
        Kiro.tileIndex = Level.tileIndex = 11;
        Throw(play, new Roll(3, 1, 0, 4, AsksThird: false));
        Lay(play, 3, 0);
        Lay(play, 1, 1);
        Lay(play, 9, 2);
        Lay(play, 4, 2);                                              // the last number counts
        play.Tap("Press");
        // Long enough for the four steps and the slide of one second; the lever stays locked until
        // both are over.
        play.Wait(2.5f);
        Assert.Equal((7, 7), (Kiro.tileIndex, Level.tileIndex));
        Assert.Equal(Kiro.Board.Tiles[7].At, Kiro.Object.Position);
        Assert.True(Level.CanPull);
    }

    [Fact]
    public void A_number_let_go_beside_the_slots_goes_to_the_one_it_touched()
    {
        using Play play = Begin(level: 0);
        Throw(play, new Roll(3, 1, 0, 4, AsksThird: false));
        play.Down(Number(3).WorldPosition);
        play.Move(Level.slots[0].Object.WorldPosition);
        play.Wait(0.1f);
        // Let go 90 to the side of the slot and 160 above it, after a pause over the slot in which
        // frames could pass.
        play.Move(Level.slots[0].Object.WorldPosition + new Vector2(-90, 160));
        play.Wait(0.1f);
        play.Up();
        play.Wait(0.5f);
        Assert.Equal(3, Level.slots[0].value);
    }

    /// <summary>Children lay the number on the die whose dots they have counted.</summary>
    [Fact]
    public void A_number_laid_on_a_die_goes_into_the_slot_beside_it()
    {
        using Play play = Begin(level: 0);
        Throw(play, new Roll(3, 1, 0, 4, AsksThird: false));
        play.Drag(Number(1), Level.Dice[1].Object);
        play.Wait(0.5f);
        Assert.Equal([null, 1, null], Level.slots.Select(slot => slot.value));
    }

    /// <summary>Also wrong numbers, and never beyond the flag.</summary>
    [Theory]
    [InlineData(0, 7, 7)]
    [InlineData(0, 0, 0)]
    [InlineData(27, 5, 2)]
    public void The_path_shows_as_many_steps_as_were_laid_until_the_sum_is_cleared(int from, int laid, int seen)
    {
        using Play play = Begin(level: 0);
        // With 30 stones the last index is 29, so from 27 there is room for two hops, though five
        // are laid.
        Kiro.tileIndex = Level.tileIndex = from;
        Throw(play, new Roll(3, 1, 0, 4, AsksThird: false));
        Lay(play, 9, 2);
        Lay(play, laid, 2);                                           // the last number counts
        // Stones change one after another, 0.11 seconds apart, so the path needs time to catch up
        // with the last number.
        play.Wait(1);
        // The first hop belongs to the stone after his own, hence from + 1.
        Assert.Equal(Kiro.Board.Tiles.Skip(from + 1).Take(seen).Select(tile => tile.At), Seen("Hop"));
        Lay(play, 9, 0);                                              // a wrong sum
        Lay(play, 9, 1);
        play.Tap("Press");
        play.Wait(2.5f);
        Assert.Empty(Seen("Hop").Concat(Seen("Colour")));
    }

    /// <summary>What the dice add is laid out stone after stone, what they take away is crossed out from its end.</summary>
    [Theory]
    [InlineData(0, "3 2", "rrrbb")]
    [InlineData(1, "5 2", "rrrBB")]
    [InlineData(1, "1 4", "B")]
    [InlineData(2, "3 2 4", "rVVVV")]
    public void The_stones_before_Kiro_show_the_sum(int level, string numbers, string stones)
    {
        using Play play = Play.Game("dice-board");
        IReadOnlyList<Picture> seen = new Sum(level).OnPath([.. numbers.Split(' ').Select(int.Parse)]);
        // Small letters are stones that stay, capitals those crossed out, and the letter tells the
        // die. For 5 and 2 three red ones stay and two are taken by the second die: "rrrBB". For 1
        // and 4 there is a single stone to cross out, so "B" is all.
        Assert.Equal(stones, string.Concat(seen.Select(it => Array.IndexOf(Pictures.Stones, it) is >= 0 and int die ? "rbv"[die] : "RBV"[Array.IndexOf(Pictures.TakenStones, it)])));
    }

    /// <summary>It stands still on its way, in front of all that was there.</summary>
    [Fact]
    public void A_number_that_was_just_tapped_lies_below_the_pause()
    {
        using Play play = Begin(level: 0);
        Throw(play, new Roll(3, 1, 0, 4, AsksThird: false));
        play.Tap(Number(4));
        play.Press(Key.Escape);
        play.Wait(1);
        SceneObject number = Number(4), panel = Scenes.Find("Pause panel")!;
        // Each picture drawn is traced to the number or the panel, and the rest drop out. Distinct
        // keeps first appearances in order, so the number has to be drawn before the panel begins.
        Assert.Equal([number, panel], Visual.InDrawingOrder().Select(seen => new[] { number, panel }.FirstOrDefault(it => it.Tree().Contains(seen.Object))).OfType<SceneObject>().Distinct());
    }

    /// <summary>
    /// In the order of the path, since Footsteps adds its stones that way.
    /// </summary>
    static IEnumerable<Vector2> Seen(string mark) => Scenes.Find("Footsteps")!.Children.Where(stone => stone.Child(mark)!.IsActive).Select(stone => stone.Position);

    static SceneObject Number(int value) => Scenes.Find($"Number {value}")!;

    /// <summary>
    /// Goes past PullLever and its check of CanPull, so the dice are known and a sum can be set up
    /// at any time; then waits for them to fall.
    /// </summary>
    static void Throw(Play play, Roll roll)
    {
        Level.Begin(roll);
        play.Wait(1);
    }

    /// <summary>
    /// The half second lets the number arrive before the next step of a test.
    /// </summary>
    static void Lay(Play play, int value, int slot)
    {
        play.Drag(Number(value), Level.slots[slot].Object);
        play.Wait(0.5f);
    }

    /// <summary>
    /// The mountain is chosen while the menu is still open, because going to the game already reads
    /// the level index for its song. Whoever calls this owns the Play and has to dispose of it.
    /// </summary>
    static Play Begin(int level)
    {
        Play play = Play.Game("dice-board");
        for (int i = 0; i < level; i++) EE2_GameManager.instance.AddLevelIndex();
        play.Tap("Play");
        play.Wait(1);
        play.Until(() => Level.CanPull, seconds: 10, meanwhile: play.Fairly);
        return play;
    }
}
