namespace Kelmo.Games.TorreDeBabel1;

/// <summary>The ways between the screens of the game.</summary>
public sealed class TB_SceneManager : Component
{
    public void GoToEndScene() => Scenes.Load("TorreDeBabel_Victory");

    public void GoToMenu() => Scenes.Load("TorreDeBabelMain");

    public void GoToGameplay() => Scenes.Load("TorreDeBabel_Gameplay");
}

/// <summary>The way into the game and out of it.</summary>
public sealed class TB_MenuManager : Component
{
    public AudioClip? backgroundSound;

    /// <summary>Buttons that click by themselves need none.</summary>
    public AudioClip? clickSound;

    public void GoToGameplay()
    {
        clickSound.Play();
        Scenes.Load("TorreDeBabel_Gameplay");
    }

    public void LeaveGame()
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        WayOut.ToShelf();
    }

    protected override void OnFirstFrame() => AudioController.Instance.Play(backgroundSound, AudioController.SoundType.Music);
}

public sealed class TB_VictoryManager : Component
{
    public void EndGame() => CongratulationsController.Show("GameSelection", vertical: true);
}
