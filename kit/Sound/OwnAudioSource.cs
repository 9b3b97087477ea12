namespace Kelmo;

static class OwnAudioSource
{
    /// <summary>The loudspeaker on an object; one that has none gets one for sounds that end.</summary>
    public static AudioSource OwnSource(this SceneObject it)
    {
        if (it.Components.OfType<AudioSource>().FirstOrDefault() is AudioSource there) return there;
        var added = new AudioSource { Loop = false };
        it.Add(added);
        return added;
    }
}
