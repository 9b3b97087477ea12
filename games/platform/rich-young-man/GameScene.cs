namespace Kelmo.Games.JovemRico;

/// <summary>Builds the way as level.txt shows it.</summary>
static class GameScene
{
    /// <summary>So much of it is seen above and below the middle, in units; the art kit's drawings are made for 720.</summary>
    public const float HalfHeight = 4.5f, Pixel = HalfHeight / 360;

    /// <summary>From the first roof to Jesus.</summary>
    public const float Length = OJR_HudController.m_finalX;

    const int Widest = 12;                                            // of a single picture

    static readonly AudioClip music = Sounds.Music("run", new Dress(Shift: 3, Pace: 0.97f, Lead: "harp")), splash = Sounds.Effect("splash"), ring = Sounds.Effect("coin");
    static readonly Template drops = Bursts.Water(Pixel), stars = Bursts.Stars(Pixel);
    static readonly Sights sights = new();

    /// <summary>What lies on the way, and what it is worth.</summary>
    static readonly IReadOnlyDictionary<char, (Picture Look, int Value, float Size)> money = new Dictionary<char, (Picture, int, float)>
    {
        ['o'] = (Pictures.Coin, 1, 1), ['g'] = (Pictures.Heap, 5, 1.2f), ['h'] = (Pictures.Heap, 10, 2.6f), ['x'] = (Pictures.Chest, 20, 1.2f),
    };

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = HalfHeight;
        string[] lines = GameFiles.Here.Lines("level.txt");
        var legend = Sights.Legend(lines);
        var map = new LevelMap(lines);
        var game = new OJR_GameController();
        var movement = game.m_player = new OJR_KiroMovement();
        var bag = new SceneObject("Bag", scale: 0.4f) { new Prop(Pictures.Bag) };
        SceneObject kiro = movement.Kiro(map.PlaceOf('@'), new Controller2D(), 1.2f * Pixel, bag);
        bag.Add(new MoneyBag(game, kiro.Child("Look/Figure")!.Get<FigureView>(), map.Signs.Sum(it => money.GetValueOrDefault(it.Sign).Value)));
        kiro.Add(new FallRescue
        {
            Ground = LayerMask.Of(LevelGround.Layer), Lowest = 0, Seconds = 1, IsFirm = ground => ground.Object.Find<PlatformerController>() is null,
            Fell = () =>
            {
                splash.Play();
                drops.Copy(at: kiro.WorldPosition + new Vector2(0, 1));
                game.LoseLife();
            },
        });
        float evening = map.Stretches.First(it => it.Light == Daylight.Evening).From, road = map.Stretches[^1].From;
        scene.Add(
            new Panorama(Pixel, () => Hour(Camera.Position.X, evening) + Hour(Camera.Position.X, road), Pictures.Roofs, Pictures.Roofs.In(Daylight.Evening), Pictures.Roofs.In(Daylight.Dusk)),
            new SceneObject("Game") { game, new BackgroundMusic(music) },
            new SceneObject("Level")
            {
                Houses(map), SideView.Ends(map), new Inhabitants(map, game).All(), Money(map, game),
                map.Signs.Where(it => legend.ContainsKey(it.Sign)).Select(it => sights.Make(legend[it.Sign], new Vector2(it.X + 0.5f, it.Y), map.StretchAt(it.X).Light)),
                map.Signs.Where(it => it.Sign == 'f').Select(it => new Prop(Pictures.Fountain, at: new Vector2(it.X + 0.5f, it.Y), scale: Pixel, order: -4)),
            }.OpensFrom(kiro.Position),
            Surf.Of(map.Width, Mix(Lake, Denim, 0.25f), Pixel),
            kiro,
            SideView.Camera(kiro, map));
        Front[] fronts = [Front.VineLeaves, Front.Curtain, Front.Awning];
        scene.Add([.. map.Signs.Where(it => it.Sign == 'F').Select((it, i) => Foreground.Past(it.X, fronts[i % fronts.Length], map.StretchAt(it.X).Light, size: 0.7f, Pixel))]);
    }

    /// <summary>From 0 to 1 while the view comes into a new light.</summary>
    static float Hour(float x, float from) => Math.Clamp((x - from) / 12 + 0.5f, 0, 1);

    static IEnumerable<SceneObject> Houses(LevelMap map)
    {
        foreach (Block it in map.Blocks('#'))
        {
            yield return new SceneObject("House", it.Middle, layer: LevelGround.Layer) { new BoxCollider(new Vector2(it.Width, it.Height)) };
            for (int x = 0; x < it.Width; x += Widest)
                yield return new Prop(Pictures.Roof(Math.Min(Widest, it.Width - x), it.Height, map.StretchAt(it.X + x).Light != Daylight.Noon), at: (it.X + x, it.Top), scale: Pixel, order: -it.Top);
        }
    }

    static IEnumerable<SceneObject> Money(LevelMap map, OJR_GameController game)
    {
        foreach (var (x, y, sign) in map.Signs)
        {
            if (!money.TryGetValue(sign, out var it)) continue;
            yield return new SceneObject("Money", at: (x + 0.5f, y + 0.55f), order: 3)
            {
                new CircleCollider(0.6f) { IsSolid = false }, new Prop(it.Look, at: new Vector2(0, it.Value > 1 ? -0.55f : 0), scale: it.Size * Pixel),
                new WhenTouched(() => game.SetsCoins(it.Value)) { Goes = true, Sound = ring, Burst = it.Value > 1 ? stars : null },
            };
        }
    }
}
