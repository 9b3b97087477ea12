using SkiaSharp;

namespace Kelmo.Games.OBomSamaritano;

/// <summary>The ring at the end of the rope, empty or with somebody in it.</summary>
public sealed class Buoy : Component
{
    readonly IReadOnlyDictionary<string, Picture> guests = Pictures.InBuoy;

    public required Image Look { get; init; }

    /// <summary>Who sits in it now.</summary>
    public string? Guest { get; private set; }

    public void SetTrigger(string typeNPC) => (Guest, Look.Picture) = (typeNPC, guests[typeNPC]);

    public void Empty() => (Guest, Look.Picture) = (null, Pictures.Buoy);
}

/// <summary>As much of the rope as hangs out, from the buoy up to Kiro's hands.</summary>
sealed class Rope : Visual
{
    const float Strand = 16;

    static readonly Picture strand = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-5, -Strand - 1, 10, Strand + 2, 3), Straw, 2);
        pen.Stroke(Shape.Svg($"M-4 -3L4 -12"), Chestnut, 3);
    });

    /// <summary>The height of the hands, seen from Kiro.</summary>
    public required float Hands { get; init; }

    public override IEnumerable<Picture> Pictures => [strand];

    public override SKRect Bounds => SKRect.Create(-6, -300, 12, 300);

    public override void Draw(Painter painter)
    {
        float length = (Hands - Object.Y - Object.Parent!.Y) / River.Pixel;
        for (float up = 0; up < length; up += Strand) painter.Draw(strand, Object, RestScale, shift: new Vector2(0, up));
    }
}
