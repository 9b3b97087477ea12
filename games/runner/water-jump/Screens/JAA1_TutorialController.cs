namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Kiro asks and Jesus answers, two times; then the game begins.</summary>
public sealed class JAA1_TutorialController : Dialogue
{
    protected override void OnLastPanelDone()
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        Scenes.Load("Game");
    }
}
