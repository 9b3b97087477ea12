namespace Brotevo;

public class GenericFinalNPCOneQuestion : GenericFinalNPCBehaviour
{
    protected override void OnFinishFirstQuiz() => Tell(EndingConversation, BaseGameManager.Instance!.HandleFinishGame);
}

/// <summary>Repeats between the second and the third question what was said after the first.</summary>
public class GenericNPCThreeQuestions : GenericNPCBehaviour
{
    public Quiz? ThirdQuiz;

    protected override void OnFinishSecondQuiz() => Tell(PosQuizOne, ThirdQuestion);

    void ThirdQuestion() => Ask(ThirdQuiz, End);

    void End() => Tell(EndingConversation, Finish);
}
