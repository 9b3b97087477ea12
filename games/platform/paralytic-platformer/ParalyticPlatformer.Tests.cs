/*
 * Plays the whole game through a simulated player that taps, holds keys and lets time pass, then
 * checks what is seen and where the friends stand. Most checks begin with Start, which opens a
 * week and reads on to the first step of the level; the others call Open and go their own way.
 * Many set Friends directly to reach a spot at once. Life, clock and controller are static state
 * of the game, so the tests read and set them without going through an object.
 */
using Engine.Physics;

namespace Kelmo.Games.JesusCuraParalitico1;

public sealed class ParalyticPlatformerTests
{
    const string Game = "paralytic-platformer";

    /// <summary>
    /// Looked up anew at each use, because a reload of the level replaces the object.
    /// </summary>
    static Vector2 Friends { get => Scenes.Find("Friends")!.WorldPosition; set => Scenes.Find("Friends")!.WorldPosition = value; }

    /// <summary>The weeks with a story and a level of their own.</summary>
    public static TheoryData<int> Weeks => [20, 50];

    [Theory, MemberData(nameof(Weeks))]
    public void A_child_who_runs_and_jumps_well_brings_the_man_to_his_healer_and_then_runs_with_him(int week)
    {
        using Play play = Open(week);
        play.Tap("Play");
        play.Until(() => play.Sees("Best times"), seconds: 180, meanwhile: play.Fairly);
        // Read as soon as the list appears, then compared at the end: playing on after the arrival
        // must not change the stored time.
        float best = JCP_RankingManager.Instance.FirstPlaceTime;
        Assert.InRange(best, 60, 180);
        play.Until(() => play.Scene == "EndGame", seconds: 30, meanwhile: play.Fairly);
        play.Until(() => play.Sees(Story.Now.TakeHome.En), seconds: 60, meanwhile: play.Fairly);
        Assert.Equal(best, JCP_RankingManager.Instance.FirstPlaceTime);
        play.Celebrate(seconds: 10);
    }

    [Fact]
    public void One_thumb_runs_and_the_other_one_jumps()
    {
        using Play play = Start();
        Vector2 start = Friends;
        play.Down(play.PlaceOf("Right"), finger: 0);
        play.Wait(0.4f);
        // The first finger stays down, so the jump has to work while the run goes on.
        play.Down(play.PlaceOf("Jump"), finger: 1);
        play.Wait(0.3f);
        Assert.True(Friends.Y > start.Y + 2);
        play.Up(finger: 1);
        play.Wait(0.6f);
        Assert.Equal(start.Y, Friends.Y, 0.01f);
        Assert.True(Friends.X > start.X + 6);
        play.Up(finger: 0);
        play.Wait(0.5f);
        float stopped = Friends.X;
        // The first half second lets them come to a halt; during this second one they must not
        // move any more.
        play.Wait(0.5f);
        Assert.Equal(stopped, Friends.X, 0.01f);
    }

    [Fact]
    public void The_bee_stings_who_jumps_into_it_and_nobody_who_stands_below()
    {
        using Play play = Start(week: 50);
        SceneObject bee = Scenes.Find("Bee")!;
        JCP_Oscilate way = bee.Get<JCP_Oscilate>();
        // The bee swings 1.3 up and down around its first position, so at 3.2 below that it should
        // pass overhead. Ten seconds give it time for several rounds.
        Friends = new Vector2(way.m_initialPosition.X, way.m_initialPosition.Y - 3.2f);
        play.Wait(10);
        Assert.Equal(3, JCP_PlayerMovement.Life);
        play.Until(() => JCP_PlayerMovement.Life < 3, seconds: 30, meanwhile: () => play.Press(Key.Space));
    }

    /// <summary>Whoever stands or runs has a shadow at his feet, and that would fly along.</summary>
    [Fact]
    public void In_the_air_they_neither_stand_nor_run()
    {
        using Play play = Start();
        float ground = Friends.Y;
        Animator look = Scenes.Find("Friends")!.Find<Animator>()!;
        var seen = new HashSet<string>();
        play.Press(Key.Space, 0.1f);
        // Looks every 0.02 seconds, but only more than half a step above the ground, so take-off
        // and landing don't count.
        for (; Friends.Y > ground + 0.5f; play.Wait(0.02f)) seen.Add(look.State);
        // The set must match exactly: a single look at any other state in the air fails the test.
        Assert.Equal(["Fall", "Rise"], seen.Order());
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Who_comes_home_stands_before_his_door_also_out_of_a_jump(bool jumps)
    {
        using Play play = Open(week: 20);
        // Goes straight to the last scene, without playing the level first.
        Scenes.Load("EndGame");
        play.Wait(1);
        SceneObject man = Scenes.Find("Healed man")!;
        // Taken before he moves, as the height he must be back at even if the party begins in the
        // middle of a jump.
        float ground = man.Y;
        man.X = Scenes.Find("Doorstep")!.WorldPosition.X - 3;
        play.Until(() => Scenes.Find("Party") is { IsActive: true }, seconds: 3, meanwhile: () => play.Keep(jumps ? [Key.Right, Key.Space] : [Key.Right]));
        play.Wait(1);
        Assert.Equal(("Rest", ground), (man.Find<Animator>()!.State, MathF.Round(man.Y, 2)));
    }

    [Fact]
    public void The_clock_waits_for_the_first_step()
    {
        using Play play = Start();
        play.Wait(3);
        Assert.True(play.Sees("0:00"));
        play.Press(Key.Right, 2.5f);
        // Had the three seconds of waiting counted, the clock would be past 0:05 by now.
        Assert.True(play.Sees("0:02"));
    }

    [Fact]
    public void Three_bumps_end_the_run_and_it_can_be_tried_again()
    {
        using Play play = Start();
        // A short step first, since the clock runs only after they have set out.
        play.Press(Key.Right, 0.2f);
        foreach (SceneObject obstacle in Scenes.Tagged("Obstacle").Take(3).ToArray())
        {
            // Asked before each bump, so it also proves that one or two lost hearts don't end the
            // run.
            Assert.False(play.Sees("Oops!"));
            Friends = obstacle.WorldPosition;
            play.Wait(1);
        }
        Assert.Equal(0, JCP_PlayerMovement.Life);
        // The clock's text after the third bump must be the same two seconds later: a lost run
        // stops it.
        string taken = JCP_HudManager.Instance.Timer!.Text;
        play.Wait(2);
        Assert.Equal(taken, JCP_HudManager.Instance.Timer!.Text);
        play.Tap("Again");
        play.Until(() => play.CanTap("Jump"), seconds: 5);
        play.Wait(0.1f);
        Assert.Equal(3, JCP_PlayerMovement.Life);
        Assert.True(play.Sees("0:00"));
    }

    [Fact]
    public void The_same_thorns_hurt_each_time_but_not_while_one_stands_in_them()
    {
        using Play play = Start();
        Vector2 start = Friends, thorns = Scenes.Find("Thorns")!.WorldPosition;
        // Half a second in the thorns costs just one heart. Going back to the start in between is
        // what lets the same thorns hurt again.
        foreach (int left in new[] { 2, 1 })
        {
            Friends = thorns;
            play.Wait(0.5f);
            Assert.Equal(left, JCP_PlayerMovement.Life);
            Friends = start;
            play.Wait(0.1f);
        }
    }

    /// <summary>Sees everything a little late, forgets to jump now and then, or lets go of the buttons for a while.</summary>
    [Theory, MemberData(nameof(Weeks))]
    public void A_small_child_gets_through_too(int week)
    {
        const int Late = 8;
        using Play play = Start(week);
        play.Wait(0.2f);
        var friends = play.Find<JCP_PlayerMovement>();
        // A fixed seed makes the blunders the same in each run, so a failure can be repeated.
        var luck = new Random(5);
        var seen = new Queue<Key[]>();
        int forgets = 0, rests = 0;
        void Bungle()
        {
            seen.Enqueue(FairRunner.Steer(friends));
            // Nothing is pressed for the first 8 calls; the ninth gets the keys of the first, and
            // from then on each decision comes 8 calls late.
            Key[] keys = seen.Count > Late ? seen.Dequeue() : [];
            if (luck.Next(300) == 0) forgets = 30;
            if (luck.Next(400) == 0) rests = 90;
            // A rest goes before forgetting: while it lasts, forgets isn't counted down, so that
            // spell goes on afterwards. Below zero both counters have no effect until luck sets
            // them again.
            play.Keep(rests-- > 0 ? [] : forgets-- > 0 ? [.. keys.Where(key => key != Key.Space)] : keys);
        }
        play.Until(() => play.Sees("Best times"), seconds: 180, meanwhile: Bungle);
    }

    [Fact]
    public void Whoever_falls_into_the_lake_is_soon_back_where_they_stood()
    {
        using Play play = Start();
        // Finds the first column with water in row 1 and stays 2.5 steps before it: water from
        // column 40 on gives 37.5, the middle of column 37.
        float shore = 2.5f + Enumerable.Range(0, 999).First(x => new LevelMap(GameFiles.Here.Lines("level.txt"))[x, 1] == '~') - 5;
        Friends = new Vector2(shore, 2);
        play.Press(Key.Right, 1.2f);
        // The rescue restores the noted position exactly, so the height can be compared without a
        // tolerance.
        play.Until(() => Friends.Y == 2, seconds: 1);
        Assert.InRange(Friends.X, shore, shore + 3);
        Assert.Equal(3, JCP_PlayerMovement.Life);
        for (int i = 0; i < 3; i++)                                   // a finger that holds the arrow can't jump: now they are careful
        {
            play.Hold(Scenes.Find("Right")!, 0.7f);
            Assert.Equal(2, Friends.Y, 0.1f);
        }
    }

    [Theory, InlineData(0.3f, true), InlineData(1, false)]
    public void One_walks_through_what_is_faint_but_can_stand_on_it(float alpha, bool letsThrough)
    {
        using Play play = Start();
        Vector2 start = Friends;
        // The wall covers x from 2.5 to 3.5 beyond the start and is 2 high, standing on the same
        // ground as the friends.
        Scenes.Active.Add(new SceneObject("Wall", at: start + new Vector2(3, 1), layer: Level.Ground)
        {
            new BoxCollider(new(1, 2)), new Prop(Pictures.Crate) { Alpha = alpha },
        });
        play.Press(Key.Right, 1);
        Assert.Equal(letsThrough, Friends.X > start.X + 4);
        // Dropped from above onto the wall, they must land on its top at 2, whether it is faint or
        // not.
        Friends = start + new Vector2(3, 4);
        play.Wait(0.5f);
        Assert.Equal(start.Y + 2, Friends.Y, 0.01f);
    }

    /// <summary>Faster than one of the best times means before it; as fast as it means after it.</summary>
    [Fact]
    public void The_three_best_times_of_a_child_are_kept()
    {
        using Play play = Start();
        JCP_RankingManager ranking = JCP_HudManager.Instance.Ranking!;
        // Each row builds on the one before. The first shows that empty places count as 180
        // seconds; 200 is too slow to enter; the second 90 goes behind the first and pushes 120 to
        // third; 100 then replaces that 120.
        foreach (var (run, first, second, third) in new[] { (120, 120, 180, 180), (200, 120, 180, 180), (90, 90, 120, 180), (90, 90, 90, 120), (100, 90, 90, 100) })
        {
            // Moves the start back so that the clock reads the wanted time without waiting for it.
            JCP_TimerController.StartTime = (float)Time.Now - run;
            ranking.UpdateRank();
            Assert.Equal(
                (first, second, third),
                ((int)MathF.Round(ranking.FirstPlaceTime), (int)MathF.Round(ranking.SecondPlaceTime), (int)MathF.Round(ranking.ThirdPlaceTime)));
        }
        JCP_HudManager.Instance.HandleRanking();                      // a look during the run stores nothing
        Assert.Equal(90, ranking.FirstPlaceTime, 0.01f);
        Assert.StartsWith("1 : 30           ", ranking.FirstRank!.Text);
        // 125.9 seconds are 2 minutes and 5.9 seconds: fractions are cut off, not rounded, and the
        // seconds get a leading zero.
        Assert.Equal((2, "05"), (JCP_TimerController.Minutes(125.9f), JCP_TimerController.Seconds(125.9f)));
    }

    /// <summary>
    /// From anywhere in the level, with any keys: never outside, never in a wall, and never where a child who plays well
    /// couldn't go on. Whoever changes level.txt learns here of a pit without a way out.
    /// </summary>
    [Theory, MemberData(nameof(Weeks))]
    public void Wild_play_never_leads_to_where_there_is_no_way_on(int week)
    {
        using Play play = Start(week);
        var map = new LevelMap(GameFiles.Here.Lines("level.txt"));
        var friends = play.Find<JCP_PlayerMovement>();
        var fair = new FairPlayer();
        var luck = new Random(week);
        Key[][] ways = [[Key.Left], [Key.Right], [Key.Space], [Key.Right, Key.Space], [Key.Left, Key.Space]];
        // Without a controller the level has already been left, which counts as arrived too.
        bool HasArrived() => JCP_GameController.Instance is null or { GameFinish: true };
        for (int i = 0; i < 12 && !HasArrived(); i++)
        {
            // Drops them from the top of the map at a random column before the last stretch, so
            // they may land on anything.
            Friends = new Vector2(luck.Next(4, map.Stretches[^1].From), map.Height);
            for (int frame = 0; frame < 300; frame++)
            {
                if (frame % 25 == 0) play.Keep(ways[luck.Next(ways.Length)]);
                play.Frame();
                // Refilled each frame, as three bumps would otherwise end the run before the
                // places are tested.
                JCP_PlayerMovement.Life = 3;
                Area body = friends.Get<BoxCollider>().Bounds;
                // The sides allow only a rounding error, but downwards there is a whole step of
                // room, because falling into the lake is allowed.
                Assert.True(body.Least.X > -0.01f && body.Most.X < map.Width + 0.01f && body.Least.Y > -1, $"Outside at {Friends}");
                Assert.Empty(Colliders.AllAt(body.Middle, LayerMask.Of(Level.Ground)));
            }
            float from = Friends.X;
            // From wherever the wild keys left them, a good player has 60 seconds to get 20 steps
            // further or to arrive. A pit without a way out fails here.
            play.Until(() => Friends.X > from + 20 || HasArrived(), seconds: 60, meanwhile: () => fair.Play(play));
        }
    }

    /// <summary>To the first step.</summary>
    static Play Start(int week = 20)
    {
        Play play = Open(week);
        play.Tap("Play");
        // Reads through the tutorial on the way, and waits until the jump button can be tapped,
        // not just until the scene is there.
        play.Until(() => play.Scene == "Game" && play.CanTap("Jump"), seconds: 30, meanwhile: play.ReadOn);
        return play;
    }

    static Play Open(int week)
    {
        Play play = Play.Game(Game);
        // Set before anyone taps Play, so the story and level that follow belong to this week.
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        return play;
    }
}
