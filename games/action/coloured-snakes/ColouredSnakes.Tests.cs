/*
 * Plays the game by simulated taps and time, and checks who gets through, how finds, mistakes and
 * hearts are counted, and how long a snake stays up. Begin starts a run, enters the earlier rounds
 * as won and loads the scene; Tap then looks for a fitting snake that can be tapped at this
 * moment. Some tests switch the Nest off and call Show themselves, so that no other snake comes
 * between.
 */
using Art;

namespace Kelmo.Games.SnakeHit;

public sealed class ColouredSnakesTests
{
    const string Game = "coloured-snakes";

    /// <summary>
    /// Looked up at each use, because every load of the scene makes a new Nest. The ! holds only
    /// while such a scene is up.
    /// </summary>
    static Nest Nest => Scenes.Find<Nest>()!;

    /// <summary>A child of three, who needs three seconds for each snake.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void A_slow_child_finds_all_snakes(int luck)
    {
        using Play play = Begin(luck: luck);
        play.Until(() => play.Scene == "Victory", seconds: 240, meanwhile: () =>
        {
            // The pattern comes first because there may be no Nest between scenes, and Tap relies
            // on one. The three seconds pass only after a tap that was made.
            if (Scenes.Find<Nest>() is { IsPlaying: true } && Tap(play, snake => snake.IsWanted)) play.Wait(3);
        });
        Assert.Equal(3 * Round.All.Length, Journey.Now.Found.Count);
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void Who_taps_every_snake_does_not_get_far(int luck)
    {
        using Play play = Begin(luck: luck);
        // The wait is the step of the loop, so time also moves on when nothing could be tapped.
        for (double end = Time.Now + 90; Time.Now < end; play.Wait(0.5f))
        {
            if (play.CanTap("Again")) play.Tap("Again");
            else if (Scenes.Find<Nest>() is { IsPlaying: true }) Tap(play, _ => true);
        }
        // Round counts from 0, so 1 means that just the first round was won.
        Assert.InRange(Journey.Now.Round, 0, 1);
    }

    /// <summary>The next colour is called when no snake of the last one is up any more.</summary>
    [Fact]
    public void Two_snakes_of_the_called_colour_are_both_right()
    {
        using Play play = Begin(round: 3);
        play.Until(() => Nest.Snakes.Any(snake => snake.IsWanted), seconds: 8);
        SnakeHitActor twin = Nest.Snakes.First(snake => !snake.Available);
        // Show is repeated until the twin comes in the called colour.
        do twin.Show();
        while (!twin.IsWanted);
        play.Wait(0.6f);
        Tap(play, snake => snake.IsWanted && snake != twin);
        play.Wait(1.5f);
        // The colour must still be the called one here, though its other snake was found 1.5
        // seconds ago.
        play.Tap(twin.Body);
        Assert.Equal((2, 0), (Nest.Hud.score, Nest.Hud.tryouts));
    }

    /// <summary>The panel says how many were found; the next try begins with the same round, without them.</summary>
    [Fact]
    public void Three_wrong_snakes_lose_the_round()
    {
        using Play play = Begin(round: 2);
        // One right snake first, so that the lost round has a find to give back.
        play.Until(() => Tap(play, snake => snake.IsWanted), seconds: 10);
        for (int wrong = 1; wrong <= 3; wrong++)
        {
            play.Until(() => Tap(play, snake => !snake.IsWanted && snake.Clickable), seconds: 10);
            Assert.Equal((1, wrong), (Nest.Hud.score, Nest.Hud.tryouts));
            Assert.Equal(wrong, 3 - Nest.Hud._flagHandler.Left);
        }
        Assert.False(Nest.IsPlaying);
        play.Until(() => play.CanTap("Again"), seconds: 5);
        Assert.True(play.Sees(string.Format(Texts.Get("lost.text"), 1)));
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => Nest is { IsPlaying: true, Hud.tryouts: 0 }, seconds: 5);
        // Round 1 is the second one, and the three finds are those Begin entered for the first;
        // the find of the lost try is gone.
        Assert.Equal((1, 3), (Journey.Now.Round, Journey.Now.Found.Count));
    }

    /// <summary>Up for its time and no longer; called up again, it isn't taken down by the old clock.</summary>
    [Fact]
    public void A_snake_hides_by_itself_in_its_own_time()
    {
        using Play play = Begin();
        SnakeHitActor snake = Nest.Snakes[0];
        Nest.Enabled = false;                                         // nobody else calls it
        (snake.minTimeout, snake.maxTimeout) = (2, 2);
        snake.Show();
        play.Wait(1.8f);
        Assert.True(snake.IsVisible);
        snake.SnakeClick();
        snake.SnakeClick();
        Assert.False(snake.IsVisible);
        play.Wait(0.6f);
        Assert.False(snake.Available);
        snake.Show();
        // Both timeouts are 2, yet the snake is still visible 2.3 seconds after Show and gone at
        // 2.7: it is up a little longer than the timeout alone.
        play.Wait(2.3f);
        Assert.True(snake.IsVisible);
        play.Wait(0.4f);
        Assert.False(snake.IsVisible);
        Assert.True(snake.Available);                                 // on its way down it can still be caught
        play.Wait(0.5f);
        Assert.False(snake.Available);
    }

    /// <summary>
    /// The snake has the right colour when it is chosen, but the badge moves on before the click,
    /// which therefore counts as a mistake.
    /// </summary>
    [Fact]
    public void A_tap_is_judged_by_the_colour_of_its_moment_and_breaks_one_heart()
    {
        using Play play = Begin(round: 2);
        play.Until(() => Nest.Snakes.Any(snake => snake.IsWanted), seconds: 5);
        SnakeHitActor snake = Nest.Snakes.First(snake => snake.IsWanted);
        while (snake.IsWanted) Nest.Hud.ChangeTargetColor();
        snake.SnakeClick();
        Assert.Equal((0, 1), (Nest.Hud.score, Nest.Hud.tryouts));
        // Two more mistakes at once make three, but take only one more heart. The round ends by
        // the mistakes, with a heart still left.
        Nest.Hud.AddToTryout(2);
        Assert.Equal((3, 2), (Nest.Hud.tryouts, 3 - Nest.Hud._flagHandler.Left));
        Assert.False(Nest.IsPlaying);
    }

    [Fact]
    public void A_mistake_also_drives_away_who_is_only_just_coming_up()
    {
        using Play play = Begin();
        Nest.Enabled = false;                                         // nobody else is called up
        SnakeHitActor tapped = Nest.Snakes[0], comes = Nest.Snakes[1];
        // Shown until its colour is not the wanted one, so that the click below is a mistake.
        do tapped.Show();
        while (tapped.IsWanted);
        play.Wait(0.6f);
        comes.Show();
        play.Wait(0.2f);
        tapped.SnakeClick();
        play.Wait(0.6f);
        Assert.False(comes.Available);
    }

    /// <summary>
    /// Gives false and taps nothing when no snake fits, so that Until can use it as a condition and
    /// try again.
    /// </summary>
    static bool Tap(Play play, Func<SnakeHitActor, bool> which)
    {
        if (Nest.Snakes.FirstOrDefault(snake => snake.Available && which(snake) && play.CanTap(snake.Body)) is not SnakeHitActor found) return false;
        play.Tap(found.Body);
        return true;
    }

    /// <param name="round">From 1 on; those before it are won.</param>
    static Play Begin(int round = 1, int luck = 1)
    {
        Play play = Play.Game(Game, luck: luck);
        // Must happen before the load, since GameScene reads the Journey as it is built. For round
        // 3 this leaves Round at 2 and six finds.
        for (int won = 1; won < round; won++)
        {
            for (int i = 0; i < 3; i++) Journey.Now.Find(SignedColour.Red);
            Journey.Now.EndRound();
        }
        Scenes.Load("Game");
        play.Until(() => Scenes.Find<Nest>() is { IsPlaying: true }, seconds: 5);
        return play;
    }
}
