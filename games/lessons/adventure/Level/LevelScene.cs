using Kelmo.Films;

namespace Brotevo;

/// <summary>Makes a level out of its week's files.</summary>
sealed class LevelScene
{
    /// <summary>The art kit's drawings, in a world of small units: Kiro is about two and a half high.</summary>
    public const float Pixel = LevelGround.Pixel;

    /// <summary>So many of their units are a place.</summary>
    public const float PerPlace = 1 / Pixel;

    /// <summary>"buried TreasureChest" lies in the earth below its sign.</summary>
    const string Below = "buried ";

    internal static readonly AudioClip right = Sounds.Effect("right"), wrong = Sounds.Effect("wrong");

    static readonly AudioClip jump = Sounds.Effect("jump"), step = Sounds.Effect("step"), bump = Sounds.Effect("boing"), splash = Sounds.Effect("splash");

    internal static readonly Sights sights = new() { Calls = Triggersound.Near, InFront = SeeThrough.Cover, Flight = () => new RandomFlyingMovement() };

    readonly LevelMap map;
    readonly WeekFile file;
    readonly UpdatedBaseGameManager manager;

    /// <summary>What the letters mean.</summary>
    readonly Dictionary<char, string> signs;

    readonly SceneObject kiro, world;
    readonly Placed placed = new();

    LevelScene(LevelMap map, WeekFile file, UpdatedBaseGameManager manager)
    {
        Camera.HalfHeight = file.View;                                // known from the start, so that all is painted in its size
        (this.map, this.file, this.manager) = (map, file, manager);
        signs = file.Meanings;
        kiro = Kiro(file, map, Moves(map, signs));
        world = new("World") { kiro };

        manager.m_kiroPlayer = kiro.Get<KiroController>();
        manager.starHud = true;
        manager.PlayerInfo.XpToUp.RuntimeValue = BaseGameManager.AnswerXP * file.People.Sum(person => person.Questions.Count());
        manager.PlayerInfo.StarsMaxPoints.RuntimeValue = Collectable.Worth * map.Signs.Count(it => Mechanics.IsStar(signs.GetValueOrDefault(it.Sign)));
        (manager.m_gameplayAudio, manager.m_rightAnswer, manager.m_wrongAnswer) = (file.Tune, right, wrong);
    }

    public static void Build(Scene scene, Week week)
    {
        WeekFile file = week.Read();
        Camera.HalfHeight = file.View;                                // managers make clouds and rain as large as the screen
        BaseGameManager manager = week.Manager!();
        if (manager is WeekNineGameManager runner) RunnerScene.Build(scene, Sign.Read(week.ReadLevel()), file, runner);
        else Build(scene, Sign.Read(week.ReadLevel()), file, (UpdatedBaseGameManager)manager);
    }

    public static void Build(Scene scene, LevelMap map, WeekFile file, UpdatedBaseGameManager manager)
    {
        scene.Add(new LevelScene(map, file, manager).All());
        manager.Dress(scene, map);
    }

    SceneObject[] All() =>
    [
        CloudySky.Over(map),
        new SceneObject("Ground") { LevelGround.Of(map) }.OpensFrom(kiro.Position),
        new SceneObject("Earth") { LivingEarth.Of(map, file.Dwellers, PlantsGrowAt()) }.OpensFrom(kiro.Position),
        new("Borders") { LevelGround.Borders(map) },
        new SceneObject("Things")
        {
            placed, map.Signs.Select(it => placed.Keep(it.Sign, Thing(it.X, it.Y, it.Sign))).OfType<SceneObject>(),
        }.OpensFrom(kiro.Position),
        new SceneObject("Water") { Pools.Make(map, splash) }.OpensFrom(kiro.Position),
        world,
        new("Manager") { manager },
        new("Harvest") { Harvest.Of(map, signs) },
        new("Camera") { View() },
    ];

    /// <summary>It follows Kiro and stays in the level.</summary>
    CameraFollow View() => new()
    {
        m_target = kiro.Get<BoxCollider>(), m_inputs = () => manager.m_kiroPlayer.GetInputs().X,
        m_focusArea = new Vector2(3, Camera.HalfHeight - 1), m_verticalOffset = 0.55f, m_shouldCameraFollowVertical = true,
        IsWater = at => map[(int)MathF.Floor(at.X), (int)MathF.Floor(at.Y)] is Sign.Water or Sign.WildWater,
        m_leftLimit = HalfWidth, m_rightLimit = map.Width - HalfWidth,
        m_bottomLimit = Camera.HalfHeight - LevelGround.Deeper, m_topLimit = MathF.Max(Camera.HalfHeight, map.Height - Camera.HalfHeight),
    };

    /// <summary>Where nothing else stands and no moment is seen. None at all where flowers are to be found: who sees a large one would try to get it.</summary>
    Func<int, bool> PlantsGrowAt()
    {
        if (signs.Values.Where(Mechanics.IsFind).Any(it => it.Contains("Flower") || it.Contains("Lily"))) return _ => false;
        int[] moments = [.. Moment.PlacesIn(signs, map)];
        return x => IsFree(map, x) && !moments.Any(it => MathF.Abs(it - x) <= Moment.Ground);
    }

    internal static float HalfWidth => Camera.HalfHeight * Camera.ScreenSize.X / Camera.ScreenSize.Y;

    /// <summary>Nobody talks there, and nothing large stands there: a flower as high as Kiro would be in the way, or be his hat while he listens.</summary>
    internal static bool IsFree(LevelMap map, int x)
    {
        const int Room = 2, Talk = 5;
        return !map.Signs.Any(it => MathF.Abs(it.X - x) <= (char.IsAsciiDigit(it.Sign) ? Talk : Room) && it.Sign is not ('*' or Sign.Planks or Sign.Ground));
    }

    /// <summary>What Kiro does in this level; what he never does isn't drawn.</summary>
    static IEnumerable<Gesture> Moves(LevelMap map, Dictionary<char, string> signs)
    {
        bool Has(string name) => map.Signs.Any(it => signs.GetValueOrDefault(it.Sign) == name);
        yield return Gesture.Run;
        yield return Gesture.Jump;
        yield return Gesture.Fall;
        yield return Gesture.Sorry;
        if (map.Signs.Any(it => it.Sign == Sign.Water)) yield return Gesture.Swim;
        if (Has("ladder")) yield return Gesture.Climb;
        if (Has("vine")) yield return Gesture.Hang;
    }

    static SceneObject Kiro(WeekFile file, LevelMap map, IEnumerable<Gesture> moves)
    {
        var body = new FigureView((Figure)Wardrobe.Somebody(file.Kiro)) { Also = [.. moves] };
        var stance = new SceneObject("Stance", scale: Pixel)          // is pressed together by landings, while the look may fade
        {
            new SceneObject("Look")
            {
                body,
                new Pace { body = body },
                new AnimatorController(),
                new Animator
                {
                    { "Stand", _ => true, new Motion(1, (it, _) => body.Do(it.FindAbove<KiroController>()!.FeelsSorry ? Gesture.Sorry : Gesture.Idle)).Again() },
                    { "Run", a => a.GetFloat("VelH") > 1, Does(Gesture.Run) },
                    { "Air", a => !a.GetBool("grounded"), new Motion(1, Fly).Again() },
                    { "Swim", a => a.GetBool("OnSwimming"), Does(Gesture.Swim) },
                    { "Climb", a => a.GetBool("onLadder"), Does(Gesture.Climb) },
                    { "OnCipo", new Motion(0.5f, (_, _) => body.Do(Gesture.Hang)) },
                },
            },
        };
        return new SceneObject("Kiro", map.PlaceOf(Sign.Hero), tag: Tags.PLAYER_TAG, layer: Layers.Player)
        {
            new BoxCollider(new Vector2(0.9f, 2), new Vector2(0, 1)),
            new Controller2D { m_layerMask = LayerMask.Of(Layers.Ground), m_shuns = CliffRestarter.IsAt },
            new KiroController
            {
                m_jumpHeight = 3.4f, m_timeToJumpApex = 0.52f, m_accelerationTimeGrounded = 0.13f,
                m_running = step, m_jumping = jump, m_breakSound = bump,
            },
            new Buoyancy(),
            new Footwork(stance),
            stance,
        };

        void Fly(SceneObject it, float seconds)
        {
            const float Landing = 0.05f;                              // he loses the ground for a moment when he comes down on it
            if (seconds > Landing) body.Do(it.Get<Animator>().GetFloat("VelV") > 0 ? Gesture.Jump : Gesture.Fall);
        }

        Motion Does(Gesture gesture) => new Motion(1, (_, _) => body.Do(gesture)).Again();
    }

    SceneObject? Thing(int x, int y, char sign)
    {
        var foot = new Vector2(x + 0.5f, y);
        if (sign is Sign.Ground or Sign.Water or Sign.WildWater or Sign.Hero) return null;
        if (char.IsAsciiDigit(sign)) return People.Make(new Cue(file, file.People[sign - '1'], map, world), manager.Special, sign - '1', foot);
        string words = sign == Sign.Planks ? "planks"
            : signs.GetValueOrDefault(sign) ?? throw new FormatException($"Nobody knows what '{sign}' means in this level");
        try
        {
            if (words.StartsWith(Below, StringComparison.Ordinal)) return LivingEarth.Buried(words[Below.Length..], foot, map.StretchAt(x).Light);
            return Moment.IsMeant(words) ? Moment.Make(words, foot, file, map, kiro)
                : Mechanics.Has(words) ? Mechanics.Make(words, new Spot(x, y, map, world)) : sights.Make(words, foot, map.StretchAt(x).Light);
        }
        catch (Exception fault) when (fault is ArgumentException or FormatException)
        {
            throw new FormatException($"The level's '{sign}' is \"{words}\": {fault.Message}", fault);
        }
    }
}

/// <summary>The faster Kiro runs, the faster his legs go.</summary>
sealed class Pace : Component
{
    public required FigureView body;

    KiroController kiro = null!;

    protected override void OnFirstFrame() => kiro = Object.FindAbove<KiroController>()!;

    protected override void OnFrame() => body.Haste = Math.Clamp(MathF.Abs(kiro.m_velocity.X) / 4, 0.8f, 1.5f);
}
