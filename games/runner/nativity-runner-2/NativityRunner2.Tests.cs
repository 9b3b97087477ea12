/*
 * Plays the desert ride through Play and compares the ring count of BelledGallop before and after
 * a stretch of time. Begin brings the game to the running state first.
 */
namespace Kelmo.Games.Nascimento.WiseMen;

public sealed class NativityRunner2Tests
{
    [Fact]
    public void The_bells_ring_at_each_leap_and_are_silent_in_a_pause_and_at_the_end()
    {
        using Play play = Begin();
        BelledGallop camel = Scenes.Find<BelledGallop>()!;
        int before = camel.Rings;
        play.Wait(8);
        // A leap lasts 0.4 seconds, so 8 seconds hold 20 rings, give or take one for where in a
        // leap the count begins.
        Assert.InRange(camel.Rings - before, 19, 21);
        play.Tap("Pause");
        // The pause gets half a second to take hold before the count is read.
        play.Wait(0.5f);
        before = camel.Rings;
        play.Wait(3);
        Assert.Equal(before, camel.Rings);
        play.Tap("Resume");
        play.Until(() => Scenes.Find<LaneManager>()!.Collected.Count == 5, seconds: 120, meanwhile: play.Fairly);
        play.Wait(0.1f);
        before = camel.Rings;
        float stars = LaneManager.Score;
        play.Wait(1.5f);
        Assert.Equal(before, camel.Rings);
        play.Until(() => play.Scene == "Congratulations", seconds: 4);
        Assert.Equal(stars, LaneStarCounter.instance!.GetStarCount());
    }

    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("nativity-runner-2", luck: luck);
        play.Tap("Play");
        play.Until(() => Scenes.Find<LaneManager>()?.State == LaneManager.GameState.Running, seconds: 12, meanwhile: play.Fairly);
        return play;
    }
}
