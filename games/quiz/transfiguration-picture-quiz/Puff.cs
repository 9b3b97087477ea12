namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>A piece of the cloud, which can be pressed.</summary>
sealed class Puff : Button
{
    /// <summary>Where they lie: one over each face, and five over the rest.</summary>
    public static readonly Vector2[] Places =
    [
        new(-330, 176), new(330, 176), new(0, 206),
        new(-528, -12), new(-264, -16), new(0, -20), new(264, -16), new(528, -12),
    ];

    /// <summary>How many of them lie over faces.</summary>
    public const int Upper = 3;

    readonly Picture look;

    public Puff(Picture look) : base(() => { }) => (this.look, Sound) = (look, null);

    public override IEnumerable<Picture> Pictures => [look];

    public override SkiaSharp.SKRect Bounds => look.Bounds;

    public override void Draw(Painter painter) => painter.Draw(look, Object, RestScale);

    protected override bool IsSolidAt(float x, float y) => look.IsPaintedAt(x, y);
}
