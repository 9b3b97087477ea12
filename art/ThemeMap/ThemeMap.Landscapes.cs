/*
 * Paints the stretches of land that the way of the map leads through. The array lists the painters
 * from the foot of the map to its top, and each has the same shape: it paints a first hill as the
 * ground, lays further hills, water and plants over it, and returns the ground's path, with the
 * water's path where there is any. Things go through the Put helpers, which move them to the other
 * side if the way is mirrored, while hills and water stay as they are.
 */
namespace Art;

public static partial class ThemeMap
{
    /// <summary>Where the way can be seen, and where it leads over water.</summary>
    readonly record struct Ground(SKPath Whole, SKPath? Water = null)
    {
        /// <summary>
        /// Lets a painter without water simply return its ground; Water is then null, and whoever
        /// reads it has to expect that.
        /// </summary>
        public static implicit operator Ground(SKPath whole) => new(whole);
    }

    /// <summary>Paints a landscape. The way begins at its left side, or at the right one if mirrored.</summary>
    delegate Ground Landscape(Land land, bool mirrored);

    /// <summary>From the foot of the map to its top, each for the four themes that it fits.</summary>
    static Landscape[] Landscapes => [Garden, Village, Fields, Lakeside, Town, Pasture, Vineyards, City, Egypt, Riverside, Wilderness, HighSea, Heaven];

    static Ground Garden(Land land, bool mirrored)
    {
        // Only this first path is returned. The hill that follows starts lower, at about 380, and
        // merely tints a part of the same ground.
        SKPath ground = land.Hill(Meadow, 50, 20, 60, 70, 30);
        land.Hill(Mix(Meadow, Olive, 0.16f), 380, 350, 400, 420, 380);
        Put(land, mirrored, Growth.Tree, Olive, (660, 300, 1), (50, 250, 0.9f));
        Put(land, mirrored, Growth.Tuft, Mix(Meadow, Olive, 0.7f), (330, 500, 1), (560, 250, 0.9f), (110, 420, 0.9f), (660, 620, 1));
        Put(land, mirrored, Growth.Flower, Coral, (60, 480, 0.9f), (620, 400, 0.8f));
        Put(land, mirrored, Growth.Flower, Lilac, (90, 500, 0.8f), (250, 200, 0.8f));
        return ground;
    }

    static Ground Village(Land land, bool mirrored)
    {
        SKPath ground = land.Hill(Mix(Meadow, Sand, 0.3f), 30, 60, 40, 24, 60);
        land.Hill(Mix(Meadow, Sand, 0.45f), 360, 390, 370, 340, 370);
        Put(land, mirrored, pen => Buildings.House(pen, Milk, Coral), (650, 180, 0.85f), (70, 190, 0.8f));
        Put(land, mirrored, pen => Buildings.House(pen, Linen, Clay), (580, 190, 0.7f));
        Put(land, mirrored, Growth.Cypress, Cypress, (700, 210, 0.7f), (130, 200, 0.6f));
        Put(land, mirrored, Growth.Tuft, Mix(Olive, Sand, 0.2f), (330, 500, 1), (60, 430, 1), (650, 610, 1));
        return ground;
    }

    static Ground Fields(Land land, bool mirrored)
    {
        SKPath ground = land.Hill(Mix(Sun, Linen, 0.4f), 56, 30, 40, 70, 40);
        land.Hill(Mix(Sun, Straw, 0.3f), 240, 220, 250, 240, 220);
        land.Hill(Mix(Sun, Linen, 0.28f), 430, 450, 440, 420, 440);
        // Three rows of wheat with four sheaves each, two at either side, which leaves the middle
        // free. The small offsets to y keep a row from looking ruled.
        foreach (float y in new[] { 160f, 350f, 560f })
            Put(land, mirrored, Growth.Wheat, Mix(Sun, Straw, 0.75f), (40, y, 0.8f), (100, y + 12, 0.8f), (690, y - 6, 0.8f), (630, y + 8, 0.8f));
        return ground;
    }

    static Ground Lakeside(Land land, bool mirrored)
    {
        // Both paths are declared in one statement, but they are still made from left to right:
        // the ground is painted first and the lake over it.
        SKPath ground = land.Hill(Mix(Sand, Linen, 0.3f), 40, 60, 40, 30, 60), water = Water(land, land.Ridge(226, 250, 226, 214, 240), 230, 640);
        Put(land, mirrored, Growth.WaterLily, Rose, (640, 400, 0.8f), (80, 430, 0.8f));
        Put(land, mirrored, Growth.Reed, Mix(Olive, Meadow, 0.2f), (30, 270, 0.7f), (66, 276, 0.6f), (690, 280, 0.7f));
        Put(land, mirrored, Growth.Palm, Mix(Olive, Meadow, 0.15f), (60, 190, 0.7f));
        return new Ground(ground, water);
    }

    static Ground Town(Land land, bool mirrored)
    {
        SKPath ground = land.Hill(Mix(Sand, Mint, 0.3f), 60, 40, 60, 80, 50);
        land.Hill(Mix(Sand, Meadow, 0.3f), 400, 380, 410, 430, 400);
        Put(land, mirrored, pen => Buildings.TallHouse(pen, Linen, Brick), (660, 220, 0.8f), (60, 210, 0.7f));
        Put(land, mirrored, pen => Buildings.House(pen, Milk, Coral), (590, 226, 0.8f), (120, 214, 0.7f));
        Put(land, mirrored, Growth.Tree, Mix(Olive, Sand, 0.15f), (680, 600, 0.9f));
        Put(land, mirrored, Growth.Tuft, Mix(Olive, Sand, 0.2f), (320, 510, 1), (70, 440, 1));
        return ground;
    }

    static Ground Pasture(Land land, bool mirrored)
    {
        SKPath ground = land.Hill(Mix(Meadow, Mint, 0.5f), 30, 70, 50, 24, 50);
        land.Hill(Mix(Meadow, Mint, 0.3f), 220, 240, 200, 220, 240);
        land.Hill(Mix(Meadow, Mint, 0.15f), 450, 430, 450, 470, 440);
        Put(land, mirrored, Growth.Tree, Mix(Olive, Mint, 0.15f), (60, 210, 0.9f), (670, 240, 1));
        Put(land, mirrored, Growth.Bush, Mix(Olive, Mint, 0.1f), (640, 620, 0.6f), (50, 440, 0.5f));
        Put(land, mirrored, Growth.Flower, Milk, (330, 500, 0.8f), (560, 250, 0.8f), (90, 470, 0.8f));
        return ground;
    }

    static Ground Vineyards(Land land, bool mirrored)
    {
        SKPath ground = land.Hill(Mix(Clay, Linen, 0.5f), 50, 30, 56, 70, 40);
        land.Hill(Mix(Clay, Sand, 0.5f), 230, 250, 230, 210, 230);
        land.Hill(Mix(Clay, Linen, 0.42f), 440, 420, 440, 460, 440);
        foreach (float y in new[] { 190f, 400f, 610f }) Put(land, mirrored, Growth.Vine, Mix(Olive, Sand, 0.1f), (44, y, 0.75f), (680, y - 14, 0.75f));
        return ground;
    }

    static Ground City(Land land, bool mirrored)
    {
        SKPath ground = land.Hill(Mix(Linen, Sand, 0.5f), 60, 40, 50, 60, 40);
        // The wall is never mirrored. Put changes only the x of a thing, so -20 would become the
        // width plus 20, beyond the right side. The towers belong to the wall and stay with it.
        Put(land, false, pen => Buildings.Wall(pen, Mix(Sand, Linen, 0.3f), 760), (-20, 150, 1));
        Put(land, false, Buildings.Tower, Mix(Sand, Linen, 0.2f), (50, 160, 0.8f), (670, 160, 0.8f));
        // Comes after the wall and the towers, to cover what reaches below its ridge, so that they
        // stand behind the hill.
        land.Hill(Mix(Sand, Linen, 0.35f), 156, 150, 160, 150, 156);
        land.Hill(Mix(Sand, Linen, 0.2f), 400, 420, 400, 380, 400);
        Put(land, mirrored, Growth.Cypress, Cypress, (690, 330, 0.7f), (40, 420, 0.7f));
        Put(land, mirrored, Growth.Tree, Mix(Olive, Sand, 0.15f), (670, 610, 0.9f));
        return ground;
    }

    static Ground Egypt(Land land, bool mirrored)
    {
        SKPath ground = land.Hill(Mix(Sand, Rose, 0.15f), 40, 60, 30, 50, 70);
        // Has to stay before the next hill, whose ridge at 210 to 236 passes over the foot of the
        // pyramid at 230.
        Put(land, mirrored, Buildings.Pyramid, Mix(Sand, Straw, 0.4f), (620, 230, 0.75f));
        land.Hill(Mix(Sand, Straw, 0.2f), 220, 210, 236, 230, 210);
        land.Hill(Mix(Sand, Straw, 0.4f), 430, 450, 430, 410, 440);
        Put(land, mirrored, Growth.Palm, Mix(Olive, Sand, 0.1f), (60, 250, 0.9f), (680, 620, 0.9f));
        Put(land, mirrored, Growth.Tuft, Mix(Olive, Sand, 0.3f), (60, 430, 0.9f), (320, 510, 0.9f));
        return ground;
    }

    static Ground Riverside(Land land, bool mirrored)
    {
        SKPath ground = land.Hill(Mix(Meadow, Sand, 0.2f), 50, 30, 60, 60, 30);
        // Takes the area below the lower ridge away from the area below the upper one, and a band
        // is left: at the first point it reaches from 226 to 500. The ground shows again beneath
        // it, so the way has a far and a near bank.
        SKPath river = Water(land, land.Ridge(226, 250, 230, 210, 230).Minus(land.Ridge(500, 520, 506, 490, 510)), 230, 510);
        Put(land, mirrored, Growth.Reed, Mix(Olive, Meadow, 0.2f), (36, 520, 0.7f), (66, 526, 0.6f), (690, 530, 0.7f));
        Put(land, mirrored, Growth.Palm, Mix(Olive, Meadow, 0.15f), (670, 200, 0.8f), (60, 190, 0.7f));
        Put(land, mirrored, Growth.Tuft, Mix(Olive, Meadow, 0.3f), (320, 580, 1), (640, 610, 1));
        return new Ground(ground, river);
    }

    static Ground Wilderness(Land land, bool mirrored)
    {
        SKPath ground = land.Hill(Mix(Lilac, Rose, 0.5f), 60, 20, 70, 30, 60);
        land.Hill(Mix(Mix(Lilac, Rose, 0.5f), Sand, 0.4f), 210, 240, 200, 230, 210);
        land.Hill(Mix(Mix(Lilac, Rose, 0.5f), Sand, 0.65f), 430, 410, 440, 420, 430);
        Put(land, mirrored, Growth.Acacia, Mix(Olive, Sand, 0.2f), (660, 250, 0.9f), (60, 440, 0.8f));
        // Stones go straight to the land and not through Put, so they lie at the same places
        // whether the way is mirrored or not.
        land.Stones(Mix(Sand, Rose, 0.3f), (80, 240, 1.2f), (640, 470, 1.1f), (320, 520, 1), (650, 620, 1.2f));
        return ground;
    }

    static Ground HighSea(Land land, bool mirrored)
    {
        SKPath ground = land.Hill(Mix(Sand, Linen, 0.3f), 60, 40, 50, 60, 40);
        // A band again, here from about 100 down to 300, with a beach below it for the palms.
        SKPath water = Water(land, land.Ridge(104, 90, 98, 104, 92).Minus(land.Ridge(300, 316, 300, 286, 300)), 90, 320);
        Put(land, mirrored, Growth.Palm, Mix(Olive, Sand, 0.1f), (660, 410, 0.9f), (50, 400, 0.8f));
        Put(land, mirrored, Growth.Tuft, Mix(Olive, Sand, 0.3f), (330, 520, 1), (650, 600, 1));
        return new Ground(ground, water);
    }

    static Ground Heaven(Land land, bool mirrored)
    {
        SKPath ground = land.Hill(Mix(Sky, Milk, 0.4f), 50, 70, 40, 60, 50);
        for (int row = 0; row < 4; row++)
        {
            float y = 130 + row * 140;
            // Every second row moves inwards, so the clouds don't stand in columns. Row 0 has them
            // at (60, 130) and (640, 180), row 1 at (100, 270) and (580, 320).
            Put(land, mirrored, (pen, colour) => pen.Mark(Shape.Fluff(0, 0, 120, 40, 9), colour), Clear(Milk, 0.6f), (60 + row % 2 * 40, y, 1), (640 - row % 2 * 60, y + 50, 1.1f));
        }
        return ground;
    }

    /// <summary>
    /// Paints the water and gives the same path back, ready to be the Water of a Ground. top and
    /// bottom set only the range of the colours and ripples, not the shape, and have to be chosen
    /// to match the area.
    /// </summary>
    static SKPath Water(Land land, SKPath area, float top, float bottom)
    {
        // The pale copy lies 9 higher and is painted first, so only its upper rim is left as foam
        // along the shore.
        land.Pen.Mark(area.Move(0, -9), Clear(Milk, 0.8f));
        land.Pen.Gradient(area, top, bottom, Mix(Sky, Lake, 0.3f), Mix(Sky, Lake, 0.62f));
        // Ripples know nothing of the shore, so they are clipped to the area. They begin 20 below
        // the top to keep off the foam.
        land.Pen.Inside(area, () => land.Ripples(top + 20, bottom, Clear(Milk, 0.42f), 20));
        return area;
    }

    /// <summary>
    /// Mirroring replaces x by the width minus x: on a land 700 wide, 50 becomes 650. y and size
    /// stay, and the thing itself is not turned round. New places are therefore always written for
    /// a way that begins at the left.
    /// </summary>
    static void Put(Land land, bool mirrored, Action<Pen> thing, params (float X, float Y, float Size)[] places) =>
        land.Put(thing, mirrored ? [.. places.Select(p => (land.Width - p.X, p.Y, p.Size))] : places);

    /// <summary>
    /// Binds the colour and leaves the rest to the other Put, so that x is mirrored in one place
    /// and only once.
    /// </summary>
    static void Put(Land land, bool mirrored, Action<Pen, SKColor> thing, SKColor colour, params (float X, float Y, float Size)[] places) =>
        Put(land, mirrored, pen => thing(pen, colour), places);
}
