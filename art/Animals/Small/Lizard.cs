/*
 * Draws three reptiles from one body; Crest and LongSnout add a ridge and change the head.
 * DrawBody layers far legs, ridge, trunk, near legs and finally DrawFace, and DrawLeg serves all
 * four legs.
 */
namespace Art;

/// <summary>Low and long with a thick tail: a lizard, an iguana with a crest, a crocodile with a long snout.</summary>
public sealed record Lizard(SKColor Colour) : Animal
{
    public bool Crest { get; init; }

    public bool LongSnout { get; init; }

    protected override void DrawBody(Pen pen, Moment at)
    {
        // Only the tail's tip wags. The outline starts and ends there, so both places must use the
        // same value.
        float wag = at.Swing(8);
        pen.Shadow(-8, 0, 92);
        foreach (var (x, later) in new[] { (-24f, 0.5f), (36f, 0f) }) DrawLeg(pen, at, x, later, Shade(Colour));
        pen.Piece(() =>
        {
            // The ridge goes before the trunk, which hides the lower edges of its spikes.
            if (Crest || LongSnout) DrawRidge(pen);
            SKPath body = Shape.Svg($"M-128 {-12 + wag}C-96 -4 -82 -34 -50 -48C-20 -58 30 -60 54 -46C70 -36 66 -14 48 -10C10 -2 -30 -4 -54 -8C-84 2 -112 4 -128 {-12 + wag}Z");
            pen.Fill(body, Colour, 8);
            pen.Inlay(Shape.Svg($"M-70 -8C-30 -22 20 -22 70 -16V10H-70Z"), Mix(Mint, Linen, 0.5f), body, 4);
            foreach (var (x, y) in new[] { (-58f, -32f), (-30f, -42f), (-4f, -38f), (20f, -44f) }) pen.Mark(Shape.Oval(x, y, 6, 4.6f), Leaf(Colour), body);
        });
        // Near legs lie over the trunk in full colour, far ones behind it in shade. The phases
        // pair each near leg with the far leg at the other end, as in a trot.
        foreach (var (x, later) in new[] { (-38f, 0f), (24f, 0.5f) }) DrawLeg(pen, at, x, later, Colour);
        pen.At(66, -56, 0.9f, () => DrawFace(pen, at));
    }

    protected override void DrawFace(Pen pen, Moment at)
    {
        if (Crest) pen.Fill(Shape.Round(3, -24, -8, -38, -22, -24, -22, -26, -38, -10, -32, -4, -44, 6, -28), Apricot, 3);
        pen.Piece(() =>
        {
            if (LongSnout) foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(2 + side * 13, -20, 12, 12), Colour, 3);
            pen.Fill(LongSnout
                ? Shape.Blob(-30, 0, -24, -20, 2, -24, 28, -16, 64, -6, 74, 8, 62, 20, 20, 22, -18, 20)
                : Shape.Blob(-30, 0, -22, -22, 2, -28, 26, -20, 36, 4, 22, 20, 0, 23, -22, 18), Colour, 7);
        });
        pen.Cheek(-15, 8, 6);
        // A long snout has its eyes on the bumps above, also at 2 and 13 to either side, so these
        // numbers belong together.
        pen.Eyes(2, LongSnout ? -18 : -5, 13, 6, Temper, at.Blink);
        // The short-snouted kinds end here; what follows is the long mouth, with a nostril and two
        // teeth.
        if (!LongSnout) { pen.Cheek(23, 7, 5); pen.Mouth(6, 9, 24, Temper); return; }
        pen.Mark(Shape.Oval(60, 0, 3, 3.4f), Cocoa);
        pen.Stroke(Shape.Svg($"M2 8Q30 18 66 11"), Cocoa, 4);
        foreach (float x in new[] { 30f, 46f }) pen.Mark(Shape.Round(1.5f, x - 5, 13, x + 5, 13, x, 21), Milk);
    }

    void DrawRidge(Pen pen)
    {
        // With both options set, Crest decides the colour.
        foreach (var (x, y) in new[] { (-74f, -34f), (-54f, -47f), (-32f, -54f), (-8f, -57f), (16f, -58f) })
            pen.Fill(Shape.Round(3, x - 12, y + 12, x - 2, y - 13, x + 12, y + 12), Crest ? Apricot : Cypress, 3);
    }

    static void DrawLeg(Pen pen, Moment at, float x, float later, SKColor colour)
    {
        // The hip stays at x while the foot swings and lifts with the same phase. Without lift,
        // the foot's oval is centred at -5 and 5.5 high to each side, so it just touches the
        // ground at 0.
        float foot = x + at.Swing(8, later), ground = -6 + at.Lift(6, later);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Limb(x, -24, x - 4, -14, foot, ground, 19, 12), colour, 3);
            pen.Fill(Shape.Oval(foot + 5, ground + 1, 11, 5.5f), colour, 2);
        });
    }
}
