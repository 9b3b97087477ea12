namespace Kelmo.Games.SnakeHit;

enum Face { Awake, Asleep, Cheeky, Glad, Dizzy }

/// <summary>
/// Rises 240 out of its hole, which is at 0, and reaches down into it. The sign of its colour is on its hood.
/// </summary>
sealed record HoodedSnake(SignedColour Colour, Face Face = Face.Awake) : Living
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        SKColor skin = Colour.Colour, belly = Mix(skin, Milk, 0.45f);
        pen.Piece(() =>
        {
            SKPath neck = Shape.Svg($"M-32 80C-34 30 -40 0 -34 -50H34C40 0 34 30 32 80Z"), hood = Shape.Blob(0, -196, 54, -168, 78, -112, 52, -52, 0, -30, -52, -52, -78, -112, -54, -168);
            pen.Fill(neck, skin, 9);
            for (int i = 0; i < 4; i++) pen.Stroke(Shape.Curve(-18, i * 22 - 22, 0, i * 22 - 17, 18, i * 22 - 22), belly, 9, neck);
            pen.Fill(hood, skin, 10);
        });
        pen.Draw(Colour.Sign, 0, -92, 34, Colour.Ink);
        DrawHead(pen, -186);
    }

    /// <summary>The head alone, with its middle at this height.</summary>
    public void DrawHead(Pen pen, float y) => pen.At(0, y, 1, () =>
    {
        if (Face is Face.Cheeky or Face.Dizzy) pen.Stroke(Shape.Svg($"M4 26L8 50M8 50L-2 62M8 50L20 60"), Pomegranate, 7);
        pen.Fill(Shape.Blob(0, -46, 38, -38, 56, -6, 44, 24, 0, 36, -44, 24, -56, -6, -38, -38), Colour.Colour, 9);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Mark(Shape.Oval(side * 38, 10, 9, 6), Clear(Coral, 0.5f));
            DrawEye(pen, side * 22, -12);
        }
        if (Face == Face.Dizzy) pen.Stroke(Shape.Curve(-20, 16, -10, 10, 0, 17, 10, 10, 20, 16), Cocoa, 4.5f);
        else pen.Stroke(Shape.Arc(-20, 11, 0, Face == Face.Glad ? 34 : 25, 20, 11), Cocoa, 4.5f);
    });

    void DrawEye(Pen pen, float x, float y)
    {
        if (Face is Face.Asleep or Face.Glad)
        {
            pen.Mark(Shape.Oval(x, y, 15, 15), Mix(Colour.Colour, Milk, 0.35f));
            pen.Stroke(Shape.Arc(x - 11, y + 2, x, y + (Face == Face.Glad ? -13 : 13), x + 11, y + 2), Cocoa, 5);
            return;
        }
        pen.Mark(Shape.Oval(x, y, 17, 18), Cocoa);
        pen.Mark(Shape.Oval(x, y, 14, 15), Milk);
        if (Face == Face.Dizzy)
        {
            pen.Stroke(Shape.Curve(x, y, x + 4, y - 3, x, y - 6, x - 6, y, x, y + 7, x + 9, y, x + 4, y - 10), Cocoa, 3);
            return;
        }
        pen.Mark(Shape.Oval(x + 2, y + 2, 7.5f, 9), Cocoa);
        pen.Mark(Shape.Oval(x - 1, y - 2, 3, 3.4f), Milk);
    }
}
