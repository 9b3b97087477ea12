namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Part two: behind which door is the colour that Kiro's cloth asks for? In the first maze its colours run together at once, and later for who hesitates or has erred.</summary>
static class MazeScene
{
    const float TellsAfter = 30;

    static readonly Picture strip = Pen.Draw(pen => Wood.Box(pen, 880, 60, 28, Milk, 6, gleam: false));

    public static void Build(Scene scene, CVV2_Questions question, int level)
    {
        CVV2_GameManager manager = CVV2_GameManager.instance;
        Camera.HalfHeight = 3.75f;
        Camera.Position = new Vector2(6.5f, 4);
        CVV2_UIController ui = null!;
        CVV2_LabirinthQuestionsController answers = null!;
        var cross = new SteerCross();
        var maze = new Maze(level, question, () => ui.IsPlaying ? cross.Way : default, door => answers.Enter(door));
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        var voice = new SpokenText(Texts.Get(question.questionPart2)) { Delay = 0.5f };
        EndPanel right = Panels.RightDoor(CVV2_Questions.Read().ElementAtOrDefault(level + 1), question.answer2, () => ui.CloseVictoryPart2());
        var hud = new Canvas("Walking")
        {
            voice, TopRow.Pause(() => ui.PauseGame()), new SceneObject("Say again", at: Place.TopLeft(160, 58)) { voice.Button(44) },
            new SceneObject("Asked", at: Place.BottomRight(464, 36)) { new Prop(strip), new SceneObject("Words") { new Label(Texts.Get(question.questionPart2), Ui.Reading(820, 34)) } },
            steering, Arrows.HowTo(steering, () => level == 0 && ui.IsPlaying ? maze.Helps : default),
        };
        ui = new CVV2_UIController { gameplayGO = [maze, hud], tutorialGO = [] };
        answers = new CVV2_LabirinthQuestionsController(question, ui, maze) { victoryPart2GO = right, DefeatPart2 = door => Panels.WrongDoor(question, door, ui.CloseDefeat, ui.QuitGame) };
        hud.Add(answers);
        hud.Later(level == 0 || manager.HasErred ? 2.5f : TellsAfter, maze.Tell);
        scene.Add(maze, hud, new Canvas("Panels", order: 1100) { ui, right, ui.MakePausePanel() });
    }
}
