namespace Kelmo.Games.Nascimento.Shepherds;

public sealed class NativityRunner1Tests
{
    /// <summary>Sees the hand, thinks for a second, and taps there.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void Who_follows_the_hand_slowly_arrives_with_a_flock(int luck)
    {
        using Play play = Begin(luck);
        Flock flock = Scenes.Find<Flock>()!;
        Assert.Equal(0, flock.Awake);
        play.Until(() => Scenes.Find<LaneManager>()!.Collected.Count == 5, seconds: 120, meanwhile: play.PressWhatHelps(thinks: 0.8f));
        Assert.InRange(flock.Awake, 8, 15);
        float stars = LaneManager.Score;
        play.Until(() => play.Scene == "Congratulations", seconds: 4);
        Assert.Equal(stars, LaneStarCounter.instance!.GetStarCount());
        play.Celebrate(seconds: 6);
    }

    /// <summary>As soon as the donkey has passed, and not while the game is paused.</summary>
    [Fact]
    public void Sheep_wake_one_by_one_and_stay_behind_the_donkey()
    {
        using Play play = Begin();
        Flock flock = Scenes.Find<Flock>()!;
        play.Until(() => flock.Awake == 3, seconds: 10);
        play.Tap("Pause");
        play.Wait(5);
        Assert.Equal(3, flock.Awake);
        play.Tap("Resume");
        play.Wait(6);
        float rider = Scenes.Find<LanePlayer>()!.Object.X;
        Assert.All(flock.Object.Children.Take(3), sheep => Assert.InRange(sheep.X, rider - 6, rider - 1.2f));
        Assert.All(flock.Object.Children, sheep => Assert.InRange(sheep.Scale.Y, 0, 0.02f));           // no giants
    }

    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("nativity-runner-1", luck: luck);
        play.Tap("Play");
        play.Until(() => Scenes.Find<LaneManager>()?.State == LaneManager.GameState.Running, seconds: 12, meanwhile: play.Fairly);
        return play;
    }
}
