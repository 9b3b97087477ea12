/*
 * Builds one playable level: sunken stones with outlines, the shapes to drag into them, the two
 * walkers, and the game with its clock and panels. Build makes an instance whose constructor reads
 * the level and creates the parts in the order they need each other: nodes for the movement, the
 * movement for the game, the game for the outlines, the outlines for the shapes. All then lays
 * them out in the scene. Pieces and help ask game.IsPlaying through lambdas, so they follow the
 * state of the game while it runs.
 */
namespace Kelmo.Games.EliasEliseu1;

/// <summary>The stones of the road have sunk; the two wait on the bank, and beyond the river the horse of fire.</summary>
sealed class LevelScene
{
    /// <summary>
    /// Level 3 leads on to EE1_Victory, lower ones to the next EE1_PreLevel, so this has to grow
    /// with the number of levels.
    /// </summary>
    const int Levels = 3;

    static readonly Template stars = Bursts.Stars();

    /// <summary>From bank to bank.</summary>
    const float Left = -300, Right = 396;

    /// <summary>So far a filled stone rises out of the water.</summary>
    const float Step = 62;

    readonly string here;
    readonly bool isFirst;
    readonly Form[] forms;
    readonly float width;
    readonly SceneObject[] nodes, outlines, shapes;
    readonly SceneObject walkers;
    readonly Label time = new("", Plate.Style);
    readonly EE1_GameManager game;

    LevelScene(int number)
    {
        Level level = Level.Read(number);
        (here, isFirst) = ($"EE1_Level{number}", number == 1);
        forms = [.. level.Forms.Select(Form.Of)];
        width = (Right - Left) / forms.Length;
        nodes = [.. forms.Select((_, i) => Node(i))];
        var (elijah, elijahWalks) = Walker(Bank.Elijah, Brick, 0);
        var (elisha, elishaWalks) = Walker(Cast.Elisha, Sun, -138);
        var walk = new EE1_CharacterMovement { characterAnimator = elijahWalks, characterAnimator2 = elishaWalks, whereToGo = nodes, onArrived = Arrive };
        walkers = new("Walkers", at: (-385, Bank.Ground)) { walk, elijah, elisha };
        game = new()
        {
            numberOfForms = forms.Length, initialTimer = level.Seconds, characterMovement = walk, timerText = time,
            youWinPanel = new SceneObject("Won", at: (-190, 150), active: false) { new PopIn(), new Prop(Ui.Seal(Icon.Check, Olive, radius: 84)) },
            youLosePanel = Lost(), nextLevelFade = LeadOn(number < Levels ? $"EE1_PreLevel{number + 1}" : "EE1_Victory"),
        };
        outlines = [.. forms.Select(Outline)];
        int[] places = [.. Enumerable.Range(0, forms.Length)];
        // Only the floating places are mixed; forms, nodes and outlines keep the order of the
        // road. Zip then gives form i the place places[i].
        places.Shuffle();
        shapes = [.. forms.Zip(places, Piece)];
    }

    /// <summary>Shapes are as large as their stones allow.</summary>
    float Size => width * 0.74f / Form.Size;

    public static void Build(Scene scene, int number) => scene.Add(new LevelScene(number).All());

    /// <summary>
    /// The water surface lies at Ground - 48 and the tops of sunken stones at Ground - 62. Its
    /// order of 1 keeps it before them until Rise gives a stone order 2.
    /// </summary>
    SceneObject[] All() =>
    [
        new SceneObject("Music") { new BackgroundMusic(Bank.Music) },
        .. Bank.Land(),
        new SceneObject("Road") { outlines, new Prop(Pictures.Water, at: (0, Bank.Ground - Step + 14), order: 1) },
        new Prop(Pictures.LeftBank, at: (0, Bank.Ground)), new Prop(Pictures.RightBank, at: (0, Bank.Ground)),
        Bank.Team(at: (500, Bank.Ground), scale: 0.62f),
        .. nodes, walkers, .. shapes,
        new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(shapes, outlines, () => game.IsPlaying, first: isFirst ? 1.5f : 7, leads: true) },
        new Canvas { new SceneObject("Game") { game }, TopRow.Pause(here), Clock(), game.youWinPanel, game.youLosePanel, game.nextLevelFade },
    ];

    /// <summary>
    /// Hides only the display: the game gets its label and its seconds all the same.
    /// </summary>
    SceneObject Clock()
    {
        SceneObject clock = TopRow.Clock(time);
        clock.Active = !AppController.IsOneOfTheSmallest;
        return clock;
    }

    /// <summary>
    /// The movement is made before the game, so game is read only when this is called, after the
    /// constructor is done.
    /// </summary>
    void Arrive() => game.YouWin();

    /// <summary>
    /// Starts inactive, so the fade and the load wait until this object is shown.
    /// </summary>
    static SceneObject LeadOn(string next) => new("Next level", active: false)
    {
        new WhenShown(() => ScreenFade.Through(() => Scenes.Load(next), colour: Mix(Sun, Milk, 0.6f))),
    };

    /// <summary>
    /// The middle of a stone. Four forms share the 696 between the banks as 174 each, with middles
    /// at -213, -39, 135 and 309.
    /// </summary>
    float X(int place) => Left + (place + 0.5f) * width;

    /// <summary>A place on the way; it sparkles when they reach it.</summary>
    SceneObject Node(int place) => new("Node", at: (X(place), Bank.Ground))
    {
        new TweenPlayer("Light", 0.1f, (it, t) => { if (t >= 1) stars.Copy(at: it.WorldPosition); }),
    };

    static (SceneObject, Animator) Walker(Figure who, SKColor cloak, float x)
    {
        // Both motions act on the very view the prophet is drawn with. At speed 0 only the
        // condition of Stand holds.
        var view = new FigureView(who) { Also = [Gesture.Walk] };
        var animator = new Animator { { "Stand", _ => true, Does(Gesture.Idle) }, { "Walk", a => a.GetFloat("speed") > 0, Does(Gesture.Walk) } };
        SceneObject prophet = Bank.Prophet(view, cloak, at: (x, 0), scale: 1.5f);
        prophet.Add(animator);
        return (prophet, animator);

        Motion Does(Gesture gesture) => new Motion(1, (_, _) => view.Do(gesture)).Again();
    }

    /// <summary>Filled, its stone comes up and turns golden.</summary>
    SceneObject Outline(Form form, int place)
    {
        // The same sum as in Pictures.Stone, and it has to stay so, or the top edge is misplaced:
        // width 174 gives 191.4, while from 219 on it stays at 240.
        float high = MathF.Min(Pictures.StoneHeight, width * 1.1f);
        var look = new Image(form.Outline);
        var golden = new Prop(Pictures.Stone(width, isRaised: true)) { Alpha = 0 };
        // The position is the middle of the stone, so its top starts Step below the bank, and Rise
        // brings it level with Ground.
        var stone = new SceneObject("Outline", at: (X(place), Bank.Ground - Step - high / 2))
        {
            new Prop(Pictures.Stone(width, isRaised: false)), golden, new SceneObject("Hollow", scale: Size) { look },
        };
        stone.Add(new EE1_Droper(game, look, Rise, form.Name));
        return stone;

        void Rise()
        {
            stone.Order = 2;                                          // out of the water
            golden.FadeTo(1, 0.5f);
            // Counted from where the stone is now, so a second call would lift it above the road.
            stone.MoveTo(stone.Position + new Vector2(0, Step), 0.6f, Ease.OutBack);
        }
    }

    /// <param name="place">Where it floats over the river, counted from the left.</param>
    SceneObject Piece(Form form, int place)
    {
        var piece = new DragPiece { targets = outlines, missed = LetGo.Stays, refused = LetGo.Stays, runs = () => game.IsPlaying };
        var shape = new SceneObject(form.Name, scale: Size)
        {
            new Image(form.Picture) { Touchable = true }, piece, new EE1_FormManager(piece, (place + 0.5f) / forms.Length),
        };
        // Set only now because it needs the finished shape; a shape dropped beside the outlines
        // then lies before the others.
        piece.onMissed = () => shape.ToFront();
        return shape;
    }

    /// <summary>The wind has Elisha by the feet; he holds on to the last shape.</summary>
    EndPanel Lost()
    {
        // Runs while the constructor builds the game, so forms must be filled by then. An empty
        // level would throw at forms[^1].
        var elisha = new Person(Cast.Elisha with { Mood = Mood.Surprised }, at: (158, 14), scale: 0.95f, Gesture.Hang, facesLeft: true) { Angle = 75 };
        var why = new Why(Why.Time, new Prop(Pictures.Whirlwind, at: (196, Why.Ground), scale: 0.9f), new Prop(forms[^1].Picture, at: (0, -16), scale: 0.8f), elisha);
        return new(Texts.Get("lost"), Texts.Get("lost.time"), again: () => Scenes.Load(here), leave: () => Scenes.Load("EE1_Menu"), why: why);
    }
}
