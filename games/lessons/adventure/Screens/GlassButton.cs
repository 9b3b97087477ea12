namespace Brotevo;

/// <summary>The light in the gate: all of it can be tapped.</summary>
public sealed class GlassButton() : Button(() => { })
{
    const float Radius = 190;

    public override IEnumerable<Picture> Pictures => [];

    public override SkiaSharp.SKRect Bounds => new(-Radius, -Radius, Radius, Radius);

    public override void Draw(Painter painter) { }

    protected override bool IsSolidAt(float x, float y) => x * x + y * y < Radius * Radius;
}

/// <summary>A hand shows the way through the gate as soon as it is open.</summary>
public sealed class GlassHint : Component
{
    public required BaseLaboratorySelection glass;

    SceneObject hand = null!;

    protected override void OnCreated() => Object.Add(hand = new SceneObject("Hand", active: false) { new PointingHand(new Vector2(0, 0)) });

    /// <summary>Until then the space bar leads on in the doctor's words.</summary>
    protected override void OnFrame()
    {
        hand.Active = glass.IsGlassOpen;
        glass.m_ui.m_glassClick.Key = glass.IsGlassOpen ? Key.Space : Key.None;
    }
}
