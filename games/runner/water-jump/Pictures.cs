namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>What only this lake has.</summary>
static class Pictures
{
    static readonly SKColor deep = Mix(Night, Cypress, 0.4f);

    public static readonly Picture
        /// <summary>Before dawn: a green sky, and the black mountain on which Jesus prayed.</summary>
        Lake = Land.Wide(land =>
        {
            land.Sky(Mix(Night, Cypress, 0.45f), Mix(Cypress, Pal.Lake, 0.4f), Mix(Meadow, Pal.Lake, 0.35f), Mix(Mint, Sun, 0.3f));
            land.Stars(16, 130, pattern: 4);
            land.Hill(Mix(Cypress, Pal.Lake, 0.45f), 350, 330, 352, 372, 360, 330, 320, 340);
            SKPath mountain = Shape.Curve(560, 420, 700, 350, 800, 236, 880, 150, 930, 132, 990, 170, 1090, 280, 1200, 350, 1330, 420);
            land.Pen.Gradient(mountain, 130, 420, Mix(Night, Cocoa, 0.55f), Mix(deep, Cocoa, 0.25f));
            land.Water(400, Mix(Mint, Pal.Lake, 0.45f), Mix(Pal.Lake, Night, 0.3f), deep);
            land.Grain(0.7f);
        }),
        Barrel = Middled(Things.Barrel, 185), Crate = Middled(Things.Crate, 170), Log = Middled(Things.Log, 200),
        Fish = Pen.Draw(pen => pen.At(0, 30, 1, () => Animals.OrangeFish.Draw(pen), flip: true)),
        /// <summary>Small fish that look up at Kiro; nobody could take them for the shark.</summary>
        Shoal = Pen.Draw(pen =>
        {
            foreach (var (x, y, fish) in new[] { (-70f, 10f, Animals.YellowFish), (0, -14, Animals.OrangeFish), (16, 40, Animals.YellowFish), (84, 12, Animals.OrangeFish) })
                pen.At(x, y, 0.5f, () => fish.Draw(pen), flip: true);
        }),
        WholeShark = Pen.Draw(pen => pen.At(0, 0, 1.7f, () => Animals.Shark.Draw(pen), flip: true)),
        /// <summary>Its back lies in the water, and the fin cuts through it.</summary>
        Shark = Pen.Draw(pen => pen.At(0, 40, 1, () => WholeShark.Draw(pen.Canvas))),
        Foam = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-40f, 2f, 20f), (42, 2, 19), (-14, -1, 26), (18, 0, 25) }) pen.Mark(Shape.Oval(x, y, size, size * 0.38f), Clear(Milk, 0.85f));
        }),
        Gust = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Curve(-150, 0, -60, -12, 40, 4, 150, -6), Clear(Milk, 0.35f), 6);
            pen.Stroke(Shape.Curve(-90, 20, 0, 12, 100, 22), Clear(Milk, 0.25f), 5);
        }),
        Lantern = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 44, 44), Clear(Sun, 0.25f));
            pen.Mark(Shape.Oval(0, 0, 24, 24), Clear(Sun, 0.45f));
            pen.Mark(Shape.Oval(0, 0, 10, 12), Mix(Sun, Milk, 0.4f));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, Cypress, Mint);
            pen.Inside(window, () =>
            {
                pen.At(0, 22, 0.8f, () => Cast.Kiro.Draw(pen, Pose.Rise));
                pen.Mark(Shape.Box(-110, 44, 220, 90, 0), Pal.Lake);
                pen.At(8, 66, 0.62f, () => Animals.Shark.Draw(pen), flip: true);
            });
            pen.Stroke(window, Cocoa, 6);
        });

    /// <summary>Turns around its middle.</summary>
    static Picture Middled(Action<Pen> thing, float size) => Ui.Centred(Pen.Draw(thing), size);
}
