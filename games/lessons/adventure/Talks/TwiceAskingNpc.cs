namespace Brotevo;

/// <summary>Many people of the first weeks: they say hello, tell something, ask, tell on, ask again and say goodbye.</summary>
public abstract class TwiceAskingNpc : ScriptedNpc
{
    public Conversation IntroductionConversation = null!, EndingConversation = null!;

    /// <summary>What he tells before his first question, and between both.</summary>
    public Conversation PosIntro = null!, PosQuizOne = null!;

    public Quiz FirstQuiz = null!, SecondQuiz = null!;

    /// <summary>Some ask right after their hello.</summary>
    protected virtual bool TellsFirst => true;

    /// <summary>Who speaks between the first words and the last.</summary>
    protected virtual Picture Teller => NpcSprite;

    internal NpcBehaviour With(Cue cue)
    {
        (IntroductionConversation, FirstQuiz, PosQuizOne, SecondQuiz, EndingConversation) = (cue.Hello, cue.Asks, cue.Then, cue.AsksToo, cue.Goodbye);
        if (TellsFirst) PosIntro = cue.Tells;
        return this;
    }

    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        if (TellsFirst) yield return Says(PosIntro, Teller);
        yield return Asks(FirstQuiz, Teller);
        yield return Says(PosQuizOne, Teller);
        yield return Asks(SecondQuiz, Teller);
        yield return Says(EndingConversation);
    }
}
