namespace Brotevo;

/// <summary>
/// Somebody who talks with Kiro and asks him things. A tap, or the green arrow, leads one step on; while a line is still
/// being typed it only shows the rest.
/// </summary>
public abstract class NpcBehaviour : Component
{
    public enum NPCstates { None, Introduction, Conversation, ShowQuizTheme, ShowQuizQuestion, Quiz, QuizAnswered }

    /// <summary>After a wrong answer the right one is also said.</summary>
    const float AnswerSeconds = 1, LearnSeconds = 0.8f;

    /// <summary>Who has just run and jumped here, or tapped somebody, still presses there: so long that doesn't lead on.</summary>
    const float SettleSeconds = 1.5f;

    public string Name = "";

    /// <summary>The face beside the words.</summary>
    public Picture NpcSprite { get => FaceNow() ?? field; set; } = new(_ => { }, default);

    /// <summary>In place of it, while he looks otherwise than he usually does.</summary>
    public Func<Picture?> FaceNow { get; set; } = () => null;

    public AudioClip? m_npcMusic;

    /// <summary>Where Kiro stands before him, if not wherever he comes near.</summary>
    public Vector2? MeetingPlace { get; set; }

    protected Action? m_onFinish;
    protected NPCstates m_npcState;

    Action<bool>? m_onAswerCallback;
    Action? m_startTalkingCallback, m_finishTalkingCallback, m_currentQuizCallback;
    Conversation? m_currentConversation;
    Quiz? m_currentQuiz;
    Picture? m_npcSprite;
    Tween? m_answerWaitRoutine;
    int m_count;
    double m_listensFrom;

    public bool PlayerAlreadyTalk => m_count > 0;

    /// <summary>The face beside the words is his own.</summary>
    public bool SpeaksHimself { get; private set; } = true;

    /// <summary>Where the talk is.</summary>
    public NPCstates State => m_npcState;

    /// <summary>What he asks now.</summary>
    public Question? Asked => m_npcState == NPCstates.Quiz ? m_currentQuiz!.GetCurrentQuestion() : null;

    static HudManager Hud => HudManager.Instance;

    /// <summary>Buttons beside the talk, such as the pause, don't lead on.</summary>
    static bool IsTapped => Time.Scale > 0 && Input.Pointer.WentDown && Hud.IsTalkTap();

    /// <summary>Those of the green arrow, while it isn't there.</summary>
    static bool IsKeyPressed => Time.Scale > 0 && (Input.Pressed(Key.Right) || Input.Pressed(Key.Enter));

    /// <returns>Whether they have talked before.</returns>
    public virtual bool Run(Action onFinish, Action<bool> onAnswerCallback)
    {
        (m_onFinish, m_onAswerCallback) = (onFinish, onAnswerCallback);
        AudioController.Instance.Play(m_npcMusic, AudioController.SoundType.Music);
        return ++m_count > 1;
    }

    public virtual void Finish()
    {
        m_npcState = NPCstates.None;
        m_onFinish?.Invoke();
    }

    public void SetTalkingCallbacks(Action onStartTalking, Action onFinishTalking) =>
        (m_startTalkingCallback, m_finishTalkingCallback) = (onStartTalking, onFinishTalking);

    public void SetIntroduction(Conversation introduction, Picture npcImage, Action onFinishIntroduction) =>
        Introduce(introduction, npcImage, onFinishIntroduction, null, null, false);

    public void SetIntroduction(
        Conversation introduction, Picture npcImage, Action onFinishIntroduction,
        SKColor introductionModalColor, SKColor introductionFontColor, bool closeIntro) =>
        Introduce(introduction, npcImage, onFinishIntroduction, introductionModalColor, introductionFontColor, closeIntro);

    public void SetConversation(Conversation conversation, Picture npcImage, Action onFinishConversation)
    {
        SpeaksHimself = npcImage == NpcSprite;
        Say(NPCstates.Conversation, conversation, line => Hud.HandleConversation(line, npcImage, m_finishTalkingCallback), onFinishConversation);
    }

    public void SetQuiz(Quiz quiz, Picture npcImage, Action onFinishQuiz)
    {
        (m_npcSprite, m_currentQuiz, m_currentQuizCallback) = (npcImage, quiz, onFinishQuiz);
        SpeaksHimself = npcImage == NpcSprite;
        m_npcState = NPCstates.ShowQuizTheme;
        if (quiz.GetCurrentQuestion() is not Question first) return;
        BaseGameManager.CurrentQuestionTheme = first.questionTheme;
        Hud.HandleQuizTheme(first.questionTheme);
    }

    /// <summary>In a routine: "yield return Says(...)" goes on when all of it has been read.</summary>
    /// <param name="face">Who speaks, if it is somebody else.</param>
    protected Wait Says(Conversation talk, Picture? face = null) => Until(end => SetConversation(talk, face ?? NpcSprite, end));

    /// <summary>The first words, with the speaker's name.</summary>
    protected Wait Introduces(Conversation talk) => Until(end => SetIntroduction(talk, NpcSprite, end));

    /// <summary>Goes on when it has been answered.</summary>
    protected Wait Asks(Quiz quiz, Picture? face = null) => Until(end => SetQuiz(quiz, face ?? NpcSprite, end));

    /// <summary>What is only looked at is over after so many seconds, or when the child taps, as with words.</summary>
    protected static Wait Shows(float seconds)
    {
        double end = Time.Now + seconds;
        return Shows(() => Time.Now >= end);
    }

    /// <param name="isOver">There is nothing more to see.</param>
    protected static Wait Shows(Func<bool> isOver)
    {
        double listensFrom = Time.Now + SettleSeconds;
        return Wait.Until(() => isOver() || (Time.Now >= listensFrom && (IsTapped || IsKeyPressed)));
    }

    static Wait Until(Action<Action> step)
    {
        bool isOver = false;
        step(() => isOver = true);
        return Wait.Until(() => isOver);
    }

    /// <summary>One step on.</summary>
    public void ChangeNPCState()
    {
        if (m_npcState == NPCstates.None || Hud.IsTyping() || Time.Now < m_listensFrom) return;
        switch (m_npcState)
        {
            case NPCstates.Introduction or NPCstates.Conversation:
                m_currentConversation!.Next();
                break;
            case NPCstates.ShowQuizTheme when m_currentQuiz!.GetCurrentQuestion() is Question question:
                m_npcState = NPCstates.ShowQuizQuestion;
                m_startTalkingCallback?.Invoke();
                Hud.HandleQuizQuestion(question, m_npcSprite!, m_finishTalkingCallback);
                break;
            case NPCstates.ShowQuizQuestion:
                m_currentQuiz!.Initialize(Ask, EndQuiz);
                break;
            case NPCstates.QuizAnswered:
                m_answerWaitRoutine?.Stop();
                m_currentQuiz!.Next();
                break;
        }
    }

    protected override void OnFrame()
    {
        if (m_npcState != NPCstates.None && IsTapped) ChangeNPCState();
    }

    void Introduce(Conversation introduction, Picture image, Action onFinish, SKColor? modal, SKColor? font, bool closeIntro)
    {
        m_listensFrom = Time.Now + SettleSeconds;
        SpeaksHimself = image == NpcSprite;
        Say(NPCstates.Introduction, introduction,
            line => Hud.HandleIntroduction(Name, line, image, m_finishTalkingCallback, modal, font, closeIntro), onFinish);
    }

    void Say(NPCstates state, Conversation conversation, Action<string> show, Action onFinish)
    {
        m_npcState = state;
        m_currentConversation = conversation;
        conversation.Initialize(
            line =>
            {
                m_startTalkingCallback?.Invoke();
                show(line);
            },
            () =>
            {
                m_npcState = NPCstates.None;
                if (conversation.Afterwards is { } scene) scene(onFinish);
                else onFinish();
            });
    }

    void Ask(Question question)
    {
        m_npcState = NPCstates.Quiz;
        Hud.HandleQuiz(question, isCorrect =>
        {
            m_onAswerCallback?.Invoke(isCorrect);
            m_npcState = NPCstates.QuizAnswered;
            m_answerWaitRoutine?.Stop();
            float seconds = isCorrect ? AnswerSeconds : LearnSeconds + Texts.Speech(question.Right.Description).Seconds;
            m_answerWaitRoutine = Object.Later(seconds, m_currentQuiz!.Next);
        });
    }

    void EndQuiz()
    {
        m_npcState = NPCstates.None;
        m_currentQuizCallback?.Invoke();
    }
}
