/*
 * Plays the levels through the keys and buttons a player has, and checks hearts, positions and
 * scenes afterwards. Begin brings a test to the start of a level, and the Play it returns must be
 * disposed by the test. The seconds for which a key is pressed are fitted to the level files and
 * to a speed of 5 places a second, so moving something in a map or changing m_moveSpeed can break
 * a test although the rule it checks still holds.
 */
using Dravon.Mekto;

namespace Kelmo.Games.OFilhoProdigo;

public sealed class ProdigalSonWalkTests
{
    /// <summary>Who changes a level file is told here what went wrong.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void Each_level_can_be_walked_to_its_end_without_a_scratch(int level)
    {
        using Play play = Begin(level);
        // Asked before he sets out, so a fault in the map shows at once and not only when the 60
        // seconds are over.
        Assert.Empty(play.Find<LevelClock>().Ways.Lost('@'));
        FP2_GameController game = play.Find<FP2_GameController>();
        int hearts = game.m_hearts;
        play.Until(() =>
        {
            play.Fairly();
            Assert.True(game.m_hearts >= hearts, $"Hurt at {game.GetPlayer()?.Object.Position}");
            // The step changes only when the level is left, so this ends the walk.
            return MinigameManager.CurrentScene != level;
        }, seconds: 60);
    }

    [Fact]
    public void Who_runs_without_looking_meets_the_first_thief_and_begins_again_with_one_heart_less()
    {
        using Play play = Begin(1);
        SceneObject son = play.Find<FP2_PlayerBehavior>().Object;
        Vector2 start = son.Position;
        play.Press(Key.Right, 3);
        // He had two hearts and is still gone at this moment; the check after the wait is for his
        // return.
        Assert.Equal((1, true), (play.Find<FP2_GameController>().m_hearts, play.Find<FP2_PlayerBehavior>().IsGone));
        play.Wait(2);
        Assert.Equal(start, son.Position);
        Assert.False(play.Find<FP2_PlayerBehavior>().IsGone);
    }

    [Fact]
    public void Without_a_heart_left_the_level_begins_anew_with_one()
    {
        using Play play = Begin(2);
        FP2_GameController game = play.Find<FP2_GameController>();
        // Called directly, without an enemy, so the result does not hang on where the thieves are.
        // Two calls use up both hearts.
        game.PlayerDeath();
        game.PlayerDeath();
        Assert.Equal(0, game.m_hearts);
        play.Until(() => play.CanTap("Again"), seconds: 4);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.CanTap("Cross"), seconds: 6);
        // The controller found before the tap is asked again, so it has to outlive the restart of
        // the level.
        Assert.Equal((2, 1), (MinigameManager.CurrentScene, game.m_hearts));
        Assert.Equal("1", play.Find<FP2_HUDController>().m_heartText.Text);
    }

    [Fact]
    public void A_bear_strikes_who_runs_on_and_not_who_waits()
    {
        using Play play = Begin(3);
        FP2_GameController game = play.Find<FP2_GameController>();
        play.Press(Key.Right, 2.4f);
        Assert.Equal(1, game.m_hearts);                              // he had taken a second one on the way
        play.Wait(3);
        play.Press(Key.Right, 1.3f);
        // He stands still while the bear strikes, and only then runs on.
        play.Wait(1.5f);
        play.Press(Key.Right, 1);
        Assert.Equal(1, game.m_hearts);
        // Shows that he really got past, and did not keep his heart by staying behind.
        Assert.True(play.Find<FP2_PlayerBehavior>().Object.X > 12);
    }

    [Fact]
    public void A_closed_fence_stops_him_and_an_open_one_lets_him_through()
    {
        using Play play = Begin(4);
        SceneObject son = play.Find<FP2_PlayerBehavior>().Object;
        // Free ground would let him go 1.8 * 5 = 9 places; the fence holds him up before that,
        // without harm.
        play.Press(Key.Right, 1.8f);
        Assert.InRange(son.X, 7, 8.5f);
        Assert.False(play.Find<FP2_PlayerBehavior>().IsGone);
        play.Press(Key.Right, 1);
        Assert.True(son.X > 9);
    }

    [Fact]
    public void A_signpost_is_where_he_begins_again()
    {
        using Play play = Begin(1);
        SceneObject son = play.Find<FP2_PlayerBehavior>().Object, stone = Scenes.Find("Signpost")!;
        son.WorldPosition = stone.WorldPosition;
        // Gives the contact time to be noticed, which sets the new place.
        play.Wait(0.2f);
        // Moved away from the stone, so that standing there at the end can only come from
        // beginning again.
        son.WorldPosition += new Vector2(1.5f, 0);
        play.Find<FP2_GameController>().HeartCollected();
        play.Find<FP2_GameController>().PlayerDeath();
        play.Wait(2.8f);
        Assert.Equal(stone.WorldPosition, son.Position);
    }

    static Play Begin(int level)
    {
        Play play = Play.Game("prodigal-son-walk");
        Scenes.Load("FP2_Game");
        // The game must have reached step 0 before GoToStep is called; then "Cross" shows that he
        // can walk.
        play.Until(() => MinigameManager.CurrentScene == 0, seconds: 5);
        play.Wait(0.2f);
        MinigameManager.GoToStep(level);
        play.Until(() => play.CanTap("Cross"), seconds: 5);
        return play;
    }
}
