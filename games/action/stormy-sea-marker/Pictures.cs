namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>What only this sea has.</summary>
static class Pictures
{
    static readonly SKColor black = Mix(Night, Cocoa, 0.6f), moonlight = Mix(Silver, Milk, 0.5f);

    public static readonly Picture
        /// <summary>The moon breaks through torn clouds: silver and black.</summary>
        Sea = Land.Wide(land =>
        {
            land.Sky(Mix(black, Night, 0.2f), Mix(black, Night, 0.55f), Mix(Night, Heather, 0.55f), Mix(Heather, Silver, 0.6f));
            land.Stars(18, 200, pattern: 9);
            land.Moon(905, 236, 66);
            land.Clouds(Mix(Night, Heather, 0.4f), (560, 300, 1.3f), (1190, 286, 1.5f));
            land.Clouds(Mix(black, Night, 0.5f), (80, 250, 1.6f), (1060, 306, 1.1f), (730, 216, 0.7f));
            land.Hill(Mix(Night, Heather, 0.3f), 360, 344, 366, 384, 392, 398, 392, 376, 350);
            land.Water(400, Mix(Silver, Heather, 0.4f), Mix(Heather, Night, 0.7f), black);
            land.Grain(0.7f);
        }),
        Bolt = Pen.Draw(pen =>
        {
            SKPath bolt = Shape.Round(3, -18, -150, 22, -150, 6, -66, 38, -70, -2, 20, 22, 16, -34, 128, -18, 40, -42, 44, -14, -36, -42, -32);
            pen.Stroke(bolt, Clear(Milk, 0.3f), 16);
            pen.Mark(bolt, Milk);
        }),
        Strip = Pen.Draw(pen =>
        {
            SKPath band = Shape.Box(-518, -62, 1036, 124, 44);
            pen.Mark(band.Move(0, 7), Clear(black, 0.5f));
            pen.Mark(band, Clear(Mix(black, Night, 0.4f), 0.88f));
            pen.Stroke(Shape.Curve(-470, 26, -300, 12, -120, 28, 60, 14, 250, 28, 470, 14), Clear(Silver, 0.25f), 5);
            pen.Stroke(band, Mix(Silver, Heather, 0.35f), 5);
        }),
        /// <summary>Close in front of somebody who sinks, in small pictures.</summary>
        Wave = Pen.Draw(pen =>
        {
            SKPath water = Shape.Blob(-420, 160, -420, 6, -330, 14, -240, 0, -150, 14, -60, 0, 30, 14, 120, 0, 210, 14, 300, 0, 420, 12, 420, 160);
            pen.Mark(water, Mix(Night, Denim, 0.4f));
            pen.Stroke(water, Clear(Silver, 0.7f), 4);
        }),
        /// <summary>A moon on a ray of light; what it stops on is seen through it.</summary>
        Marker = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-13, -64, 26, 128, 13), Clear(Milk, 0.35f));
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Round(4, -17, side * 74, 17, side * 74, 0, side * 44), Milk, 0);
            pen.Mark(Shape.Oval(0, -96, 44, 44), Clear(Milk, 0.3f));
            pen.Fill(Shape.Oval(0, -96, 31, 31), Mix(Linen, Milk, 0.5f), 6);
            foreach (var (x, y, size) in new[] { (10f, -106f, 6f), (-10, -88, 8), (11, -84, 4) }) pen.Mark(Shape.Oval(x, y, size, size), Clear(Straw, 0.5f));
        }),
        /// <summary>A footprint in the moonlight, for each step on the way to Jesus.</summary>
        Step = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Oval(0, 0, 29, 29), Mix(Silver, Sky, 0.3f), 6);
            pen.At(-1, 3, 0.9f, () =>
            {
                pen.Mark(Shape.Blob(-8, -8, 0, -11, 8, -8, 8, 2, 5, 12, 0, 18, -6, 14, -5, 4), Night);
                foreach (var (x, y, size) in new[] { (-11f, -16f, 3.2f), (-4, -19.5f, 3.4f), (3, -19.5f, 3.6f), (10.5f, -16, 4.4f) }) pen.Mark(Shape.Oval(x, y, size, size), Night);
            }, 12);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, black, Mix(Night, Heather, 0.6f));
            pen.Inside(window, () =>
            {
                pen.Mark(Shape.Oval(0, -30, 76, 76), Clear(Milk, 0.25f));
                pen.Mark(Shape.Oval(0, -30, 62, 62), Mix(Linen, Milk, 0.5f));
                pen.At(0, 84, 0.86f, () => Cast.Jesus.Draw(pen, Pose.Welcome, shadow: false));
                foreach (var (x, y, colour) in new[] { (0f, 0f, Mix(Night, Denim, 0.5f)), (46, 24, Denim) })
                {
                    SKPath wave = Shape.Blob(-220, 170, -220, 54, -150, 40, -92, 58, -34, 40, 24, 58, 82, 40, 160, 58, 160, 170).Move(x, y);
                    pen.Mark(wave, colour);
                    pen.Stroke(wave, Clear(Silver, 0.8f), 5);
                }
            });
            pen.Stroke(window, Cocoa, 6);
        }, SkiaSharp.SKRect.Create(-104, -104, 208, 208));

    /// <summary>The moon's way on each layer of the water, the farthest first: broader the nearer it comes.</summary>
    public static readonly Picture[] Moonlight = [.. Enumerable.Range(0, Water.Layers).Select(DrawMoonlight)];

    /// <summary>Round and bright, with open arms.</summary>
    public static readonly Picture JesusCard = Pen.Draw(pen =>
    {
        SKPath frame = Shape.Box(-108, -54, 216, 108, 54);
        pen.Fill(frame, Sun, 0);
        SKPath window = Shape.Box(-100, -46, 200, 92, 46);
        pen.Gradient(window, -42, 42, Mix(Sky, Milk, 0.3f), Mix(Linen, Sun, 0.3f));
        pen.Inside(window, () =>
        {
            for (int ray = 0; ray < 12; ray++) pen.At(0, -4, 1, () => pen.Mark(Shape.Svg($"M0 0L-14 -130H14Z"), Clear(Milk, 0.6f)), ray * 30);
            pen.At(0, 82, 0.62f, () => Cast.Jesus.Draw(pen, Pose.Welcome, shadow: false));
        });
    });

    /// <summary>Jagged and dark, with a startled face. Nobody here has long brown hair: he would be taken for Jesus.</summary>
    public static readonly Picture[] ScaredCards = [ScaredCard(Cast.Peter), ScaredCard(Cast.Kiro), ScaredCard(Cast.Matthew), ScaredCard(Cast.Bartholomew)];

    /// <summary>What swims behind a fright as long as it may hurt nobody.</summary>
    public static readonly Picture FishCard = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Oval(0, 0, 68, 42), Mix(Lake, Sky, 0.4f), 6);
        Ui.Centred(Pen.Draw(fish => Animals.OrangeFish.Draw(fish)), 100).Draw(pen.Canvas);
    });

    static Picture DrawMoonlight(int layer) => Pen.Draw(pen =>
    {
        float width = 90 + 46 * layer;
        for (int i = 0; i < 5 - layer / 2; i++)
        {
            float side = (i * 37 + layer * 23) % 50 / 50f - 0.5f, wide = width * (1 - 0.1f * i);
            pen.Mark(Shape.Blob(side * 40 - wide / 2, -7 - i * (8 + 4 * layer), side * 40, -11 - layer - i * (8 + 4 * layer), side * 40 + wide / 2, -6 - i * (8 + 4 * layer), side * 46, -3 - i * (8 + 4 * layer)), Clear(moonlight, 0.75f - 0.08f * i));
        }
    });

    static Picture ScaredCard(Figure who) => Pen.Draw(pen =>
    {
        const int Tips = 11;
        var points = new float[Tips * 4];
        for (int i = 0; i < 2 * Tips; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (2 * Tips) - 0.2f);
            float far = i % 2 == 0 ? 1 : 0.76f;
            (points[2 * i], points[2 * i + 1]) = (80 * far * cos, 62 * far * sin);
        }
        pen.Fill(Shape.Round(3, points), Mix(Plum, Night, 0.45f), 7);
        pen.At(0, 2, 0.82f, () => (who with { Mood = Mood.Surprised }).DrawPortrait(pen));
        foreach (int side in new[] { -1, 1 }) pen.At(side * 53, -10, 1, () => pen.Mark(Shape.Drop(0, 0, 9), Sky), side * -24);
    });
}
