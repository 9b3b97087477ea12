namespace Brotevo;

/// <summary>Those on the road from Jerusalem to Jericho tell, ask, tell on and ask again.</summary>
public abstract class RoadBehaviour : ScriptedNpc
{
    public Conversation IntroductionConversation = null!, PosIntro = null!, PosQuizOne = null!, EndingConversation = null!;
    public Quiz FirstQuiz = null!, SecondQuiz = null!;

    /// <summary>Who speaks between the first words and the last.</summary>
    protected virtual Picture Teller => NpcSprite;

    protected override IEnumerator<Wait> Story()
    {
        yield return Introduces(IntroductionConversation);
        yield return Says(PosIntro, Teller);
        yield return Asks(FirstQuiz, Teller);
        yield return Says(PosQuizOne, Teller);
        yield return Asks(SecondQuiz, Teller);
        yield return Says(EndingConversation);
    }
}

public sealed class ThiefClassSevenBehaviour : RoadBehaviour;

public sealed class PriestClassSevenBehaviour : RoadBehaviour;

public sealed class LeviataClassSevenBehaviour : RoadBehaviour;

/// <summary>The robber who is sorry.</summary>
public sealed class ThiefGoodClassSevenBehaviour : RoadBehaviour;

/// <summary>Lets the man whom he has helped tell and ask.</summary>
public sealed class SamaritanoClassSevenBehaviour : RoadBehaviour
{
    public required Picture HurtMan { get; init; }

    protected override Picture Teller => HurtMan;
}
