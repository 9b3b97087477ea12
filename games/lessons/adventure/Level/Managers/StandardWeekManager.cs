namespace Brotevo;

// How a week goes on after a talk. Each kind does a little more than the one before.

/// <summary>Who has talked with Kiro stays where he is, and Kiro runs on.</summary>
public abstract class TalkingWeekManager : UpdatedBaseGameManager
{
    protected override void OnNpcCollision(NpcBehaviour npc) => npc.Run(() => FinishTalk(npc), AnswerQuestion);

    protected virtual void FinishTalk(NpcBehaviour npc)
    {
        HudManager.Instance.HandleRunning();
        PlayGameplayMusic(m_gameplayAudio);
        m_kiroPlayer.OnNPCFinishTalk();
    }

    /// <summary>He can't be met again.</summary>
    protected static void Deafen(NpcBehaviour npc)
    {
        if (npc.Object.Find<BoxCollider>() is BoxCollider box) box.Object.Remove(box);
    }
}

/// <summary>He also doesn't hear Kiro any more.</summary>
public abstract class DeafeningWeekManager : TalkingWeekManager
{
    protected override void FinishTalk(NpcBehaviour npc)
    {
        base.FinishTalk(npc);
        Deafen(npc);
    }
}

/// <summary>He fades away.</summary>
public abstract class FadingWeekManager : DeafeningWeekManager
{
    const float FadeSeconds = 1;

    protected override void FinishTalk(NpcBehaviour npc)
    {
        base.FinishTalk(npc);
        npc.Object.Find<Visual>()?.Object.FadeTo(0, FadeSeconds);
    }
}

/// <summary>Most weeks: the green arrow leads on the talk with whom Kiro met last.</summary>
public abstract class StandardWeekManager : FadingWeekManager
{
    NpcBehaviour? m_npc;

    public override void OnNpcChangeState() => m_npc?.ChangeNPCState();

    protected override void OnNpcCollision(NpcBehaviour npc)
    {
        m_npc = npc;
        base.OnNpcCollision(npc);
    }
}
