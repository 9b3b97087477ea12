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
            foreach (int side in new[] { -1, 1 }) pen.At(side * 64, -172, 0.34f, () => Cards.Face(Pen.Draw(Things.Star), colour: Coral).Draw(pen.Canvas), side * 10);
        }), colour: Sun),

        /// <summary>He throws them about.</summary>
        GrumoCard = Cards.Face(Pen.Draw(pen =>
        {
            (Animals.Grumo with { Mischief = Mischief.Lift }).Standing.Draw(pen.Canvas);
            foreach (var (x, y, angle) in new[] { (-62f, -150f, -30f), (0, -182, 8), (62, -150, 34) }) pen.At(x, y, 0.3f, () => Back.Draw(pen.Canvas), angle);
        }), colour: Mix(Plum, Lilac, 0.4f)),

        /// <summary>Its sand runs upwards.</summary>
        ClockCard = Cards.Face(Pen.Draw(pen =>
        {
            Things.Hourglass(pen);
            pen.Line = 5;
            pen.Fill(Shape.Round(6, 62, -6, 62, -60, 44, -60, 76, -104, 108, -60, 90, -60, 90, -6), Olive, 6);
        }), colour: Sun),

        Tag = Pen.Draw(pen => Wood.Box(pen, 210, 58, 26, Plum, 7, gleam: false)),

        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-44, 6, 0.8f, () => Back.Draw(pen.Canvas), -12);
            pen.At(38, 0, 0.85f, () => KiroCard.Draw(pen.Canvas), 10);
        });
}
