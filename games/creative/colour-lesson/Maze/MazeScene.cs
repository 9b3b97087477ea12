namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Part two: behind which door is the colour that the card asks for?</summary>
static class MazeScene
{
    public static void Build(Scene scene, CVV2_Questions question, int level)
    {
        CVV2_GameManager manager = CVV2_GameManager.instance;
        bool isNew = !manager.tutorialDone;
        Camera.HalfHeight = 4.5f;
        Camera.Position = new Vector2(4.4f, 4.75f);
        CVV2_UIController ui = null!;
        SceneObject[] lesson = isNew ? MazeLesson.Build(() => ui.CloseTutorial()) : [];
        var cross = new SteerCross();
        EndPanel right = Panels.RightDoor(CVV2_Questions.Read().ElementAtOrDefault(level + 1), question.answer2, () => ui.CloseVictoryPart2());
        CVV2_LabirinthQuestionsController answers = null!;
        var maze = new Maze(level, question, question.finalColor, () => ui.IsPlaying ? cross.Way : default, door => answers.Enter(door));
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        var hud = new Canvas("Walking")
        {
            TopRow.Pause(() => ui.PauseGame()), new AskedCard(question.questionPart2), steering,
            Arrows.HowTo(steering, () => level == 0 && ui.IsPlaying && !maze.HasMoved ? maze.AnyWay : default),
        };
        ui = new CVV2_UIController { gameplayGO = [maze, hud], tutorialGO = lesson };
        answers = new CVV2_LabirinthQuestionsController(question, ui, maze) { victoryPart2GO = right, DefeatPart2 = door => Panels.WrongDoor(question, door, ui.CloseDefeat, ui.QuitGame) };
        hud.Add(answers);
        maze.Active = hud.Active = !isNew;
        maze.IsFarOff = isNew;
        scene.Add([maze, hud, .. lesson, new Canvas("Panels", order: 1100) { ui, right, ui.MakePausePanel() }]);
    }
}
