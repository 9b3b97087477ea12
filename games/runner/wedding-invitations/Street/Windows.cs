namespace Kelmo.Games.Casamento1;

/// <summary>Who looks out of the windows: people who hope for an invitation, and those who only want to eat it.</summary>
static class Windows
{
    const float Width = 118, Height = 122, Sill = Height / 2;

    static readonly SKPath opening = Shape.Svg($"M{-Width / 2} {Sill}V-24C{-Width / 2} -74 {Width / 2} -74 {Width / 2} -24V{Sill}Z");

    public static readonly PBC1_Window[] Guests =
    [
        Guest(Cast.Crowd[1], Coral), Guest(Cast.Children[1], Lake), Guest(Cast.Crowd[5], Olive), Guest(Cast.Grandfather, Plum),
        Guest(Cast.Crowd[4], Lake), Guest(Cast.Children[0], Coral), Guest(Cast.Crowd[7], Lilac), Guest(Cast.Grandmother, Olive),
    ];

    public static readonly PBC1_Window[] Tricksters = [Goat(), Grumo()];

    /// <summary>Eight people, and so many who eat letters.</summary>
    public static PBC1_Window[] Mixed(int tricksters) => [.. Guests, .. Enumerable.Range(0, tricksters).Select(i => Tricksters[i % Tricksters.Length])];

    static PBC1_Window Guest(Figure who, SKColor shutters)
    {
        Figure bare = who with { InLeft = null, InRight = null, HeldBehind = false, Mood = Mood.Happy };
        Figure glad = bare with { Mood = Mood.Laugh, InRight = pen => pen.At(2, 14, 0.5f, () => Things.Letter(pen), 8) };
        float size = 0.98f / (0.4f + 0.6f * who.Size);
        void Lean(Pen pen, Figure person, Pose pose) => pen.At(-8, Sill + 70 * size * who.Size, size, () => person.Draw(pen, pose, shadow: false));
        return new(true,
            Draw(shutters, Mix(Sun, Milk, 0.35f), hasFlowers: true, pen => Lean(pen, bare, Pose.Wave with { Right = new(50, -112) })),
            Draw(shutters, Mix(Sun, Milk, 0.25f), hasFlowers: true, pen => Lean(pen, glad, Pose.Wave with { Right = new(48, -84) })),
            bare with { Mood = Mood.Laugh },
            Draw(shutters, Mix(Sun, Milk, 0.25f), hasFlowers: true, _ => { }));
    }

    /// <summary>He has eaten one already: a torn corner still hangs out of his mouth.</summary>
    static PBC1_Window Goat()
    {
        Animal goat = Animals.BillyGoat with { Temper = Temper.Sly };
        return new(false,
            Draw(Mushroom, Mix(Night, Plum, 0.3f), hasFlowers: false, pen =>
            {
                pen.At(0, 22, 1.15f, () => goat.DrawHead(pen));
                pen.At(10, 50, 1, () =>
                {
                    SkiaSharp.SKPath scrap = Shape.Round(2, -16, -8, 24, -10, 28, 10, 18, 6, 12, 16, 2, 8, -8, 18, -18, 8);
                    pen.Fill(scrap, Milk, 4);
                    pen.Mark(Shape.Heart(4, -1, 6), Pomegranate);
                }, 12);
            }),
            Draw(Mushroom, Mix(Night, Plum, 0.3f), hasFlowers: false, pen =>
            {
                pen.At(0, 22, 1.15f, () => goat.DrawHead(pen, blink: true));
                pen.At(6, 64, 0.62f, () => Things.Letter(pen), -14);
            }));
    }

    static PBC1_Window Grumo()
    {
        void Lean(Pen pen, Grumo who) => pen.At(0, Sill + 34, 1.02f, () => who.View().Pictures.First().Draw(pen.Canvas));
        return new(false,
            Draw(Mushroom, Mix(Night, Plum, 0.3f), hasFlowers: false, pen => Lean(pen, Animals.Grumo)),
            Draw(Mushroom, Mix(Night, Plum, 0.3f), hasFlowers: false, pen =>
            {
                Lean(pen, Animals.Grumo);
                pen.At(-4, 66, 0.62f, () => Things.Letter(pen), 10);
            }));
    }

    static Picture Draw(SKColor shutters, SKColor inside, bool hasFlowers, Action<Pen> who) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        foreach (int side in new[] { -1, 1 })
        {
            SKPath shutter = Shape.Box(side > 0 ? Width / 2 + 4 : -Width / 2 - 34, -52, 30, 112, 5);
            pen.Fill(shutter, shutters, 4);
            for (int slat = 0; slat < 5; slat++)
                pen.Mark(Shape.Box(side > 0 ? Width / 2 + 9 : -Width / 2 - 29, -42 + slat * 20, 20, 8, 3), Shade(shutters), shutter);
        }
        pen.Fill(Shape.Tube(opening, 14).Plus(opening), Milk, 3);
        pen.Mark(opening, inside);
        pen.Inside(opening, () => who(pen));
        pen.Stroke(opening, Cocoa, 4);
        pen.Fill(Shape.Box(-Width / 2 - 14, Sill - 4, Width + 28, 15, 6), Mix(Linen, Clay, 0.3f), 3);
        if (!hasFlowers) return;
        for (int i = 0; i < 5; i++) pen.At((i - 2) * 25, Sill + 2, 1, () => pen.Fill(Shape.Fluff(0, 0, 9, 9, 6), new[] { Coral, Sun, Rose }[i % 3], 2));
    });
}
