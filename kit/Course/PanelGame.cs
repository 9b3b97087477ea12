namespace Kelmo.Games.Generics;

/// <summary>
/// Leads a puzzle whose results come on panels of its own scene, and counts down meanwhile. The clock waits for the tutorial
/// and the child's first move; who won sets <see cref="shouldStartTimer"/> back, so that a solved puzzle isn't lost any more.
/// </summary>
public abstract class PanelGame : Component
{
    /// <summary>Shows the time that is left, as 01:05, from the first moment that counts.</summary>
    public Label? timerText;

    public bool shouldStartTimer;

    /// <summary>Seconds.</summary>
    public float timer, initialTimer;

    readonly FirstMove move;

    protected PanelGame() => move = new(() => IsOn);

    /// <summary>What is pressed then is a move.</summary>
    protected virtual bool IsOn => shouldStartTimer;

    /// <summary>The clock stands still whenever a child who is led hesitates.</summary>
    protected virtual bool ClockWaits => false;

    /// <summary>Once, when time is up.</summary>
    protected abstract void TimeIsUp();

    protected override void OnFirstFrame()
    {
        timer = initialTimer;
        move.WaitsAgain = ClockWaits;
        Object.Add(move);
    }

    protected override void OnFrame()
    {
        if (!shouldStartTimer) return;
        if (move.IsMade) timer -= Time.Delta;
        if (timer > 0)
        {
            if (timerText is not null) timerText.Text = ClockText.Long(timer);
            return;
        }
        shouldStartTimer = false;
        TimeIsUp();
    }
}

/// <summary>The menu, or any scene that has its own music and buttons to others.</summary>
public class PanelMenu : Component
{
    readonly FirstOnly leaves = new();

    public AudioClip? music;

    /// <summary>A second press while the scene is on its way does nothing.</summary>
    public void GoToScene(string name)
    {
        if (leaves.Take()) Scenes.Load(name);
    }

    public void GoToSceneASync(string name) => GoToScene(name);

    protected override void OnFirstFrame()
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        AudioController.Instance.Play(music, AudioController.SoundType.Music);
    }
}

/// <summary>The last scene, which leads to the party.</summary>
public class PanelVictory : PanelMenu
{
    public void Congratulations() => CongratulationsController.Show("GameSelection");
}
