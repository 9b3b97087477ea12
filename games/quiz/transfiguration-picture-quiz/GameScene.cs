namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>Eight puffs lie on the summit, and behind each there is somebody.</summary>
sealed class GameScene
{
    /// <summary>The age group of eight and nine.</summary>
    const int Eldest = 4;

    readonly SpokenText voice = new(Texts.Get("begin")) { Delay = 0.6f };
    readonly Summit summit = new();
    readonly Friends friends = new();
    readonly HeartRow hearts = TopRow.Hearts(TJ2_GameController.Lives);
    readonly SceneObject[] puffs = [.. Questions().Select(PuffOf)];
    readonly QuestionCloud cloud;
    readonly PicturePanel wrong, late;
    readonly TJ2_QuestionController asks;
    readonly TJ2_GameController game;

    GameScene()
    {
        HeartRow[] left = [Left(), Left()];
        wrong = new("Wrong", AskAgain, isAgain: true) { left[0] };
        late = new("Late", AskAgain, isAgain: true) { left[1] };
        cloud = new(friends, Check, TimeIsUp);
        asks = new() { Hud = cloud, m_wrongQuestionHUD = wrong, m_timesUpHud = late, m_heartsWQ = left, OnRevealed = summit.Brighten };
        game = new() { m_hearts = hearts, m_finalImage = summit.Whole, OnWhole = ShowAll };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Sound") { voice, new BackgroundMusic(Pictures.Music) },
        summit,
        new SceneObject("Puffs") { puffs.Skip(Puff.Upper), puffs.Take(Puff.Upper), new Bobbing(puffs) },
        cloud.Mist, friends, cloud,
        new Canvas
        {
            new SceneObject("Game") { game, asks },
            new SceneObject("Help") { IdleHelp.HowToChoose(puffs, runs: () => asks.IsHubOpen, first: 3, most: 3) },
            TopRow.Pause("Game"), hearts, wrong, late,
        },
    ];

    static SceneObject PuffOf(Question question, int place) => new($"Puff {place + 1}", at: Puff.Places[place])
    {
        new Puff(Pictures.Puffs[place]), new TJ2_PieceScript(question),
    };

    /// <summary>What the miss has cost, and what is left.</summary>
    static HeartRow Left() => new(TJ2_GameController.Lives, at: (230, 70)) { Scale = new(1.4f) };

    static Question[] Questions()
    {
        AgeBand ages = AppController.USER_AGE < Eldest ? AgeBand.SixAndSeven : AgeBand.EightAndNine;
        return [.. Question.Read(GameFiles.Here.Lines("questions.txt"), fault => throw fault).Where(question => question.Ages == ages)];
    }

    void Check(bool isRight) => asks.CheckAnswer(isRight);

    void TimeIsUp() => asks.ShowTimesUp();

    void AskAgain() => asks.ReplayButton();

    void ShowAll()
    {
        summit.StepForward();
        friends.StepAside();
        voice.Text = Texts.Get("whole");
    }
}
