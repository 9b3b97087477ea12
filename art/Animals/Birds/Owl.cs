namespace Art;

/// <summary>An owl looks straight at the child.</summary>
public sealed record Owl : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        float wing = at.Swing(34);
        pen.Shadow(0, 0, 36);
        foreach (int side in new[] { -1, 1 })
            pen.At(side * 34, -56, 1, () => pen.Fill(Shape.Blob(-12, -14, 12, -10, 15, 16, 2, 40, -10, 16), Chestnut, 5), side * -(8 + MathF.Abs(wing)));
        pen.Piece(() =>
        {
            SKPath body = Shape.Blob(-40, -34, -36, -70, 0, -84, 36, -70, 40, -34, 26, -8, 0, -3, -26, -8);
            pen.Fill(body, Clay, 9);
            pen.Inlay(Shape.Oval(0, -28, 25, 30), Sand, body, 5);
            foreach (var (x, y) in new[] { (-10f, -32f), (10f, -32f), (0f, -20f) }) pen.Stroke(Shape.Arc(x - 5, y, x, y + 6, x + 5, y), Clay, 3.6f);
        });
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 13, -3, 9, 5), Apricot, 2);
        pen.At(0, -84, 1, () => DrawFace(pen, at));
    }

    protected override void DrawFace(Pen pen, Moment at)
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-42 -38C-34 -30 -22 -32 0 -30C22 -32 34 -30 42 -38C46 -20 48 10 38 20C24 34 -24 34 -38 20C-48 10 -46 -20 -42 -38Z"), Clay, 7);
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(side * 18, -2, 18.5f, 19), Linen);
        });
        pen.Eyes(0, -2, 17, 9, Temper, at.Blink);
        pen.Fill(Shape.Round(2, -6, 5, 6, 5, 0, 18), Apricot, 2);
        if (Flower) pen.FlowerInHair(-28, -28);
    }
}
