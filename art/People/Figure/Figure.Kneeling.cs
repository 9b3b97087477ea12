namespace Art;

// Somebody on the knees is seen half from the side: the knee in front, the lower legs and the soles behind.
public sealed partial record Figure
{
    /// <summary>A robe rests on the knee and leaves the feet free; a tunic ends over the thigh.</summary>
    SKPath KneelingBody(float top, float w) => HasBareLegs
        ? Shape.Svg($"""
            M{-17 * w} {top} C{-27 * w} {top + 4} {-30 * w} {top + 20} {-32 * w} {top + 38} C{-35 * w} -42 {-39 * w} -34 {-37 * w} -23
            Q{-14 * w} -20 {6 * w} -28 Q{26 * w} -34 {42 * w} -38 Q{36 * w} -46 {30 * w} {top + 36} C{29 * w} {top + 20} {27 * w} {top + 4} {17 * w} {top} Z
            """)
        : Shape.Svg($"""
            M{-17 * w} {top} C{-27 * w} {top + 4} {-30 * w} {top + 20} {-32 * w} {top + 38} C{-37 * w} -38 {-40 * w} -28 {-38 * w} -18
            Q{-36 * w} -12 {-26 * w} -12 Q{4 * w} -10 {18 * w} -3 Q{46 * w} 2 {49 * w} -15
            C{50 * w} -32 {34 * w} -38 {31 * w} {top + 36} C{29 * w} {top + 20} {27 * w} {top + 4} {17 * w} {top} Z
            """);

    /// <summary>They lie flat on the ground, however the body leans.</summary>
    void DrawKneelingLegs(Pen pen, Pose pose) => pen.At(0, 0, 1, () =>
    {
        float w = Wide;
        SKColor leg = HasBareLegs ? Legs ?? Skin : Skin;
        pen.Piece(() =>
        {
            pen.Fill(Shape.Limb(34 * w, -9, 0, -7, -40 * w, -9, 19, 14), leg, 2.5f);
            pen.Fill(Shape.Blob(-35 * w, -1, -39 * w, -12, -46 * w, -24, -55 * w, -22, -55 * w, -10, -48 * w, 1), Boots ?? Skin, 2.5f);
            if (Boots is null) pen.Stroke(Shape.Curve(-55.5f * w, -20, -55 * w, -9, -48 * w, 0), Chestnut, 5);
        });
        if (HasBareLegs) pen.Fill(Shape.Limb(6 * w, -40, 34 * w, -38, 37 * w, -13, 30, 25), leg, 2.5f);
    }, -pose.Lean);
}
