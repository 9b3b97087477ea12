namespace Kelmo.Games.OJovemRico;

/// <summary>People with empty and with full bowls, the bowl of coins, the stalls of the market.</summary>
static class Pictures
{
    const int Steps = 6;

    /// <summary>Coming towards the child: first with an empty bowl held out, then with coins in it.</summary>
    public static readonly Gesture
        Asks = Comes(Mood.Sad, coins: 0), Thanks = Comes(Mood.Laugh, coins: 3);

    public static readonly Picture
        Coin = Pen.Draw(Things.Coin),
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
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 62, 0.94f, () => Cast.Crowd[1].Draw(pen, Pose.Cheer));
            pen.At(-66, 52, 1.1f, () => Things.Coin(pen));
            pen.At(66, 40, 0.8f, () => Things.Coin(pen));
        });

    public static Grumo Grumo => Animals.Grumo with { Mischief = Mischief.Sneak, Holds = Things.MoneyBag };

    /// <summary>Scenery: pale and without outlines.</summary>
    public static readonly Picture[] Stalls = [.. new[] { Coral, Lake, Sun, Plum }.Select(Stall)];

    static Gesture Comes(Mood mood, int coins) => new(0.8f, Steps, (t, _) => Pose.Come(t) with { Left = new(-34, -62), Right = new(34, -62) }, Loop: true)
    {
        Mood = mood, Holds = pen => HeldBowl(pen, coins),
    };

    /// <summary>As wide as his shoulders: one sees from afar whether something is in it.</summary>
    static void HeldBowl(Pen pen, int coins) => pen.At(-34, -2, 0.9f, () => pen.Piece(() =>
    {
        pen.Fill(Shape.Oval(0, -10, 40, 13), Mix(Clay, Cocoa, 0.7f), 2);
        for (int i = 0; i < coins; i++) pen.At((i - 1) * 20, i == 1 ? -22 : -16, 0.62f, () => Things.Coin(pen));
        pen.Fill(Shape.Svg($"M-42 -10Q0 14 42 -10C40 16 20 28 0 28S-40 16 -42 -10Z"), Clay, 6);
    }));

    static Picture Stall(SKColor awning) => Ui.Hazy(Pen.Draw(pen => pen.At(0, 0, 1.6f, () => Buildings.Stall(pen, awning))), Linen, 0.25f);

    static void DrawBowl(Pen pen)
    {
        SKPath bowl = Shape.Svg($"M-176 -6C-120 34 120 34 176 -6C172 70 110 122 0 122S-172 70 -176 -6Z");
        pen.Fill(bowl, Lake, 14);
        for (int i = -4; i <= 4; i++) pen.Mark(Shape.Star(i * 36, 74 - i * i * 2.6f, 12), Sun, bowl);
        pen.Fill(Shape.Tube(Shape.Curve(-176, -4, -90, 22, 0, 27, 90, 22, 176, -4), 17), Mix(Lake, Milk, 0.35f), 5);          // its rim: without it, it would be a drum
    }
}
