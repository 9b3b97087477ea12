/*
 * Draws a five-armed star that rocks about its middle, with its outline worked out by Tip and
 * rounded by Blob. The shift of -44 sets the lower tips, about 45 below the middle, on the ground.
 */
namespace Art;

public sealed record Starfish : Animal
{
    protected override void DrawBody(Pen pen, Moment at) => pen.At(0, -44, 1, () =>
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Blob([.. Enumerable.Range(0, 10).SelectMany(Tip)]), Apricot, 8);
            foreach (var (x, y) in new[] { (0f, -36f), (34f, -10f), (-34f, -10f), (21f, 28f), (-21f, 28f) }) pen.Mark(Shape.Oval(x, y, 4.5f, 4.5f), Light(Apricot));
        });
        pen.Cheek(-16, 8, 6);
        pen.Cheek(16, 8, 6);
        pen.Eyes(0, -3, 10, 5, Temper, at.Blink);
        pen.Mouth(0, 9, 12, Temper);
    }, at.Swing(6));

    static float[] Tip(int i)
    {
        // Ten points lie 36 degrees apart, starting at the top, with even ones as tips and odd
        // ones as notches: 0 gives 0, -56 and 1 gives about 18, -25.
        float angle = i * MathF.PI / 5 - MathF.PI / 2, reach = i % 2 == 0 ? 56 : 31;
        return [reach * MathF.Cos(angle), reach * MathF.Sin(angle)];
    }
}
