using Dravon.Mekto;
using Kelmo.Games.MaiorDoReino2.Events;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>Asks one question after the other. Everybody else hears of it through its dispatcher.</summary>
sealed class MRC2_GameManager : Component
{
    /// <summary>The game among the steps of the yard.</summary>
    const int Step = 2;

    /// <summary>So many of the younger children's questions come first.</summary>
    const int Easy = 8;

    /// <summary>Age groups: up to five years, and eight and nine.</summary>
    const int Youngest = 2, Eldest = 4;

    static readonly PerRun<MRC2_PlayerInfo?> player = new();

    readonly AudioClip m_musicClip = Yard.Music;

    int m_currentQuestion;

    public EventDispatcher Dispatcher { get; } = new();

    public IReadOnlyList<Question> m_quiz { get; } = Questions(AppController.USER_AGE);

    public static MRC2_PlayerInfo s_playerInfo => player.Value ?? MRC2_PlayerInfo.All[0];

    public Question Now => m_quiz[m_currentQuestion];

    public int Number => m_currentQuestion + 1;

    /// <summary>Opens the game for this child.</summary>
    public static void Show(MRC2_PlayerInfo playerInfo)
    {
        player.Value = playerInfo;
        MinigameManager.GoToStep(Step);
    }

    public void OnNextQuestion()
    {
        if (m_currentQuestion + 1 == m_quiz.Count)
        {
            Dispatcher.Emit(new GameEnd());                           // comes back as a GameResult, to OnGameResult below
            return;
        }
        m_currentQuestion++;
        Dispatcher.Emit(new QuestionStart(Now));
    }

    public void OnRestart() => Show(s_playerInfo);

    protected override void OnFirstFrame()
    {
        AudioController.Instance.Play(m_musicClip, AudioController.SoundType.Music, 0.4f);
        Dispatcher.Emit(new GameStart(s_playerInfo, m_quiz));
        Dispatcher.Emit(new QuestionStart(Now));
        Dispatcher.Subscribe<GameResult>(OnGameResult);
    }

    void OnGameResult(GameResult game)
    {
        if (game.Win) MRC2_FinalController.Show(s_playerInfo);
        else Dispatcher.Emit(new GameRestart());
    }

    static Question[] Questions(int age)
    {
        Question[] game = [.. Question.Read(GameFiles.Here.Lines("questions.txt"), fault => throw fault)];
        List<Question> younger = [.. game.Where(it => it.Ages == AgeBand.SixAndSeven)], elder = [.. game.Where(it => it.Ages == AgeBand.EightAndNine)];
        var (easy, own) = age < Eldest ? ([.. ThemeBook.Now.QuestionsFor(Youngest)], younger) : (younger, elder);
        easy.Shuffle();
        own.Shuffle();
        return [.. easy.Take(Easy), .. own];
    }
}
