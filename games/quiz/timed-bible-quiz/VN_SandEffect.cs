namespace Kelmo.Games.Tavurin;

/// <summary>Lets the sand run down in a given time. It begins with the clock, so a new game has a full glass.</summary>
sealed class VN_SandEffect : Component
{
    /// <summary>The upper picture has room for the neck of the glass, which is never seen empty.</summary>
    const float OverFull = 1.17f;

    /// <summary>Grains a second.</summary>
    public const float Falling = 50;

    float m_currentTime, haste = 1;

    public float time = 3600;

    public required Image top, bottom;

    public required Particles stream;

    public bool Runs { get; set; }

    /// <summary>From 0 to 1, how much has run down.</summary>
    public float Share => m_currentTime / time;

    /// <summary>What is left falls at once: everything has been answered.</summary>
    public void Rush(float seconds) => haste = (time - m_currentTime) / seconds;

    public void Show(float share)
    {
        bottom.Fill = share;
        top.Fill = MathF.Min(1, OverFull - share);
    }

    protected override void OnFrame()
    {
        if (!Runs) return;
        m_currentTime = MathF.Min(time, m_currentTime + Time.Delta * haste);
        Show(Share);
        stream.Rate = Share < 1 ? Falling : 0;
    }
}
