namespace Kelmo.Games.ParabolaDosTalentos1;

public sealed class TalentsGardenTests
{
    static PDT1_GameController Garden => PDT1_GameController.instance;

    /// <summary>Four seconds for each seed and each sprout, and all three levels are won.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_slow_child_gets_through_the_garden(int luck)
    {
        using Play play = Play.Game("talents-garden", luck: luck);
        play.Until(() => play.Scene == "Victory", seconds: 900, meanwhile: () =>
        {
            play.Fairly();
            play.Wait(3.4f);
        });
    }

    /// <summary>The last seed is taken from its jar when it is picked up: a wrong vase must not win the level.</summary>
    [Fact]
    public void The_last_seed_in_a_wrong_vase_comes_back_and_wins_nothing()
    {
        using Play play = Begin(0);
        play.Until(() => Garden.m_seeds.Sum(jar => jar.Planted) == 19, seconds: 230, meanwhile: play.Fairly);
        PDT1_SeedScript last = Garden.m_seeds.Single(jar => !jar.IsDone);
        play.Until(() => last.Left == 1, seconds: 3);
        int colour = Garden.m_seeds.IndexOf(last);
        play.Drag(last.Object.WorldPosition, Seen(vase => vase.Getindex() != colour).Object.WorldPosition + new Vector2(0, 70));
        play.Wait(0.1f);
        Assert.Equal((0, 1, false), (last.Left, Garden.Mistakes, Garden.IsOver));
        play.Until(() => last.Left == 1, seconds: 3);
        Assert.False(Garden.IsOver);
        play.Until(() => Garden.GetPlayerWin(), seconds: 40, meanwhile: play.Fairly);
    }

    /// <summary>Watered so late that the flower opens only behind the edge, and tapped again while it blooms.</summary>
    [Theory]
    [InlineData(880)]
    [InlineData(0)]
    public void A_vase_gives_one_flower_each_time_it_passes(float from)
    {
        using Play play = Begin(1);
        PDT1_VaseScript vase = null!;
        play.Until(() => (vase = Scenes.FindAll<PDT1_VaseScript>()
            .FirstOrDefault(it => it.Object.X > from && it.Object.X < from + 60)!) is not null, seconds: 10);
        play.Tap(vase.Object.WorldPosition + new Vector2(-20, 60));
        play.Until(() => Garden.FlowersOf(vase.Getindex()) == 1, seconds: 6);
        if (from == 0) play.Tap(vase.Object.WorldPosition + new Vector2(0, 60));
        play.Until(() => vase.Object.X < -1000, seconds: 30);
        Assert.Equal(1, Garden.FlowersOf(vase.Getindex()));
        play.Until(() => vase.Object.X > -700, seconds: 30);
        Assert.True(vase.IsThirsty);
    }

    /// <summary>Time is up while the last flower opens: the level stays lost, and its button begins it again.</summary>
    [Fact]
    public void The_first_end_counts()
    {
        using Play play = Begin(1);
        Led.Level = 1;                                                // in the first one the clock waits for who hesitates
        for (int i = 0; i < 19; i++) Garden.AddFlower(i % 4, Vector2.Zero);
        play.Tap(new Vector2(0, 330));                                // from the first move on the clock runs
        play.Until(() => PDT1_Clock.instance.GetTime() < 2, seconds: 180);
        play.Tap(Seen(vase => vase is { IsThirsty: true } && vase.Getindex() == 3).Object.WorldPosition + new Vector2(0, 60));
        play.Until(() => Garden.IsOver, seconds: 4);
        play.Wait(5);
        Assert.False(Garden.GetPlayerWin());
        play.Tap("Again");
        play.Until(() => play.Scene == "Game1" && !Garden.IsOver, seconds: 5);
    }

    static Play Begin(int level)
    {
        Play play = Play.Game("talents-garden");
        Scenes.Load($"Game{level}");
        play.Until(() => PDT1_GameController.IsPlaying, seconds: 30, meanwhile: play.ReadOn);
        return play;
    }

    static PDT1_VaseScript Seen(Func<PDT1_VaseScript, bool> suits) =>
        Scenes.FindAll<PDT1_VaseScript>().First(vase => MathF.Abs(vase.Object.WorldPosition.X) < 450 && suits(vase));
}
