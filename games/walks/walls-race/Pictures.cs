namespace MuralhasDeJerico2;

/// <summary>What only this game draws: two cars from four sides, and walls that fall like cards.</summary>
static class Pictures
{
    static readonly SKColor wheel = Mix(Cocoa, Heather, 0.25f);

    public static readonly Picture[] KiroCar = Car(Coral, pen => Cast.Kiro.DrawPortrait(pen), pen =>
        pen.Inside(Shape.Box(-80, -120, 160, 160, 0), () => pen.At(0, 116, 1, () => Cast.Kiro.Draw(pen, Pose.Stand with { Behind = true }, shadow: false))));

    public static readonly Picture[] GrumoCar = Car(Meadow, DrawGrumo, DrawGrumo);

    public static readonly Picture
        StandingWall = Pen.Draw(pen => pen.At(0, 28, 0.25f, () => Things.Tower(pen))).In(Daylight.Dawn),
        FallenWall = Pen.Draw(pen => pen.At(0, 26, 0.26f, () =>
        {
            foreach (var (x, y, degrees) in new[] { (-50f, 0f, -12f), (48f, -2f, 16f), (0f, -26f, 4f) })
                pen.At(x, y, 1, () => pen.Fill(Shape.Box(-36, -30, 72, 34, 5), Clay, 6), degrees);
        })),
        Line = Pen.Draw(pen =>
        {
            for (int i = 0; i < 24; i++) pen.Mark(Shape.Box(i / 3 * 40 - 160, i % 3 * 20 - 30, 40, 20, 0), (i / 3 + i % 3) % 2 == 0 ? Milk : Cocoa);
        }),
        Pole = Pen.Draw(pen =>
        {
            SKPath pole = Shape.Box(-6, -13, 332, 26, 9);
            pen.Fill(pole, Milk, 5);
            for (int i = 0; i < 4; i++) pen.Mark(Shape.Box(i * 80 + 20, -13, 40, 26, 0), Pomegranate, pole);
            pen.Fill(Shape.Box(-22, -26, 34, 52, 8), Chestnut, 5);
        }),
        Chevron = Pen.Draw(pen => pen.Mark(Shape.Round(6, -30, -44, 2, -44, 36, 0, 2, 44, -30, 44, 4, 0), Clear(Milk, 0.95f))),
        Snake = Pen.Draw(pen =>
        {
            pen.Glow(0, -20, 90, Clear(Pomegranate, 0.55f));
            Animals.Snake.Draw(pen);
        }),
        /// <summary>A heart like those at the top: it gives one back.</summary>
        Mushroom = Pen.Draw(pen => pen.At(0, -52, 1.5f, () => Ui.Heart.Draw(pen.Canvas))),
        Kerb = Pen.Draw(pen =>
        {
            for (int i = 0; i < 4; i++) pen.Mark(Shape.Box(i * 40 - 80, -9, 40, 18, 0), i % 2 == 0 ? Coral : Milk);
        }),
        Banner = Pen.Draw(pen =>
        {
            SKPath cloth = Shape.Svg($"M-26 0H26V84L0 68L-26 84Z");
            pen.Fill(cloth, Lake, 5);
            pen.Mark(Shape.Box(-30, 12, 60, 9, 0), Sun, cloth);
            pen.Mark(Shape.Oval(0, 42, 12, 12), Sun, cloth);
        }),
        /// <summary>She lives in the wall, and a red cord hangs from her window.</summary>
        RahabsWindow = Pen.Draw(pen =>
        {
            SKPath window = Shape.Svg($"M-36 -44V-90Q-36 -124 0 -124Q36 -124 36 -90V-44Z");
            pen.Fill(window, Sun, 5);
            pen.Inside(window, () => pen.At(0, -74, 0.62f, () => (Cast.Rahab with { Mood = Mood.Laugh }).DrawPortrait(pen)));
            pen.Fill(Shape.Box(-44, -50, 88, 13, 5), Clay, 3);
            pen.Stroke(Shape.Svg($"M24 -44C34 -30 18 -20 26 -2"), Pomegranate, 8);
        }),
        Gate = Pen.Draw(Things.CityGate).In(Daylight.Dawn),
        /// <summary>The horn's sound on its way.</summary>
        Wave = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 26, 16, 12).Plus(Shape.Box(9, -36, 8, 64, 3)).Plus(Shape.Svg($"M10 -38Q20 -18 38 -14Q42 4 32 16Q33 -4 12 -10Z")), Sun, 5)),
        Wheel = Pen.Draw(Things.Wheel),
        Flag = Pen.Draw(pen => Things.Flag(pen, Coral)),
        Tower = Pen.Draw(Things.Tower).In(Daylight.Dawn),
        Wall = Pen.Draw(Things.Wall).In(Daylight.Dawn),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-44, 40, 0.8f, () => Things.Wall(pen));
            pen.At(66, 40, 0.8f, () => Things.Wall(pen));
            pen.At(0, 96, 1, () => KiroCar[0].Draw(pen.Canvas));
        });

    /// <summary>What stands far out, here and there: large palms, a bush, and mostly nothing.</summary>
    public static readonly Picture[] Grove = [BigPalm(), Pen.Draw(_ => { }), Above.Bush, Pen.Draw(_ => { })];

    public static readonly Picture[] Tents = [.. new[] { 0.62f, 0.56f }.Select(size => Pen.Draw(pen => pen.At(0, 0, size, () => Things.Tent(pen))))];

    /// <summary>For the best times.</summary>
    public static readonly Picture Board = Pen.Draw(pen => pen.Fill(Shape.Box(-190, -88, 380, 176, 18), Milk, 4));

    /// <summary>First, second, third.</summary>
    public static readonly Picture[] Places = [.. new[] { Sun, Silver, Clay }.Select((colour, i) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Oval(0, 0, 24, 24), colour, 5);
        new TextBlock($"{i + 1}", new TextStyle(30, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    }))];

    /// <summary>From the side, from behind, from the front. The point between the wheels is 0.</summary>
    static Picture[] Car(SKColor colour, Action<Pen> face, Action<Pen> back) =>
    [
        Pen.Draw(pen => Things.Car(pen, colour, () => pen.At(-6, -80, 0.74f, () => face(pen)))),
        Pen.Draw(pen => Upright(pen, colour, back, Pomegranate)),
        Pen.Draw(pen => Upright(pen, colour, face, Sun)),
    ];

    static void Upright(Pen pen, SKColor colour, Action<Pen> driver, SKColor lamps)
    {
        pen.Shadow(0, 0, 70);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 56 - 13, -42, 26, 44, 9), wheel, 4);
        pen.At(0, -88, 0.74f, () => driver(pen));
        SKPath body = Shape.Svg($"M-52 -12V-48Q-50 -66 -34 -66H34Q50 -66 52 -48V-12Q50 -6 40 -6H-40Q-50 -6 -52 -12Z");
        pen.Fill(body, colour, 8);
        pen.Stroke(Shape.Curve(-60, -28, 60, -28), Light(colour), 7, body);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 34, -44, 9, 9), lamps, 2);
    }

    static Picture BigPalm() => Pen.Draw(pen => pen.At(0, 0, 1.6f, () => Above.Palm.Draw(pen.Canvas)));

    static void DrawGrumo(Pen pen) => Ui.Centred(Animals.Grumo.Head, 104).Draw(pen.Canvas);
}
