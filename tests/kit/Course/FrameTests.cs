/*
 * Checks the parts that frame a game: clocks, spoken stories, dragged cards and held buttons. Each
 * test builds its scene with Open and moves time on with Frames, sixty to the second, so the
 * expected times are counts of frames. Pointer and keys go in through world.Input. The small
 * classes at the end derive from the clock bases and count how often the end is called, which
 * shows that a game ends once and not again.
 */
namespace Kelmo.Tests.Kit;

/// <summary>What many games are framed with.</summary>
public sealed class FrameTests : WorldTests
{
    /// <summary>A clock of 2:30 must not last 2:32.</summary>
    [Fact]
    public void A_clock_ticks_every_sixty_frames()
    {
        int ticks = 0;
        Open(new SceneObject("Clock") { new SecondClock(() => ticks++) });
        // 9000 frames. A clock that took 61 for a tick would have reached 147 here.
        Frames(60 * 150);
        Assert.Equal(150, ticks);
    }

    /// <summary>No line is said over another one.</summary>
    [Fact]
    public void A_story_goes_on_when_a_line_has_been_said()
    {
        var miriam = new Art.Person(Art.Cast.Miriam);
        var talk = new Talk(at: (0, 200), miriam.View);
        var story = new EachFrame(() => { });
        int said = 0;
        Open(miriam, talk, new SceneObject("Story") { story });
        IEnumerator<Wait> Tell()
        {
            // The count rises after the wait is over, so said is the number of lines finished, not
            // begun.
            for (; said < 2; said++) yield return talk.Say("Where is he?");
        }
        story.Run(Tell());
        // Read after the story has started, since the length is that of the line being spoken.
        int line = (int)(talk.Voice.Seconds * 60);
        // Five frames before the end of the first line, then five after it, then ten after the
        // second, which has the same words and so the same length.
        Frames(line - 5);
        Assert.Equal((0, true), (said, miriam.View.TalksWhile!()));
        Frames(10);
        Assert.Equal((1, true), (said, talk.Voice.IsSpeaking));
        Frames(line + 5);
        Assert.Equal((2, false), (said, miriam.View.TalksWhile!()));
    }

    [Fact]
    public void A_solved_puzzle_is_not_lost_by_its_clock()
    {
        var text = new Label("", new TextStyle(20, default));
        var game = new Puzzle { initialTimer = 125, timerText = text };
        Open(new SceneObject("Puzzle") { game, text });
        Frames(600);
        Assert.Equal("", text.Text);
        game.shouldStartTimer = true;                                 // the tutorial is over
        Frames(600);
        Assert.Equal("02:05", text.Text);                             // it waits for the first move
        world.Input.KeyDown(Key.Left);
        Frames(30);
        // Half a second after the first key 124.5 seconds are left, and the text rounds down:
        // 2:04.
        Assert.Equal("02:04", text.Text);
        game.shouldStartTimer = false;                                // won
        // 200 seconds are more than what is left, so a clock that still ran would lose the game
        // here.
        Frames(60 * 200);
        Assert.Equal(0, game.Lost);
        game.shouldStartTimer = true;
        Frames(60 * 200);
        Assert.Equal(1, game.Lost);
    }

    [Theory]
    [InlineData(10, 0, "00:06")]
    [InlineData(0, 10, "00:03")]
    public void A_story_s_clock_runs_up_or_down_and_ends_once(int from, int to, string afterThreeAndAHalf)
    {
        var text = new Label("", new TextStyle(20, default));
        var clock = new SandClock { m_initialSeconds = from, m_finalSeconds = to };
        Open(new SceneObject("Clock") { clock, new SceneObject("Text") { text } });
        // 3.5 seconds: down from 10 leaves 6.5 and up from 0 gives 3.5, both shown rounded down.
        Frames(210);
        Assert.Equal((afterThreeAndAHalf, 0), (text.Text, clock.Ends));
        // Runs more than 13 seconds past the end, where a clock that didn't stop would call
        // EndGame again.
        Frames(60 * 20);
        Assert.Equal(1, SandClock.instance.Ends);
    }

    [Fact]
    public void A_card_that_is_dragged_out_of_a_row_finds_its_own_place_again()
    {
        var star = Art.Pen.Draw(Art.Things.Splash);
        SceneObject[] cards = [.. "abc".Select(letter => new SceneObject($"{letter}") { new DragPiece(), new Image(star) { Touchable = true } })];
        Open(new SceneObject("Row") { new Grid(3, 300, 0), cards });
        world.Input.PointerDown(new(-300, 0));
        world.Input.PointerMove(new(10, 0));
        Frames(3);
        // The card being dragged comes first, above the one whose place it covers.
        Assert.Equal([cards[0], cards[1]], world.Input.HitsAt(new(10, 0)));
        world.Input.PointerUp(new(10, 0));
        // Time to go home. The drop over the middle card must not change the order of the row.
        Frames(60);
        Assert.Equal([-300, 0, 300], cards.Select(card => card.X));
    }

    /// <summary>No hero walks on by himself.</summary>
    [Fact]
    public void A_button_that_is_hidden_while_it_is_held_tells_its_release()
    {
        var told = new List<string>();
        var button = new Art.RoundButton(Art.Icon.Left, SkiaSharp.SKColors.Teal, () => { });
        var left = new SceneObject("Left") { button, new HoldSignal(button) { OnDown = () => told.Add("down"), OnUp = () => told.Add("up") } };
        Open(left);
        world.Input.PointerDown(default);
        Frames(2);
        // The pointer is still down and no frame follows, so the release must be told within this
        // assignment.
        left.Active = false;
        Assert.Equal(["down", "up"], told);
    }

    sealed class Puzzle : PanelGame
    {
        public int Lost;

        protected override void TimeIsUp() => Lost++;
    }

    sealed class SandClock : StoryClock<SandClock>
    {
        public int Ends;

        protected override void EndGame() => Ends++;
    }
}
