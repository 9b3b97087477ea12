namespace Kelmo.Games.ParabolaDoSemeador;

public sealed class SowerSeedCannonTests
{
    static GameController Game => GameController.instance;

    [Fact]
    public void Each_level_can_be_hit_and_missed()
    {
        using Play play = Begin();
        for (int level = 1; level <= 10; level++)
        {
            string ends = string.Concat(Enumerable.Range(0, 76).Select(degrees => Flight.Ends(Game.m_cannonScript.Muzzle(degrees), degrees) switch { Farm.GoodSoil => '=', Farm.Ground => '.', Farm.Obstacle => 'x', _ => ' ' }));
            Assert.True(ends.Split('=').Length > 5 && ends.Trim('=') != "", $"{level,2} {ends}");
            Game.PlayerScored();
            if (level < 10) play.Until(() => Game.IsReady, seconds: 6);
        }
    }

    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("sower-seed-cannon", luck: luck);
        play.Tap("Play");
        play.Until(() => GameController.Found?.IsReady == true, seconds: 30, meanwhile: play.ReadOn);
        return play;
    }
}
