namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>Clues that a single thing doesn't tell: each a small scene, 200 wide and high, in which only the word can be meant.</summary>
static class CluePictures
{
    static readonly SKColor stone = Mix(Silver, Denim, 0.3f), sand = Mix(Straw, Sand, 0.4f), wet = Mix(sand, Clay, 0.25f), sea = Mix(Sky, Lake, 0.35f);

    public static readonly IReadOnlyDictionary<string, Picture> All = new Dictionary<string, Picture>
    {
        ["crag"] = Pen.Draw(pen =>
        {
            Air(pen);
            pen.Mark(Shape.Box(-110, 44, 220, 70, 0), sea);
            SKPath crag = Shape.Round(5, -84, 74, -62, -4, -34, -20, -14, -78, 26, -70, 44, -26, 68, -6, 86, 74);
            pen.Fill(crag, stone, 8);
            pen.Mark(Shape.Round(3, -62, -4, -34, -20, -14, -78, -2, -30, -26, 8, -40, 60, -80, 70), Light(stone), crag);
            pen.Stroke(Shape.Svg($"M26 -60L14 -26L34 0L22 30"), Mix(stone, Night, 0.45f), 5, crag);
            pen.Stroke(Shape.Svg($"M66 6L46 24L56 48"), Mix(stone, Night, 0.45f), 5, crag);
            pen.Mark(Shape.Svg($"M-110 74Q-88 58 -66 70T-22 70T22 70T66 70T110 70V110H-110Z"), Milk);
            pen.Mark(Shape.Svg($"M-110 82Q-88 70 -66 80T-22 80T22 80T66 80T110 80V110H-110Z"), sea);
        }),
        ["sandcastle"] = Pen.Draw(pen =>
        {
            Air(pen);
            pen.Mark(Shape.Box(-110, 4, 220, 60, 0), sea);
            pen.Mark(Shape.Curve(-120, 40, 0, 18, 120, 34, 120, 120, -120, 120), sand);
            pen.At(12, 28, 0.74f, () => DrawCastle(pen));
            pen.At(-58, 2, 0.95f, () => Held.Spade(pen), 190);
            pen.Fill(Shape.Svg($"M-104 92C-92 44 -44 44 -30 92Z"), wet, 6);
            foreach (var (x, y) in new[] { (-78f, 76f), (-62f, 66f), (-52f, 82f), (74f, 84f), (84f, 66f), (4f, 92f) }) pen.Mark(Shape.Oval(x, y, 3, 3), Mix(wet, Clay, 0.5f));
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
            for (int i = 0; i < 12; i++) pen.At(0, -34, 1, () => pen.Mark(Shape.Round(3, -6, -50, 6, -50, 0, -88), Sun), i * 30);
            pen.At(0, 92, 0.9f, () => Things.Candle(pen));
        }),
    };

    static void DrawCastle(Pen pen)
    {
        foreach (var (x, top, half) in new[] { (-40f, -22f, 22f), (44f, -22f, 22f), (2f, -52f, 26f) })
        {
            pen.Fill(Shape.Box(x - half, top, 2 * half, 74 - top, 4), wet, 6);
            for (int i = -1; i <= 1; i++) pen.Fill(Shape.Box(x + i * half * 0.72f - 6, top - 11, 12, 14, 3), wet, 3);
        }
        pen.Mark(Shape.Svg($"M-10 74V44C-10 28 14 28 14 44V74Z"), Mix(Clay, Cocoa, 0.5f));
        pen.Stroke(Shape.Svg($"M2 -62V-92"), Cocoa, 4);
        pen.Fill(Shape.Round(2, 4, -94, 32, -84, 4, -74), Coral, 3);
    }

    static void Air(Pen pen) => pen.Mark(Shape.Box(-110, -110, 220, 220, 0), Mix(Sky, Milk, 0.45f));
}
