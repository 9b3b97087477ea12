/*
 * Stops the music that is playing before it starts the final tune on the same channel, and leads
 * from the button to the congratulations.
 */
namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>The last tune, and the way to the party.</summary>
public sealed class TRJ1_VictoryManager : Component
{
    public required AudioClip finalMusic;

    public void ClickFinalButton() => CongratulationsController.Show("GameSelection");

    protected override void OnFirstFrame()
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        AudioController.Instance.Play(finalMusic, AudioController.SoundType.Music);
    }
}
