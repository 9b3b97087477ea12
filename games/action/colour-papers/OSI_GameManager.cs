namespace Kelmo.Games.ServoImpiedoso;

/// <summary>Knows the level and the chances that are left. A new one comes with the menu, and begins with the first level.</summary>
public sealed class OSI_GameManager : PrefixedManager
{
    /// <summary>The level, from 0 on.</summary>
    public int index_;

    /// <summary>Chances.</summary>
    public int life;

    public OSI_GameManager() => victoryScene = "Final";

    public static OSI_GameManager Instance => Running<OSI_GameManager>();

    public required IReadOnlyList<OSI_LevelSettings> levels { get; init; }

    public OSI_LevelSettings getLevel() => levels[index_];
}
