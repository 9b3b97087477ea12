namespace Kelmo.Games.CardGridPairs;

/// <summary>The cards that do something, the torch, and the guard who sleeps with his legs in the picture.</summary>
static class Pictures
{
    public static readonly Picture
        Back = Cards.BackOf(Cypress, sign: Pen.Draw(pen => pen.At(0, 0, 1, () => Things.Flames(pen)))),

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
            foreach (var (angle, size) in new[] { (-38f, 1f), (0, 1.25f), (38, 1) }) pen.At(0, 0, size, () => pen.Fill(Shape.Round(5, 22, -7, 62, -10, 62, 10, 22, 7), Sun, 4), angle);
        }),

        /// <summary>He sits beyond the edge, and is asleep.</summary>
        Guard = Pen.Draw(pen =>
        {
            SKColor skin = Mix(Almond, Night, 0.34f), leather = Mix(Chestnut, Night, 0.42f), iron = Mix(Heather, Night, 0.3f), cloth = Mix(Pomegranate, Night, 0.4f);
            pen.Mark(Shape.Limb(60, 20, 96, -200, 150, -470, 17, 13), Mix(Clay, Night, 0.45f));                                  // his spear
            pen.Mark(Shape.Round(4, 128, -462, 178, -452, 168, -560), iron);
            foreach (var (y, reach) in new[] { (-74f, 0f), (-34, 34) })
            {
                pen.Mark(Shape.Limb(-40, y - 16, 60, y - 14, 128 + reach, y, 66, 46), skin);
                pen.Mark(Shape.Limb(26 + reach, y - 14, 70 + reach, y - 10, 120 + reach, y - 2, 62, 52), iron);
                pen.Mark(Shape.Blob(112 + reach, y + 26, 110 + reach, y - 22, 132 + reach, y - 62, 160 + reach, y - 64, 168 + reach, y - 20, 158 + reach, y + 30), leather);
                pen.Mark(Shape.Box(126 + reach, y - 34, 40, 9, 4), Mix(leather, Sand, 0.3f));
            }
            pen.Mark(Shape.Blob(-40, -140, 30, -136, 52, -90, 34, -40, 10, 20, -40, 20), cloth);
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
        Cards.Face(Pen.Draw(pen =>
        {
            DrawTorch(pen, 1.7f, 0);
            DrawSign(pen, isMore: true);
        }), colour: Sun),
        Cards.Face((Animals.Grumo with { Mischief = Mischief.Hold, Holds = DrawStack }).Standing, colour: Mix(Plum, Lilac, 0.4f)),
        Cards.Face(Pen.Draw(pen =>
        {
            DrawTorch(pen, 1.25f, 58);
            foreach (var (y, wide) in new[] { (-74f, 54f), (-48, 66), (-22, 48) }) pen.Stroke(Shape.Curve(-82, y, -82 + wide * 0.5f, y - 10, -82 + wide, y), Milk, 8);
            DrawSign(pen, isMore: false);
        }), colour: Mix(Denim, Sky, 0.4f)),
    ];

    /// <summary>By the numbers in the levels' file.</summary>
    public static Picture Special(int id) => special[id - 1];

    /// <summary>Some cards under his arm.</summary>
    public static void DrawStack(Pen pen)
    {
        foreach (var (x, angle) in new[] { (-16f, -16f), (4, 2), (22, 18) }) pen.At(x, -34, 0.36f, () => Back.Draw(pen.Canvas), angle);
    }

    /// <summary>Without the lower end of its stick, where the clock is.</summary>
    static void DrawTorch(Pen pen, float high, float lean)
    {
        pen.At(0, -4, high, () => Things.Flames(pen), lean);
        pen.Inside(Shape.Box(-60, -60, 120, 112, 0), () => Holder.Draw(pen.Canvas));
    }

    /// <summary>A clock that gets more, or less.</summary>
    static void DrawSign(Pen pen, bool isMore)
    {
        pen.At(36, 96, 0.5f, () => Why.Time.Draw(pen.Canvas));
        pen.Line = 5;
        pen.At(-44, 98, 1.35f, () => pen.Fill(Shape.Round(5, -11, 34, -11, -2, -28, -2, 0, -34, 28, -2, 11, -2, 11, 34), isMore ? Olive : Pomegranate, 5), isMore ? 0 : 180);
    }
}
