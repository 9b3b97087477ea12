namespace Engine;

/// <summary>Two taps in one frame, by two fingers or by a finger and a key, are one.</summary>
struct TapGuard
{
    /// <summary>Frames between two taps that both count: a click shorter than a frame is told in two.</summary>
    const int Apart = 2;

    int freeFrom;

    public bool Take()
    {
        int now = World.Current.Clock.Frame;
        if (now < freeFrom) return false;
        freeFrom = now + Apart;
        return true;
    }
}
