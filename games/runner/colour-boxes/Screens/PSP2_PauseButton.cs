namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>In the pause the bar stands still, and so does the music, which is as long as the game.</summary>
public sealed class PSP2_PauseButton(PSP2_GameManager game) : Component
{
    bool isOpen;

    public static SceneObject Build(PSP2_GameManager game)
    {
        var pause = new PSP2_PauseButton(game);
        SceneObject button = TopRow.Pause(pause.Open);
        button.Add(pause);
        return button;
    }

    /// <summary>Who leaves from the pause hears the next music fade into this one, which must not wait for ever.</summary>
    protected override void OnDestroyed()
    {
        if (isOpen) AudioController.Instance.Resume(AudioController.SoundType.Music);
    }

    void Open()
    {
        if (game.IsOver) return;
        isOpen = true;
        game.bar.shouldStart = false;
        AudioController.Instance.Pause(AudioController.SoundType.Music);
        PauseModalController.Show("Game", TopRow.Menu, GoOn);
    }

    void GoOn()
    {
        isOpen = false;
        game.bar.shouldStart = game.canRunTimer;
        AudioController.Instance.Resume(AudioController.SoundType.Music);
    }
}
