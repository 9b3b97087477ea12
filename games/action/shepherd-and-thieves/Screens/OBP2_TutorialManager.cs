namespace Kelmo.Games.OBomPastor2;

/// <summary>Explains the game over whatever is open, before the first round or when the child asks for help.</summary>
public sealed class OBP2_TutorialManager : PageTurner
{
    static readonly PerRun<Action?> onClose = new();
    static readonly PerRun<bool> isHelp = new(false);

    static ref Action? s_onClose => ref onClose.Value;

    /// <summary>Over a round that goes on afterwards: nothing may throw it away.</summary>
    public static bool IsHelp => isHelp.Value;

    public static void Show(Action onClose, bool isHelp = false)
    {
        (s_onClose, OBP2_TutorialManager.isHelp.Value) = (onClose, isHelp);
        Scenes.Add("Tutorial");
    }

    /// <summary>Back to the round from any page.</summary>
    public void Close()
    {
        if (m_loading) return;
        m_loading = true;
        OnLastPanelDone();
    }

    protected override void OnLastPanelDone()
    {
        s_onClose?.Invoke();
        Scenes.Remove("Tutorial");
    }
}
