namespace Brotevo;

/// <summary>The interface of a level, in nine modes. It lies over the level as a scene of its own.</summary>
public sealed class HudManager : Component
{
    static readonly PerRun<HudManager?> instance = new();
    static readonly PerRun<Action?> onFinishedInitialize = new();

    public required PanelControllerBehaviour m_controllerBehaviour;
    public required PanelIntroductionBehaviour m_introductionBehaviour;
    public required PanelLevelBehaviour m_levelBehaviour;

    public AudioClip? m_hudDown, m_textShowing;

    /// <summary>The green arrow: a tap on it is a tap like any other on the talk.</summary>
    public required SceneObject actionButton;

    public static HudManager Instance => instance.Value!;

    public static void Show(Action finishedInitializeCallback, bool isNewHud = false, bool isStarHud = false)
    {
        onFinishedInitialize.Value = finishedInitializeCallback;
        Scenes.Add(isNewHud ? "NewHudScene" : isStarHud ? "StarHudScene" : "HudScene");
    }

    public void InitializeHudInfo(PlayerInfo playerInfo)
    {
        BaseHudBehaviour[] panels = [m_levelBehaviour, m_controllerBehaviour, m_introductionBehaviour];
        foreach (BaseHudBehaviour panel in panels) panel.SetPlayerInfo(playerInfo);
    }

    public void HandleRunning()
    {
        m_hudDown.Play();
        m_controllerBehaviour.HandleRunningMode();
        m_introductionBehaviour.HandleRunningMode();
        m_levelBehaviour.HandleRunningMode();
    }

    public void HandleIntroduction(
        string name, string text, Picture dialogSprite, Action? onFinish,
        SKColor? introductionModalColor, SKColor? introductionFontColor, bool closeIntro = false)
    {
        m_hudDown.Play();
        m_controllerBehaviour.HandleIntroductionMode();
        m_introductionBehaviour.HandleIntroductionMode();
        m_introductionBehaviour.SetIntroduction(name, text, dialogSprite, onFinish, introductionModalColor, introductionFontColor, closeIntro);
        m_levelBehaviour.HandleIntroductionMode();
    }

    public void HandleCinematic()
    {
        m_hudDown.Play();
        m_controllerBehaviour.HandleCinematicMode();
        m_introductionBehaviour.HandleCinematicMode();
        m_levelBehaviour.HandleCinematicMode();
    }

    public void HandleConversation(string text, Picture dialogSprite, Action? onFinishTyping)
    {
        m_textShowing.Play();
        m_controllerBehaviour.HandleConversation();
        m_introductionBehaviour.HandleConversation();
        m_introductionBehaviour.SetConversation(text, dialogSprite, onFinishTyping);
        m_levelBehaviour.HandleConversation();
    }

    /// <summary>Both answers, each time in another order. The first tap counts.</summary>
    public void HandleQuiz(Question question, Action<bool> answeredCorrected)
    {
        m_textShowing.Play();
        m_controllerBehaviour.HandleQuizMode();
        question.RuntimeAnswers = [.. question.Answers];
        question.RuntimeAnswers.Shuffle();
        m_controllerBehaviour.SetQuiz(question, () => Choose(0, m_controllerBehaviour.AnswerOptionOne), () => Choose(1, m_controllerBehaviour.AnswerOptionTwo));
        m_introductionBehaviour.HandleQuizMode();
        m_levelBehaviour.HandleQuizMode();

        void Choose(int index, Action<bool> show)
        {
            bool correct = question.Answer(index);
            answeredCorrected(correct);
            show(correct);
            if (!correct) m_introductionBehaviour.Teach(question.Right);
        }
    }

    public void HandleQuizQuestion(Question question, Picture dialogSprite, Action? onFinishTyping)
    {
        m_hudDown.Play();
        m_introductionBehaviour.HandleQuizQuestionMode();
        m_introductionBehaviour.SetQuiz(question.Description, question.About, dialogSprite, onFinishTyping);
    }

    public void HandleQuizTheme(Question.QuestionTheme theme)
    {
        m_hudDown.Play();
        m_introductionBehaviour.SetQuizTheme(theme);
        m_introductionBehaviour.HandleQuizThemeMode();
        m_levelBehaviour.HandleQuizThemeMode();
        m_controllerBehaviour.HandleQuizThemeMode();
    }

    public void HandleMessage(string message)
    {
        m_hudDown.Play();
        m_introductionBehaviour.HandleMessageMode();
        m_introductionBehaviour.SetMessage(message);
    }

    public void HandleStage()
    {
        m_hudDown.Play();
        m_introductionBehaviour.HandleStageMode();
        m_levelBehaviour.HandleStageMode();
        m_controllerBehaviour.HandleStageMode();
    }

    public bool IsTyping() => m_introductionBehaviour.IsTyping();

    /// <summary>The finger has come down on the level or on the talk, and not on a button that does something else.</summary>
    public bool IsTalkTap() => Input.Pointer.Under.FirstOrDefault() is not SceneObject hit || hit == actionButton || hit.Find<Button>() is null;

    public void OnJumpButtonPressed() => BaseGameManager.Instance?.OnJumpButton();

    public void OnAttackButtonPressed() => BaseGameManager.Instance?.OnAttackButton();

    public void OnDefendButtonPressed() => BaseGameManager.Instance?.OnDefendButton();

    public void OnLeftButtonPressed() => BaseGameManager.Instance?.OnLeftButtonPressed();

    public void OnRightButtonPressed() => BaseGameManager.Instance?.OnRightButtonPressed();

    /// <summary>A finger has led the talk on when it came down on the arrow; lifting it doesn't count again. A key does.</summary>
    public void OnActionButtonPressed()
    {
        if (!Input.Pointer.WentUp) BaseGameManager.Instance?.OnNpcChangeState();
    }

    protected override void OnCreated()
    {
        instance.Value = this;
        onFinishedInitialize.Value?.Invoke();
    }
}
