/*
 * Leads the doctor's two talks. Each dialog handler sets its state to Wait and starts a
 * Conversation with two callbacks: Say for a line, and one that hides the button and sets Finish.
 * OnNextButtonClick moves on the talk that m_isInitial picks.
 */
namespace Brotevo;

/// <summary>What the doctor says before and after a week's level. Each talk has two lines or more.</summary>
public abstract class WeekLaboratory : BaseLaboratorySelection
{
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
        // Comes before Initialize: set afterwards, it would overwrite Finish if the talk came to
        // its end during that call.
        m_initialStates = SelectionStates.Wait;
        m_initialConversation.Initialize(
            line => Say(m_initialConversation, m_ui.m_dialogText, line),
            onLastDialogCallback: () =>
            {
                m_ui.m_nextDialogButton.Object.Active = false;
                m_initialStates = SelectionStates.Finish;
            });
    }

    protected override void HandleFinalStateInitial()
    {
        m_ui.m_brotevoImage.Active = false;
        m_finalStates = SelectionStates.Dialog;
    }

    protected override void HandleFinialStateDialog()
    {
        m_finalStates = SelectionStates.Wait;
        m_finishConversation.Initialize(
            line => Say(m_finishConversation, m_ui.m_dialogTextFinal, line),
            onLastDialogCallback: () =>
            {
                m_ui.m_nextDialogButton.Object.Active = false;
                m_finalStates = SelectionStates.Finish;
                m_moveToEnd = true;
            });
    }

    void Say(Conversation talk, Label on, string line)
    {
        Play(m_showingText);
        ChangeText(on, line);
        if (voice is not null) voice.Text = line;
        // At the end of a talk the button isn't switched on again, which could undo the hiding in
        // the last callback.
        if (!talk.isEnd) m_ui.m_nextDialogButton.Object.Active = true;
    }
}
