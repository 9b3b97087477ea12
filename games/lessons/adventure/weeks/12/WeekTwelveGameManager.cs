namespace Brotevo;

/// <summary>The son who came home. The way back is the same as the way out, and the father comes to meet him.</summary>
public sealed class WeekTwelveGameManager : PartsWeekManager
{
    const float RunSeconds = 1.5f, RunWay = 12;

    WeekTwelveGenericNpc2 father = null!;

    protected override Picture Grows { get; } = Pen.Draw(pen => Things.Heart(pen, Coral));

    internal override NpcBehaviour? Special(Cue cue) => cue.Person.Is switch
    {
        nameof(WeekTwelveGenericNpc) => new WeekTwelveGenericNpc
        {
            m_kiroConversation = cue.Talk("m_kiroConversation"), m_afterKiroConversation = cue.Talk("m_afterKiroConversation"),
            thirdQuiz = cue.Quiz("thirdQuiz"), m_finalConversation = cue.Talk("m_finalConversation"), onFinish = After(cue),
        },
        nameof(WeekTwelveGenericNpc2) when cue.Person.Does == nameof(Gesture.Run) => father = new WeekTwelveGenericNpc2 { onFinish = RunHome },
        nameof(WeekTwelveGenericNpc2) => new WeekTwelveGenericNpc2 { onFinish = After(cue) },
        _ => null,
    };

    protected override TimeLapse NewPart(SceneObject start, SceneObject clock) =>
        m_startScene is null ? new ControlSceneWeekTwelve { m_KiroStartPosition = start, m_timer = clock } : new ControlSceneWeekEleven { m_KiroStartPosition = start, m_timer = clock };

    /// <summary>The son stands on the road, and his father sees him from far away.</summary>
    internal override void Dress(Scene scene, LevelMap map)
    {
        base.Dress(scene, map);
        const float Arm = 1.2f;
        SceneObject look = father.Object.Child("Look")!;
        look.X = RunWay;
        father.Object.Add(new SceneObject("Son", at: (-Arm, 0), scale: LevelScene.Pixel, order: -2) { new FigureView(Cast.YoungerSonPoor, Gesture.Glad) { Also = [Gesture.Run] } });
        bool hasSeen = false;
        father.Object.Add(new EachFrame(() =>
        {
            if (hasSeen || m_kiroPlayer.Object.WorldPosition.X < father.Object.X - RunWay) return;
            hasSeen = true;
            look.Find<FigureView>()!.WalkTo(father.Object.WorldPosition, RunSeconds, Gesture.Run);
        }));
    }

    void RunHome()
    {
        foreach (SceneObject it in father.Object.Children)
            it.Find<FigureView>()?.WalkTo(it.WorldPosition + new Vector2(RunWay, 0), RunSeconds, Gesture.Run);
        father.Object.FadeTo(0, RunSeconds);
    }
}

/// <summary>The first part of week 12; the next ones are like those of week 11.</summary>
public sealed class ControlSceneWeekTwelve : ControlSceneWeekEleven;

public sealed class WeekTwelveGenericNpc : AnsweredNpc;

public sealed class WeekTwelveGenericNpc2 : OnceAskingNpc;
