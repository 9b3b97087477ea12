/*
 * Paints cloth, rope and net that hang from the upper edge, as static Front values. Here y runs
 * down from that edge, and the shapes begin above it so that their tops are cut off. Parts with
 * their own sway split a thing into pieces that move apart from one another: the sail lies between
 * a rope behind it and one before it, in the order of its parts. The methods lay the cloth first,
 * then folds or seams limited to its outline, then whatever holds or edges it.
 */
namespace Art;

public sealed partial class Front
{
    public static readonly Front
        /// <summary>Over a market stall or a door, half the screen long.</summary>
        Awning = new(true, new Part(0, -24, DrawAwning, 0.25f)),
        /// <summary>As high as the screen, held by a cord.</summary>
        Curtain = new(true, new Part(-20, -20, DrawCurtain, 0.4f)),
        Sail = new(true,
            new Part(40, -30, pen => Rope(pen, 130, 780), 0.4f), new(-30, -30, DrawSail, 0.8f), new Part(330, -30, pen => Rope(pen, -170, 780), 0.5f)),
        Net = new(true, new Part(-20, -20, DrawNet, 0.9f));

    static void DrawAwning(Pen pen)
    {
        SKColor red = Near(Brick, 0.36f), white = Near(Linen, 0.42f);
        for (int i = 0; i < 9; i++)
        {
            // Stripes start 76 apart but are 77 wide, so neighbours overlap by 1 and leave no gap.
            // The last one starts at 578 and ends at 655.
            float left = -30 + i * 76;
            Body(pen, Shape.Svg($"M{left} -10H{left + 77}V104Q{left + 76} 158 {left + 38} 158T{left} 104Z"), i % 2 == 0 ? red : white, 7);
        }
        pen.Mark(Shape.Box(-40, 84, 720, 12, 6), Clear(Night, 0.2f));
    }

    static void DrawCurtain(Pen pen)
    {
        SKColor cloth = Near(Pomegranate, 0.45f);
        SKPath curtain = Shape.Svg($"M-30 -10H250C236 170 180 330 92 430C130 520 150 640 156 780H-30Z");
        Body(pen, curtain, cloth, 16);
        // Folds gather where the cord will lie: the one from 206 passes x = 10 + 206 * 0.34 = 80
        // at height 430, just inside the cloth's edge at 92, then spreads to 136.
        foreach (var (top, foot) in new[] { (30f, 20f), (92f, 66f), (152f, 104f), (206f, 136f) })
            pen.Stroke(Shape.Svg($"M{top} -10C{top - 4} 200 {top * 0.6f} 340 {10 + top * 0.34f} 430C{foot} 540 {foot} 650 {foot} 780"), Mix(cloth, Night, 0.26f), 13, curtain);
        Body(pen, Shape.Tube(Shape.Curve(-30, 446, 30, 452, 104, 424), 30), Near(Straw, 0.36f), 7);
    }

    static void DrawSail(Pen pen)
    {
        SKColor cloth = Near(Linen, 0.4f);
        SKPath sail = Shape.Svg($"M-20 -10H360C330 90 300 250 120 360C60 392 20 404 -20 410Z");
        Body(pen, sail, cloth, 20);
        foreach (float x in new[] { 110f, 230f }) pen.Stroke(Shape.Curve(x, -10, x * 0.86f, 170, x * 0.34f, 400), Mix(cloth, Night, 0.18f), 8, sail);
        pen.Mark(Shape.Svg($"M-20 150C120 170 240 130 340 60V130C240 200 120 236 -20 220Z").And(sail), Near(Brick, 0.4f));
    }

    static void Rope(Pen pen, float x, float length)
    {
        SKColor rope = Near(Straw, 0.42f);
        SKPath line = Shape.Tube(Shape.Curve(0, 0, x * 0.4f, length * 0.5f, x, length), 18);
        Body(pen, line, rope, 5);
        // Here t is the share of the rope's way, so the twists lie further apart on a longer rope:
        // 0.035 * 780 is about 27.
        for (float t = 0.02f; t < 1; t += 0.035f) pen.Stroke(Shape.Curve(x * t - 12, length * t + 8, x * t + 12, length * t - 8), Mix(rope, Night, 0.24f), 4, line);
    }

    static void DrawNet(Pen pen)
    {
        SKColor rope = Near(Straw, 0.5f);
        SKPath net = Shape.Svg($"M-20 -10H460C440 80 330 110 270 190C210 280 190 400 80 430C40 440 0 430 -20 420Z");
        // Strands drift 260 sideways on their way down, so they start from -432 to 702, well
        // beyond the net's -20 to 460, to fill it in both directions.
        for (int i = -8; i < 14; i++)
        {
            pen.Stroke(Shape.Curve(i * 54, -20, i * 54 + 150, 200, i * 54 + 260, 460), rope, 6.5f, net);
            pen.Stroke(Shape.Curve(i * 54, -20, i * 54 - 150, 200, i * 54 - 260, 460), Mix(rope, Night, 0.2f), 6.5f, net);
        }
        // The rim repeats the curved edge of the net without a clip and comes after the strands,
        // to cover their cut ends. Change both paths together, and the floats' places below with
        // them.
        pen.Stroke(Shape.Svg($"M460 -10C440 80 330 110 270 190C210 280 190 400 80 430C40 440 0 430 -20 420"), rope, 13);
        foreach (var (x, y) in new[] { (430f, 50f), (338f, 122f), (264f, 200f), (214f, 300f), (150f, 390f), (40f, 434f) }) Body(pen, Shape.Oval(x, y, 24, 20), Near(Clay, 0.36f), 6);
    }
}
