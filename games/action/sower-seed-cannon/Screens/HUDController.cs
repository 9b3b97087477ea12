namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>The lever, the seeds that are left, and what is said between two levels.</summary>
public sealed class HUDController : FoundSingleton<HUDController>
{
    const float Praise = 2.5f, Announces = 2.5f;

    public required Tally m_text;

    public required Lever m_lever;

    public required SceneObject m_congratulations, m_level, m_gameOver;

    public required Label m_levelText;

    /// <summary>Wheat for each level that is won.</summary>
    public required SceneObject[] Harvest { get; init; }

    public void PullLever() => m_lever.Pull();

    public void SetText(int seeds) => m_text.Count = seeds;

    public void Congratulate()
    {
        m_congratulations.Active = true;
        m_congratulations.Later(Praise, () => m_congratulations.Active = false);
    }

    public void ShowLevel(int level)
    {
        m_levelText.Text = $"{Texts.Get("level")} {level}";
        for (int i = 0; i < Harvest.Length; i++) Harvest[i].Active = i < level - 1;
    }

    /// <summary>The first level begins at once, each other one after its number has been seen.</summary>
    internal SceneObject[] LevelCards(int count, Action play)
    {
        var first = new SceneObject("First level", active: false);
        Object.Add(first);
        first.Add(new WhenShown(() => first.Later(0, play)));
        m_level.Add(new WhenShown(() => m_level.Later(Announces, play)));
        return [first, .. Enumerable.Repeat(m_level, count - 1)];
    }
}
