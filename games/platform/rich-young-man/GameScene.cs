namespace Kelmo.Games.JovemRico;

/// <summary>The way as level.txt shows it.</summary>
sealed class GameScene
{
    /// <summary>So much of it is seen above and below the middle, in units; the art kit's drawings are made for 720.</summary>
    public const float HalfHeight = 4.5f, Pixel = HalfHeight / 360;

    /// <summary>From the first roof to Jesus.</summary>
    public const float Length = OJR_HudController.m_finalX;

    /// <summary>So much water is seen under the roofs: the buttons lie before it, and not before the way.</summary>
    const float Below = 1.7f;

    const int Widest = 12;                                            // of a single picture

    static readonly AudioClip music = Sounds.Music("run", new Dress(Shift: 3, Pace: 0.97f, Lead: "harp"));
    static readonly AudioClip splash = Sounds.Effect("splash"), ring = Sounds.Effect("coin");
    static readonly Template drops = Bursts.Water(Pixel), stars = Bursts.Stars(Pixel);
    static readonly Sights sights = new();
    static readonly Front[] fronts = [Front.VineLeaves, Front.Curtain, Front.Awning];

    /// <summary>What lies on the way, and what it is worth.</summary>
    static readonly IReadOnlyDictionary<char, (Picture Look, int Value, float Size)> money = new Dictionary<char, (Picture, int, float)>
    {
        ['o'] = (Pictures.Coin, 1, 1), ['g'] = (Pictures.Heap, 5, 1.2f), ['h'] = (Pictures.Heap, 10, 2.6f), ['x'] = (Pictures.Chest, 20, 1.2f),
    };

    readonly OJR_GameController game = new();
    readonly IReadOnlyDictionary<char, string> legend;
    readonly LevelMap map;
    readonly SceneObject kiro;

    GameScene()
    {
        string[] lines = GameFiles.Here.Lines("level.txt");
        legend = Sights.Legend(lines);
        map = new LevelMap(lines);
        kiro = Kiro();
    }

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = HalfHeight;
        scene.Add(new GameScene().All());
    }

    SceneObject[] All() =>
    [
        Sky(),
        new SceneObject("Game") { game, new BackgroundMusic(music) },
        new SceneObject("Level")
        {
            Houses(), SideView.Ends(map), new Inhabitants(map, game).All(), Money(), Plants(), Fountains(),
        }.OpensFrom(kiro.Position),
        Surf.Of(map.Width, Mix(Lake, Denim, 0.25f), Pixel),
        DeepWater(),
        kiro,
        View(),
        .. InFront(),
    ];

    SceneObject DeepWater() => new("Deep water", at: (map.Width / 2, -Below), scale: Pixel, order: 9)
    {
        new Wallpaper(Pictures.DeepWater, (map.Width + 2 * Below * 10) / Pixel, 2 * (Below - 0.3f) / Pixel),
    };

    /// <summary>Looks a little down, and follows a jump only so far that the way stays above the buttons.</summary>
    SceneObject View()
    {
        SceneObject view = SideView.Camera(kiro, map, Below);
        CameraFollow follow = view.Get<CameraFollow>();
        (follow.m_focusArea, follow.m_verticalOffset) = (new(3, 4.6f), -1);
        return view;
    }

    /// <summary>He carries all his money, and who falls is soon back on the last firm roof.</summary>
    SceneObject Kiro()
    {
        var bag = new SceneObject("Bag", scale: 0.4f) { new Prop(Pictures.Bag) };
        SceneObject it = game.m_player.Kiro(map.PlaceOf('@'), new Controller2D(), 1.2f * Pixel, bag);
        bag.Add(new MoneyBag(game, it.Child("Look/Figure")!.Get<FigureView>(), map.Signs.Sum(it => money.GetValueOrDefault(it.Sign).Value)));
        it.Add(new FallRescue
        {
            Ground = LayerMask.Of(LevelGround.Layer), Lowest = 0, Seconds = 1, Fell = Splash,
            IsFirm = ground => ground.Object.Find<PlatformerController>() is null,
        });
        return it;
    }

    void Splash()
    {
        splash.Play();
        drops.Copy(at: kiro.WorldPosition + new Vector2(0, 1));
        game.LoseLife();
    }

    /// <summary>Noon, evening, and dusk on the last road.</summary>
    Panorama Sky()
    {
        float evening = map.Stretches.First(it => it.Light == Daylight.Evening).From, road = map.Stretches[^1].From;
        return new(Pixel, () => Hour(evening) + Hour(road), Pictures.Roofs, Pictures.Roofs.In(Daylight.Evening), Pictures.Roofs.In(Daylight.Dusk));
    }

    /// <summary>From 0 to 1 while the view comes into a new light.</summary>
    static float Hour(float from) => Math.Clamp((Camera.Position.X - from) / 12 + 0.5f, 0, 1);

    IEnumerable<SceneObject> Houses()
    {
        foreach (Block it in map.Blocks('#'))
        {
            yield return new SceneObject("House", it.Middle, layer: LevelGround.Layer) { new BoxCollider(new Vector2(it.Width, it.Height)) };
            for (int x = 0; x < it.Width; x += Widest)
            {
                bool isLate = map.StretchAt(it.X + x).Light != Daylight.Noon;
                Picture roof = Pictures.Roof(Math.Min(Widest, it.Width - x), it.Height, isLate);
                yield return new Prop(roof, at: (it.X + x, it.Top), scale: Pixel, order: -it.Top);
            }
        }
    }

    IEnumerable<SceneObject> Money()
    {
        foreach (var (x, y, sign) in map.Signs)
        {
            if (!money.TryGetValue(sign, out var it)) continue;
            yield return new SceneObject("Money", at: (x + 0.5f, y + 0.55f), order: 3)
            {
                new CircleCollider(0.6f) { IsSolid = false },
                new Prop(it.Look, at: new Vector2(0, it.Value > 1 ? -0.55f : 0), scale: it.Size * Pixel),
                new WhenTouched(() => game.SetsCoins(it.Value)) { Goes = true, Sound = ring, Burst = it.Value > 1 ? stars : null },
            };
        }
    }

    IEnumerable<SceneObject> Plants() => map.Signs.Where(it => legend.ContainsKey(it.Sign)).Select(it =>
        sights.Make(legend[it.Sign], new Vector2(it.X + 0.5f, it.Y), map.StretchAt(it.X).Light));

    IEnumerable<SceneObject> Fountains() =>
        map.Signs.Where(it => it.Sign == 'f').Select(it => new Prop(Pictures.Fountain, at: new Vector2(it.X + 0.5f, it.Y), scale: Pixel, order: -4));

    /// <summary>Passes close before the eyes, and hides nobody who stops behind it.</summary>
    IEnumerable<SceneObject> InFront() => map.Signs.Where(it => it.Sign == 'F').Select((it, i) =>
    {
        Foreground thing = Foreground.Past(it.X, fronts[i % fronts.Length], map.StretchAt(it.X).Light, size: 0.7f, Pixel);
        thing.Add(new ClearsFor(() => kiro));
        return thing;
    });
}
