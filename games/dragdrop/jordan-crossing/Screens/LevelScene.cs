namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>A level: people at the river, boxes before them, and on the mat what belongs there.</summary>
static class LevelScene
{
    const float MatAt = -262;

    /// <summary>Of all levels together: with each the river is lower.</summary>
    const float AllTasks = 7;

    static readonly Figure[] carriers = [Cast.StoneCarrier, Cast.Crowd[5], Cast.Crowd[9], Cast.Crowd[7]];

    static readonly SKColor[] cloths = [Coral, Lake, Olive, Plum];

    public static void Build(Scene scene, int level)
    {
        Task[] tasks = level switch { 1 => Task.Wishes, 2 => [Task.Tribes], 3 => [Task.Counting], _ => [Task.Twelve, Task.Missing] };
        int before = level switch { 1 => 0, 2 => 3, 3 => 4, _ => 5 };
        HeartRow hearts = TopRow.Hearts(TRJ1_GameManager.Hearts);
        var flap = new TentFlap(opens: level > 1);
        var won = new WonPanel(() => TRJ1_GameManager.instance.GoOn(), at: level == 4 ? Place.Top(112, 50) : Place.Bottom(100, -50));
        TRJ1_GameManager manager = null!;
        var lost = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => manager.RestartScene(), leave: () => Scenes.Load("Menu"), why: LastPicture.StoneInTheRiver());
        SceneObject[] rounds = [.. tasks.Select((task, i) => Round(task, level, isFirst: i == 0))];
        manager = new TRJ1_GameManager
        {
            currentLevel = level, sceneToGo = level < 4 ? $"Level{level + 1}" : "Victory", lifesImage = hearts, youWinPanel = won, youLosePanel = lost,
            goOn = () => flap.Close(() => manager.GoToNextScene()),
        };
        scene.Add(level == 4 ? new OpenRiver() : new Camp(() => (before + manager.Done) / AllTasks), new SceneObject("Music") { new BackgroundMusic(Camp.Music) });
        var canvas = new Canvas { new SceneObject("Manager") { manager } };
        scene.Add(canvas);
        if (level < 4) canvas.Add(new Prop(Pictures.Mat, at: (-50, MatAt), order: -2));
        if (level == 1) AddWishes(canvas, manager, rounds, flap);
        else if (level < 4) canvas.Add(Enumerable.Range(0, 4).Select(i => Carrier(i, level)));
        else AddTower(canvas, manager, rounds, flap);
        var sign = new SpokenSign();
        canvas.Add(
        [
            new SceneObject("Rounds") { rounds },
            TopRow.Pause($"Level{level}"), hearts,
            new SceneObject("Task", at: (110, 0)) { sign, new EachFrame(() => sign.Active = !won.Active) },
            new CheckButton(() => manager.currentValidater!.Wrong, at: Place.BottomRight(84, 96))
            {
                Comes = () => manager.IsPlaying && manager.currentValidater!.CheckIfCanDisplayCheckButton(),
                OnJudged = wrong => { if (wrong.Count > 0) manager.YouLoseLife(); },
                OnRight = manager.YouWin,
                OnWrong = _ => manager.BeginAnew(),
            },
            new SceneObject("Panels", order: 20) { won, lost },
            flap,
        ]);
        manager.onTask = number =>
        {
            sign.Show(Texts.Get($"ask.{tasks[number].Name}"));
            won.Tell(Texts.Get($"told.{tasks[number].Name}"));
        };
    }

    /// <summary>Everything that belongs to one task. The things lie there in any order.</summary>
    static SceneObject Round(Task task, int level, bool isFirst)
    {
        float apart = level == 4 ? Pictures.HewnApart : Pictures.LargeApart;
        SceneObject[] boxes = [.. task.Boxes.Select((box, i) =>
        {
            var it = new TRJ1_PieceToDrop { myPieceMatch = box.Wants, apart = apart, isInAnyOrder = level == 1, myCountID = level == 4 ? (box.Wants[0] + 2) / 3 : 0 };
            return new SceneObject($"Box {i + 1}", at: (box.At.X, box.At.Y)) { it, new Image(box.Look), new DropPlace { room = box.Wants.Count, takesAll = true, onTaken = it.OnDrop, onLeft = it.OnLeft } };
        })];
        List<Vector2> places = [.. level == 4 ? BesideTower(task.Loads.Count) : Places(task.Loads.Count)];
        places.Shuffle();
        SceneObject[] loads = [.. task.Loads.Select((load, i) =>
        {
            var piece = new TRJ1_DragNDrop { id = load.Id, look = new Image(load.Look) { Touchable = true } };
            return new SceneObject($"Piece {load.Id}", at: (places[i].X, places[i].Y), order: 2)
            {
                piece, new DragPiece { targets = boxes, canLeave = true, onPick = piece.OnPick, runs = () => TRJ1_GameManager.instance.IsPlaying }, piece.look,
            };
        })];
        return new SceneObject(task.Name, active: isFirst)
        {
            new TRJ1_Validater { boxes = [.. boxes.Select(box => box.Get<TRJ1_PieceToDrop>())] },
            boxes, loads,
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(loads, boxes, () => TRJ1_GameManager.instance.IsPlaying, fits: (load, box) => box.Get<TRJ1_PieceToDrop>().Matches(load.Get<TRJ1_DragNDrop>())) },
        };
    }

    static IEnumerable<Vector2> Places(int count) => Enumerable.Range(0, count).Select(i => new Vector2(-50 + (i - (count - 1) / 2f) * 160, MatAt));

    /// <summary>Two heaps, from below.</summary>
    static IEnumerable<Vector2> BesideTower(int count) => Enumerable.Range(0, count).Select(i => new Vector2((i % 2 * 2 - 1) * (i / 2 % 2 == 0 ? 385 : 550), -304 + i / 4 * 97));

    /// <summary>A man at the river with his banner, which tells what belongs into the box before him.</summary>
    static SceneObject Carrier(int i, int level)
    {
        Picture banner = level switch
        {
            2 => Pictures.Banner(Task.Signs[i], cloths[i]),
            _ => Pictures.Banner(Pictures.Pebbles(Task.Counting.Boxes[i].Wants[0] + 1), cloths[i]),
        };
        return new SceneObject("Carrier", at: (Task.Column(i), Camp.Shore), order: -1) { new Person(carriers[i], at: (-50, 0), scale: 1.3f, also: [Gesture.Cheer]), new Prop(banner, at: (72, 0)) };
    }

    static void AddWishes(Canvas canvas, TRJ1_GameManager manager, SceneObject[] rounds, TentFlap flap)
    {
        var count = new Label("3", new TextStyle(84, Pomegranate, Weight.Bold));
        (Figure Who, Picture Wish)[] wishes = [(Cast.StoneCarrier, Pictures.Pile), (Cast.Joshua with { InRight = null }, Pictures.Walkers), (Cast.Grandmother, Pictures.TentAtNight)];
        SceneObject[] people = [.. wishes.Select((it, i) => new SceneObject("Who asks", active: i == 0)
        {
            new Person(it.Who, at: (-430, -140), scale: 1.9f, also: [Gesture.Cheer]),
            new Prop(it.Wish == Pictures.Walkers ? Ui.Centred(it.Wish, 172) : Ui.Centred(it.Wish, 130), at: (it.Wish == Pictures.Walkers ? -42 : -50, 140), order: 1),
        })];
        var letter = new TRJ1_ChangeLetter { myText = count, letterToChange = "4" };
        var first = new TRJ1_Fase1Manager { allCharacters = people, fixedPiecesSceneItem = rounds, transitionImage = flap, letter = letter };
        manager.goOn = first.CallGoToNextStage;
        canvas.Add([new Prop(Pictures.Thought, at: (-90, 140), order: -1), new SceneObject("Count", at: (-170, 146)) { count, letter }, new SceneObject("Level") { first, people }]);
    }

    /// <summary>The last stones make a tower in the bed of the river.</summary>
    static void AddTower(Canvas canvas, TRJ1_GameManager manager, SceneObject[] rounds, TentFlap flap)
    {
        Label right = new("0/4", Plate.Style), wrong = new("0/4", Plate.Style);
        var last = new TRJ1_Fase4Manager
        {
            allNormalPieces = Pictures.Numbers, allGreenNumbers = Pictures.GreenNumbers, allRedNumbers = Pictures.RedNumbers,
            greenText = right, redText = wrong, transitionImage = flap, allSubLevels = rounds,
        };
        manager.goOn = last.NextLevelUIResolver;
        rounds[1].Add(Task.Full.Select(box => new Prop(box.Look, at: (box.At.X, box.At.Y))));
        canvas.Add(
        [
            new Person(Cast.StoneCarrier, at: (-470, -88), scale: 1.25f, also: [Gesture.Cheer]), new Person(Cast.Joshua with { InRight = null }, at: (470, -88), scale: 1.25f, also: [Gesture.Cheer]),
            new SceneObject("Level") { last }, Count(Ui.Right, right, -75), Count(Ui.Wrong, wrong, 75),
        ]);
    }

    static SceneObject Count(Picture sign, Label count, float x) => new("Count", at: (x, 130))
    {
        new Prop(Pictures.CountPlate), new Prop(sign, at: (-38, 0), scale: 0.7f), new SceneObject("Number", at: (20, 0)) { count },
    };
}
