namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Part two: behind which door is the colour that is asked for? Before the first maze Kiro shows the way once.</summary>
sealed class MazeScene
{
    /// <summary>After a wrong door: first one looks where Kiro is, then the missing door is shown.</summary>
    const float TellsAfter = 2.5f;

    readonly SteerCross cross = new();
    readonly AskedSign sign;
    readonly Maze maze;
    readonly SceneObject hud;
    readonly EndPanel right;
    readonly CVV2_UIController ui;
    readonly CVV2_LabirinthQuestionsController answers;

    MazeScene(CVV2_Questions question, int level)
    {
        CVV2_GameManager manager = CVV2_GameManager.instance;
        bool isNew = !manager.tutorialDone;
        sign = new AskedSign(question, Texts.Get(question.questionPart2), width: 890);
        maze = new Maze(level, question, Way, Enter) { Active = !isNew };
        hud = new Canvas("Walking") { Active = !isNew };
        ui = new() { gameplayGO = [maze, hud], tutorialGO = isNew ? CVV2_Tutorial.MazePage(CloseLesson) : [] };
        right = Panels.RightDoor(CVV2_Questions.Read().ElementAtOrDefault(level + 1), question.answer2, ui.CloseVictoryPart2);
        answers = new(question, ui, maze)
        {
            victoryPart2GO = right, DefeatPart2 = door => Panels.WrongDoor(question, door, ui.CloseDefeat, ui.QuitGame),
        };
        hud.Add([new("Answers") { answers }, TopRow.Pause(ui.PauseGame), sign, new("Cross", at: SteerCross.Corner) { cross }]);
        if (manager.HasErredHere) hud.Later(TellsAfter, sign.Tell);
    }

    public static void Build(Scene scene, CVV2_Questions question, int level)
    {
        Camera.HalfHeight = 3.85f;
        Camera.Position = new Vector2(6.5f, 3.85f);
        scene.Add(new MazeScene(question, level).All());
    }

    SceneObject[] All() => [maze, hud, .. ui.tutorialGO, new Canvas("Panels", order: 1100) { ui, right, ui.MakePausePanel() }];

    Vector2 Way() => ui.IsPlaying ? cross.Way : default;

    void Enter(int door) => answers.Enter(door);

    void CloseLesson() => ui.CloseTutorial();
}
