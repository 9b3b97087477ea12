/*
 * Paints stone, clay and carved wood that stand on the lower edge of the screen, as static Front
 * values. Their drawing code goes to a Part, which passes it to Pen.Draw twice, plain and flipped,
 * so it must draw the same thing on both runs. Heights are negative, since y grows downwards from
 * the edge. The order of calls is the depth: Near darkens a colour, Body lays a mass, strokes kept
 * inside its outline mark it, and later masses cover the ends of earlier ones.
 */
namespace Art;

public sealed partial class Front
{
    public static readonly Front
        Rock = new(false, new Part(0, 10, DrawRock)),
        /// <summary>As high as the screen.</summary>
        Pillar = new(false, new Part(50, 10, DrawPillar)),
        Jars = new(false, new Part(0, 0, pen =>
        {
            // The smaller jar goes first because the two overlap: it begins near 196 - 108 * 0.72
            // = 118, while the larger one reaches at least 34 + 108 * 1.15 = 158.
            pen.At(196, 10, 0.72f, () => DrawJar(pen, Near(Brick, 0.42f)));
            pen.At(34, 14, 1.15f, () => DrawJar(pen, Near(Clay, 0.42f)));
        })),
        /// <summary>A carved wooden window, as high as the screen.</summary>
        Lattice = new(false, new Part(0, 10, DrawLattice));

    static void DrawRock(Pen pen)
    {
        SKColor stone = Near(Mix(Mushroom, Clay, 0.3f), 0.42f);
        SKPath back = Shape.Blob(-160, 60, -140, -250, -30, -322, 90, -280, 170, -150, 210, 60), near = Shape.Blob(40, 60, 60, -90, 160, -156, 280, -124, 350, -30, 370, 60);
        Body(pen, back, stone, 24);
        // The cracks come before the near rock, which then covers the right end of the second one.
        foreach (var (x, y, wide) in new[] { (-30f, -230f, 110f), (40f, -140f, 120f), (-70f, -80f, 130f) })
            pen.Stroke(Shape.Curve(x, y, x + wide * 0.5f, y + 12, x + wide, y + 4), Mix(stone, Night, 0.24f), 8, back);
        Body(pen, near, Mix(stone, Night, 0.16f), 16);
    }

    static void DrawPillar(Pen pen)
    {
        SKColor stone = Near(Linen, 0.4f);
        Body(pen, Shape.Box(-84, -760, 168, 740, 10), stone, 22);
        // The grooves start at -53, -9 and 35. They end at -60, behind the ring that begins at -84
        // and hides their lower ends.
        for (int i = -1; i <= 1; i++) pen.Mark(Shape.Box(i * 44 - 9, -750, 18, 690, 9), Mix(stone, Night, 0.16f));
        Body(pen, Shape.Box(-108, -84, 216, 46, 18), stone, 9);
        Body(pen, Shape.Box(-128, -46, 256, 90, 10), stone, 12);
    }

    static void DrawJar(Pen pen, SKColor clay)
    {
        SKPath jar = Shape.Svg($"M-46 -276H46C50 -258 44 -246 42 -236C112 -206 132 -120 108 -50Q94 4 44 10H-44Q-94 4 -108 -50C-132 -120 -112 -206 -42 -236C-44 -246 -50 -258 -46 -276Z");
        Body(pen, jar, clay, 20);
        pen.Stroke(Shape.Curve(-130, -160, 0, -136, 130, -160), Mix(clay, Night, 0.22f), 12, jar);
        pen.Stroke(Shape.Curve(-130, -130, 0, -106, 130, -130), Mix(clay, Night, 0.22f), 7, jar);
        Body(pen, Shape.Box(-60, -292, 120, 26, 13), clay, 6);
    }

    static void DrawLattice(Pen pen)
    {
        SKColor wood = Near(Chestnut, 0.36f);
        const float Wide = 236, Step = 78;
        SKPath window = Shape.Box(-30, -740, Wide + 30, 750, 0);
        // A slat shifts by Wide from side to side, so the first pair starts that much above the
        // window, at -976, to reach its upper corners. The window's outline cuts off the surplus.
        for (float y = -740 - Wide; y < 80; y += Step)
        {
            pen.Stroke(Shape.Curve(-30, y + Wide, Wide, y), Mix(wood, Night, 0.24f), 17, window);
            pen.Stroke(Shape.Curve(-30, y, Wide, y + Wide), wood, 17, window);
        }
        Body(pen, Shape.Box(Wide - 20, -760, 50, 800, 8), wood, 10);
        Body(pen, Shape.Box(-40, -46, Wide + 60, 70, 8), wood, 10);
    }
}
