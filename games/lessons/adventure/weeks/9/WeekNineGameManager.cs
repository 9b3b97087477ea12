namespace Brotevo;

/// <summary>The sower. Kiro runs by himself here; who has talked with him lets him run on.</summary>
public sealed class WeekNineGameManager : BaseGameManager
{
    /// <summary>Only here there is something to strike with, and a shield. What Kiro has learned before counts here too.</summary>
    public static readonly PlayerInfo Runner = new() { HasAttack = true, Level = PlayerInfo.Kiro.Level };

    public WeekNineGameManager() => PlayerInfo = Runner;

    internal static NpcBehaviour? Special(Cue cue) =>
        cue.Person.Is == nameof(GarotaTristeBehaviour) ? new GarotaTristeBehaviour { happy = Cue.Face(cue.Person.Figure, Mood.Laugh) } : null;

    protected override void OnNpcCollision(NpcBehaviour npc) => npc.Run(
        () =>
        {
            HudManager.Instance.HandleRunning();
            m_player!.HandleRunning();
            PlayGameplayMusic(m_gameplayAudio);
        },
        AnswerQuestion);
}

/// <summary>Sad about her dry little plant, until Kiro has answered her.</summary>
public sealed class GarotaTristeBehaviour : GenericNPCBehaviour
{
    public required Picture happy { get; init; }

    public override bool Run(Action onFinish, Action<bool> onAnswerCallback)
    {
        m_animator!.SetBool("Feliz", false);
        base.Run(onFinish, onAnswerCallback);
        return false;
    }

    protected override void OnFinishSecondQuiz()
    {
        NpcSprite = happy;
        base.OnFinishSecondQuiz();
        m_animator!.SetBool("Feliz", true);
        Object.Find<FigureView>()?.Do(Gesture.Glad);
    }
}
