/*
 * Draws the great fish with its mouth shut or open. Open chooses another outline and moves the
 * belly line and the eye to suit it, so these numbers must be changed together. The inside of the
 * mouth is painted before the body and shows only where the open outline is cut away.
 */
namespace Art;

/// <summary>The fish that swallows Jonah, 380 long; in its open mouth there is room for a child's hero.</summary>
public sealed record GreatFish : Animal
{
    public bool Open { get; init; }

    protected override void DrawBody(Pen pen, Moment at)
    {
        float tail = at.Swing(14);
        // The open outline runs from the upper lip at 186, -44 back to the corner at 96, 0 and out
        // to the lower lip at 178, 44, leaving a wedge.
        SKPath body = Open
            ? Shape.Svg($"M-150 0C-130 -70 -60 -112 40 -108C110 -106 168 -76 186 -44C176 -24 130 -14 96 0C130 20 160 30 178 44C150 92 90 108 20 104C-70 100 -130 60 -150 0Z")
            : Shape.Blob(-150, 0, -96, -72, 10, -110, 120, -84, 182, -10, 160, 54, 80, 98, -20, 94, -106, 58);
        if (Open) pen.Fill(Shape.Blob(60, -40, 150, -50, 172, 0, 150, 46, 60, 36), Mix(Pomegranate, Cocoa, 0.4f), 0);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"""
                M-130 0C-160 -20 -176 {tail - 78} -214 {tail - 70}C-226 {tail - 40} -202 {tail - 18} -200 {tail}
                C-202 {tail + 18} -226 {tail + 40} -214 {tail + 70}C-176 {tail + 78} -160 20 -130 0Z
                """), Lake, 9);
            pen.Fill(Shape.Svg($"M-50 -90C-40 -140 40 -150 66 -100Z"), Lake, 7);
            pen.Fill(body, Mix(Lake, Denim, 0.35f), 9);
            // With the mouth open the belly's edge stops at x 96, the corner of the jaws, instead
            // of running on to the snout.
            pen.Inlay(Shape.Svg($"M-170 30Q-40 60 {(Open ? 96 : 200)} {(Open ? 22 : 14)}L220 140H-170Z"), Linen, body, 8);
            foreach (var (x, y) in new[] { (-100f, -14f), (-66f, -14f), (-84f, -40f), (-50f, -42f), (-32f, -14f), (-48f, -68f), (-14f, -62f) })
                pen.Stroke(Shape.Arc(x - 13, y, x, y + 17, x + 13, y), Light(Lake), 5, body);
        });
        pen.At(-6, 34, 1, () => pen.Fill(Shape.Blob(0, 0, -10, 34, -46, 44, -58, 28, -34, 4), Lake, 6), at.Swing(12, 0.25f));
        pen.Cheek(94, 2, Open ? 0 : 17);
        pen.Eye(Open ? 82 : 108, Open ? -56 : -34, 14, Temper, at.Blink);
        if (!Open) pen.Stroke(Shape.Svg($"M112 30Q146 44 172 8"), Cocoa, 6.5f);
    }
}
