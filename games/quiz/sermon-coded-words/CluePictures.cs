/*
 * Draws the small scenes that stand for some of the words to be guessed, and keeps them by name.
 * Clue.Look searches here first, so a name in this table wins over a virtue, a scenery or a thing
 * of the wardrobe. Each scene is painted from back to front around the point 0, 0, and what comes
 * later covers what came before.
 */
namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>Clues that a single thing doesn't tell: each a small scene, 200 wide and high, in which only the word can be meant.</summary>
static class CluePictures
{
    /// <summary>
    /// The order counts: wet is mixed from sand, which must have its value by then.
    /// </summary>
    static readonly SKColor stone = Mix(Silver, Denim, 0.3f), sand = Mix(Straw, Sand, 0.4f), wet = Mix(sand, Clay, 0.25f), sea = Mix(Sky, Lake, 0.35f);

    /// <summary>
    /// Look divides the window's side by 200, so a window of 196 shows a scene at 0.98. Backgrounds
    /// reach to 110 on each side, 10 beyond the edge, so that no gap shows there.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Picture> All = new Dictionary<string, Picture>
    {
        ["crag"] = Pen.Draw(pen =>
        {
            Air(pen);
            pen.Mark(Shape.Box(-110, 44, 220, 70, 0), sea);
            pen.At(0, -20, 0.62f, () => Buildings.House(pen, Linen, Coral));
            SKPath crag = Shape.Round(5, -86, 74, -72, 12, -50, -24, 50, -28, 62, 2, 74, 14, 88, 74);
            pen.Fill(crag, stone, 8);
            pen.Mark(Shape.Round(3, -72, 12, -50, -24, -16, -25, -28, 14, -44, 60, -82, 70), Light(stone), crag);
            pen.Stroke(Shape.Svg($"M26 -20L14 8L34 26L22 46"), Mix(stone, Night, 0.45f), 5, crag);
            pen.Stroke(Shape.Svg($"M70 18L52 32L60 54"), Mix(stone, Night, 0.45f), 5, crag);
            // The white wave lies 8 to 12 higher than the blue one painted over it, and what is
            // left uncovered is the foam.
            pen.Mark(Shape.Svg($"M-110 74Q-88 58 -66 70T-22 70T22 70T66 70T110 70V110H-110Z"), Milk);
            pen.Mark(Shape.Svg($"M-110 82Q-88 70 -66 80T-22 80T22 80T66 80T110 80V110H-110Z"), sea);
        }),
        ["sand"] = Pen.Draw(pen =>
        {
            Air(pen);
            pen.Mark(Shape.Curve(-120, 62, 0, 50, 120, 62, 120, 120, -120, 120), sand);
            pen.Mark(Shape.Svg($"M-34 -46C8 -52 24 -30 26 24H-8C-8 -12 -12 -22 -30 -20Z"), Mix(sand, wet, 0.5f));
            // The heap comes after the falling sand and hides its lower end, which reaches down to
            // 24 while the heap's top is near 12.
            pen.Fill(Shape.Curve(-90, 94, -40, 78, 8, 12, 56, 78, 94, 94), wet, 9);
            pen.At(-52, -54, 1.05f, () => pen.Piece(() =>
            {
                pen.Fill(Shape.Round(6, -36, -32, 36, -32, 25, 38, -25, 38), Coral, 8);
                pen.Fill(Shape.Box(-41, -41, 82, 17, 8), Mix(Coral, Milk, 0.4f), 4);
            }), 104);
            foreach (var (x, y) in new[] { (-16f, 52f), (8f, 34f), (2f, 60f), (30f, 62f), (-40f, 82f), (-12f, 78f), (50f, 84f), (22f, 84f), (40f, 24f), (-24f, 22f), (48f, 48f) })
                pen.Mark(Shape.Oval(x, y, 3.4f, 3.4f), Mix(wet, Clay, 0.5f));
        }),
        ["peak"] = Pen.Draw(pen =>
        {
            Air(pen);
            SKPath peak = Shape.Round(8, -112, 84, -52, -14, -34, -22, 4, -84, 40, -26, 56, -20, 114, 84);
            pen.Fill(peak, Mix(Heather, Clay, 0.35f), 8);
            pen.Fill(Shape.Round(5, -26, -36, 4, -84, 32, -38, 16, -24, 4, -40, -10, -22), Milk, 3);
            pen.Mark(Shape.Curve(-120, 66, 0, 48, 120, 66, 120, 120, -120, 120), Meadow);
            foreach (var (x, y, size) in new[] { (-70f, 82f, 0.34f), (72f, 86f, 0.38f) }) pen.At(x, y, size, () => Growth.Cypress(pen, Olive));
        }),
        ["shining"] = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-110, -110, 220, 220, 0), Mix(Night, Denim, 0.45f));
            pen.Glow(0, -34, 130, Clear(Sun, 0.95f));
            // Twelve rays, 30 degrees apart, close the circle. Each begins 50 from the middle of
            // the glow and ends at 88.
            for (int i = 0; i < 12; i++) pen.At(0, -34, 1, () => pen.Mark(Shape.Round(3, -6, -50, 6, -50, 0, -88), Sun), i * 30);
            pen.At(0, 92, 0.9f, () => Things.Candle(pen));
        }),
    };

    /// <summary>
    /// Fills the whole square, so it has to be the first thing a scene paints.
    /// </summary>
    static void Air(Pen pen) => pen.Mark(Shape.Box(-110, -110, 220, 220, 0), Mix(Sky, Milk, 0.45f));
}
