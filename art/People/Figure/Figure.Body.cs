/*
 * Builds a figure's body from a pose and dresses it. The outline depends on how the figure sits:
 * KneelingBody supplies it on the knees, a path shaped by feet and hem otherwise. That outline is
 * then the common ground for pattern, garment, wrap, apron and collar, each painted over the one
 * before. A figure sitting on the ground also gets a lap and soles, while a swaddled one skips all
 * this for a plain bundle.
 */
namespace Art;

public sealed partial record Figure
{
    void DrawBody(Pen pen, Pose pose)
    {
        if (IsSwaddled)
        {
            DrawSwaddled(pen, pose);
            return;
        }
        // Turn up to 0.28 counts as facing front; 0.78 leaves 1 - 0.16 * 0.5 = 0.92 of Wide.
        float wide = Wide * (1 - 0.16f * MathF.Max(0, pose.Turn - 0.28f)), top = -115 + pose.Bob;
        float half = (HasBareLegs ? 32 : 37) * wide + 2, step = (pose.RightFoot.X - pose.LeftFoot.X - 30) * 0.06f;
        // Feet at 0 and 40 move the hem by 8, and their distance beyond 30 adds (40 - 30) * 0.06 =
        // 0.6. Above Turn 0.6 only the 8 remains.
        float sway = (pose.LeftFoot.X + pose.RightFoot.X) * 0.2f + (pose.Turn > 0.6f ? 0 : step);
        // Garment details are placed from the hem, so a seated figure's fixed -14 also keeps the
        // lowest of them still while Bob moves the top.
        float hem = pose.Seat != Seat.None ? -14 : HasBareLegs ? -42 + pose.Bob : -14 + pose.Bob / 2;
        // KneelingBody gets neither hem nor sway, so the feet don't shape a kneeling outline,
        // though the helpers below still work from both values.
        SKPath body = pose.Seat == Seat.Knees ? KneelingBody(top, wide) : Shape.Svg($"""
            M{-17 * wide} {top} C{-27 * wide} {top + 4} {-29 * wide} {top + 22} {-30 * wide} {top + 40}
            C{-32 * wide} {hem - 30} {sway - half + 2} {hem - 20} {sway - half} {hem - 6} Q{sway - half} {hem + 3} {12 - half} {hem + 3}
            Q0 {hem + 7} {half - 12} {hem + 3} Q{sway + half} {hem + 3} {sway + half} {hem - 6}
            C{sway + half - 2} {hem - 20} {32 * wide} {hem - 30} {30 * wide} {top + 40} C{29 * wide} {top + 22} {27 * wide} {top + 4} {17 * wide} {top} Z
            """);
        pen.Piece(() =>
        {
            pen.Fill(body, Cloth, 9);
            DrawPattern(pen, body, top);
            if (Wear == Wear.Coat) DrawOpenCoat(pen, body, top, hem, pose.Behind);
            else if (Wear == Wear.Armour) DrawArmour(pen, body, top, hem, wide);
            else DrawRobe(pen, body, top, hem, half, sway, pose);
            if (Wrap is SKColor wrap) DrawWrap(pen, body, top, hem, wide, wrap, pose.Seat == Seat.Knees);
            if (Apron is SKColor apron && !pose.Behind) DrawApron(pen, body, top, hem, apron);
            if (Collar is SKColor collar) pen.Stroke(Shape.Arc(-24, top + 6, 0, top + 36, 24, top + 6), collar, 11, body);
        });
        // Painted after the body so that the lap covers the hem, and before the scarf so that the
        // scarf stays on top.
        if (pose.Seat == Seat.Ground) DrawLap(pen);
        if (Scarf is SKColor scarf) DrawScarf(pen, top, scarf);
    }

    void DrawSwaddled(Pen pen, Pose pose) => pen.Piece(() =>
    {
        float top = -118 + pose.Bob;
        SKPath bundle = Shape.Blob(-26, top, -45, top + 34, -40, -32, -22, -6, 0, -1, 22, -6, 40, -32, 45, top + 34, 26, top);
        pen.Fill(bundle, Cloth, 9);
        for (int i = 0; i < 3; i++) pen.Stroke(Shape.Curve(-50, -84 + i * 28, 0, -66 + i * 28, 50, -84 + i * 28), Trim ?? Shade(Cloth), 8, bundle);
    });

    void DrawRobe(Pen pen, SKPath body, float top, float hem, float half, float sway, Pose pose)
    {
        if (Under is SKColor under && !pose.Behind) pen.Inlay(Shape.Oval(2 + pose.Turn * 6, top - 4, 15 * Wide, 18), under, body, 3);
        if (Trim is SKColor trim) pen.Stroke(Shape.Curve(-half - 4, hem - 5, 0, hem - 1, half + 4, hem - 5), trim, 8, body);
        // Sway moves the two lower points of a fold but not its top, so it bends toward the feet.
        // With Wide 1 and no sway, the fold at 18 starts there and ends near 15.5, drawn in toward
        // the waist.
        if (!HasBareLegs && Pattern == Pattern.None)
            foreach (var (x, height) in new[] { (-15f, 40f), (3f, 26f), (18f, 44f) })
            {
                float low = hem - 12;
                SKPath fold = Shape.Limb(x * Wide + sway, low, x * Wide + sway, low - height / 2, x * 0.86f * Wide, low - height, 7, 1.6f);
                pen.Mark(fold, Mix(Cloth, Shade(Cloth), 0.7f), body);
            }
        if (Belt is SKColor belt && pose.Seat == Seat.None)
            pen.Inlay(Shape.Svg($"M-50 {top + 47}Q0 {top + 56} 50 {top + 47}V{top + 57}Q0 {top + 67} -50 {top + 57}Z"), belt, body, 3);
    }

    /// <summary>Under the open white coat the shirt is seen.</summary>
    void DrawOpenCoat(Pen pen, SKPath body, float top, float hem, bool behind)
    {
        if (behind)
        {
            pen.Stroke(Shape.Curve(-16, top + 58, 16, top + 58), Shade(Shade(Cloth)), 5, body);
            return;
        }
        pen.Inlay(Shape.Round(4, -10, top - 6, 12, top - 6, 8, hem + 20, -2, hem + 20), Under ?? Cloth, body, 4);
        pen.Inlay(Shape.Round(2, -10, top - 2, -20, top + 14, -7, top + 40, -1, top + 20), Milk, body, 2);
        pen.Inlay(Shape.Round(2, 12, top - 2, 22, top + 14, 8, top + 40, 2, top + 20), Milk, body, 2);
        pen.Stroke(Shape.Curve(14 * Wide, top + 60, 26 * Wide, top + 60), Shade(Shade(Cloth)), 4, body);
    }

    static void DrawArmour(Pen pen, SKPath body, float top, float hem, float wide)
    {
        for (int i = 0; i < 6; i++) pen.Inlay(Shape.Box((i * 12.4f - 36) * wide, hem - 24, 10.4f * wide, 34, 4), Chestnut, body, 2);
        pen.Inlay(Shape.Svg($"M-50 {top - 5}H50V{top + 40}Q0 {top + 56} -50 {top + 40}Z"), Straw, body, 8);
        pen.Stroke(Shape.Curve(-14, top + 22, 0, top + 28, 14, top + 22), Shade(Straw), 4, body);
        pen.Stroke(Shape.Curve(-50, top + 42, 0, top + 51, 50, top + 42), Brick, 8, body);
    }

    /// <summary>Legs of somebody who sits on the ground: knees under the robe, and the soles toward the child.</summary>
    void DrawLap(Pen pen)
    {
        float wide = Wide;
        pen.Piece(() =>
        {
            SKPath lap = Shape.Svg($"""
                M{-30 * wide} -44C{-52 * wide} -36 {-54 * wide} -4 {-34 * wide} -2
                H{34 * wide}C{54 * wide} -4 {52 * wide} -36 {30 * wide} -44Q0 -30 {-30 * wide} -44Z
                """);
            // Explicit Legs win; armour otherwise gives the knees the same Chestnut as its hanging
            // strips, and other clothes run on in their own cloth.
            pen.Fill(lap, Legs ?? (Wear == Wear.Armour ? Chestnut : Cloth), 8);
            if (Trim is SKColor trim) pen.Stroke(Shape.Curve(-50 * wide, -5, 0, -3, 50 * wide, -5), trim, 7, lap);
        });
        foreach (int side in new[] { -1, 1 })
            pen.Piece(() =>
            {
                // Null Boots means bare feet: skin with a Chestnut middle instead of a shaded boot
                // sole.
                pen.Fill(Shape.Oval(side * 25 * wide, -10, 12, 14), Boots ?? Skin, 3);
                pen.Mark(Shape.Oval(side * 25 * wide, -9, 8, 10), Boots is SKColor boots ? Shade(boots) : Chestnut);
            });
    }
}
