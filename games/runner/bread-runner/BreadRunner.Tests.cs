using Kelmo.Games.Generics;

namespace Kelmo.Games.MultiplicacaoDosPaes;

public sealed class BreadRunnerTests
{
    static MPP_GameManager Game => MPP_GameManager.Instance;

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void Who_jumps_in_time_feeds_the_whole_hill(int luck)
    {
        using Play play = Begin(luck);
        var log = new List<string>();
        int lives = 3;
        play.Until(() => play.Scene == "Final" || Game.gameOver(), seconds: 215, meanwhile: () =>
        {
            play.Fairly();
            if (Game.vidas < lives) log.Add($"{Game.min}:{Game.seg} score {play.Find<MPP_BreadSpawner>().m_score} lives {lives = Game.vidas}");
        });
        Assert.True(play.Scene == "Final" && log.Count == 0, $"{Game.min}:{Game.seg} " + string.Join("; ", log));
    }

    /// <summary>To the moment when Kiro begins to run.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("bread-runner", luck: luck);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game" && Game.verifyGame(), seconds: 20, meanwhile: play.ReadOn);
        return play;
    }
}
