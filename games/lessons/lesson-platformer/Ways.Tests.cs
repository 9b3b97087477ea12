using Engine.Physics;
using System.Runtime.CompilerServices;
using Kelmo.Games.LessonPlatformer;
using System.Threading;
using Managers;
using PlayerScripts;

namespace Kelmo.Tests.Games;

/// <summary>
/// Can every stretch be won? Keys that lead through it stand in ways.keys and are repeated. Where they no longer do, an explorer looks
/// for new ones and writes them there.
/// </summary>
public sealed class LessonPlatformerWays
{
    public static TheoryData<string> Passages
    {
        get
        {
            var keys = new TheoryData<string>();
            foreach (Passage passage in all) keys.Add(passage.Key);
            return keys;
        }
    }

    static readonly Passage[] all = ReadAll();

    static readonly Lock writing = new();

    [Theory, MemberData(nameof(Passages))]
    public void Every_stretch_can_be_won_without_losing_a_heart(string key)
    {
        Passage passage = all.First(it => it.Key == key);
        if (Known().TryGetValue(key, out string? keys))
        {
            using var again = new Attempt(passage);
            if (again.Follow(keys).HasWon) return;
        }
        string way = new Explorer(passage).Find() ?? throw new Xunit.Sdk.XunitException($"nobody gets through \"{key}\" without losing a heart");
        lock (writing)
        {
            Dictionary<string, string> known = Known();
            known[key] = way;
            File.WriteAllLines(Ways(), known.OrderBy(it => it.Key, StringComparer.Ordinal).Select(it => $"{it.Key}: {it.Value}"));
        }
    }

    /// <summary>Whoever was flung into a shaft never got out again. A bath leads back, too.</summary>
    [Theory, MemberData(nameof(Passages))]
    public void Nobody_is_caught_in_a_stretch(string key)
    {
        const int Patience = 120;
        Passage passage = all.First(it => it.Key == key);
        HashSet<(int X, int Y)> way = PlacesOn(passage);
        using var attempt = new Attempt(passage);
        PlayerCollider kiro = Scenes.Find<PlayerCollider>()!;
        LevelMap map = Scenes.Find<Journey>()!.Course.Map;
        var finder = new WayFinder(map, new Flight(map, x => Enumerable.Range(0, map.Rows).Any(y => map[x, y] == 'D')));
        var luck = new Random(2);
        foreach (var place in from x in Enumerable.Range(Start, map.Width - 2 * Start) from y in Enumerable.Range(Course.Ground, map.Rows) where finder.CanStand(x, y) select (x, y))
        {
            kiro.Object.WorldPosition = new(place.x + 0.5f, place.y);
            var seen = new HashSet<(int X, int Y)> { place };
            for (double end = Time.Now + Patience; !way.Overlaps(seen); seen.Add(PlaceOf(kiro)))
            {
                Assert.True(Time.Now < end, $"{key}: nobody gets away from place {place.x - Start}, {place.y - Course.Ground} above the ground");
                Attempt.Hold("rRlLj"[luck.Next(5)]);
                for (int i = luck.Next(10, 40); i > 0; i--) World.Current.Step();
            }
            way.UnionWith(seen);
        }
    }

    /// <summary>Kiro comes back there: nothing may fly or roll through it.</summary>
    [Fact]
    public void Beside_every_lamp_one_can_rest()
    {
        foreach (Passage passage in all)
        {
            using var attempt = new Attempt(passage);
            while (attempt.Place.X <= Start) attempt.Press('r');
            attempt.Follow(new string('.', 50));
            Assert.False(attempt.HasFailed, passage.Key);
        }
    }

    /// <summary>The first doors could be jumped over.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void Without_its_lever_a_door_stays_shut(int number)
    {
        Passage passage = all.First(it => it.Key == $"lever {number}");
        Passage without = passage with { Rows = [.. passage.Rows.Select(row => row.Replace('L', ' '))] };
        Assert.Null(new Explorer(without) { Tries = 150 }.Find());
    }

    /// <summary>The view ends a little below: who jumped from the cushions' highest wall didn't know of the water behind it.</summary>
    [Fact]
    public void From_the_last_height_before_a_bank_one_sees_the_water()
    {
        const int Seen = 5;
        foreach (Passage passage in all)
        {
            string[] rows = passage.Rows;
            int last = Enumerable.Range(0, rows[^1].Length).LastOrDefault(x => Height(x) > 0, -1);
            if (last >= 0 && !passage.IsQuiet && rows[^1][last + 1] == Sign.WildWater) Assert.True(Height(last) <= Seen, passage.Key);

            int Height(int x) => rows.Length - 1 - Array.FindIndex(rows, row => x < row.Length && row[x] is Sign.Ground or Sign.Planks or Sign.WildWater);
        }
    }

    /// <summary>Coins show where to land.</summary>
    [Fact]
    public void No_coin_hangs_over_the_water()
    {
        var wet = from passage in all
                  from y in Enumerable.Range(0, passage.Rows.Length)
                  from x in Enumerable.Range(0, passage.Rows[y].Length)
                  where passage.Rows[y][x] == '*'
                  let below = passage.Rows.Skip(y).Select(row => row.ElementAtOrDefault(x))
                  where below.First(it => it is Sign.Ground or Sign.Planks or Sign.WildWater or 'm') == Sign.WildWater
                  select $"{passage.Key}, place {x}";
        Assert.Empty(wet);
    }

    /// <summary>Things rolled on over the water, and began where somebody stood.</summary>
    [Theory, InlineData(17, "behind the first water"), InlineData(41, "where they begin")]
    public void What_rolls_leaves_places_to_rest(int place, string where)
    {
        Passage passage = all.First(it => it.Key == "wait 2");
        using var attempt = new Attempt(passage);
        foreach (char key in Known()[passage.Key].TakeWhile(_ => attempt.Place.X < Start + place)) attempt.Press(key);
        Assert.False(attempt.HasFailed);
        attempt.Follow(new string('.', 50));
        Assert.False(attempt.HasFailed, where);
    }

    /// <summary>Else a drop that comes through the floor meets whoever climbs up.</summary>
    [Fact]
    public void Nobody_throws_at_who_is_on_another_storey()
    {
        using var attempt = new Attempt(all.First(it => it.Key == "climb 4"));
        SceneObject guard = Scenes.FindAll<EnemyScripts.EnemyCollider>().MaxBy(it => it.Object.Y)!.Object;
        Scenes.Find<PlayerCollider>()!.Object.WorldPosition = new(guard.X, Course.Ground);
        foreach (char key in new string('.', 20))
        {
            attempt.Press(key);
            Assert.Empty(Scenes.FindAll<Projectile.ProjectileScript>());
        }
        Assert.False(attempt.HasFailed);
    }

    /// <summary>He ran against the end of the board, sank, and fell through the wood.</summary>
    [Theory, InlineData(0.2f, true), InlineData(0, true), InlineData(-0.2f, true), InlineData(-0.6f, false)]
    public void Who_comes_down_on_the_very_end_of_a_moving_board_stands_on_it(float soles, bool stands)
    {
        const float BeforeEnd = 1.95f;
        for (int moment = 0; moment < 8; moment++)                    // the board goes up and down
        {
            using var attempt = new Attempt(all.First(it => it.Key == "float 1"));
            attempt.Follow(new string('.', 3 * moment)).Press('r');
            SceneObject board = Scenes.FindAll<Gameplay.FloatingPlataform>().First().Object, kiro = Scenes.Find<PlayerCollider>()!.Object;
            kiro.WorldPosition = board.WorldPosition + new Vector2(-BeforeEnd, soles);
            kiro.Get<Body>().Velocity = new(7.5f, -14);
            attempt.Press('r');
            Assert.Equal(stands, kiro.Y > board.Y - 0.1f);
        }
    }

    /// <summary>Where Kiro stands on the way that wins it.</summary>
    static HashSet<(int X, int Y)> PlacesOn(Passage passage)
    {
        using var attempt = new Attempt(passage);
        PlayerCollider kiro = Scenes.Find<PlayerCollider>()!;
        var places = new HashSet<(int, int)>();
        foreach (char key in Known()[passage.Key])
        {
            attempt.Press(key);
            if (kiro.grounded) places.Add(PlaceOf(kiro));
        }
        return places;
    }

    static (int X, int Y) PlaceOf(PlayerCollider kiro) => ((int)kiro.Object.X, (int)MathF.Round(kiro.Object.Y));

    /// <summary>Ground before the first stretch.</summary>
    const int Start = 12;

    static Passage[] ReadAll()
    {
        using var world = new World();
        return [.. Stock.Read().All.SelectMany(it => it.CanTurn ? new[] { it, it.Turned() } : [it])];
    }

    /// <summary>So long the way through a stretch takes.</summary>
    public static float SecondsOf(string key) => Known()[key].Length * Attempt.Seconds;

    static Dictionary<string, string> Known() =>
        !File.Exists(Ways()) ? [] : File.ReadAllLines(Ways()).Select(line => line.Split(": ", 2)).ToDictionary(it => it[0], it => it[1]);

    static string Ways([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "ways.keys");
}

/// <summary>Plays a single stretch by keys, each held for a moment.</summary>
sealed class Attempt : IDisposable
{
    /// <summary>One letter for each: stands, goes right or left, both with a jump, jumps, throws, throws and runs, and holds the shield.</summary>
    public const string Keys = ".rlRLjtTd";

    const int Frames = 9;

    public const float Seconds = Frames / 60f;

    readonly World world = new() { Random = new Random(1) };
    readonly PlayerCollider kiro;
    readonly float end;
    bool isHurt;

    public Attempt(Passage passage)
    {
        Course course = Course.Of(passage);
        var somebody = new Bystander("Lamb", new("", "", ""));
        var lesson = new Lesson(["Meadow", "Meadow"], ["shield", "shield", "shield"], [somebody, somebody, somebody]);
        var attributes = new AttributesManager(lesson, new Settings.BT_GameSettings());
        world.Scenes.Open(new SceneList("lesson-platformer") { { "Try", scene => new LevelScene(attributes, course).Build(scene) } });
        world.Step();
        kiro = Scenes.Find<PlayerCollider>()!;
        kiro.OnHurt = _ => isHurt = true;
        LessonEvents.LessonStarts.Raise();
        world.Input.KeyDown(Key.Right);                               // led by keys, he stops nowhere by himself
        end = course.Map.Stretches[^1].From;
    }

    public bool HasWon => !HasFailed && kiro.Object.X > end && kiro.grounded;

    public bool HasFailed => isHurt || kiro.isDead || world.Log.Errors.Count > 0;

    /// <summary>Where he is, and what he has changed.</summary>
    public (int X, int Y, int Left) Place
    {
        get
        {
            bool isOpen = Scenes.Find("Lever")?.Find<Image>()?.Flip == true;
            return ((int)kiro.Object.X, (int)kiro.Object.Y, Scenes.FindAll<EnemyScripts.EnemyCollider>().Count + (isOpen ? 100 : 0));
        }
    }

    public Attempt Follow(string keys)
    {
        foreach (char key in keys)
        {
            if (HasFailed || HasWon) break;
            Press(key);
        }
        return this;
    }

    public void Press(char key)
    {
        Hold(key);
        for (int i = 0; i < Frames && !HasFailed; i++) world.Step();
    }

    public static void Hold(char key)
    {
        Controls to = Controls.Now;
        to.Horizontal = "rRT".Contains(key) ? 1 : "lL".Contains(key) ? -1 : 0;
        to.Vertical = "RLj".Contains(key) ? 1 : 0;
        (to.Attack, to.Defend) = ("tT".Contains(key), key == 'd');
    }

    public void Dispose() => world.Dispose();
}

/// <summary>
/// Needs no cleverness: it remembers each place that it has reached with the shortest keys to it, goes back to one that is far on and
/// seldom visited, and presses anything from there.
/// </summary>
sealed class Explorer(Passage passage)
{
    /// <summary>Keys to press from a known place, and tries until it forgets all and begins anew: once in a while it is stuck.</summary>
    const int Further = 13, Patience = 800;

    readonly Dictionary<(int, int, int), (string Keys, int Visits)> reached = [];
    readonly Random luck = new(3);

    public int Tries { get; init; } = 4000;

    public string? Find()
    {
        for (int i = 0; i < Tries; i++)
        {
            if (i % Patience == 0) reached.Clear();
            reached.TryAdd(default, ("", 0));
            var (place, (keys, visits)) = reached.MaxBy(it => it.Key.Item1 + luck.Next(12) - 4 * it.Value.Visits + (it.Key.Item3 >= 100 ? 30 : 0));
            reached[place] = (keys, visits + 1);
            using var attempt = new Attempt(passage);
            attempt.Follow(keys);
            char key = 'r';
            for (int k = 0; k < Further && !attempt.HasFailed; k++)
            {
                if (luck.Next(3) > 0) key = luck.Next(2) == 0 ? "rR"[luck.Next(2)] : Attempt.Keys[luck.Next(Attempt.Keys.Length)];
                attempt.Press(key);
                keys += key;
                if (attempt.HasFailed) break;
                if (attempt.HasWon) return keys;
                if (!reached.TryGetValue(attempt.Place, out var known) || known.Keys.Length > keys.Length) reached[attempt.Place] = (keys, known.Visits);
            }
        }
        return null;
    }
}
