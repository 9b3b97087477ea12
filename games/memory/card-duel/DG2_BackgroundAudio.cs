namespace Kelmo.Games.DaveDozeza2;

/// <summary>Two tunes in turn, through menu and duel. There is only one of it, and it ends where another music begins.</summary>
public sealed class DG2_BackgroundAudio : Dravon.Singleton<DG2_BackgroundAudio>
{
    public required AudioClip backgroundAudio1, backgroundAudio2;

    protected override void OnCreated()
    {
        base.OnCreated();
        World.Current.Scenes.SceneLoaded += EndWithDuel;
    }

    protected override void OnFirstFrame() => Run(WaitBeforePlayAnother(backgroundAudio1, backgroundAudio2));

    protected override void OnDestroyed() => World.Current.Scenes.SceneLoaded -= EndWithDuel;

    static IEnumerator<Wait> WaitBeforePlayAnother(AudioClip audioClipNow, AudioClip nextAudioClip)
    {
        while (true)
        {
            AudioController.Instance.Stop();
            AudioController.Instance.Play(audioClipNow, AudioController.SoundType.Music);
            yield return Wait.RealSeconds(audioClipNow.Seconds);      // music goes on in a pause
            (audioClipNow, nextAudioClip) = (nextAudioClip, audioClipNow);
        }
    }

    void EndWithDuel(Scene scene, bool added)
    {
        if (!added && scene.Name is not ("Menu" or "Game")) Object.Destroy();
    }
}
