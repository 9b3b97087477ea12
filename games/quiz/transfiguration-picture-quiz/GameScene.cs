namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>Eight puffs lie on the summit, and behind each there is somebody.</summary>
static class GameScene
{
    /// <summary>Middle and size of each puff; together they hide everything.</summary>
    static readonly (float X, float Y, float Size)[] puffs = [(-496, 194, 1.14f), (-205, 222, 1.08f), (140, 222, 1.1f), (480, 215, 1.12f), (-470, 0, 1.12f), (-150, 2, 1.1f), (180, -2, 1.1f), (510, 4, 1.12f)];

    /// <summary>The age group of six and seven.</summary>
    const int Youngest = 3;

    public static void Build(Scene scene)
    {
        Question[] questions = Questions();
        var voice = new SpokenText(Texts.Get("begin")) { Delay = 0.6f };
        var summit = new Summit();
        var friends = new Friends();
        var shade = new Prop(Pictures.Shade);
        HeartRow hearts = TopRow.Hearts(TJ2_GameController.Lives);
        SceneObject[] pieces = [.. questions.Select((question, i) => new SceneObject($"Puff {i + 1}", at: (puffs[i].X, puffs[i].Y), scale: puffs[i].Size)
        {
            new Puff(Pictures.Puffs[i % Pictures.Puffs.Length]), new TJ2_PieceScript(question) { m_oldScale = new(puffs[i].Size) },
        })];
        TJ2_QuestionController asks = null!;
        var hud = new QuestionCloud(isRight => asks.CheckAnswer(isRight), () => asks.ShowTimesUp());
        HeartRow[] left = [Left(), Left()];
        asks = new TJ2_QuestionController
        {
            Hud = hud, m_wrongQuestionHUD = Panel("Wrong", left[0]), m_timesUpHud = Panel("Late", left[1]), m_heartsWQ = left,
            OnRevealed = count =>
            {
                shade.FadeTo(1 - count / (float)TJ2_GameController.Puffs, 1);
                friends.Peep();
            },
        };
        var game = new TJ2_GameController
        {
            m_hearts = hearts, m_finalImage = summit.Whole,
            OnWhole = () =>
            {
                summit.StepForward();
                friends.Cheer();
                voice.Text = Texts.Get("whole");
            },
        };
        scene.Add(
            new SceneObject("Sound") { voice, new BackgroundMusic(Pictures.Music) },
            summit, shade,
            new SceneObject("Puffs") { pieces, new Bobbing(pieces) },
            friends,
            new Canvas
            {
                new SceneObject("Game") { game, asks },
                new SceneObject("Help") { IdleHelp.HowToChoose(pieces, runs: () => asks.IsHubOpen, first: 3, most: 3) },
                hud, TopRow.Pause("Game"), hearts, asks.m_wrongQuestionHUD, asks.m_timesUpHud,
            });

        PicturePanel Panel(string name, HeartRow shown)
        {
            var panel = new PicturePanel(name, () => asks.ReplayButton(), isAgain: true);
            panel.Add(shown);
            return panel;
        }
    }

    /// <summary>Whoever comes out behind the cloud is no answer.</summary>
    static Question[] Questions() =>
        [.. ThemeBook.Of(AppConstants.Theme.transfiguracaojesus).QuestionsFor(Math.Max(Youngest, AppController.USER_AGE)).Where(question => !question.Right.Text.En.Contains("Moses")).Take(TJ2_GameController.Puffs)];

    /// <summary>So many misses are still allowed.</summary>
    static HeartRow Left() => new(2, at: (240, 70)) { Scale = new(1.5f) };
}
