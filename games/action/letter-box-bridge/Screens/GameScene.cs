namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>From the grey bank over two bridges to the cave in the garden. The weather clears up with every letter.</summary>
static class GameScene
{
    /// <summary>Boxes come out of the clouds, below hearts and quote.</summary>
    const float High = 140;

    const float KiroSize = 1.5f, BoxSize = 1.3f;

    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: 5, Pace: 1.08, Lead: "clarinet"));

    static readonly Template cloud = new(() => new Prop(Pictures.Cloud));

    public static void Build(Scene scene)
    {
        var valley = new Valley(Quote.All);
        Bridge[] bridges = [new(valley, 0), new(valley, 1)];
        SceneObject kiro = Kiro(valley, bridges);
        var hud = new Hud(valley, kiro.Get<RJ_Kiro>(), kiro.Get<RJ_KiroController>());
        scene.Add(
            new SceneObject("Manager") { new RJ_GameManager { menuTheme = Music } },
            new SceneObject("World")
            {
                new Panorama(Vistas.Meadow),
                new SceneObject("Sky") { new Parallax(1), new SceneObject("Clouds", at: (800, 250)) { new RJ_CloudSpawner { cloud = cloud, point = -800 } } },
                new SceneObject("River")
                {
                    Gorge.Between(valley.Start(0), valley.End(0)), Gorge.Between(valley.Start(1), valley.End(1)),
                    new SoundWhile(Sounds.Effect("river"), () => RJ_GameManager.instance.isPlaying) { Volume = 0.25f },
                },
                new SceneObject("Banks")
                {
                    Bank(0, valley.Start(0) - 1300, valley.Start(0)), Bank(1, valley.End(0), valley.Start(1)), Bank(2, valley.End(1), valley.Cave + 700),
                    new SceneObject("Cave", at: (valley.Cave, Valley.Ground + 4), scale: 1.7f)
                    {
                        new Image(Pictures.Cave), new BoxCollider(new Vector2(40, 120), new Vector2(0, 60)),
                    },
                },
                new SceneObject("Weather") { new Parallax(1), new GreyWeather(() => hud.Ui.Progress, () => kiro.Get<RJ_KiroController>().Ahead) },
                new SceneObject("Flowers") { hud.Ui.flowers },
                new SceneObject("Bridges") { bridges },
                Friend(valley, bridges[0], 0, Cast.Nuva), Friend(valley, bridges[1], 1, Cast.Peter),
                kiro,
                new SceneObject("Boxes") { Spawner(valley, kiro) },                // before him: each letter can be read
            }.BehindStory(),
            hud);
    }

    /// <summary>Nobody sees it yet, so the story needn't wait for it.</summary>
    static SceneObject BehindStory(this SceneObject world)
    {
        world.IsFarOff = true;
        return world;
    }

    static Prop Bank(int number, float from, float to) => new(Gorge.Bank(number, to - from), at: (from, Valley.Ground));

    /// <summary>Somebody waits behind each bridge, and cheers at each plank.</summary>
    static SceneObject Friend(Valley valley, Bridge bridge, int stage, Figure who)
    {
        var friend = new Person(who, at: (valley.End(stage) + 110, Valley.Ground), scale: KiroSize, also: [Gesture.Cheer]);
        float reached = bridge.Reached;
        friend.Add(new EachFrame(() =>
        {
            if (bridge.Reached == reached) return;
            reached = bridge.Reached;
            friend.View.Do(Gesture.Cheer);
        }));
        return friend;
    }

    static SceneObject Kiro(Valley valley, Bridge[] bridges)
    {
        var view = new FigureView(Cast.Kiro) { Also = Poses.All };
        SceneObject carryPoint = new("Carry point", at: (0, 300)), shock = new("Shock", active: false) { Pictures.Shocked.Select(look => new Prop(look)) };
        var hero = new RJ_Kiro { View = view, CarryPoint = carryPoint, Shock = shock, bridge = bridges };
        return new SceneObject("Kiro", at: (valley.Start(0) - 500, Valley.Ground))
        {
            hero,
            new RJ_KiroController
            {
                leftLimit = [.. valley.Stages.Select(stage => valley.Start(stage) - Valley.Stands)],
                rigthLimit = [valley.Start(0), valley.Start(1), valley.Cave - 120],
                extremeLeft = [.. valley.Stages.Select(valley.Back)],
                extremeRigth = [valley.Start(0), valley.Start(1), valley.Cave + 100],
            },
            new BoxCollider(new Vector2(70, 160), new Vector2(0, 84)),
            new SceneObject("Look", scale: KiroSize) { view },
            new SceneObject("Effect", scale: KiroSize) { shock },
            carryPoint, new SoundWhile(Sounds.Effect("step"), () => hero.IsWalking) { Volume = 0.25f },
        };
    }

    static RJ_BoxSpawner Spawner(Valley valley, SceneObject kiro)
    {
        float ground = Valley.Ground + Pictures.BoxWidth * BoxSize / 2;
        return new RJ_BoxSpawner
        {
            min = [.. valley.Stages.Select(stage => valley.Drops(stage).Min)], max = [.. valley.Stages.Select(stage => valley.Drops(stage).Max)],
            yPosition = [.. valley.Stages.Select(_ => ground)], spawner = [.. valley.Stages.Select(_ => High)],
            letters = [.. Enumerable.Range('A', 26).Select(letter => $"{(char)letter}")],
            box = letter => new SceneObject("Box", scale: BoxSize)
            {
                new RJ_Box { letter = letter, Ground = ground }, new BoxCollider(new Vector2(80)),
                new PopIn(), new SceneObject("Parachute") { new Prop(Pictures.Parachute, scale: 0.9f) { new Sway(4, 1.6f) } }, new Prop(Pictures.Box(letter)),
            },
            redBox = () => new SceneObject("Red box", scale: BoxSize)
            {
                new RJ_Box { Ground = ground }, new BoxCollider(new Vector2(76)), new PopIn(), new Prop(Pictures.RedBox) { new Sway(6, 0.5f) },
            },
            kiro = kiro.Get<RJ_Kiro>(),
        };
    }
}
