/*
 * Plays the race by pressed keys and taps, puts the car where a case needs it, lets time pass and
 * then compares what the scene holds. Begin leads through the menu and past the page to a race
 * that is ready to start; only the test of that page takes those steps itself. The order within a
 * test matters, because the car keeps its last direction and hearts, laps and best times carry
 * over from one step to the next.
 */
namespace MuralhasDeJerico2;

public sealed class WallsRaceTests
{
    /// <summary>
    /// Looked up at each use and not kept, so that a test which restarts the race reads the manager
    /// that is in the scene by then.
    /// </summary>
    static MJ2_GameManager Game => Scenes.Find<MJ2_GameManager>()!;

    static MJ2_CarController Car => Scenes.Find<MJ2_CarController>()!;

    static Vector2 Line => Scenes.Find("Line")!.WorldPosition;

    /// <summary>Who changes track.txt is told here what went wrong.</summary>
    [Fact]
    public void The_road_leads_round_the_city_past_all_that_lies_on_it()
    {
        using Play play = Begin();
        Scenes.Find("Barrier")!.Active = false;
        // A failing Assert.Empty prints what the collection holds, so whatever Lost returns stands
        // in the message.
        Assert.Empty(new Ways(RaceScene.ReadField()).Lost('@'));
    }

    /// <summary>
    /// Tries three ways over the line: sideways, downwards and upwards. Only the last may count,
    /// and only once for each visit to the other side of the city.
    /// </summary>
    [Fact]
    public void Only_who_drives_up_over_the_line_has_done_a_round_and_then_the_gate_closes_behind_him()
    {
        using Play play = Begin();
        play.Press(Key.Up);
        Car.Object.WorldPosition = Line + new Vector2(22, -2);        // the other side of the city
        play.Press(Key.Right);
        play.Wait(0.1f);
        // Right is still the last key, so the car crosses at the line's own height, from 1.2 to
        // its left.
        Car.Object.WorldPosition = Line + new Vector2(-1.2f, 0);
        play.Wait(0.3f);
        // From just above the line the car now drives down over it, which must not count either.
        Car.Object.WorldPosition = Line + new Vector2(0, 0.3f);
        play.Press(Key.Down);
        play.Wait(0.3f);
        Assert.Equal(0, Game.numberOfLaps);
        // From below and upwards, with the far side visited at the start: this is the round that
        // counts.
        Car.Object.WorldPosition = Line - new Vector2(0, 1.5f);
        play.Press(Key.Up);
        play.Until(() => Game.numberOfLaps == 1 && Scenes.Find("Barrier") is { Active: true }, seconds: 5);
        Assert.DoesNotContain(Scenes.Objects(), it => it.Name.StartsWith("Wave"));           // the horn is heard from the second round on
        play.Press(Key.Down);
        play.Wait(4);
        // Four seconds of driving down have not brought the car back to the line: the closed
        // barrier holds it more than 1 above.
        Assert.True(Car.Object.WorldPosition.Y > Line.Y + 1);
        // The same drive as the one that counted, but without the far side in between, so the laps
        // stay at 1.
        Car.Object.WorldPosition = Line - new Vector2(0, 1.5f);       // who only drives to and fro
        play.Press(Key.Up);
        play.Wait(2);
        Assert.Equal(1, Game.numberOfLaps);
    }

    [Fact]
    public void Who_stands_at_a_wall_is_shown_the_arrow_that_leads_on()
    {
        using Play play = Begin();
        play.Press(Key.Up);
        play.Until(() => Car.IsStuck, seconds: 20);                   // in the corner after the first road
        PressHere help = play.Find<PressHere>();
        play.Until(() => help.Shown is not null, seconds: 7);
        Assert.Equal(Art.SteerCross.ArrowAt(Vector2.UnitX), help.Shown!.Position);
        play.Press(Key.Right);
        play.Wait(1.5f);
        // Passes in both good cases: the arrow points elsewhere, or none is shown and the position
        // is null.
        Assert.NotEqual(Art.SteerCross.ArrowAt(Vector2.UnitX), help.Shown?.Position);
    }

    /// <summary>However far out the car has slid there: towards the city it would only go back.</summary>
    [Theory, InlineData(3, 17, 1, 0), InlineData(27, 17, 0, -1), InlineData(27, 3, -1, 0), InlineData(3, 3, 0, 1)]
    public void At_a_corner_the_hand_leads_on(float x, float y, float right, float up)
    {
        using Play play = Begin();
        Car.Object.WorldPosition = new(x, y);
        Assert.Equal(new Vector2(right, up), Road.Next(Car, late: 0));
    }

    [Fact]
    public void A_snake_costs_a_heart_and_hides_until_its_place_is_free()
    {
        using Play play = Begin();
        play.Press(Key.Up);
        SceneObject snake = Scenes.Find("Snake")!;
        Car.Object.WorldPosition = snake.WorldPosition;
        play.Wait(0.5f);
        // Half a second after the bite one heart is gone and the car is held; 1.2 seconds later it
        // may go again.
        Assert.Equal((2, false), (Game.vida, Game.canMove));
        play.Wait(1.2f);
        Assert.True(Game.canMove);
        // Keeps the car standing on the snake's place. For these ten seconds the snake must stay
        // invisible and take no second heart.
        Car.move = false;
        Car.Object.WorldPosition = snake.WorldPosition;
        play.Wait(10);
        Assert.Equal((2, 0), (Game.vida, snake.Alpha));
        // One move tests two things: the mushroom gives the heart back, and the snake's place
        // becomes free, so it shows again.
        Car.Object.WorldPosition = Scenes.Find("Mushroom")!.WorldPosition;
        play.Wait(1);
        Assert.Equal((3, 1), (Game.vida, snake.Alpha));
    }

    [Fact]
    public void After_the_last_heart_the_race_is_lost_once()
    {
        using Play play = Begin();
        play.Press(Key.Up);
        // One loss more than there are hearts, and then three finished laps: after the defeat
        // neither may turn it into a victory or enter a time.
        for (int i = 0; i < 4; i++) Game.LoseLife();
        for (int i = 0; i < 3; i++) Game.KiroFinishLap();
        play.Until(() => play.Sees("The car broke down!"), seconds: 3);
        Assert.False(play.Sees("The walls fell down!"));
        Assert.Equal(0, BestThree.Score(0));
    }

    [Fact]
    public void The_three_best_times_are_kept_and_an_equal_one_goes_before_the_older()
    {
        using Play play = Begin();
        // Step by step: 80; 65, 80; then the third entry goes before the first 80; 90 is too slow;
        // 70 pushes the first 80 out. What stays is 65, 70 and the later 80.
        foreach (var (seconds, text) in new[] { (80f, "first"), (65f, "second"), (80f, "third"), (90f, "slow"), (70f, "last") }) Game.bestTimes.Enter(seconds, text);
        Assert.Equal([65, 70, 80], Enumerable.Range(0, 3).Select(BestThree.Score));
        // Places count from 0, so this is the last of the three, and its text tells which of the
        // two equal times was kept.
        string position = Preferences.GetString("Position2");
        Assert.StartsWith("third" + new string(' ', 53), position);
        Assert.Matches(@" \d\d/\d\d/\d{4}$", position);
    }

    [Fact]
    public void The_page_comes_once_and_until_it_is_left_nobody_drives()
    {
        using Play play = Play.Game("walls-race");
        play.Tap("Play");
        play.Wait(1);
        play.Press(Key.Up);
        // The page still lies over the race, so the key pressed before must not have started the
        // clock.
        Assert.False(Game.shouldStartTimer);
        play.Tap("On");
        play.Wait(1);
        play.Press(Key.Up);
        Assert.True(Game.shouldStartTimer);
        Game.RestartGame();
        play.Wait(1.5f);
        // After a restart the page is not shown again, and the first key starts the clock at once.
        Assert.False(play.CanTap("On"));
        play.Press(Key.Up);
        Assert.True(Game.shouldStartTimer);
    }

    /// <summary>Also who lost the last race sees what is to be beaten; once he drives, nothing lies over the road.</summary>
    [Fact]
    public void The_best_times_are_seen_before_the_race()
    {
        using Play play = Begin();
        Assert.False(play.Sees("1:05"));
        // Entered as 1:5 but looked for as 1:05: the seconds have to be shown with two digits.
        Game.bestTimes.Enter(65, "1:5");
        Game.RestartGame();
        play.Wait(1.2f);
        Assert.True(play.Sees("1:05"));
        play.Press(Key.Up);
        play.Wait(1);
        Assert.False(play.Sees("1:05"));
    }

    [Fact]
    public void Grumo_drives_round_and_never_to_the_last_place_of_his_way()
    {
        using Play play = Begin();
        MJ2_GrumoCar grumo = play.Find<MJ2_GrumoCar>();
        var goals = new HashSet<int>();
        play.Press(Key.Up);
        // Gathers each goal on the way. Waiting for more than two of them and then for 0 again
        // makes sure that he has gone round, and has not merely started.
        play.Until(() => goals.Count > 2 && grumo.currentNode == 0, seconds: 60, meanwhile: () => goals.Add(grumo.currentNode));
        // With ten nodes the highest goal is 8; the last one, 9, is never headed for.
        Assert.Equal(grumo.nodes.Count - 2, goals.Max());
        // He drives at 3 while Kiro is 8 or more away, and at 2 when nearer.
        Assert.Equal(Vector2.Distance(grumo.Object.WorldPosition, Car.Object.WorldPosition) >= 8 ? 3 : 2, grumo.grumoSpeed);
    }

    /// <summary>
    /// The caller disposes of what it gets. The wait at the end gives the page time to go before
    /// keys are pressed.
    /// </summary>
    static Play Begin()
    {
        Play play = Play.Game("walls-race");
        play.Tap("Play");
        play.Until(() => play.CanTap("On"), seconds: 3);
        play.Tap("On");
        play.Wait(1.2f);
        return play;
    }
}
