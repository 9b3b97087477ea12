namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Part two: behind which door is the colour that is asked for? Before the first maze Kiro shows the way once.</summary>
sealed class MazeScene
{
    /// <summary>After a wrong door: first one looks where Kiro is, then his cloth tells.</summary>
    const float TellsAfter = 2.5f;

    readonly CVV2_Questions question;
    readonly SteerCross cross = new();
    readonly Maze maze;
    readonly EndPanel right;
    readonly CVV2_UIController ui;
    readonly SceneObject hud;
    readonly SceneObject[] lesson;

    MazeScene(CVV2_Questions question, int level)
    {
        CVV2_GameManager manager = CVV2_GameManager.instance;
        bool isNew = !manager.tutorialDone;
        this.question = question;
        right = Panels.RightDoor(CVV2_Questions.Read().ElementAtOrDefault(level + 1), question.answer2, () => ui!.CloseVictoryPart2());
        lesson = isNew ? MazeLesson.Build(() => ui!.CloseTutorial()) : [];
        hud = new Canvas("Walking") { Active = !isNew };
        maze = new Maze(level, question, () => ui!.IsPlaying ? cross.Way : default, door => hud.Find<CVV2_LabirinthQuestionsController>()!.Enter(door)) { Active = !isNew };
        ui = new() { gameplayGO = [maze, hud], tutorialGO = lesson };
        hud.Add(Hud());
        if (manager.HasErredHere) hud.Later(TellsAfter, maze.Tell);
    }

    public static void Build(Scene scene, CVV2_Questions question, int level)
    {
        Camera.HalfHeight = 3.75f;
        Camera.Position = new Vector2(6.5f, 4);
        scene.Add(new MazeScene(question, level).All());
    }

    /// <summary>Words on a strip along the lower edge, right of the arrows, and a voice that says them.</summary>
    public static SceneObject Told(string text, float width)
    {
        var voice = new SpokenText(text) { Delay = 0.5f };
        return new("Told")
        {
            voice,
            new SceneObject("Say again", at: Place.TopLeft(160, 58)) { voice.Button(44) },
            new SceneObject("Asked", at: Place.BottomLeft(376 + width / 2, 36))
            {
                new Prop(Pen.Draw(pen => Wood.Box(pen, width, 60, 28, Milk, 6, gleam: false))),
                new SceneObject("Words") { new Label(text, Ui.Reading(width - 60, 34)) },
            },
        };
    }

    SceneObject[] All() => [maze, hud, .. lesson, new Canvas("Panels", order: 1100) { ui, right, ui.MakePausePanel() }];

    SceneObject[] Hud() =>
    [
        new("Answers")
        {
            new CVV2_LabirinthQuestionsController(question, ui, maze) { victoryPart2GO = right, DefeatPart2 = door => Panels.WrongDoor(question, door, ui.CloseDefeat, ui.QuitGame) },
        },
        TopRow.Pause(() => ui.PauseGame()),
        Told(Texts.Get(question.questionPart2), width: 880),
        new("Cross", at: SteerCross.Corner) { cross },
    ];
}
