namespace Art;

/// <summary>
/// Something large close in front of everything: without outlines, darker and calmer than the middle, cut off by the edge of
/// the screen. <see cref="Foreground"/> puts it into a scene.
/// </summary>
/// <param name="hangs">From the upper edge; else it stands on the lower one.</param>
public sealed partial class Front(bool hangs, params Front.Part[] parts)
{
    /// <summary>A piece that sways by itself.</summary>
    /// <param name="X">Into the picture from the side's edge.</param>
    /// <param name="Y">Downwards from the edge that the whole hangs from or stands on.</param>
    /// <param name="Sway">Degrees to each side.</param>
    public sealed record Part(float X, float Y, Action<Pen> Draw, float Sway = 0)
    {
        public Picture Left { get; } = Pen.Draw(Draw);

        /// <summary>Drawn anew for the other side, so that the light still comes from the left.</summary>
        public Picture Right { get; } = Pen.Draw(pen => pen.At(0, 0, 1, () => Draw(pen), flip: true));
    }

    public bool Hangs => hangs;

    public IReadOnlyList<Part> Parts => parts;

    /// <summary>All of it at rest, for pictures made of pictures: the point (0, 0) lies in the corner.</summary>
    public void Draw(Pen pen, bool atRight = false)
    {
        foreach (Part part in parts) pen.At(atRight ? -part.X : part.X, part.Y, 1, () => part.Draw(pen), flip: atRight);
    }

    /// <summary>What is near stands in the shade.</summary>
    static SKColor Near(SKColor colour, float shade = 0.5f) => Mix(colour, Mix(Night, Plum, 0.4f), shade);

    /// <summary>A shape in two quiet tones.</summary>
    static void Body(Pen pen, SKPath shape, SKColor colour, float rim = 12)
    {
        SKPoint light = pen.Light;
        pen.Mark(shape, Mix(colour, Mix(Night, Plum, 0.3f), 0.32f));
        pen.Mark(shape.Move(light.X * rim, light.Y * rim), colour, shape);
    }
}
