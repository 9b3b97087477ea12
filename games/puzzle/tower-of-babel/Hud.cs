namespace Kelmo.Games.TorreDeBabel1;

/// <summary>Everything around the board: the buttons, the people who build, the story, and the panels between the levels.</summary>
static class Hud
{
    const float ButtonRow = -528;

    public static Canvas Build(SceneObject[] thoughts, Effects effects)
    {
        var ways = new TB_SceneManager();
        RoundButton left = Control(Icon.Left, Denim, Key.Left), right = Control(Icon.Right, Denim, Key.Right),
            turn = Control(Icon.Replay, Apricot, Key.Up), down = Control(Icon.Down, Olive, Key.Down);
        var falls = new HoldSignal(down);
        var hand = new SceneObject("Hand", active: false) { new PointingHand([.. Enumerable.Range(0, 4).Select(PlaceOf)]), new ShowsButtons(left, right, turn, down) };

        TB_GameManager game = null!;
        Label level = new("", Ui.Title(64)), rows = new("", Plate.Style);
        SceneObject prepare = PreparePanel(level, go: () =>
        {
            game.InitGame();
            hand.Active = game.currentLevel == 1;
        });
        void Prepare()
        {
            prepare.Active = true;
            prepare.Restart("In");
        }

        var state = new SceneObject("State", active: false);
        EndPanel won = null!;
        won = new EndPanel(Texts.Get("won"), Texts.Get("higher"), leave: ways.GoToMenu, next: () =>
        {
            state.Active = won.Active = false;
            game.StartNextLevel();
            Prepare();
        });
        var lost = new EndPanel(Texts.Get("almost"), Texts.Get("lost"), again: ways.GoToGameplay, leave: ways.GoToMenu);
        var finished = new EndPanel(Texts.Get("won"), Texts.Get("finished"), leave: ways.GoToMenu, next: ways.GoToEndScene) { Name = "Finished" };
        foreach (EndPanel panel in new[] { won, finished })
        {
            SceneObject party = Party();
            panel.Add(party);
            party.Index = 0;                                          // behind the words and buttons
        }
        SceneObject crowd = Crowd();
        state.Add([won, lost, finished, crowd]);

        FigureView maker = new(Cast.BrickMaker), master = new(Cast.MasterBuilder) { FacesLeft = true };
        var background = new SceneObject("Story", active: false)
        {
            new Curtain(Clear(Cocoa, 0.45f)),
            new SceneObject("Brick maker", at: (-165, -290), scale: 1.7f) { new PopIn(), maker },
            new SceneObject("Master builder", at: (165, -290), scale: 1.7f) { new PopIn(delay: 0.2f), master },
        };
        List<SceneObject> balloons = StoryBalloons.Of(Texts.Story("story"), at: (0, 210), buttonsBelow: 610, speakers: [maker, master], atEnd: () =>
        {
            background.Active = false;
            Prepare();
        });
        GappedText target = Counter(rows, out SceneObject counter);
        game = new TB_GameManager { buttonLeft = left, buttonRight = right, buttonRotate = turn, buttonDown = falls };
        return new Canvas("Hud")
        {
            new SceneObject("Manager")
            {
                new TB_UIManager
                {
                    stateCanvas = state, statePanel = crowd, winNivelPanel = won, loseNivelPanel = lost, finishGamePanel = finished, preparePanel = prepare,
                    storyBackground = background, talkBalloons = balloons, preparePaneltext = level, linhaCountText = rows, thislevelLinhasCountTXT = target,
                },
                game,
                ways,
                new SceneOrientation { screenOrientation = ScreenOrientation.Portrait },
            },
            Builder(Cast.BrickMaker, -288, effects, left: false),
            new Prop(Pictures.Thought, at: (-286, 60)) { thoughts },
            TowerBeside(288),
            counter,
            new SceneObject("Left", at: PlaceOf(0)) { left },
            new SceneObject("Right", at: PlaceOf(1)) { right },
            new SceneObject("Turn", at: PlaceOf(2)) { turn },
            new SceneObject("Down", at: PlaceOf(3)) { down, falls },
            hand,
            background,
            balloons,
            prepare,
            TopRow.Pause("TorreDeBabel_Gameplay", "TorreDeBabelMain"),
            state,
        };
    }

    static Vector2 PlaceOf(int button) => new((button - 1.5f) * 174, ButtonRow);

    static RoundButton Control(Icon icon, SKColor colour, Key key) => new(icon, colour, () => { }, radius: 76) { Key = key, Sound = null };

    /// <summary>"LINES: 03 /05"</summary>
    static GappedText Counter(Label rows, out SceneObject counter)
    {
        Label before = new("", Plate.Style with { Width = 170, Align = SkiaSharp.SKTextAlign.Right }), after = new("", Plate.Style with { Width = 90, Align = SkiaSharp.SKTextAlign.Left });
        var text = new GappedText(before, after);
        counter = new Prop(Pictures.CounterPlate, at: Place.Top(62, x: 20), name: "Rows")
        {
            text,
            new SceneObject("Word", at: (-80, 0)) { before },
            new SceneObject("Full", at: (34, 0)) { rows },
            new SceneObject("Wanted", at: (104, 0)) { after },
        };
        return text;
    }

    static SceneObject Builder(Figure figure, float x, Effects effects, bool left)
    {
        var person = new FigureView(figure) { FacesLeft = left, Also = [Gesture.Cheer] };
        effects.People.Add(person);
        return new SceneObject("Builder", at: (x, -405), scale: 0.78f) { person };
    }

    static SceneObject TowerBeside(float x)
    {
        Image plan = new(), built = new();
        return new SceneObject("Growing tower", at: (x, -405)) { plan, new SceneObject("Built") { built }, new GrowingTower(plan, built) };
    }

    /// <summary>The number of the level, and a picture of what is to be done: bricks fall into a gap.</summary>
    static SceneObject PreparePanel(Label level, Action go)
    {
        const float Away = 1300;
        string task = Texts.Get("fill");
        return new SceneObject("Prepare", active: false)
        {
            new TweenPlayer("In", 0.5f, (it, t) => it.Y = Away * (1 - t), Ease.OutBack),
            new TweenPlayer("Out", 0.35f, (it, t) => it.Y = Away * t, Ease.InQuad) { OnComplete = () => Scenes.Find("Prepare")!.Active = false },
            new SpokenText(task),
            new Panel(580, 700),
            new SceneObject("Level", at: (0, 268)) { level },
            new Prop(Pictures.Gap, at: (0, 52)),
            new SceneObject("Falls into the gap", at: (0, 192)) { new Image(Pictures.Stones[0]), new FallsAgain() },
            new SceneObject("Task", at: (0, -100)) { new Label(task, Ui.Reading(500, 32)) },
            new SceneObject("Go", at: (0, -238)) { new Beckon(), new RoundButton(Icon.Play, Olive, go, radius: 78) { Key = Key.Enter, Once = true } },
        };
    }

    /// <summary>All cheer at the end of a level. They come up from below.</summary>
    static SceneObject Crowd() => new("Crowd", at: (0, -900))
    {
        new TweenPlayer("In", 0.6f, (it, t) => it.Y = float.Lerp(-900, -480, t), Ease.OutBack),
        Guest(Cast.RopePuller, -230), Guest(Cast.MasterBuilder, 0), Guest(Cast.BrickCarrier, 230),
    };

    static SceneObject Party() => new("Party") { new PaperRain(), new PlayWhenShown(Sounds.Effect("cheer")) };

    static SceneObject Guest(Figure figure, float x) => new("Guest", at: (x, 0), scale: 1.1f) { new FigureView(figure with { InRight = null }, Gesture.Cheer) };
}

/// <summary>Drops, rests a moment, and drops again.</summary>
sealed class FallsAgain : Component
{
    protected override void OnEnabled() => Run(Fall());

    IEnumerator<Wait> Fall()
    {
        float top = Object.Y;
        while (true)
        {
            yield return Object.SlideTo(new Vector2(0, 52), 0.7f, Ease.OutBounce);
            yield return Wait.Seconds(0.9f);
            Object.Y = top;
            yield return Wait.Seconds(0.2f);
        }
    }
}
