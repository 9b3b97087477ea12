/*
 * Puts the classroom together and passes events between the round, which asks and judges, and the
 * GameManager, which keeps time and order. For each question the manager calls Prepare; once it is
 * judged, the round calls React and later GoOn, which leads to the next question or the score. The
 * private constructor wires the parts, and All lays them out for Build.
 */
namespace Kelmo.Games.Marnova;

/// <summary>
/// Outside the window, which is as large as the doctor's glasses are round, stands what the question speaks of, and beside it a
/// place for the answer. The answers lie on the doctor's desk.
/// </summary>
sealed class ClassScene
{
    const float DeskTop = -104;

    readonly StoryLook look = StoryLook.Now;
    readonly AskedPair pair = new(at: (15, 76), size: 250);
    readonly ChalkyDoctor doctor = new();
    readonly Visitors visitors;
    readonly Label words = new("", new TextStyle(38, Cocoa, Weight.SemiBold) { Width = 740, Lines = 1 });
    readonly Image thing = new();
    readonly SceneObject subject;
    readonly ScorePopup score;
    readonly QuizRound round;
    readonly GameManager game;

    /// <summary>
    /// The order matters: the round needs the questions, and the manager needs the subject, score
    /// and round. Callbacks that use game or round may be handed out earlier, since they read the
    /// field only when called.
    /// </summary>
    ClassScene()
    {
        Question[] questions = ThemeBook.Now.SchoolQuestionsFor(AppController.USER_AGE);
        visitors = new(look.PeopleBeside(questions));
        subject = new("Subject", at: (526, DeskTop)) { thing };
        score = new(Leave);
        round = new(questions, answersAt: (6, -232), (Texts.Get("right"), Texts.Get("wrong")), width: 1200, height: 232)
        {
            Pair = pair,
            SignAside = (new Vector2(-75, -166), 0.6f),               // over the cards: the window tells the right answer meanwhile
            OnJudged = React, OnDone = GoOn,
        };
        doctor.View.TalksWhile = () => round.IsReading;
        // hardMode halves the manager's 70 seconds to 35.
        game = new() { Round = round, CategoryCard = new(subject), Score = score, hardMode = AppController.USER_AGE == 4, ConfigurePanel = Prepare };
    }

    public static void Build(Scene scene) => scene.Add(new ClassScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Music") { new BackgroundMusic(Pictures.Music(look)), new RemembersMute() },
        new Prop(Pictures.Room(look)),
        visitors, doctor, pair,
        new Prop(Pictures.Desk), new Prop(Pictures.TickInWood, at: (576, -232)), subject,
        new Canvas
        {
            TopRow.Pause(MV_Menu.Class),
            new SceneObject("Question", at: (15, 312)) { new Prop(Pictures.Sign), new SceneObject("Words") { words } },
            new SceneObject("Say again", at: (-446, 312)) { new RoundButton(Icon.Sound, Plum, round.ReadAloud, radius: 44) { Sound = null } },
            round, game.CategoryCard, score,
            new SceneObject("Manager") { game }, game.Clock(),
        },
    ];

    /// <summary>
    /// The manager calls this just after Round.Ask, so the round already holds the new question.
    /// </summary>
    void Prepare(Question question)
    {
        words.Text = question.Ask.Now;
        thing.Picture = Pictures.Subject(question.About);
        visitors.Come(besides: pair.HasTopic);
    }

    void React(bool isRight)
    {
        // Comes first: it stops the clock, so that time running out can't judge the same question
        // again.
        game.EndQuestion();
        score.Note(round.Now, isRight);
        if (isRight) visitors.Cheer();
        doctor.React(isRight);
    }

    void GoOn() => game.NextStage();

    /// <summary>
    /// The manager ignores this until the score has stood for three seconds.
    /// </summary>
    void Leave() => game.QuitAfterTime();
}
