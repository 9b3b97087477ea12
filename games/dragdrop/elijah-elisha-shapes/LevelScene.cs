namespace Kelmo.Games.EliasEliseu1;

/// <summary>The stones of the road have sunk; the two wait on the bank, and beyond the river the horse of fire.</summary>
static class LevelScene
{
    const int Levels = 3;

    static readonly Template stars = Bursts.Stars();

    /// <summary>From bank to bank.</summary>
    const float Left = -300, Right = 396;

    /// <summary>So far a filled stone rises out of the water.</summary>
    const float Step = 62;

    public static void Build(Scene scene, int number)
    {
        Level level = Level.Read(number);
        Form[] forms = [.. level.Forms.Select(Form.Of)];
        string next = number < Levels ? $"EE1_PreLevel{number + 1}" : "EE1_Victory", here = $"EE1_Level{number}";
        EE1_GameManager game = null!;
        float width = (Right - Left) / forms.Length;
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
            youWinPanel = new SceneObject("Won", at: (-190, 150), active: false) { new PopIn(), new Prop(Ui.Seal(Icon.Check, Olive, radius: 84)) },
            youLosePanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.time"), again: () => Scenes.Load(here), leave: () => Scenes.Load("EE1_Menu"), why: Lost(forms[^1])),
            nextLevelFade = new SceneObject("Next level", active: false) { new WhenShown(() => ScreenFade.Through(() => Scenes.Load(next), colour: Mix(Sun, Milk, 0.6f))) },
        };
        SceneObject[] outlines = [.. forms.Select((form, i) => Outline(game, form, X(i), width))];
        int[] places = [.. Enumerable.Range(0, forms.Length)];
        places.Shuffle();
        SceneObject[] shapes = [.. forms.Select((form, i) => Piece(game, form, outlines, (places[i] + 0.5f) / forms.Length, SizeOf(width)))];
        scene.Add(
        [
            new SceneObject("Music") { new BackgroundMusic(Bank.Music) },
            .. Bank.Land(),
            new SceneObject("Road") { outlines, new Prop(Pictures.Water, at: (0, Bank.Ground - Step + 14), order: 1) },
            new Prop(Pictures.LeftBank, at: (0, Bank.Ground)), new Prop(Pictures.RightBank, at: (0, Bank.Ground)),
            Bank.Team(at: (545, Bank.Ground), scale: 0.72f),
            .. nodes,
            new SceneObject("Walkers", at: (-385, Bank.Ground)) { walk, elijah, elisha },
            .. shapes,
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(shapes, outlines, () => game.IsPlaying) },
            new Canvas { new SceneObject("Game") { game }, TopRow.Pause(here), TopRow.Clock(time), game.youWinPanel, game.youLosePanel, game.nextLevelFade },
        ]);

        float X(int i) => Left + (i + 0.5f) * width;
    }

    /// <summary>A place on the way; it sparkles when they reach it.</summary>
    static SceneObject Node(float x) => new("Node", at: (x, Bank.Ground)) { new TweenPlayer("Light", 0.1f, (it, t) => { if (t >= 1) stars.Copy(at: it.WorldPosition); }) };

    /// <summary>Shapes are as large as their stones allow.</summary>
    static float SizeOf(float width) => width * 0.74f / Form.Size;

    static (SceneObject, Animator) Walker(Figure who, SKColor cloak, float x)
    {
        var view = new FigureView(who) { Also = [Gesture.Walk] };
        var animator = new Animator { { "Stand", _ => true, Does(Gesture.Idle) }, { "Walk", a => a.GetFloat("speed") > 0, Does(Gesture.Walk) } };
        SceneObject prophet = Bank.Prophet(view, cloak, at: (x, 0), scale: 1.5f);
        prophet.Add(animator);
        return (prophet, animator);

        Motion Does(Gesture gesture) => new Motion(1, (_, _) => view.Do(gesture)).Again();
    }

    /// <summary>Filled, its stone comes up and turns golden.</summary>
    static SceneObject Outline(EE1_GameManager game, Form form, float x, float width)
    {
        float high = MathF.Min(Pictures.StoneHeight, width * 1.1f);
        var look = new Image(form.Outline);
        SceneObject golden = new Prop(Pictures.Stone(width, isRaised: true)) { Alpha = 0 }, stone = null!;
        return stone = new SceneObject("Outline", at: (x, Bank.Ground - Step - high / 2))
        {
            new EE1_Droper(game, look, Rise, form.Name),
            new Prop(Pictures.Stone(width, isRaised: false)), golden, new SceneObject("Hollow", scale: SizeOf(width)) { look },
        };

        void Rise()
        {
            stone.Order = 2;                                          // out of the water
            golden.FadeTo(1, 0.5f);
            stone.MoveTo(stone.Position + new Vector2(0, Step), 0.6f, Ease.OutBack);
        }
    }

    static SceneObject Piece(EE1_GameManager game, Form form, SceneObject[] outlines, float share, float size)
    {
        var piece = new DragPiece { targets = outlines, missed = LetGo.Stays, refused = LetGo.Stays, runs = () => game.IsPlaying };
        var shape = new SceneObject(form.Name, scale: size) { new Image(form.Picture) { Touchable = true }, piece, new EE1_FormManager(piece, share) };
        piece.onMissed = () => shape.ToFront();
        return shape;
    }

    /// <summary>The wind has Elisha by the feet; he holds on to the last shape.</summary>
    static Why Lost(Form form)
    {
        var elisha = new Person(Cast.Elisha with { Mood = Mood.Surprised }, at: (158, 14), scale: 0.95f, Gesture.Hang, facesLeft: true) { Angle = 75 };
        return new Why(Why.Time, new Prop(form.Picture, at: (0, -16), scale: 0.8f), elisha);
    }
}
