namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Kiro and Jesus talk, two times each. The arrow comes as soon as somebody's words are there: who has heard them needn't wait for the voice.</summary>
public sealed class JAA1_TutorialController : Component
{
    const float Dark = 0.7f, Unrolling = 3;

    readonly SpokenText voice = new();

    /// <summary>Kiro's, then that of Jesus.</summary>
    public required SpeechBubble[] m_speechs;

    public required SceneObject m_blackLayer, m_nextArrow;

    /// <summary>What is said now goes on.</summary>
    public bool m_showing = true;

    /// <summary>Who speaks: 0 is Kiro, 1 is Jesus; -1 is nobody.</summary>
    public int Speaker { get; private set; } = -1;

    public bool IsSpeaking(int who) => Speaker == who && voice.IsSpeaking;

    public void NextDialog() => m_showing = false;

    protected override void OnCreated()
    {
        Object.Add(voice);
        m_blackLayer.Alpha = 0;
        foreach (SpeechBubble bubble in m_speechs) Empty(bubble);
    }

    protected override void OnFirstFrame() => Run(Talk());

    IEnumerator<Wait> Talk()
    {
        yield return m_blackLayer.FadeTo(Dark, Dark);
        Term[] lines = Texts.Story("talk");
        for (int line = 0; line < lines.Length; line += 2)
        {
            for (Speaker = 0; Speaker < 2; Speaker++)
            {
                SpeechBubble bubble = m_speechs[Speaker];
                bubble.Say(lines[line + Speaker].Now);
                bubble.Words.Active = false;
                yield return bubble.Change(0, 1, 1 / Unrolling, fill => bubble.Fill = fill);
                var typing = new AutoType { m_letterPause = 0.03f };
                bubble.Words.Add(typing);
                bubble.Words.Active = true;
                voice.Text = lines[line + Speaker].Now;
                yield return Wait.Until(typing.IsFinished);
                m_showing = m_nextArrow.Active = true;
                bool isAnswered = Speaker == 0;                       // the answer comes by itself, the next talk when the child wants it
                yield return Wait.Until(() => !m_showing || (isAnswered && !voice.IsSpeaking));
                m_nextArrow.Active = false;
            }
            voice.Hush();
            Speaker = -1;
            foreach (SpeechBubble bubble in m_speechs) bubble.Words.Active = false;
            foreach (SpeechBubble bubble in m_speechs.Reverse()) yield return bubble.Change(1, 0, 1 / Unrolling, fill => bubble.Fill = fill);
        }
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        Scenes.Load("Game");
    }

    static void Empty(SpeechBubble bubble)
    {
        bubble.Fill = 0;
        bubble.Words.Active = false;
    }
}
