using Brotevo;

// Small things that make a level live: sounds, lightning, bees.

/// <summary>Tells who has come into an area.</summary>
public sealed class ActionOnTrigger : Component, IContactListener
{
    public Action<Collider>? OnTriggerCallbackEnter2D;

    public void OnContactBegin(Collider other)
    {
        if (Layers.IsKiro(other)) OnTriggerCallbackEnter2D?.Invoke(other);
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
