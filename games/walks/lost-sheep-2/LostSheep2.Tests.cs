/*
 * Plays the walk in its own scene and checks the yards, the bridges, the notices and the clock.
 * Begin opens the scene; after its wait OP2_HudManager.Events is the dispatcher of this game, so a
 * test can emit planks and messages without walking for them. The shepherd is set down by writing
 * WorldPosition, and keys are pressed where his walking itself counts. The waits between the steps
 * let the game answer, so the order of the calls matters.
 */
namespace Kelmo.Games.OvelhaPerdida2;

public sealed class LostSheep2Tests
{
    /// <summary>Who changes map.txt is told here what went wrong.</summary>
    [Fact]
    public void All_can_be_reached_once_the_boxes_are_in_their_holes_and_the_second_yard_takes_more_pushes()
    {
        using Play play = Begin();
        BoxYard[] yards = [.. Scenes.FindAll<BoxYard>()];
        // A yard does not know its solution at once: wait until each has either pushes ahead or is
        // known to be stuck.
        play.Until(() => yards.All(yard => yard.Ahead is not null || yard.IsStuck), seconds: 20);
        Assert.DoesNotContain(yards, yard => yard.IsStuck);
        // Sorted, so it does not matter which yard is found first: one needs 3 pushes and the
        // other 5.
        Assert.Equal([3, 5], yards.Select(yard => yard.Ahead!.Count).Order());
        Field field = GameScene.ReadField();
        // ToArray gathers all of them before the first is switched off, as switching off could
        // change what the searches still find.
        foreach (SceneObject it in yards.SelectMany(yard => yard.Boxes).Concat(Scenes.FindAll<OP2_Puzzle>().SelectMany(puzzle => puzzle.Yard.Object.Children)).ToArray()) it.Active = false;
        for (int i = 0; i < 3; i++) play.Find<OP2_GameManager>().Dispatcher.Emit(new OnPlankCollected());
        play.Wait(0.1f);
        Assert.Empty(new Ways(field).Lost('@'));
    }

    /// <summary>There are two, and each plank lies in both.</summary>
    [Theory, InlineData(0), InlineData(1)]
    public void A_bridge_tells_once_how_many_planks_are_missing_and_lets_nobody_over_before_the_last(int bridge)
    {
        using Play play = Begin();
        SceneObject shepherd = play.Find<OP2_PlayerController>().Object;
        // Three places left of the gap, so that he must walk through the trigger on the bank,
        // which reaches from 1.7 to 0.3 places before the gap.
        Vector2 bank = GameScene.ReadField().PlacesOf('=').ElementAt(bridge) - new Vector2(3, 0);
        void Cross()
        {
            shepherd.WorldPosition = bank;
            // At 3 places a second this is 7.5 places, enough to end 4.5 beyond the gap if nothing
            // bars him.
            play.Press(Key.Right, 2.5f);
        }
        int told = 0;
        OP2_HudManager.Events.Subscribe<OnBridgeReached>(_ => told++);
        Cross();
        // The second try with as few planks as before must stay silent; after two more planks the
        // bridge speaks again.
        Cross();
        Assert.Equal(1, told);
        for (int i = 0; i < 2; i++) OP2_HudManager.Events.Emit(new OnPlankCollected());
        Cross();
        Assert.Equal(2, told);
        // He is held between one place before the gap's middle and 0.3 behind it.
        Assert.InRange(shepherd.X, bank.X + 2, bank.X + 3.3f);
        OP2_HudManager.Events.Emit(new OnPlankCollected());
        Cross();
        Assert.True(shepherd.X > bank.X + 4.5f);
    }

    [Fact]
    public void What_a_bridge_tells_is_said_to_its_end()
    {
        using Play play = Begin();
        // One place left of the gap is the middle of the bank's trigger, so the bridge speaks
        // without a step.
        play.Find<OP2_PlayerController>().Object.WorldPosition = GameScene.ReadField().PlacesOf('=').First() - Vector2.UnitX;
        play.Until(() => Scenes.Find("Notice") is { Active: true }, seconds: 1);
        SceneObject notice = Scenes.Find("Notice")!;
        bool speaks = true;
        // Keeps what the voice did when the notice was last seen open. It starts as true, so a
        // notice that closes in the middle of a word fails the test.
        play.Until(() => !notice.Active, seconds: 15, meanwhile: () => speaks = notice.Active ? notice.Find<SpokenText>()!.IsSpeaking : speaks);
        Assert.False(speaks);
    }

    [Fact]
    public void Who_finds_the_sheep_at_once_still_hears_all_of_it()
    {
        using Play play = Begin();
        OP2_HudManager.Events.Emit(new OnBridgeReached { Message = new("The bridge is fixed!", "Go across!", "She’s right there!"), PlankCount = 3 });
        SpokenText voice = Scenes.Find("Notice")!.Find<SpokenText>()!;
        // He stands at the sheep while the words have just begun, so the white has to wait for
        // them.
        play.Find<OP2_PlayerController>().Object.WorldPosition = play.Find<OP2_Sheep>().Object.WorldPosition;
        bool speaks = true;
        play.Until(() => play.Scene == "Final", seconds: 12, meanwhile: () => speaks = voice.IsSpeaking);
        Assert.False(speaks);
    }

    [Fact]
    public void A_stuck_box_can_be_had_anew_and_a_yard_left_half_solved_is_as_at_first()
    {
        using Play play = Begin();
        SceneObject shepherd = play.Find<OP2_PlayerController>().Object;
        BoxYard yard = Scenes.FindAll<BoxYard>().MinBy(it => Vector2.Distance(it.Middle, shepherd.WorldPosition))!;
        SceneObject box = yard.Boxes.Single();
        // The entrance is the place left of the box, from where walking right pushes it; one more
        // to the left he is out of the yard.
        Vector2 start = box.WorldPosition, entrance = start - Vector2.UnitX, outside = start - new Vector2(2, 0);
        shepherd.WorldPosition = entrance;
        play.Wait(0.3f);
        box.WorldPosition = start + new Vector2(1, 1);                // at the upper wall
        play.Until(() => Scenes.FindAll<PressHere>().Any(help => help.Shown?.Name == "Again"), seconds: 5);
        play.Tap("Again");
        // The button first fades to white for 0.6 seconds, then the yard is reset, then the white
        // goes in another 0.6.
        play.Wait(2);
        Assert.Equal(start, box.WorldPosition);
        Assert.InRange(Vector2.Distance(entrance, shepherd.WorldPosition), 0, 0.01f);
        play.Press(Key.Right, 0.6f);
        Assert.NotEqual(start, box.WorldPosition);
        // This time no button is tapped: leaving and coming back must be enough to put the box at
        // its start.
        shepherd.WorldPosition = outside;
        play.Wait(0.2f);
        shepherd.WorldPosition = entrance;
        play.Wait(0.2f);
        Assert.Equal(start, box.WorldPosition);
    }

    [Fact]
    public void The_clock_goes_on_while_a_plank_flies_to_the_bridge()
    {
        using Play play = Begin();
        var game = play.Find<OP2_GameManager>();
        // The clock stands until the first step, so without this there would be nothing to
        // measure.
        play.Press(Key.Up, 0.2f);
        play.Find<OP2_PlayerController>().Object.WorldPosition = play.Find<OP2_Plank>().Object.WorldPosition;
        play.Until(() => !game.MayWalk, seconds: 1);
        float before = game.m_gameTime;
        play.Wait(1);
        // He still rests after the measured second, so the clock ran while he could not walk.
        Assert.False(game.MayWalk);
        Assert.InRange(before - game.m_gameTime, 0.9f, 1.1f);
    }

    [Fact]
    public void The_clock_waits_for_the_first_step_and_when_it_has_run_out_nobody_walks_or_finds_the_sheep()
    {
        using Play play = Begin();
        var game = play.Find<OP2_GameManager>();
        play.Wait(5);
        Assert.Equal(300, game.m_gameTime);
        play.Press(Key.Up, 0.2f);
        // Spares the test nearly five minutes; the clock already runs, as a step was made.
        game.m_gameTime = 0.5f;
        play.Until(() => play.CanTap("Again") && play.Sees("Time is up"), seconds: 3);
        SceneObject shepherd = play.Find<OP2_PlayerController>().Object;
        shepherd.WorldPosition = play.Find<OP2_Sheep>().Object.WorldPosition;
        // A second of walking would take him 3 places away, if he still could.
        play.Press(Key.Left, 1);
        Assert.InRange(Vector2.Distance(play.Find<OP2_Sheep>().Object.WorldPosition, shepherd.WorldPosition), 0, 0.01f);
        // Long enough for the last scene to come, had the sheep counted as found. Time took the
        // end first, so Find returns false.
        play.Wait(4);
        Assert.Equal("Game", play.Scene);
        play.Tap("Again");
        play.Wait(1);
        Assert.Equal(300, play.Find<OP2_GameManager>().m_gameTime);
    }

    /// <summary>
    /// Goes past menu and tutorial. The half second lets the manager's first frame lay the HUD over
    /// the land, which also sets the dispatcher the tests emit on.
    /// </summary>
    static Play Begin()
    {
        Play play = Play.Game("lost-sheep-2");
        Scenes.Load("Game");
        play.Wait(0.5f);
        return play;
    }
}
