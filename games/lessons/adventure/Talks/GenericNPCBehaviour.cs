namespace Brotevo;

/// <summary>
/// Says hello, tells something, asks, tells on, asks again and says goodbye. What isn't there is left out.
/// </summary>
public class GenericNPCBehaviour : NpcBehaviour
{
    public Conversation? IntroductionConversation, PosIntro, PosQuizOne, EndingConversation;

    public Quiz? FirstQuiz, SecondQuiz;

    /// <summary>Its switch "Falando" is on while a line is being said.</summary>
    public Animator? m_animator;

    public override bool Run(Action onFinish, Action<bool> onAnswerCallback)
    {
        if (m_animator is not null) SetTalkingCallbacks(() => m_animator.SetBool("Falando", true), () => m_animator.SetBool("Falando", false));
        if (!base.Run(onFinish, onAnswerCallback)) Begin();
        return false;
    }

    public override void Finish()
    {
        base.Finish();
        m_animator?.SetBool("Falando", false);
    }

    protected virtual void Begin() => Tell(IntroductionConversation, OnFinishIntroduction, isIntroduction: true);

    protected virtual void OnFinishIntroduction() => Tell(PosIntro, () => Ask(FirstQuiz, OnFinishFirstQuiz));

    protected virtual void OnFinishFirstQuiz() => Tell(PosQuizOne, () => Ask(SecondQuiz, OnFinishSecondQuiz));

    protected virtual void OnFinishSecondQuiz() => Tell(EndingConversation, Finish);

    /// <summary>Goes on at once when there is nothing to tell.</summary>
    protected void Tell(Conversation? conversation, Action then, bool isIntroduction = false)
    {
        if (conversation is null) then();
        else if (isIntroduction) SetIntroduction(conversation, NpcSprite, then);
        else SetConversation(conversation, NpcSprite, then);
    }

    protected void Ask(Quiz? quiz, Action then)
    {
        if (quiz is null) then();
        else SetQuiz(quiz, NpcSprite, then);
    }
}

/// <summary>The last one of a level: the goodbye ends it.</summary>
public class GenericFinalNPCBehaviour : GenericNPCBehaviour
{
    protected override void OnFinishSecondQuiz() => Tell(EndingConversation, BaseGameManager.Instance!.HandleFinishGame);
}

public class GenericNPCOneQuestion : GenericNPCBehaviour
{
    protected override void OnFinishFirstQuiz() => Tell(EndingConversation, Ending);

    public virtual void Ending()
    {
        BaseGameManager.Instance!.PlayGameplayMusic(null);
        base.Finish();
    }
}
