using Kelmo;

namespace Dravon.Mekto.Fx;

/// <summary>An effect that a scene starts and stops: a sound, a flash, an iris.</summary>
public abstract class FxFeedback : Component
{
    public bool Active = true;

    /// <summary>2 takes twice as long.</summary>
    public float TimeMultiplier = 1;

    /// <summary>From its end to its beginning.</summary>
    public bool PlaysBackwards;

    public bool IsPlaying { get; protected set; }

    public virtual float FeedbackDuration { get => 0; set { } }

    public void Play(Vector2 position = default, float intensity = 1) => CustomPlayFeedback(position, intensity);

    public void Stop(Vector2 position = default, float intensity = 1) => CustomStopFeedback(position, intensity);

    protected override void OnCreated() => CustomInitialization(Object);

    protected virtual void CustomInitialization(SceneObject owner) { }

    protected abstract void CustomPlayFeedback(Vector2 position, float intensity = 1);

    protected virtual void CustomStopFeedback(Vector2 position, float intensity = 1) => IsPlaying = false;
}

/// <summary>Plays one of its clips, another each time.</summary>
public sealed class FxFeedbackAudioSource : FxFeedback
{
    public List<AudioClip> Clips = [];

    protected override void CustomPlayFeedback(Vector2 position, float intensity = 1)
    {
        if (Active && Clips.Count > 0) Clips[Chance.Whole(0, Clips.Count)].Play(intensity);
    }
}
