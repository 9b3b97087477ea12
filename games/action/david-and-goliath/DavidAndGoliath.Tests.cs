namespace Kelmo.Games.DaviEGolias;

public sealed class DavidAndGoliathTests
{
    const string Game = "david-and-goliath";

    static DG1_GameManager Manager => DG1_GameManager.instance;

    static DG1_UIController Ui => DG1_UIController.instance;

    [Fact]
    public void A_child_who_waits_for_the_ring_wins_all_levels()
    {
        using Play play = Play.Game(Game);
        play.Tap("Play");
        play.Until(() => play.Scene == "Victory", seconds: 400, meanwhile: play.Fairly);
        play.Celebrate(seconds: 10);
    }

    [Fact]
    public void Stones_thrown_anywhere_cost_the_lives_and_the_next_try_begins_in_the_same_level()
    {
        using Play play = Begin(level: 1);
        play.Until(() => play.Sees("Almost!"), seconds: 60, meanwhile: () =>
        {
            if (Scenes.FindAll<DG1_ReticleBehaviour>().All(ring => !ring.reticleOverTarget)) play.Tap("Throw Reticle1");
        });
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.CanTap("Next"), seconds: 3);
        Assert.False(Ui.tutorialGO.IsActive);                         // only the card of the level comes again
        play.Wait(1);
        Assert.False(Manager.isPlaying);
        play.Tap("Next");
        Assert.Equal((1, 5, 0), (Manager.levelIndex, Ui.lives, Ui.score));
        play.Tap("Pause");
        play.Wait(0.5f);
        play.Tap("Leave");
        play.Until(() => play.Scene == "Menu", seconds: 1);
        Assert.Equal(0, Manager.levelIndex);
    }

    [Fact]
    public void The_first_minute_is_won_without_a_single_hit()
    {
        using Play play = Begin(level: 0);
        play.Press(Key.Up);
        play.Until(() => play.Sees("0:00"), seconds: 61);
        Assert.False(play.Sees("Well done!"));
        play.Until(() => play.Sees("Well done!"), seconds: 1.1f);
        Assert.Equal(1, Ui.victoryGO.Stars);
    }

    [Fact]
    public void A_jar_full_of_water_costs_a_life_and_comes_back_only_when_its_time_is_over()
    {
        using Play play = Begin(level: 2);
        DG1_ReticleBehaviour? OnWater() => Scenes.FindAll<DG1_ReticleBehaviour>().FirstOrDefault(ring => ring.reticleOverTarget && !ring.IsOnJar);
        play.Until(() => OnWater() is not null, seconds: 60);
        OnWater()!.FireBullet();
        Assert.Equal((4, 0), (Ui.lives, Ui.score));
        play.Wait(3);
        Assert.True(Manager.isPlaying);
    }

    [Fact]
    public void A_double_tap_on_a_jar_costs_no_life()
    {
        using Play play = Begin(level: 1);
        var ring = Scenes.FindAll<DG1_ReticleBehaviour>().First();
        play.Until(() => ring.IsOnJar, seconds: 60);
        ring.FireBullet();
        ring.FireBullet();
        play.Wait(0.1f);
        ring.FireBullet();
        Assert.Equal((5, 1), (Ui.lives, Ui.score));
        play.Until(() => !ring.reticleOverTarget, seconds: 10);
        play.Wait(0.4f);
        play.Until(() => !ring.reticleOverTarget, seconds: 10);
        ring.FireBullet();
        Assert.Equal((4, 1), (Ui.lives, Ui.score));
    }

    /// <summary>The button of the card lies where the throwing button comes.</summary>
    [Theory, InlineData(0), InlineData(1), InlineData(2), InlineData(3)]
    public void Who_taps_twice_on_the_card_loses_no_life(int level)
    {
        using Play play = Begin(level);
        int lives = Ui.lives;
        play.Wait(0.25f);
        Scenes.FindAll<DG1_ReticleBehaviour>().FirstOrDefault()?.FireBullet();
        Scenes.FindAll<DG1_ReticleGolias>().FirstOrDefault()?.FireBullet();
        Assert.Equal((lives, 0), (Ui.lives, Ui.score));
    }

    /// <summary>The ring shines only when he is so near that a finger comes in time, at least for who has lost to him once.</summary>
    [Theory, InlineData(1, 0.25f), InlineData(2, 0.35f), InlineData(3, 0.45f), InlineData(4, 0.35f), InlineData(5, 0.6f), InlineData(6, 0.6f), InlineData(7, 0.65f), InlineData(8, 0.65f)]
    public void Who_throws_when_the_ring_shines_meets_Goliath(int luck, float late)
    {
        using Play play = Begin(level: 3, luck);
        Led.Loses();
        play.Until(() => DG1_ReticleGolias.instance.IsRightOver, seconds: 30);
        play.Wait(late);
        play.Tap("Throw Reticle");
        Assert.Equal((3, 1), (Ui.lives, Ui.score));
    }

    [Fact]
    public void Who_only_hammers_does_not_meet_Goliath_at_his_first_step()
    {
        using Play play = Begin(level: 3);
        play.Until(() => play.Sees("Almost!"), seconds: 5, meanwhile: () =>
        {
            play.Press(Key.Space);
            play.Wait(0.4f);
        });
        Assert.Equal(0, Ui.score);
    }

    [Fact]
    public void Goliath_arrives_before_the_clock_has_run_out_and_only_once()
    {
        using Play play = Begin(level: 3);
        play.Until(() => play.Sees("Time is up!"), seconds: 30.2f);
        play.Wait(5);
        Assert.False(Manager.isPlaying);
        Assert.True(play.Sees("0:00"));
    }

    /// <summary>He goes on walking behind the panel; his arrival must not open another one over it.</summary>
    [Fact]
    public void Who_has_lost_to_Goliath_does_not_lose_again()
    {
        using Play play = Begin(level: 3);
        for (int stone = 0; stone < 3; stone++) Ui.LoseLife();
        play.Wait(35);
        Assert.True(play.Sees("Almost!"));
        Assert.False(play.Sees("Time is up!"));
    }

    [Fact]
    public void After_the_hit_no_stone_counts_any_more()
    {
        using Play play = Begin(level: 3);
        play.Until(() => play.Sees("01/1"), seconds: 30, meanwhile: play.Fairly);
        for (int stone = 0; stone < 5; stone++) play.Tap("Throw Reticle");
        Assert.Equal((3, 1), (Ui.lives, Ui.score));
        play.Until(() => play.Sees("Goliath fell!"), seconds: 3.5f);
    }

    /// <summary>To the beginning of a level.</summary>
    static Play Begin(int level, int luck = 1)
    {
        Play play = Play.Game(Game, luck: luck);
        play.Tap("Play");
        play.Tap("Next");
        Manager.levelIndex = level;
        Ui.RestartGame();
        play.Wait(0.4f);                                              // sooner it would be the second half of a double tap
        play.Until(() => play.CanTap("Next"), seconds: 3);
        play.Tap("Next");
        return play;
    }
}
