using Dravon.Mekto;

namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Kiro asks and Jesus answers, two times; the arrow comes as soon as his answer is there. Then the board with its pages opens.</summary>
public sealed class JAA2_TutorialController : PageTurner
{
    const float Dark = 0.7f, Unrolling = 3;

    readonly SpokenText voice = new();
    int speaker = -1;

    /// <summary>Kiro's, then that of Jesus.</summary>
    public required SpeechBubble[] m_speechs;

    /// <summary>Stands over the bubble of who is not known yet.</summary>
    public required Picture?[] m_jesusNameTexts;

    public required SceneObject m_blackLayer, m_nextArrow, m_tutorialBoard;

    /// <summary>What is said now goes on.</summary>
    public bool m_showing = true;

    /// <param name="who">0 is Kiro, 1 is Jesus.</param>
    public bool IsSpeaking(int who) => speaker == who && voice.IsSpeaking;

    public void NextDialog() => m_showing = false;

    public void NextTutorial() => NextPanel();

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(voice);
        m_blackLayer.Alpha = 0;
        foreach (SpeechBubble bubble in m_speechs)
        {
            bubble.Fill = 0;
            bubble.Words.Active = false;
        }
    }

    protected override void OnFirstFrame() => Run(Talk());

    protected override void OnLastPanelDone() => MinigameManager.instance!.PlayNext();

    IEnumerator<Wait> Talk()
    {
        yield return m_blackLayer.FadeTo(Dark, Dark);
        foreach (Term[] exchange in Texts.Story("talk").Chunk(m_speechs.Length))
        {
            yield return Run(Speak(who: 0, exchange[0].Now));
            yield return Wait.Until(() => !voice.IsSpeaking || Input.AnythingPressed);          // who taps needn't hear him out
            yield return Run(Speak(who: 1, exchange[1].Now));
            m_showing = m_nextArrow.Active = true;
            yield return Wait.Until(() => !m_showing);
            m_nextArrow.Active = false;
            speaker = -1;
            voice.Hush();
            foreach (SpeechBubble bubble in m_speechs) bubble.Words.Active = false;
            foreach (SpeechBubble bubble in m_speechs.Reverse()) yield return Roll(bubble, from: 1, to: 0);
        }
        m_tutorialBoard.Active = true;
    }

    IEnumerator<Wait> Speak(int who, string words)
    {
        SpeechBubble bubble = m_speechs[who];
        bubble.Say(words);
        bubble.Words.Active = false;
        yield return Roll(bubble, from: 0, to: 1);
        var typing = new JAA2_AutoType { m_letterPause = 0.03f };
        bubble.Words.Add(typing);
        if (m_jesusNameTexts[who] is Picture name) bubble.Words.Add(new Prop(name, at: (0, 44)));
        bubble.Words.Active = true;
        speaker = who;
        voice.Text = words;
        yield return Wait.Until(() => typing.GetFinished() || Input.AnythingPressed);
        typing.FinishText();                                          // who taps sees the whole line at once
    }

    static Tween Roll(SpeechBubble bubble, float from, float to) => bubble.Change(from, to, 1 / Unrolling, fill => bubble.Fill = fill);
}
