/*
 * Scatters small details over a cell in tones mixed from the soil's own ground colour. Draw picks
 * one painter by soil, and the painters work in units around the cell's middle, from -40 to 40,
 * with the position already set on the pen. Chance comes seeded from the caller, so the order and
 * number of draws from it decide the picture: one more draw changes what follows in that cell.
 */
namespace Art;

/// <summary>What lies and grows on one cell of ground, around its middle. Nothing reaches over the cell's edge.</summary>
static class SoilMarks
{
    public static void Draw(Pen pen, Soil soil, Random chance)
    {
        SKColor colour = Ground.ColourOf(soil), dark = Mix(colour, Shade(colour), 0.6f), light = Mix(colour, Light(colour), 0.7f);
        switch (soil)
        {
            case Soil.Water: Waves(pen, chance, light); break;
            case Soil.Mud: Puddles(pen, chance, dark, light); break;
            case Soil.Sand: Ripples(pen, chance, dark, light); break;
            case Soil.Earth: Clods(pen, chance, dark, light); break;
            case Soil.Stubble: Stalks(pen, chance, dark, light); break;
            case Soil.Rock: Slabs(pen, chance, dark, light); break;
            case Soil.Grass: Meadow(pen, chance, light); break;
            case Soil.Clouds: Puffs(pen, chance, dark); break;
            case Soil.Planks: Boards(pen, chance, colour); break;
            default: Tiles(pen, chance, colour); break;
        }
    }

    /// <summary>
    /// Both coordinates lie within reach of the middle. Callers choose a smaller reach for a wider
    /// shape, so that it stays in the cell.
    /// </summary>
    static (float X, float Y) Somewhere(Random chance, float reach = 26) => (reach * (chance.NextSingle() * 2 - 1), reach * (chance.NextSingle() * 2 - 1));

    static void Waves(Pen pen, Random chance, SKColor light)
    {
        for (int i = chance.Next(1, 3); i > 0; i--)
        {
            // A wave spans x - 16 to x + 15; with a reach of 22 and half the stroke's width it
            // gets to -39.8 at the furthest, just inside the edge.
            var (x, y) = Somewhere(chance, 22);
            pen.Stroke(Shape.Curve(x - 16, y, x - 6, y - 4, x + 4, y + 1, x + 15, y - 3), Clear(light, 0.8f), 3.6f);
        }
    }

    static void Puddles(Pen pen, Random chance, SKColor dark, SKColor light)
    {
        var (x, y) = Somewhere(chance, 12);
        pen.Mark(Shape.Blob(x - 24, y, x - 8, y - 11, x + 14, y - 9, x + 25, y + 2, x + 6, y + 11, x - 14, y + 10), dark);
        pen.Mark(Shape.Oval(x - 7, y - 3, 8, 2.6f), light);
        // Half the cells get a second, smaller puddle, mirrored sideways and set on the other side
        // of the middle, clear of the first.
        if (chance.Next(2) == 0) pen.Mark(Shape.Oval(-x * 2, y > 0 ? -26 : 26, 7, 4), dark);
    }

    static void Ripples(Pen pen, Random chance, SKColor dark, SKColor light)
    {
        var (x, y) = Somewhere(chance, 16);
        pen.Stroke(Shape.Curve(x - 20, y, x - 7, y - 4, x + 6, y + 1, x + 20, y - 2), Clear(dark, 0.55f), 3.4f);
        if (chance.Next(3) == 0) pen.Stroke(Shape.Curve(-x - 10, y - 13, -x + 2, y - 16, -x + 12, y - 13), Clear(dark, 0.4f), 3.4f);
        if (chance.Next(4) == 0) Pebble(pen, Somewhere(chance), dark, light);
    }

    static void Clods(Pen pen, Random chance, SKColor dark, SKColor light)
    {
        for (int i = 0; i < 3; i++) Pebble(pen, Somewhere(chance, 28), dark, i == 0 ? light : Mix(dark, light, 0.35f));
    }

    static void Pebble(Pen pen, (float X, float Y) at, SKColor dark, SKColor light)
    {
        // One unit wider and taller than the stone and shifted right and down, so a dark rim shows
        // there as its shadow.
        pen.Mark(Shape.Oval(at.X + 1, at.Y + 2, 7, 5), dark);
        pen.Mark(Shape.Oval(at.X, at.Y, 6, 4), light);
    }

    /// <summary>Short straws in rows, as the sickle leaves them.</summary>
    static void Stalks(Pen pen, Random chance, SKColor dark, SKColor light)
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 4; i++)
            {
                float x = i * 20 - 30 + chance.Next(-3, 4), y = row * 26 - 18;
                // Of the twelve straws four are light: the first and last of row 0, the third of
                // row 1 and the second of row 2.
                pen.Stroke(Shape.Curve(x, y, x + chance.Next(-3, 4), y - 11), (row + i) % 3 == 0 ? light : dark, 3.6f);
            }
    }

    static void Slabs(Pen pen, Random chance, SKColor dark, SKColor light)
    {
        var (x, y) = Somewhere(chance, 10);
        // The furthest corner is about 25.3 from the slab's middle; at the largest scale, nearly
        // 1.1, and with a shift of 10 it stays under 38, however the slab is turned.
        pen.At(x, y, 0.6f + 0.5f * chance.NextSingle(), () => pen.Mark(Shape.Round(7, -24, 8, -16, -14, 10, -17, 24, -2, 12, 15), Clear(light, 0.75f)), chance.Next(360));
        if (chance.Next(2) == 0) pen.Stroke(Shape.Svg($"M{x - 28} {y + 22}L{x - 12} {y + 17}L{x - 2} {y + 24}"), Clear(dark, 0.7f), 3.4f);
        if (chance.Next(3) == 0) Pebble(pen, (x + 22, y + 22), dark, light);
    }

    static void Meadow(Pen pen, Random chance, SKColor light)
    {
        var (x, y) = Somewhere(chance, 14);
        if (chance.Next(3) == 0) pen.Mark(Shape.Fluff(x * 0.7f, y * 0.7f, chance.Next(18, 28), chance.Next(11, 22), chance.Next(5, 9)), Clear(light, 0.32f));
        if (chance.Next(5) < 3) pen.At(x, y + 8, 0.42f, () => Growth.Tuft(pen, Mix(Olive, Pal.Meadow, 0.45f)));
        // Six cells in seven end here, so flowers stay rare. Those that follow stand at -x and -y,
        // across the middle from the tuft.
        if (chance.Next(7) > 0) return;
        SKColor blossom = new[] { Milk, Rose, Sun, Lilac }[chance.Next(4)];
        foreach (var (aside, down) in new[] { (0f, 0f), (15f, 8f) }) pen.At(-x + aside, -y + down, 1, () =>
        {
            pen.Draw(Badge.Flower, 0, 0, 7, blossom);
            // A blossom in Sun needs a heart of another colour, or it would not show.
            pen.Mark(Shape.Oval(0, 0, 2.4f, 2.4f), blossom == Sun ? Clay : Sun);
        });
    }

    static void Puffs(Pen pen, Random chance, SKColor dark)
    {
        var (x, y) = Somewhere(chance, 14);
        SKPath puff = Shape.Fluff(x, y, chance.Next(16, 26), chance.Next(9, 15), 7);
        pen.Mark(puff.Move(2, 5), Clear(dark, 0.5f));
        pen.Mark(puff, Milk);
    }

    static void Boards(Pen pen, Random chance, SKColor colour)
    {
        for (int i = 0; i < 3; i++)
        {
            // Tops lie at -40, -13.3 and 13.3. Boards are 24 high, so about 2.7 of the ground
            // shows as a gap below each, and as they fill the cell's width they run on in line
            // into the next cell.
            float top = -40 + i * 80 / 3f;
            SKColor board = Mix(colour, i == 1 ? Sand : Clay, 0.1f + 0.2f * chance.NextSingle());
            pen.Mark(Shape.Box(-40, top, 80, 24, 1), board);
            float joint = chance.Next(-24, 25);
            pen.Stroke(Shape.Curve(joint, top + 2, joint, top + 22), Shade(colour), 3.4f);
            foreach (int side in new[] { -8, 8 }) pen.Mark(Shape.Oval(joint + side, top + 12, 2, 2), Shade(Shade(colour)));
        }
    }

    static void Tiles(Pen pen, Random chance, SKColor colour)
    {
        SKColor joint = Mix(colour, Mushroom, 0.38f), other = Mix(colour, Rose, 0.24f);
        // Fills the cell with the joint's colour. The tiles leave 1 unit free on their outer sides
        // and 2 between them, so joints are 2 wide across cell borders too.
        pen.Mark(Shape.Box(-40, -40, 80, 80, 0), joint);
        for (int i = 0; i < 4; i++)
        {
            float x = i % 2 * 40 - 39, y = i / 2 * 40 - 39;
            // Tiles 0 and 3 lie on a diagonal, which makes a chequered pattern that carries on
            // from cell to cell.
            pen.Mark(Shape.Box(x, y, 38, 38, 4), i is 0 or 3 ? colour : other);
            if (chance.Next(5) == 0) pen.Stroke(Shape.Curve(x + 8, y + 26, x + 17, y + 17, x + 30, y + 13), Clear(joint, 0.6f), 3.4f);
        }
    }
}
