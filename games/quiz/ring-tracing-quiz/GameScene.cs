namespace Kelmo.Games.SonhosDeJose2;

/// <summary>A roof terrace over the Nile, seen past Joseph, who points up to the stars.</summary>
static class GameScene
{
    /// <summary>The middle of the rings.</summary>
    static readonly Vector2 sky = new(60, 16);

    /// <summary>Where the finished pictures stand, clear of the stars and the buttons.</summary>
    static readonly Vector2[] places = [new(582, 58), new(-576, 52), new(462, 58), new(-448, 52), new(582, -66), new(462, -66)];

    public static void Build(Scene scene)
    {
        List<StarQuestion> questions = [.. StarQuestion.Read()];
        Label timer = new("", Plate.Style), question = new("", new TextStyle(33, Milk, Weight.SemiBold) { Width = 740, Lines = 2 }), answer = new("", new TextStyle(64, Cocoa, Weight.Bold) { Width = 400, Lines = 1 });
        SceneObject spawner = new("Figures", at: (sky.X, sky.Y)), panels = new("Panels", order: 2);
        HeartRow hearts = TopRow.Hearts(3);
        var voice = new SpokenText();
        Dictionary<StarQuestion, StarPicture> figures = questions.Index().ToDictionary(it => it.Item, it => new StarPicture(it.Item.Figure, places[it.Index]));

        SJ2_UIController ui = null!;
        SceneObject tutorial = Tutorial.Build(() => ui.CloseTutorial2());
        var correct = new SceneObject("Answer", at: Place.Bottom(84, 60), active: false)
        {
            new Prop(Pictures.Sign), new PopIn(),
            new SceneObject("Word", at: (-40, 0)) { answer },
            new SceneObject("On", at: (250, 0)) { new PopIn(StarPicture.Seconds - 0.8f), new WayOn(() => ui.GoNextQuestion(), at: default, radius: 60) },
        };
        ui = new SJ2_UIController
        {
            questions = questions, figures = figures, spawner = spawner, tutorial = tutorial, correctAnswer = correct, panels = panels,
            lifeDisplay = hearts, timer = timer, question = question, answer = answer, voice = voice,
            rigthAnswerSound = Sounds.Effect("star"), gameoverSound = Sounds.Effect("time-up"), skipQuestionSound = Sounds.Effect("whoosh"), popupSound = Sounds.Effect("pop"),
        };
        panels.Add(ui.MakePausePanel());
        scene.Add(
            new Prop(Pictures.Nile),
            spawner,
            new SceneObject("Drawn", at: (sky.X, sky.Y)) { figures.Values },
            new Person(Pictures.PointingUp, at: (-500, -378), scale: 1.35f, facesLeft: false),
            new Prop(Pictures.Jar, at: (566, -386), scale: 1.9f),
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(Rings(), () => ui.Waits, first: 9, together: true) },
            new Canvas
            {
                ui, voice,
                new SceneObject("Question", at: Place.Top(56, 65)) { question },
                new SceneObject("Say again", at: Place.Left(66, 190)) { voice.Button(44) },
                new SceneObject("Skip", at: Place.Right(66, 190)) { new RoundButton(Icon.Skip, Lake, ui.SkipQuestion, 44) { Sound = null } },
                TopRow.Pause(ui.PauseGame), hearts, TopRow.Clock(timer),
                correct, tutorial, panels,
            });

        // Those of the question that is shown then.
        IEnumerable<SceneObject> Rings()
        {
            foreach (SceneObject ring in spawner.Children.OfType<SJ2_LevelController>().SelectMany(figure => figure.Rings)) yield return ring;
        }
    }
}
