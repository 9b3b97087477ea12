using SkiaSharp;

namespace Kelmo.Games.Nascimento.WiseMen;

/// <summary>The camel gallops as long as the land runs past, and at each leap its bells ring.</summary>
sealed class BelledGallop(Living rider) : Visual
{
    /// <summary>One leap of the sound "gallop", which holds four of them.</summary>
    public const float Leap = 0.4f;

    readonly Picture standing = rider.Standing, blinking = rider.Blinking;
    readonly Picture[] steps = [.. rider.Movement];
    readonly AudioClip bells = Sounds.Effect("coin"), clearBells = Sounds.Effect("star");
    float camera, time;

    /// <summary>Since the camel set off.</summary>
    public int Rings { get; private set; }

    public override IEnumerable<Picture> Pictures => [standing, blinking, .. steps];

    public override SKRect Bounds => standing.Bounds;

    public override void Draw(Painter painter) => painter.Draw(Rings > 0 ? steps[(int)(time / Leap * steps.Length) % steps.Length] : standing, Object, RestScale);

    protected override void OnFirstFrame() => camera = Camera.Position.X;

    protected override void OnFrame()
    {
        if (Time.Scale == 0)
        {
            time = 0;                                                 // after a pause the gallop is heard from its beginning
            return;
        }
        bool runs = Camera.Position.X > camera;
        camera = Camera.Position.X;
        if (!runs)
        {
            (time, Rings) = (0, 0);
            return;
        }
        float before = time;
        time += Time.Delta;
        if (Rings > 0 && (int)(before / Leap) == (int)(time / Leap)) return;
        Rings++;
        (Rings % 4 == 0 ? clearBells : bells).Play(0.15f);
    }
}
