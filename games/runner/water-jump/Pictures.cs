/*
 * Draws the lake, the things that float on it, the light of the morning and the game's icon, and
 * keeps them in static fields for the scenes to share. Static fields are filled from top to
 * bottom, and some pictures are built from others: shark must stand above WholeShark, and
 * WholeShark above Shark.
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>What only this lake has.</summary>
static class Pictures
{
    /// <summary>Dark enough to be seen in the bright water.</summary>
    static readonly Dolphin shark = Animals.Shark with { Colour = Mix(Denim, Sky, 0.25f), Temper = Temper.Surprised };

    /// <summary>Where Jesus is, it grows light.</summary>
    public static readonly Picture Morning = Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 620, Sun);
        // Sixteen rays, 22.5 degrees apart, each 18 wide at 150 from the middle and 60 wide at
        // 760. The frame reaches 780 to each side, so no ray is cut at any angle.
        for (int i = 0; i < 16; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Svg($"M-9 -150L-30 -760H30L9 -150Z"), Clear(Milk, 0.13f)), i * 360f / 16);
        pen.Glow(0, 0, 240, Mix(Sun, Milk, 0.6f));
    }, SkiaSharp.SKRect.Create(-780, -780, 1560, 1560));

    public static readonly Picture
        /// <summary>The night ends; in the village on the shore the lamps are lit.</summary>
        Lake = Land.Wide(land =>
        {
            // The land is put down from far to near: sky, stars, two hills, the village, and then
            // the water.
            land.Sky(Mix(Denim, Lilac, 0.35f), Mix(Lilac, Denim, 0.15f), Mix(Lilac, Rose, 0.6f), Mix(Apricot, Milk, 0.45f));
            land.Stars(14, 150, pattern: 4);
            land.Hill(Mix(Lilac, Denim, 0.2f), 330, 300, 318, 356, 340, 306, 296, 322);
            land.Hill(Mix(Mint, Lilac, 0.5f), 372, 352, 366, 382, 372, 350, 346, 362);
            land.Put(pen => Buildings.House(pen, Milk, Coral), (612, 384, 0.6f), (760, 376, 0.52f));
            land.Put(pen => Buildings.House(pen, Linen, Clay), (686, 388, 0.7f));
            land.Put(Growth.Cypress, Mix(Cypress, Lilac, 0.3f), (548, 386, 0.55f), (820, 378, 0.5f), (500, 384, 0.42f));
            land.Water(400, Mix(Mint, Sky, 0.6f), Mix(Pal.Lake, Sky, 0.5f), Pal.Lake);
            land.Grain(0.7f);
        }),
        Barrel = Middled(Things.Barrel, 185), Crate = Middled(Things.Crate, 170), Log = Middled(Things.Log, 200),
        Fish = Pen.Draw(pen => pen.At(0, 30, 1, () => Animals.OrangeFish.Draw(pen), flip: true)),
        /// <summary>Small fish that look up at Kiro; nobody could take them for the shark.</summary>
        Shoal = Pen.Draw(pen =>
        {
            // Four fish at half size, each a little higher or lower than its neighbour, and turned
            // round like the single fish above.
            foreach (var (x, y, fish) in new[] { (-70f, 10f, Animals.YellowFish), (0, -14, Animals.OrangeFish), (16, 40, Animals.YellowFish), (84, 12, Animals.OrangeFish) })
                pen.At(x, y, 0.5f, () => fish.Draw(pen), flip: true);
        }),
        WholeShark = Pen.Draw(pen => pen.At(0, 0, 1.7f, () => shark.Draw(pen), flip: true)),
        /// <summary>Its back lies in the water, and the fin cuts through it.</summary>
        Shark = Pen.Draw(pen => pen.At(0, 14, 1, () => WholeShark.Draw(pen.Canvas))),
        Foam = Pen.Draw(pen =>
        {
            // Each oval overlaps the next, as -60 to -20 does with -40 to 12, so the four join
            // into one flat strip from -60 to 61.
            foreach (var (x, y, size) in new[] { (-40f, 2f, 20f), (42, 2, 19), (-14, -1, 26), (18, 0, 25) })
                pen.Mark(Shape.Oval(x, y, size, size * 0.38f), Clear(Milk, 0.85f));
        }),
        /// <summary>Around somebody who has fallen into the water.</summary>
        Spray = Pen.Draw(pen =>
        {
            // Three drops on each side; the gap from about -26 to 28 is left for whoever is in the
            // water.
            foreach (var (x, y, size) in new[] { (-74f, 2f, 9f), (-52, -26, 12), (-26, 4, 14), (28, 2, 14), (54, -24, 11), (78, 4, 8) })
                pen.Mark(Shape.Drop(x, y, size), Mix(Sky, Milk, 0.5f));
        }),
        Cloud = Pen.Draw(pen => pen.Mark(Shape.Fluff(0, 0, 92, 26, 9).Plus(Shape.Fluff(12, -20, 46, 30, 7)), Clear(Mix(Milk, Rose, 0.2f), 0.75f))),
        Gust = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Curve(-150, 0, -60, -12, 40, 4, 150, -6), Clear(Milk, 0.35f), 6);
            pen.Stroke(Shape.Curve(-90, 20, 0, 12, 100, 22), Clear(Milk, 0.25f), 5);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            // One circle serves as background, as clipping edge and as rim, so the three stay in
            // line when its size changes.
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, Lilac, Apricot);
            pen.Inside(window, () =>
            {
                pen.At(0, 22, 0.8f, () => Cast.Kiro.Draw(pen, Pose.Rise));
                // The water comes after Kiro and hides him from 44 downwards; the shark comes
                // after the water and stays visible. The box is wider than the circle, which trims
                // it.
                pen.Mark(Shape.Box(-110, 44, 220, 90, 0), Pal.Lake);
                pen.At(8, 66, 0.62f, () => Animals.Shark.Draw(pen), flip: true);
            });
            // Stroked outside the clipping, which would cut away the outer half of the line.
            pen.Stroke(window, Cocoa, 6);
        });

    /// <summary>Turns around its middle.</summary>
    static Picture Middled(Action<Pen> thing, float size) => Ui.Centred(Pen.Draw(thing), size);
}
