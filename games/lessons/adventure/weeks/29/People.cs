/*
 * Carries a talk on past its second quiz through a chain of callbacks: the guard's words, his
 * quiz, the ending, then m_onFinish. Each step hands the next one over as its callback, so leaving
 * one out would break off the talk.
 */
namespace Brotevo;

/// <summary>Two questions of his own; the third one comes from the prison guard, who also has the last word.</summary>
public sealed class WeekNineteenNPCThreeQuestions : GenericNPCBehaviour
{
    public required Picture m_prisonGuardSprite;
    public required Conversation m_prisonGuardTalk;
    public required Quiz m_prisonGuardQuiz;

    Animator m_anim = null!;

    protected override void OnCreated()
    {
        m_anim = Object.Find<Animator>()!;
        FigureView body = Object.Find<FigureView>()!;
        // The triggers below rely on these names, which differ from what is seen: "Walking" shows
        // Sad and "Drowning" shows Kneel.
        m_anim.Add("Walking", body.Motion(Gesture.Sad));
        m_anim.Add("Drowning", body.Motion(Gesture.Kneel));
    }

    protected override void OnFinishSecondQuiz() => PrisonGuardConversation();

    void PrisonGuardConversation()
    {
        m_anim.SetTrigger("Walking");
        SetConversation(m_prisonGuardTalk, m_prisonGuardSprite, PrisonGuardQuiz);
    }

    void PrisonGuardQuiz()
    {
        m_anim.SetTrigger("Drowning");
        SetQuiz(m_prisonGuardQuiz, m_prisonGuardSprite, SetEnding);
    }

    void SetEnding()
    {
        m_anim.SetTrigger("Walking");
        SetConversation(EndingConversation!, m_prisonGuardSprite, m_onFinish!);
    }
}
