namespace Kelmo.Games.GenteTaBiblia;

/// <summary>One of several sentences, each time another one.</summary>
public sealed class PlayRandomSound(params Term[] sentences)
{
    public AudioClip GetRandomClip() => sentences.GetRandomItem().Voice;
}
