using Engine.Physics;

namespace Brotevo;

/// <summary>Most weeks: who has talked with Kiro fades away, and he runs on.</summary>
public abstract class StandardWeekManager : UpdatedBaseGameManager
{
    const float FadeSeconds = 1;

    NpcBehaviour? m_npc;

    public override void OnNpcChangeState() => m_npc?.ChangeNPCState();

    protected override void OnNpcCollision(NpcBehaviour npc)
    {
        m_npc = npc;
        npc.Run(() => FinishTalk(npc), AnswerQuestion);
    }

    void FinishTalk(NpcBehaviour npc)
    {
        HudManager.Instance.HandleRunning();
        if (npc.Object.Find<BoxCollider>() is BoxCollider box) box.Object.Remove(box);
        PlayGameplayMusic(m_gameplayAudio);
        m_kiroPlayer.OnNPCFinishTalk();
        npc.Object.Find<Visual>()?.Object.FadeTo(0, FadeSeconds);
    }
}
