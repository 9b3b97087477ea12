namespace Brotevo;

/// <summary>The good Samaritan, who ends the level.</summary>
public sealed class ClassSevenGameManager : TalkingWeekManager
{
    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(ThiefClassSevenBehaviour) => Fill(new ThiefClassSevenBehaviour(), cue),
        nameof(PriestClassSevenBehaviour) => Fill(new PriestClassSevenBehaviour(), cue),
        nameof(LeviataClassSevenBehaviour) => Fill(new LeviataClassSevenBehaviour(), cue),
        nameof(ThiefGoodClassSevenBehaviour) => Fill(new ThiefGoodClassSevenBehaviour(), cue),
        nameof(SamaritanoClassSevenBehaviour) => Fill(new SamaritanoClassSevenBehaviour { HurtMan = Cue.Face("Hurt man") }, cue),
        _ => null,
    };

    protected override void FinishTalk(NpcBehaviour npc)
    {
        if (npc is not SamaritanoClassSevenBehaviour)
        {
            base.FinishTalk(npc);
            return;
        }
        m_kiroPlayer.OnNPCFinishTalk();
        HandleFinishGame();
    }

    /// <summary>All of them say and ask equally much.</summary>
    static RoadBehaviour Fill(RoadBehaviour person, Cue cue)
    {
        (person.IntroductionConversation, person.PosIntro, person.FirstQuiz) = (cue.Hello, cue.Tells, cue.Asks);
        (person.PosQuizOne, person.SecondQuiz, person.EndingConversation) = (cue.Then, cue.AsksToo, cue.Goodbye);
        return person;
    }
}
