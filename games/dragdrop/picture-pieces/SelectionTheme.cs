namespace Kelmo.Games.GenteTaBiblia;

/// <summary>Leads from the first screen to the sheet of the week.</summary>
public sealed class SelectionTheme : MenuController
{
    public SelectionTheme()
    {
        m_nextScene = Week.Lesson;
        m_soundTrack = Week.Music;
    }
}
