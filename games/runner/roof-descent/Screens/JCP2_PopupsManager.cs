namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>The panels over the house: how to steer, and why the game was lost. Closing one goes on with what it was opened for.</summary>
public sealed class JCP2_PopupsManager : Component
{
    public enum PopupMode { Tutorial, GameOverTime, GameOverLife }

    static readonly PerRun<Action?> close = new();
    static readonly PerRun<PopupMode> mode = new();

    readonly FirstOnly closed = new();

    public required SceneObject m_tutorialCanvas, m_gameOverTimeCanvas, m_gameOverLifeCanvas;

    static ref Action? s_onClose => ref close.Value;

    static ref PopupMode s_mode => ref mode.Value;

    public static void Show(Action onClose, PopupMode mode)
    {
        (s_onClose, s_mode) = (onClose, mode);
        Scenes.Add("Popups");
    }

    public void Close()
    {
        if (!closed.Take()) return;
        Action? goOn = s_onClose;
        s_onClose = null;
        Scenes.Remove("Popups");
        goOn?.Invoke();
    }

    protected override void OnFirstFrame() => (s_mode switch
    {
        PopupMode.GameOverTime => m_gameOverTimeCanvas,
        PopupMode.GameOverLife => m_gameOverLifeCanvas,
        _ => m_tutorialCanvas,
    }).Active = true;
}
