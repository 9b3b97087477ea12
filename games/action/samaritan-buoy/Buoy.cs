using SkiaSharp;

namespace Kelmo.Games.OBomSamaritano;

/// <summary>The ring at the end of the rope, empty or with somebody in it.</summary>
public sealed class Buoy : Component
{
    public required Image Look { get; init; }

    /// <param name="typeNPC">Who sits in it now.</param>
    public void SetTrigger(string typeNPC) => Look.Picture = Pictures.InBuoy[typeNPC];

    public void Empty() => Look.Picture = Pictures.Buoy;
}

/// <summary>The rope from the buoy up to Kiro's hands, as much of it as is out.</summary>
sealed class Rope : Visual
{
    const float Strand = 18, Hands = -0.75f;

    static readonly Picture strand = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-6, -Strand - 1, 12, Strand + 2, 3), Straw, 2);
        pen.Stroke(Shape.Svg($"M-5 -4L5 -14"), Chestnut, 3);
    });

    /// <summary>Where it is tied to the buoy, below the rope's own place.</summary>
    public required float Tied { get; init; }

    public override IEnumerable<Picture> Pictures => [strand];

    public override SKRect Bounds => SKRect.Create(-6, -400, 12, 400);

    public override void Draw(Painter painter)
    {
        float length = (Hands - Object.Parent!.Y + Tied) * 72;
        for (float y = 0; y < length; y += Strand) painter.Draw(strand, Object, RestScale, shift: new Vector2(0, y));
    }
}
