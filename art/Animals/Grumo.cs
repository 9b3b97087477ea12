namespace Art;

/// <summary>
/// Grumo, the small rascal who gets in the way in many games: a ball of fur with sleepy, sly eyes and one tooth. He is
/// never frightening. Each colour has its own badge, so that no colour has to be told from another.
/// </summary>
public sealed record Grumo(SKColor Fur, Badge Badge) : Animal
{
    /// <summary>Seen from behind, walking away from the child.</summary>
    public bool Behind { get; init; }

    protected override void DrawBody(Pen pen, Moment at)
    {
        float sway = at.Swing(4);
        pen.Shadow(0, 0, 46);
        if (!Behind) DrawTail(pen, sway);
        foreach (int side in new[] { -1, 1 })
        {
            float later = side > 0 ? 0.5f : 0, x = side * 19 + at.Swing(7, later), y = -7 + at.Lift(8, later);
            pen.Fill(Shape.Blob(x - 15, y + 2, x - 10, y - 9, x + 6, y - 10, x + 18, y - 1, x + 14, y + 7, x - 10, y + 7), Shade(Fur), 3);
        }
        pen.At(0, at.Moves ? -3 * MathF.Abs(MathF.Cos(at.Phase * MathF.Tau)) : 0, 1, () =>
        {
            DrawEars(pen);
            pen.Piece(() =>
            {
                pen.Fill(BodyOutline, Fur, 9);
                if (!Behind) pen.Inlay(Shape.Blob(-22, -22, -14, -38, 3, -42, 20, -38, 27, -22, 16, -8, -10, -8), Light(Fur), BodyOutline, 4);
            });
            DrawForelock(pen);
            if (Behind) DrawTail(pen, sway);
            else DrawFront(pen, at);
            foreach (int side in new[] { -1, 1 })
                pen.Fill(Shape.Limb(side * 47, -50, side * 58, -38, side * (Temper == Temper.Angry ? 60 : 44), Temper == Temper.Angry ? -66 : -26 + side * sway, 13, 17), Fur, 4);
        });
    }

    protected override void DrawFace(Pen pen, Moment at) => pen.At(0, 66, 1, () =>
    {
        DrawEars(pen);
        pen.Fill(Shape.Blob(-52, -62, -48, -92, -26, -112, 0, -117, 26, -112, 48, -92, 52, -62, 38, -38, 0, -30, -38, -38), Fur, 8);
        DrawForelock(pen);
        DrawFeatures(pen, at);
    });

    /// <summary>A pear of fur with tufts at the cheeks.</summary>
    static SKPath BodyOutline => Shape.Svg($"M0 -117C36 -117 50 -92 50 -74L62 -66L52 -58L60 -48L50 -42C52 -16 32 -4 0 -4C-32 -4 -52 -16 -50 -42L-60 -48L-52 -58L-62 -66L-50 -74C-50 -92 -36 -117 0 -117Z");

    void DrawFront(Pen pen, Moment at)
    {
        pen.Draw(Badge, 3, -23, 9, Mix(Fur, Cocoa, 0.25f));
        DrawFeatures(pen, at);
    }

    void DrawFeatures(Pen pen, Moment at)
    {
        pen.Cheek(-27, -62, 8);
        pen.Cheek(34, -62, 8);
        foreach (int side in new[] { -1, 1 }) DrawEye(pen, at, 4 + side * 17, -80, side);
        pen.Fill(Shape.Oval(4, -67, 9, 7.5f), Coral, 3);
        if (Temper is Temper.Sad or Temper.Surprised or Temper.Angry)
        {
            pen.Mouth(4, Temper == Temper.Surprised ? -55 : -48, 24, Temper, 4);
            return;
        }
        pen.Stroke(Shape.Svg($"M-16 -55Q6 -42 28 -60"), Cocoa, 4);
        pen.Mark(Shape.Round(2, 10, -51, 20, -54, 17, -43), Milk);
    }

    /// <summary>Big pale eyes under heavy lids.</summary>
    void DrawEye(Pen pen, Moment at, float x, float y, int side)
    {
        if (at.Blink || Temper == Temper.Asleep)
        {
            pen.Stroke(Shape.Arc(x - 10, y, x, y + 9, x + 10, y), Cocoa, 4);
            return;
        }
        SKPath eye = Shape.Oval(x, y, 13, 14);
        pen.Mark(Shape.Oval(x, y, 15.5f, 16.5f), Pal.Line(Fur));
        pen.Mark(eye, Milk);
        pen.Mark(Shape.Oval(x + 3, y + 3, 6, 7.5f), Cocoa, eye);
        pen.Mark(Shape.Oval(x + 1, y, 2.4f, 2.8f), Milk, eye);
        if (Temper is Temper.Surprised) return;
        float inner = Temper switch { Temper.Angry => 4, Temper.Sad => -11, _ => -2 }, outer = Temper switch { Temper.Angry => -11, Temper.Sad => 1, _ => -5 };
        pen.Mark(Shape.Round(1, x - side * 18, y - 20, x + side * 18, y - 20, x + side * 18, y + outer, x - side * 18, y + inner), Shade(Fur), eye);
        pen.Stroke(Shape.Curve(x - side * 14, y + inner, x + side * 14, y + outer), Pal.Line(Fur), 4);
    }

    void DrawEars(Pen pen)
    {
        foreach (int side in new[] { -1, 1 })
            pen.Piece(() =>
            {
                pen.Fill(Shape.Blob(side * 34, -80, side * 42, -108, side * 72, -118, side * 74, -96, side * 56, -74), Fur, 5);
                if (!Behind) pen.Mark(Shape.Blob(side * 44, -84, side * 50, -100, side * 66, -108, side * 66, -96, side * 54, -82), Rose);
            });
    }

    void DrawForelock(Pen pen) => pen.Fill(Shape.Svg($"M-14 -110C-16 -128 2 -144 22 -134C10 -132 10 -126 16 -122C24 -122 26 -116 22 -108Q4 -116 -14 -110Z"), Mix(Fur, Cocoa, 0.3f), 4);

    void DrawTail(Pen pen, float sway) => pen.Piece(() =>
    {
        float side = Behind ? 0.5f : 1;
        pen.Fill(Shape.Tube(Shape.Svg($"M{-20 * side} -20C{-66 * side} -6 {-82 * side + sway} -28 {-70 * side + sway} -48"), 9), Fur, 2);
        pen.Fill(Shape.Fluff(-70 * side + sway, -54, 12, 11, 6), Mix(Fur, Cocoa, 0.3f), 4);
    });
}
