namespace Kelmo.Games.DoisFundamentos;

/// <summary>Leads from the menu through two houses and two storms, and knows on which ground the child builds now.</summary>
public sealed class DF1_GameManager : PrefixedManager
{
    /// <summary>For the second house.</summary>
    public AudioClip? gameTheme;

    /// <summary>How to build has been shown.</summary>
    public bool tutorialDone;

    /// <summary>Sand; else rock.</summary>
    public bool sand;

    /// <summary>0 for the first house, 1 for the other one.</summary>
    public int levelIndex;

    /// <summary>Parts that came to a wrong place.</summary>
    public int mistakes;

    public static DF1_GameManager instance => Running<DF1_GameManager>();

    public void PlayGameSound() => PlayMusic(gameTheme);

    public void PlayFinalSound() => PlayMusic(victoryTheme);

    /// <summary>In the storm only wind and rain are heard.</summary>
    public override void GoToVictory()
    {
        isPlaying = false;
        audioS.Stop();
        proxScene = victoryScene;
        changeScene();
    }
}
