namespace Kelmo.Games.Generics;

/// <summary>
/// Explains something over the running game, in a scene of its own. Any tap or key leads on, beside the buttons of its pages.
/// <code>PagesOverGame.Show("GameTutorialScene", Begin)</code>
/// </summary>
public sealed class PagesOverGame : PageTurner
{
    /// <summary>Seconds until a page can be left, so that a double tap doesn't turn two.</summary>
    const float Least = 0.35f;

    static readonly PerRun<Action?> then = new();

    int shown = -1;
    double since;

    /// <param name="scene">Has one of these, with its pages.</param>
    /// <param name="closed">Told when the last page has been left.</param>
    public static void Show(string scene, Action? closed)
    {
        then.Value = closed;
        Scenes.Add(scene);
    }

    /// <summary>Leaves out what is still to be read: <c>page.LeadBack(pages.Close)</c></summary>
    public void Close()
    {
        if (m_loading) return;
        m_loading = true;
        OnLastPanelDone();
    }

    protected override void OnFrame()
    {
        if (shown != m_currentPanel) (shown, since) = (m_currentPanel, Time.RealNow);       // also when a button has turned the page
        if (AnyPress.On(Object.Scene) && Time.RealNow - since >= Least) NextPanel();
    }

    protected override void OnLastPanelDone()
    {
        Scenes.Remove(Object.Scene!.Name);
        then.Value?.Invoke();
    }
}
