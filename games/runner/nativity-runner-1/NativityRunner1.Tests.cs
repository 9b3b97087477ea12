/*
 * Plays the game with three values of luck, following the help, and checks the flock and the star
 * count. Begin taps through the menu and returns once the lane is running.
 */
namespace Kelmo.Games.Nascimento.Shepherds;

public sealed class NativityRunner1Tests
{
    /// <summary>Sees the hand, thinks for a second, and taps there.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void Who_follows_the_hand_slowly_arrives_with_the_whole_name_behind_him(int luck)
    {
        using Play play = Begin(luck);
        SceneObject[] flock = [.. Scenes.Find<Flock>()!.Object.Children];
        Assert.DoesNotContain(flock, sheep => sheep.Active);
        play.Until(() => Scenes.Find<LaneManager>()!.Collected.Count == 4, seconds: 120, meanwhile: play.PressWhatHelps(thinks: 0.8f));
        // A sheep joins at the rider's own place, so it needs this time to fall back into the
        // range checked below.
        play.Wait(2.5f);
        SceneObject[] running = [.. flock.Where(sheep => sheep.Active)];
        float rider = Scenes.Find<LanePlayer>()!.Object.X;
        // A sheep's index in the flock plus 1 is its letter's number, so this compares which
        // letters run, not only how many.
        Assert.Equal(Scenes.Find<LaneManager>()!.Collected.Order(), running.Select(sheep => Array.IndexOf(flock, sheep) + 1));
        Assert.Equal(running, running.OrderBy(sheep => sheep.X));
        Assert.All(running, sheep => Assert.InRange(sheep.X, rider - 6, rider - 1.2f));
        play.Until(() => Scenes.Find<LaneManager>()!.Collected.Count == 5, seconds: 60, meanwhile: play.PressWhatHelps(thinks: 0.8f));
        // Read before the scene changes, to compare with what the counter shows afterwards.
        float stars = LaneManager.Score;
        play.Until(() => play.Scene == "Congratulations", seconds: 4);
        Assert.Equal(stars, LaneStarCounter.instance!.GetStarCount());
        play.Celebrate(seconds: 6);
    }

    static Play Begin(int luck)
    {
        Play play = Play.Game("nativity-runner-1", luck: luck);
        play.Tap("Play");
        play.Until(() => Scenes.Find<LaneManager>()?.State == LaneManager.GameState.Running, seconds: 12, meanwhile: play.Fairly);
        return play;
    }
}
