namespace Brotevo;

/// <summary>What the doctor says before and after a week's level. Each talk has two lines or more.</summary>
public abstract class WeekLaboratory : BaseLaboratorySelection
{
    /// <summary>The height of the paper that words can fill.</summary>
    const float Room = 128;

    public int Week;

    public Conversation m_initialConversation = null!, m_finishConversation = null!;

    /// <summary>Says the lines aloud.</summary>
    public SpokenText? voice;

    protected override void OnNextButtonClick()
    {
        base.OnNextButtonClick();
        (m_isInitial ? m_initialConversation : m_finishConversation).Next();
    }

    protected override void HandleInitialStateDialog()
    {
        m_initialStates = SelectionStates.Wait;
        Begin(m_initialConversation, m_ui.m_dialogText, StandingOf, ShowLine, () => m_initialStates = SelectionStates.Finish);
    }

    protected override void HandleFinalStateInitial()
    {
        m_ui.m_brotevoImage.Active = false;
        m_finalStates = SelectionStates.Dialog;
    }

    protected override void HandleFinialStateDialog()
    {
        m_finalStates = SelectionStates.Wait;
        Begin(m_finishConversation, m_ui.m_dialogTextFinal, StandingOfLast, ShowLastLine, () =>
        {
            m_finalStates = SelectionStates.Finish;
            m_moveToEnd = true;
        });
    }

    /// <summary>Where a line before the level stands on the paper; the first one is 0.</summary>
    protected virtual Standing StandingOf(int line) => Standing.Middle;

    /// <summary>Where a line after the level stands on the paper; the first one is 0.</summary>
    protected virtual Standing StandingOfLast(int line) => line == 1 ? Standing.Top : Standing.Middle;

    /// <summary>A line before the level has begun: some weeks show pictures with it.</summary>
    protected virtual void ShowLine(int line) { }

    /// <summary>A line after the level has begun: some weeks show pictures with it.</summary>
    protected virtual void ShowLastLine(int line) { }

    void Begin(Conversation talk, Label on, Func<int, Standing> standing, Action<int> show, Action onLast) => talk.Initialize(
        line =>
        {
            Say(talk, on, line, standing(talk.GetCurrentDialog));
            show(talk.GetCurrentDialog);
        },
        onLastDialogCallback: () =>
        {
            m_ui.m_nextDialogButton.Object.Active = false;
            onLast();
        });

    void Say(Conversation talk, Label on, string line, Standing standing)
    {
        m_showingText.Play();
        on.Hang(line, Room, standing);
        ChangeText(on, line);
        if (voice is not null) voice.Text = line;
        if (!talk.isEnd) m_ui.m_nextDialogButton.Object.Active = true;
    }
}
