namespace Kelmo.Games.ACriacao2;

/// <summary>A day as its text shows it.</summary>
sealed class LevelScene
{
    public const string Coin = "Coin";

    /// <summary>So much of a day is seen above and below the middle, in units; the art kit's drawings are made for 720.</summary>
    public const float HalfHeight = 4.5f, Pixel = HalfHeight / 360;

    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: -2, Pace: 1.04, Lead: "marimba")), ring = Sounds.Effect("star");
    static readonly Template stars = Bursts.Stars(Pixel);
    static readonly Sights sights = new();

    readonly int number;
    readonly Day day;
    readonly LevelMap map;
    readonly AC2_GameController game;
    readonly SceneObject kiro;
    readonly SceneObject[] gifts, coins;

    LevelScene(int number)
    {
        this.number = number;
        day = Day.Of(number);
        map = Map(number, out var legend);
        game = new() { m_level = number };
        kiro = game.m_player.Kiro(map.PlaceOf('@'), new AC2_Controller2D(), size: 1.45f * Pixel);
        gifts = [.. map.Signs.Where(it => legend.ContainsKey(it.Sign)).Select(it => Gift(legend[it.Sign], new Vector2(it.X + 0.5f, it.Y)))];
        coins = [.. Coins()];
    }

    public static LevelMap Map(int number, out Dictionary<char, string> legend)
    {
        string[] lines = GameFiles.Here.Lines($"day{number}.txt");
        legend = Sights.Legend(lines);
        return new LevelMap(lines);
    }

    /// <summary>The first one from the left that is still there.</summary>
    public static SceneObject? NextCoin() => Scenes.Objects().Where(it => it.Name == Coin).MinBy(it => it.WorldPosition.X);

    public static void Build(Scene scene, int number)
    {
        Camera.HalfHeight = HalfHeight;
        scene.Add([.. new LevelScene(number).All()]);
    }

    IEnumerable<SceneObject> All() =>
    [
        new Panorama(day.Land, Pixel),
        Night(),
        new SceneObject("Game") { game, new BackgroundMusic(music) },
        new SceneObject("Level") { Solid(), SideView.Ends(map), new Movers(map, number).All(), gifts, coins }.OpensFrom(kiro.Position),
        Surf.Of(map.Width, day.Sea, Pixel),
        Depth(),
        kiro,
        SideView.Camera(kiro, map, below: 0.95f),
        .. map.Signs.Where(it => it.Sign == 'F').Select((it, i) => PassesBy(it.X, day.Fronts[i % day.Fronts.Length])),
        .. number == 1 ? [new FirstLight(kiro, () => game.Light, coins)] : Array.Empty<SceneObject>(),
        .. number > 4 ? [Sun()] : Array.Empty<SceneObject>(),
    ];

    /// <summary>Lies over the land, and goes with each coin.</summary>
    SceneObject Night()
    {
        float halfWidth = HalfHeight * Camera.ScreenSize.X / Camera.ScreenSize.Y;
        return new("Night", order: -990)
        {
            new Parallax(1), new Bar(2 * halfWidth + 1, 2 * HalfHeight + 1, day.Night), new Fades(() => day.Dark * (1 - game.Light)),
        };
    }

    SceneObject Depth() => new("Depth", at: (map.Width / 2f, -2))
    {
        new BoxCollider(new Vector2(map.Width + 40, 4)) { IsSolid = false }, new AC2_DeathBarrier(game),
    };

    SceneObject Sun() => new("Sky", order: -995)
    {
        new Parallax(1), new SceneObject("Sun", at: (0, 2.4f), scale: Pixel) { new Image(Pictures.Sun), new SunMoon(kiro, map.Width) },
    };

    /// <summary>What grows from below stays so low that it hides no gap.</summary>
    static Foreground PassesBy(float x, Front front) => Foreground.Past(x, front, Daylight.Noon, size: front.Hangs ? 0.8f : 0.42f, Pixel);

    IEnumerable<SceneObject> Solid()
    {
        foreach (Block it in map.Blocks('#'))
            yield return new SceneObject("Ground", at: (it.X, it.Top), layer: LevelGround.Layer, order: -it.Top)
            {
                new BoxCollider(new Vector2(it.Width, it.Height), new Vector2(it.Width, -it.Height) / 2),
                new Prop(day.Ground(it.Width, it.Height), scale: Pixel),
            };
    }

    /// <summary>Waits unseen until the coin beside it is taken.</summary>
    static SceneObject Gift(string words, Vector2 at) => new("Gift", at, active: false, order: -4)
    {
        new PopIn(delay: at.X * 0.37f % 0.6f, seconds: 0.7f), sights.Make(words, default),
    };

    IEnumerable<SceneObject> Coins()
    {
        Vector2[] places = [.. map.Signs.Where(it => it.Sign == '*').Select(it => new Vector2(it.X + 0.5f, it.Y + 0.7f))];
        foreach (Vector2 place in places)
        {
            SceneObject[] brings = [.. gifts.Where(gift => places.MinBy(it => MathF.Abs(it.X - gift.X)) == place)];
            yield return new SceneObject(Coin, place, order: 3)
            {
                new CircleCollider(0.7f) { IsSolid = false },
                new SceneObject("Look", scale: Pixel) { new Sway(8), new Prop(day.Coin, scale: 1.2f) },
                new WhenTouched(() =>
                {
                    foreach (SceneObject gift in brings) gift.Active = true;
                    game.AddCoins(place);
                })
                { Goes = true, Sound = ring, Burst = stars },
            };
        }
    }
}

/// <summary>Grows pale or dark as the day goes on.</summary>
sealed class Fades(Func<float> alpha) : Component
{
    protected override void OnFrame() => Object.Alpha = alpha();
}

/// <summary>Since the fourth day the sun goes over the sky, while Kiro goes through the day.</summary>
public sealed class SunMoon(SceneObject player, float way) : Component
{
    const float East = 5.5f, West = -5.5f;

    protected override void OnFrame() => Object.X = float.Lerp(East, West, player.X / way);
}

/// <summary>The sea. Kiro can't swim.</summary>
public sealed class AC2_DeathBarrier(AC2_GameController game) : Component, IContactListener
{
    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == "Player") game.Fall();
    }
}
