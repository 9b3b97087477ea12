namespace MuralhasDeJerico2;

/// <summary>The road around the city from above, as track.txt shows it. With each round the priests' horn sounds across the road, and a tower falls.</summary>
sealed class RaceScene
{
    const float Pixel = Field.Pixel, HalfHeight = 2.7f;

    /// <summary>
    /// The child sees further ahead than back. On the upper and lower road the view is a little higher: there the top row would hide a
    /// snake or the wall.
    /// </summary>
    const float Ahead = 1.9f, AheadUpright = 0.8f, Up = 1.1f;

    /// <summary>Seconds in which who steers by himself sees no hand: one side of the city takes so long, and there is nothing to press.</summary>
    const float Rests = 10;

    /// <summary>Over the row of walls: anywhere on the road it would hide what comes, or the free half where the car should go.</summary>
    static readonly Place Signs = Place.Top(60, 16);

    public static Field ReadField() => new(new LevelMap(GameFiles.Here.Lines("track.txt")))
    {
        Path = Soil.Sand, Barred = ",HpCfPIg", Floors = ",HpCfPIg".ToDictionary(sign => sign, _ => Soil.Grass),
        Walls = { ['#'] = WallPart, ['T'] = WallPart },
        Trees = { ['t'] = Pictures.Grove, ['p'] = [Above.FruitTree, Above.Palm] },
    };

    readonly Field field = ReadField();
    readonly BestThree best = new();
    readonly WallRow walls = new();
    readonly MJ2_TutorialManager tutorial = new();
    readonly SteerCross cross = new();
    readonly TutorialPage lesson;
    readonly MJ2_GameManager game;
    readonly MJ2_CarController driver;
    readonly FollowCamera camera;
    readonly SceneObject car, grumo, corner;
    readonly SceneObject[] snakes, mushrooms;
    readonly Vector2 line;

    RaceScene()
    {
        Camera.HalfHeight = HalfHeight;
        lesson = new(Texts.Get("turn"), Begin, say: null, Lesson.Picture());
        game = new()
        {
            timerText = new("00:00", Plate.Style), vidasSceneItem = TopRow.Hearts(3), walls = walls, bestTimes = best,
            youLoseGamePanel = Lost(), youWinGamePanel = Won(),
            batidaAudioClip = Sounds.Effect("crash"), comemoracaoAudioClip = Sounds.Effect("cheer"),
            gameOverAudioClip = Sounds.Effect("harp-down"), wonAudioClip = Sounds.Effect("walls-fall"),
        };
        driver = new(game) { animator = new(Pictures.KiroCar) };
        car = Kiro();
        grumo = Grumo();
        corner = new("Cross", at: SteerCross.Corner) { cross, new EachFrame(Steer) };
        camera = new(car) { Limits = field.Area, Seconds = 0.6f, Offset = View() };
        snakes = [.. field.PlacesOf('x').Select(Snake)];
        mushrooms = [.. field.PlacesOf('m').Select(Mushroom)];
        line = new(field.PlacesOf('=').Average(at => at.X), Ways.PlaceOf(field.PlacesOf('=').First()).Y + 0.5f);
    }

    public static void Build(Scene scene) => scene.Add(new RaceScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) }, new SceneObject("Game") { game },
        field.Land(), .. WayMarks(field), .. Kerb(), .. Camp.Things(field), .. City.Things(field), .. Priest(),
        new Prop(Pictures.Line, at: (line.X, line.Y), scale: Pixel, order: Field.Flat),
        .. snakes, .. mushrooms, grumo, car, Gate(),
        new SceneObject("Camera") { camera, new EachFrame(() => camera.Offset = View()), new EachFrame(ShowGrumo) },
        new Canvas("Hud")
        {
            corner, new ShownWay(corner, WayToGo, Rests), new SceneObject("Lost way") { new LostWay(() => game.canMove ? car : null) },
            TopRow.Pause("Gameplay"), game.vidasSceneItem, walls, TopRow.Clock(game.timerText), ToBeat(),
            new FirstSight(Texts.Get("beware"), Pictures.Snake, isThere: () => game.shouldStartTimer && snakes.Any(IsNear), Signs),
            new SceneObject("Curtain") { Ui.Dimmed(0.3f), tutorial }, lesson,
            game.youLoseGamePanel, game.youWinGamePanel,
        },
    ];

    EndPanel Lost() => new(Texts.Get("lost"), Texts.Get("lost.text"),
        again: () => game.RestartGame(), leave: () => game.GoBackToMenu(), why: new Why(Why.Hearts, LastPicture.SnakeInTheCar()));

    EndPanel Won() => new(Texts.Get("won"), Texts.Get("won.text"), next: () => game.EndGame(), shows: LastPicture.BestTimes(best));

    SceneObject Kiro() => new("Kiro", field.PlaceOf('@'), tag: "Player")
    {
        driver, driver.animator, new EachFrame(() => car.Order = City.OrderOf(car.WorldPosition)),
        new SoundWhile(Sounds.Effect("purr"), () => driver.Velocity.Length() > 0.3f && game.canMove)
        {
            Volume = 0.25f, Pitch = () => 0.8f + driver.Velocity.Length() / 4,
        },
    };

    SceneObject Grumo()
    {
        var look = new CarLook(Pictures.GrumoCar);
        return new("Grumo", field.PlaceOf('G'))
        {
            new MJ2_GrumoCar { nodes = [.. "12345678".Select(field.PlaceOf), field.PlaceOf('1')], kiroCar = car, animator = look, Runs = () => !game.IsOver },
            look, new EachFrame(() => grumo.Order = City.OrderOf(grumo.WorldPosition)),
        };
    }

    SceneObject Snake(Vector2 at) => Thing("Snake", "Enemy", at, 0.8f, new SceneObject("Look", scale: 1.15f * Pixel)
    {
        new Image(Pictures.Snake), new Sway(4, 2), DangerSign.Over(height: 125),
    });

    SceneObject Mushroom(Vector2 at) => Thing("Mushroom", "COGUMELO", at, 0.6f, new Gleam(Pictures.Mushroom, scale: 0.9f * Pixel));

    SceneObject Thing(string name, string tag, Vector2 at, float radius, SceneObject look)
    {
        var collider = new CircleCollider(radius) { IsSolid = false };
        look.Y = -0.4f;
        return new(name, at, tag: tag, order: Field.OrderAt(at.Y - 1.2f)) { collider, new HidesForAWhile(collider, () => car), look };
    }

    /// <summary>The priest beside the line, and the towers that fall. The first round is the quiet one: he blows from the second one on.</summary>
    SceneObject[] Priest()
    {
        var towers = new WallTowers(line.Y + 1.8f);
        var horn = new Horn(at: line + new Vector2(-2.9f, 1.7f), road: 4.4f);
        game.OnLap = lap =>
        {
            if (lap > 1) horn.Blow();
            towers.Later(0.3f, () => towers.Fall(lap));
        };
        return [towers, horn];
    }

    /// <summary>It closes behind the car.</summary>
    SceneObject Gate()
    {
        SceneObject barrier = new("Barrier", at: (0, 1.1f), tag: "Wall", layer: Field.Layer)
        {
            new BoxCollider(new Vector2(4, 0.4f)), new Body(Moved.ByHand) { Friction = 0 },
        };
        SceneObject pole = new Prop(Pictures.Pole, at: (-2, 1.1f), scale: Pixel, name: "Pole");
        return new("Line", at: (line.X, line.Y), order: Field.OrderAt(line.Y + 1)) { barrier, pole, new FinishLine(driver, barrier, pole, farSide: 20) };
    }

    void Begin()
    {
        lesson.Active = false;
        tutorial.StartTutorialRoutine();
    }

    void Steer()
    {
        if (!tutorial.IsDone || cross.Way == default || game.IsOver) return;
        if (cross.Way.Y > 0) driver.moveUp();
        else if (cross.Way.Y < 0) driver.moveDown();
        else if (cross.Way.X > 0) driver.moveRight();
        else driver.moveLeft();
    }

    /// <summary>Around corners and snakes, early enough for who needs a moment, and on for who stands at a wall.</summary>
    Vector2 WayToGo()
    {
        const float Late = 0.7f;
        if (!tutorial.IsDone || game.IsOver) return default;
        if (!game.shouldStartTimer) return Vector2.UnitY;
        Vector2 next = Road.Next(driver, Late);
        return next == driver.sideToMove ? default : next;
    }

    Vector2 View()
    {
        float nearEdge = Math.Clamp(MathF.Abs(car.Y / (field.Map.Rows / 2f) - 1), 0, 0.5f) * 2;
        return new(driver.sideToMove.X * Ahead, driver.sideToMove.Y * AheadUpright + nearEdge * Up);
    }

    /// <summary>Where he drives behind the row of walls, it lets him shine through.</summary>
    void ShowGrumo()
    {
        Vector2 way = grumo.WorldPosition - Camera.Position;
        bool isBehind = MathF.Abs(way.X) < 2.4f && way.Y > HalfHeight - 1.55f && way.Y < HalfHeight + 0.3f;
        walls.Alpha = Smooth.Towards(walls.Alpha, isBehind ? 0.3f : 1, Time.Delta * 4);
    }

    bool IsNear(SceneObject thing) => Vector2.Distance(thing.WorldPosition, car.WorldPosition) < 6;

    /// <summary>Below the clock until the race begins: these are to be beaten. On the first day there is none.</summary>
    SceneObject ToBeat()
    {
        SceneObject board = new("To beat", Place.TopRight(168, 168), scale: 0.76f, active: BestThree.Score(0) > 0)
        {
            new Prop(Pictures.Board), new BestThree(),
        };
        board.Add(new EachFrame(() => board.Alpha = Smooth.Towards(board.Alpha, game.timer > 0 ? 0 : 1, Time.Delta * 2)));
        return board;
    }

    static Picture WallPart(Sides joined) => Above.Wall(Fabric.Brick, joined);

    /// <summary>Painted on the road: which way the race goes.</summary>
    static IEnumerable<Prop> WayMarks(Field field)
    {
        const float Apart = 3.4f;
        var way = new Spline([.. "12345678".Select(field.PlaceOf)], closed: true, straight: true);
        for (float at = Apart / 2; at < way.Length; at += Apart)
        {
            float part = at / way.Length;
            yield return new Prop(Pictures.Chevron, way.At(part), Pixel, name: "Arrow", order: Field.Flat) { Angle = way.AngleAt(part) };
        }
    }

    /// <summary>Red and white stones along the outer edge, as on a race track.</summary>
    static IEnumerable<Prop> Kerb()
    {
        const float Left = 2, Right = 28, Low = 2, High = 18, Long = 2;
        for (float x = Left + Long / 2; x < Right; x += Long)
            foreach (float y in new[] { Low, High }) yield return Part(x, y, 0);
        for (float y = Low + Long / 2; y < High; y += Long)
            foreach (float x in new[] { Left, Right }) yield return Part(x, y, 90);

        static Prop Part(float x, float y, float angle) => new(Pictures.Kerb, at: (x, y), scale: Pixel, name: "Kerb", order: Field.Flat + 1) { Angle = angle };
    }
}
