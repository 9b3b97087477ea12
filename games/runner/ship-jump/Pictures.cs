namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>What only this ship has.</summary>
static class Pictures
{
    /// <summary>Wet planks in the last light, and the paint on the rail.</summary>
    public static readonly SKColor Wood = Mix(Mix(Apricot, Rose, 0.4f), Plum, 0.16f), Paint = Mix(Lake, Denim, 0.3f);

    static readonly SKColor black = Mix(Night, Plum, 0.35f), sulphur = Mix(Pal.Sun, Apricot, 0.12f);

    public static readonly Picture
        /// <summary>A sulphur-yellow slit of sunset under black clouds.</summary>
        StormSky = Land.Wide(land =>
        {
            land.Sky(Mix(black, Cocoa, 0.25f), black, Mix(Plum, Denim, 0.3f), Mix(Plum, Coral, 0.5f));
            land.Pen.Gradient(Shape.Box(-10, 196, 1300, 170, 0), 196, 330, Clear(Coral, 0), Coral, Apricot, sulphur);
            land.Glow(880, 318, 300, Pal.Sun, 0.7f);
            land.Pen.Mark(Shape.Oval(880, 318, 66, 66), Mix(Pal.Sun, Milk, 0.45f));
            land.Pen.Mark(Shape.Svg($"M-10 210Q160 196 300 216T620 204T940 214T1300 200V180H-10Z"), Clear(black, 0.35f));
            land.Grain(0.7f);
        }),
        SunnySky = Land.Wide(land =>
        {
            land.DaySky();
            land.Clouds(Milk, (220, 130, 1), (980, 190, 0.8f));
            land.Water(340, Sky, Lake, Denim);
            land.Grain(0.7f);
        }),
        Sun = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 120, 120), Clear(Milk, 0.25f));
            pen.Mark(Shape.Oval(0, 0, 86, 86), Clear(Milk, 0.35f));
            pen.Mark(Shape.Oval(0, 0, 56, 56), Pal.Sun);
        }),
        Bolt = Pen.Draw(pen =>
        {
            SKPath bolt = Shape.Round(5, -10, -20, 38, -20, 30, 70, 76, 70, 36, 168, 74, 168, 4, 300, 22, 196, -14, 196, 16, 100, -26, 100);
            pen.Stroke(bolt, Clear(Pal.Sun, 0.3f), 26);
            pen.Mark(bolt, Milk);
        }),
        /// <summary>Swings at a mast.</summary>
        Lantern = Pen.Draw(pen =>
        {
            pen.Glow(0, 34, 130, Clear(Pal.Sun, 0.75f));
            pen.Piece(() =>
            {
                pen.Stroke(Shape.Curve(0, 0, 0, 10), Heather, 5);
                pen.Fill(Shape.Round(3, -15, 16, 15, 16, 20, 24, -20, 24), Heather, 3);
                pen.Fill(Shape.Box(-14, 24, 28, 28, 5), Mix(Pal.Sun, Milk, 0.4f), 3);
                pen.Fill(Shape.Box(-18, 50, 36, 8, 3), Heather, 3);
            });
        }),
        Post = Pen.Draw(pen => pen.Piece(() => pen.Fill(Shape.Svg($"M-13 6V-14L-7 -30V-62L-13 -78V-100H13V-78L7 -62V-30L13 -14V6Z"), Paint, 5))),
        NearPost = Pen.Draw(pen => pen.Piece(() => pen.Fill(Shape.Box(-22, -10, 44, 130, 8), Mix(Paint, Night, 0.5f), 7))),
        Shadow = Pen.Draw(pen => pen.Shadow(0, 0, 56)),
        /// <summary>What lies flat on the planks is nothing to jump over: it has no outline.</summary>
        Rope = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 6, 62, 22), Clear(Plum, 0.3f));
            foreach (float size in new[] { 1f, 0.72f, 0.44f }) pen.Stroke(Shape.Oval(0, 0, 54 * size, 17 * size), size == 0.72f ? Mix(Straw, Linen, 0.4f) : Mix(Straw, Plum, 0.15f), 10);
        }),
        Puddle = Pen.Draw(pen =>
        {
            SKPath water = Shape.Blob(-104, 2, -60, -14, 10, -10, 72, -16, 112, 2, 60, 16, -10, 11, -66, 17);
            pen.Mark(water, Mix(Wood, Lilac, 0.55f));
            pen.Mark(Shape.Oval(-24, -2, 40, 4), Clear(Milk, 0.55f), water);
            pen.Mark(Shape.Oval(52, 4, 22, 3), Clear(sulphur, 0.7f), water);
        }),
        Net = Pen.Draw(pen =>
        {
            SKPath heap = Shape.Blob(-74, 12, -60, -12, -20, -24, 26, -22, 62, -8, 76, 12, 0, 20);
            pen.Mark(heap, Mix(Lake, Wood, 0.35f));
            for (int i = -6; i <= 6; i++)
                foreach (int way in new[] { -1, 1 }) pen.Stroke(Shape.Curve(i * 17 - way * 26, -30, i * 17 + way * 26, 26), Clear(Mint, 0.5f), 3.4f, heap);
            foreach (var (x, y) in new[] { (-48f, 8f), (-8, -10), (40, 4) }) pen.Mark(Shape.Oval(x, y, 10, 7), Mix(Coral, Linen, 0.2f));
        }),
        BarrelEnd = Pen.Draw(DrawBarrelEnd),
        /// <summary>Goes away from us behind its round end; it looks the same however far it has rolled.</summary>
        BarrelBelly = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath belly = Shape.Tube(Shape.Curve(0, 0, 20, -13, 40, -24), 110);
            pen.Fill(belly, Brick, 7);
            foreach (var (x, y) in new[] { (14f, -9f), (36, -22) }) pen.Stroke(Shape.Oval(x, y, 54, 54), Heather, 9, belly);
        })),
        /// <summary>Painted like toys, so that they are seen on the planks.</summary>
        Crate = Pen.Draw(pen =>
        {
            pen.Shadow(4, 0, 62);
            pen.Piece(() =>
            {
                SKColor dark = Mix(Denim, Night, 0.35f);
                SKPath front = Shape.Box(-52, -78, 84, 78, 5);
                pen.Fill(Shape.Round(4, 30, -76, 56, -98, 56, -20, 30, 0), dark, 4);
                pen.Fill(Shape.Round(4, -52, -76, -26, -98, 56, -98, 32, -76), Mix(Denim, Sky, 0.6f), 4);
                pen.Fill(front, Denim, 5);
                foreach (float x in new[] { -24f, 4 }) pen.Stroke(Shape.Curve(x, -78, x, 0), dark, 5, front);
                foreach (float y in new[] { -66f, -12 }) pen.Stroke(Shape.Curve(-52, y, 32, y), Mix(Denim, Sky, 0.45f), 15, front);
                foreach (var (x, y) in new[] { (-42f, -66f), (22, -66), (-42, -12), (22, -12) }) pen.Mark(Shape.Oval(x, y, 4, 4), Pal.Sun);
            });
        }),
        Anchor = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 60);
            pen.At(0, -48, 1.2f, () => Things.Anchor(pen), 14);
        }),
        /// <summary>Washes over the deck and hurts nobody.</summary>
        Wash = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-70f, 4f, 30f), (64, 5, 34), (-30, -2, 40), (22, 2, 44) }) pen.Mark(Shape.Oval(x, y, size, size * 0.3f), Clear(Milk, 0.85f));
            pen.At(0, -26, 0.5f, () => Animals.OrangeFish.Draw(pen), degrees: -20, flip: true);
        }),
        CatInPot = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 56);
            pen.At(0, -26, 1, () => Animals.Cat.Draw(pen));
            pen.Piece(() =>
            {
                pen.Fill(Shape.Svg($"M-58 -62H58C58 -20 44 0 0 0S-58 -20 -58 -62Z"), Heather, 9);
                pen.Fill(Shape.Box(-66, -72, 132, 18, 9), Mix(Heather, Milk, 0.25f), 5);
            });
        }),
        /// <summary>A stretch of deck for small windows.</summary>
        Planks = Pen.Draw(pen =>
        {
            for (int i = 0; i < 5; i++) pen.Mark(Shape.Box(-420, i * 30, 840, 31, 0), i % 2 == 0 ? Wood : Mix(Wood, Milk, 0.14f));
        }),
        KiroInBarrel = Pen.Draw(pen =>
        {
            pen.Shadow(-20, 0, 100);
            pen.At(0, 0, 1.1f, () => Cast.Kiro.Draw(pen, Pose.Lie));
            pen.At(-120, -50, 1.5f, () => Things.Barrel(pen), degrees: 90);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, black, sulphur);
            pen.Inside(window, () =>
            {
                pen.Mark(Shape.Svg($"M-110 40L110 64V110H-110Z"), Wood);
                pen.At(-4, 18, 0.62f, () => Cast.Kiro.Draw(pen, Pose.Rise));
                pen.At(10, 50, 0.5f, () => DrawBarrelEnd(pen));
            });
            pen.Stroke(window, Cocoa, 6);
        });

    /// <summary>Turns around its middle.</summary>
    static void DrawBarrelEnd(Pen pen) => pen.Piece(() =>
    {
        SKPath rim = Shape.Oval(0, 0, 56, 56), lid = Shape.Oval(0, 0, 44, 44);
        pen.Fill(rim, Heather, 6);
        pen.Fill(lid, Clay, 6);
        foreach (float x in new[] { -22f, 0, 22 }) pen.Stroke(Shape.Curve(x, -44, x, 0, x, 44), Shade(Clay), 5, lid);
        pen.Mark(Shape.Oval(12, -16, 8, 8), Cocoa, lid);
    });
}
