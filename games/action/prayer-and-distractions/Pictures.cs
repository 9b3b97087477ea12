using SkiaSharp;

namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The gauge with its signs, the places of the toys, the sweet thoughts.</summary>
static class Pictures
{
    /// <summary>From the middle of the gauge to that of its coloured arc.</summary>
    public const float Reach = 132;

    const float Thick = 46;

    static readonly SKColor wood = Mix(Clay, Chestnut, 0.3f), metal = Mix(Heather, Sun, 0.5f);

    public static readonly Picture
        /// <summary>Calm on the left, noise on the right; the needle's rest and end are at 81 degrees to each side of the top.</summary>
        Dial = Pen.Draw(pen =>
        {
            pen.Piece(() => pen.Fill(Band(-98, 98, Thick + 30), wood, 8));
            foreach (var (from, to, colour) in new[] { (-90f, -49f, Olive), (-49f, 51f, Sun), (51f, 90f, Pomegranate) }) pen.Mark(Band(from, to, Thick, isRising: true), colour);
        }),
        /// <summary>Points up, and turns around 0.</summary>
        Needle = Pen.Draw(pen => pen.Fill(Shape.Round(4, -9, 0, -5, -Reach - 6, 0, -Reach - 18, 5, -Reach - 6, 9, 0), Milk, 5)),
        Hub = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 20, 20), metal, 5)),
        /// <summary>Of the calm end: she can pray.</summary>
        Calm = Portraits.Round(Cast.PrayingChild, Mint, radius: 54),
        /// <summary>Of the other end: everything at once.</summary>
        Noise = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Star(0, 0, 66, 0.74f, 9), Pomegranate, 6);
            pen.At(0, 36, 0.72f, () => Things.Drum(pen));
        }),
        /// <summary>The needle stands at the drum: this is why it is over.</summary>
        TooLoud = Pen.Draw(pen => pen.At(0, 44, 0.62f, () =>
        {
            Dial!.Draw(pen.Canvas);
            pen.At(-Reach, 14, 0.9f, () => Calm!.Draw(pen.Canvas));
            pen.At(Reach, 14, 1.05f, () => Noise!.Draw(pen.Canvas));
            pen.At(0, 0, 1, () => Needle!.Draw(pen.Canvas), degrees: 66);
            Hub!.Draw(pen.Canvas);
        })),
        ClockFace = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.At(side * 40, -54, 1, () => pen.Fill(Shape.Svg($"M-24 10A24 24 0 0 1 24 10Z"), Coral, 5), side * 38);   // it will ring
            pen.Fill(Shape.Oval(0, 0, 62, 62), metal, 7);
            pen.Mark(Shape.Oval(0, 0, 50, 50), Milk);
        }),
        /// <summary>What is left of the last countdown.</summary>
        ClockRest = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 48, 48), Pomegranate)),
        Candle = Pen.Draw(DrawCandle),
        Basket = Pen.Draw(pen => pen.At(0, 0, 0.9f, () => Things.Basket(pen))),
        CatBed = Pen.Draw(pen => pen.At(0, -24, 1.3f, () => Things.Cushion(pen, Plum))),
        Plate = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 80);
            pen.Fill(Shape.Oval(0, -14, 76, 17), Milk, 5);
            pen.Mark(Shape.Oval(0, -16, 50, 8), Mix(Milk, Sky, 0.5f));
            foreach (var (x, y) in new[] { (-18f, -18f), (8f, -14f), (24f, -19f) }) pen.Mark(Shape.Oval(x, y, 5, 3.5f), Clay);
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
        /// <summary>Lets somebody out.</summary>
        OpenDoor = Pen.Draw(Things.OpenDoor),
        Bed = Pen.Draw(Things.Bed),
        /// <summary>From the bed's foot. Her candle still smokes.</summary>
        GirlInBed = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(126, -62, 62, 66, 7), wood, 6);
            pen.At(157, -62, 0.62f, () => DrawCandle(pen));
            pen.Stroke(Shape.Svg($"M157 -122C146 -134 168 -142 157 -156S164 -174 160 -180"), Clear(Milk, 0.6f), 4);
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

    /// <summary>A part of the arc; degrees from the top, clockwise.</summary>
    /// <param name="isRising">Thin where it is quiet and thick where it is loud.</param>
    static SKPath Band(float from, float to, float thick, bool isRising = false)
    {
        const int Steps = 24;
        IEnumerable<float> Edge(float side, float start, float end) => Enumerable.Range(0, Steps + 1).SelectMany(i =>
        {
            float degrees = start + (end - start) * i / Steps, angle = degrees * MathF.PI / 180;
            float reach = Reach + side * thick / 2 * (isRising ? float.Lerp(0.3f, 1.15f, (degrees + 90) / 180) : 1);
            return new[] { reach * MathF.Sin(angle), -reach * MathF.Cos(angle) };
        });
        return Shape.Round(1, [.. Edge(1, from, to), .. Edge(-1, to, from)]);
    }

    static void DrawCandle(Pen pen)
    {
        pen.Shadow(0, 0, 44);
        pen.Fill(Shape.Svg($"M-40 -12H40Q34 4 0 4T-40 -12Z"), metal, 5);
        pen.Fill(Shape.Box(-15, -78, 30, 70, 7), Milk, 6);
        pen.Stroke(Shape.Curve(0, -78, 1, -90), Cocoa, 4);
    }
}
