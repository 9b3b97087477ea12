namespace Art;

// Pieces of platform games. A block is 80 x 80.
public static partial class Things
{
    const float Block = 80;

    /// <summary>Earth with grass on top: the ground, as an answer to a theme's questions.</summary>
    public static void GroundBlock(Pen pen) => pen.Piece(() =>
    {
        SKPath earth = Shape.Box(-40, -76, 80, 76, 8);
        pen.Fill(earth, Clay, 8);
        foreach (var (x, y, wide, colour) in new[] { (-32f, -38f, 24f, Light(Clay)), (-8f, -14f, 17f, Shade(Clay)), (8f, -44f, 22f, Light(Clay)) })
            pen.Mark(Shape.Box(x, y, wide, 11, 5), colour, earth);
        pen.Fill(Shape.Svg($"M-46 -68Q-46 -80 -38 -80H38Q46 -80 46 -68Q36 -48 23 -68Q12 -48 0 -68Q-12 -48 -23 -68Q-36 -48 -46 -68Z"), Meadow, 5);
    });

    /// <summary>A wooden box to push, to climb on or to break. It stands on 0.</summary>
    public static void Crate(Pen pen) => pen.Piece(() =>
    {
        SKPath box = Shape.Box(-40, -80, 80, 80, 7);
        pen.Fill(box, Straw, 6);
        pen.Stroke(Shape.Svg($"M-30 -10L30 -70"), Clay, 13, box);
        pen.Fill(Shape.Tube(Shape.Box(-34, -74, 68, 68, 4), 12), Clay, 3);
    });

    /// <summary>A box that gives something when one jumps against it from below.</summary>
    public static void SurpriseBox(Pen pen)
    {
        pen.Fill(Shape.Box(-40, -80, 80, 80, 12), Sun, 7);
        foreach (var (x, y) in new[] { (-29f, -69f), (29f, -69f), (-29f, -11f), (29f, -11f) }) pen.Mark(Shape.Oval(x, y, 4.5f, 4.5f), Clay);
        pen.Fill(Shape.Star(0, -40, 24), Milk, 4);
    }

    public static void Spring(Pen pen)
    {
        const float Top = -62, Step = (Top + 14) / 3;
        for (int i = 0; i < 3; i++) pen.Fill(Shape.Tube(Shape.Curve(-20, -12 + i * Step, 20, -12 + (i + 0.6f) * Step), 8), Heather, 2);
        pen.Fill(Shape.Box(-40, Top - 8, 80, 18, 9), Coral, 4);
        pen.Fill(Shape.Box(-34, -14, 68, 14, 5), Chestnut, 4);
    }

    /// <summary>The end of a level.</summary>
    public static void FinishGate(Pen pen)
    {
        pen.Shadow(0, 0, 92);
        foreach (float x in new[] { -84f, 68f }) pen.Fill(Shape.Box(x, -190, 16, 190, 6), Chestnut, 4);
        pen.Piece(() =>
        {
            SKPath banner = Shape.Box(-96, -206, 192, 50, 9);
            pen.Fill(banner, Milk, 5);
            for (int i = 0; i < 8; i++) pen.Mark(Shape.Box(-96 + i * 24, -206 + i % 2 * 25, 24, 25, 0), Lake, banner);
        });
        pen.At(0, -212, 0.6f, () => Star(pen));
    }

    public static void Trampoline(Pen pen)
    {
        pen.Shadow(0, 0, 84);
        Rod(pen, $"M-70 -46L-58 -2M70 -46L58 -2M-22 -40V-4M22 -40V-4", Heather, 8);
        pen.Fill(Shape.Oval(0, -48, 84, 17), Denim, 4);
        pen.Mark(Shape.Oval(0, -50, 64, 10), Night);
    }

    public static void Seesaw(Pen pen)
    {
        pen.Shadow(0, 0, 40);
        pen.Fill(Shape.Round(7, -32, 0, 0, -54, 32, 0), Lake, 5);
        pen.At(0, -54, 1, () => pen.Fill(Shape.Box(-110, -8, 220, 16, 8), Coral, 4), -9);
    }

    /// <summary>A cabin that hangs from its rope at 0.</summary>
    public static void CableCar(Pen pen, SKColor colour)
    {
        pen.Fill(Shape.Box(-5, 0, 10, 46, 4), Heather, 2);
        pen.Fill(Shape.Oval(0, 0, 12, 12), Heather, 3);
        pen.Piece(() =>
        {
            SKPath cabin = Shape.Box(-62, 44, 124, 96, 18);
            pen.Fill(cabin, colour, 8);
            foreach (float x in new[] { -48f, 4f }) pen.Mark(Shape.Box(x, 58, 44, 42, 8), Mix(Sky, Milk, 0.5f), cabin);
            pen.Stroke(Shape.Curve(-70, 118, 70, 118), Light(colour), 8, cabin);
        });
    }

    /// <summary>A Ferris wheel without its cabins, turning around 0. Eight hang at a distance of 150.</summary>
    public static void FerrisWheel(Pen pen)
    {
        pen.Piece(() =>
        {
            for (int i = 0; i < 4; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Box(-150, -4, 300, 8, 4), Linen, 1), i * 45);
            pen.Fill(Shape.Tube(Shape.Oval(0, 0, 150, 150), 15), Coral, 4);
            pen.Fill(Shape.Tube(Shape.Oval(0, 0, 84, 84), 10), Sun, 3);
        });
        for (int i = 0; i < 8; i++) pen.Fill(Shape.Oval(150 * MathF.Cos(i * MathF.PI / 4), 150 * MathF.Sin(i * MathF.PI / 4), 10, 10), Sun, 3);
        pen.Fill(Shape.Oval(0, 0, 24, 24), Lake, 6);
    }

    /// <summary>A vine to climb, as long as needed, hanging from 0.</summary>
    public static void ClimbingVine(Pen pen, int blocks = 3)
    {
        float end = blocks * Block;
        Rod(pen, $"M0 0Q-8 {end * 0.25f} 0 {end * 0.5f}T0 {end}", Olive, 9);
        for (float y = 24; y < end; y += 40)
            foreach (int side in new[] { -1, 1 })
                pen.At(0, y + side * 8, 1, () => pen.Fill(Shape.Svg($"M0 0C6 -16 24 -16 34 0C24 12 8 12 0 0Z"), Meadow, 3), side > 0 ? 20 : 160);
    }
}
