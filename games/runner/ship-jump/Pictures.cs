namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>What only this ship has.</summary>
static class Pictures
{
    static readonly SKColor black = Mix(Night, Cocoa, 0.55f), sulphur = Mix(Pal.Sun, Meadow, 0.3f), wood = Mix(Clay, Plum, 0.32f);

    public static readonly Picture
        /// <summary>A sulphur-yellow slit of sunset under black clouds.</summary>
        StormSky = Land.Wide(land =>
        {
            land.Sky(black, black, Mix(black, Plum, 0.35f), Mix(Plum, sulphur, 0.4f));
            land.Pen.Gradient(Shape.Box(-10, 170, 1300, 190, 0), 170, 340, Clear(sulphur, 0), sulphur, Mix(Apricot, sulphur, 0.5f));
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
        Post = Pen.Draw(pen => pen.Piece(() => pen.Fill(Shape.Svg($"M-13 6V-14L-7 -30V-62L-13 -78V-100H13V-78L7 -62V-30L13 -14V6Z"), Mix(Chestnut, Plum, 0.15f), 5))),
        Shadow = Pen.Draw(pen => pen.Shadow(0, 0, 56)),
        BarrelEnd = Pen.Draw(DrawBarrelEnd),
        Crate = Pen.Draw(pen => pen.At(0, 0, 1.15f, () => Things.Crate(pen))),
        Basket = Pen.Draw(pen => pen.At(0, 0, 1.15f, () => Things.FishBasket(pen))),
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
            for (int i = 0; i < 5; i++) pen.Mark(Shape.Box(-420, i * 30, 840, 31, 0), i % 2 == 0 ? wood : Mix(wood, Clay, 0.25f));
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
                pen.Mark(Shape.Svg($"M-110 40L110 64V110H-110Z"), wood);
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
        foreach (float x in new[] { -22f, 0, 22 }) pen.Stroke(Shape.Curve(x, -44, x, 0, x, 44), Shade(Clay), 4.5f, lid);
        pen.Mark(Shape.Oval(12, -16, 8, 8), Cocoa, lid);
    });
}
