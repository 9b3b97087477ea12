namespace Kelmo.Games.Nascimento.Shepherds;

/// <summary>Now and then the light in which the angels came runs over the hills.</summary>
sealed class AngelsLight : Component
{
    const float Every = 11, Crossing = 4, Far = 12;

    static readonly Picture beam = Pen.Draw(pen =>
    {
        foreach (var (wide, strength) in new[] { (250f, 0.10f), (170, 0.12f), (90, 0.16f) })
            pen.Gradient(Shape.Svg($"M{-wide * 0.35f} -420H{wide * 0.35f}L{wide} 60Q0 110 {-wide} 60Z"), -420, 90, Pal.Glow(0), Pal.Glow(strength), Pal.Glow(strength));
    });

    float time = 6;

    /// <summary>Behind the lanes, in front of the hills.</summary>
    public static SceneObject Build() => new("Angels' light", at: (Far, 0.2f), scale: LaneRun.Pixel, order: -950) { new AngelsLight(), new Prop(beam) };

    protected override void OnFrame()
    {
        time = (time + Time.Delta) % Every;
        Object.X = Far - 2 * Far * MathF.Min(1, time / Crossing);
    }
}
