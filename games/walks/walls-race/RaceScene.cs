namespace MuralhasDeJerico2;

/// <summary>The road around the city from above, by night, as track.txt shows it.</summary>
static class RaceScene
{
    const float Pixel = Field.Pixel, HalfHeight = 4, ScreenPixel = 2 * HalfHeight / 720;

    /// <summary>What shines by itself lies in front of the darkness.</summary>
    const int Shining = 870;

    static readonly SKColor[] roofs = [Lake, Coral, Plum, Olive];

    public static Field ReadField() => new(new LevelMap(GameFiles.Here.Lines("track.txt")))
    {
        Path = Soil.Sand, Under = Soil.Grass, Barred = ",HpC", Floors = { [','] = Soil.Earth, ['H'] = Soil.Earth, ['p'] = Soil.Grass, ['C'] = Soil.Grass },
        Walls = { ['#'] = joined => Above.Wall(Fabric.Stone, joined), ['T'] = _ => Above.Wall(Fabric.Brick) }, Trees = { ['t'] = [Above.Palm, Above.Bush, Above.Palm, Above.Rock], ['p'] = [Above.FruitTree, Above.OliveTree] },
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
            youLoseGamePanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => game.RestartGame(), leave: () => game.GoBackToMenu(), why: new Why(Why.Hearts, LastPicture.UnderThePalm())),
            youWinGamePanel = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: () => game.EndGame(), shows: EndPanel.Window(new Prop(Pictures.Night, at: (0, 40), scale: 0.5f), new SceneObject("Paper") { new Image(Board) }, best)),
            batidaAudioClip = Sounds.Effect("crash"), comemoracaoAudioClip = Sounds.Effect("cheer"), gameOverAudioClip = Sounds.Effect("harp-down"), wonAudioClip = Sounds.Effect("walls-fall"),
        };

        var look = new CarLook(Pictures.KiroCar);
        var driver = new MJ2_CarController(game) { animator = look };
        SceneObject car = new("Kiro", field.PlaceOf('@'), tag: "Player") { driver, new ByHeight(), look, new SoundWhile(Sounds.Effect("purr"), () => driver.Velocity.Length() > 0.3f && game.canMove) { Volume = 0.25f, Pitch = () => 0.8f + driver.Velocity.Length() / 4 } };
        var grumoLook = new CarLook(Pictures.GrumoCar);
        SceneObject grumo = new("Grumo", field.PlaceOf('G'))
        {
            new MJ2_GrumoCar { nodes = [.. "12345678".Select(field.PlaceOf), field.PlaceOf('1')], kiroCar = car, animator = grumoLook, Runs = () => !game.IsOver }, new ByHeight(), grumoLook,
        };

        var dark = new Darkness(() => 0.66f, Mix(Night, Cocoa, 0.12f), ScreenPixel);
        dark.Light(car, 130);
        dark.Cone(look.Headlight, 430);
        dark.Light(grumo, 100);
        SceneObject[] dangers = [.. field.PlacesOf('x').Select(at => Thing("Snake", "Enemy", at, Pictures.Snake, 0.8f, 1.1f))], gifts = [.. field.PlacesOf('m').Select(at => Thing("Mushroom", "COGUMELO", at, Pictures.Mushroom, 0.6f, 0.8f))];
        foreach (SceneObject thing in dangers.Concat(gifts)) dark.Light(thing, 95);

        SceneObject[] windows = [.. field.PlacesOf('H').Select(at => new Prop(Pictures.Windows, at: HouseAt(at), scale: Pixel, name: "Windows", order: Shining) { Alpha = 0 })];
        game.OnLap = lap =>
        {
            for (int i = 0; i < windows.Length * lap / 3; i++) windows[i].FadeTo(1, 0.5f + i * 0.2f);
        };

        var (_, lineY) = Ways.PlaceOf(field.PlacesOf('=').First());
        Vector2 line = new(field.PlacesOf('=').Average(at => at.X), lineY + 0.5f);
        SceneObject barrier = new("Barrier", at: (0, 1.1f), tag: "Wall", layer: Field.Layer) { new BoxCollider(new Vector2(4, 0.4f)), new Body(Moved.ByHand) { Friction = 0 } };
        SceneObject pole = new Prop(Pictures.Pole, at: (-2, 1.1f), scale: Pixel, name: "Pole");

        var tutorial = new MJ2_TutorialManager();
        var cross = new SteerCross();
        var corner = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        corner.Add(new EachFrame(Steer));
        scene.Add(
        [
            new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) }, new SceneObject("Game") { game },
            field.Land(), .. WayMarks(field),
            .. field.PlacesOf('H').Select((at, i) => new Prop(Above.House(roofs[i % roofs.Length], 2, 2), HouseAt(at), Pixel, name: "House", order: Field.OrderAt(at.Y - 0.5f))),
            .. field.PlacesOf('C').Select((at, i) => new Prop(i % 3 == 0 ? Above.Campfire : Above.Tent, at, 1.3f * Pixel, name: "Camp", order: Field.OrderAt(at.Y))),
            .. field.PlacesOf('T').Select(Watchman),
            new Prop(Pictures.Line, at: (line.X, line.Y), scale: Pixel, order: Field.Flat),
            .. dangers, .. gifts, grumo, car, dark, .. windows,
            .. field.PlacesOf('T').Select(at => new SceneObject("Torch", at + new Vector2(0.3f, 0.95f), scale: Pixel, order: Shining) { new Image(Pictures.Torch), new Sway(14, 1.4f) }),
            new Prop(Pictures.Gate, at: (15, 6), scale: Pixel, order: Field.OrderAt(6)), Tower(6.5f), Tower(23.5f),
            new SceneObject("Line", at: (line.X, line.Y), order: Field.OrderAt(line.Y + 1)) { barrier, pole, new FinishLine(driver, barrier, pole, farSide: 20) },
            new SceneObject("Camera") { new FollowCamera(car) { Limits = field.Area } },
        ]);

        scene.Add(new Canvas("Hud")
        {
            corner, Arrows.HowTo(corner, () => game.shouldStartTimer || !tutorial.IsDone ? default : Vector2.UnitY),
            TopRow.Pause("Gameplay"), hearts, walls, TopRow.Clock(clock), Lessons.Build(tutorial), game.youLoseGamePanel, game.youWinGamePanel,
        });

        void Steer()
        {
            if (!tutorial.IsDone || cross.Way == default || game.IsOver) return;
            if (cross.Way.Y > 0) driver.moveUp();
            else if (cross.Way.Y < 0) driver.moveDown();
            else if (cross.Way.X > 0) driver.moveRight();
            else driver.moveLeft();
        }

        SceneObject Thing(string name, string tag, Vector2 at, Picture picture, float radius, float size)
        {
            var collider = new CircleCollider(radius) { IsSolid = false };
            return new SceneObject(name, at, tag: tag, order: Field.OrderAt(at.Y - 1.2f)) { collider, new ComesBack(collider, () => car), new SceneObject("Look", at: (0, -0.4f), scale: size * Pixel) { new Image(picture), new Sway(4, 2) } };
        }
    }

    /// <summary>Behind the times, so that they can be read by night.</summary>
    static readonly Picture Board = Pen.Draw(pen => pen.Mark(Shape.Box(-230, -92, 460, 184, 22), Clear(Milk, 0.92f)));

    /// <summary>It stands on two by two places.</summary>
    static Vector2 HouseAt(Vector2 at) => at + new Vector2(0.5f);

    /// <summary>Painted on the road: which way the race goes.</summary>
    static IEnumerable<Prop> WayMarks(Field field)
    {
        const float Apart = 3.4f;
        var way = new Spline([.. "12345678".Select(field.PlaceOf)], closed: true, straight: true);
        for (float at = Apart / 2; at < way.Length; at += Apart) yield return new Prop(Pictures.Chevron, way.At(at / way.Length), Pixel, name: "Arrow", order: Field.Flat) { Angle = way.AngleAt(at / way.Length) };
    }

    /// <summary>At the lower corners: there it hides no road.</summary>
    static Prop Tower(float x) => new(Pictures.Tower, at: (x, 6), scale: 1.15f * Pixel, order: Field.OrderAt(6));

    /// <summary>Looks on from the wall; the torch in his hand shines in front of the darkness.</summary>
    static SceneObject Watchman(Vector2 at, int number) => new("Watchman", at + new Vector2(0, 0.25f), order: Field.OrderAt(at.Y) + 1)
    {
        new SceneObject("Look", scale: 0.42f * Pixel) { new FigureView(Cast.Crowd[number % 8] with { InRight = null }, Gesture.Wave) },
    };
}
