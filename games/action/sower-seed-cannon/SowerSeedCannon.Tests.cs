/*
 * Plays the real game through the Play driver, from the menu to the harvest. Each test starts with
 * Begin, which goes through menu and tutorial until the first level is ready, and WinUpTo skips
 * levels by calling PlayerScored instead of shooting. The waits sit close around the game's own
 * delays, so changing one of those can break a test here.
 */
namespace Kelmo.Games.ParabolaDoSemeador;

public sealed class SowerSeedCannonTests
{
    /// <summary>
    /// Looked up at each use, since every test begins a game of its own.
    /// </summary>
    static GameController Game => GameController.instance;

    static CannonMovement Cannon => Game.m_cannonScript;

    /// <summary>With one strength, and with a finger that isn't steadier than five degrees.</summary>
    [Fact]
    public void Each_level_can_be_hit()
    {
        using Play play = Begin();
        for (int level = 1; level <= 10; level++)
        {
            // One character for each degree from 0 to 75, so the index is the angle. Seven '=' in
            // a row mean seven neighbouring degrees that hit.
            string ends = string.Concat(Enumerable.Range(0, 76).Select(degrees => Flight.Ends(Cannon.Muzzle(degrees), degrees) == Farm.GoodSoil ? '=' : '.'));
            Assert.True(ends.Contains("=======") && (level == 1 || ends.Contains('.')), $"Level {level}: {ends}");
            Assert.Equal(level == 1, ends[(int)GameController.Rest] == '=');                  // later on one has to aim
            Game.PlayerScored();
            if (level < 10) play.Until(() => Game.IsReady, seconds: 6);
        }
    }

    [Fact]
    public void Who_only_pulls_the_lever_wins_the_first_level_after_five_seconds_of_praise()
    {
        using Play play = Begin();
        play.Tap("Lever");
        play.Until(() => play.Sees("Congratulations"), seconds: 3);
        // Just short of the 2.5 seconds of praise in HUDController, so the level must not have
        // changed yet.
        play.Wait(2.4f);
        Assert.Equal(1, Game.m_currentLevel);
        play.Until(() => play.Sees("LEVEL 2"), seconds: 0.3f);
        // A pull while the card is showing must cost nothing: there are still five seeds below.
        play.Tap("Lever");
        play.Wait(2.3f);
        Assert.Equal((2, 5, false), (Game.m_currentLevel, Game.m_seeds, Game.IsReady));
        play.Until(() => Game.IsReady, seconds: 0.4f);
    }

    [Fact]
    public void Five_lost_seeds_end_the_level_and_it_begins_again_with_five()
    {
        using Play play = Begin();
        // Beyond the first level the resting barrel misses, so each pull without aiming loses a
        // seed.
        WinUpTo(6, play);
        for (int left = 4; left >= 0; left--)
        {
            play.Tap("Lever");
            play.Tap("Lever");                                        // one seed flies at a time
            Assert.Equal((left, false), (Game.m_seeds, Game.m_canShoot));
            play.Until(() => Game.m_canShoot, seconds: 4);
        }
        play.Until(() => play.Sees("Almost!"), seconds: 1);
        play.Wait(1);
        play.Tap("Again");
        play.Wait(0.5f);
        Assert.Equal((6, 5, false), (Game.m_currentLevel, Game.m_seeds, Game.IsReady));
        play.Until(() => Game.IsReady, seconds: 0.6f);
        Assert.Equal(GameController.Rest, Cannon.GetAngle());
    }

    /// <summary>
    /// The finger's place relative to the cannon, and the angle expected: (-2, 3) lies past upright
    /// and stops at 75, (-0.5, -1) lies below and behind and gives 0.
    /// </summary>
    [Theory]
    [InlineData(4, 4, 45)]
    [InlineData(0, 3, 75)]
    [InlineData(-2, 3, 75)]
    [InlineData(3, -1, 0)]
    [InlineData(-0.5f, -1, 0)]
    public void The_barrel_stays_between_flat_and_steep(float x, float y, float degrees)
    {
        using Play play = Begin();
        play.Down(Camera.ToScreen(Cannon.Object.WorldPosition + new Vector2(x, y)));
        play.Wait(0.1f);
        Assert.Equal(degrees, Cannon.GetAngle(), 0.5f);
        play.Up();
    }

    [Fact]
    public void The_harvest_can_be_left_after_fifteen_seconds()
    {
        using Play play = Begin();
        WinUpTo(10, play);
        Game.PlayerScored();
        play.Until(() => play.Scene == "Victory", seconds: 4);
        play.Wait(14.5f);
        // Still locked after 14.5 seconds; the tap below comes at 16.
        Assert.False(play.CanTap("Next"));
        play.Wait(1.5f);
        play.Tap("Next");
        play.Celebrate(seconds: 3);
    }

    static void WinUpTo(int level, Play play)
    {
        while (Game.m_currentLevel < level)
        {
            Game.PlayerScored();
            play.Until(() => Game.IsReady, seconds: 6);
        }
    }

    static Play Begin()
    {
        Play play = Play.Game("sower-seed-cannon");
        play.Tap("Play");
        // Found may be null until Level1 is there, hence the null check; ReadOn is passed along
        // for the tutorial pages on the way.
        play.Until(() => GameController.Found?.IsReady == true, seconds: 30, meanwhile: play.ReadOn);
        return play;
    }
}
