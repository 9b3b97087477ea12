/*
 * Holds the scripts of the friends' talks and of the doctor's farewell. Each Story yields its
 * steps in the order in which they are played, and the picture passed to a step decides whose face
 * goes with it, so one script can let two friends speak in turn. Groups without a Story of their
 * own take the one of TwiceAskingNpc.
 */
namespace Brotevo;

// The friends whom Jesus has called. They stand in groups, and mostly two of a group talk.

public sealed class AndrePedroClassSixBehaviour : TwiceAskingNpc
{
    public required Conversation EndingAndre { get; init; }

    public required Picture PedroSprite { get; init; }

    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        yield return Says(PosIntro);
        yield return Asks(FirstQuiz);
        // From here Peter's picture must go with each step, the second quiz included, until Andrew
        // closes the talk.
        yield return Says(PosQuizOne, PedroSprite);
        yield return Asks(SecondQuiz, PedroSprite);
        yield return Says(EndingConversation, PedroSprite);
        // No picture is passed, so these last words are not shown as Peter's.
        yield return Says(EndingAndre);
    }
}

public sealed class TiagoIrmaoJoaoClassSixBehaviour : TwiceAskingNpc
{
    public required Conversation PosQuizOneJoao { get; init; }

    public required Picture JoaoSprite { get; init; }

    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        yield return Says(PosIntro);
        yield return Asks(FirstQuiz);
        yield return Says(PosQuizOne);
        // A conversation of its own, because the speaker changes between the first quiz and the
        // second without a question in between.
        yield return Says(PosQuizOneJoao, JoaoSprite);
        yield return Asks(SecondQuiz, JoaoSprite);
        yield return Says(EndingConversation, JoaoSprite);
    }
}

public sealed class TiagoMateusTomeClassSixBehaviour : TwiceAskingNpc;

public sealed class SimaoFelipeBartolomeuClassSixBehaviour : TwiceAskingNpc;

public sealed class JudasTadeuJudasIscariotesClassSixBehaviour : TwiceAskingNpc
{
    public required Picture JudasTadeuSprite { get; init; }

    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        yield return Says(PosIntro);
        yield return Asks(FirstQuiz);
        yield return Says(PosQuizOne, JudasTadeuSprite);
        yield return Asks(SecondQuiz, JudasTadeuSprite);
        yield return Says(EndingConversation, JudasTadeuSprite);
    }
}

/// <summary>Waits in the last scene.</summary>
public sealed class DrRavevodClassSixBehaviour : ScriptedNpc
{
    public required Conversation EndinConversation;

    protected override IEnumerator<Wait> Story()
    {
        yield return Shows(3);                                         // first all twelve are seen
        yield return Says(EndinConversation);
    }
}
