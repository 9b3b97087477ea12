namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>The cards that do something, the back of all cards, and the sign with the level's number.</summary>
static class Pictures
{
    public static readonly Picture
        Back = Cards.BackOf(Denim, sign: Pen.Draw(Garden.DrawBlossom)),

        /// <summary>He holds up two equal cards.</summary>
        KiroCard = Cards.Face(Pen.Draw(pen =>
        {
            pen.At(0, 0, 1, () => Cast.Kiro.Draw(pen, Pose.Cheer, shadow: false));
            foreach (int side in new[] { -1, 1 })
                pen.At(side * 64, -172, 0.34f, () => Cards.Face(Pen.Draw(Things.Star), colour: Coral).Draw(pen.Canvas), side * 10);
        }), colour: Sun),

        /// <summary>He throws them about.</summary>
        GrumoCard = Cards.Face(Pen.Draw(pen =>
        {
            (Animals.Grumo with { Mischief = Mischief.Lift }).Standing.Draw(pen.Canvas);
            foreach (var (x, y, angle) in new[] { (-62f, -150f, -30f), (0, -182, 8), (62, -150, 34) }) pen.At(x, y, 0.3f, () => Back.Draw(pen.Canvas), angle);
        }), colour: Mix(Plum, Lilac, 0.4f)),

        /// <summary>A clock, and more of it.</summary>
        ClockCard = Cards.Face(Pen.Draw(pen =>
        {
            DrawClock(pen);
            pen.At(46, -54, 1, () => DrawPlus(pen));
        }), colour: Sky),

        /// <summary>The clock of the top row gets a green piece: so much longer it runs.</summary>
        MoreTime = Pen.Draw(pen => pen.At(0, 0, 1.3f, () => DrawClock(pen))),

        Tag = Pen.Draw(pen => Wood.Box(pen, 210, 58, 26, Plum, 7, gleam: false)),

        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-44, 6, 0.8f, () => Back.Draw(pen.Canvas), -12);
            pen.At(38, 0, 0.85f, () => KiroCard.Draw(pen.Canvas), 10);
        });

    static void DrawClock(Pen pen)
    {
        pen.Line = 5;
        pen.Fill(Shape.Oval(0, 0, 66, 66), Sun, 9);
        pen.Fill(Shape.Oval(0, 0, 49, 49), Milk, 0);
        pen.Mark(Shape.Svg($"M0 0V-46A46 46 0 0 1 46 0Z"), Meadow);
        for (int hour = 0; hour < 12; hour++) pen.At(0, 0, 1, () => pen.Mark(Shape.Box(-2.5f, -44, 5, hour % 3 == 0 ? 11 : 6, 2), Mushroom), hour * 30);
        pen.Stroke(Shape.Svg($"M0 0V-34"), Cocoa, 8);
        pen.Stroke(Shape.Svg($"M0 0H24"), Cocoa, 8);
        pen.Mark(Shape.Oval(0, 0, 7, 7), Cocoa);
    }

    static void DrawPlus(Pen pen)
    {
        pen.Line = 5;
        pen.Fill(Shape.Oval(0, 0, 32, 32), Olive, 5);
        pen.Mark(Shape.Box(-19, -5, 38, 10, 4).Plus(Shape.Box(-5, -19, 10, 38, 4)), Milk);
    }
}
