/*
 * Plays the game through its screen, with taps and waiting, and reads the result from the words
 * shown and from the counters of GameController. Begin leads from the menu to the moment when a
 * level runs, and Free then finds somebody to give to. Time limits are part of what is tested:
 * each is a little longer than the rule allows for, so a late event fails. Some tests set counters
 * by hand to come close to an end without playing the whole level.
 */
namespace Kelmo.Games.OJovemRico;

public sealed class RichYoungManCoinsTests
{
    /// <summary>
    /// Must be the same words as on the panels, because the tests look for them on the screen.
    /// </summary>
    const string OutOfTime = "The time is up.", OutOfCoins = "The coins are all gone.";

    /// <summary>A place where nobody walks: in front of the stalls.</summary>
    static readonly Vector2 nobody = new(-600, -330);

    static GameController Game => GameController.instance;

    static HUDController Hud => HUDController.instance;

    /// <summary>
    /// Not a stored list: each use looks at the street anew. Grumo has another tag and is left out.
    /// </summary>
    static IEnumerable<SceneObject> People => Game.Street.Walkers.Where(it => it.Tag == "Npc");

    [Fact]
    public void The_clock_runs_out_and_the_same_level_begins_with_a_full_bowl_after_three_seconds()
    {
        using Play play = Begin();
        // This first touch throws a coin, though nobody is there, and sets the clock going.
        play.Tap(nobody);
        Assert.Equal(19, Hud.Coins.Count);
        play.Until(() => play.Sees(OutOfTime), seconds: 60.5f);
        Assert.Equal("0:00", Hud.m_timerText.Text);
        play.Wait(1);
        play.Tap("Again");
        // The new level takes three seconds to begin: at 2.8 the counters are full again but the
        // street is still empty, and 0.4 later people must be there.
        play.Wait(2.8f);
        Assert.True(play.Sees("20/20") && play.Sees("0/15") && play.Sees("01:00"));
        Assert.False(Game.IsPlaying);
        Assert.Empty(People);
        play.Until(() => Game.IsPlaying && People.Any(), seconds: 0.4f);
        play.Wait(2);
        Assert.True(play.Sees("01:00"));                              // it waits for a touch again
        play.Tap(nobody);
        play.Until(() => play.Sees("0:59"), seconds: 1.1f);
    }

    [Fact]
    public void The_last_coin_does_not_lose_yet_but_the_next_tap_does()
    {
        using Play play = Begin();
        // Twenty coins at 0.4 seconds each take about eight seconds, far from the end of the
        // clock, so only the coins can decide here.
        play.Until(() => Game.m_coinTotal == 0, seconds: 20, meanwhile: () =>
        {
            play.Tap(nobody);
            play.Wait(0.4f);
        });
        // Long enough for the last coin to come down. An empty bowl alone must not end the level;
        // the tap without a coin does.
        play.Wait(2);
        Assert.True(Game.IsPlaying);
        Assert.True(play.Sees("00/20"));
        play.Tap(nobody);
        play.Until(() => play.Sees(OutOfCoins), seconds: 1.1f);
    }

    /// <summary>The clock reaches zero while the coin that wins is in the air.</summary>
    [Fact]
    public void A_coin_in_the_air_may_still_win_and_wins_once()
    {
        using Play play = Begin();
        SceneObject person = Free(play);
        // One heart short, 14 of 15, and one coin left: the throw that follows decides the level.
        Game.m_heartTotal = Game.Level.Hearts - 1;
        (Game.m_timer, Game.m_coinTotal) = (10, 1);
        play.Tap(Street.MiddleOf(person));
        play.Tap(nobody);                                             // none is left: this would lose
        // Play stops at once, but the verdict waits for the coin in the air.
        Assert.False(Game.IsPlaying);
        play.Until(() => play.Sees("Well done!"), seconds: 2.5f);
        Assert.False(play.Sees(OutOfCoins));
        play.Until(() => play.Sees("OBJECTIVE 2"), seconds: 7);       // by itself, when the words have been said
        // The card goes by itself after five seconds, if its sentence has been spoken by then.
        play.Until(() => Game.IsPlaying, seconds: 5.1f);
        Assert.True(play.Sees("35/35") && play.Sees("0/30"));
        // Levels count from 0 here, but from 1 on the card.
        Assert.Equal(1, Game.m_currentLevel);
    }

    [Fact]
    public void Who_taps_twice_throws_one_coin()
    {
        using Play play = Begin();
        SceneObject person = Free(play);
        play.Tap(Street.MiddleOf(person));
        play.Wait(0.1f);
        play.Tap(Street.MiddleOf(person));
        play.Wait(0.6f);
        // The second tap, 0.1 seconds after the first, costs nothing: 19 coins are left, not 18.
        Assert.Equal((1, 19), (Game.m_heartTotal, Game.m_coinTotal));
    }

    [Fact]
    public void A_second_coin_for_the_same_person_gives_no_heart()
    {
        using Play play = Begin();
        SceneObject person = Free(play);
        for (int coin = 1; coin <= 2; coin++)
        {
            // Keeps the taps far enough apart for each to be a throw of its own. So the second
            // coin is really spent, 18 are left, and the heart count stays at 1.
            play.Wait(0.4f);
            play.Tap(Street.MiddleOf(person));
            play.Until(() => Game.Coins.Children.Count == 0, seconds: 0.9f);          // it has met somebody
            Assert.Equal((1, 20 - coin), (Game.m_heartTotal, Game.m_coinTotal));
        }
    }

    [Fact]
    public void Grumo_comes_after_five_seconds_takes_coins_and_comes_again()
    {
        using Play play = Begin();
        SceneObject? Grumo() => Game.Street.Walkers.FirstOrDefault(it => it.Tag == "Obstacle");
        play.Until(() => Grumo() is not null, seconds: 6.5f);
        SceneObject first = Grumo()!;
        // Waits until he is near and nobody stands in front of his middle; otherwise the coin
        // could go to somebody else.
        play.Until(() => Game.Street.Seen(Street.MiddleOf(first)).Walker == first && first.Get<ApproachBehavior>().Place.Z < 3, seconds: 4);
        play.Tap(Street.MiddleOf(first));
        play.Until(() => Game.Coins.Children.Count == 0, seconds: 0.9f);
        // A coin thrown at him is gone and earns no heart.
        Assert.Equal((0, 19), (Game.m_heartTotal, Game.m_coinTotal));
        play.Until(() => !first.Alive(), seconds: 10);
        play.Until(() => Grumo() is not null, seconds: 1.5f);
    }

    /// <summary>He walks on while the first level is won, and must not come twice in the second.</summary>
    [Fact]
    public void There_is_never_more_than_one_Grumo()
    {
        using Play play = Begin();
        int Grumos() => Game.Street.Walkers.Count(it => it.Tag == "Obstacle");
        play.Until(() => Grumos() == 1, seconds: 6.5f);
        // Wins the level without a throw, while he is still on the street.
        Game.m_heartTotal = Game.Level.Hearts;
        play.Until(() => Game.m_currentLevel == 1 && Game.IsPlaying, seconds: 6, meanwhile: play.Fairly);
        Assert.Equal(1, Grumos());
        // He needs about five seconds to appear, so twenty are enough for a second one to show up
        // beside the first.
        for (int second = 0; second < 20; second++)
        {
            play.Wait(1);
            Assert.InRange(Grumos(), 0, 1);
        }
    }

    [Fact]
    public void Two_who_follow_each_other_never_share_a_lane()
    {
        using Play play = Begin();
        var lanes = new List<int>();
        var seen = new HashSet<SceneObject>();
        play.Until(() => lanes.Count == 40, seconds: 55, meanwhile: () =>
        {
            // Add is true only for a walker not seen before, so each is noted once, in the order
            // of coming. The sign of his direction is his lane: -1, 0 or 1.
            foreach (SceneObject it in Game.Street.Walkers.Where(seen.Add)) lanes.Add(MathF.Sign(it.Get<ApproachBehavior>().m_direction.X));
        });
        Assert.NotEqual(0, lanes[0]);
        // Pairs each lane with the next one: 40 walkers give 39 pairs.
        Assert.All(lanes.Zip(lanes.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
    }

    /// <summary>Needs two seconds for each coin, taps beside the middle, and does not see who stands in front of whom.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void A_slow_child_gets_through_the_first_level(int luck)
    {
        using Play play = Begin(luck);
        var hand = new Random(luck);
        double next = Time.Now + 2;
        play.Until(() => play.Sees("Well done!") || play.Sees("Almost!"), seconds: 65, meanwhile: () =>
        {
            // Takes the person drawn foremost among those who can still be hit. With nobody there
            // MaxBy gives null, and the child tries again at the next step without losing its
            // turn.
            if (Time.Now < next || People.Where(it => it.Get<NPCBehavior>().m_canCollide).MaxBy(it => it.Order) is not SceneObject person) return;
            next = Time.Now + 2;
            // Misses by up to 35 across and 60 up or down, made smaller with distance like the
            // person. Next leaves out its upper bound, hence 36 and 61.
            play.Tap(Street.MiddleOf(person) + Depth.Size(person.Get<ApproachBehavior>().Place.Z) * new Vector2(hand.Next(-35, 36), hand.Next(-60, 61)));
        });
        // The wait ends with a lost level too, so that the message can tell how far the child
        // came.
        Assert.True(play.Sees("Well done!"), $"{Game.m_heartTotal} hearts, {Game.m_coinTotal} coins, {Game.m_timer} seconds");
    }

    [Fact]
    public void After_the_feast_comes_the_party()
    {
        using Play play = Play.Game("rich-young-man-coins");
        play.Until(() => play.Scene == "GameEnd", seconds: 200, meanwhile: play.Fairly);
        // Just short of the ten seconds that the last picture stays: the party must not have begun
        // earlier.
        play.Wait(9.5f);
        Assert.Equal("GameEnd", play.Scene);
        play.Celebrate(seconds: 1);
    }

    /// <summary>Somebody who can be given a coin, not too far away.</summary>
    static SceneObject Free(Play play)
    {
        // NextToGive is null while nobody fits, so the wait comes first and the result after it
        // can't be null.
        play.Until(() => Game.Street.NextToGive() is not null, seconds: 5);
        return Game.Street.NextToGive()!;
    }

    /// <summary>To the moment when people come.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("rich-young-man-coins", luck: luck);
        play.Tap("Play");
        // There is no controller before the scene "Game" is built, hence Found with its question
        // mark. ReadOn leads through story and tutorial meanwhile.
        play.Until(() => GameController.Found?.IsPlaying == true, seconds: 60, meanwhile: play.ReadOn);
        play.Wait(0.4f);                                              // a tap right after the button would belong to it
        return play;
    }
}
