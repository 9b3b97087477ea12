namespace Kelmo.Games.CardGridPairs;

/// <summary>The cards that do something, and the torch.</summary>
static class Pictures
{
    public static readonly Picture
        /// <summary>A moon. No flame: that is what the torch's own card shows.</summary>
        Back = Cards.BackOf(Denim, sign: Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 40, 40).Minus(Shape.Oval(22, -10, 34, 34)), Denim, 6))),

        /// <summary>An iron ring with a torch in it; the flame's foot is 0.</summary>
        Holder = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Round(6, -17, -6, 17, -6, 9, 108, -9, 108), Chestnut, 6);
            pen.Fill(Shape.Box(-24, -8, 48, 24, 8), Clay, 5);
            pen.Fill(Shape.Box(-28, 46, 56, 14, 6), Heather, 4);
        }),

        /// <summary>Cock-a-doodle-doo.</summary>
        Crow = Pen.Draw(pen =>
        {
            pen.Line = 5;
            foreach (var (angle, size) in new[] { (-38f, 1f), (0, 1.25f), (38, 1) })
                pen.At(0, 0, size, () => pen.Fill(Shape.Round(5, 22, -7, 62, -10, 62, 10, 22, 7), Sun, 4), angle);
        }),

        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-44, 6, 0.8f, () => Back.Draw(pen.Canvas), -12);
            pen.At(38, 0, 0.85f, () => Cards.Face(Animals.Rooster.Standing, colour: Sun).Draw(pen.Canvas), 10);
        });

    /// <summary>The rooster with his head under his wing.</summary>
    public static readonly Animal Hidden = Animals.Rooster with { Temper = Temper.Asleep, Neck = -34 };

    static readonly Picture[] special =
    [
        Alone(Sun, pen => DrawTorch(pen, 0.8f, 0)),
        Alone(Plum, pen => pen.At(0, 56, 0.95f, () => (Animals.Grumo with { Mischief = Mischief.Hold, Holds = DrawStack }).Standing.Draw(pen.Canvas))),
        Alone(Denim, pen =>
        {
            DrawTorch(pen, 0.66f, 52);
            foreach (var (y, wide) in new[] { (-44f, 30f), (-22, 40), (0, 30) })
                pen.Stroke(Shape.Curve(-54, y, -54 + wide * 0.5f, y - 9, -54 + wide, y), Denim, 8);
        }),
    ];

    /// <summary>By the numbers in the levels' file.</summary>
    public static Picture Special(int id) => special[id - 1];

    /// <summary>Some cards under his arm.</summary>
    public static void DrawStack(Pen pen)
    {
        foreach (var (x, angle) in new[] { (-16f, -16f), (4, 2), (22, 18) }) pen.At(x, -34, 0.36f, () => Back.Draw(pen.Canvas), angle);
    }

    static void DrawTorch(Pen pen, float high, float lean)
    {
        pen.At(0, 4, high, () => Things.Flames(pen), lean);
        pen.At(0, 4, 0.62f, () => Holder.Draw(pen.Canvas));
    }

    /// <summary>A card without a partner: no white edge and no quiet ground as a pair has, but a medal with rays.</summary>
    static Picture Alone(SKColor colour, Action<Pen> draw) => Pen.Draw(pen =>
    {
        const float Width = 142, Height = 190;
        Wood.Box(pen, Width, Height, 18, colour, 6, gleam: false);
        SKPath field = Shape.Box(6 - Width / 2, 6 - Height / 2, Width - 12, Height - 12, 13), medal = Shape.Oval(0, 0, 62, 78);
        pen.Mark(Shape.Star(0, 0, 150, inner: 0.3f, tips: 14, round: 0), Mix(colour, Milk, 0.4f), field);
        pen.Line = 5;
        pen.Fill(medal, Milk, 5);
        pen.Inside(medal, () => draw(pen));
    });
}
