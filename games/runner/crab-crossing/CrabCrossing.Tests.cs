/*
 * Plays the game through a Play, which holds keys, taps buttons and waits for a condition within a
 * number of seconds. Begin brings each test to the first moment of walking; from there it steers
 * by play.Fairly, by a delayed rule of its own, or by fixed presses. Results are read from the
 * game's singletons and the texts on the screen. A key given to Keep stays held until the next
 * Keep.
 */
namespace Kelmo.Games.RiverCrossing;

public sealed class CrabCrossingTests
{
    const string Game = "crab-crossing";

    static TRJ2_GameManager Manager => TRJ2_GameManager.instance;

    static TRJ2_UIController Hud => TRJ2_UIController.instance;

    [Fact]
    public void A_child_who_waits_for_the_crabs_reaches_the_far_bank()
    {
        using Play play = Begin();
        play.Until(() => play.Scene == "Victory", seconds: 300, meanwhile: play.Fairly);
        play.Celebrate(seconds: 30);
    }

    /// <summary>Sees who is out or looks out, never reckons when somebody will come, and needs most of a second to act.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8)]
    public void A_slow_child_reaches_the_priests(int luck)
    {
        const int Frames = 48;
        using Play play = Begin(luck);
        // The queue stays 48 long between frames: each frame puts in what he sees now and acts on
        // what he saw 48 frames ago. The values it starts with keep him standing at first.
        var seen = new Queue<bool>(Enumerable.Repeat(false, Frames));
        play.Until(() => play.Sees("Well done!"), seconds: 180, meanwhile: () =>
        {
            // True when nobody awake or about to rise is between 0 and 370 ahead; whoever he has
            // passed doesn't stop him.
            seen.Enqueue(!Scenes.FindAll<TRJ2_ObstacleBehaviour>().Any(it => (it.active || it.IsAboutToRise) && Ahead(it) is > 0 and < 370));
            play.Keep(seen.Dequeue() ? [Key.Right] : []);
        });
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8)]
    public void Who_only_holds_the_button_loses_and_stands_still_behind_the_panel(int luck)
    {
        using Play play = Begin(luck);
        play.Keep(Key.Right);
        play.Until(() => Hud.lives == 0, seconds: 60);
        float here = Walker.X;
        // The key is still held during these two seconds, so an unchanged X shows that the lost
        // game takes no more steps.
        play.Wait(2);
        Assert.Equal(here, Walker.X);
        play.Keep();
        play.Tap("Again");
        play.Until(() => play.Sees("Level 1"), seconds: 3);
        Assert.Equal(3, Hud.lives);
    }

    /// <summary>However slowly he goes the last steps: the same people don't stand there twice.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void The_far_bank_comes_once(int luck)
    {
        using Play play = Begin(luck);
        Manager.UpgradeLevelIndex();
        Manager.RestartGame();
        play.Until(() => play.Scene == "Victory", seconds: 300, meanwhile: () =>
        {
            play.Fairly();
            Assert.InRange(Scenes.FindAll<TRJ2_ObstacleBehaviour>().Count(it => it.isFinal), 0, 1);
        });
    }

    /// <summary>One pinch, one heart: whoever pinched is gone, though others stay.</summary>
    [Fact]
    public void An_older_crab_takes_one_heart_only()
    {
        using Play play = Begin();
        Manager.UpgradeLevelIndex();
        Manager.RestartGame();
        play.Until(() => play.Sees("Level 2") && play.CanTap("Next"), seconds: 3);
        play.Tap("Next");
        SceneObject crabs = Scenes.Find("Crabs")!;
        play.Until(() => crabs.Children.Count >= 2, seconds: 60, meanwhile: play.Fairly);
        // He stands still from here, so that only the crab put under him can cost a heart.
        play.Keep();
        int before = Hud.lives;
        SceneObject oldest = crabs.Children[^1];
        oldest.Get<TRJ2_ObstacleBehaviour>().active = true;
        oldest.WorldPosition = new(Walker.X, oldest.WorldPosition.Y);
        play.Wait(1);
        Assert.Equal(before - 1, Hud.lives);
        Assert.False(oldest.Alive());
    }

    /// <summary>In the second level the stones lie so close that one often stops on one for the next.</summary>
    [Theory, InlineData(60), InlineData(97)]
    public void Who_stops_on_a_stone_holds_it_down_and_is_shown_to_step_off(float ahead)
    {
        using Play play = Begin();
        play.Until(() => Scenes.FindAll<TRJ2_ObstacleBehaviour>().Any(it => !it.active && !it.isFinal), seconds: 20, meanwhile: play.Fairly);
        play.Keep();
        TRJ2_ObstacleBehaviour below = Scenes.FindAll<TRJ2_ObstacleBehaviour>().First(it => !it.active);
        play.Until(() => below.Left < 1.7f, seconds: 5);
        // Both distances lie within Lookout.Reach of 100, but Lookout passes over whatever is no
        // farther than 90. At 60 the way counts as free anyway; at 97 only if the time left is
        // enough to get past.
        below.Object.WorldPosition = new(Walker.X + ahead, below.Object.WorldPosition.Y);
        // Longer than any hiding time in Obstacles.Few, which is 4.4 at most: a stone not held
        // down would have risen by now.
        play.Wait(8);
        Assert.Equal((false, false, true), (below.active, below.IsAboutToRise, Lookout.IsWayFree()));
        play.Press(Key.Right, 1.2f);
        play.Until(() => below.active, seconds: 3);
        Assert.Equal(3, Hud.lives);
    }

    [Fact]
    public void Who_stands_still_is_safe_and_the_clock_goes_on_from_the_first_step()
    {
        using Play play = Begin();
        play.Wait(3);
        Assert.True(play.Sees("0:00"));
        play.Press(Key.Right, 0.2f);
        // Needs the carry from seconds to minutes, and more than a minute without losing a heart.
        play.Until(() => play.Sees("1:01"), seconds: 64);
        Assert.Equal(3, Hud.lives);
    }

    [Fact]
    public void Begun_again_from_the_pause_nothing_moves_behind_the_panel()
    {
        using Play play = Begin();
        play.Press(Key.Right, 2);
        play.Tap("Pause");
        play.Wait(0.5f);
        play.Tap("Restart");
        play.Until(() => play.Sees("Level 1"), seconds: 3);
        play.Press(Key.Space, 1.5f);
        // Had the press made him walk, the clock would have left 0:00.
        Assert.True(play.Sees("0:00"));
        Assert.False(Manager.GetMoveState());
    }

    static Vector2 Walker => TRJ2_LevelController.instance.GetCharacter().WorldPosition;

    static float Ahead(TRJ2_ObstacleBehaviour it) => it.Object.WorldPosition.X - Walker.X;

    /// <summary>To the moment when he may walk.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game(Game, luck: luck);
        play.Tap("Play");
        // The manager is asked only once the scene is "Game", because && stops before it while the
        // menu is there.
        play.Until(() => play.Scene == "Game" && Manager.isPlaying, seconds: 10, meanwhile: play.ReadOn);
        return play;
    }
}
