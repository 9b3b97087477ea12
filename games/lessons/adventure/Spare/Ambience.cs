using Brotevo;

/// <summary>A flash that comes again and again, with its thunder.</summary>
public sealed class Lighting : Component
{
    const float FadeSeconds = 5;

    public AudioClip? _lightningSound;

    public required AudioSource _audioSource;

    bool m_appear;

    protected override void OnFirstFrame() => m_appear = true;

    protected override void OnFrame()
    {
        if (!m_appear) return;
        m_appear = false;
        Object.FadeTo(1, Chance.Between(0.5f, 1)).Then(() =>
        {
            _audioSource.Play(_lightningSound);
            Object.FadeTo(0, FadeSeconds).Then(() => m_appear = true);
        });
    }
}

/// <summary>Bees hum between two places that Kiro passes.</summary>
public sealed class BeeBehaviour : Component
{
    const float Volume = 0.1f;

    public required ActionOnTrigger StartTrigger, EndTrigger;

    public AudioClip? m_beeSound;

    bool isNear;

    protected override void OnFirstFrame()
    {
        if (m_beeSound is not null) Object.Add(new SoundWhile(m_beeSound, () => isNear) { Volume = Volume });
        StartTrigger.OnTriggerCallbackEnter2D += _ => isNear = true;
        EndTrigger.OnTriggerCallbackEnter2D += _ => isNear = false;
    }
}

/// <summary>Sounds for a while when something comes near, and then never again.</summary>
public sealed class SoundTriggerDestroy : Component, IContactListener
{
    public AudioClip? soundFX;

    public float timeToDeactivcate = 3;

    bool sounds;

    public void OnContactBegin(Collider other)
    {
        if (!Enabled || !Layers.IsKiro(other)) return;
        sounds = true;
        Object.Later(timeToDeactivcate, () => sounds = Enabled = false);
    }

    protected override void OnFirstFrame()
    {
        if (soundFX is not null) Object.Add(new SoundWhile(soundFX, () => sounds));
    }
}
