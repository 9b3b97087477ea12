namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>
/// What is asked for in the maze, on a cloth that Kiro carries over his head: two dyes with a plus, or which door at all. When it
/// tells, the dyes run together, or all doors are seen that would be right.
/// </summary>
sealed class Banner : SceneObject
{
    const float Half = 76, Top = -262, Bottom = -180;

    readonly Image look;
    readonly Picture asked, told;

    public Banner(CVV2_Questions question) : base("Banner")
    {
        (asked, told) = (Look(question, isTold: false), Look(question, isTold: true));
        Add(look = new Image(asked));
    }

    /// <summary>What would be right is seen.</summary>
    public void Tell()
    {
        if (look.Picture == told) return;
        look.Picture = told;
        this.PunchScale(new Vector2(0.12f), 0.4f);
    }

    /// <summary>As it was at the beginning.</summary>
    public void Ask() => look.Picture = asked;

    public static Picture Look(CVV2_Questions question, bool isTold) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Tube(Shape.Curve(side * (Half + 2), Top - 8, side * 28, -62), 8), Clay, 2);
        SKPath cloth = Shape.Svg($"M{-Half} {Top}Q0 {Top + 8} {Half} {Top}L{Half - 2} {Bottom}Q{Half / 2} {Bottom + 12} 0 {Bottom}T{2 - Half} {Bottom}Z");
        pen.Fill(cloth, Milk, 0);
        bool isMix = question.questionPart2.Contains('+');
        if (!isMix && !isTold)
        {
            pen.At(0, Bottom - 3, 0.5f, () => Pictures.DrawDoor(pen, null));
            return;
        }
        int[] dyes = Asked(question, isTold);
        float wide = 2 * Half / dyes.Length;
        for (int i = 0; i < dyes.Length; i++)
        {
            SignedColour dye = Dye.All[dyes[i]];
            float left = -Half + i * wide;
            if (!isMix)
            {
                pen.At(left + wide / 2, Bottom - 3, 0.5f, () => Pictures.DrawDoor(pen, dye));
                continue;
            }
            pen.Mark(Shape.Box(left - 0.5f, Top - 10, wide + 1, 100, 0), dye.Colour, cloth);
            pen.Draw(dye.Sign, left + wide / 2, (Top + Bottom) / 2 + 4, 19, dye.Ink);
        }
        if (!isMix || isTold) return;
        pen.Fill(Shape.Oval(0, (Top + Bottom) / 2 + 4, 17, 17), Milk, 0);
        pen.At(0, (Top + Bottom) / 2 + 4, 0.5f, () => Pictures.DrawPlus(pen, Cocoa));
    });

    static int[] Asked(CVV2_Questions question, bool isTold)
    {
        if (Dye.OfKind(question.questionPart2) is { Length: > 0 } any) return any;
        int[] mixed = Dye.OfMix(question.questionPart2);
        return isTold ? [mixed[0], question.answer2, mixed[1]] : mixed;
    }
}
