namespace Kelmo.Games.JardimDeSalomao;

/// <summary>Leads from the menu through the garden to the tower, with another tune for each drawing.</summary>
public sealed class SS1_GameManager : PrefixedManager
{
    /// <summary>Played with a picture of the story.</summary>
    public required AudioClip sceneTheme;

    /// <summary>In turn, between two pictures.</summary>
    public required IReadOnlyList<AudioClip> levelSongs;

    public int songIndex;

    static readonly PerRun<SS1_DrawInfos?> planted = new();

    /// <summary>What was planted last: the king shows it to his guests.</summary>
    public static SS1_DrawInfos? Planted { get => planted.Value; set => planted.Value = value; }

    public static SS1_GameManager instance => Running<SS1_GameManager>();

    public void SetSceneSong() => PlayMusic(sceneTheme);

    public void SetLevelSong()
    {
        songIndex = (songIndex + 1) % levelSongs.Count;
        PlayMusic(levelSongs[songIndex]);
    }
}
