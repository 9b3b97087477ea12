namespace Kelmo.Games.Generics;

/// <summary>
/// What the game scene of a <see cref="PrefixedManager"/> has around its play: a pause with its panel, the way back to the
/// menu, a new try, and the mute button.
/// </summary>
public abstract class PrefixedHud : Component
{
    static readonly PerRun<PrefixedHud?> running = new();

    /// <summary>Shown while the game stands still.</summary>
    public PausePanel? pauseBack;

    public bool muted;

    protected static PrefixedManager Manager => PrefixedManager.Any;

    public static T Running<T>() where T : PrefixedHud =>
        running.Value is T hud && hud.Alive() ? hud : throw new InvalidOperationException($"No {typeof(T).Name} is in the loaded scenes");

    /// <summary>The panel with its buttons, ready to be put into the canvas.</summary>
    public PausePanel MakePausePanel() => pauseBack = new PausePanel(ReturnGame, RestartGame, QuitGame, MuteGame);

    public virtual void PauseGame()
    {
        if (pauseBack is not null) pauseBack.Active = true;
        Time.Scale = 0;
    }

    public virtual void ReturnGame()
    {
        if (pauseBack is not null) pauseBack.Active = false;
        Time.Scale = 1;
    }

    /// <summary>Back to the game's own menu.</summary>
    public virtual void QuitGame()
    {
        Time.Scale = 1;
        Manager.GoToMenu();
    }

    public virtual void RestartGame()
    {
        Time.Scale = 1;
        Manager.RestartGame();
    }

    /// <summary>Silences everything, or lets it sound again.</summary>
    public void MuteGame()
    {
        muted = !muted;
        World.Current.Mixer.Volume = muted ? 0 : 1;
        pauseBack?.ShowMuted(muted);
    }

    /// <summary>An earlier scene may have been left in silence: the button tells the truth.</summary>
    protected override void OnCreated()
    {
        if (running.Value is PrefixedHud before && before != this && before.Alive()) before.Object.Destroy();
        running.Value = this;
        muted = World.Current.Mixer.Volume == 0;
        pauseBack?.ShowMuted(muted);
    }
}
