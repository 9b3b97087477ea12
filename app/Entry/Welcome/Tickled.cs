namespace Kelmo.App;

/// <summary>Answers a tap with a hop and a sound: whoever waves to a child must not stand there like a picture.</summary>
sealed class Tickled(AudioClip sound, float height = 34) : Component, IClickable
{
    /// <summary>What else it does.</summary>
    public Action? Also { get; init; }

    void IClickable.OnClick(Pointer pointer)
    {
        sound.Play();
        Object.Hop(height, 0.45f);
        Also?.Invoke();
    }
}
