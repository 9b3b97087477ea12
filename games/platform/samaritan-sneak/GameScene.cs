/*
 * Puts the whole level together from the signs of the Road. The constructor makes the parts that
 * need each other, All sets them into the scene, and after that they work through lambdas asked
 * while the game runs. The shared state is the samaritan's X, which moves the way display and
 * scares the lizards, and game.m_OnBattle, which lets robbers and clock run. The number of the
 * current screen, m_ChallengeNumber, sizes the far inn.
 */
namespace Kelmo.Games.OBomSamaritano2;

/// <summary>The road to Jericho between red rocks, as road.txt shows it.</summary>
sealed class GameScene
{
    /// <summary>
    /// World units per picture unit: 72 of a picture make one unit of the road. Large and
    /// PersonSize are factors on top of it, so a change here resizes rocks and people together.
    /// </summary>
    public const float Pixel = 1 / 72f, Large = 1.36f * Pixel, PersonSize = 0.92f * Large;

    /// <summary>What lies behind what: the light of a robber falls on the rocks, and what hides somebody stands before him.</summary>
    public const int Shadow = -40, Light = Shadow + 1, InFront = 20;

    /// <summary>
    /// Drawn once and shared by all the clouds.
    /// </summary>
    static readonly Picture cloud = Pen.Draw(pen => Land.Cloud(pen, Clear(Milk, 0.75f)));

    readonly Road road = new();
    readonly FollowCamera camera = new() { Seconds = 0.6f, HalfHeight = 5 };
    readonly FigureView look = new(Pictures.Samaritan) { Also = [Gesture.Idle, Gesture.Run, Gesture.Kneel] };
    readonly Label time = new("", Plate.Style);
    readonly HidingPlace[] places;
    readonly SceneObject samaritan;
    readonly OBS2_GameController game;
    /// <summary>
    /// The clock stands still until move.IsMade, even while m_OnBattle is true.
    /// </summary>
    readonly FirstMove move;
    readonly OBS2_SpeechPosition speech = new();
    readonly OBS2_HurtManShowText hurtMan;
    readonly OBS2_ActivateNewCharacter passers;

    GameScene()
    {
        // Keeps the order of road.Signs. The first place is where the Samaritan starts, the first
        // checkpoint and the zero of the way display, so the road needs at least one sign found in
        // Pictures.Hides.
        places = [.. road.Signs.Where(it => Pictures.Hides.ContainsKey(it.Sign)).Select(it => new HidingPlace(it.Sign, it.X))];
        // The order counts: this needs places, and game needs this. The step sound inside asks for
        // game through a lambda, which reads the field only when called.
        samaritan = Samaritan();
        game = new() { m_samaritan = samaritan, m_samaritanAnimator = look, m_lastCheckPoint = places[0], Rightmost = road.End - 2 };
        move = new(() => game.m_OnBattle) { WaitsAgain = true };
        hurtMan = new(road, camera, speech);
        passers = new(road, speech);
    }

    public static void Build(Scene scene)
    {
        // The same height as the follow camera's own, and the middle of the first screen, so the
        // view already fits when the scene begins.
        Camera.HalfHeight = 5;
        Camera.Position = new Vector2(Road.MiddleOf(1), 0);
        World.Current.Camera.PaintInSteps();
        scene.Add(new GameScene().All());
    }

    /// <summary>
    /// The people of hurtMan and passers are added here, while those two components themselves sit
    /// on the "Game" object. Each screen gets one lizard, shifted from its middle by -1, 1 or -3 in
    /// turn.
    /// </summary>
    SceneObject[] All() =>
    [
        new Panorama(Pictures.Valley, Pixel, FarInn()), Clouds(), Pictures.NewRoad(),
        new("Areas") { Enumerable.Range(1, road.Areas).Select(Area) },
        .. places, .. Enumerable.Range(1, road.Areas).Select(i => Lizard.At(Road.MiddleOf(i) - 3 + i % 3 * 2, () => samaritan.X)),
        .. road.Signs.Where(it => it.Sign is '1' or '2').Select(it => Robber(isSecond: it.Sign == '2', it.X, it.Area)),
        new Prop(Pictures.Inn, at: (road.PlaceOf('I') + 3.6f, Road.Ground + 0.15f), scale: 1.1f * Pixel, order: Shadow),
        .. hurtMan.People, .. passers.People, samaritan,
        new("Camera") { camera }, new("Game") { game, move, hurtMan, passers },
        new Canvas("Frame")
        {
            TopRow.Pause("Game"), TopRow.Clock(time), new SceneObject("Time") { new OBS2_Timer { m_text = time, Runs = () => game.m_OnBattle && move.IsMade } },
            Way(), speech,
        },
    ];

    /// <summary>
    /// The collider is tiny, so touching goes by the middle of his body: a hiding place 3.1 wide
    /// takes him in from about 1.65 to either side of its own middle.
    /// </summary>
    SceneObject Samaritan() => new("Character", at: (places[0].X, Road.Ground), tag: "Player")
    {
        new CircleCollider(0.1f) { IsSolid = false }, new SoundWhile(Sounds.Effect("step"), () => game.IsWalking) { Volume = 0.25f },
        new SceneObject("Look", scale: PersonSize) { look },
    };

    /// <summary>One screen of the road; in some the priest or the Levite comes by.</summary>
    SceneObject Area(int number) => new("Area", at: (Road.MiddleOf(number), 0))
    {
        // Only the first P or L of a screen counts. For any other sign PassBy does nothing, so the
        // other screens stay without a passer.
        new OBS2_NextArea(number, camera)
        {
            HasRobbers = road.Signs.Any(it => it.Area == number && it.Sign is '1' or '2'),
            OnEntered = () => passers.PassBy(road.Signs.FirstOrDefault(it => it.Area == number && it.Sign is 'P' or 'L').Sign),
        },
    };

    SceneObject Robber(bool isSecond, float x, int area)
    {
        // This look is the robber's own and hides the field of the same name, which is the
        // Samaritan's.
        var look = new FigureView(isSecond ? Pictures.SecondRobber : Pictures.Robber) { Also = [Gesture.Walk, Gesture.Point] };
        var strides = new Strides(look);
        var robber = new OBS2_BadGuyBehaviour([area], late: isSecond ? 1 : 0) { m_animator = look, Runs = () => game.m_OnBattle };
        // The second robber stands lower (-0.65 against -0.3) and one order higher, so he is drawn
        // before the first where they cross; both are before the rocks.
        return new("Robber", at: (x, Road.Ground))
        {
            robber, robber.Gaze,
            new EachFrame(() => robber.Gaze.Alpha = Smooth.Towards(robber.Gaze.Alpha, game.m_OnBattle || game.m_caught ? 1 : 0.1f, 3 * Time.Delta)),           // who only passes by isn't watched
            new SoundWhile(Sounds.Effect("step"), () => strides.IsWalking && robber.IsOnScreen) { Volume = 0.2f, Pitch = () => 0.75f },
            new SceneObject("Look", at: (0, isSecond ? -0.65f : -0.3f), scale: PersonSize, order: InFront + (isSecond ? 6 : 5)) { look, strides },
        };
    }

    /// <summary>How far it still is to the inn; what is said lies there in its place.</summary>
    SceneObject Way()
    {
        // 0 at the first hiding place, 1 at the inn's sign, and a half midway between them.
        SceneObject way = HudScene.Way(() => (samaritan.X - places[0].X) / (road.PlaceOf('I') - places[0].X));
        way.Add(new EachFrame(() => way.Alpha = Smooth.Towards(way.Alpha, speech.Children.Any() ? 0 : 1, 5 * Time.Delta)));
        return way;
    }

    /// <summary>With each screen it is nearer; at last the real one is there.</summary>
    SceneObject FarInn()
    {
        SceneObject inn = new Prop(Pictures.FarInn, at: (330, 104));
        return new("Far inn")
        {
            inn, new EachFrame(() =>
            {
                // The goal is 0.74 on the first screen and 0.14 more on each further one; the
                // scale glides there instead of jumping.
                inn.Scale = new Vector2(Smooth.Towards(inn.Scale.X, 0.6f + 0.14f * game.m_ChallengeNumber, 0.2f * Time.Delta));
                // Gone on the last screen, where the real inn stands. The EachFrame sits on the
                // parent, not on the inn it switches off.
                inn.Active = game.m_ChallengeNumber < road.Areas;
            }),
        };
    }

    /// <summary>They drift over the road, wherever one looks, and come in again on the other side.</summary>
    static SceneObject Clouds() => new("Clouds") { new Parallax(1), Enumerable.Range(0, 4).Select(Cloud) };

    static SceneObject Cloud(int i)
    {
        const float Edge = 11, Pace = 0.22f;
        var it = new Prop(cloud, at: (i * 5.6f - Edge, 2.9f + i % 3 * 0.5f), scale: (0.7f + i % 2 * 0.3f) * Pixel, name: "Cloud");
        // Cloud 0 drifts 0.22 a second and each next one 0.05 faster, so they don't stay in step.
        // Past -11 a cloud starts again at 11; cloud 0 begins right at that edge and so changes
        // sides almost at once.
        it.Add(new EachFrame(() => it.X = it.X < -Edge ? Edge : it.X - (Pace + 0.05f * i) * Time.Delta));
        return it;
    }
}
