namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>A piece of the cloud, which can be pressed.</summary>
sealed class Puff : Button
{
    readonly Picture look;

    public Puff(Picture look) : base(() => { }) => (this.look, Sound) = (look, null);

    public override IEnumerable<Picture> Pictures => [look];

    public override SkiaSharp.SKRect Bounds => look.Bounds;

    public override void Draw(Painter painter) => painter.Draw(look, Object, RestScale);

    protected override bool IsSolidAt(float x, float y) => look.IsPaintedAt(x, y);
}
