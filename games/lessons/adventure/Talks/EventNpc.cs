namespace Brotevo;

/// <summary>Something happens in the level when he has finished.</summary>
public abstract class EventNpc : GenericNPCBehaviour
{
    public required Action onFinish;

    public override void Finish()
    {
        base.Finish();
        onFinish();
    }
}

/// <summary>His first question is the end of his talk.</summary>
public abstract class OnceAskingNpc : EventNpc
{
    protected override void OnFinishFirstQuiz() => Finish();
}

/// <summary>Talks with Kiro, who answers him, and asks once more.</summary>
public abstract class AnsweredNpc : EventNpc
{
    public Picture m_kiroSprite { get; init; } = Cue.Face("Kiro");

    public required Conversation m_kiroConversation, m_afterKiroConversation, m_finalConversation;
    public required Quiz thirdQuiz;

    protected override void OnFinishSecondQuiz() => SetConversation(m_kiroConversation, m_kiroSprite, AfterKiroConversation);

    void AfterKiroConversation() => SetConversation(m_afterKiroConversation, NpcSprite, SetThirdQuiz);

    void SetThirdQuiz() => SetQuiz(thirdQuiz, NpcSprite, FinalConversation);

    void FinalConversation() => SetConversation(m_finalConversation, NpcSprite, Finish);
}
