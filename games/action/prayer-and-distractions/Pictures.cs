namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The candle, what is left of its light, the places of the toys, the sweet thoughts.</summary>
static class Pictures
{
    static readonly SKColor wood = Mix(Clay, Chestnut, 0.3f), metal = Mix(Heather, Sun, 0.5f);

    public static readonly Picture
        /// <summary>What is left of the last countdown, and the dark behind it.</summary>
        Rest = Pen.Draw(pen => pen.Stroke(Shape.Oval(0, 0, 74, 74), Sun, 20)),
        RunOut = Pen.Draw(pen => pen.Stroke(Shape.Oval(0, 0, 74, 74), Mix(Night, Plum, 0.4f), 32)),
        Candle = Pen.Draw(DrawCandle),
        /// <summary>It is out: this is why it is over.</summary>
        CandleOut = Pen.Draw(pen => pen.At(0, 70, 0.95f, () =>
        {
            DrawCandle(pen);
            DrawSmoke(pen, 0, -96, 1);
        })),
        /// <summary>The place of somebody who is away.</summary>
        Mat = Pen.Draw(pen =>
        {
            for (int side = -1; side <= 1; side += 2)                // a fringe, or one takes it for a plate
                for (int i = 0; i < 7; i++) pen.Stroke(Shape.Svg($"M{side * (78 + i * 2.3f)} {i * 6 - 24}l{side * 13} 2"), Mix(Linen, Sand, 0.4f), 3.4f);
            SKPath rug = Shape.Round(3, -78, -26, 78, -26, 94, 14, -94, 14);
            pen.Mark(rug, Mix(Brick, Coral, 0.4f));
            foreach (var (x, width, colour) in new[] { (58f, 12f, Mix(Sun, Linen, 0.4f)), (38, 8, Mix(Lake, Linen, 0.2f)) })
                foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Svg($"M{side * x} -30L{side * x * 1.18f} 18"), colour, width, rug);
            pen.Mark(Shape.Round(3, 0, -20, 24, -6, 0, 8, -24, -6), Mix(Sun, Linen, 0.4f));
        }),
        /// <summary>The kite's string, on its reel.</summary>
        Reel = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 56);
            pen.Stroke(Shape.Curve(20, -8, 62, 6, 70, -16, 98, -4), Sun, 5);
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(-28, -46, 56, 38, 6), Sun, 6);
                foreach (float y in new[] { -58f, -12f }) pen.Fill(Shape.Box(-42, y, 84, 16, 7), wood, 4);
            });
            foreach (float y in new[] { -34f, -25f }) pen.Stroke(Shape.Curve(-24, y, 24, y + 4), Mix(Sun, Clay, 0.5f), 3);
        }),
        /// <summary>A thought of the girl, whose head is down on the right.</summary>
        Bubble = Pen.Draw(pen =>
        {
            pen.Piece(() => pen.Fill(Shape.Fluff(0, 0, 104, 84, 10), Milk, 8));
            pen.Fill(Shape.Oval(84, 84, 16, 13), Milk, 3);
            pen.Fill(Shape.Oval(112, 104, 10, 8), Milk, 2);
        }),
        Bed = Pen.Draw(Things.Bed),
        /// <summary>From the bed's foot. Her candle still smokes.</summary>
        GirlInBed = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(126, -62, 62, 66, 7), wood, 6);
            pen.At(157, -62, 0.62f, () => DrawCandle(pen));
            DrawSmoke(pen, 157, -122, 0.62f);
            pen.Fill(Shape.Svg($"M-112 0V-120Q-112 -158 -74 -158H74Q112 -158 112 -120V0Z"), wood, 8);
            pen.Fill(Shape.Blob(-84, -92, -80, -124, 0, -130, 80, -124, 84, -92, 70, -66, -70, -66), Milk, 7);
            Cast.PrayingChild.Draw(pen, Pose.Stand, shadow: false);
            pen.Piece(() =>
            {
                SKPath cover = Shape.Svg($"M-118 4V-50Q-60 -70 0 -66T118 -50V4Z");
                pen.Fill(cover, Denim, 8);
                for (int i = 0; i < 9; i++) pen.Mark(Shape.Star(i * 27 - 106, i % 2 * 24 - 36, 8), Mix(Denim, Sun, 0.7f), cover);
                pen.Stroke(Shape.Svg($"M-118 -46Q-60 -66 0 -62T118 -46"), Sky, 10, cover);
            });
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-20, 84, 1.1f, () => Cast.PrayingChild.Draw(pen, Pose.Kneel));
            pen.At(62, 84, 0.7f, () => Guests.Ball.Plays.Draw(pen));
        });

    static void DrawSmoke(Pen pen, float x, float y, float size) => pen.At(x, y, size, () => pen.Stroke(Shape.Svg($"M0 0C-18 -20 18 -32 0 -54S11 -84 5 -94"), Clear(Milk, 0.6f), 6));

    static void DrawCandle(Pen pen)
    {
        pen.Shadow(0, 0, 44);
        pen.Fill(Shape.Svg($"M-40 -12H40Q34 4 0 4T-40 -12Z"), metal, 5);
        pen.Fill(Shape.Box(-15, -78, 30, 70, 7), Milk, 6);
        pen.Stroke(Shape.Curve(0, -78, 1, -90), Cocoa, 4);
    }
}
