namespace Kelmo.Games.DanielNaCova;

/// <summary>Explains the game, counts the hearts of all three parts, and shows what comes after each.</summary>
public sealed class DCL1_UIController : PrefixedHud
{
    public const int Hearts = 5;

    public required SceneObject tutorial, gameplay, defeat;

    /// <summary>A panel for each part: its pictures in their order, and what they tell.</summary>
    public required IReadOnlyList<SceneObject> victory;

    public required HeartRow lifeDisplay;

    public int lives = Hearts;

    readonly AudioClip gameover = Sounds.Effect("harp-down"), newLevel = Sounds.Effect("whoosh"),
        howtoplaySound = Sounds.Effect("pop"), heartLost = Sounds.Effect("heart-lost");

    /// <summary>A text is being read aloud: no second one begins.</summary>
    bool isAudioPlaying;

    public static DCL1_UIController instance => Running<DCL1_UIController>();

    /// <summary>The child can carry numbers now.</summary>
    public bool IsPlaying => gameplay.Active && !defeat.Active && !victory.Any(panel => panel.Active);

    static DCL1_LevelController Level => DCL1_LevelController.instance;

    public bool GetAudioPlaying() => isAudioPlaying;

    public void SetAudioPlaying(bool playing) => isAudioPlaying = playing;

    /// <summary>The last page has been read.</summary>
    public void Begin()
    {
        tutorial.Active = false;
        gameplay.Active = true;
        Level.CreateLevel();
    }

    public void HowToPlay()
    {
        howtoplaySound.Play();
        Level.Enlarge();
    }

    /// <summary>One for each check that went wrong, however many pictures were.</summary>
    public void DecreaseLife()
    {
        lives--;
        lifeDisplay.Show(lives);
        heartLost.Play();
        if (lives > 0) return;
        Object.Later(1, () =>
        {
            Led.LosesAll();                                           // the story begins anew
            defeat.Active = true;
            gameover.Play();
        });
    }

    public void FinishLevel() => victory[Level.levelIndex].Active = true;

    /// <summary>On from a part that was won.</summary>
    public void Nextlevel()
    {
        newLevel.Play();
        isAudioPlaying = false;                                       // the panel's voice falls silent with it
        if (Level.levelIndex == victory.Count)
        {
            Manager.GoToVictory();
            return;
        }
        foreach (SceneObject panel in victory) panel.Active = false;
        Level.CreateLevel();
    }
}
