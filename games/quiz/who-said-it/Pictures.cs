namespace Kelmo.Games.QuemDisse;

/// <summary>Everybody at his window, friendly, glad and puzzled.</summary>
static class Pictures
{
    public static Picture Waiting(Speaker speaker) => House.Window(speaker.Look, speaker.Name.Now);

    public static Picture Glad(Speaker speaker) => House.Window(speaker.Look with { Mood = Mood.Laugh }, speaker.Name.Now, Mix(Sun, Honey, 0.3f), lean: -14);

    public static Picture Puzzled(Speaker speaker) => House.Window(speaker.Look with { Mood = Mood.Surprised }, speaker.Name.Now, lean: 20);

    public static readonly Picture
        Shine = Pen.Draw(pen => pen.Stroke(Shape.Box(-House.WindowWidth / 2 - 16, -House.WindowHeight / 2 - 6, House.WindowWidth + 32, House.WindowHeight + 48, 20), Sun, 12)),
        Pot = Pen.Draw(pen =>
        {
            foreach (var (x, y, colour) in new[] { (-24f, -46f, Coral), (24, -50, Sun), (0, -66, Pomegranate) })
                pen.At(x, y, 0.6f, () => Things.Flower(pen, colour));
            pen.At(0, 0, 0.9f, () => Things.FlowerPot(pen, Lake));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-34, 26, 0.9f, () => Cast.Peter.DrawPortrait(pen));
            pen.Line = 5;
            pen.Fill(Shape.Box(-8, -82, 116, 74, 26).Plus(Shape.Round(3, 6, -20, -8, 14, 34, -14)), Milk, 0);
            new TextBlock("?", new TextStyle(62, Pomegranate, Weight.Bold)).Draw(pen.Canvas, 50, -46);
        });

    /// <summary>A bubble with a sign: somebody shouts.</summary>
    public static Picture Shout(Icon sign) => Pen.Draw(pen => DrawShout(pen, sign));

    static void DrawBubble(Pen pen)
    {
        pen.Line = 4;
        pen.Fill(Shape.Oval(0, 0, 46, 36).Plus(Shape.Round(3, -30, 16, -46, 50, -6, 30)), Milk, 0);
    }

    static void DrawShout(Pen pen, Icon sign)
    {
        DrawBubble(pen);
        pen.At(0, 0, 0.72f, () => Icons.Draw(pen, sign, Pomegranate, Clear(Plum, 0.2f)));
    }
}
