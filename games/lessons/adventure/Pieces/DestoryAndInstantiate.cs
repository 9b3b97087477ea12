namespace Brotevo;

/// <summary>A box that breaks when Kiro lands on it or bumps against it. Some have a star in them.</summary>
public sealed class DestoryAndInstantiate : Component, IContactListener
{
    const float FadeSeconds = 0.1f, StarAfter = 0.2f, RiseSeconds = 1;

    public Template? m_particle, m_star;

    public bool m_spawnStar;

    /// <summary>The height to which the star flies, where it can be reached.</summary>
    public float m_starHeight = 5;

    /// <summary>Units a second upwards that Kiro gets.</summary>
    public float m_bounce = 5;

    public AudioClip? m_onDeath;

    bool isBroken;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != Tags.PLAYER_TAG || isBroken) return;
        isBroken = true;
        other.Object.Get<KiroController>().AddForce(new Vector2(0, m_bounce));
        m_particle?.Copy(at: Object.WorldPosition);
        if (m_spawnStar) Run(ReleaseStar());
        else Break();
    }

    IEnumerator<Wait> ReleaseStar()
    {
        Object.FadeTo(0, FadeSeconds);
        yield return Wait.Seconds(StarAfter);
        if (m_star?.Copy(at: Object.WorldPosition) is SceneObject star) star.MoveTo(new Vector2(star.X, m_starHeight), RiseSeconds, Ease.OutBack);
        Break();
    }

    void Break()
    {
        m_onDeath.Play();
        Object.Destroy();
    }
}
