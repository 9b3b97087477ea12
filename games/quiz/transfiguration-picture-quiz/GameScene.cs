namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>Eight puffs lie on the summit, and behind each there is somebody.</summary>
static class GameScene
{
    /// <summary>The age group of eight and nine.</summary>
    const int Eldest = 4;

    public static void Build(Scene scene)
    {
        Question[] questions = Questions();
        var voice = new SpokenText(Texts.Get("begin")) { Delay = 0.6f };
        var summit = new Summit();
        var friends = new Friends();
        HeartRow hearts = TopRow.Hearts(TJ2_GameController.Lives);
        SceneObject[] pieces = [.. questions.Select((question, i) => new SceneObject($"Puff {i + 1}", at: Puff.Places[i])
        {
            new Puff(Pictures.Puffs[i]), new TJ2_PieceScript(question),
        })];
        TJ2_QuestionController asks = null!;
        var hud = new QuestionCloud(friends, isRight => asks.CheckAnswer(isRight), () => asks.ShowTimesUp());
        HeartRow[] left = [Left(), Left()];
        asks = new TJ2_QuestionController
        {
            Hud = hud, m_wrongQuestionHUD = Panel("Wrong", left[0]), m_timesUpHud = Panel("Late", left[1]), m_heartsWQ = left,
            OnRevealed = summit.Brighten,
        };
        var game = new TJ2_GameController
        {
            m_hearts = hearts, m_finalImage = summit.Whole,
            OnWhole = () =>
            {
                summit.StepForward();
                friends.StepAside();
                voice.Text = Texts.Get("whole");
            },
        };
        scene.Add(
            new SceneObject("Sound") { voice, new BackgroundMusic(Pictures.Music) },
            summit,
            new SceneObject("Puffs") { pieces.Skip(Puff.Upper), pieces.Take(Puff.Upper), new Bobbing(pieces) },
            hud.Mist, friends, hud,
            new Canvas
            {
                new SceneObject("Game") { game, asks },
                new SceneObject("Help") { IdleHelp.HowToChoose(pieces, runs: () => asks.IsHubOpen, first: 3, most: 3) },
                TopRow.Pause("Game"), hearts, asks.m_wrongQuestionHUD, asks.m_timesUpHud,
            });

        PicturePanel Panel(string name, HeartRow shown)
        {
            var panel = new PicturePanel(name, () => asks.ReplayButton(), isAgain: true);
            panel.Add(shown);
            return panel;
        }
    }

    static Question[] Questions()
    {
        AgeBand ages = AppController.USER_AGE < Eldest ? AgeBand.SixAndSeven : AgeBand.EightAndNine;
        return [.. Question.Read(GameFiles.Here.Lines("questions.txt"), fault => throw fault).Where(question => question.Ages == ages)];
    }

    /// <summary>What the miss has cost, and what is left.</summary>
    static HeartRow Left() => new(TJ2_GameController.Lives, at: (230, 70)) { Scale = new(1.4f) };
}
