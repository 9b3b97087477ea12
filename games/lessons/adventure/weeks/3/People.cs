/*
 * Scripts the talks of the people in this level. SoldadoBehaviour keeps the inherited course and
 * changes only its end, while the others write theirs as a Story coroutine, where the order of the
 * yields is the order of the talk and each step waits for the one before. WeekThreeGameManager
 * fills in the conversations and quizzes.
 */
namespace Brotevo;

/// <summary>Tired, until Kiro has talked with him.</summary>
public sealed class SoldadoBehaviour : GenericNPCBehaviour
{
    public required Picture HappySprite { get; init; }

    protected override void OnFinishSecondQuiz()
    {
        // Without a FigureView he doesn't cheer, but the talk still goes on to its ending.
        Object.Find<FigureView>()?.Do(Gesture.Cheer);
        SetConversation(EndingConversation!, HappySprite, Finish);
    }
}

/// <summary>His last question is the end of his talk.</summary>
public sealed class DonoHospedariaBehaviour : ScriptedNpc
{
    public required Conversation IntroductionConversation, PosIntroConv, PosQuizConv;
    public required Quiz FirstQuiz, SecondQuiz;

    /// <summary>
    /// Nothing is said after the second quiz, so the story runs out as soon as that is done.
    /// </summary>
    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        yield return Says(PosIntroConv);
        yield return Asks(FirstQuiz);
        yield return Says(PosQuizConv);
        yield return Asks(SecondQuiz);
    }
}

/// <summary>
/// Speaks twice before his only question, so PosIntroCon has to prepare for FirstQuiz.
/// </summary>
public sealed class PastorBehaviour : ScriptedNpc
{
    public required Conversation IntroductionConversation, PosIntroCon, EndingConversation;
    public required Quiz FirstQuiz;

    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        yield return Says(PosIntroCon);
        yield return Asks(FirstQuiz);
        yield return Says(EndingConversation);
    }
}

public sealed class AnjoBehaviour : ScriptedNpc
{
    public required Conversation IntroductionConversation, EndingConversation;
    public required Quiz FirstQuiz;

    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        yield return Asks(FirstQuiz);
        yield return Says(EndingConversation);
    }
}

/// <summary>
/// MidleConversation parts the two quizzes: greeting, quiz, words, quiz, farewell.
/// </summary>
public sealed class SabioBehaviour : ScriptedNpc
{
    public required Conversation IntroductionConversation, MidleConversation, EndingConversation;
    public required Quiz FirstQuiz, SecondQuiz;

    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        yield return Asks(FirstQuiz);
        yield return Says(MidleConversation);
        yield return Asks(SecondQuiz);
        yield return Says(EndingConversation);
    }
}

/// <summary>Asks nothing: who finds the child has arrived.</summary>
public sealed class JesusMariaJoseBehaviour : ScriptedNpc
{
    public required Conversation IntroductionConversation, PosIntroConv;

    /// <summary>
    /// When this runs out, WeekThreeGameManager.FinishTalk knows the type and ends the game, so no
    /// closing step is needed here.
    /// </summary>
    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        yield return Says(PosIntroConv);
    }
}
