namespace Brotevo;

/// <summary>A star that whoever comes along takes with him.</summary>
public sealed class Collectable : Component, IContactListener
{
    internal const float Worth = 5;

    const float EffectSeconds = 1;

    public Template? effect;

    public AudioClip? m_onContactAudio;

    public PlayerInfo m_playerInfo = PlayerInfo.Kiro;

    /// <summary>It is one of the things that only this week has.</summary>
    public bool IsOwn { get; init; }

    public void OnContactBegin(Collider other)
    {
        if (!Layers.IsKiro(other)) return;
        if (effect?.Copy(at: Object.WorldPosition) is SceneObject shown) shown.Later(EffectSeconds, shown.Destroy);
        m_onContactAudio.Play();
        m_playerInfo.StarPoints.RuntimeValue += Worth;
        Scenes.Find<Harvest>()?.Take(IsOwn);
        Object.Destroy();
    }
}
