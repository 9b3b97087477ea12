/*
 * Plays colour-boxes through its real scenes and checks the rules of winning, losing, pausing and
 * calling colours. Most tests start with Begin, which goes through the menu and the explanation up
 * to the first called colour, and then tap, press or wait through the Play object. Game, Boxes and
 * Called search the active scene at each use, so after "Again" they give the new round and not the
 * old one. Two tests go further inside: one builds a Stage by hand, the other moves the boxes
 * without any jump.
 */
using Art;

namespace Kelmo.Games.PauloESilaoNaPrisao2;

public sealed class ColourBoxesTests
{
    static PSP2_GameManager Game => Scenes.Find<PSP2_GameManager>()!;

    static PSP2_BoxesManager Boxes => Scenes.Find<PSP2_BoxesManager>()!;

    static SignedColour Called => Scenes.Find<PSP2_ColorPicker>()!.currentRightColor!;

    /// <param name="looks">Seconds before each jump. Who needs a second finds the whole name, who needs five still wins.</param>
    [Theory, InlineData(1, 1.1f, 5), InlineData(2, 1.1f, 5), InlineData(3, 1.1f, 5), InlineData(4, 1.1f, 5), InlineData(5, 5, 1)]
    public void A_slow_child_hops_to_the_end_of_the_song(int luck, float looks, int letters)
    {
        using Play play = Begin(luck);
        var eyes = new FairPlayer();
        float looked = 0;
        play.Until(() => Game.IsOver, seconds: 150, meanwhile: () =>
        {
            // Counts only while the first jump button can be pressed and falls back to 0 during a
            // jump. So each jump is preceded by a full pause of the given length.
            looked = Game.jumpButtons[0].Interactable ? looked + Time.Delta : 0;
            if (looked > looks) eyes.Play(play);
        });
        // The fair player never lands wrongly, so a lost life here means that the game offered no
        // right box or counted a right one as wrong.
        Assert.Equal(3, Game.lifes);
        Assert.True(Scenes.Find<PSP2_JesusLettersManager>()!.letterID >= letters);
        play.Until(() => play.CanTap("Next"), seconds: 4);
        play.Tap("Next");
        play.Celebrate(seconds: 40);
    }

    /// <summary>On the box where the hand is shown, as a child does.</summary>
    [Fact]
    public void Four_taps_lead_through_the_explanation()
    {
        using Play play = Play.Game("colour-boxes");
        play.Tap("Play");
        play.Until(() => Scenes.Find<PSP2_TutorialManager>() is { firstSprite.Active: true }, seconds: 4);
        for (int tap = 0; tap < 4; tap++)
        {
            play.Wait(0.4f);
            // The same spot all four times, x -212 and y 46: the nearest box of the top lane.
            play.Tap(Board.At(Lane.Top, 0));
        }
        play.Until(() => play.Scene == "Game", seconds: 1);
    }

    [Fact]
    public void Three_wrong_boxes_end_the_game_for_good()
    {
        using Play play = Begin();
        for (int left = 3; left > 0; left--)
        {
            Assert.Equal(left, Game.lifes);
            // A box is wrong if its colour isn't the called one, or if something stands in the way
            // even though the colour is right.
            Jump(play, Board.Lanes.First(lane => Boxes.Next(lane).GetCurrentColor() != Called || Boxes.Next(lane).HaveObstacle()));
        }
        Assert.True(Game.IsOver);
        // Kept to show that the clock stands still after a loss. If it ran on, the long wait below
        // would reach the end of the song and bring up "Well done!" as well.
        float clock = Game.timer;
        play.Until(() => play.Sees("Oops!"), seconds: 3);
        play.Wait(120);                                               // the song is over meanwhile
        Assert.Equal(clock, Game.timer);
        Assert.False(play.Sees("Well done!"));
        play.Tap("Again");
        play.Until(() => !Game.IsOver, seconds: 3);
        Assert.Equal(3, Game.lifes);
    }

    [Fact]
    public void Without_another_jump_the_bar_lasts_for_half_a_minute()
    {
        using Play play = Begin();
        play.Wait(60);
        // A minute without any jump costs nothing: the bar begins to run only after the first one.
        Assert.Equal(PSP2_CountDownbar.Full, Game.bar.width);
        play.Fairly();
        play.Wait(25);
        Assert.False(Game.IsOver);
        // Together with the wait above, this sets the end between 25 and 27.5 seconds after the
        // jump. All three lives are still there, so it was the bar that ended the game.
        play.Until(() => Game.IsOver, seconds: 2.5f);
        Assert.Equal(3, Game.lifes);
        play.Until(() => play.CanTap("Again"), seconds: 4);
        play.Tap("Again");                                            // who has lost is waited for, but not to the end of the song
        play.Until(() => !Game.IsOver, seconds: 3);
        play.Wait(1);
        play.Fairly();
        play.Until(() => Game.IsOver, seconds: 45);
        Assert.Equal(0, Game.bar.width);
    }

    /// <summary>
    /// The pairs lie close to where the number changes: 80 still gives 1 and 81 gives 2, 680 gives
    /// 7 and the full 700 gives 8.
    /// </summary>
    [Theory, InlineData(700, 8), InlineData(680, 7), InlineData(281, 4), InlineData(81, 2), InlineData(80, 1), InlineData(1, 1)]
    public void The_number_beside_the_bar_tells_how_full_it_is(float width, int number)
    {
        using Play play = Begin();
        PSP2_CountDownbar bar = Game.bar;
        // Keeps the bar from running, so the frame below reads the very width that was set.
        bar.shouldStart = false;
        bar.width = width;
        play.Frame();
        Assert.Equal(number, bar.currentNumber);
        // More than fits in from any of the widths above, and then more than there is to take
        // away: the width has to stop at Full and at 0.
        bar.AddToNumber(8);
        Assert.Equal(PSP2_CountDownbar.Full, bar.width);
        bar.RemoveToNumber(9);
        Assert.Equal(0, bar.width);
    }

    [Fact]
    public void A_tap_during_a_jump_does_nothing()
    {
        using Play play = Begin();
        // A copy of the place before the jump, to measure from later.
        Vector2 wall = Scenes.Find("Cell")!.Position;
        play.Press(Key.Up);
        // Comes while the jump to the top lane is still under way. If it counted, Nuva would end
        // in another lane and the wall would take a second step.
        play.Press(Key.Down);
        play.Wait(2);
        Assert.Equal(Board.At(Lane.Top, Board.Nuva), Scenes.Find<PSP2_NuvaBehaviour>()!.Object.Position);
        // A step is 72 wide, but the wall only glides towards its goal, so a little may still be
        // missing after two seconds. Two steps would come to about 144.
        Assert.InRange(wall.X - Scenes.Find("Cell")!.X, 60, 73);      // one step, not two
    }

    /// <summary>The music is as long as the game: both wait for the child.</summary>
    [Fact]
    public void Nothing_runs_in_the_pause()
    {
        using Play play = Begin();
        // Without a first jump the bar wouldn't run at all, and its standing still in the pause
        // would prove nothing.
        play.Fairly();
        play.Wait(3);
        play.Tap("Pause");
        play.Wait(0.5f);
        var before = (Game.timer, Game.bar.width);
        play.Wait(40);
        Assert.Equal(before, (Game.timer, Game.bar.width));
        play.Tap("Resume");
        play.Wait(1);
        Assert.True(Game.timer < before.timer && Game.bar.width < before.width);
    }

    [Fact]
    public void Without_music_the_game_is_not_won_at_once()
    {
        using Play play = Play.Game("colour-boxes");
        // Play isn't tapped here: the stage is added to the opening scene and begun by hand.
        var stage = new Stage();
        Scenes.Active.Add(stage.Land);
        Scenes.Active.Add(new Canvas { stage.Hud });
        stage.Game.Begin();
        play.Wait(5);
        Assert.False(stage.Game.IsOver);
        // After five seconds the timer must have most of its minute left, so the missing music
        // isn't taken for a finished song.
        Assert.InRange(stage.Game.timer, 50, 60);
    }

    /// <summary>Whatever comes: one can land rightly, and the call leads to the letter.</summary>
    [Fact]
    public void The_called_colour_always_lies_on_a_free_box()
    {
        using Play play = Begin();
        PSP2_ColorPicker picker = Scenes.Find<PSP2_ColorPicker>()!;
        for (int turn = 0; turn < 500; turn++)
        {
            // Things are put on the far box, column 3, and each update brings them one column
            // nearer. What comes in turn 0 therefore lies in column 0 after the update of turn 2.
            if (turn % 7 == 0) Boxes.SpawnLetterInRandomLine(Pictures.Letter('J'));
            else Boxes.SpawnObjectInRandomLine();
            Boxes.UpdateAllLines();
            // Has to follow the update, because the choice depends on the boxes that are nearest
            // now.
            picker.ChooseNextColor();
            PSP2_BoxBehaviour[] next = [.. Board.Lanes.Select(Boxes.Next)];
            Assert.Contains(next, box => box.GetCurrentColor() == Called && !box.HaveObstacle());
            Assert.DoesNotContain(next, box => box.HaveLetter() && box.GetCurrentColor() != Called);
            // One thing at most is added each turn and all lanes move together, so two can never
            // arrive side by side.
            Assert.True(next.Count(box => box.HaveLetter() || box.HaveObstacle()) <= 1);
            // Takes the letter away as a landing would; otherwise the next update would carry it
            // on to the boxes behind Nuva.
            foreach (PSP2_BoxBehaviour box in next.Where(box => box.HaveLetter())) box.Clear();
        }
    }

    static void Jump(Play play, Lane lane)
    {
        // The buttons stand in the order of Lane, so the lane serves as index. The wait at the end
        // lets the landing be counted before the caller checks anything.
        play.Until(() => Game.jumpButtons[(int)lane].Interactable, seconds: 2);
        play.Tap(Game.jumpButtons[(int)lane].Object);
        play.Wait(1);
    }

    /// <summary>To the moment when the first colour is called.</summary>
    static Play Begin(int luck = 1)
    {
        // The same luck gives the same run, so a failure can be repeated.
        Play play = Play.Game("colour-boxes", luck: luck);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game", seconds: 60, meanwhile: play.ReadOn);
        // One more frame, so that the new scene has called its first colour before a test reads
        // it.
        play.Frame();
        return play;
    }
}
