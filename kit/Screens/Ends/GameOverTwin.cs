namespace Kelmo.Games.Generics;

/// <summary>What both game-over screens do: the game stands still, and the child tries the level again or leaves it.</summary>
public abstract class GameOverTwin<T> : Component where T : GameOverTwin<T>
{
    static readonly PerRun<(string Level, string Menu, Why? Why)> request = new();

    protected static ref string m_levelToReload => ref request.Value.Level;
    protected static ref string m_menu => ref request.Value.Menu;

    /// <summary>What the panel shows of the reason.</summary>
    internal static ref Why? m_why => ref request.Value.Why;

    public void ReloadLevel() => Go(m_levelToReload);

    public void QuitLevel() => Go(m_menu);

    protected abstract void Load(string scene);

    protected override void OnFirstFrame()
    {
        Led.Loses();
        Tweens.AllInRealTime = true;
        Time.Scale = 0;
    }

    void Go(string scene)
    {
        Time.Scale = 1;
        Load(scene);
    }
}
