namespace Kelmo.Games.OJovemRico;

/// <summary>People with empty bowls and with bread, the bowl of coins, the stalls of the market.</summary>
static class Pictures
{
    const int Steps = 6;

    /// <summary>Coming towards the child: first with an empty bowl held out, then with both hands up.</summary>
    public static readonly Gesture
        Asks = new(0.8f, Steps, (t, _) => Pose.Come(t) with { Left = new(-14, -78), Right = new(16, -80) }, Loop: true) { Mood = Mood.Sad, Holds = Held.Bowl },
        Thanks = new(0.8f, Steps, (t, _) => Pose.Come(t) with { Left = new(-58, -112), Right = new(60, -112) }, Loop: true) { Mood = Mood.Laugh, EmptyHands = true };

    public static readonly Picture
        Coin = Pen.Draw(Things.Coin),
        Bread = Pen.Draw(pen => pen.At(0, 4, 0.85f, () => Things.Loaf(pen))),
        Heart = Pen.Draw(pen => pen.At(0, 0, 1.1f, () => Ui.Heart.Draw(pen.Canvas))),
        BowlInside = Pen.Draw(pen => pen.Fill(Shape.Oval(0, -4, 172, 34), Mix(Lake, Night, 0.6f), 8)),
        BowlFront = Pen.Draw(pen =>
        {
            DrawBowl(pen);
            foreach (int side in new[] { -1, 1 })
                pen.At(side * 160, 48, 1, () => pen.Piece(() =>
                {
                    pen.Fill(Shape.Limb(10, 30, 40, 70, 90, 120, 22, 40), Coral, 8);
                    pen.Fill(Shape.Blob(-26, -22, 4, -36, 30, -18, 36, 20, 12, 42, -20, 30), Honey, 6);
                    pen.Fill(Shape.Limb(-6, -14, -22, -26, -34, -40, 10, 9), Honey, 3);
                }), flip: side < 0);
        }),
        /// <summary>One sees into it: nothing is left. It stands on 0.</summary>
        EmptyBowl = Pen.Draw(pen => pen.At(0, -60, 0.5f, () =>
        {
            pen.Fill(Shape.Oval(0, -4, 172, 42), Mix(Lake, Night, 0.6f), 8);
            DrawBowl(pen);
        })),
        /// <summary>Hangs close in front, from its upper edge.</summary>
        Carpet = Pen.Draw(pen =>
        {
            SKColor cloth = Mix(Brick, Night, 0.35f), thread = Mix(Sun, Night, 0.3f);
            SKPath carpet = Shape.Svg($"M-86 -30H86V330H-86Z");
            for (int i = 0; i < 9; i++) pen.Stroke(Shape.Curve(i * 20 - 80, 326, i * 20 - 78, 358), thread, 7);
            pen.Fill(carpet, cloth, 12);
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Box(side * 66 - 5, -30, 10, 360, 0), thread);
            for (int i = 0; i < 4; i++)
            {
                pen.Mark(Shape.Round(3, 0, -20 + i * 88, 46, 22 + i * 88, 0, 64 + i * 88, -46, 22 + i * 88), thread);
                pen.Mark(Shape.Round(3, 0, i * 88 - 2, 26, 22 + i * 88, 0, 46 + i * 88, -26, 22 + i * 88), Mix(Lake, Night, 0.35f));
            }
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 62, 0.94f, () => Cast.Crowd[4].Draw(pen, Pose.Cheer));
            pen.At(-66, 52, 1.1f, () => Things.Coin(pen));
            pen.At(66, 40, 0.8f, () => Things.Coin(pen));
        });

    public static Grumo Grumo => Animals.Grumo with { Mischief = Mischief.Sneak, Holds = Things.MoneyBag };

    public static readonly Picture[] Stalls =
    [
        Stall(Coral, (pen, x) =>                                                        // carpets
        {
            SKColor colour = x < -20 ? Plum : x > 20 ? Lake : Brick;
            SKPath carpet = Shape.Box(x - 25, -206, 50, 120, 4);
            pen.Fill(carpet, colour, 4);
            for (int i = 0; i < 4; i++) pen.Mark(Shape.Round(2, x, -200 + i * 29, x + 15, -187 + i * 29, x, -174 + i * 29, x - 15, -187 + i * 29), Mix(colour, Sun, 0.6f), carpet);
        }),
        Stall(Sun, (pen, x) => pen.At(x, -84, 0.62f, () =>                              // spices
        {
            pen.Fill(Shape.Svg($"M-42 0L0 -66L42 0Z"), x < -20 ? Apricot : x > 20 ? Pomegranate : Olive, 6);
            pen.At(0, 34, 1, () => Things.Sack(pen, Linen));
        })),
        Stall(Lake, (pen, x) =>                                                         // lamps
        {
            pen.Stroke(Shape.Curve(x, -210, x, -168), Cocoa, 3.5f);
            pen.At(x, -128, 1, () => Held.Lantern(pen));
        }),
        Stall(Plum, (pen, x) => pen.At(x, -84, 0.66f, () => Things.Jar(pen, x < -20 ? Lake : x > 20 ? Clay : Plum))),
    ];

    static void DrawBowl(Pen pen)
    {
        SKPath bowl = Shape.Svg($"M-176 -6C-120 34 120 34 176 -6C172 70 110 122 0 122S-172 70 -176 -6Z");
        pen.Fill(bowl, Lake, 14);
        for (int i = -4; i <= 4; i++) pen.Mark(Shape.Star(i * 36, 74 - i * i * 2.6f, 12), Sun, bowl);
        pen.Fill(Shape.Tube(Shape.Curve(-176, -4, -90, 22, 0, 27, 90, 22, 176, -4), 17), Mix(Lake, Milk, 0.35f), 5);          // its rim: without it, it would be a drum
    }

    /// <summary>Wares in the middle, at the left and at the right, under an awning.</summary>
    static Picture Stall(SKColor awning, Action<Pen, float> ware) => Pen.Draw(pen => pen.At(0, 0, 0.92f, () =>
    {
        pen.Mark(Shape.Box(-104, -230, 208, 200, 0), Mix(Cocoa, Plum, 0.4f));
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 108 - 6, -250, 12, 250, 4), Chestnut, 3);
        foreach (float x in new[] { -66f, 0, 66 }) ware(pen, x);
        pen.Fill(Shape.Box(-120, -84, 240, 84, 6), Clay, 9);
        foreach (float y in new[] { -56f, -28 }) pen.Stroke(Shape.Curve(-114, y, 114, y), Shade(Clay), 4);
        pen.Piece(() =>
        {
            for (int i = 0; i < 7; i++)
            {
                float left = -133 + i * 38;
                pen.Fill(Shape.Svg($"M{left * 0.84f} -284H{(left + 38) * 0.84f}L{left + 38} -232Q{left + 19} -206 {left} -232Z"), i % 2 == 0 ? awning : Mix(awning, Milk, 0.55f), 4);
            }
        });
    }));
}
