/*
 * Sets up the scene in which the quiz is played. The constructor makes the parts and ties them
 * together with callbacks, and All arranges them for the scene. The manager gets Ask to show a
 * question; the round reports back through Cheer once an answer is judged and through GoOn when it
 * is done, which has the manager bring the next question. The sand of the hourglass is shared:
 * manager, sunset and ticking sound all go by the same effect.
 */
namespace Kelmo.Games.Tavurin;

/// <summary>
/// The hourglass on the right, the question on a roll of papyrus, the answers below. Between them, in the land, stands what the
/// question speaks of, and a place for the answer.
/// </summary>
sealed class GameScene
{
    /// <summary>
    /// The middle of what the hourglass leaves free: 340 on the right are taken, so everything
    /// moves 170 to the left.
    /// </summary>
    const float Middle = -Hourglass.Room / 2, FontSize = 65;

    static readonly TextStyle onWood = new(34, Milk, Weight.Bold);

    readonly StoryLook look = StoryLook.Now;
    readonly Hourglass glass;
    readonly Person kiro = new(Cast.Kiro, at: (-545, -94), scale: 1.2f, also: [Gesture.Cheer]);
    readonly Label words = new("", new TextStyle(FontSize, Cocoa, Weight.Bold) { Width = 760, Height = 94 }), countDown = new("", Ui.Title(220));
    readonly Label timeText = new("", onWood), progress = new("", onWood);
    readonly SceneObject question, field;
    readonly AskedPair pair = new(at: (Middle + 70, 44), size: 262);
    readonly QuizRound round;
    readonly VN_GameManager game;

    GameScene()
    {
        glass = new(look);
        question = new("Question") { words };
        // Its callbacks reach for the game, which is made further down. That works because they
        // run only later, not while the round is being made.
        round = new(
            ThemeBook.Now.QuestionsFor(AppController.USER_AGE), answersAt: (Middle, -228), (Texts.Get("right"), Texts.Get("wrong")),
            width: 884, height: 212, capitals: true)
        {
            Pair = pair,
            SignAside = (new Vector2(Middle - 70, -170), 0.6f),       // over the cards: the land tells the right answer meanwhile
            SignSeconds = (4, 2),
            OnJudged = Cheer, OnDone = GoOn,
        };
        kiro.View.TalksWhile = () => round.IsReading;
        // Field puts question and round into the scene, so both must exist by now, and the game
        // below needs the finished field.
        field = Field();
        field.IsFarOff = true;
        // The score panel is made only when GameOver is called, as it reads the round's counts in
        // its constructor.
        game = new()
        {
            Round = round, Sand = glass.Effect, Field = field, countDownText = countDown, timeText = timeText, progress = progress,
            levelHard = AppController.USER_AGE == 4,
            Show = Ask, GameOver = () => new ScorePanel(look, round),
        };
    }

    /// <summary>
    /// A new GameScene for each build, so that no count or clock is carried over when the scene is
    /// loaded again.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    /// <summary>
    /// From back to front: the land, the glass and Kiro, then the canvas with all that is read or
    /// tapped.
    /// </summary>
    SceneObject[] All() =>
    [
        new SceneObject("Music") { new BackgroundMusic(Pictures.Music(look)), new RemembersMute() },
        new Sunset(look, glass.Effect), glass, kiro,
        new Canvas
        {
            new SceneObject("Time", at: Place.TopRight(Hourglass.Room / 2, 28)) { timeText },
            TopRow.Pause(VN_Menu.Class), field,
            new SceneObject("Countdown", at: (Middle, 190)) { countDown },
            new SceneObject("Manager") { game, new SoundWhile(Sounds.Effect("clock"), () => game.IsRunning && glass.Effect.Runs) { Volume = 0.2f } },
            game.Clock(),
        },
    ];

    /// <summary>All that comes after "GO!!": there is time to paint it until then.</summary>
    SceneObject Field() => new("Field", active: false)
    {
        pair,
        new PaperRoll(at: (Middle + 30, 274), scale: 0.8f, height: 140) { question },
        new SceneObject("Say again", at: (-580, 196)) { new RoundButton(Icon.Sound, Plum, round.ReadAloud, radius: 44) { Sound = null } },
        new SceneObject("Progress", at: Place.BottomRight(Hourglass.Room / 2, 26)) { progress },
        round,
    };

    void Ask(Question asked)
    {
        // The invariant culture keeps capitals the same on every device; a Turkish one would turn
        // i into a dotted capital.
        words.Text = asked.Ask.Now.ToUpperInvariant();
        // Gets the same size that the label was made with; change both through FontSize.
        VN_Effects.QuestionEffect(question, FontSize);
    }

    void Cheer(bool isRight)
    {
        // After a wrong answer Kiro simply stays as he is.
        if (!isRight) return;
        kiro.View.Do(Gesture.Cheer);
        kiro.Later(2, () => kiro.View.Do(Gesture.Idle));
    }

    void GoOn() => game.NewQuestion();
}
