namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>What lies over the left side of the house becomes see-through while the mat is there, so that one sees what comes.</summary>
public sealed class JCP2_HudSeeThrough : Component
{
    static readonly SKColor opaque = SkiaSharp.SKColors.White;

    public SceneObject? m_target;

    public required IReadOnlyList<Visual> m_seeThroughMaterial;

    public SKColor m_seeThroughColor = opaque.WithAlpha(190);

    /// <summary>Left of the first height across the house it is see-through, right of the second one opaque.</summary>
    public Vector2 m_transitionRange = new(-3, -1);

    public SKColor ColourAt(float x) =>
        Mix(m_seeThroughColor, opaque, Math.Clamp((x - m_transitionRange.X) / (m_transitionRange.Y - m_transitionRange.X), 0, 1));

    protected override void OnFirstFrame() => m_target ??= Scenes.Find<JCP2_ParaliticoController>()?.Object;

    protected override void OnAfterFrame()
    {
        if (!m_target.Alive()) return;
        SKColor colour = ColourAt(m_target.X);
        foreach (Visual it in m_seeThroughMaterial) it.Tint = colour;
    }
}
