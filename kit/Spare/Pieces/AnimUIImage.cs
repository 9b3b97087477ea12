namespace Kelmo.Games.Generics;

/// <summary>Shows pictures on the image of its object, one after the other.</summary>
public sealed class AnimUIImage : Component
{
    public List<Picture> sprites = [];
    public float FPS = 24;

    /// <summary>Goes on while the game stands still.</summary>
    public bool ignoreTimeScale;

    /// <summary>Begins again after the last picture.</summary>
    public bool loop;

    Image m_image = null!;
    float m_time;
    int m_currentID;

    protected override void OnCreated() => m_image = Get<Image>();

    protected override void OnEnabled() => (m_time, m_currentID) = (0, 0);

    protected override void OnFrame()
    {
        m_time += ignoreTimeScale ? Clock.PhysicsSeconds : Time.Delta;
        if (m_time > 1 / FPS && sprites.Count > 0)
        {
            m_time = 0;
            m_currentID = loop ? (m_currentID + 1) % sprites.Count : Math.Min(m_currentID + 1, sprites.Count - 1);
        }
        if (m_currentID < sprites.Count) m_image.Picture = sprites[m_currentID];
    }
}
