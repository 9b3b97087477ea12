namespace Kelmo.Games.FilhoProdigo1;

/// <summary>The son: walks as the buttons say, and takes the wood that he comes to.</summary>
public sealed class FP1_PlayerScript : Component, IContactListener
{
    /// <summary>Places a second.</summary>
    const float m_speed = 4;

    static readonly Template stars = Bursts.Stars(Field.Pixel);

    readonly AudioClip pickup = Sounds.Effect("star"), steps = Sounds.Effect("step");
    int m_lastDirH, m_lastDirV;

    /// <summary>When the sun is down he stands, whatever is still held.</summary>
    Vector2 Way => FP1_GameController.Found is { IsPlaying: true } ? new(m_lastDirH, m_lastDirV) : default;

    /// <summary>-1 or 1 begins to walk, 0 ends it; the same for up and down.</summary>
    public void MoveHorizontal(int direction) => m_lastDirH = direction;

    public void MoveVertical(int direction) => m_lastDirV = direction;

    /// <summary>He stands still and looks to his father.</summary>
    public void ChangeFinalAnimation() => Stop();

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Name != "Log" || !FP1_GameController.instance.IsPlaying) return;
        Stop();
        stars.Copy(at: other.Object.Position);
        other.Object.Destroy();
        CountLog();
    }

    protected override void OnCreated()
    {
        Object.Add(new Stroll(() => Way) { Speed = m_speed });
        Object.Add(new SoundWhile(steps, () => Way != default) { Volume = 0.2f });
    }

    protected override void OnFrame()
    {
        if (TestKeys.Pressed(Key.L)) CountLog();
    }

    void CountLog()
    {
        pickup.Play();
        BridgeController.instance.AddLog();
        FP1_HudController.instance.AddLog();
    }

    void Stop() => (m_lastDirH, m_lastDirV) = (0, 0);
}
