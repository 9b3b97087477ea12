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
        Assert.InRange(camel.Rings - before, 19, 21);
        play.Tap("Pause");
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

    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void Who_never_steers_isnt_lost_in_the_first_minute(int luck)
    {
        using Play play = Begin(luck);
        play.Wait(60);
        Assert.Null(Scenes.Find<GameOverModal>());
        play.Until(() => Scenes.Find<GameOverModal>() is not null, seconds: 121);
    }

    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("nativity-runner-2", luck: luck);
        play.Tap("Play");
        play.Until(() => Scenes.Find<LaneManager>()?.State == LaneManager.GameState.Running, seconds: 12, meanwhile: play.Fairly);
        return play;
    }
}
