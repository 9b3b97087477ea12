namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>The hill in the evening, the ground and its holes, the breads.</summary>
static class Pictures
{
    const float Depth = 330, Half = Track.TileWidth / 2;

    static readonly SKColor earth = Mix(Clay, Chestnut, 0.25f), crust = Mix(Straw, Apricot, 0.25f);

    public static readonly Picture
        Evening = Land.Tall(land =>
        {
            land.Sky(Mix(Denim, Lilac, 0.35f), Mix(Rose, Lilac, 0.3f), Mix(Apricot, Rose, 0.35f), Mix(Sun, Milk, 0.4f));
            land.Sun(560, 300, 54);
            land.Hill(Mix(Lilac, Denim, 0.35f), 330, 300, 326, 310, 336);
            land.Water(352, Mix(Lake, Denim, 0.4f), Mix(Lake, Denim, 0.2f), Lake);
            land.Hill(Mix(Straw, Apricot, 0.35f), 430, 372, 322, 308, 322, 372, 430);
            land.Hill(Mix(Straw, Olive, 0.3f), 800, 780, 792, 776, 800);
            land.Grain();
        }),
        Bread = Pen.Draw(pen => pen.At(0, 30, 2, () => Things.Loaf(pen))),
        RoundBread = Pen.Draw(pen =>
        {
            pen.Line = 5;
            SKPath loaf = Shape.Oval(0, 0, 62, 46);
            pen.Fill(loaf, Mix(Apricot, Clay, 0.35f), 9);
            foreach (int side in new[] { -1, 0, 1 }) pen.Stroke(Shape.Curve(side * 26 - 10, -28, side * 30, 0, side * 26 + 8, 26), Mix(Linen, Straw, 0.3f), 7, loaf);
        }),
        Halo = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 92, 92), Clear(Milk, 0.35f));
            pen.Mark(Shape.Oval(0, 0, 76, 76), Clear(Milk, 0.55f));
        }),
        Crumb = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 9, 7), Mix(Apricot, Clay, 0.3f))),
        Ground = Pen.Draw(pen =>
        {
            DrawEarth(pen);
            pen.Mark(Shape.Box(-Half - 1, -16, 2 * Half + 2, 34, 0), crust);
            pen.Mark(Shape.Box(-Half - 1, -16, 2 * Half + 2, 8, 0), Light(crust));
        }),
        Hole = Pen.Draw(pen =>
        {
            DrawEarth(pen);
            SKPath pit = Shape.Svg($"M{-Half + 3} -16L{-Half + 10} 120Q{-Half + 16} 178 0 182T{Half - 10} 120L{Half - 3} -16Z");
            pen.Gradient(pit, -20, 180, Mix(Plum, Cocoa, 0.6f), Mix(Night, Cocoa, 0.7f));
        }),
        CrackedLid = Pen.Draw(pen =>
        {
            pen.Line = 5;
            SKColor red = Mix(Coral, Brick, 0.3f);
            pen.Fill(Shape.Svg($"M{-Half + 2} -38L-8 -14L-14 10L-4 34L{-Half + 6} 26Z"), red, 5);
            pen.Fill(Shape.Svg($"M{Half - 2} -38L-2 -14L-7 8L4 36L{Half - 6} 26Z"), red, 5);
            pen.Stroke(Shape.Svg($"M-30 -16L-24 0L-32 14M24 -16L18 2L28 16"), Cocoa, 4);
        }),
        Rubble = Pen.Draw(pen =>
        {
            pen.Line = 4;
            foreach (var (x, y, size) in new[] { (-26f, 0f, 15f), (2, 16, 18), (26, -2, 14), (-8, -12, 10) }) pen.Fill(Shape.Blob(x - size, y, x, y - size * 0.8f, x + size, y + 3, x, y + size * 0.7f), Mix(Coral, Brick, 0.3f), 4);
        }),
        Plank = Pen.Draw(pen =>
        {
            Ground!.Draw(pen.Canvas);                                // the hole has been filled
            pen.Line = 5;
            pen.Fill(Shape.Box(5 - Half, -26, 2 * Half - 10, 30, 6), Mix(Chestnut, Clay, 0.4f), 5);
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(side * (Half - 18), -11, 4, 4), Linen);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, Mix(Apricot, Rose, 0.3f), Mix(Sun, Milk, 0.3f));
            pen.Inside(window, () =>
            {
                pen.Mark(Shape.Box(-110, 62, 220, 60, 0), earth);
                pen.Mark(Shape.Box(-110, 58, 220, 12, 0), crust);
                pen.At(-18, 52, 0.95f, () => Cast.Kiro.Draw(pen, Pose.Rise));
                pen.At(50, -28, 0.62f, () => Bread.Draw(pen.Canvas));
            });
            pen.Stroke(window, Cocoa, 6);
        });

    static void DrawEarth(Pen pen)
    {
        pen.Gradient(Shape.Box(-Half - 1, -16, 2 * Half + 2, Depth, 0), -16, Depth, earth, Mix(earth, Cocoa, 0.45f));
        foreach (var (x, y, size) in new[] { (-24f, 70f, 11f), (20, 128, 14), (-14, 206, 12), (28, 250, 9) }) pen.Mark(Shape.Oval(x, y, size, size * 0.6f), Mix(earth, Linen, 0.22f));
    }
}
