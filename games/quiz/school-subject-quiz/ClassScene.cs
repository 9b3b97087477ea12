namespace Kelmo.Games.Marnova;

/// <summary>The question stands on the board, the answers lie on the doctor's desk, and the story looks in at the window.</summary>
static class ClassScene
{
    const float DeskTop = -104;

    public static void Build(Scene scene)
    {
        StoryLook look = StoryLook.Now;
        Question[] questions = ThemeBook.Now.SchoolQuestionsFor(AppController.USER_AGE);
        GameManager game = null!;
        var marks = new ChalkMarks(questions.Length);
        var visitors = new Visitors(look.PeopleBeside(questions));
        var doctor = new ChalkyDoctor();
        var thing = new Image(Pictures.Subject(questions[0].About));
        var desk = new SceneObject("Subject", at: (520, DeskTop)) { thing };
        var board = new AskedOnBoard(() => { if (game.Round.IsOpen) game.Round.ReadAloud(); });
        var answer = new FlyingAnswer();
        var score = new ScorePopup(() => game.QuitAfterTime());
        var round = new QuizRound(questions, answersAt: (6, -232), (Texts.Get("right"), Texts.Get("wrong")), width: 1200, height: 232)
        {
            SignAside = (new Vector2(342, 272), 0.56f),               // in the window: the board tells the right answer meanwhile
            OnJudged = isRight =>
            {
                game.EndQuestion();
                answer.Fly(game.Round.Now.Right, from: game.Round.RightCard!.WorldPosition, to: board.Gap, isRight, landed: board.Fill);
                marks.Add(isRight);
                score.Note(game.Round.Now.About, isRight);
                visitors.React(isRight);
                doctor.React(isRight);
            },
            OnDone = () => game.NextStage(),
        };
        doctor.View.TalksWhile = () => round.IsReading;
        game = new GameManager
        {
            Round = round, CategoryCard = new CategoryBehaviour(), Score = score,
            hardMode = AppController.USER_AGE == 4,
            ConfigurePanel = question =>
            {
                answer.Clear();
                board.Show(question);
                thing.Picture = Pictures.Subject(question.About);
                desk.PunchScale(new Vector2(0.15f), 0.4f);
                visitors.Next();
            },
        };
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Pictures.Music(look)), new RemembersMute() },
            new Prop(Pictures.Room(look)),
            new SunPatch(), visitors, board, marks, doctor,
            new Prop(Pictures.Desk), new Prop(Pictures.TickInWood, at: (576, -232)), desk,
            new Canvas
            {
                TopRow.Pause(MV_Menu.Class),
                new SceneObject("Say again", at: (104, 290)) { new RoundButton(Icon.Sound, Plum, round.ReadAloud, radius: 44) { Sound = null } },
                round, answer, game.CategoryCard, game.Score,
                new SceneObject("Manager") { game, game.Clock() },
            });
    }
}
