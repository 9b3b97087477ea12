/*
 * Makes the people on the road and sorts the ends of their talks: the Samaritan's finishes the
 * game, and the others go to the base class.
 */
namespace Brotevo;

/// <summary>The good Samaritan, who ends the level.</summary>
public sealed class ClassSevenGameManager : TalkingWeekManager
{
    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(ThiefClassSevenBehaviour) => new ThiefClassSevenBehaviour().With(cue),
        nameof(PriestClassSevenBehaviour) => new PriestClassSevenBehaviour().With(cue),
        nameof(LeviataClassSevenBehaviour) => new LeviataClassSevenBehaviour().With(cue),
        nameof(ThiefGoodClassSevenBehaviour) => new ThiefGoodClassSevenBehaviour().With(cue),
        nameof(SamaritanoClassSevenBehaviour) => new SamaritanoClassSevenBehaviour { HurtMan = Cue.Face("Hurt man", Mood.Laugh) }.With(cue),
        _ => null,
    };

    protected override void FinishTalk(NpcBehaviour npc)
    {
        if (npc is not SamaritanoClassSevenBehaviour)
        {
            base.FinishTalk(npc);
            return;
        }
        // The Samaritan's branch passes over base.FinishTalk, so Kiro's talk has to be ended here
        // before the game is finished.
        m_kiroPlayer.OnNPCFinishTalk();
        HandleFinishGame();
    }
}
