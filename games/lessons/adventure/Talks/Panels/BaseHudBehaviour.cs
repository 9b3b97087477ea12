namespace Brotevo;

/// <summary>
/// A panel of the level's interface. In each mode it shows other pieces and slides to another height. The heights are told for
/// a screen 1080 high, and 0 is where the panel lies while Kiro runs.
/// </summary>
public abstract class BaseHudBehaviour : Component
{
    const float Unit = 720 / 1080f;

    public SceneObject[] m_runningMode = [], m_quizMode = [], m_introductionMode = [], m_conversationMode = [];

    public SceneObject[] m_quizThemeMode = [], m_quizQuestionMode = [], m_cinematicMode = [], m_messageMode = [];

    /// <summary>Stays when another mode follows.</summary>
    public SceneObject[] m_stageMode = [];

    protected abstract float RunningHeight { get; }

    public virtual void HandleRunningMode() => Switch(m_runningMode);

    public virtual void HandleQuizMode() => Switch(m_quizMode);

    public virtual void HandleIntroductionMode() => Switch(m_introductionMode);

    public virtual void HandleConversation() => Switch(m_conversationMode);

    public virtual void HandleQuizThemeMode() => Switch(m_quizThemeMode);

    public virtual void HandleQuizQuestionMode() => Switch(m_quizQuestionMode);

    public virtual void HandleCinematicMode() => Switch(m_cinematicMode);

    public virtual void HandleMessageMode() => Switch(m_messageMode);

    public virtual void HandleStageMode()
    {
        Switch(m_stageMode);
        Object.Active = false;
    }

    public virtual void SetPlayerInfo(PlayerInfo info) { }

    protected void Slide(float height, float seconds = Manager.TIME_HUD_ANIM)
    {
        Object.StopTweens();
        Object.SlideTo(new Vector2(Object.X, (height - RunningHeight) * Unit), seconds);
    }

    void Switch(SceneObject[] shown)
    {
        SceneObject[][] modes =
        [
            m_runningMode, m_quizMode, m_introductionMode, m_conversationMode, m_quizThemeMode, m_quizQuestionMode, m_cinematicMode, m_messageMode,
        ];
        foreach (SceneObject it in modes.SelectMany(mode => mode))
            if (!shown.Contains(it)) it.Active = false;
        foreach (SceneObject it in shown) it.Active = true;
    }
}
