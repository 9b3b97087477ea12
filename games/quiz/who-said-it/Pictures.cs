namespace Kelmo.Games.QuemDisse;

/// <summary>Faces on cards, friendly and puzzled.</summary>
static class Pictures
{
    public const float CardWidth = 172, CardHeight = 186;

    static readonly SKColor[] fields = [Sky, Mint, Lilac, Sand, Rose, Sky, Mint, Lilac];

    public static Picture Card(Speaker speaker, int number) => Face(speaker.Look, speaker, number);

    public static Picture GladCard(Speaker speaker, int number) => Face(speaker.Look with { Mood = Mood.Laugh }, speaker, number, Mix(Sun, Milk, 0.4f));

    public static Picture WrongCard(Speaker speaker, int number) => Face(speaker.Look with { Mood = Mood.Surprised }, speaker, number, Mix(Heather, Linen, 0.5f));

    static Picture Face(Figure look, Speaker speaker, int number, SKColor? colour = null) =>
        Cards.Face(look.Portrait(), speaker.Name.Now, colour ?? fields[number % fields.Length], CardWidth, CardHeight);

    public static readonly Picture
        Shine = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Box(-CardWidth / 2 - 4, -CardHeight / 2 - 4, CardWidth + 8, CardHeight + 10, 26), Sun, 12);
            foreach (var (x, y, size) in new[] { (-84f, -92f, 26f), (88, -70, 20), (80, 92, 24), (-88, 80, 18) }) pen.At(x, y, 1, () => Ui.DrawStar(pen, size));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-34, 26, 0.9f, () => Cast.Peter.DrawPortrait(pen));
            pen.Line = 5;
            pen.Fill(Shape.Box(-8, -82, 116, 74, 26).Plus(Shape.Round(3, 6, -20, -8, 14, 34, -14)), Milk, 0);
            new TextBlock("?", new TextStyle(62, Pomegranate, Weight.Bold)).Draw(pen.Canvas, 50, -46);
        });
}
