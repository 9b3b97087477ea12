/*
 * Paints a figure's torso and clothes in coordinates where y grows downward, the ground lies near
 * 0 and the neckline near -115. DrawBody works out the outline from the pose and hands it to one
 * helper after another, so the garments fit the same body. Painting order is layering order:
 * cloth, pattern, garment, wrap, apron, collar, then lap and scarf. Clothing colours are nullable,
 * and null either leaves the item out or falls back to another colour.
 */
namespace Art;

public sealed partial record Figure
{
    void DrawBody(Pen pen, Pose pose)
    {
        // The bundle replaces everything below, legs and garments included, and the pose then
        // counts only through its Bob.
        if (IsSwaddled)
        {
            DrawSwaddled(pen, pose);
            return;
        }
        // Narrowing starts once Turn passes 0.28: at Turn 1 the factor is 1 - 0.16 * 0.72, about
        // 0.885, and below 0.28 Max keeps the full width.
        float wide = Wide * (1 - 0.16f * MathF.Max(0, pose.Turn - 0.28f)), top = -115 + pose.Bob;
        float half = (HasBareLegs ? 32 : 37) * wide + 2, step = (pose.RightFoot.X - pose.LeftFoot.X - 30) * 0.06f;
        // The hem follows the feet while the shoulders stay: feet at -10 and 40 give 30 * 0.2 = 6,
        // plus a step of (50 - 30) * 0.06 = 1.2. Past Turn 0.6 the step is dropped, and only the
        // feet's common shift is left.
        float sway = (pose.LeftFoot.X + pose.RightFoot.X) * 0.2f + (pose.Turn > 0.6f ? 0 : step);
        // Seated, the hem is pinned at -14 whatever Bob does. Over bare legs it moves with the
        // whole Bob, a long robe with half of it, so the cloth stretches a little as top moves.
        float hem = pose.Seat != Seat.None ? -14 : HasBareLegs ? -42 + pose.Bob : -14 + pose.Bob / 2;
        SKPath body = Shape.Svg($"""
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
            if (Wrap is SKColor wrap) DrawWrap(pen, body, top, hem, wide, wrap);
            if (Apron is SKColor apron && !pose.Behind) DrawApron(pen, body, top, hem, apron);
            if (Collar is SKColor collar) pen.Stroke(Shape.Arc(-24, top + 6, 0, top + 36, 24, top + 6), collar, 11, body);
        });
        // Comes after the body's piece so that the knees cover the hem.
        if (pose.Seat != Seat.None) DrawLap(pen, pose.Seat);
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
        // Folds are left out on patterned cloth and over bare legs. Each starts 12 above the hem,
        // shifted by sway, and ends nearer the middle without it, so it leans with the robe: at
        // hem -14 the first runs from -26 up to -66.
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
        // Shirt first, then the lapels over its edges. Without an Under colour the panel takes the
        // cloth's own.
        pen.Inlay(Shape.Round(4, -10, top - 6, 12, top - 6, 8, hem + 20, -2, hem + 20), Under ?? Cloth, body, 4);
        pen.Inlay(Shape.Round(2, -10, top - 2, -20, top + 14, -7, top + 40, -1, top + 20), Milk, body, 2);
        pen.Inlay(Shape.Round(2, 12, top - 2, 22, top + 14, 8, top + 40, 2, top + 20), Milk, body, 2);
        pen.Stroke(Shape.Curve(14 * Wide, top + 60, 26 * Wide, top + 60), Shade(Shade(Cloth)), 4, body);
    }

    static void DrawArmour(Pen pen, SKPath body, float top, float hem, float wide)
    {
        // Six strips in steps of 12.4, each 10.4 wide, leave gaps of 2 for the cloth to show; at
        // wide 1 the first begins at -36 and the last ends at 36.4.
        for (int i = 0; i < 6; i++) pen.Inlay(Shape.Box((i * 12.4f - 36) * wide, hem - 24, 10.4f * wide, 34, 4), Chestnut, body, 2);
        pen.Inlay(Shape.Svg($"M-50 {top - 5}H50V{top + 40}Q0 {top + 56} -50 {top + 40}Z"), Straw, body, 8);
        pen.Stroke(Shape.Curve(-14, top + 22, 0, top + 28, 14, top + 22), Shade(Straw), 4, body);
        pen.Stroke(Shape.Curve(-50, top + 42, 0, top + 51, 50, top + 42), Brick, 8, body);
    }

    static void DrawWrap(Pen pen, SKPath body, float top, float hem, float wide, SKColor colour) => pen.Inlay(Shape.Svg($"""
        M{-34 * wide} {top - 8} L{-2 * wide} {top - 8} C{4 * wide} {top + 24} {20 * wide} {top + 50} {42 * wide} {top + 62}
        V{hem - 22} C{20 * wide} {hem - 26} {-16 * wide} {top + 70} {-34 * wide} {top + 24} Z
        """), colour, body, 7);

    static void DrawApron(Pen pen, SKPath body, float top, float hem, SKColor colour)
    {
        pen.Inlay(Shape.Svg($"M-15 {top + 16}H15L17 {top + 50}Q28 {hem - 20} 25 {hem - 10}Q0 {hem - 2} -25 {hem - 10}Q-28 {hem - 20} -17 {top + 50}Z"), colour, body, 5);
        pen.Stroke(Shape.Curve(-40, top + 51, 0, top + 56, 40, top + 51), Shade(colour), 4.5f, body);
    }

    /// <summary>Legs of somebody who sits on the ground: knees under the robe, and the soles toward the child.</summary>
    void DrawLap(Pen pen, Seat seat)
    {
        // Takes the unnarrowed Wide and fixed heights: the lap rests on the ground, so neither
        // Turn nor Bob moves it.
        float wide = Wide;
        pen.Piece(() =>
        {
            SKPath lap = Shape.Svg($"M{-30 * wide} -44C{-52 * wide} -36 {-54 * wide} -4 {-34 * wide} -2H{34 * wide}C{54 * wide} -4 {52 * wide} -36 {30 * wide} -44Q0 -30 {-30 * wide} -44Z");
            pen.Fill(lap, Legs ?? Cloth, 8);
            if (Trim is SKColor trim) pen.Stroke(Shape.Curve(-50 * wide, -5, 0, -3, 50 * wide, -5), trim, 7, lap);
        });
        // On the knees no soles are seen, so only another seat goes on to draw the feet.
        if (seat == Seat.Knees) return;
        foreach (int side in new[] { -1, 1 })
            pen.Piece(() =>
            {
                pen.Fill(Shape.Oval(side * 25 * wide, -10, 12, 14), Boots ?? Skin, 3);
                pen.Mark(Shape.Oval(side * 25 * wide, -9, 8, 10), Boots is SKColor boots ? Shade(boots) : Chestnut);
            });
    }

    static void DrawScarf(Pen pen, float top, SKColor colour) => pen.Piece(() =>
    {
        pen.Fill(Shape.Svg($"M10 {top + 16}C20 {top + 30} 24 {top + 44} 22 {top + 58}L7 {top + 60}C8 {top + 44} 4 {top + 30} -2 {top + 20}Z"), colour, 4);
        pen.Fill(Shape.Svg($"M-29 {top + 4}Q0 {top + 22} 29 {top + 4}Q34 {top + 14} 28 {top + 20}Q0 {top + 36} -28 {top + 20}Q-34 {top + 14} -29 {top + 4}Z"), colour, 5);
    });

    void DrawCloak(Pen pen, Pose pose, SKColor colour)
    {
        // Drift trails the lower cloak to the left as the figure turns: none up to Turn 0.28,
        // about -10 at Turn 1.
        float top = -112 + pose.Bob, w = Wide, drift = -14 * MathF.Max(0, pose.Turn - 0.28f);
        pen.Fill(Shape.Svg($"""
            M{-24 * w} {top} C{-44 * w} {top + 22} {-50 * w + drift} -40 {-48 * w + drift} -16 Q{-20 + drift} -6 {drift} -12
            Q{20 + drift} -6 {48 * w + drift} -16 C{50 * w} -40 {44 * w} {top + 22} {24 * w} {top} Z
            """), colour, 8);
    }

    static void DrawWings(Pen pen, Pose pose, SKColor colour)
    {
        // One wing path serves both sides: At moves its root to 14 left or right of the middle,
        // and flip mirrors the left one. Bob is part of the root, so the wings move with the body.
        foreach (int side in new[] { -1, 1 })
            pen.At(side * 14, Shoulders + 20 + pose.Bob, 1, () => pen.Piece(() =>
            {
                SKPath wing = Shape.Svg($"M0 0C10 -30 40 -52 78 -50Q92 -48 88 -34Q90 -16 76 -10Q78 8 62 12Q60 28 44 28C24 32 6 20 0 0Z");
                pen.Fill(wing, colour, 7);
                pen.Stroke(Shape.Curve(22, -6, 48, -22, 84, -32), Shade(colour), 4, wing);
                pen.Stroke(Shape.Curve(22, 8, 46, -2, 74, -9), Shade(colour), 4, wing);
            }), flip: side < 0);
    }

    void DrawPattern(Pen pen, SKPath body, float top)
    {
        switch (Pattern)
        {
            case Pattern.Rainbow:
                SKColor[] colours = [Pomegranate, Sun, Lake, Apricot, Plum];
                // The count of 5 has to match the colours array. Bars are 8 wide in steps of 15,
                // from -32 to 36 before scaling.
                for (int i = 0; i < 5; i++) pen.Mark(Shape.Box((i * 15 - 32) * Wide, top, 8 * Wide, 108, 0), colours[i], body);
                break;
            case Pattern.Stripes:
                for (int i = -2; i <= 2; i++) pen.Stroke(Shape.Curve(i * 12 * Wide, top, i * 15 * Wide, top + 106), Trim ?? Shade(Cloth), 6, body);
                break;
            case Pattern.Bands:
                for (int i = 0; i < 6; i++) pen.Stroke(Shape.Curve(-60, top + 18 + i * 18, 0, top + 23 + i * 18, 60, top + 18 + i * 18), Mix(Cloth, Trim ?? Denim, 0.5f), 6, body);
                break;
            case Pattern.Patches:
                pen.Inlay(Shape.Box(6, top + 62, 19, 17, 4), Mix(Cloth, Sand, 0.65f), body, 2);
                pen.Inlay(Shape.Box(-28, top + 74, 16, 18, 4), Mix(Cloth, Brick, 0.5f), body, 2);
                break;
            case Pattern.Leaves:
                // Scattered is a fixed list measured from top, so marks keep their places on the
                // cloth from frame to frame and move with Bob. Leaves are drawn around 0, 0 in a
                // moved and turned frame, without the body as a bound, so each place must itself
                // lie on the cloth.
                foreach (var (x, y, turn) in Scattered(top))
                    pen.At(x, y, 1, () => pen.Mark(Shape.Svg($"M-11 0Q0 -11 11 0Q0 11 -11 0Z"), Leaf(Cloth)), turn);
                break;
            case Pattern.Flowers:
                foreach (var (x, y, _) in Scattered(top))
                {
                    pen.Mark(Shape.Fluff(x, y, 6, 6, 5), Milk, body);
                    pen.Mark(Shape.Oval(x, y, 3, 3), Sun, body);
                }
                break;
            case Pattern.Fur:
                foreach (var (x, y, _) in Scattered(top)) pen.Stroke(Shape.Curve(x - 4, y - 5, x, y + 5, x + 4, y - 5), Shade(Shade(Cloth)), 3.6f, body);
                break;
        }
    }

    /// <summary>Places for small marks, spread over the cloth.</summary>
    static IEnumerable<(float X, float Y, float Turn)> Scattered(float top) =>
        [(-18, top + 30, 40), (14, top + 34, -30), (-20, top + 74, -20), (4, top + 78, 50), (24, top + 72, 10), (-8, top + 48, 20), (-28, top + 92, 60), (14, top + 94, -40)];
}
