namespace Brotevo;

/// <summary>
/// Leads through the laboratory. Before the level: title, talk, a tap on the glass, Kiro's leap. After it: a talk, and the
/// party for the child.
/// </summary>
public abstract class BaseLaboratorySelection : Component
{
    public enum SelectionStates { Wait, Initial, Dialog, Finish }

    public const string Scene = "LaboratorySelection";

    /// <summary>So long the last words can be read before the party begins.</summary>
    const float LastWordsSeconds = 7;

    static readonly PerRun<bool> isInitial = new(true);

    public LaboratoryUIHolder m_ui = null!;

    public AudioClip? m_jumpTextAudio, m_transitionSound, m_showingText, m_laboratoryMusicInitial, m_laboratoryMusicReturn, m_textTypingSound;

    public IntVariable m_week = null!;

    public PlayerInfo m_playerInfo = PlayerInfo.Kiro;

    protected SelectionStates m_initialStates, m_finalStates;
    protected bool m_moveToEnd;

    Routine? m_changeTextRoutine;
    float m_time;

    /// <summary>Before the level, or after it.</summary>
    protected static ref bool m_isInitial => ref isInitial.Value;

    public static bool IsBeforeLevel => m_isInitial;

    /// <summary>The doctor has said everything, and nothing is being typed.</summary>
    public bool IsGlassOpen => TextWriter.Complete && m_initialStates == SelectionStates.Finish;

    /// <summary>Where the gate leads.</summary>
    static string Level => Manager.CURRENT_WEEK_GAME_SCENE[AppController.SELECTED_WEEK];

    public static void Show(bool isInitial)
    {
        m_isInitial = isInitial;
        Scenes.Load(Scene);
    }

    /// <summary>The way into the level, as soon as everything has been said.</summary>
    public void OnGlassButtonClick()
    {
        if (!IsGlassOpen) return;
        m_ui.m_kiroAnimation.Active = true;
        m_initialStates = SelectionStates.Wait;
        m_transitionSound.Play();
        m_ui.m_kiroAnimation.Get<GenericEventTrigger>().Callback += () => Scenes.Load(Level);
    }

    protected virtual void RunInitial()
    {
        m_ui.m_glassClick.OnClick += OnGlassButtonClick;
        AudioController.Instance.Play(m_laboratoryMusicInitial, AudioController.SoundType.Music);
        m_initialStates = SelectionStates.Initial;
        Scenes.PaintAhead(Level);
    }

    protected virtual void RunFinal()
    {
        AudioController.Instance.Play(m_laboratoryMusicReturn, AudioController.SoundType.Music);
        m_finalStates = SelectionStates.Initial;
    }

    protected virtual void OnNextButtonClick() => m_jumpTextAudio.Play();

    protected virtual void HandleInitialStateDialog() { }

    protected virtual void HandleFinalStateInitial() { }

    protected virtual void HandleFinialStateDialog() { }

    protected virtual void HandleFinalStateFinish() { }

    protected void ChangeText(Label text, string finalText)
    {
        m_changeTextRoutine?.Stop();
        m_changeTextRoutine = TextWriter.WriteText(this, text, finalText, m_textTypingSound);
    }

    protected override void OnFirstFrame()
    {
        m_ui.m_nextDialogButton.OnClick += OnNextButtonClick;
        m_ui.m_levelText.Text = $"{m_playerInfo.Level.RuntimeValue:00}";
        m_ui.m_weekText.Text = $"{m_week.RuntimeValue:00}";
        if (m_isInitial) RunInitial();
        else RunFinal();
    }

    protected override void OnFrame()
    {
        if (m_initialStates == SelectionStates.Initial) HandleInitialState();
        else if (m_initialStates == SelectionStates.Dialog) HandleInitialStateDialog();
        switch (m_finalStates)
        {
            case SelectionStates.Initial: HandleFinalStateInitial(); break;
            case SelectionStates.Dialog: HandleFinialStateDialog(); break;
            case SelectionStates.Finish: HandleFinalStateFinish(); break;
        }
    }

    protected override void OnPhysicsStep()
    {
        if (!m_moveToEnd) return;
        m_time += Time.Delta;
        if (m_time < LastWordsSeconds || Scenes.Find<SpokenText>()?.IsSpeaking == true) return;
        m_moveToEnd = false;
        m_time = 0;
        CongratulationsController.Show("GameSelection");
    }

    /// <summary>The title picture goes with the first touch or key.</summary>
    void HandleInitialState()
    {
        if (!Input.AnythingPressed) return;
        m_jumpTextAudio.Play();
        m_initialStates = SelectionStates.Dialog;
        m_ui.m_brotevoImage.Active = false;
    }
}
