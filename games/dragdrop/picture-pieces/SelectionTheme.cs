namespace Kelmo.Games.GenteTaBiblia;

/// <summary>Leads from the first screen into the tent of the week.</summary>
public sealed class SelectionTheme : MenuController
{
    public SelectionTheme()
    {
        m_nextScene = Week.Lesson;
        m_soundTrack = Week.Music;
    }
}
