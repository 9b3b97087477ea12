namespace Kelmo.Games.Tavurin;

/// <summary>The hourglass on the right, the question on a roll of papyrus, the answers below, and the story's people between them.</summary>
static class GameScene
{
    const float Middle = -Hourglass.Room / 2, FontSize = 65;

    public static void Build(Scene scene)
    {
        StoryLook look = StoryLook.Now;
        VN_GameManager game = null!;
        Question[] questions = ThemeBook.Now.QuestionsFor(AppController.USER_AGE);
        var people = new Onlookers(look.PeopleBeside(questions));
        var glass = new Hourglass(look);
        var kiro = new Person(Cast.Kiro, at: (240, -116), scale: 1.05f, also: [Gesture.Cheer], facesLeft: true) { Angle = Hourglass.Lean };
        var canvas = new Canvas();
        var round = new QuizRound(questions, answersAt: (Middle, -234), (Texts.Get("right"), Texts.Get("wrong")), width: 890, height: 226, capitals: true)
        {
            SignSeconds = (4, 2),
            OnJudged = isRight =>
            {
                if (!isRight)
                {
                    game.Round.RightCard!.Hop(24, 0.6f);              // it would have been this one
                    return;
                }
                people.Cheer();
                kiro.View.Do(Gesture.Cheer);
                kiro.Later(2, () => kiro.View.Do(Gesture.Idle));
            },
            OnDone = () => game.NewQuestion(),
        };
        kiro.View.TalksWhile = () => round.IsReading;
        var words = new AskedWords(new TextStyle(FontSize, Cocoa, Weight.Bold) { Width = 720, Height = 132 }, size: 132);
        Label timeText = new("", new TextStyle(34, Milk, Weight.Bold)), progress = new("", Plate.Style), countDown = new("", Ui.Title(220));
        var question = new SceneObject("Question") { words };
        var field = new SceneObject("Field", active: false)
        {
            new PaperRoll(at: (Middle - 6, 186), scale: 0.84f) { question },
            new SceneObject("Say again", at: (-572, 186)) { new RoundButton(Icon.Sound, Plum, round.ReadAloud, radius: 44) { Sound = null } },
            new Plate(Icon.Help, progress, at: Place.TopLeft(226, 54)),
            round,
        };
        field.IsFarOff = true;                                        // there is time until "GO!!"
        game = new VN_GameManager
        {
            Round = round, Sand = glass.Effect, Field = field, countDownText = countDown, timeText = timeText, progress = progress,
            levelHard = AppController.USER_AGE == 4,
            Show = asked =>
            {
                words.Show(asked, asked.Ask.Now.ToUpperInvariant());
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
            new Sunset(look, glass.Effect), people, glass, kiro, canvas);
    }
}
