namespace Kelmo.Games.SonhosDeJose2;

/// <summary>A roof terrace over the Nile, with Joseph, who points up to the stars.</summary>
static class GameScene
{
    const float Size = 1.1f;

    /// <summary>The middle of the rings.</summary>
    static readonly Vector2 sky = new(160, 20);

    /// <summary>Where the finished pictures stand.</summary>
    static readonly Vector2[] places = [.. Enumerable.Range(0, 6).Select(i => new Vector2(594, 216 - i * 88))];

    public static void Build(Scene scene)
    {
        List<StarQuestion> questions = [.. StarQuestion.Read()];
        Label timer = new("", Plate.Style), question = new("", new TextStyle(27, Cocoa, Weight.SemiBold) { Width = 300, Height = 100 }), answer = new("", new TextStyle(64, Cocoa, Weight.Bold) { Width = 400, Lines = 1 });
        SceneObject spawner = new("Figures", at: (sky.X, sky.Y), Size), panels = new("Panels", order: 2);
        HeartRow hearts = TopRow.Hearts(3);
        var voice = new SpokenText();
        Dictionary<StarQuestion, StarPicture> figures = questions.Index().ToDictionary(it => it.Item, it => new StarPicture(it.Item.Figure, places[it.Index]));

        SJ2_UIController ui = null!;
        var correct = new SceneObject("Answer", at: Place.Bottom(84, sky.X), active: false)
        {
            new Prop(Pictures.Sign), new PopIn(),
            new SceneObject("Word", at: (-40, 0)) { answer },
            new SceneObject("On", at: (250, 0)) { new PopIn(0.8f), new WayOn(() => ui.GoNextQuestion(), at: default, radius: 60) },
        };
        ui = new SJ2_UIController
        {
            questions = questions, figures = figures, spawner = spawner, correctAnswer = correct, panels = panels,
            lifeDisplay = hearts, timer = timer, question = question, answer = answer, voice = voice,
            rigthAnswerSound = Sounds.Effect("star"), gameoverSound = Sounds.Effect("time-up"), skipQuestionSound = Sounds.Effect("whoosh"), popupSound = Sounds.Effect("pop"),
        };
        panels.Add(ui.MakePausePanel());
        scene.Add(
            new Prop(Pictures.Nile),
            spawner,
            new SceneObject("Drawn", at: (sky.X, sky.Y), Size) { figures.Values },
            new Person(Pictures.PointingUp, at: (-400, -340), scale: 1.5f, facesLeft: false),
            new SceneObject("Cat", at: (-570, -350), scale: 1.1f) { Animals.Cat.View() },
            new SceneObject("First letters", order: 5) { new IdleHelp(() => new PointingHand(RingAt(-1), RingAt(0)) { Drags = true }, patience: 5) { Runs = () => ui.Waits && IsFirst() } },
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(Rings(), () => ui.Waits && !IsFirst(), first: 9, together: true) },
            new Canvas
            {
                ui, voice,
                new Prop(Pictures.Paper, at: Place.TopLeft(280, 168)), new SceneObject("Question", at: Place.TopLeft(280, 168)) { question },
                new SceneObject("Say again", at: Place.TopLeft(60, 168)) { voice.Button(44) },
                new SceneObject("Skip", at: Place.BottomRight(66, 66)) { new RoundButton(Icon.Skip, Lake, ui.SkipQuestion, 44) { Sound = null } },
                TopRow.Pause(ui.PauseGame), hearts, TopRow.Clock(timer),
                correct, panels,
            });

        bool IsFirst() => ui.questionsRigth == 0;                     // the hand writes with the child

        SJ2_LevelController Now() => (SJ2_LevelController)spawner.Children[^1];

        // The next one is 0. Before the first letter the hand goes from it to the second.
        Vector2 RingAt(int number) => Now().Rings[Math.Max(1, Now().index) + number].WorldPosition;

        // Those of the question that is shown then.
        IEnumerable<SceneObject> Rings()
        {
            foreach (SceneObject ring in spawner.Children.OfType<SJ2_LevelController>().SelectMany(figure => figure.Rings)) yield return ring;
        }
    }
}
