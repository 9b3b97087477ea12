/*
 * Puts a level together from its tasks, each of which becomes a round with boxes, things and a
 * TRJ1_Validater. The constructor makes rounds, flap and panels first and the manager last; All
 * then joins them into the scene. DragPiece and DropPlace report touches and drops to the TRJ1
 * components, the check button asks the manager's current validater, and GoOn leads to the next
 * round or scene. Many callbacks read the manager only when they are called, which is why they can
 * be handed out before it exists.
 */
namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>A level: people at the river, boxes before them, and on the mat what belongs there.</summary>
sealed class LevelScene
{
    /// <summary>
    /// Mat and things share this height, so they move together.
    /// </summary>
    const float MatAt = -262;

    /// <summary>Of all levels together: with each the river is lower.</summary>
    const float AllTasks = 7;

    static readonly Figure[] carriers = [Cast.StoneCarrier, Cast.Crowd[5], Cast.Crowd[9], Cast.Crowd[7]];

    static readonly Figure joshua = Cast.Joshua with { InRight = null };

    static readonly SKColor[] cloths = [Coral, Lake, Olive, Plum];

    /// <summary>
    /// How many tasks the earlier levels hold: 0, 3, 4 and 5. With the two of the last level that
    /// makes the 7 of AllTasks, so a level that gains or loses a task changes the numbers after it
    /// and AllTasks too.
    /// </summary>
    readonly int level, before;
    readonly Task[] tasks;
    /// <summary>
    /// In the order of tasks: one index stands for the same task in both.
    /// </summary>
    readonly SceneObject[] rounds;
    readonly HeartRow hearts = TopRow.Hearts(TRJ1_GameManager.Hearts);
    readonly SpokenSign sign = new();
    readonly TentFlap flap;
    readonly WonPanel won;
    readonly TRJ1_GameManager manager;

    LevelScene(int level)
    {
        // Has to come first: Round, Won and what they call read the level to choose places,
        // distances and order.
        this.level = level;
        (tasks, before) = level switch
        {
            1 => (Task.Wishes, 0),
            2 => ([Task.Tribes], 3),
            3 => ([Task.Counting], 4),
            _ => (new[] { Task.Twelve, Task.Missing }, 5),
        };
        // The rounds keep only callbacks to the manager, which is still null here; whatever reads
        // it at once has to wait until the end of the constructor.
        rounds = [.. tasks.Select(Round)];
        flap = new(opens: level > 1);
        won = Won();
        manager = new()
        {
            currentLevel = level, sceneToGo = IsTower ? "Victory" : $"Level{level + 1}", lifesImage = hearts, youWinPanel = won, youLosePanel = Lost(),
            goOn = GoOn, onTask = Ask,
        };
    }

    bool IsTower => level == 4;

    public static void Build(Scene scene, int level) => scene.Add(new LevelScene(level).All());

    /// <summary>
    /// Runs after the constructor, since Tick needs the finished manager. The sign is switched off
    /// in each frame while the won panel is active, and Ask switches it on again for the next task.
    /// </summary>
    SceneObject[] All() =>
    [
        IsTower ? new OpenRiver() : new Camp(() => (before + manager.Done) / AllTasks),
        new SceneObject("Music") { new BackgroundMusic(Camp.Music) },
        new Canvas
        {
            new SceneObject("Manager") { manager, new WhenShown(() => Led.Level = level - 1) },
            level switch { 1 => Wishes(), 4 => Tower(), _ => Carriers() },
            new SceneObject("Rounds") { rounds },
            TopRow.Pause($"Level{level}"), hearts,
            new SceneObject("Task", at: (110, 0)) { sign, new EachFrame(() => { if (won.Active) sign.Active = false; }) },
            Tick(),
            new SceneObject("Panels", order: 1000) { won, manager.youLosePanel },       // over the cover that the check has left
            flap,
        },
    ];

    /// <summary>The sign says it as it comes.</summary>
    void Ask(int task)
    {
        // Sign and won panel get their texts from the same task name, so each task needs both an
        // "ask." and a "told." text.
        sign.ShowSilently(Texts.Get($"ask.{tasks[task].Name}"));
        sign.Active = true;
        won.Tell(Texts.Get($"told.{tasks[task].Name}"));
    }

    /// <summary>
    /// Levels 1 and 4 have several tasks, so their own managers decide what comes next. Levels 2
    /// and 3 have one, and the scene changes once the flap has closed.
    /// </summary>
    void GoOn()
    {
        if (level == 1) Scenes.Find<TRJ1_Fase1Manager>()!.CallGoToNextStage();
        else if (IsTower) TRJ1_Fase4Manager.instance.NextLevelUIResolver();
        else flap.Close(manager.GoToNextScene);
    }

    WonPanel Won() => new(() => manager.GoOn(), at: IsTower ? Place.Top(112, 50) : Place.Bottom(100, -50));

    EndPanel Lost() =>
        new(Texts.Get("lost"), Texts.Get("lost.text"), again: () => manager.RestartScene(), leave: () => Scenes.Load("Menu"),
            why: LastPicture.StoneInTheRiver());

    /// <summary>
    /// OnRight binds to the manager at once and not when it is called, so this must not run before
    /// the manager is made. Comes asks IsPlaying before it touches the current validater. A check
    /// with any number of wrong things calls YouLoseLife once.
    /// </summary>
    CheckButton Tick() => new(() => manager.currentValidater!.Wrong, at: Place.BottomRight(84, 96))
    {
        Comes = () => manager.IsPlaying && manager.currentValidater!.CheckIfCanDisplayCheckButton(),
        OnJudged = wrong => { if (wrong.Count > 0) manager.YouLoseLife(); },
        OnRight = manager.YouWin,
        OnWrong = _ => manager.BeginAnew(),
    };

    /// <summary>Everything that belongs to one task. The things lie there in any order.</summary>
    SceneObject Round(Task task, int number)
    {
        // Boxes come before things, because each thing gets them as its targets.
        SceneObject[] boxes = [.. task.Boxes.Select(BoxFor)];
        // A list, since Shuffle changes the order in place. There is one place for each load, so
        // Zip leaves none out; the loads keep their order and only their places are mixed.
        List<Vector2> places = [.. IsTower ? BesideTower(task.Loads.Count) : OnMat(task.Loads.Count)];
        places.Shuffle();
        SceneObject[] loads = [.. task.Loads.Zip(places, (load, at) => Piece(load, at, boxes))];
        var judge = new TRJ1_Validater { boxes = [.. boxes.Select(box => box.Get<TRJ1_PieceToDrop>())] };
        // All rounds are built at the start, but only the first is active.
        return new SceneObject(task.Name, active: number == 0)
        {
            judge, boxes, loads,
            new SceneObject("Help", order: 5)
            {
                IdleHelp.HowToDrag(
                    loads, boxes, IsOpen, first: level == 1 ? 1.5f : 7, fits: (load, box) => box.Get<TRJ1_PieceToDrop>().Matches(load.Get<TRJ1_DragNDrop>()),
                    liftsLaid: true, leads: true),
                new Stuck(() => judge.sceneItemsDraged.Count() - judge.Wrong.Count(), IsOpen),
            },
        };

        // Help and Stuck stay quiet outside of play and as soon as all answers are right, when
        // only the check is left to press.
        bool IsOpen() => manager.IsPlaying && !judge.CheckIfAllAnswersAreRight();
    }

    /// <summary>
    /// In the tower the count id is the row, found from the first number that the box wants: 1, 4,
    /// 7 and 10 give 1, 2, 3 and 4 by whole division. In the other levels it is 0. The room is the
    /// number of wanted things, and takesAll lets wrong ones in too, so that there is something to
    /// judge.
    /// </summary>
    SceneObject BoxFor(Box box, int number)
    {
        var it = new TRJ1_PieceToDrop
        {
            myPieceMatch = box.Wants, apart = IsTower ? Pictures.HewnApart : Pictures.LargeApart,
            isInAnyOrder = level == 1, myCountID = IsTower ? (box.Wants[0] + 2) / 3 : 0,
        };
        return new($"Box {number + 1}", at: (box.At.X, box.At.Y))
        {
            it, new Image(box.Look),
            new DropPlace { room = box.Wants.Count, takesAll = true, onTaken = it.OnDrop, onLeft = it.OnLeft },
        };
    }

    /// <summary>
    /// The Image that the piece holds is the one that is put into the scene, so a look changed
    /// through the piece is seen. Things can be dragged only while the manager is playing.
    /// </summary>
    SceneObject Piece(Load load, Vector2 at, SceneObject[] boxes)
    {
        var piece = new TRJ1_DragNDrop { id = load.Id, look = new Image(load.Look) { Touchable = true } };
        return new($"Piece {load.Id}", at: (at.X, at.Y), order: 2)
        {
            piece, new DragPiece { targets = boxes, canLeave = true, onPick = piece.OnPick, runs = () => manager.IsPlaying }, piece.look,
        };
    }

    /// <summary>
    /// Centred on -50 like the mat, 160 apart: four things lie at -290, -130, 30 and 190.
    /// </summary>
    static IEnumerable<Vector2> OnMat(int count) => Enumerable.Range(0, count).Select(i => new Vector2(-50 + (i - (count - 1) / 2f) * 160, MatAt));

    /// <summary>Two heaps, from below.</summary>
    static IEnumerable<Vector2> BesideTower(int count) =>
        Enumerable.Range(0, count).Select(i => new Vector2((i % 2 * 2 - 1) * (i / 2 % 2 == 0 ? 385 : 550), -304 + i / 4 * 97));

    static Prop Mat() => new(Pictures.Mat, at: (-50, MatAt), order: -2);

    /// <summary>Three people ask for something, one after the other.</summary>
    SceneObject[] Wishes()
    {
        // The label is shown beside the wish and also handed to letter, so the change to "4"
        // appears in the same place.
        var count = new Label("3", new TextStyle(84, Pomegranate, Weight.Bold));
        var letter = new TRJ1_ChangeLetter { myText = count, letterToChange = "4" };
        SceneObject[] people =
        [
            Asks(Cast.StoneCarrier, Pictures.Pile),
            Asks(joshua, Pictures.Walkers, x: -42, size: 172),
            Asks(Cast.Grandmother, Pictures.TentAtNight),
        ];
        // Only the first person is there at the start; the manager gets people and rounds in the
        // same order.
        foreach (SceneObject later in people.Skip(1)) later.Active = false;
        return
        [
            Mat(), new Prop(Pictures.Thought, at: (-90, 140), order: -1),
            new SceneObject("Count", at: (-170, 146)) { count, letter },
            new SceneObject("Level")
            {
                new TRJ1_Fase1Manager { allCharacters = people, fixedPiecesSceneItem = rounds, transitionImage = flap, letter = letter }, people,
            },
        ];
    }

    static SceneObject Asks(Figure who, Picture wish, float x = -50, float size = 130) => new("Who asks")
    {
        new Person(who, at: (-430, -140), scale: 1.9f, also: [Gesture.Cheer]), new Prop(Ui.Centred(wish, size), at: (x, 140), order: 1),
    };

    SceneObject[] Carriers() => [Mat(), .. Enumerable.Range(0, carriers.Length).Select(Carrier)];

    /// <summary>A man at the river with his banner, which tells what belongs into the box before him.</summary>
    SceneObject Carrier(int i)
    {
        // In level 3 the pebbles are one more than the wanted id, so id 1 shows two. Die has
        // patterns for two to five, which fits ids 1 to 4.
        Picture sign = level == 2 ? Task.Signs[i] : Pictures.Pebbles(Task.Counting.Boxes[i].Wants[0] + 1);
        return new("Carrier", at: (Task.Column(i), Camp.Shore), order: -1)
        {
            new Person(carriers[i], at: (-50, 0), scale: 1.3f, also: [Gesture.Cheer]), new Prop(Pictures.Banner(sign, cloths[i]), at: (72, 0)),
        };
    }

    /// <summary>The last stones make a tower in the bed of the river.</summary>
    SceneObject[] Tower()
    {
        // Each label goes both to the manager, which writes the counts, and to a plate that shows
        // it.
        Label right = new("0/4", Plate.Style), wrong = new("0/4", Plate.Style);
        var last = new TRJ1_Fase4Manager
        {
            allNormalPieces = Pictures.Numbers, allGreenNumbers = Pictures.GreenNumbers, allRedNumbers = Pictures.RedNumbers,
            greenText = right, redText = wrong, transitionImage = flap, allSubLevels = rounds,
        };
        // The finished rows belong to the second round and so appear only with it. They are mere
        // pictures without a drop place, so nothing can be laid there.
        rounds[1].Add(Task.Full.Select(box => new Prop(box.Look, at: (box.At.X, box.At.Y))));
        return
        [
            new Person(Cast.StoneCarrier, at: (-470, -88), scale: 1.25f, also: [Gesture.Cheer]),
            new Person(joshua, at: (470, -88), scale: 1.25f, also: [Gesture.Cheer]),
            new SceneObject("Level") { last }, Count(Ui.Right, right, -75), Count(Ui.Wrong, wrong, 75),
        ];
    }

    static SceneObject Count(Picture sign, Label count, float x) => new("Count", at: (x, 130))
    {
        new Prop(Pictures.CountPlate), new Prop(sign, at: (-38, 0), scale: 0.7f), new SceneObject("Number", at: (20, 0)) { count },
    };
}
