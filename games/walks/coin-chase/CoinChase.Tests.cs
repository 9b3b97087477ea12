namespace Kelmo.Games.ServoImpiedoso;

public sealed class CoinChaseTests
{
    static PSI_GameManager Game => PSI_GameManager.instance;

    static PSI_KiroController Kiro => Scenes.Find<PSI_KiroController>()!;

    [Fact]
    public void Nothing_moves_or_fades_until_the_child_walks()
    {
        using Play play = Begin();
        play.Wait(20);
        Assert.Single(Scenes.FindAll<PSI_TimerCoin>());
        Assert.True(play.Sees("2:30"));
        play.Press(Key.Left);
        play.Wait(5);
        Assert.InRange(Scenes.FindAll<PSI_TimerCoin>().Count, 2, 6);
        Assert.False(play.Sees("2:30"));
    }

    /// <summary>Whoever has only turned the pages hasn't steered yet.</summary>
    [Fact]
    public void Soon_after_the_pages_a_hand_shows_the_way_to_the_first_coin()
    {
        using Play play = Begin();
        play.Wait(3);
        Assert.NotNull(play.Find<PressHere>().Shown);
    }

    /// <summary>Under Kiro it was taken at once, and nobody showed the child where to go; behind a Grumo it cost a heart.</summary>
    [Fact]
    public void The_first_coin_lies_neither_under_Kiro_nor_behind_a_Grumo()
    {
        using Play play = Begin();
        SceneObject spawner = Scenes.Find<PSI_CoinSpawner>()!.Object;
        PSI_CoinSpawner old = spawner.Get<PSI_CoinSpawner>();
        for (int i = 0; i < 60; i++) spawner.Add(new PSI_CoinSpawner { coin = old.coin, bigCoin = old.bigCoin });
        play.Wait(1);
        Vector2[] coins = [.. Scenes.FindAll<PSI_TimerCoin>().Select(coin => coin.Object.WorldPosition)];
        Assert.Equal((61, 0), (coins.Length, Game.collectedCoins));
        IEnumerable<Vector2> walked = coins.SelectMany(coin => Enumerable.Range(0, 21).Select(i => Vector2.Lerp(Hall.Start, coin, i / 20f)));
        Vector2[] grumos = [.. Scenes.FindAll<PSI_GrumoController>().Select(grumo => grumo.Object.WorldPosition)];
        Assert.DoesNotContain(walked, at => grumos.Any(grumo => Vector2.Distance(grumo, at) < 60));
    }

    [Fact]
    public void Two_arrows_lead_to_the_place_between_them()
    {
        using Play play = Begin();
        Vector2 from = Kiro.Object.Position;
        play.Keep(Key.Left, Key.Down);
        play.Wait(0.3f);
        play.Keep();
        Vector2 way = Kiro.Object.Position - from;
        Assert.True(way.X < -50 && way.X == way.Y, $"He went {way}");
    }

    /// <summary>He always marches clockwise on the hem of his own carpet, also when he began within.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void A_Grumo_stays_on_his_hem(int id)
    {
        Area carpet = Hall.Carpet(id);
        Vector2 at = carpet.Middle;
        var corners = new List<int>();
        for (int step = 0; step < 8000; step++)
        {
            at += PSI_GrumoController.WayFrom(at, carpet);
            Assert.True(at == Vector2.Clamp(at, carpet.Least - new Vector2(2), carpet.Most + new Vector2(2)));
            if (step < 1000) continue;
            int corner = (at.X > carpet.Middle.X ? 1 : 0) + (at.Y > carpet.Middle.Y ? 2 : 0);
            if (corners.LastOrDefault(-1) != corner) corners.Add(corner);
        }
        int begin = corners.IndexOf(0);
        Assert.Equal([0, 2, 3, 1, 0], corners.Skip(begin).Take(5));
    }

    [Fact]
    public void Three_bumps_lose_once_he_has_found_his_feet_and_others_meanwhile_cost_nothing()
    {
        using Play play = Begin();
        for (int left = 2; left >= 0; left--)
        {
            Kiro.Bump();
            Kiro.Bump();
            Assert.Equal(left, Game.lives);
            play.Wait(2.9f);
            Assert.True(Game.isPlaying);
            play.Wait(0.2f);
        }
        play.Until(() => play.Sees("Ouch!"), seconds: 2);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.CanTap("Next"), seconds: 3);
        Assert.Equal((3, 0, false), (Game.lives, Game.collectedCoins, Game.isPlaying));
    }

    [Fact]
    public void The_missing_coin_still_wins_after_the_last_bump()
    {
        using Play play = Begin();
        Game.lives = 1;
        Kiro.score(39);
        Kiro.Bump();
        Kiro.score(1);
        play.Wait(5);
        Assert.True(Scenes.Find("Victory")!.Active);
        Assert.False(play.Sees("Ouch!"));
        Kiro.score(10);
        Assert.Equal(40, Game.collectedCoins);
    }

    [Fact]
    public void A_big_coin_runs_over_into_the_second_tube()
    {
        using Play play = Begin();
        Kiro.score(15);
        Assert.False(Kiro.tube1.IsFull);
        Kiro.score(10);
        Assert.True(Kiro.tube1.IsFull);
        Assert.False(Kiro.tube2.IsFull);
        Kiro.score(15);
        Assert.True(Kiro.tube2.IsFull);
    }

    [Fact]
    public void The_time_is_up_a_second_after_the_clock_shows_nothing()
    {
        using Play play = Begin();
        play.Press(Key.Left);
        Game.lives = 99;                                              // whoever bumps into him
        play.Until(() => play.Sees("0:00"), seconds: 151);
        play.Until(() => play.Sees("Time is up!"), seconds: 3);
        Assert.True(play.Sees("0:00"));
    }

    static Play Begin()
    {
        Play play = Play.Game("coin-chase");
        play.Tap("Play");
        for (int card = 0; card < 3; card++)
        {
            play.Until(() => play.CanTap("Next"), seconds: 3);
            play.Wait(0.6f);
            play.Tap("Next");
            play.Wait(1);
        }
        play.Until(() => Game.isPlaying, seconds: 2);
        return play;
    }
}
