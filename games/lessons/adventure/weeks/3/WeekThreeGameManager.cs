/*
 * Turns the cue's general slots into the fields each person's script expects, and decides what
 * follows a finished talk. The same slot can land under different names: cue.Then becomes
 * PosQuizConv for one and MidleConversation for another.
 */
namespace Brotevo;

/// <summary>The birth of Jesus. The holy family ends the level.</summary>
public sealed class WeekThreeGameManager : TalkingWeekManager
{
    /// <summary>
    /// DonoHospedariaBehaviour takes no Goodbye because his story ends on a quiz; SoldadoBehaviour
    /// gets only the laughing face for his ending here.
    /// </summary>
    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(SoldadoBehaviour) => new SoldadoBehaviour { HappySprite = Cue.Face("Soldier", Mood.Laugh) },
        nameof(DonoHospedariaBehaviour) => new DonoHospedariaBehaviour
        {
            IntroductionConversation = cue.Hello, PosIntroConv = cue.Tells, FirstQuiz = cue.Asks, PosQuizConv = cue.Then, SecondQuiz = cue.AsksToo,
        },
        nameof(PastorBehaviour) => new PastorBehaviour
        {
            IntroductionConversation = cue.Hello, PosIntroCon = cue.Tells, FirstQuiz = cue.Asks, EndingConversation = cue.Goodbye,
        },
        nameof(AnjoBehaviour) => new AnjoBehaviour { IntroductionConversation = cue.Hello, FirstQuiz = cue.Asks, EndingConversation = cue.Goodbye },
        nameof(SabioBehaviour) => new SabioBehaviour
        {
            IntroductionConversation = cue.Hello, FirstQuiz = cue.Asks, MidleConversation = cue.Then,
            SecondQuiz = cue.AsksToo, EndingConversation = cue.Goodbye,
        },
        nameof(JesusMariaJoseBehaviour) => new JesusMariaJoseBehaviour { IntroductionConversation = cue.Hello, PosIntroConv = cue.Tells },
        _ => null,
    };

    protected override void FinishTalk(NpcBehaviour npc)
    {
        // The family's talk goes straight to HandleFinishGame and skips the base handling that
        // everybody else gets.
        if (npc is JesusMariaJoseBehaviour) HandleFinishGame();
        else base.FinishTalk(npc);
    }
}
