using Brotevo;

// Small things that make a level live: sounds, lightning, bees.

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

/// <summary>Tells who has come into an area.</summary>
public sealed class ActionOnTrigger : Component, IContactListener
{
    public Action<Collider>? OnTriggerCallbackEnter2D;

    public void OnContactBegin(Collider other)
    {
        if (Layers.IsKiro(other)) OnTriggerCallbackEnter2D?.Invoke(other);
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

/// <summary>Another tune from here on.</summary>
public sealed class ChangeMusic : Component, IContactListener
{
    public required AudioClip m_music;

    public void OnContactBegin(Collider other)
    {
        if (Layers.IsKiro(other)) AudioController.Instance.Play(m_music, AudioController.SoundType.Music);
    }
}

/// <summary>Plays the first clip of the holder beside it whenever somebody comes into one of its areas.</summary>
public sealed class PlayAudioFromTrigger : Component
{
    public required List<ActionOnTrigger> Triggers;

    Kelmo.App.AudioHolder m_audio = null!;

    public void OnTrigger(Collider other) => m_audio.Play(0);

    protected override void OnCreated()
    {
        m_audio = Get<Kelmo.App.AudioHolder>();
        foreach (ActionOnTrigger trigger in Triggers) trigger.OnTriggerCallbackEnter2D += OnTrigger;
    }
}
