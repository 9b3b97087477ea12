namespace MuralhasDeJerico2;

/// <summary>The road around the city from above, as track.txt shows it. With each round the priests' horn sounds across the road, and a tower falls.</summary>
static class RaceScene
{
    const float Pixel = Field.Pixel, HalfHeight = 2.7f;

    /// <summary>The child sees further ahead than back. On the upper and lower road the view is a little higher: there the top row would hide a snake or the wall.</summary>
    const float Ahead = 1.9f, AheadUpright = 0.8f, Up = 1.1f;

    /// <summary>Beside the arrows: above, they would hide what comes.</summary>
    static readonly Place Signs = Place.Bottom(74, 110);

    public static Field ReadField() => new(new LevelMap(GameFiles.Here.Lines("track.txt")))
    {
        Path = Soil.Sand, Barred = ",HpCfPIg", Floors = ",HpCfPIg".ToDictionary(sign => sign, _ => Soil.Grass),
        Walls = { ['#'] = WallPart, ['T'] = WallPart },
        Trees = { ['t'] = Pictures.Grove, ['p'] = [Above.FruitTree, Above.Palm] },
    };

    public static void Build(Scene scene)
    {
        Field field = ReadField();
        Camera.HalfHeight = HalfHeight;
        MJ2_GameManager game = null!;
        var clock = new Label("00:00", Plate.Style);
        var best = new BestThree();
        HeartRow hearts = TopRow.Hearts(3);
        var walls = new WallRow();
        game = new MJ2_GameManager
        {
            timerText = clock, vidasSceneItem = hearts, walls = walls, bestTimes = best,
            youLoseGamePanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => game.RestartGame(), leave: () => game.GoBackToMenu(), why: new Why(Why.Hearts, LastPicture.SnakeInTheCar())),
            youWinGamePanel = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: () => game.EndGame(), shows: LastPicture.BestTimes(best)),
            batidaAudioClip = Sounds.Effect("crash"), comemoracaoAudioClip = Sounds.Effect("cheer"), gameOverAudioClip = Sounds.Effect("harp-down"), wonAudioClip = Sounds.Effect("walls-fall"),
        };

        var look = new CarLook(Pictures.KiroCar);
        var driver = new MJ2_CarController(game) { animator = look };
        SceneObject car = new("Kiro", field.PlaceOf('@'), tag: "Player") { driver, look, new SoundWhile(Sounds.Effect("purr"), () => driver.Velocity.Length() > 0.3f && game.canMove) { Volume = 0.25f, Pitch = () => 0.8f + driver.Velocity.Length() / 4 } };
        var grumoLook = new CarLook(Pictures.GrumoCar);
        SceneObject grumo = new("Grumo", field.PlaceOf('G'))
        {
            new MJ2_GrumoCar { nodes = [.. "12345678".Select(field.PlaceOf), field.PlaceOf('1')], kiroCar = car, animator = grumoLook, Runs = () => !game.IsOver }, grumoLook,
        };

        foreach (SceneObject one in new[] { grumo, car }) one.Add(new EachFrame(() => one.Order = City.OrderOf(one.WorldPosition)));

        var (_, lineY) = Ways.PlaceOf(field.PlacesOf('=').First());
        Vector2 line = new(field.PlacesOf('=').Average(at => at.X), lineY + 0.5f);
        SceneObject barrier = new("Barrier", at: (0, 1.1f), tag: "Wall", layer: Field.Layer) { new BoxCollider(new Vector2(4, 0.4f)), new Body(Moved.ByHand) { Friction = 0 } };
        SceneObject pole = new Prop(Pictures.Pole, at: (-2, 1.1f), scale: Pixel, name: "Pole");

        var towers = new WallTowers(line.Y + 1.8f);
        var horn = new Horn(at: line + new Vector2(-2.9f, 1.7f), road: 4.4f);
        game.OnLap = lap =>
        {
            horn.Blow();
            towers.Later(0.3f, () => towers.Fall(lap));
        };

        SceneObject[] snakes = [.. field.PlacesOf('x').Select(at => Thing("Snake", "Enemy", at, 0.8f, new SceneObject("Look", scale: 1.15f * Pixel) { new Image(Pictures.Snake), new Sway(4, 2), DangerSign.Over(height: 125) }))];

        var tutorial = new MJ2_TutorialManager();
        var cross = new SteerCross();
        var corner = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        corner.Add(new EachFrame(Steer));
        var camera = new FollowCamera(car) { Limits = field.Area, Seconds = 0.6f };
        camera.Offset = View();
        scene.Add(
        [
            new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) }, new SceneObject("Game") { game },
            field.Land(), .. WayMarks(field), .. Kerb(), .. Camp.Things(field), .. City.Things(field), towers, horn,
            new Prop(Pictures.Line, at: (line.X, line.Y), scale: Pixel, order: Field.Flat),
            .. snakes, .. field.PlacesOf('m').Select(at => Thing("Mushroom", "COGUMELO", at, 0.6f, new Gleam(Pictures.Mushroom, scale: 0.9f * Pixel))),
            grumo, car,
            new SceneObject("Line", at: (line.X, line.Y), order: Field.OrderAt(line.Y + 1)) { barrier, pole, new FinishLine(driver, barrier, pole, farSide: 20) },
            new SceneObject("Camera") { camera, new EachFrame(() => camera.Offset = View()) },
        ]);

        scene.Add(new Canvas("Hud")
        {
            corner, Arrows.HowTo(corner, WayToGo),
            TopRow.Pause("Gameplay"), hearts, walls, TopRow.Clock(clock), ToBeat(game), new SceneObject("Curtain") { Ui.Dimmed(0.3f), tutorial },
            new FirstSight(Texts.Get("turn"), Pictures.KiroCar[0], isThere: () => tutorial.IsDone, Signs), new FirstSight(Texts.Get("beware"), Pictures.Snake, isThere: () => game.shouldStartTimer && snakes.Any(IsNear), Signs), game.youLoseGamePanel, game.youWinGamePanel,
        });

        Vector2 View() => new(driver.sideToMove.X * Ahead, driver.sideToMove.Y * AheadUpright + Math.Clamp(MathF.Abs(car.Y / (field.Map.Rows / 2f) - 1), 0, 0.5f) * 2 * Up);

        // On the first round the hand also shows the corners to who stands at a wall; then he knows them.
        Vector2 WayToGo() => !tutorial.IsDone || game.IsOver ? default : !game.shouldStartTimer ? Vector2.UnitY : driver.IsStuck && game.numberOfLaps == 0 ? Road.At(car.WorldPosition).Along : default;

        void Steer()
        {
            if (!tutorial.IsDone || cross.Way == default || game.IsOver) return;
            if (cross.Way.Y > 0) driver.moveUp();
            else if (cross.Way.Y < 0) driver.moveDown();
            else if (cross.Way.X > 0) driver.moveRight();
            else driver.moveLeft();
        }

        SceneObject Thing(string name, string tag, Vector2 at, float radius, SceneObject look)
        {
            var collider = new CircleCollider(radius) { IsSolid = false };
            look.Y = -0.4f;
            return new SceneObject(name, at, tag: tag, order: Field.OrderAt(at.Y - 1.2f)) { collider, new ComesBack(collider, () => car), look };
        }

        bool IsNear(SceneObject thing) => Vector2.Distance(thing.WorldPosition, car.WorldPosition) < 6;
    }

    /// <summary>Below the clock until the race begins: these are to be beaten. On the first day there is none.</summary>
    static SceneObject ToBeat(MJ2_GameManager game)
    {
        SceneObject board = new("To beat", Place.TopRight(168, 168), scale: 0.76f, active: BestThree.Score(0) > 0) { new Prop(Pictures.Board), new BestThree() };
        board.Add(new EachFrame(() => board.Alpha = Smooth.Towards(board.Alpha, game.timer > 0 ? 0 : 1, Time.Delta * 2)));
        return board;
    }

    static Picture WallPart(Sides joined) => Above.Wall(Fabric.Brick, joined);

    /// <summary>Painted on the road: which way the race goes.</summary>
    static IEnumerable<Prop> WayMarks(Field field)
    {
        const float Apart = 3.4f;
        var way = new Spline([.. "12345678".Select(field.PlaceOf)], closed: true, straight: true);
        for (float at = Apart / 2; at < way.Length; at += Apart) yield return new Prop(Pictures.Chevron, way.At(at / way.Length), Pixel, name: "Arrow", order: Field.Flat) { Angle = way.AngleAt(at / way.Length) };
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
