using SkiaSharp;

namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>Lies behind a box that Nuva can jump onto: a frame of light around it, as long as she can.</summary>
public sealed class JumpButton(Action jump) : Button(jump)
{
    static readonly Picture frame = Draw(Clear(Milk, 0.95f), 10), pressed = Draw(Sun, 18);

    public override IEnumerable<Picture> Pictures => [frame, pressed];

    public override SKRect Bounds => frame.Bounds;

    public override void Draw(Painter painter)
    {
        if (Interactable) painter.Draw(IsDown ? pressed : frame, Object, RestScale);
    }

    static Picture Draw(SKColor colour, float width) => Pen.Draw(pen =>
    {
        SKPath edge = Shape.Round(16, -84, -46, 84, -46, 106, 16, 106, 110, -106, 110, -106, 16);
        pen.Stroke(edge, Clear(Cocoa, 0.5f), width + 5);
        pen.Stroke(edge, colour, width);
    });
}
