/*
 * Paints footprints in mud as pictures that are built once and kept. A picture hands Draw a
 * callback that paints a single print around the origin; Draw lays down the puddle first and then
 * calls it twice, tilted 10 either way, so both feet share one shape.
 */
namespace Kelmo.Games.VIdazera3;

/// <summary>Where an animal stood, one still sees its feet in the mud.</summary>
static class Prints
{
    /// <summary>
    /// These stand above the pictures because static fields are set in textual order, and the
    /// painting below reads them.
    /// </summary>
    static readonly SKColor mud = Mix(Sand, Apricot, 0.25f), deep = Mix(Cocoa, Plum, 0.3f);

    public static readonly Picture
        Paw = Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 6, 13, 10), deep);
            foreach (var (x, y) in new[] { (-15f, -5f), (-5f, -12f), (6f, -12f), (16f, -5f) }) pen.Mark(Shape.Oval(x, y, 5, 6), deep);
        }),
        Hoof = Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Blob(side * 3, 14, side * 4, -14, side * 13, -8, side * 15, 8), deep);
        }),
        Webbed = Draw(pen => pen.Mark(Shape.Svg($"M0 17L-22 -8L-11 -6L0 -17L11 -6L22 -8Z"), deep)),
        Toes = Draw(pen =>
        {
            foreach (float x in new[] { -15f, 0, 15 }) pen.Stroke(Shape.Curve(0, 14, x, -15), deep, 6);
        });

    /// <summary>Two steps in a puddle of soft mud.</summary>
    static Picture Draw(Action<Pen> print) => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 100, 36), Clear(deep, 0.3f));
        pen.Mark(Shape.Oval(0, -3, 94, 31), mud);
        pen.At(-36, 4, 1.15f, () => print(pen), -10);
        pen.At(34, -7, 1.15f, () => print(pen), 10);
    });
}
