namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>What only this lake has.</summary>
static class Pictures
{
    /// <summary>Light enough to be seen in the dark water.</summary>
    static readonly Dolphin bright = Animals.Shark with { Colour = Mix(Sky, Milk, 0.25f) };

    static readonly SKColor deep = Mix(Night, Cypress, 0.4f);

    public static readonly Picture
        /// <summary>Before dawn: a green sky, and the black mountain on which Jesus prayed.</summary>
        Lake = Land.Wide(land =>
        {
            land.Sky(Mix(Night, Cypress, 0.45f), Mix(Cypress, Pal.Lake, 0.4f), Mix(Meadow, Pal.Lake, 0.35f), Mix(Mint, Sun, 0.3f));
            land.Stars(16, 130, pattern: 4);
            land.Hill(Mix(Cypress, Pal.Lake, 0.45f), 350, 330, 352, 372, 360, 330, 320, 340);
            SKPath mountain = Shape.Curve(540, 420, 640, 366, 740, 300, 830, 214, 910, 186, 990, 210, 1060, 262, 1130, 268, 1210, 320, 1330, 420);
            land.Pen.Gradient(mountain, 180, 420, Mix(Cypress, Night, 0.45f), Mix(deep, Pal.Lake, 0.25f));
            land.InLight(Mix(Denim, Cypress, 0.5f), 0.8f, () => land.Put(Growth.OliveTree, Mix(Cypress, Meadow, 0.4f), (770, 296, 0.5f), (1120, 282, 0.55f), (1010, 330, 0.7f), (860, 352, 0.75f)));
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
        WholeShark = Pen.Draw(pen => pen.At(0, 0, 1.7f, () => bright.Draw(pen), flip: true)),
        /// <summary>Its back lies in the water, and the fin cuts through it.</summary>
        Shark = Pen.Draw(pen => pen.At(0, 14, 1, () => WholeShark.Draw(pen.Canvas))),
        Foam = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-40f, 2f, 20f), (42, 2, 19), (-14, -1, 26), (18, 0, 25) }) pen.Mark(Shape.Oval(x, y, size, size * 0.38f), Clear(Milk, 0.85f));
        }),
        /// <summary>Around somebody who has fallen into the water.</summary>
        Spray = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-74f, 2f, 9f), (-52, -26, 12), (-26, 4, 14), (28, 2, 14), (54, -24, 11), (78, 4, 8) }) pen.Mark(Shape.Drop(x, y, size), Mix(Sky, Milk, 0.5f));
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
