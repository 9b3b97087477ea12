namespace Kelmo.Games.CuraDeNaama1;

/// <summary>What lies in the way, each with its foot at 0 and as wide as a lane; what lies flat on the road; and the icon.</summary>
static class Pictures
{
    public static readonly Picture
        Rock = Pen.Draw(pen =>
        {
            pen.At(0, 0, 2.5f, () => Things.Rock(pen));
            pen.At(10, -128, 1.5f, () => Animals.Lizard.Draw(pen));
        }),
        Cart = Pen.Draw(pen =>
        {
            pen.At(0, -96, 1.5f, () => Things.Sheaf(pen));
            pen.At(0, 0, 1.75f, () => Things.Cart(pen));
        }),
        Barrels = Pen.Draw(pen =>
        {
            pen.At(-70, 0, 1.35f, () => Things.Barrel(pen));
            pen.At(72, 0, 1.35f, () => Things.Barrel(pen));
            pen.At(0, -140, 1.3f, () => Things.Barrel(pen));
        }),
        Thorns = Pen.Draw(pen =>
        {
            pen.At(-72, 0, 1.6f, () => Things.Thorns(pen));
            pen.At(76, 0, 1.6f, () => Things.Thorns(pen));
            pen.At(0, 8, 2, () => Things.Thorns(pen));
        }),
        Logs = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 150);
            pen.At(0, 0, 1.8f, () => Things.Log(pen));
            pen.At(-8, -66, 1.7f, () => Things.Log(pen));
            pen.At(8, -128, 1.5f, () => Things.Log(pen));
            pen.At(-40, -184, 1.2f, () => Animals.Owl.Draw(pen));
        }),
        Pebble = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(3, 4, 32, 11), Clear(Plum, 0.3f));
            pen.Mark(Shape.Oval(0, 0, 30, 10), Mix(Mushroom, Linen, 0.3f));
            pen.Mark(Shape.Oval(-6, -3, 16, 4), Mix(Linen, Milk, 0.4f));
        }),
        Tuft = Pen.Draw(pen => pen.At(0, 0, 2.2f, () => Growth.Tuft(pen, Mix(Olive, Meadow, 0.4f)))),
        DryTuft = Pen.Draw(pen => pen.At(0, 0, 2.2f, () => Growth.Tuft(pen, Mix(Clay, Olive, 0.35f)))),
        /// <summary>The morning sun comes through the leaves.</summary>
        SunSpots = Pen.Draw(pen =>
        {
            foreach (var (x, y, wide) in new[] { (-70f, -6f, 62f), (34f, -20f, 46f), (78f, 14f, 70f), (-16f, 24f, 40f) }) pen.Mark(Shape.Oval(x, y, wide, wide * 0.26f), Clear(Mix(Sun, Milk, 0.6f), 0.55f));
        }),
        /// <summary>The wind has blown them from the fruit trees.</summary>
        Petals = Pen.Draw(pen =>
        {
            foreach (var (x, y) in new[] { (-84f, 0f), (-40f, -16f), (-8f, 12f), (30f, -6f), (72f, 10f), (96f, -12f) })
            {
                pen.Mark(Shape.Oval(x + 2, y + 3, 14, 6), Clear(Plum, 0.2f));
                pen.Mark(Shape.Oval(x, y, 14, 6), Mix(Rose, Milk, 0.5f));
            }
        }),
        Dust = Pen.Draw(pen => pen.Mark(Shape.Fluff(0, 0, 34, 26, 7), Clear(Mix(Linen, Sand, 0.4f), 0.85f))),
        SmallDust = Pen.Draw(pen => pen.Mark(Shape.Fluff(0, 0, 20, 16, 6), Clear(Milk, 0.85f))),
        Milestone = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 52);
            pen.Piece(() => pen.Fill(Shape.Box(-9, -60, 18, 62, 4), Clay, 5));
            pen.Piece(() => pen.Fill(Shape.Round(8, -62, -104, 44, -104, 78, -72, 44, -40, -62, -40), Straw, 8));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath frame = Shape.Box(-100, -100, 200, 200, 26);
            pen.Inside(frame, () =>
            {
                pen.At(0, 0, 0.36f, () => Lands.Avenue.Draw(pen.Canvas));
                foreach (int side in new[] { -1, 1 })
                {
                    pen.Mark(Shape.Limb(side * 92, 100, side * 100, 10, side * 76, -60, 26, 14), Chestnut);
                    pen.Mark(Shape.Fluff(side * 62, -80, 62, 34, 9), Mix(Olive, Meadow, 0.3f));
                }
                pen.At(0, 92, 0.98f, () => Cast.Kiro.Draw(pen, Pose.Come(0.2f) with { Behind = true }));
            });
        }, SkiaSharp.SKRect.Create(-100, -100, 200, 200));
}
