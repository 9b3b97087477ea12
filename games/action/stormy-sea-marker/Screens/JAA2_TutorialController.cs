using Dravon.Mekto;

namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Kiro asks and Jesus answers, two times. Then the board with its pages opens.</summary>
public sealed class JAA2_TutorialController : Dialogue
{
    /// <summary>Stands over the bubble of who is not known yet.</summary>
    public required Picture?[] m_jesusNameTexts;

    public void NextTutorial() => NextPanel();

    protected override void OnSpeech(int who)
    {
        if (m_jesusNameTexts[who] is Picture name) m_speechs[who].Words.Add(new Prop(name, at: (0, 44)));
    }

    protected override void OnLastPanelDone() => MinigameManager.instance!.PlayNext();
}
