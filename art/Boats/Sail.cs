namespace Art;

/// <summary>A sail on its mast, which fills with the wind, hangs without it, and may be torn. The mast's foot is at 0.</summary>
/// <param name="wind">From 0 to 1, asked in every frame.</param>
public sealed class Sail(Func<float> wind, SKColor stripe) : Visual
{
    static readonly Dictionary<SKColor, Picture[]> known = [];

    /// <summary>By itself: an image that leans costs as much as its empty corners are large.</summary>
    static readonly Picture mast = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-8, -430, 16, 440, 8), Chestnut, 4);
        pen.Fill(Shape.Svg($"M-8 -430L-58 -414L-8 -396Z"), Sun, 4);
    });

    readonly Picture[] looks = LooksOf(stripe);
    float time;

    public bool IsTorn { get; set; }

    public override IEnumerable<Picture> Pictures => [mast, .. looks];

    public override SKRect Bounds => looks[2].Bounds;

    public override void Draw(Painter painter)
    {
        float now = Math.Clamp(wind(), 0, 1);
        painter.Draw(mast, Object, RestScale);
        int flutter = (int)(time * (2 + 4 * now)) % 2;
        painter.Draw(looks[IsTorn ? 4 + flutter : now < 0.12f ? 0 : now < 0.4f ? 1 : 2 + flutter], Object, RestScale);
    }

    protected override void OnFrame() => time += Time.Delta;

    /// <summary>Hanging, half full, full in two ways, torn in two ways.</summary>
    static Picture[] LooksOf(SKColor stripe)
    {
        lock (known)
            return known.TryGetValue(stripe, out Picture[]? looks) ? looks : known[stripe] =
            [
                Look(stripe, 70, 62, false), Look(stripe, 158, 120, false), Look(stripe, 236, 186, false), Look(stripe, 224, 200, false), Look(stripe, 190, 170, true), Look(stripe, 204, 150, true),
            ];
    }

    /// <param name="belly">How far the sail reaches at its lower end.</param>
    /// <param name="bend">How far it reaches halfway up.</param>
    static Picture Look(SKColor stripe, float belly, float bend, bool torn) => Pen.Draw(pen =>
    {
        pen.Piece(() =>
        {
            SKPath sail = torn
                ? Shape.Svg($"M14 -410C{bend * 0.6f} -374 {bend} -300 {belly} -206L{belly * 0.8f} -190L{belly * 0.84f} -140L{belly * 0.62f} -184L{belly * 0.5f} -112L{belly * 0.34f} -170L14 -124Z")
                : Shape.Svg($"M14 -410C{bend * 0.7f} -372 {belly + 18} -262 {belly} -140Q{belly * 0.55f} -104 14 -122Z");
            pen.Fill(sail, Milk, 13);
            pen.Inlay(Shape.Svg($"M0 -320Q{bend * 0.6f} -314 {belly + 30} -266V-216Q{bend * 0.6f} -262 0 -266Z"), stripe, sail, 10);
            if (belly < 100)
                foreach (float x in new[] { 30f, 50f }) pen.Stroke(Shape.Curve(x * 0.6f, -370, x, -250, x * 0.9f, -126), Clear(Shade(Linen), 0.8f), 5, sail);
        });
    });
}
