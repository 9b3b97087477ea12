namespace Kelmo.Games.EliasEliseu1;

/// <summary>Shapes circle over the road of stones; the two wait at its beginning.</summary>
static class LevelScene
{
    const int Levels = 3;
    const float First = -225, Last = 500, Road = Bank.Ground - 62;

    public static void Build(Scene scene, int number)
    {
        Level level = Level.Read(number);
        Form[] forms = [.. level.Forms.Select(Form.Of)];
        string next = number < Levels ? $"EE1_PreLevel{number + 1}" : "EE1_Victory", here = $"EE1_Level{number}";
        EE1_GameManager game = null!;
        SceneObject[] nodes = [.. forms.Select((_, i) => Node(X(i)))];
        var (elijah, elijahWalks) = Walker(Bank.Elijah, Brick, 0);
        var (elisha, elishaWalks) = Walker(Cast.Elisha, Sun, -138);
        var walk = new EE1_CharacterMovement { characterAnimator = elijahWalks, characterAnimator2 = elishaWalks, whereToGo = nodes, onArrived = () => game.YouWin() };
        var time = new Label("", Plate.Style);
        game = new EE1_GameManager
        {
            numberOfForms = forms.Length,
            initialTimer = level.Seconds,
            characterMovement = walk,
            timerText = time,
            youWinPanel = new SceneObject("Won", at: (0, 150), active: false) { new PopIn(), new Prop(Ui.Seal(Icon.Check, Olive, radius: 84)) },
            youLosePanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.time"), again: () => Scenes.Load(here), leave: () => Scenes.Load("EE1_Menu"), why: Lost(forms[^1])),
            nextLevelFade = new SceneObject("Next level", active: false) { new WhenShown(() => ScreenFade.Through(() => Scenes.Load(next), colour: Mix(Sun, Milk, 0.6f))) },
        };
        SceneObject[] outlines = [.. forms.Select((form, i) => Outline(game, form, X(i)))];
        int[] places = [.. Enumerable.Range(0, forms.Length)];
        places.Shuffle();
        SceneObject[] shapes = [.. forms.Select((form, i) => Piece(game, form, outlines, places[i] / (float)forms.Length))];
        scene.Add(
        [
            new SceneObject("Music") { new BackgroundMusic(Bank.Music) },
            .. Bank.Land(),
            Bank.Whirlwind(at: (130, -190)),
            Bank.Leaves(),
            .. forms.Select((_, i) => new Prop(Pictures.Stone, at: (X(i), Road))),
            .. outlines,
            .. nodes,
            new SceneObject("Walkers", at: (-400, Bank.Ground)) { walk, elijah, elisha },
            .. shapes,
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(shapes, outlines, () => game.IsPlaying) },
            new Canvas { new SceneObject("Game") { game }, TopRow.Pause(here), TopRow.Clock(time), game.youWinPanel, game.youLosePanel, game.nextLevelFade },
        ]);

        float X(int i) => float.Lerp(First, Last, i / (forms.Length - 1f));
    }

    /// <summary>A place on the way, over the shape's upper edge; its stone lights up.</summary>
    static SceneObject Node(float x)
    {
        var light = new Prop(Pictures.Light, at: (0, Road - Bank.Ground)) { Alpha = 0 };
        return new SceneObject("Node", at: (x, Bank.Ground)) { light, new TweenPlayer("Light", 0.5f, (_, t) => light.Alpha = t) };
    }

    static (SceneObject, Animator) Walker(Figure who, SKColor cloak, float x)
    {
        var view = new FigureView(who) { Also = [Gesture.Walk] };
        var animator = new Animator { { "Stand", _ => true, Does(Gesture.Idle) }, { "Walk", a => a.GetFloat("speed") > 0, Does(Gesture.Walk) } };
        SceneObject prophet = Bank.Prophet(view, cloak, at: (x, 0), scale: 1.5f);
        prophet.Add(animator);
        return (prophet, animator);

        Motion Does(Gesture gesture) => new Motion(1, (_, _) => view.Do(gesture)).Again();
    }

    static SceneObject Outline(EE1_GameManager game, Form form, float x)
    {
        var look = new Image(form.Outline);
        return new SceneObject("Outline", at: (x, Road)) { look, new EE1_Droper(game, look, form.Name) };
    }

    static SceneObject Piece(EE1_GameManager game, Form form, SceneObject[] outlines, float share)
    {
        var piece = new DragPiece { targets = outlines, missed = LetGo.Stays, refused = LetGo.Stays, runs = () => game.IsPlaying };
        var shape = new SceneObject(form.Name) { new Image(form.Picture) { Touchable = true }, piece, new EE1_FormManager(piece, share) };
        piece.onMissed = () => shape.ToFront();                       // those that still circle pass behind it
        return shape;
    }

    /// <summary>The wind has Elisha by the feet; he holds on to the last shape.</summary>
    static Why Lost(Form form)
    {
        var elisha = new Person(Cast.Elisha with { Mood = Mood.Surprised }, at: (158, 14), scale: 0.95f, Gesture.Hang, facesLeft: true) { Angle = 75 };
        return new Why(Why.Time, new Prop(form.Picture, at: (0, -16), scale: 0.8f), elisha);
    }
}
