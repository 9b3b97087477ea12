/*
 * Holds the clips and sends each tune through PlayMusic, which stops the music before it starts
 * the next.
 */
namespace Kelmo.Games.TorreDeBabel1;

/// <summary>The sounds of the building site, and its music.</summary>
public sealed class TB_SoundManager : Component
{
    public AudioClip? alcancouTopoSound, eliminouLinhaSound, encaixouSound, groupMovement;
    public AudioClip? fase1e3Sound, fase2Sound, telaFinalSound;

    public void PlayFase2Sound() => PlayMusic(fase2Sound);

    /// <summary>
    /// For levels 1 and 3: StartNextLevel takes the other tune only when currentLevel is 2.
    /// </summary>
    public void PlayFase1e3Sound() => PlayMusic(fase1e3Sound);

    public void FinalSceneMusic() => PlayMusic(telaFinalSound);

    static void PlayMusic(AudioClip? tune)
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        AudioController.Instance.Play(tune, AudioController.SoundType.Music);
    }
}
