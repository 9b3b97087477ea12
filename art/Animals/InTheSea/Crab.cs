namespace Art;

public sealed record Crab : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        pen.Shadow(0, 0, 58);
        foreach (int side in new[] { -1, 1 })
        {
            for (int i = 0; i < 3; i++)
            {
                float step = at.Swing(5, i * 0.33f + (side > 0 ? 0.5f : 0));
                pen.Piece(() => pen.Fill(Shape.Tube(Shape.Svg($"M{side * (20 + i * 8)} -22L{side * (38 + i * 9) + step} {-20 - i * 5}L{side * (40 + i * 11) + step} {-3 - i * 2}"), 8), Brick, 2));
            }
            pen.At(side * 50, -54, 1, () => DrawClaw(pen, side), at.Swing(10));
        }
        pen.Piece(() =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Limb(side * 13, -40, side * 13, -54, side * 14, -62, 9, 9), Coral, 2);
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 14, -66, 12, 12), Coral, 3);
            pen.Fill(Shape.Blob(-46, -30, -30, -46, 0, -50, 30, -46, 46, -30, 30, -10, 0, -5, -30, -10), Coral, 8);
        });
        pen.Eyes(0, -67, 14, 6, Temper, at.Blink);
        pen.Cheek(-24, -26, 8);
        pen.Cheek(24, -26, 8);
        pen.Mouth(0, -26, 20, Temper, 4);
    }

    static void DrawClaw(Pen pen, int side) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M{side * -10} 24Q{side * 6} 20 {side * 8} 4"), 10), Coral, 2);
        pen.Fill(Shape.Svg($"M{side * 10} 8C{side * -14} 2 {side * -16} -26 {side * 2} -34L{side * 6} -16L{side * 20} -32C{side * 34} -18 {side * 28} 6 {side * 10} 8Z"), Coral, 5);
    });
}
