namespace Art;

/// <summary>An animal's head alone, which blinks or sleeps: <c>new SceneObject("Head", at) { new HeadView(Animals.Lion, size: 100) }</c></summary>
/// <param name="size">Its longer side.</param>
public sealed class HeadView(Animal animal, float size) : Visual
{
    readonly Picture open = Ui.Centred(animal.Head, size), closed = Ui.Centred(Pen.Draw(pen => animal.DrawHead(pen, blink: true)), size);
    float time;

    public bool Sleeps { get; set; }

    public override IEnumerable<Picture> Pictures => [open, closed];

    public override SKRect Bounds => open.Bounds;

    public override void Draw(Painter painter) => painter.Draw(Sleeps || time > Living.BlinkEvery - Living.BlinkSeconds ? closed : open, Object, RestScale);

    /// <summary>No two of a kind blink together.</summary>
    protected override void OnCreated() => time = (MathF.Abs(Object.WorldPosition.X) + MathF.Abs(Object.WorldPosition.Y)) * 0.013f % Living.BlinkEvery;

    protected override void OnFrame() => time = (time + Time.Delta) % Living.BlinkEvery;
}
