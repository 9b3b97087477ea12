namespace Kelmo;

public static class SoundEffects
{
    /// <summary>Lets a clip be heard over everything else: <c>splash.Play()</c>. What isn't there is silent.</summary>
    public static void Play(this AudioClip? clip, float volume = 1) => AudioController.Instance.Play(clip, AudioController.SoundType.SoundEffect2D, volume);
}
