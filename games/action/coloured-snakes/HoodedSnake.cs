/*
 * Draws a hooded snake in the colour it is given, with one of several faces. DrawBody paints the
 * neck, the hood over it and the sign, and ends with DrawHead, so that the head lies on top;
 * DrawHead also serves alone. There the Face decides separately about tongue, eyes and mouth.
 * Upwards is negative: the hole is at 0, and the neck reaches down to 96.
 */
namespace Kelmo.Games.SnakeHit;

/// <summary>
/// Asleep and Glad have closed eyes and no tongue, the others open eyes and a tongue. Only Dizzy
/// has curls for pupils and a wavy mouth.
/// </summary>
enum Face { Awake, Asleep, Cheeky, Glad, Dizzy }

/// <summary>
/// Rises 240 out of its hole, which is at 0, and reaches down into it. The sign of its colour is on its hood.
/// </summary>
sealed record HoodedSnake(SignedColour Colour, Face Face = Face.Awake) : Living
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        // Belly and marks are mixed from the skin, so a new colour needs no shades of its own.
        SKColor skin = Colour.Colour, belly = Mix(skin, Milk, 0.42f), dark = Mix(skin, Cocoa, 0.2f);
        pen.Piece(() =>
        {
            SKPath neck = Shape.Tube(Shape.Svg($"M-8 96C-8 60 28 44 24 6S-24 -26 -10 -74"), 56);
            SKPath hood = Shape.Blob(0, -200, 48, -182, 80, -134, 64, -78, 20, -40, -20, -40, -64, -78, -80, -134, -48, -182);
            pen.Fill(neck, skin, 9);
            foreach (var (x, y, lean) in new[] { (0f, 40f, -24f), (16f, 16f, 6f), (10f, -10f, 30f) }) pen.At(x, y, 1, () => pen.Stroke(Shape.Curve(-14, 0, 0, 5, 14, 0), belly, 8), lean);
            pen.Fill(hood, skin, 10);
            foreach (int side in new[] { -1, 1 })
                foreach (var (x, y) in new[] { (70f, -142f), (67f, -116f), (57f, -92f) }) pen.Mark(Shape.Oval(side * x, y, 9, 7), dark, hood);
        });
        pen.Draw(Colour.Sign, 0, -98, 35, Colour.Ink);
        DrawHead(pen, -194);
    }

    /// <summary>The head alone, with its middle at this height. It looks a little to the right.</summary>
    public void DrawHead(Pen pen, float y) => pen.At(0, y, 1, () =>
    {
        // Drawn before the head, which then covers the root of the tongue.
        if (Face is Face.Cheeky or Face.Dizzy) DrawTongue(pen, Shape.Svg($"M34 18C38 44 50 56 66 56M66 56L82 48M66 56L78 70"));
        else if (Face == Face.Awake) DrawTongue(pen, Shape.Svg($"M48 12C58 22 66 24 76 22M76 22L88 14M76 22L86 32"));
        pen.Piece(() =>
        {
            // These bumps carry the eyes: their x, -22 and 24, must stay the same as in the calls
            // of DrawEye below.
            foreach (float x in new[] { -22f, 24f }) pen.Fill(Shape.Oval(x, -28, 21, 21), Colour.Colour, 5);
            SKPath head = Shape.Blob(-54, 0, -40, -26, 0, -34, 38, -26, 68, 0, 56, 22, 10, 34, -38, 26);
            pen.Fill(head, Colour.Colour, 9);
            pen.Mark(Shape.Oval(-38, 12, 10, 7), Clear(Coral, 0.55f), head);
            foreach (float x in new[] { 50f, 60f }) pen.Mark(Shape.Oval(x, -2, 2.6f, 3.4f), Cocoa, head);
        });
        DrawEye(pen, -22, -26);
        DrawEye(pen, 24, -26);
        if (Face == Face.Dizzy) pen.Stroke(Shape.Curve(-18, 14, -4, 8, 8, 16, 22, 8, 36, 14, 48, 9), Cocoa, 4.5f);
        else pen.Stroke(Shape.Arc(-22, 8, 18, Face == Face.Glad ? 36 : 27, 52, 9), Cocoa, 4.5f);
    });

    /// <summary>
    /// The same path twice: 6 wide on 13 leaves a dark edge of 3.5 on either side.
    /// </summary>
    static void DrawTongue(Pen pen, SKPath tongue)
    {
        pen.Stroke(tongue, Cocoa, 13);
        pen.Stroke(tongue, Coral, 6);
    }

    void DrawEye(Pen pen, float x, float y)
    {
        if (Face is Face.Asleep or Face.Glad)
        {
            // The middle of the lid lies 15 above y for Glad, which bows it upwards, and 15 below
            // for Asleep.
            pen.Stroke(Shape.Arc(x - 12, y + 2, x, y + (Face == Face.Glad ? -15 : 15), x + 12, y + 2), Cocoa, 5);
            return;
        }
        pen.Mark(Shape.Oval(x, y, 15, 16), Milk);
        if (Face == Face.Dizzy) pen.Stroke(Shape.Curve(x, y, x + 4, y - 3, x, y - 6, x - 6, y, x, y + 7, x + 9, y, x + 4, y - 10), Cocoa, 3.4f);
        else
        {
            pen.Mark(Shape.Oval(x + 3, y + 2, 8, 10), Cocoa);
            pen.Mark(Shape.Oval(x, y - 2, 3.2f, 3.8f), Milk);
        }
    }
}
