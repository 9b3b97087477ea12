/*
 * Builds the canvas around the board and ties its buttons, labels and panels to the managers. The
 * constructor makes the parts in the order their links need, with ui last because it takes the
 * panels, labels and story; All then stacks them, later ones over earlier ones. EndStory and
 * GoHigher both lead to Prepare, whose panel starts the level through game.InitGame. The helping
 * hand and LitWindows read the game's state while it runs.
 */
namespace Kelmo.Games.TorreDeBabel1;

/// <summary>Everything around the board: the buttons, the story, and the panels between the levels.</summary>
sealed class Hud
{
    const float ButtonRow = -528;

    readonly TB_SceneManager ways = new();
    readonly RoundButton left = Control(Icon.Left, Denim, Key.Left), right = Control(Icon.Right, Denim, Key.Right),
        turn = Control(Icon.Turn, Apricot, Key.Up), down = Control(Icon.Down, Olive, Key.Down);
    readonly SceneObject[] next, buttons;
    readonly SceneObject prepare, state, counter, story;
    readonly List<SceneObject> balloons;
    readonly EndPanel won;
    readonly TB_GameManager game;
    readonly TB_UIManager ui;

    /// <param name="next">The pieces that can come next.</param>
    Hud(SceneObject[] next)
    {
        this.next = next;
        var falls = new HoldSignal(down);
        // The order matters: PlaceOf sets a button by its index, and Help picks them as 0 left, 1
        // right, 2 turn and 3 down.
        buttons =
        [
            new("Left", at: PlaceOf(0)) { left }, new("Right", at: PlaceOf(1)) { right },
            new("Turn", at: PlaceOf(2)) { turn }, new("Down", at: PlaceOf(3)) { down, falls },
        ];
        // The panels and the counter below take this object or its methods, so it has to exist
        // first. Down goes in as its HoldSignal, the others as the buttons themselves.
        game = new() { buttonLeft = left, buttonRight = right, buttonRotate = turn, buttonDown = falls };

        Label level = new("", Ui.Title(64)), rows = new("", Plate.Style);
        prepare = Panels.Prepare(level, go: game.InitGame);
        won = Panels.Won("higher", Panels.Higher(), leave: ways.GoToMenu, next: GoHigher);
        var lost = new EndPanel(Texts.Get("almost"), Texts.Get("lost"), again: ways.GoToGameplay, leave: ways.GoToMenu, why: LastPicture.Rained());
        EndPanel finished = Panels.Won("finished", Panels.UpToTheCloud(), leave: ways.GoToMenu, next: ways.GoToEndScene);
        finished.Name = "Finished";
        SceneObject crowd = Panels.Crowd();
        state = new("State", active: false) { won, lost, finished, crowd };

        Person maker = new(Cast.BrickMaker, at: (-165, -290), scale: 1.7f) { new PopIn() },
            master = new(Cast.MasterBuilder, at: (165, -290), scale: 1.7f) { new PopIn(delay: 0.2f) };
        story = new("Story", active: false) { new Curtain(Clear(Cocoa, 0.45f)), maker, master };
        balloons = StoryBalloons.Of(Texts.Story("story"), at: (0, 210), EndStory, buttonsBelow: 610, maker.View, master.View);
        GappedText target = Counter(rows, out counter);
        ui = new()
        {
            stateCanvas = state, statePanel = crowd, winNivelPanel = won, loseNivelPanel = lost, finishGamePanel = finished,
            preparePanel = prepare, prepare = Prepare,
            storyBackground = story, talkBalloons = balloons, preparePaneltext = level, linhaCountText = rows, thislevelLinhasCountTXT = target,
        };
    }

    /// <summary>
    /// Only the canvas is returned; the Hud lives on through the callbacks it has handed out, such
    /// as GoHigher.
    /// </summary>
    public static Canvas Build(SceneObject[] next) => new Hud(next).All();

    Canvas All() => new("Hud")
    {
        new SceneObject("Manager") { ui, game, ways, new SceneOrientation { screenOrientation = ScreenOrientation.Portrait } },
        Site.Planks(top: ButtonRow + 104),
        counter,
        new Prop(Pictures.Bringer, at: (276, 560)) { next },
        buttons, Help(),
        story, balloons,
        prepare,
        TopRow.Pause("TorreDeBabel_Gameplay"),
        state,
    };

    void EndStory()
    {
        story.Active = false;
        // The flag is static and outlives this Hud. MenuScene sets it back to false, so it is
        // still true when play begins again without a visit to the menu.
        TB_UIManager.IsStoryTold = true;
        Prepare();
    }

    void Prepare()
    {
        // The Out tween leaves the panel inactive at Y 1300, so it is switched on again before In
        // brings it from there to 0.
        prepare.Active = true;
        prepare.Restart("In");
    }

    void GoHigher()
    {
        // state also holds the lost and finished panels, so won is switched off by itself too;
        // otherwise it would still be on when state next appears.
        state.Active = won.Active = false;
        game.StartNextLevel();
        Prepare();
    }

    /// <summary>Whoever hesitates is led: a hand turns the piece, takes it to where it lies best, and brings it down.</summary>
    SceneObject Help() => new("Help")
    {
        new PressHere(patience: 0.8f, first: 0.6f, rests: Led.Rests)
        {
            { buttons[2], () => Leads((_, turns, _) => turns > 0) },
            { buttons[0], () => Leads((x, _, column) => x > column) }, { buttons[1], () => Leads((x, _, column) => x < column) },
            { buttons[3], () => Leads((_, _, _) => true) },
        },
    };

    /// <summary>
    /// False unless a game is on and there is a piece that can still go down; only then is the
    /// advice worked out. A piece at 3 that needs no turn and belongs in column 5 fits right and
    /// down, but neither turn nor left. Down accepts any advice, which is why Help lists it last.
    /// </summary>
    bool Leads(Func<float, int, int, bool> helps) =>
        game.IsPlaying && Scenes.Find<TB_Group>() is { canCallGoDown: true } piece && Advice.Best(piece) is var (turns, column) && helps(piece.Object.X, turns, column);

    static Vector2 PlaceOf(int button) => new((button - 1.5f) * 174, ButtonRow);

    static RoundButton Control(Icon icon, SKColor colour, Key key) => new(icon, colour, () => { }, radius: 76) { Key = key, Sound = null };

    /// <summary>"LINES: 03 /05", and the same as windows that light up, for who can't read numbers.</summary>
    GappedText Counter(Label rows, out SceneObject counter)
    {
        Label before = new("", Plate.Style with { Width = 170, Align = SkiaSharp.SKTextAlign.Right }),
            after = new("", Plate.Style with { Width = 90, Align = SkiaSharp.SKTextAlign.Left });
        // The text is split in two so that rows, a label of its own, can stand in the gap and
        // change alone.
        var text = new GappedText(before, after);
        counter = new Prop(Pictures.CounterPlate, at: Place.Top(62, x: 10), name: "Rows")
        {
            text,
            new SceneObject("Word", at: (-80, 18)) { before },
            new SceneObject("Full", at: (34, 18)) { rows },
            new SceneObject("Wanted", at: (104, 18)) { after },
            new SceneObject("Windows", at: (0, -20)) { new LitWindows(game) },
        };
        return text;
    }

    /// <summary>As many windows as the level asks for; each full row lights one.</summary>
    sealed class LitWindows(TB_GameManager game) : Component
    {
        /// <summary>
        /// Distinct is needed because ToDictionary throws on a repeated key, as when two levels ask
        /// for equally many rows.
        /// </summary>
        static readonly IReadOnlyDictionary<int, (Picture Dark, Picture Lit)> pictures =
            Levels.All.Select(it => it.Rows).Distinct().ToDictionary(rows => rows, rows => (Pictures.Wanted(rows, lit: false), Pictures.Wanted(rows, lit: true)));

        readonly Image dark = new(), lit = new() { From = FillFrom.Left, Fill = 0 };

        protected override void OnCreated()
        {
            Object.Add([new SceneObject("Dark") { dark }, new SceneObject("Lit") { lit }]);
            // Gives both images their picture at once. By now game.linhasCountToGet must be a row
            // count from Levels.All, or the lookup throws.
            OnFrame();
        }

        protected override void OnFrame()
        {
            (dark.Picture, lit.Picture) = pictures[game.linhasCountToGet];
            // The cast makes 3 of 5 come to 0.6, where whole numbers would give 0. Min holds the
            // goal at 1 when more rows are filled than were asked for.
            lit.Fill = Smooth.Approach(lit.Fill, Math.Min(1, game.linhasCount / (float)game.linhasCountToGet), perSecond: 4);
        }
    }
}
