namespace Kelmo.Games.JonasFormas;

/// <summary>Knows how far Jonah has come, also when a level is begun again, and plays its tune.</summary>
public sealed class HJ2_GameManager : PrefixedManager
{
    /// <summary>One for each level.</summary>
    public required IReadOnlyList<AudioClip> levelThemeSongs;

    const float BubblesApart = 1.5f, BubblesVolume = 0.2f;

    readonly AudioClip level3SoundEffect = Sounds.Effect("bubbles");

    int levelIndex;

    public static HJ2_GameManager instance => Running<HJ2_GameManager>();

    internal HJ2_LevelSettings GetCurrentLevel() => HJ2_LevelSettings.Read()[levelIndex];

    public int GetLevelIndex() => levelIndex;

    public void AddLevelIndex()
    {
        levelIndex++;
        if (levelIndex == HJ2_LevelSettings.Sea) Run(Bubble());
        if (levelIndex < levelThemeSongs.Count) PlayMusic(levelThemeSongs[levelIndex]);
    }

    /// <summary>As long as he is on the ground of the sea.</summary>
    IEnumerator<Wait> Bubble()
    {
        do
        {
            yield return Wait.Seconds(BubblesApart * level3SoundEffect.Seconds);
            level3SoundEffect.Play(BubblesVolume);
        }
        while (levelIndex == HJ2_LevelSettings.Sea);
    }
}

/// <summary>The buttons of the menu.</summary>
public sealed class HJ2_Menu : PrefixedMenu;
