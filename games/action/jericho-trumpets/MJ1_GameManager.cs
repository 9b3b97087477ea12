namespace Kelmo.Games.MurosDeJerico;

/// <summary>Leads from the menu through the game to the victory, and keeps the music out of the trumpets' way.</summary>
public sealed class MJ1_GameManager : PrefixedManager
{
    const float FadeSeconds = 0.4f;

    public static MJ1_GameManager instance => Running<MJ1_GameManager>();

    /// <summary>It is silent while notes have to be told apart.</summary>
    public void LetMusicPlay(bool plays) => Object.Change(audioS.Volume, plays ? musicVolume : 0, FadeSeconds, volume => audioS.Volume = volume);
}

/// <summary>The buttons of the menu.</summary>
public sealed class MJ1_Menu : PrefixedMenu;
