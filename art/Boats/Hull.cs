namespace Art;

/// <summary>What a boat is made of. The far side and the near one are two pictures, and people stand between them. Its keel is at 0.</summary>
/// <param name="Length">Of what touches the water.</param>
/// <param name="Deck">Where feet stand.</param>
/// <param name="Room">From the first to the last who stands in it.</param>
public sealed partial record Hull(Picture Far, Picture Near, float Length, float Deck, float Room)
{
    /// <summary>Where sails hang; their size beside it.</summary>
    public IReadOnlyList<(float X, float Y, float Size, SKColor Stripe)> Masts { get; init; } = [];

    /// <summary>Where oars lie on the rail.</summary>
    public IReadOnlyList<Vector2> Oars { get; init; } = [];

    public static readonly Hull
        /// <summary>For two or three.</summary>
        Rowing = new(Pen.Draw(pen => FarSide(pen, 190, 92)), NearSide(190, 92, Clay), 280, 26, 150) { Oars = [new(-70, 72), new(76, 72)] },
        /// <summary>With a sail, for up to five.</summary>
        Fishing = new(Pen.Draw(pen => FarSide(pen, 286, 124)), NearSide(286, 124, Clay), 420, 40, 330) { Masts = [(-20, 60, 1, Coral)] },
        /// <summary>With a high stern, two masts and a painted eye at its bow; for a whole crew.</summary>
        Ship = new(Pen.Draw(FarShip), Pen.Draw(NearShip, new SKRect(-480, -344, 470, 8)), 700, 132, 520) { Masts = [(-190, 130, 0.86f, Lake), (110, 130, 1.06f, Coral)] };

    static void FarSide(Pen pen, float half, float high) => pen.Piece(() =>
    {
        SKPath inside = Shape.Svg($"M{-half + 16} {-high}Q0 {-high * 0.42f} {half - 16} {-high}L{half * 0.9f} {-high * 0.56f}Q0 {-high * 0.24f} {-half * 0.9f} {-high * 0.56f}Z");
        pen.Fill(inside, Chestnut, 5);
        pen.Stroke(Shape.Arc(-half + 16, -high + 10, 0, -high * 0.36f, half - 16, -high + 10), Mix(Chestnut, Straw, 0.35f), 9, inside);
    });

    /// <summary>Its planks reach out below, where they are cut off: the frame keeps the image small, which leans with the waves.</summary>
    static Picture NearSide(float half, float high, SKColor wood) => Pen.Draw(pen => pen.Piece(() =>
    {
        float sag = high * 0.5f;
        SKPath hull = Shape.Svg($"""
            M{-half} {-high - 10}Q{-half + 12} {-high - 18} {-half + 24} {-high}
            Q0 {-sag + 10} {half - 24} {-high}Q{half - 10} {-high - 22} {half + 4} {-high - 16}
            C{half + 6} {-high * 0.5f} {half * 0.82f} -4 {half * 0.62f} 0
            H{-half * 0.62f}C{-half * 0.82f} -4 {-half - 2} {-high * 0.5f} {-half} {-high - 10}Z
            """);
        pen.Fill(hull, wood, 10);
        for (int i = 1; i < 4; i++)
            pen.Stroke(Shape.Arc(-half, -high + i * high * 0.3f, 0, -sag * 0.4f + i * high * 0.3f, half, -high + i * high * 0.3f), Shade(wood), 5, hull);
        pen.Stroke(Shape.Svg($"""
            M{-half} {-high - 2}Q{-half + 12} {-high - 10} {-half + 24} {-high + 8}
            Q0 {-sag + 18} {half - 24} {-high + 8}Q{half - 10} {-high - 14} {half + 4} {-high - 8}
            """), Straw, 17, hull);
        foreach (float x in new[] { -0.56f, -0.2f, 0.2f, 0.56f }) pen.Mark(Shape.Oval(x * half, -sag * 0.72f - x * x * high * 0.42f, 4.5f, 4.5f), Shade(wood), hull);
    }), new SKRect(-half - 7, -high - 30, half + 12, 7));

    static void FarShip(Pen pen)
    {
        pen.Piece(() =>
        {
            SKPath inside = Shape.Svg($"M-430 -300L-330 -186H320L420 -250L390 -160H-410Z");
            pen.Fill(inside, Mix(Chestnut, Cocoa, 0.2f), 6);
            pen.Stroke(Shape.Svg($"M-330 -178H320L420 -242"), Mix(Chestnut, Straw, 0.35f), 10, inside);
        });
    }

    static void NearShip(Pen pen) => pen.Piece(() =>
    {
        SKPath hull = Shape.Svg($"M-470 -330Q-452 -340 -436 -322L-360 -196Q-40 -156 300 -196L426 -290Q446 -302 458 -284C450 -190 400 -30 300 0H-300C-400 -10 -470 -150 -470 -330Z");
        pen.Fill(hull, Chestnut, 12);
        for (int i = 0; i < 4; i++) pen.Stroke(Shape.Arc(-480, -190 + i * 48, 0, -90 + i * 42, 470, -190 + i * 48), Shade(Chestnut), 5.5f, hull);
        pen.Stroke(Shape.Svg($"M-470 -320Q-452 -330 -436 -312L-360 -186Q-40 -146 300 -186L426 -280Q446 -292 458 -274"), Straw, 19, hull);
        pen.Stroke(Shape.Arc(-480, -120, 0, -40, 470, -120), Coral, 13, hull);
        for (int i = 0; i < 6; i++) pen.Mark(Shape.Oval(-270 + i * 92, -100 + MathF.Abs(i - 2.5f) * -5, 13, 13), Cocoa, hull);
        SKPath eye = Shape.Svg($"M318 -176Q352 -210 392 -188Q368 -152 318 -176Z");
        pen.Mark(eye, Milk, hull);
        pen.Mark(Shape.Oval(358, -182, 11, 13), Cocoa, eye);
    });
}
