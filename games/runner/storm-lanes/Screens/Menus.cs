/*
 * Holds the controllers of menu, tutorial and lost game; the tutorial's last page and a replay
 * both load "Game".
 */
namespace Kelmo.Games.JesusAcalmaTempestade;

public sealed class JAT1_MenuController : MenuController;

/// <summary>Two pages, then the storm.</summary>
public sealed class JAT1_TutorialController : PageTurner
{
    public void LoadNextScene() => NextPanel();

    protected override void OnLastPanelDone()
    {
        // Music is silenced before the load, since the game starts its own.
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        Scenes.Load("Game");
    }
}

/// <summary>After the third broken heart.</summary>
public sealed class JAT1_GameOverController : Component
{
    public void Replay() => Scenes.Load("Game");
}
