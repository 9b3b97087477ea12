namespace Kelmo.Games.GenteTaBiblia;

/// <summary>One of several sentences, each time another one.</summary>
public sealed class PlayRandomSound(params Term[] sentences)
{
    public AudioClip[] Clips => [.. sentences.Select(it => it.PtVoice)];
    public AudioClip[] Clips_English => [.. sentences.Select(it => it.EnVoice)];
    public AudioClip[] Clips_Spanish => [.. sentences.Select(it => it.EsVoice)];

    public AudioClip GetRandomClip() => (LocalizationManager.Instance.CurrentLanguage switch
    {
        LocalizationLanguage.Portuguese => Clips,
        LocalizationLanguage.English => Clips_English,
        _ => Clips_Spanish,
    }).GetRandomItem();
}
