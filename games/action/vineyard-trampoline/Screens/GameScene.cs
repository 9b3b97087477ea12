namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>The worker on his trampoline, five places for grapes above him.</summary>
sealed class GameScene
{
    const int WorkerLayer = 1;
    const float LowGrapes = 186, HighGrapes = 270;

    const float GrapeSize = 1.25f;

    /// <summary>The lower ones are reached by every jump, the upper ones hang over the free lanes between them.</summary>
    static readonly (float X, float Y)[] places = [(-135, LowGrapes), (135, LowGrapes), (-270, HighGrapes), (0, HighGrapes), (270, HighGrapes)];

    static readonly Template stars = Bursts.Stars(), juice = Bursts.Of(12, 320, 1, Pictures.Drop);

    readonly TV1_GameManager game = new();
    readonly SceneObject[] twigs = [.. places.Select(Twig)];
    readonly SceneObject worker = Worker(), basket = new Prop(Pictures.Basket(0), at: (386, -332), scale: 0.86f, name: "Basket"),
        left = Cloth(), right = Cloth(), grapes;
    readonly Image sign = new(Pictures.Signs.Map[GrapeColor.Blue]);
    readonly TV1_GrapeManager manager;
    readonly WayUp wayUp;

    GameScene()
    {
        grapes = new SceneObject("Grapes") { twigs };
        manager = new TV1_GrapeManager
        {
            Behind = grapes,
            m_grapeDecayTime = 2.4f,                                  // time for a strong jump
            m_grapes = [.. twigs.Select(twig => twig.Find<TV1_Grape>()!)],
            m_decayedGrapeTemplate = new Template(() => new SceneObject("Rotten grapes") { new Image(Pictures.Bunches.Map[GrapeColor.Blue]) }),
        };
        wayUp = new WayUp(manager, worker);
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Game")
        {
            game, manager, new TV1_AudioManager(),
            new Answers(worker, basket, stars, juice), new ClothColour(left.Get<Image>(), right.Get<Image>(), sign),
        },
        new SceneObject("Camera") { new LookUp(worker) },
        Pergola.Land(size: 1.2f),
        Pergola.Frame(), new SceneObject("Sign", at: (0, Pergola.Mat - 62)) { sign },
        Pergola.Leaves(), new SceneObject("Way up") { wayUp }, grapes, basket,
        new SceneObject("Trampoline", at: (0, Pergola.Mat)) { new TV1_TrampolineController { Left = left, Right = right, Worker = worker } },
        worker, left, right,
        Pergola.Posts(), Pergola.Spots(),
        Hud(),
    ];

    static SceneObject Cloth() => new("Cloth") { new Image(Pictures.Cloths.Map[GrapeColor.Blue]) };

    static SceneObject Worker()
    {
        FigureView[] views =
        [
            .. Enum.GetValues<GrapeColor>().Select(colour => new FigureView(Pergola.Dressed(colour), Gesture.Jump) { Also = TV1_PlayerAnimator.Moves }),
        ];
        var controller = new TV1_PlayerController();
        return new SceneObject("Worker", at: (0, Pergola.Mat), layer: WorkerLayer)
        {
            new CircleCollider(34, new Vector2(0, 236)) { IsSolid = false }, controller,
            new SceneObject("Look", scale: Pergola.WorkerSize)
            {
                new TV1_PlayerAnimator { m_controller = controller, Views = views }, views.Select(view => new SceneObject("Shirt") { view }),
            },
        };
    }

    /// <summary>A place where grapes grow, from its stalk downwards.</summary>
    static SceneObject Twig((float X, float Y) place)
    {
        var look = new Image(Pictures.Bunches.Map[GrapeColor.Blue]);
        SceneObject bud = new Prop(Pictures.Bud), gleam = new Prop(Pictures.Gleam, at: (0, -60), active: false);
        return new SceneObject("Twig", at: (place.X, place.Y), scale: GrapeSize)
        {
            new Prop(place.Y == LowGrapes ? Pictures.LongTwig : Pictures.ShortTwig), bud,
            new SceneObject("Grapes", active: false)
            {
                new CircleCollider(TV1_Grape.ForHead, new Vector2(0, -66)) { IsSolid = false }, gleam, new SceneObject("Look") { look },
                new TV1_Grape
                {
                    m_triggerMask = LayerMask.Of(WorkerLayer), m_sprites = Pictures.Bunches, m_renderer = look,
                    Bud = bud, Gleam = gleam, IsHigh = place.Y == HighGrapes,
                },
            },
        };
    }

    Canvas Hud()
    {
        var clock = new Label("", Plate.Style);
        var move = new FirstMove(() => manager.IsRunning);
        var timer = new Timer { TextSink = clock, Runs = () => move.IsMade };
        HeartRow hearts = TopRow.Hearts(TV1_GameManager.Lives);
        var voice = new SpokenText();
        var count = TopRow.Count(Pictures.Bunches.Map[GrapeColor.Blue], TV1_GameManager.Goal);
        var white = new Cover();
        var hud = new TV1_UIManager
        {
            m_grapeIcons = Pictures.Icons, m_grapeIcon = count.Thing, m_grapeCountText = count,
            m_timer = timer, m_xMarks = hearts, m_whiteImage = white, Voice = voice,
        };
        var arrows = new Arrows(left: () => hud.OnHorizontalInput(-1), right: () => hud.OnHorizontalInput(1), act: (Icon.Jump, hud.OnJumpInput));
        var help = new ShownWay(arrows.Child("Cross")!, () => new Vector2(wayUp.Aside, 0)) { Walker = () => worker, Act = (arrows.Child("Act")!, () => wayUp.IsTimeToJump) };
        return new Canvas("Hud") { hud, voice, move, timer, TopRow.Pause("Game"), hearts, count, TopRow.Clock(clock), arrows, help, white };
    }
}
