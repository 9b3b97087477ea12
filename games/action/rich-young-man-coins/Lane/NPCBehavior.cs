namespace Kelmo.Games.OJovemRico;

/// <summary>Somebody with an empty bowl. The first coin makes him glad.</summary>
public sealed class NPCBehavior : Component
{
    const float Hop = 46, HopSeconds = 0.45f;

    /// <summary>A large heart would hide the face of whoever comes behind him.</summary>
    const float Small = 0.5f, IsLarge = 0.9f;

    /// <summary>A coin still gives a heart.</summary>
    public bool m_canCollide = true;

    public required FigureView Look { get; init; }

    /// <summary>Over his head from then on.</summary>
    public required SceneObject Heart { get; init; }

    public void Coin()
    {
        Look.Do(Pictures.Thanks);
        Look.Object.JumpTo(Look.Object.WorldPosition, Hop, HopSeconds);
        Heart.Active = true;
        Heart.ScaleTo(Small, 0.4f).After(IsLarge);
    }
}
