/*
 * Plays the game by key presses and taps, and reads the outcome from the manager, the display and
 * Kiro's collider. Begin brings each test through the menu and the story to the first level, where
 * isPlaying is true but the clock and the things on the road still wait for the first press. The
 * luck given to Begin lets a test run the same rules on other courses.
 */
namespace Kelmo.Games.CuraDeNaama1;

public sealed class ThreeLaneWalkTests
{
    static CN1_GameManager Game => CN1_GameManager.instance;

    static CN1_UIController Hud => CN1_UIController.instance;

    static CN1_KiroCollider Kiro => CN1_KiroCollider.instance;

    [Theory, InlineData(1), InlineData(2)]
    public void Who_steps_aside_comes_through_three_lands_to_the_party(int luck)
    {
        using Play play = Begin(luck);
        foreach (int goal in new[] { 10, 25, 40 })
        {
            // In the first round this holds already, thanks to Begin; in the later ones the story
            // between two levels must be read first.
            play.Until(() => Game.isPlaying, seconds: 20, meanwhile: play.ReadOn);
            Assert.Equal(goal, Hud.objectsToComplete);
            // The limit is one second below the two minutes on the clock, so a level that ends by
            // time does not pass.
            play.Until(() => !Game.isPlaying, seconds: 119, meanwhile: play.Fairly);
            Assert.Equal(goal, Hud.objectsPassed);
        }
        play.Until(() => play.Scene == "Victory", seconds: 10, meanwhile: play.ReadOn);
        play.Celebrate(seconds: 30);
    }

    /// <summary>A child of three follows the hand, and needs a second for it.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void Who_follows_the_hand_slowly_comes_through_the_first_level(int luck)
    {
        using Play play = Begin(luck);
        play.Until(() => Hud.objectsPassed == 10, seconds: 110, meanwhile: play.PressWhatHelps(thinks: 1));
    }

    [Fact]
    public void Who_never_steps_aside_loses_when_the_time_is_up_and_tries_the_level_again()
    {
        using Play play = Begin();
        play.Press(Key.Space);                                        // from the first move on the clock runs
        play.Wait(60);
        Assert.True(Game.isPlaying);
        // With the 60 seconds above this allows 125, five more than the clock starts with.
        play.Until(() => play.Sees("Oops!"), seconds: 65);
        Assert.True(play.Sees("0:00"));
        Assert.False(Game.isPlaying);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.CanTap("End"), seconds: 5);
        Assert.False(Game.isPlaying);                                 // no clock runs under the story
        play.Until(() => Game.isPlaying, seconds: 20, meanwhile: play.ReadOn);
        Assert.True(play.Sees("2:00"));
    }

    [Fact]
    public void Who_only_looks_on_neither_wins_nor_loses()
    {
        using Play play = Begin();
        play.Wait(60);
        // A minute without a press has taken nothing from the clock.
        Assert.True(play.Sees("2:00"));
        Assert.Equal((0, false), (Hud.objectsPassed, Game.isStopped));
        play.Press(Key.Right);
        play.Until(() => Scenes.FindAll<CN1_ObstacleMovement>().Any(), seconds: 5);
    }

    [Fact]
    public void A_bump_costs_three_seconds_in_which_only_the_clock_goes_on()
    {
        using Play play = Begin();
        play.Press(Key.Space);
        play.Until(() => Game.isStopped, seconds: 10);
        // Whatever Kiro bumped into must be gone from his lane, or it would meet him again when
        // the road moves on.
        Assert.DoesNotContain(Scenes.FindAll<CN1_ObstacleMovement>(), it => it.Lane == Kiro.Lane && it.Near > 0.5f);
        float[] near = Places();
        int clock = Hud.sec;
        play.Wait(2.8f);
        // The arrays match only if nothing has moved, come or gone.
        Assert.Equal(near, Places());
        // The display counts whole seconds, so 2.8 of them show as 2 or 3, depending on where in a
        // second the wait began.
        Assert.InRange(clock - Hud.sec, 2, 3);
        // Together 3.3 seconds have passed, just over the three that a bump costs.
        play.Wait(0.5f);
        Assert.False(Game.isStopped);
        play.Until(() => Places().Length > near.Length, seconds: 4);

        static float[] Places() => [.. Scenes.FindAll<CN1_ObstacleMovement>().Select(it => it.Near)];
    }

    /// <summary>The manager outlives the scene in which Kiro would have got up again.</summary>
    [Fact]
    public void Who_begins_again_while_Kiro_is_dizzy_finds_things_on_the_road()
    {
        using Play play = Begin();
        play.Press(Key.Space);
        play.Until(() => Game.isStopped, seconds: 10);
        play.Tap("Pause");
        play.Wait(0.5f);
        play.Tap("Restart");
        play.Until(() => Game.isPlaying, seconds: 20, meanwhile: play.ReadOn);
        play.Press(Key.Space);
        play.Until(() => Scenes.FindAll<CN1_ObstacleMovement>().Any(), seconds: 5);
    }

    [Fact]
    public void One_press_is_one_step_and_the_road_has_an_edge()
    {
        using Play play = Begin();
        // Kiro starts in lane 1. Two presses to the left give 0 and again 0, three to the right
        // give 1, 2 and again 2. The lane is read after each press, before the next one.
        int[] lanes = [.. new[] { Key.Left, Key.Left, Key.Right, Key.Right, Key.Right }.Select(key =>
        {
            play.Press(key, 0.3f);
            return Kiro.Lane;
        })];
        Assert.Equal([0, 0, 1, 2, 2], lanes);
    }

    /// <summary>To the moment when Kiro begins to walk.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("three-lane-walk", luck: luck);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game" && Game.isPlaying, seconds: 40, meanwhile: play.ReadOn);
        return play;
    }
}
