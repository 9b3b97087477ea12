namespace Art;

/// <summary>
/// Heavy clouds to hang into a sky at night, 600 wide, with their middle at 0. Each storm moves them in its own way; <see cref="Gloom"/>
/// goes behind them and hides moon and stars.
/// </summary>
public static class StormClouds
{
    static readonly SKColor heavy = Mix(Night, Plum, 0.35f);

    public static readonly Picture
        Near = Pen.Draw(pen => Draw(pen, heavy)),
        Dark = Pen.Draw(pen => Draw(pen, Mix(heavy, Cocoa, 0.3f))),
        /// <summary>Small and pale: it may stay when the others have gone.</summary>
        Far = Pen.Draw(pen => pen.At(0, 0, 0.45f, () => Draw(pen, Clear(Mix(Denim, Lilac, 0.4f), 0.7f)))),
        /// <summary>For the upper half of a wide screen.</summary>
        Gloom = Pen.Draw(pen => pen.Gradient(Shape.Box(-645, -365, 1290, 420, 0), -300, 50, Mix(Night, Cocoa, 0.4f), Mix(Night, Denim, 0.12f), Clear(Mix(Night, Denim, 0.5f), 0.5f)));

    /// <summary>Round heaps, light at their upper edge.</summary>
    static void Draw(Pen pen, SKColor colour)
    {
        (float X, float Y, float Size)[] heaps = [(-250, 6, 74), (-150, -26, 100), (-30, 4, 118), (90, -30, 108), (190, 12, 96), (276, 14, 60)];
        SKPath cloud = Shape.Box(-300, -10, 600, 72, 36);
        foreach (var (x, y, size) in heaps) cloud = cloud.Plus(Shape.Oval(x, y, size, size * 0.8f));
        pen.Mark(cloud, Mix(colour, Lilac, 0.3f));
        pen.Mark(cloud.Move(5, 9), Mix(colour, Lilac, 0.1f), cloud);
        foreach (var (x, y, size) in heaps) pen.Mark(Shape.Oval(x + size * 0.2f, y + size * 0.44f, size * 0.8f, size * 0.6f), colour, cloud);
    }
}
