/*
 * Paints the insides of buildings: walls, floors and ceiling beams. A wall fills the whole picture
 * and must come first; floors and beams then cover part of it. All of it is drawn through Pen,
 * which opens a layer on first use when the land has a light. Nothing here sets isOpen or isDeep,
 * so unless something else has, or the land repeats, that layer gets the indoor light.
 */
namespace Art;

public sealed partial class Land
{
    /// <summary>A plain wall with broad pale stripes.</summary>
    public void Wall(SKColor colour)
    {
        Pen.Gradient(Whole, 0, Height * 0.8f, colour, Mix(colour, Linen, 0.45f));
        // Stripes 74 wide every 160. The first starts at -30, so the left border cuts it.
        for (float x = -30; x < Width; x += 160) Pen.Mark(Shape.Box(x, 0, 74, Height, 0), Clear(Milk, 0.13f));
    }

    /// <summary>A wall of large blocks; only some of them are drawn, so that it stays calm.</summary>
    public void StoneWall(SKColor colour, int pattern = 3)
    {
        // The generator below starts from the pattern, so the same number gives the same wall in a
        // picture of the same size.
        Pen.Gradient(Whole, 0, Height * 0.8f, Mix(colour, Shade(colour), 0.35f), colour);
        var chance = new Random(pattern);
        const float High = 62;
        for (int row = 0; row * High < Height; row++)
            for (float x = row % 2 * -64; x < Width; x += 128)
                if (chance.Next(3) == 0)
                {
                    // Cells are 128 by 62, and odd rows start half a cell further left. The block
                    // is smaller than its cell, which leaves joints of 10 across and 8 down.
                    SKPath block = Shape.Box(x + 4, row * High + 4, 118, High - 8, 14);
                    Pen.Mark(block, Clear(Shade(colour), 0.34f));
                    Pen.Mark(block.Move(-4, -4), Mix(colour, Light(colour), 0.3f), block);
                }
    }

    /// <summary>Boards that run toward the back, below a skirting.</summary>
    public void Floor(float top, SKColor wood)
    {
        SKPath floor = Shape.Box(-10, top, Width + 20, Height - top + 10, 0);
        Pen.Gradient(floor, top, Height, Mix(wood, Sand, 0.5f), Mix(wood, Shade(wood), 0.2f));
        // Lines are 91 apart at the back and 162 at the front, spreading from the middle; the
        // outermost goes from 546 to 972 off centre.
        for (int i = -6; i <= 6; i++) Pen.Stroke(Shape.Curve(Width / 2 + i * 91, top, Width / 2 + i * 162, Height + 6), Clear(Mix(wood, Brick, 0.5f), 0.3f), 5, floor);
        // Reaches from 9 above the floor's edge to 5 below, and comes last to cover the seam and
        // the ends of the boards.
        Pen.Mark(Shape.Box(-10, top - 9, Width + 20, 14, 0), Mix(wood, Shade(wood), 0.5f));
    }

    /// <summary>A floor of polished slabs in two colours.</summary>
    public void Slabs(float top, SKColor stone)
    {
        SKPath floor = Shape.Box(-10, top, Width + 20, Height - top + 10, 0);
        Pen.Gradient(floor, top, Height, Light(stone), stone);
        // Depths as shares of the floor, each row deeper than the one behind it. The last ends at
        // 1.2, below the picture, and is cut off by the floor.
        float[] rows = [0, 0.16f, 0.4f, 0.74f, 1.2f];
        for (int row = 0; row < rows.Length - 1; row++)
            for (int i = -7; i < 7; i++)
            {
                // Comparing with 0 also works left of the middle, where an odd sum gives -1 and
                // not 1.
                if ((i + row) % 2 == 0) continue;
                float high = top + rows[row] * (Height - top), low = top + rows[row + 1] * (Height - top);
                // A column is 100 wide at the back edge and 190 at depth 1.
                float X(float column, float depth) => Width / 2 + column * (100 + 90 * depth);
                Pen.Mark(Shape.Round(2, X(i, rows[row]), high, X(i + 1, rows[row]), high, X(i + 1, rows[row + 1]), low, X(i, rows[row + 1]), low), Clear(Shade(stone), 0.22f), floor);
            }
        Pen.Mark(Shape.Box(-10, top - 8, Width + 20, 12, 0), Mix(stone, Shade(stone), 0.6f));
    }

    /// <summary>Beaten earth with a soft edge, for stables, caves and simple houses.</summary>
    public void Earth(float top, SKColor colour) =>
        Pen.Gradient(Ridge(top, top - 8, top + 4, top - 6, top), top - 8, Height, Light(colour), colour, Mix(colour, Shade(colour), 0.5f));

    /// <summary>Beams along the ceiling.</summary>
    public void Beams(SKColor wood, float height = 46)
    {
        Pen.Mark(Shape.Box(-10, -10, Width + 20, height + 10, 0), wood);
        Pen.Mark(Shape.Box(-10, height - 9, Width + 20, 12, 0), Mix(wood, Shade(wood), 0.7f));
        for (float x = 60; x < Width; x += 290)
        {
            Pen.Mark(Shape.Box(x, -10, 52, height + 34, 8), Mix(wood, Shade(wood), 0.5f));
            // Narrower by 12 and shorter by 6 than the beam beneath, so a dark side and underside
            // remain.
            Pen.Mark(Shape.Box(x, -10, 40, height + 28, 8), Light(wood));
        }
    }
}
