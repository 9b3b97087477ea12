/*
 * Paints the backgrounds of the map. The place methods all fit the delegate Place, so that the
 * table of stories can name them, and DrawRow calls the chosen one with the middle and the height
 * of a story's feet. Each calls Patch first for the ground, then adds plants, buildings or
 * weather, with Pen.Inside where these must not reach over the outline. A place with water returns
 * the water's outline, from which DrawRow cuts the way and over which it lays stepping stones;
 * null leaves the way whole. Positions count from x and foot, in the coordinates of the row.
 */
namespace Art;

public static partial class ThemeMap
{
    /// <summary>Paints the piece of land on which a story stands.</summary>
    /// <param name="x">The middle of its feet.</param>
    /// <param name="foot">Their height, with y downwards.</param>
    /// <returns>Where the way leads over water.</returns>
    delegate SKPath? Place(Land land, float x, float foot);

    /// <summary>Half the size of a piece of land; neighbours touch.</summary>
    const float Wide = 160, High = 150;

    /// <summary>
    /// Leaf colours shared by several places: near in the garden, at the river and on the field,
    /// dry in the desert and at the temple. A change shows in all of them.
    /// </summary>
    static readonly SKColor near = Mix(Olive, Meadow, 0.25f), dry = Mix(Olive, Sand, 0.2f);

    static SKPath? InGarden(Land land, float x, float foot)
    {
        // The first colour is the rim's. Those after it run from the top to the foot, and a place
        // may give two or more.
        Patch(land, x, foot, Mix(Meadow, Mint, 0.3f), Mix(Meadow, Mint, 0.5f), Mix(Meadow, Mint, 0.1f));
        // About 140 to each side and over 100 above the feet, so the trees rise at the back and
        // leave the middle to the story.
        land.Put(Growth.Tree, near, (x - 138, foot - 110, 0.8f), (x + 140, foot - 128, 0.72f));
        Flowers(land, x, foot, Coral, Milk);
        return null;
    }

    static SKPath? OnPasture(Land land, float x, float foot)
    {
        Patch(land, x, foot, Mint, Mix(Mint, Milk, 0.2f), Mix(Meadow, Mint, 0.55f));
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.15f), (x + 136, foot - 136, 0.72f));
        land.Put(Growth.Bush, Mix(Olive, Mint, 0.1f), (x - 138, foot - 96, 0.5f));
        Flowers(land, x, foot, Milk, Sun);
        return null;
    }

    static SKPath? AtNight(Land land, float x, float foot)
    {
        SKPath sky = Patch(land, x, foot, Mix(Denim, Lilac, 0.5f), Mix(Night, Cocoa, 0.12f), Night, Mix(Denim, Plum, 0.45f));
        // The ground below is drawn wider than the patch, so without this clip it would lie over
        // the neighbours' land.
        land.Pen.Inside(sky, () =>
        {
            // Here dy counts upwards from the feet: the highest star, at 238, stays just below the
            // patch's top edge at about 246. The f suffixes in the first entry make the tuples
            // float; the whole numbers in the others follow it.
            foreach (var (dx, dy, size) in new[] { (-132f, 170f, 8f), (-84, 226, 6), (-30, 238, 9), (38, 230, 5), (120, 214, 8), (148, 150, 6), (-150, 110, 5) })
                land.Pen.Mark(Shape.Star(x + dx, foot - dy, size, 0.34f, 4, 0.06f), Clear(Milk, 0.9f));
            land.Pen.Mark(Shape.Oval(x, foot + 34, 210, 62), Mix(Cypress, Night, 0.42f));
        });
        return null;
    }

    static SKPath? InMorning(Land land, float x, float foot)
    {
        SKPath sky = Patch(land, x, foot, Mix(Sun, Milk, 0.4f), Mix(Rose, Milk, 0.2f), Mix(Apricot, Milk, 0.55f), Mix(Sun, Milk, 0.5f));
        land.Pen.Inside(sky, () =>
        {
            land.Rays(x, foot - 40, 230, 190, 350, 7);
            // After the rays, so that the meadow covers their lower ends.
            land.Pen.Mark(Shape.Oval(x, foot + 36, 220, 66), Mix(Meadow, Mint, 0.2f));
        });
        Flowers(land, x, foot, Rose, Lilac);
        return null;
    }

    static SKPath? InHeaven(Land land, float x, float foot)
    {
        SKPath sky = Patch(land, x, foot, Milk, Mix(Sky, Lake, 0.12f), Sky, Mix(Rose, Milk, 0.4f));
        land.Pen.Inside(sky, () => land.Rays(x, foot - 200, 320, 20, 160, 8));
        // Here dy is added, so a negative one lies above the feet, unlike the stars of AtNight.
        // The clouds are put outside the clip and may hang over the rim; each is drawn around 0,
        // 0, and its entry gives place and size.
        foreach (var (dx, dy, size) in new[] { (-128f, -24f, 0.9f), (120, -14, 1), (-20, 8, 1.1f), (-140, -176, 0.5f), (136, -190, 0.55f) })
            land.Put(pen => pen.Mark(Shape.Fluff(0, 0, 92, 30, 9), Clear(Milk, 0.92f)), (x + dx, foot + dy, size));
        return null;
    }

    /// <summary>
    /// Returns the water and not the patch, so the way is broken only where the river lies.
    /// IsAfloat doesn't count this place: its stories stand on the ground.
    /// </summary>
    static SKPath? AtRiver(Land land, float x, float foot)
    {
        Patch(land, x, foot, Mix(Meadow, Sand, 0.3f), Mix(Meadow, Mint, 0.3f), Mix(Meadow, Sand, 0.3f));
        SKPath water = Water(land, x, foot, 118);
        land.Put(Growth.Palm, near, (x - 144, foot - 104, 0.78f));
        land.Put(Growth.Reed, near, (x + 150, foot - 62, 0.72f), (x + 128, foot - 74, 0.6f));
        return water;
    }

    static SKPath? OnLake(Land land, float x, float foot)
    {
        Patch(land, x, foot, Linen, Mix(Sky, Milk, 0.5f), Mix(Sky, Milk, 0.3f));
        // House and cypresses come before the water, which then laps over their feet: the shore is
        // set at foot - 152, four above the foot of the house at foot - 148.
        land.Put(pen => Buildings.House(pen, Milk, Coral), (x - 118, foot - 148, 0.5f));
        land.Put(Growth.Cypress, Cypress, (x - 74, foot - 146, 0.45f), (x + 136, foot - 142, 0.5f));
        return Water(land, x, foot, 152);
    }

    /// <summary>
    /// The whole patch is the sea, so its own outline is returned. IsAfloat knows this place,
    /// OnLake and InStorm by comparing the delegate with the method, so a lambda around one of them
    /// in the table would no longer count as afloat.
    /// </summary>
    static SKPath? AtSea(Land land, float x, float foot)
    {
        SKPath sea = Patch(land, x, foot, Mix(Sand, Linen, 0.5f), Mix(Sky, Milk, 0.35f), Mix(Sky, Lake, 0.25f), Mix(Sky, Lake, 0.6f));
        Foam(land, sea, x, foot, Clear(Milk, 0.5f));
        return sea;
    }

    static SKPath? InStorm(Land land, float x, float foot)
    {
        SKPath sea = Patch(land, x, foot, Mix(Sand, Linen, 0.3f), Mix(Heather, Sky, 0.35f), Mix(Denim, Heather, 0.4f), Mix(Lake, Night, 0.35f));
        land.Pen.Inside(sea, () =>
        {
            // The clouds are centred close to the patch's top, about 246 above the feet, so the
            // clip cuts off what rises over it.
            foreach (var (dx, dy, size) in new[] { (-96f, -232f, 1.2f), (20, -252, 1.3f), (130, -238, 1.1f) })
                land.Pen.At(x + dx, foot + dy, size, () => land.Pen.Mark(Shape.Fluff(0, 0, 84, 30, 8), Clear(Mix(Night, Heather, 0.5f), 0.8f)));
            // Sixteen drops, 23 apart, each slanting 9 to the left and 24 down. The remainder by
            // 90 scatters their heights without chance: for i = 0, 1, 2, 3 they start 0, 37, 74
            // and 21 below foot - 196, the same at each drawing.
            for (int i = 0; i < 16; i++) land.Pen.Stroke(Shape.Svg($"M{x - 160 + i * 23} {foot - 196 + i * 37 % 90}l-9 24"), Clear(Milk, 0.4f), 3);
        });
        Foam(land, sea, x, foot, Clear(Milk, 0.4f));
        return sea;
    }

    static SKPath? OnRoad(Land land, float x, float foot)
    {
        Patch(land, x, foot, Mix(Sand, Linen, 0.4f), Mix(Sand, Mint, 0.35f), Mix(Sand, Straw, 0.15f));
        land.Put(Growth.Cypress, Cypress, (x - 140, foot - 118, 0.64f), (x + 144, foot - 128, 0.6f));
        land.Stones(Mix(Sand, Clay, 0.3f), (x - 120, foot - 20, 1), (x + 134, foot - 34, 1.1f), (x + 96, foot + 6, 0.9f));
        return null;
    }

    static SKPath? InTown(Land land, float x, float foot)
    {
        Patch(land, x, foot, Linen, Mix(Sky, Milk, 0.45f), Mix(Sand, Linen, 0.45f), Mix(Sand, Linen, 0.2f));
        land.Put(pen => Buildings.TallHouse(pen, Mix(Linen, Sand, 0.2f), Coral), (x - 118, foot - 62, 0.84f));
        // The middle house is smaller and stands higher than the one beside it, which makes it
        // look further away.
        land.Put(pen => Buildings.House(pen, Mix(Linen, Rose, 0.2f), Brick), (x + 122, foot - 66, 0.9f), (x, foot - 78, 0.8f));
        return null;
    }

    static SKPath? OnField(Land land, float x, float foot)
    {
        SKPath field = Patch(land, x, foot, Mix(Clay, Sand, 0.5f), Mix(Clay, Sand, 0.45f), Mix(Clay, Chestnut, 0.2f));
        land.Pen.Inside(field, () =>
        {
            // Eight furrows, 34 apart. They begin and end beyond the patch's sides, and the last
            // starts at foot + 58, so the clip ends them at the outline and no bare edge is left.
            for (int i = 0; i < 8; i++)
                land.Pen.Stroke(Shape.Curve(x - 220, foot - 180 + i * 34, x - 60, foot - 196 + i * 34,
                    x + 90, foot - 184 + i * 34, x + 230, foot - 204 + i * 34), Clear(Chestnut, 0.28f), 9);
        });
        land.Put(Growth.Tree, near, (x + 134, foot - 142, 0.7f));
        return null;
    }

    static SKPath? InWheat(Land land, float x, float foot)
    {
        Patch(land, x, foot, Mix(Sun, Linen, 0.4f), Mix(Sun, Linen, 0.5f), Mix(Sun, Straw, 0.4f));
        // From the back row to the front, so that nearer ears cover those behind. The remainder
        // shifts the rows against each other: 142 and 50 leave 2 and move by 16, 96 leaves 0 and
        // stays, so the seven sheaves of one row don't stand straight behind those of the next.
        foreach (float row in new[] { 142f, 96, 50 })
            for (int i = -3; i <= 3; i++) land.Put(Growth.Wheat, Mix(Sun, Straw, 0.8f), (x + i * 46 + row % 4 * 8, foot - row, 0.72f));
        return null;
    }

    static SKPath? InVineyard(Land land, float x, float foot)
    {
        Patch(land, x, foot, Mix(Clay, Linen, 0.5f), Mix(Meadow, Sand, 0.4f), Mix(Clay, Linen, 0.42f));
        land.Put(Growth.Vine, Mix(Olive, Sand, 0.1f), (x - 128, foot - 96, 0.8f), (x + 10, foot - 112, 0.8f), (x + 138, foot - 98, 0.8f));
        return null;
    }

    static SKPath? AmongRocks(Land land, float x, float foot)
    {
        // Ground, both peaks and the floor are mixed from this one colour, so changing it
        // recolours the whole scene alike.
        SKColor rock = Mix(Mix(Lilac, Rose, 0.5f), Sand, 0.45f);
        SKPath ground = Patch(land, x, foot, Mix(rock, Milk, 0.3f), Mix(Sky, Milk, 0.4f), Mix(rock, Linen, 0.4f), rock);
        land.Pen.Inside(ground, () =>
        {
            land.Pen.Mark(Shape.Round(20, x - 220, foot - 20, x - 110, foot - 196, x - 10, foot - 20), Mix(rock, Lilac, 0.35f));
            land.Pen.Mark(Shape.Round(20, x + 10, foot - 20, x + 118, foot - 222, x + 236, foot - 20), Mix(rock, Lilac, 0.22f));
            // Last within the clip, to hide the straight lower edges of the two peaks at foot -
            // 20.
            land.Pen.Mark(Shape.Oval(x, foot + 30, 230, 76), Mix(rock, Sand, 0.5f));
        });
        land.Stones(Mix(Sand, Rose, 0.3f), (x - 132, foot - 12, 1.2f), (x + 136, foot - 6, 1));
        return null;
    }

    static SKPath? OnHill(Land land, float x, float foot)
    {
        SKPath sky = Patch(land, x, foot, Mix(Sky, Milk, 0.7f), Sky, Mix(Sky, Milk, 0.6f));
        land.Pen.Inside(sky, () =>
        {
            land.Pen.Mark(Shape.Fluff(x - 112, foot - 206, 46, 16, 7), Clear(Milk, 0.85f));
            land.Pen.Mark(Shape.Fluff(x + 120, foot - 180, 40, 14, 7), Clear(Milk, 0.85f));
            // The colours run from the hill's own crest to its base and not over the height of the
            // patch. The base reaches 260 to each side, far beyond the patch, so that only the
            // slope is seen.
            land.Pen.Gradient(Shape.Blob(x - 260, foot + 90, x - 150, foot - 46, x, foot - 104, x + 150, foot - 46, x + 260, foot + 90),
                foot - 104, foot + 90, Mix(Meadow, Mint, 0.6f), Mix(Meadow, Olive, 0.1f));
        });
        Flowers(land, x, foot, Lilac, Milk);
        return null;
    }

    static SKPath? InPalace(Land land, float x, float foot)
    {
        SKPath hall = Patch(land, x, foot, Mix(Sun, Linen, 0.5f), Mix(Rose, Linen, 0.45f), Mix(Lilac, Linen, 0.5f));
        land.Pen.Inside(hall, () =>
        {
            land.Pen.Mark(Shape.Oval(x, foot + 40, 240, 74), Mix(Plum, Rose, 0.42f));
            // Twelve lower than the oval before it, of which a band stays visible along the top as
            // the edge of the floor.
            land.Pen.Mark(Shape.Oval(x, foot + 52, 240, 70), Mix(Pomegranate, Rose, 0.4f));
            land.Put(Furniture.Curtain, Mix(Pomegranate, Rose, 0.3f), (x - 136, foot - 216, 0.5f), (x + 136, foot - 216, -0.5f));
        });
        return null;
    }

    static SKPath? InDesert(Land land, float x, float foot)
    {
        SKPath sand = Patch(land, x, foot, Mix(Sand, Linen, 0.5f), Mix(Apricot, Linen, 0.55f), Mix(Sand, Linen, 0.2f), Mix(Sand, Straw, 0.35f));
        land.Pen.Inside(sand, () =>
        {
            land.Pen.Mark(Shape.Blob(x - 250, foot - 50, x - 120, foot - 118, x + 20, foot - 60, x + 60, foot + 60, x - 200, foot + 60), Mix(Sand, Straw, 0.3f));
            // The nearer dune, painted over the right end of the first. Both reach past the patch
            // and rely on the clip.
            land.Pen.Mark(Shape.Blob(x - 60, foot - 40, x + 110, foot - 100, x + 260, foot - 50, x + 240, foot + 70, x - 60, foot + 50), Mix(Sand, Linen, 0.15f));
        });
        land.Put(Growth.Palm, dry, (x - 142, foot - 96, 0.78f), (x + 146, foot - 116, -0.7f));
        return null;
    }

    static SKPath? InTemple(Land land, float x, float foot)
    {
        Patch(land, x, foot, Milk, Mix(Sky, Milk, 0.4f), Mix(Linen, Lilac, 0.18f), Mix(Linen, Sand, 0.4f));
        land.Put(Buildings.GreekTemple, Mix(Linen, Lilac, 0.12f), (x - 40, foot - 70, 0.84f));
        land.Put(Growth.OliveTree, dry, (x + 142, foot - 76, 0.7f));
        return null;
    }

    /// <summary>An uneven round piece of land with a soft rim, in colours from its top to its foot.</summary>
    static SKPath Patch(Land land, float x, float foot, SKColor rim, params SKColor[] colours)
    {
        // The feet stand in the lower part: the land reaches from about foot - 246 to foot + 54.
        float middle = foot - 96;
        // The same outline, grown by so much on each side. It depends on nothing else but x, so
        // rims and patch fit into each other.
        SKPath Around(float more)
        {
            var points = new float[24];
            for (int i = 0; i < 12; i++)
            {
                // Twelve points, 30 degrees apart. The factor runs from 0.95 to 1.05, so half the
                // width lies between 152 and 168; x in the sine gives places side by side
                // different outlines.
                float angle = i * MathF.Tau / 12, uneven = 1 + 0.05f * MathF.Sin(i * 2.3f + x);
                // A power below 1 pushes the points outwards and makes the round squarer: at 60
                // degrees 0.5 becomes 0.57. Size and sign are taken apart because Pow gives NaN
                // for a negative number with a broken exponent.
                points[2 * i] = x + (Wide * uneven + more) * MathF.Sign(MathF.Cos(angle)) * MathF.Pow(MathF.Abs(MathF.Cos(angle)), 0.8f);
                points[2 * i + 1] = middle + (High * uneven + more) * MathF.Sign(MathF.Sin(angle)) * MathF.Pow(MathF.Abs(MathF.Sin(angle)), 0.8f);
            }
            return Shape.Blob(points);
        }
        // The wider rim first; both are translucent, so the inner ring, covered twice, is denser
        // and the edge fades outwards.
        foreach (float more in new[] { 14f, 7 }) land.Pen.Mark(Around(more), Clear(rim, 0.55f));
        SKPath patch = Around(0);
        land.Pen.Gradient(patch, middle - High, middle + High, colours);
        return patch;
    }

    /// <summary>Over the lower part of a piece of land, with a shore.</summary>
    static SKPath Water(Land land, float x, float foot, float high)
    {
        // Wider than the patch and 30 deeper. The way runs 48 below the feet (OverCloud and 12
        // more), so the lower edge, at foot + 62 to foot + 84, must stay below it for the stepping
        // stones to lie in water.
        SKPath water = Shape.Blob(
            x - 190, foot - high * 0.5f, x - 110, foot - high, x + 20, foot - high * 0.92f, x + 130, foot - high,
            x + 188, foot - high * 0.4f, x + 160, foot + 62, x, foot + 84, x - 160, foot + 62);
        // The same shape, 8 higher and painted first, so only a pale strip along the upper shore
        // is left once the water covers it.
        land.Pen.Mark(water.Move(0, -8), Clear(Milk, 0.75f));
        land.Pen.Gradient(water, foot - high, foot + 84, Mix(Sky, Lake, 0.22f), Mix(Sky, Lake, 0.58f));
        Foam(land, water, x, foot, Clear(Milk, 0.45f));
        return water;
    }

    static void Foam(Land land, SKPath water, float x, float foot, SKColor colour) => land.Pen.Inside(water, () =>
    {
        // Each band is centred on x + dx. The highest lies 100 above the feet, so where the whole
        // patch is sea its upper part stays bare, like a sky.
        foreach (var (dx, dy, wide) in new[] { (-130f, -84f, 44f), (96, -100, 56), (-60, -40, 40), (130, -28, 48), (-146, 14, 52), (20, 30, 60), (110, 46, 40), (-40, 64, 44) })
            land.Pen.Mark(Shape.Box(x + dx - wide / 2, foot + dy, wide, 5, 3), colour);
    });

    static void Flowers(Land land, float x, float foot, SKColor one, SKColor other)
    {
        // Each colour grows once on the left and once on the right, at least 126 from the middle,
        // clear of the story's feet.
        land.Put(Growth.Flower, one, (x - 146, foot - 24, 0.7f), (x + 132, foot + 8, 0.7f));
        land.Put(Growth.Flower, other, (x + 148, foot - 48, 0.6f), (x - 126, foot + 14, 0.7f));
    }
}
