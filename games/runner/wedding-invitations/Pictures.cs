namespace Kelmo.Games.Casamento1;

/// <summary>What lies and stands on the street, and the land behind it.</summary>
static class Pictures
{
    public const float RoadWidth = 1280;

    static readonly SKColor paving = Mix(Sand, Apricot, 0.35f), kerb = Mix(Linen, Apricot, 0.25f);

    public static readonly Picture
        Letter = Pen.Draw(pen => pen.At(0, 24, 0.85f, () => Things.Letter(pen))),
        SmallLetter = Pen.Draw(pen => pen.At(0, 14, 0.45f, () => Things.Letter(pen))),
        Scrap = Pen.Draw(pen => pen.Fill(Shape.Round(2, -8, -5, 3, -8, 9, 2, -2, 8), Milk, 2)),
        Crates = Pen.Draw(pen =>
        {
            pen.At(0, 0, 0.78f, () => Things.Crate(pen));
            pen.At(4, -66, 0.5f, () => Things.FruitBasket(pen));
        }),
        Jars = Pen.Draw(pen =>
        {
            pen.At(-26, -4, 0.72f, () => Things.Jar(pen, Plum));
            pen.At(26, 0, 0.78f, () => Things.Jar(pen, Lake));
        }),
        Spring = Pen.Draw(pen => pen.At(0, 0, 0.62f, () => Things.Spring(pen))),

        /// <summary>Waits at the end of the street.</summary>
        Palace = Pen.Draw(pen => pen.At(0, 0, 1.15f, () => Things.Palace(pen))),

        Day = Land.Wide(land =>
        {
            land.DaySky();
            land.Sun(200, 170, 58);
            land.Clouds(Milk, (520, 100, 0.9f), (940, 150, 0.7f));
            land.Hill(Mix(Mint, Sky, 0.4f), 400, 360, 380, 330, 300, 320);
            land.Hill(Mix(Meadow, Mint, 0.4f), 470, 450, 470, 440, 460, 450);
            land.Grain();
        }),

        /// <summary>What is left of the light when the time is up.</summary>
        Dusk = Pen.Draw(pen => pen.Gradient(Shape.Box(-642, -362, 1284, 724, 0), -360, 180, Night, Mix(Denim, Plum, 0.5f), Mix(Plum, Coral, 0.45f), Clear(Mix(Plum, Coral, 0.3f), 0.75f))),

        Road = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-RoadWidth / 2 - 2, 0, RoadWidth + 4, 40, 0), kerb);
            pen.Mark(Shape.Box(-RoadWidth / 2 - 2, 34, RoadWidth + 4, 8, 0), Shade(kerb));
            pen.Gradient(Shape.Box(-RoadWidth / 2 - 2, 42, RoadWidth + 4, 170, 0), 42, 200, paving, Mix(paving, Clay, 0.35f));
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 16; i++)
                    pen.Mark(Shape.Box(i * 80 + row % 2 * 8 + 6 - RoadWidth / 2, 52 + row * 38, 62 - i * 7 % 3 * 8, 24, 10), Clear(i * 5 % 3 == row % 3 ? Milk : Clay, 0.16f));
        }, SkiaSharp.SKRect.Create(-RoadWidth / 2 - 1, 0, RoadWidth + 2, 196)),

        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 80, Mix(Apricot, Rose, 0.3f), Mix(Sun, Milk, 0.3f));
            pen.Inside(window, () =>
            {
                pen.Mark(Shape.Box(-110, 58, 220, 60, 0), paving);
                pen.At(44, -8, 0.78f, () => Windows.Guests[1].Normal.Draw(pen.Canvas));
                pen.At(-36, 84, 0.92f, () => Skater.Standing.Draw(pen.Canvas));
            });
            pen.Stroke(window, Cocoa, 6);
        });

    /// <summary>Rolls towards Kiro.</summary>
    public static readonly Picture[] Wheel = [.. Enumerable.Range(0, 4).Select(i => Pen.Draw(pen =>
    {
        pen.Shadow(0, 0, 36);
        pen.At(0, -40, 1, () => pen.At(0, 40, 1, () => Things.Wheel(pen)), -11 * i);
    }))];
}
