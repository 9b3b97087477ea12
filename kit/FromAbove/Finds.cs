namespace Kelmo.Games.Generics;

/// <summary>What lies about in a land seen from above and shall be found.</summary>
public static class Finds
{
    /// <summary>The picture of a thing with a light around it, so that nobody takes it for a part of the ground.</summary>
    public static Picture Shining(Picture thing, float degrees = 0) => Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 66, Sun);
        pen.Mark(Shape.Star(0, 0, 50, 0.7f, 12), Clear(Milk, 0.8f));
        pen.At(0, 0, 1, () => thing.Draw(pen.Canvas), degrees);
    });
}
