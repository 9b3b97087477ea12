namespace Kelmo.Games.Tavurin;

/// <summary>The hourglass on the right, the question on a roll of papyrus, the answers below. Between them, in the land, stands what the question speaks of, and a place for the answer.</summary>
static class GameScene
{
    const float Middle = -Hourglass.Room / 2, FontSize = 65;

    public static void Build(Scene scene)
    {
        StoryLook look = StoryLook.Now;
        VN_GameManager game = null!;
        Question[] questions = ThemeBook.Now.QuestionsFor(AppController.USER_AGE);
        var glass = new Hourglass(look);
        var kiro = new Person(Cast.Kiro, at: (-545, -104), scale: 1.2f, also: [Gesture.Cheer]);
        var canvas = new Canvas();
        var round = new QuizRound(questions, answersAt: (Middle, -228), (Texts.Get("right"), Texts.Get("wrong")), width: 884, height: 212, capitals: true)
        {
            Pair = new AskedPair(at: (Middle + 70, 44), size: 262),
            SignAside = (new Vector2(Middle - 70, -170), 0.6f),       // over the cards: the land tells the right answer meanwhile
            SignSeconds = (4, 2),
            OnJudged = isRight =>
            {
                if (!isRight) return;
                kiro.View.Do(Gesture.Cheer);
                kiro.Later(2, () => kiro.View.Do(Gesture.Idle));
            },
            OnDone = () => game.NewQuestion(),
        };
        kiro.View.TalksWhile = () => round.IsReading;
        var onWood = new TextStyle(34, Milk, Weight.Bold);
        Label words = new("", new TextStyle(FontSize, Cocoa, Weight.Bold) { Width = 760, Height = 94 }), timeText = new("", onWood), progress = new("", onWood), countDown = new("", Ui.Title(220));
        var question = new SceneObject("Question") { words };
        var field = new SceneObject("Field", active: false)
        {
            round.Pair!,
            new PaperRoll(at: (Middle + 30, 274), scale: 0.8f, height: 140) { question },
            new SceneObject("Say again", at: (-580, 196)) { new RoundButton(Icon.Sound, Plum, round.ReadAloud, radius: 44) { Sound = null } },
            new SceneObject("Progress", at: Place.BottomRight(Hourglass.Room / 2, 26)) { progress },
            round,
        };
        field.IsFarOff = true;                                        // there is time until "GO!!"
        game = new VN_GameManager
        {
            Round = round, Sand = glass.Effect, Field = field, countDownText = countDown, timeText = timeText, progress = progress,
            levelHard = AppController.USER_AGE == 4,
            Show = asked =>
            {
                words.Text = asked.Ask.Now.ToUpperInvariant();
                VN_Effects.QuestionEffect(question, FontSize);
            },
            GameOver = () => new ScorePanel(look, round),
        };
        canvas.Add(
        [
            new SceneObject("Time", at: Place.TopRight(Hourglass.Room / 2, 28)) { timeText },
            TopRow.Pause(VN_Menu.Class), field,
            new SceneObject("Countdown", at: (Middle, 190)) { countDown },
            new SceneObject("Manager") { game, new SoundWhile(Sounds.Effect("clock"), () => game.IsRunning) { Volume = 0.2f } },
            game.Clock(),
        ]);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Pictures.Music(look)), new RemembersMute() },
            new Sunset(look, glass.Effect), glass, kiro, canvas);
    }
}
