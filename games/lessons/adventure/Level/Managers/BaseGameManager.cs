namespace Brotevo;

/// <summary>Leads a level: its music, its people, what Kiro learns, and the way back to the laboratory.</summary>
public abstract class BaseGameManager : Component
{
    /// <summary>Experience for a right answer.</summary>
    internal const float AnswerXP = 10;

    static readonly PerRun<BaseGameManager?> instance = new();
    static readonly PerRun<Question.QuestionTheme> currentQuestionTheme = new();

    public PlayerInfo PlayerInfo = PlayerInfo.Kiro;

    public IntVariable m_MaxPlayerLevel = new(99);

    public AudioClip? m_gameplayAudio, m_rightAnswer, m_wrongAnswer;

    /// <summary>The last answer to each virtue, in the order in which they were first asked.</summary>
    protected readonly OrderedDictionary<Question.QuestionTheme, bool> m_answredQuestions = [];

    public static BaseGameManager? Instance => s_instance = s_instance.Alive() ? s_instance : Scenes.Find<BaseGameManager>();

    /// <summary>What the question is about that is being asked.</summary>
    public static ref Question.QuestionTheme CurrentQuestionTheme => ref currentQuestionTheme.Value;

    /// <summary>Who runs by himself. Nobody in levels through which Kiro is steered.</summary>
    protected BrotevoPlayer? m_player;

    protected static ref BaseGameManager? s_instance => ref instance.Value;

    protected virtual void OnNpcCollision(NpcBehaviour npc) { }

    /// <summary>The green arrow's key does what a tap does: the talk goes one step on.</summary>
    public virtual void OnNpcChangeState() => Scenes.FindAll<NpcBehaviour>().FirstOrDefault(npc => npc.State != NpcBehaviour.NPCstates.None)?.ChangeNPCState();

    /// <summary>A wrong answer is recorded and costs nothing.</summary>
    protected virtual void AnswerQuestion(bool result)
    {
        if (PlayerInfo.Level.RuntimeValue < m_MaxPlayerLevel.RuntimeValue)
        {
            (result ? m_rightAnswer : m_wrongAnswer).Play();
            if (result) PlayerInfo.CurrentXP.RuntimeValue += AnswerXP;
            if (PlayerInfo.IsLevelUp) PlayerInfo.Level.RuntimeValue++;
        }
        m_answredQuestions[CurrentQuestionTheme] = result;
    }

    public virtual void StopGameplayMusic() => AudioController.Instance.Stop();

    public virtual void PlayGameplayMusic(AudioClip? music) => AudioController.Instance.Play(music ?? m_gameplayAudio, AudioController.SoundType.Music);

    public virtual void OnJumpButton() => m_player?.OnJump();

    public virtual void OnAttackButton() => m_player?.OnAttack();

    public virtual void OnDefendButton() => m_player?.OnDefend();

    public virtual void HandleFinishGame() => UploadAnwser();

    public virtual void OnLeftButtonPressed() => World.Current.Log.Write("PAI CHAMOU ");

    public virtual void OnRightButtonPressed() => World.Current.Log.Write("PAI CHAMOU ");

    /// <summary>Writes down what the child has answered this week, and goes back to the scientist.</summary>
    public static void UploadAnwser()
    {
        World.Current.Log.Write("Salvando resultados...");
        string key = AppGradeManager.GetBaseKeyForInteractionGrade((int)AppController.SELECTED_WEEK);
        Preferences.SetInt(key + "completed", 1);
        if (!s_instance.Alive()) World.Current.Log.Write("tive que procurar");
        IReadOnlyDictionary<Question.QuestionTheme, bool> answers = Instance?.m_answredQuestions ?? [];
        foreach (var (theme, isRight) in answers) Preferences.SetInt(key + Question.GetThemeKey(theme), isRight ? 1 : 0);
        Preferences.SetFloat(key + "media", answers.Values.Count(isRight => isRight));
        Preferences.SetInt(key + "dirty_score", 1);
        Preferences.Save();
        BaseLaboratorySelection.Show(false);
    }

    protected override void OnCreated()
    {
        Begin(isNewHud: false, isStarHud: false);
        m_player = Scenes.Find<BrotevoPlayer>()!;
        m_player.OnNpcCollisionCallback += OnNpcCollision;
    }

    /// <summary>What every level begins with.</summary>
    protected void Begin(bool isNewHud, bool isStarHud)
    {
        s_instance = this;
        PlayGameplayMusic(m_gameplayAudio);
        HudManager.Show(() => HudManager.Instance.InitializeHudInfo(PlayerInfo), isNewHud, isStarHud);
    }
}
