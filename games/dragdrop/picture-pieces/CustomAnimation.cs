namespace Kelmo.Games.GenteTaBiblia;

/// <summary>Shows pictures one after the other on the image below its object. The last one stays.</summary>
public sealed class CustomAnimation : Component
{
    public readonly List<Picture> Animation = [];

    /// <summary>Sixtieths of a second for each picture.</summary>
    public float FrameRate = 60;

    public Action? OnStartAnimationCallback, OnFinishAnimationCallback;

    int m_index;
    Routine? running;

    public bool IsAValidAnimation => Animation.Count > 0;

    public void SetSprite(IEnumerable<Picture> pictures)
    {
        Animation.Clear();
        Animation.AddRange(pictures);
    }

    public void Play()
    {
        if (!IsAValidAnimation) return;
        Reset();
        running = Run(Show(Object.Find<Image>()!));
    }

    public void Reset()
    {
        m_index = 0;
        Stop();
    }

    public void Stop() => running?.Stop();

    IEnumerator<Wait> Show(Image image)
    {
        OnStartAnimationCallback?.Invoke();
        while (m_index < Animation.Count)
        {
            image.Picture = Animation[m_index++];
            yield return Wait.Seconds(FrameRate / 60);
        }
        OnFinishAnimationCallback?.Invoke();
    }
}
