namespace Brotevo;

/// <summary>The son who came home. His money is gone after the first part, and he turns round after the second.</summary>
public sealed class WeekTwelveGameManager : PartsWeekManager
{
    protected override Picture Grows { get; } = Pen.Draw(pen => Things.Heart(pen, Coral));

    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(WeekTwelveGenericNpc) => new WeekTwelveGenericNpc
        {
            m_kiroConversation = cue.Talk("m_kiroConversation"), m_afterKiroConversation = cue.Talk("m_afterKiroConversation"),
            thirdQuiz = cue.Quiz("thirdQuiz"), m_finalConversation = cue.Talk("m_finalConversation"), onFinish = After(cue),
        },
        nameof(WeekTwelveGenericNpc2) => new WeekTwelveGenericNpc2 { onFinish = After(cue) },
        _ => null,
    };

    protected override TimeLapse NewPart(SceneObject start, SceneObject clock) =>
        m_startScene is null
            ? new ControlSceneWeekTwelve { m_KiroStartPosition = start, m_timer = clock }
            : new ControlSceneWeekEleven { m_KiroStartPosition = start, m_timer = clock };
}

/// <summary>The first part of week 12; the next ones are like those of week 11.</summary>
public sealed class ControlSceneWeekTwelve : ControlSceneWeekEleven;

public sealed class WeekTwelveGenericNpc : AnsweredNpc;

public sealed class WeekTwelveGenericNpc2 : OnceAskingNpc;
