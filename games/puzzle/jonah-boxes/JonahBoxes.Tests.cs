/*
 * Plays the game through its scenes to check that the lands can be solved, and that being stuck,
 * the sign on the gate and running out of time work as they should. Most tests start with Begin,
 * which loads one land without its tutorial, and then wait for a state with a limit in seconds.
 * Several rely on how many boxes a land in levels.txt has and where they stand.
 */
namespace Kelmo.Games.HistoriaJonas2;

public sealed class JonahBoxesTests
{
    const string Game = "jonah-boxes";

    /// <summary>Who changes levels.txt is told here what went wrong.</summary>
    [Fact]
    public void Each_land_can_be_solved_and_takes_a_little_longer_than_the_one_before()
    {
        using Play play = Play.Game(Game);
        int[] pushes = [.. Enumerable.Range(0, Land.Count).Select(number =>
        {
            Scenes.Load(Land.SceneOf(number));
            play.Wait(0.3f);
            BoxYard yard = play.Find<BoxYard>();
            // The yard needs time to work out its solution; until then Ahead is null and it isn't
            // stuck either.
            play.Until(() => yard.Ahead is not null || yard.IsStuck, seconds: 30);
            Assert.False(yard.IsStuck, $"Nobody can solve land {number + 1}");
            return yard.Ahead!.Count;
        })];
        // Compares the counts with themselves in rising order. Equal neighbours pass: 3, 5, 5 is
        // fine, 3, 6, 5 fails.
        Assert.Equal(pushes.Order(), pushes);
    }

    /// <param name="won">Lands before this one.</param>
    [Theory, InlineData(0), InlineData(1)]
    public void Who_gets_a_box_stuck_is_shown_how_to_begin_again_and_sees_no_second_tutorial(int won)
    {
        using Play play = Begin(0);
        // Has to come after Begin, because the first frame of a land writes its own number into
        // Led.Level.
        Led.Level = won;
        // Single throws unless the first land has exactly one box.
        SceneObject box = play.Find<BoxYard>().Boxes.Single();
        play.Wait(1);
        Assert.False(play.Find<BoxYard>().IsStuck);
        // Puts the box straight on a place from which it can't reach the hole, so this depends on
        // the map of the first land.
        box.WorldPosition = Field.Middle(2, 1);
        play.Until(() => Scenes.FindAll<PressHere>().Any(help => help.Shown?.Name == "Again"), seconds: 3);
        play.Tap("Again");
        play.Wait(0.5f);
        Assert.False(play.Find<BoxYard>().IsStuck);
        // The first land has a tutorial, and the clock starts through CloseTutorial: a running
        // clock shows that the tutorial was skipped.
        Assert.True(play.Find<HJ2_GameManager>().shouldStartTimer);
    }

    [Fact]
    public void The_sign_on_the_gate_shows_how_many_holes_have_their_box()
    {
        using Play play = Begin(1);
        var yard = play.Find<BoxYard>();
        int Done() => Scenes.Find("Sign")!.Tree().Count(it => it.Name == "Done");
        Assert.Equal(0, Done());
        // One box left has to mean one hole filled, so this land must begin with two.
        play.Until(() => yard.Boxes.Count() == 1, seconds: 60, meanwhile: play.Fairly);
        play.Wait(0.1f);
        Assert.Equal(1, Done());
    }

    [Fact]
    public void When_time_is_up_the_land_is_lost_once_and_can_be_tried_again()
    {
        using Play play = Begin(0);
        play.Find<HJ2_GameManager>().timer = 1;
        play.Press(Key.Left);
        play.Until(() => play.CanTap("Again") && play.Sees("Time is up"), seconds: 3);
        play.Wait(0.5f);
        SceneObject jonah = play.Find<HJ2_PlayerBehaviour>().Object;
        Vector2 there = jonah.WorldPosition;
        play.Press(Key.Right, 1);
        // Jonah walks 5 units a second, so a second of Right would show clearly if he could still
        // be steered behind the panel.
        Assert.Equal(there, jonah.WorldPosition);
    }

    /// <summary>The first land must not be lost by who needs ten seconds for each push.</summary>
    [Fact]
    public void A_slow_child_gets_through_the_first_lands()
    {
        using Play play = Begin(0);
        foreach (int number in new[] { 0, 1 })
            play.Until(() => play.Scene == Land.SceneOf(number + 1), seconds: 230, meanwhile: () =>
            {
                // Ahead holds the pushes still to come. When their number falls, say from 4 to 3,
                // a push is done and the child rests ten seconds. If the next land has no solution
                // yet, the comparison with null is false and nobody waits.
                int? before = play.Find<BoxYard>().Ahead?.Count;
                play.Fairly();
                if (Scenes.Find<BoxYard>()?.Ahead?.Count < before) play.Wait(10);
            });
    }

    /// <summary>
    /// The caller owns the Play and has to dispose of it.
    /// </summary>
    static Play Begin(int number)
    {
        Play play = Play.Game(Game);
        // Set before loading, because the land reads it in its first frame, which the short wait
        // below lets pass.
        HJ2_GameManager.shouldDestroyTutorialCanvas = true;
        Scenes.Load(Land.SceneOf(number));
        play.Wait(0.3f);
        return play;
    }
}
