namespace Kelmo.Games.Generics;

/// <summary>
/// A sound that lasts as long as something goes on: steps, oars, a river. A pause holds it, the parents' switch silences
/// it, and it ends with its object.
/// <code>new SoundWhile(Sounds.Effect("step"), () => kiro.IsWalking) { Volume = 0.3f }</code>
/// </summary>
public sealed class SoundWhile(AudioClip clip, Func<bool> goesOn) : Component
{
    Voice? voice;

    public float Volume { get; init; } = 1;

    /// <summary>Asked in every frame: <c>Pitch = () => 0.7f + 0.4f * speed</c>.</summary>
    public Func<float>? Pitch { get; init; }

    protected override void OnFrame()
    {
        if (Time.Scale == 0 || AudioController.Instance.IsSoundMuted || !goesOn()) Stop();
        else
        {
            voice ??= World.Current.Mixer.Play(clip, Volume, loop: true);
            if (Pitch is not null) voice.Pitch = Pitch();
        }
    }

    protected override void OnDisabled() => Stop();

    void Stop()
    {
        voice?.Stop();
        voice = null;
    }
}
