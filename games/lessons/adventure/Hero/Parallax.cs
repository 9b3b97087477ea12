namespace Brotevo;

/// <summary>Layers of clouds that drift to the right and give way to the camera; who has left comes back at the beginning.</summary>
public sealed class ParallaxContinuousSky : Component
{
    /// <param name="ParallaxSpeed">The part of the target's way that it goes in the other direction.</param>
    /// <param name="Speed">Units a second, to the right.</param>
    public sealed record ParallaxLayer(List<SceneObject> Objects, float ParallaxSpeed, float Speed);

    public required List<ParallaxLayer> m_layers;

    public required SceneObject m_startPoint, m_endPoint;

    /// <summary>Whom the sky gives way to; mostly what the camera follows.</summary>
    public required SceneObject m_parallaxTarget;

    Vector2 m_lastTargetPosition;

    /// <summary>Else everything would jump in the first frame, by the whole way from the middle of the world.</summary>
    protected override void OnFirstFrame() => m_lastTargetPosition = m_parallaxTarget.WorldPosition;

    protected override void OnFrame()
    {
        Vector2 way = m_lastTargetPosition - m_parallaxTarget.WorldPosition;
        m_lastTargetPosition = m_parallaxTarget.WorldPosition;
        foreach (ParallaxLayer layer in m_layers)
            foreach (SceneObject it in layer.Objects)
            {
                it.WorldPosition += new Vector2(layer.Speed * Time.Delta, 0) + way * layer.ParallaxSpeed;
                if (it.WorldPosition.X > m_endPoint.WorldPosition.X) it.WorldPosition += m_startPoint.WorldPosition - m_endPoint.WorldPosition;
            }
    }
}
