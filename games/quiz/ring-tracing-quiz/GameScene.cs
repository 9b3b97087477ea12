namespace Kelmo.Games.SonhosDeJose2;

/// <summary>A roof terrace over the Nile, with Joseph, who points up to the stars.</summary>
sealed class GameScene
{
    const float Size = 1.1f;

    /// <summary>The middle of the rings.</summary>
    static readonly Vector2 sky = new(160, 20);

    /// <summary>Where the finished pictures stand.</summary>
    static readonly Vector2[] places = [.. Enumerable.Range(0, 6).Select(i => new Vector2(594, 216 - i * 81))];

    readonly SJ2_UIController ui;

    GameScene()
    {
        List<StarQuestion> questions = [.. StarQuestion.Read()];
        Label answer = new("", new TextStyle(64, Cocoa, Weight.Bold) { Width = 400, Lines = 1 });
        ui = new()
        {
            questions = questions, figures = questions.Index().ToDictionary(it => it.Item, it => new StarPicture(it.Item.Figure, places[it.Index])),
            spawner = new("Figures", at: (sky.X, sky.Y), Size), tutorial = Explained(), correctAnswer = Answer(answer), panels = new("Panels", order: 2),
            lifeDisplay = TopRow.Hearts(3), timer = new("", Plate.Style), answer = answer, voice = new(),
            question = new("", new TextStyle(27, Cocoa, Weight.SemiBold) { Width = 300, Height = 100 }),
            rigthAnswerSound = Sounds.Effect("star"), gameoverSound = Sounds.Effect("time-up"),
            skipQuestionSound = Sounds.Effect("whoosh"), popupSound = Sounds.Effect("pop"),
        };
        ui.panels.Add(ui.MakePausePanel());
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new Prop(Pictures.Nile),
        ui.spawner, new SceneObject("Drawn", at: (sky.X, sky.Y), Size) { ui.figures.Values },
        new Person(Pictures.PointingUp, at: (-400, -340), scale: 1.5f, facesLeft: false),
        new SceneObject("Cat", at: (-570, -350), scale: 1.1f) { Animals.Cat.View() },
        new SceneObject("Help", order: 5)
        {
            IdleHelp.HowToChoose(Rings(), () => ui.Waits && !Led.HasLost, first: 9, together: true),
            new IdleHelp(ShowLine, first: 3) { Runs = () => ui.Waits && Led.HasLost },
        },
        new Canvas
        {
            ui, ui.voice,
            new Prop(Pictures.Paper, at: Place.TopLeft(280, 168)), new SceneObject("Question", at: Place.TopLeft(280, 168)) { ui.question },
            new SceneObject("Say again", at: Place.TopLeft(60, 168)) { ui.voice.Button(44) },
            new SceneObject("Skip", at: Place.BottomRight(66, 66)) { new RoundButton(Icon.Skip, Lake, ui.SkipQuestion, 44) { Sound = null } },
            TopRow.Pause(ui.PauseGame), ui.lifeDisplay, TopRow.Clock(ui.timer),
            ui.correctAnswer, ui.tutorial, ui.panels,
        },
    ];

    SceneObject Explained() => Tutorial.Build(() => ui.CloseTutorial2());

    SceneObject Answer(Label answer) => new("Answer", at: Place.Bottom(84, sky.X), active: false)
    {
        new Prop(Pictures.Sign), new PopIn(),
        new SceneObject("Word", at: (-40, 0)) { answer },
        new SceneObject("On", at: (250, 0)) { new PopIn(0.8f), new WayOn(() => ui.GoNextQuestion(), at: default, radius: 60) },
    };

    /// <summary>For who has lost: from the last ring that was right to the next one.</summary>
    PointingHand? ShowLine()
    {
        if (ui.spawner.Children is not [SJ2_LevelController figure]) return null;
        int from = Math.Max(0, figure.index - 1);
        return new(figure.Rings[from].WorldPosition, figure.Rings[from + 1].WorldPosition) { Drags = true };
    }

    /// <summary>Those of the question that is shown then.</summary>
    IEnumerable<SceneObject> Rings()
    {
        foreach (SceneObject ring in ui.spawner.Children.OfType<SJ2_LevelController>().SelectMany(figure => figure.Rings)) yield return ring;
    }
}
