namespace Kelmo.Games.OJovemRico;

/// <summary>Somebody with an empty bowl. The first coin makes him glad.</summary>
public sealed class NPCBehavior : Component
{
    const float Hop = 46, HopSeconds = 0.45f;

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
    }
}
