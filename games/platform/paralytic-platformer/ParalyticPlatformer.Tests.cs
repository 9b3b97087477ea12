namespace Kelmo.Games.JesusCuraParalitico1;

public sealed class ParalyticPlatformerTests
{
    const string Game = "paralytic-platformer";

    [Fact]
    public void A_child_who_runs_and_jumps_well_brings_the_man_to_Jesus()
    {
        using Play play = Play.Game(Game);
        play.Tap("Play");
        play.Until(() => play.Sees("Best times"), seconds: 180, meanwhile: play.Fairly);
        float best = JCP_RankingManager.Instance.FirstPlaceTime;
        Assert.InRange(best, 60, 180);
        play.Until(() => play.Scene == "Victory", seconds: 5, meanwhile: play.Fairly);
        play.Until(() => play.Sees("Congratulations"), seconds: 60, meanwhile: play.Fairly);
        Assert.Equal(best, JCP_RankingManager.Instance.FirstPlaceTime);
        play.Until(() => play.Scene == "GameSelection", seconds: 11);
    }

    [Fact]
    public void Three_bumps_end_the_run_and_it_can_be_tried_again()
    {
        using Play play = Run();
        SceneObject friends = play.Find<JCP_PlayerMovement>().Object;
        foreach (SceneObject obstacle in Scenes.Tagged("Obstacle").Take(3).ToArray())
        {
            Assert.False(play.Sees("Oops!"));
            friends.WorldPosition = obstacle.WorldPosition;
            play.Wait(1);
        }
        Assert.Equal(0, JCP_PlayerMovement.Life);
        play.Tap("Again");
        play.Until(() => play.CanTap("Jump"), seconds: 5);
        play.Wait(0.1f);
        Assert.Equal(3, JCP_PlayerMovement.Life);
        Assert.True(play.Sees("0:00"));
    }

    /// <summary>To the first step.</summary>
    static Play Run()
    {
        Play play = Play.Game(Game);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game" && play.CanTap("Jump"), seconds: 30, meanwhile: () => { if (play.CanTap("Next")) play.Tap("Next"); });
        return play;
    }
}
