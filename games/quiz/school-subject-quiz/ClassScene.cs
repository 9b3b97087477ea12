namespace Kelmo.Games.Marnova;

/// <summary>
/// Outside the window, which is as large as the doctor's glasses are round, stands what the question speaks of, and beside it a
/// place for the answer. The answers lie on the doctor's desk.
/// </summary>
static class ClassScene
{
    const float DeskTop = -104;

    public static void Build(Scene scene)
    {
        StoryLook look = StoryLook.Now;
        Question[] questions = ThemeBook.Now.SchoolQuestionsFor(AppController.USER_AGE);
        GameManager game = null!;
        var pair = new AskedPair(at: (15, 76), size: 250);
        var visitors = new Visitors(look.PeopleBeside(questions));
        var doctor = new ChalkyDoctor();
        var thing = new Image(Pictures.Subject(questions[0].About));
        var desk = new SceneObject("Subject", at: (526, DeskTop)) { thing };
        var words = new Label("", new TextStyle(38, Cocoa, Weight.SemiBold) { Width = 740, Lines = 1 });
        var score = new ScorePopup(() => game.QuitAfterTime());
        var round = new QuizRound(questions, answersAt: (6, -232), (Texts.Get("right"), Texts.Get("wrong")), width: 1200, height: 232)
        {
            Pair = pair,
            SignAside = (new Vector2(-75, -166), 0.6f),               // over the cards: the window tells the right answer meanwhile
            OnJudged = isRight =>
            {
                game.EndQuestion();
                score.Note(game.Round.Now.About, isRight);
                if (isRight) visitors.Cheer();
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
                words.Text = question.Ask.Now;
                thing.Picture = Pictures.Subject(question.About);
                desk.PunchScale(new Vector2(0.15f), 0.4f);
                visitors.Come(besides: pair.HasTopic);
            },
        };
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Pictures.Music(look)), new RemembersMute() },
            new Prop(Pictures.Room(look)),
            visitors, doctor, pair,
            new Prop(Pictures.Desk), new Prop(Pictures.TickInWood, at: (576, -232)), desk,
            new Canvas
            {
                TopRow.Pause(MV_Menu.Class),
                new SceneObject("Question", at: (15, 312)) { new Prop(Pictures.Sign), new SceneObject("Words") { words } },
                new SceneObject("Say again", at: (-446, 312)) { new RoundButton(Icon.Sound, Plum, round.ReadAloud, radius: 44) { Sound = null } },
                round, game.CategoryCard, game.Score,
                new SceneObject("Manager") { game, game.Clock() },
            });
    }
}
