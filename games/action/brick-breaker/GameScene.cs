namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>The ship's hold, cut open.</summary>
sealed class GameScene
{
    /// <summary>Seconds in which who carries the plank himself is shown no arrow.</summary>
    const float Rests = 5;

    readonly SceneObject cargo = Cargo.Wall(), plank, cheese;
    readonly FallingSun sun = new();
    readonly NP1_Bar bar = new();
    readonly OnDeck finger;
    readonly Arrows arrows;
    readonly ShownWay help;
    readonly Image speedBar = new(Pictures.SpeedBars[0]);
    readonly Porthole porthole = new(at: (-482, 136));
    readonly HeartRow hearts = TopRow.Hearts(3);
    readonly NP1_Ball ball;
    readonly NP1_GameStatus status;
    readonly NP1_UIController ui;

    GameScene()
    {
        finger = new(bar);
        arrows = new(bar.MoveLeft, bar.MoveRight);
        help = new(arrows.Child("Cross")!, ToCheese) { Carried = (() => plank, GoOn) };
        plank = new SceneObject("Bar", at: (Hold.Plank.X, Hold.Plank.Y))
        {
            bar, new BoxCollider(new Vector2(Sailors.Width, Sailors.Thick)), Sailors.WithPlank(),
        };
        ball = new NP1_Ball
        {
            bar = plank, speedBar = speedBar, greenBar = Pictures.SpeedBars[0], yellowBar = Pictures.SpeedBars[1], redBar = Pictures.SpeedBars[2],
            bounce = Sounds.Effect("boing"),
        };
        cheese = new SceneObject("Cheese", at: (Hold.Cheese.X, Hold.Cheese.Y))
        {
            ball, new CircleCollider(NP1_Ball.Radius), new Prop(Pictures.Cheese, scale: NP1_Ball.Radius / Pictures.CheeseRadius) { new Sway(14, 0.9f) },
        };
        status = new NP1_GameStatus
        {
            pieceParent = cargo, Sun = sun, imageBar = porthole.Sea, endPoint = Porthole.Low, lifeDisplay = hearts, ball = ball,
            hitSound = Sounds.Effect("knock"), loseSound = Sounds.Effect("heart-lost"), splashSound = Sounds.Effect("splash"),
        };
        ui = new NP1_UIController
        {
            tutorialGO = new SceneObject("Tutorial", active: false) { Lessons.Bounce(TurnPage), Lessons.Fall(TurnPage) },
            defeatGO = Lost(), defeatSound = Sounds.Effect("harp-down"), victorySound = Sounds.Effect("cheer"),
        };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new Prop(Pictures.Inside),
        new SceneObject("Sun") { sun }, cargo, new SceneObject("Walls") { Hold.Walls }, cheese, plank,
        new SceneObject("Status") { status },
        new SceneObject("Deck", at: (Hold.Middle, 0)) { new TapArea(Hold.Right - Hold.Left, 2 * Hold.Top), finger },
        Water(),
        new Prop(Pictures.Outboard),
        new Canvas("Game")
        {
            ui, porthole, TopRow.Pause(ui.PauseGame), hearts,
            new SceneObject("Speeds", at: (-482, -74)) { new SceneObject("Speed bar") { speedBar }, Speeds() },
            arrows, help, new EachFrame(() => help.Active = finger.Idle > (Led.HasLost ? 0 : Rests)),
            ui.tutorialGO, ui.defeatGO, ui.MakePausePanel(),
        },
    ];

    static SceneObject Water() => new("Water", at: (Hold.Middle, Hold.Water - 38))
    {
        new Wallpaper(Pictures.Slops, Hold.Right - Hold.Left + 20, 90) { Speed = new Vector2(34, 0) },
        new SoundWhile(Sounds.Effect("waves"), () => true) { Volume = 0.25f },
    };

    IEnumerable<SceneObject> Speeds() => Pictures.Speeds.Select((sign, index) => new SceneObject($"Speed {index}", at: ((index - 1) * Pictures.SpeedsApart, 0))
    {
        new SignButton(sign, Denim, () => ball.SetSpeed(index), radius: 43),
    });

    void TurnPage() => ui.NextTutorialScene();

    EndPanel Lost() => new(Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: LastPicture.Adrift);

    void GoOn(Vector2 way)
    {
        if (way.X > 0) bar.MoveRight();
        else bar.MoveLeft();
    }

    /// <summary>Under the cheese that comes down; while it flies up, to the middle, from where no way is long.</summary>
    Vector2 ToCheese()
    {
        const float Near = 60, Aside = 200;
        if (!NP1_GameManager.instance.isPlaying) return default;
        if (!status.Move.IsMade) return Vector2.UnitX;
        float way = (ball.IsFalling ? ball.LandsAt(plank.Y) : Hold.Middle) - plank.X;
        return MathF.Abs(way) > (ball.IsFalling ? Near : Aside) ? new Vector2(way, 0) : default;
    }
}
