/*
 * Draws the small creatures, each as a record whose DrawBody paints from back to front: wings and
 * legs first, then body, then face. Ant and Caterpillar also override DrawFace, which draws the
 * head round 0; their DrawBody places that same head on the body, so a change to it shows in both.
 * Where wings or legs come in a row, their x goes into the swing as an offset, so that they don't
 * move as one. Switches turn the ant into a locust and the caterpillar into a worm.
 */
namespace Art;

/// <summary>A round bee with pale wings, in the air around 0.</summary>
public sealed record Bee : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        // Each wing is drawn round its root and has its own resting turn, -28 or 8, to which the
        // beat is added.
        foreach (var (x, turn) in new[] { (-14f, -28f), (6f, 8f) })
            pen.At(x, -24, 1, () => pen.Fill(Shape.Blob(-8, 4, -20, -26, -8, -48, 12, -46, 18, -24, 8, 4), Mix(Sky, Milk, 0.6f), 4), turn + at.Swing(18, x * 0.02f));
        // The sting reaches from x -62 to -44 and the body starts at -50, so the body, drawn
        // later, covers its base.
        pen.Fill(Shape.Round(2, -44, -6, -62, 2, -44, 8), Cocoa, 0);
        pen.Piece(() =>
        {
            SKPath body = Shape.Blob(-50, 0, -34, -24, 0, -31, 34, -22, 46, 2, 32, 24, 0, 30, -34, 24);
            pen.Fill(body, Sun, 8);
            // The stripes run from y -40 to 40, beyond the body's edge on both sides, and body is
            // passed along to bound them.
            foreach (float x in new[] { -30f, -8f }) pen.Stroke(Shape.Curve(x, -40, x + 6, 0, x, 40), Cocoa, 11, body);
        });
        foreach (float x in new[] { 18f, 32f }) pen.Stroke(Shape.Curve(x, -24, x + 4, -38, x + 12, -42), Cocoa, 4);
        pen.Cheek(15, 10, 6);
        pen.Cheek(38, 9, 5);
        pen.Eyes(27, -3, 9, 5, Temper, at.Blink);
        pen.Mouth(27, 10, 12, Temper);
    }
}

/// <summary>A butterfly seen from above with its wings spread.</summary>
public sealed record Butterfly(SKColor Colour) : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        // How far the wings are spread, as a share of their full width. The beat goes round 0.8,
        // and a still picture gets 0.2 more.
        float open = 0.8f + at.Swing(0.2f, 0.25f) + (at.Moves ? 0 : 0.2f);
        foreach (int side in new[] { -1, 1 })
            pen.Piece(() =>
            {
                // Only the x values are multiplied by w, so the wings narrow towards the body at
                // full height. The ovals take open instead for their widths, because w is negative
                // on the left.
                float w = side * open;
                pen.Fill(Shape.Blob(w * 4, 2, w * 28, 2, w * 44, 18, w * 36, 40, w * 18, 36), Mix(Colour, Sun, 0.45f), 5);
                pen.Fill(Shape.Blob(w * 4, 0, w * 14, -34, w * 44, -50, w * 60, -34, w * 54, -6, w * 26, 6), Colour, 7);
                pen.Mark(Shape.Oval(w * 40, -28, 9 * open, 9), Light(Colour));
                pen.Mark(Shape.Oval(w * 28, 22, 6 * open, 6), Milk);
            });
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(side * 3, -30, side * 8, -46, side * 17, -52), Cocoa, 4);
        pen.Fill(Shape.Limb(0, -12, 0, 10, 0, 32, 16, 9), Chestnut, 3);
        pen.Fill(Shape.Oval(0, -22, 14, 13.5f), Honey, 4);
        pen.Eyes(0, -23, 5.5f, 3, Temper, at.Blink);
        pen.Mouth(0, -15, 8, Temper, 3);
    }
}

public sealed record Ladybird : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        pen.Shadow(4, 0, 46);
        foreach (float x in new[] { -24f, -2f, 20f }) pen.Fill(Shape.Limb(x, -12, x, -8, x + at.Swing(4, x * 0.02f), -2, 8, 7), Cocoa, 0);
        // The head goes before the shell, which then overlaps its back edge.
        pen.Fill(Shape.Oval(36, -22, 20, 19), Mix(Cocoa, Heather, 0.2f), 4);
        foreach (float x in new[] { 34f, 46f }) pen.Stroke(Shape.Curve(x, -38, x + 3, -50, x + 10, -53), Cocoa, 4);
        pen.Piece(() =>
        {
            SKPath shell = Shape.Svg($"M-46 -8C-50 -42 -26 -60 0 -58C22 -56 32 -36 30 -8Q-8 0 -46 -8Z");
            pen.Fill(shell, Pomegranate, 8);
            foreach (var (x, y, r) in new[] { (-28f, -24f, 7f), (-8f, -44f, 7f), (-4f, -18f, 7f), (18f, -32f, 6f) }) pen.Mark(Shape.Oval(x, y, r, r), Cocoa, shell);
        });
        foreach (float x in new[] { 36f, 50f })
        {
            // The head is dark, so each eye needs a pale ground, and the mouth is pale as well.
            // That mouth is a fixed smile: Temper reaches only the eyes.
            pen.Mark(Shape.Oval(x, -25, 6, 7), Milk);
            pen.Eye(x + 1, -24, 3.4f, Temper, at.Blink);
        }
        pen.Stroke(Shape.Arc(38, -14, 44, -9, 50, -14), Milk, 3);
    }
}

/// <summary>An ant, or with long hind legs a locust.</summary>
public sealed record Ant(SKColor Colour) : Animal
{
    public bool Jumps { get; init; }

    protected override void DrawBody(Pen pen, Moment at)
    {
        pen.Shadow(0, 0, 54);
        // Only a locust leaps. The shadow is already drawn outside the lifted part, so it stays on
        // the ground.
        float leap = Jumps ? at.Lift(30) : 0;
        pen.At(0, leap, 1, () =>
        {
            // Each leg spreads as it goes down: the one at 16 has its knee at 21.6 and its foot at
            // 30.4, and only the foot swings.
            foreach (float x in new[] { -12f, 2f, 16f })
                pen.Stroke(Shape.Svg($"M{x} -26L{x * 1.6f - 4} -16L{x * 1.9f + at.Swing(4, x * 0.03f)} -2"), Pal.Line(Colour), 5);
            if (Jumps) DrawLocustBody(pen);
            else
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Oval(-34, -34, 25, 19), Colour, 6);
                    pen.Fill(Shape.Oval(0, -30, 14, 11), Colour, 4);
                });
            // The head is drawn at nine tenths of its size and last, so it covers the front of the
            // body.
            pen.At(32, -42, 0.9f, () => DrawFace(pen, at));
        });
    }

    protected override void DrawFace(Pen pen, Moment at)
    {
        foreach (float x in new[] { -2f, 12f }) pen.Stroke(Shape.Curve(x, -18, x + 3, -34, x + 14, -38), Pal.Line(Colour), 4);
        pen.Fill(Shape.Blob(-24, 0, -17, -18, 2, -23, 20, -16, 25, 2, 14, 18, 0, 21, -16, 17), Colour, 5);
        pen.Cheek(-11, 8, 5);
        pen.Cheek(18, 8, 4);
        pen.Eyes(4, -3, 9, 4.6f, Temper, at.Blink);
        pen.Mouth(4, 8, 12, Temper);
    }

    void DrawLocustBody(Pen pen)
    {
        pen.Piece(() =>
        {
            SKPath body = Shape.Blob(-76, -18, -50, -34, 0, -46, 30, -36, 24, -18, -10, -12, -50, -12);
            pen.Fill(body, Colour, 6);
            pen.Inlay(Shape.Blob(-80, -24, -40, -46, 10, -50, 6, -34, -36, -26), Leaf(Colour), body, 3);
        });
        pen.Piece(() =>
        {
            // Shin and thigh meet at the knee, -36, -62, which stands in both shapes; move it in
            // both or the leg comes apart.
            pen.Fill(Shape.Tube(Shape.Svg($"M-36 -62L-58 -4H-50"), 6), Colour, 1);
            pen.Fill(Shape.Limb(-4, -24, -20, -40, -36, -62, 17, 9), Colour, 4);
        });
    }
}

/// <summary>A row of balls with a face: a caterpillar, or a worm in one piece.</summary>
public sealed record Caterpillar(SKColor Colour) : Animal
{
    public bool Worm { get; init; }

    protected override void DrawBody(Pen pen, Moment at)
    {
        pen.Shadow(0, 0, 70);
        // Height of a ball's centre. The offset of 0.2 for each ball sends the lift along the row,
        // and odd balls sit 5 higher to make it uneven; a worm, being smooth, goes without that.
        float Hump(int i) => -18 + at.Lift(10, i * 0.2f) - (Worm ? 0 : i % 2 * 5);
        if (Worm)
            pen.Piece(() =>
            {
                // Two humps bend the tube while its ends and its middle at -16, -12 stay where
                // they are.
                SKPath body = Shape.Tube(Shape.Curve(-66, -12, -44, Hump(0) - 8, -16, -12, 8, Hump(2) - 4, 34, -26), 22);
                pen.Fill(body, Colour, 6);
                foreach (float x in new[] { -50f, -28f, -6f, 16f }) pen.Stroke(Shape.Curve(x, -50, x + 2, 0), Shade(Colour), 3.6f, body);
            });
        else
            for (int i = 0; i < 5; i++) pen.Fill(Shape.Oval(-62 + i * 23, Hump(i), 17, 17), i % 2 == 0 ? Colour : Leaf(Colour), 5);
        pen.At(44, Worm ? -36 : -32, 1, () => DrawFace(pen, at));
    }

    protected override void DrawFace(Pen pen, Moment at)
    {
        // Feelers mark the caterpillar and go behind the head, whose ball then hides their lower
        // ends.
        if (!Worm) foreach (float x in new[] { -8f, 8f }) pen.Stroke(Shape.Curve(x, -20, x, -34, x * 1.8f, -40), Cocoa, 4);
        pen.Fill(Shape.Oval(0, 0, Worm ? 19 : 24, Worm ? 18 : 23), Colour, 6);
        pen.Cheek(-13, 7, 5);
        pen.Cheek(15, 7, 5);
        pen.Eyes(1, -4, 9, 4.8f, Temper, at.Blink);
        pen.Mouth(1, 7, 13, Temper);
    }
}

public sealed record Snail : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        // Creep stretches only the tip of the tail. It appears at both the start and the end of
        // the foot's outline, which must agree for the shape to close.
        float creep = at.Swing(4);
        pen.Shadow(4, 0, 62);
        pen.Piece(() =>
        {
            foreach (float x in new[] { 44f, 60f }) pen.Fill(Shape.Limb(50, -40, x, -58, x + 4, -66, 7, 7), Honey, 2);
            pen.Fill(Shape.Svg($"M{-66 - creep} -2C-50 -20 0 -22 28 -18C26 -40 34 -56 52 -54C70 -52 74 -34 68 -18C66 -6 56 0 44 0H-60Q-70 0 {-66 - creep} -2Z"), Honey, 6);
        });
        pen.Piece(() =>
        {
            // The shell comes after the foot and hides the middle of its back; the spiral is
            // bounded by the shell's outline.
            SKPath shell = Shape.Oval(-10, -44, 40, 38);
            pen.Fill(shell, Coral, 8);
            pen.Stroke(Shape.Svg($"M-10 -8C-40 -16 -40 -62 -10 -64C14 -64 18 -34 -6 -32C-18 -32 -18 -48 -8 -47"), Light(Coral), 7, shell);
        });
        pen.Cheek(46, -26, 5);
        pen.Eyes(55, -36, 8, 4.4f, Temper, at.Blink);
        pen.Mouth(55, -26, 12, Temper);
    }
}

public sealed record Dragonfly : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        // Both wings have their roots at y -12, under the body drawn next, and lean apart at -24
        // and 20 before the beat is added.
        foreach (var (x, turn) in new[] { (8f, -24f), (16f, 20f) })
            pen.At(x, -12, 1, () => pen.Fill(Shape.Blob(-6, 2, -13, -34, -4, -66, 10, -64, 13, -32, 6, 2), Mix(Sky, Milk, 0.5f), 4), turn + at.Swing(14, x * 0.05f));
        pen.Piece(() =>
        {
            SKPath body = Shape.Limb(-74, 10, -30, 6, 16, -4, 9, 24);
            pen.Fill(body, Lake, 4);
            foreach (float x in new[] { -54f, -36f, -18f }) pen.Stroke(Shape.Curve(x, -20, x + 3, 30), Light(Lake), 4.5f, body);
        });
        pen.Fill(Shape.Oval(36, -8, 21, 20), Lake, 5);
        pen.Cheek(26, 0, 5);
        pen.Cheek(50, 0, 4);
        pen.Eyes(39, -11, 9, 5, Temper, at.Blink);
        pen.Mouth(39, 0, 12, Temper);
    }
}
