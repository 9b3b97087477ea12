namespace Kelmo.Games.Generics;

/// <summary>
/// Two people talk in turns before a darkened picture: each bubble unrolls, and its words are typed and read aloud. As soon as
/// the answer is there an arrow comes, with which the child leads on. The words are the game's "talk.1", "talk.2" and so on.
/// <code>
/// var talk = new Dialogue { m_speechs = [kiro, jesus], m_blackLayer = dark, AtEnd = () => Scenes.Load("Game") };
/// boy.View.TalksWhile = () => talk.IsSpeaking(0);
/// scene.Add(dark, boy, him, new Canvas { talk, kiro, jesus, talk.m_nextArrow });
/// </code>
/// </summary>
public class Dialogue : PageTurner
{
    const float Dark = 0.7f, Unrolling = 3;

    readonly SpokenText voice = new();
    int speaker = -1;

    public Dialogue()
    {
        m_nextArrow = new("Next", WayOn.Corner, active: false)
        {
            new RoundButton(Icon.Next, Olive, NextDialog, radius: 70) { Key = Key.Right, OtherKey = Key.Enter },
        };
        m_nextArrow.Add(WayOn.HandFor(m_nextArrow));
    }

    /// <summary>Of who asks, then of who answers.</summary>
    public required SpeechBubble[] m_speechs;

    public required SceneObject m_blackLayer;

    /// <summary>Holds the pages that follow, if any do.</summary>
    public SceneObject? m_tutorialBoard;

    /// <summary>What is said now goes on.</summary>
    public bool m_showing = true;

    public SceneObject m_nextArrow { get; }

    /// <param name="who">0 asks, 1 answers.</param>
    public bool IsSpeaking(int who) => speaker == who && voice.IsSpeaking;

    public void NextDialog() => m_showing = false;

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

    /// <summary>The words are on the bubble now, and nobody has seen them yet.</summary>
    protected virtual void OnSpeech(int who) { }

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
        if (m_tutorialBoard is null) NextPanel();
        else m_tutorialBoard.Active = true;
    }

    IEnumerator<Wait> Speak(int who, string words)
    {
        SpeechBubble bubble = m_speechs[who];
        bubble.Say(words);
        bubble.Words.Active = false;
        yield return Roll(bubble, from: 0, to: 1);
        var typing = new AutoType { m_letterPause = 0.03f };
        bubble.Words.Add(typing);
        OnSpeech(who);
        bubble.Words.Active = true;
        speaker = who;
        voice.Text = words;
        yield return Wait.Until(() => typing.IsFinished() || Input.AnythingPressed);
        typing.FinishText();                                          // who taps sees the whole line at once
    }

    static Tween Roll(SpeechBubble bubble, float from, float to) => bubble.Change(from, to, 1 / Unrolling, fill => bubble.Fill = fill);
}
