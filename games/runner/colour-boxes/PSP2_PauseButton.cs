namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>The music, which is the game's clock, stands still in the pause too.</summary>
static class PSP2_PauseButton
{
    public static SceneObject Build(PSP2_GameManager game) => TopRow.Pause(() =>
    {
        if (game.IsOver) return;
        game.bar.shouldStart = false;
        AudioController.Instance.Pause(AudioController.SoundType.Music);
        PauseModalController.Show(ColourBoxes.Main, "GameSelection", () =>
        {
            game.bar.shouldStart = true;
            AudioController.Instance.Resume(AudioController.SoundType.Music);
        });
    });
}
