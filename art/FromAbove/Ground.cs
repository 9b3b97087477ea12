/*
 * Turns a grid of soils into layered patches with scattered marks. Paint looks up the soils of the
 * stretch and a margin, lays water first if there is some, then goes through the others in enum
 * order, so that later ones cover earlier ones. Outline walks the cells' borders to make the path
 * of a patch. Bends and marks depend on a cell's absolute place, not on the stretch; otherwise
 * neighbouring stretches would not meet.
 */
namespace Art;

/// <summary>
/// Paints a stretch of land seen from above. Each soil is one smooth patch around all its cells, whose edge bends a
/// little, always in the same way at the same place: so stretches fit each other.
/// </summary>
sealed class Ground(Land land, int left, int bottom, int columns, int rows, Func<int, int, Soil> soilAt)
{
    const float Cell = Above.Cell;

    /// <summary>Cells beyond the edge that still bend the patches within.</summary>
    const int Around = 2;

    readonly Pen pen = land.Pen;

    public static SKColor ColourOf(Soil soil) => soil switch
    {
        Soil.Water => Mix(Lake, Pal.Sky, 0.45f),
        Soil.Mud => Mix(Chestnut, Mushroom, 0.5f),
        Soil.Sand => Mix(Sand, Linen, 0.45f),
        Soil.Earth => Mix(Clay, Rose, 0.3f),
        Soil.Stubble => Mix(Straw, Linen, 0.3f),
        Soil.Rock => Mix(Mushroom, Linen, 0.42f),
        Soil.Grass => Mix(Meadow, Mint, 0.3f),
        Soil.Clouds => Mix(Milk, Pal.Sky, 0.14f),
        Soil.Planks => Mix(Straw, Clay, 0.35f),
        _ => Mix(Milk, Lilac, 0.12f),
    };

    public void Paint()
    {
        var cells = (from y in Enumerable.Range(bottom - Around, rows + 2 * Around) from x in Enumerable.Range(left - Around, columns + 2 * Around) select (x, y)).ToArray();
        var soils = cells.ToDictionary(cell => cell, cell => soilAt(cell.x, cell.y));
        if (soils.ContainsValue(Soil.Water)) PaintWater(soils);
        foreach (Soil soil in soils.Values.Distinct().Where(soil => soil != Soil.Water).Order())
        {
            // A cell of a higher soil that touches this one joins the patch, so this soil runs on
            // beneath the other's bent edge and no gap opens: sand reaches one cell under the
            // grass beside it. A neighbour outside the dictionary reads as Water, the enum's zero,
            // which is not painted here.
            PaintPatch(soil, Outline(cells.Where(cell => soils[cell] == soil || (soils[cell] > soil && Beside(cell).Any(next => soils.GetValueOrDefault(next) == soil))), soil));
            foreach (var (x, y) in cells.Where(cell => soils[cell] == soil)) At(x, y, chance => SoilMarks.Draw(pen, soil, chance));
        }
        land.Grain();
    }

    void PaintWater(Dictionary<(int X, int Y), Soil> soils)
    {
        SKColor water = ColourOf(Soil.Water);
        pen.Mark(Shape.Box(-2, -2, land.Width + 4, land.Height + 4, 0), water);
        // Planks beside water are left out of the shore, so they get no bank. A neighbour outside
        // the dictionary counts as Planks, so the end of the margin makes no pier.
        bool IsPier((int, int) cell) => soils[cell] == Soil.Planks && Beside(cell).Any(next => soils.GetValueOrDefault(next, Soil.Planks) == Soil.Water);
        SKPath shore = Outline(soils.Keys.Where(cell => soils[cell] != Soil.Water && !IsPier(cell)), Soil.Grass);
        pen.Stroke(shore.Move(0, 8), Mix(water, Milk, 0.22f), 44);
        foreach (var (x, y) in soils.Keys.Where(cell => soils[cell] == Soil.Water)) At(x, y, chance => SoilMarks.Draw(pen, Soil.Water, chance));
        pen.Stroke(shore.Move(0, 10), Mix(water, Milk, 0.75f), 13);
        // Covers the inner part of the foam. The patches come later without this shift of 10, so a
        // strip of bank stays in sight below them.
        pen.Mark(shore.Move(0, 10), Mix(Clay, Chestnut, 0.45f));
    }

    void PaintPatch(Soil soil, SKPath patch)
    {
        SKColor colour = ColourOf(soil);
        if (soil is Soil.Grass or Soil.Clouds or Soil.Planks or Soil.Marble) pen.Mark(patch.Move(0, 5), Mix(colour, Shade(colour), 1.2f));
        pen.Inlay(patch, colour, patch, 4);
    }

    void At(int x, int y, Action<Random> draw)
    {
        if (x < left - 1 || x > left + columns || y < bottom - 1 || y > bottom + rows) return;
        // Rows count upwards, the picture downwards: with rows 2 and bottom 0, cell (0, 0) has its
        // middle at (40, 120). Seeding by cell gives it the same marks in whichever stretch it is
        // painted.
        pen.At((x - left + 0.5f) * Cell, (bottom + rows - y - 0.5f) * Cell, 1, () => draw(new Random(HashCode(x, y))));
    }

    static int HashCode(int x, int y) => unchecked((x * 73856093) ^ (y * 19349663));

    static IEnumerable<(int, int)> Beside((int X, int Y) cell) => [(cell.X - 1, cell.Y), (cell.X + 1, cell.Y), (cell.X, cell.Y - 1), (cell.X, cell.Y + 1)];

    /// <summary>One line around all these cells, with the holes in them. What was built has corners, all else is round.</summary>
    SKPath Outline(IEnumerable<(int X, int Y)> of, Soil soil)
    {
        var cells = of.ToHashSet();
        var sides = new Dictionary<(int X, int Y), List<(int X, int Y)>>();          // from corner to corner, the cells on the right
        void Add(int x, int y, int toX, int toY)
        {
            if (!sides.TryGetValue((x, y), out var ends)) sides[(x, y)] = ends = [];
            ends.Add((toX - x, toY - y));
        }
        foreach (var (x, y) in cells)
        {
            // Sides run clockwise around a cell, and only where no cell of the set adjoins; the
            // edge of a hole thus runs the other way round.
            if (!cells.Contains((x, y + 1))) Add(x, y + 1, x + 1, y + 1);
            if (!cells.Contains((x + 1, y))) Add(x + 1, y + 1, x + 1, y);
            if (!cells.Contains((x, y - 1))) Add(x + 1, y, x, y);
            if (!cells.Contains((x - 1, y))) Add(x, y, x, y + 1);
        }
        bool built = soil is Soil.Planks or Soil.Marble;
        return Shape.Build(path =>
        {
            while (sides.Count > 0)
            {
                var points = new List<float>();
                var (at, way) = (sides.First().Key, sides.First().Value[0]);
                // Walked sides are removed, and as many lead into a corner as out of it, so the
                // walk ends where it began.
                while (sides.TryGetValue(at, out var ends))
                {
                    (int X, int Y) right = (way.Y, -way.X), next = ends.Contains(right) ? right : ends[0];
                    // A right turn goes first because two cells that meet at a corner give it two
                    // ways out. Coming along the top of cell (0, 0), way (1, 0), the walk turns
                    // down that cell's own side, (0, -1), not up the side of cell (1, 1).
                    ends.Remove(next);
                    if (ends.Count == 0) sides.Remove(at);
                    if (built && next != way) points.AddRange(Spot(at.X, at.Y));
                    if (!built) points.AddRange([.. Bent(at, next, 0.27f), .. Bent(at, next, 0.73f)]);
                    at = (at.X + next.X, at.Y + next.Y);
                    way = next;
                }
                path.AddPath(built ? Shape.Round(6, [.. points]) : Shape.Blob([.. points]), SKPathAddMode.Append);
            }
        });
    }

    float[] Bent((int X, int Y) from, (int X, int Y) way, float along)
    {
        // At most 0.07 of a cell, or 5.6 units, across the side. A neighbouring patch walks the
        // same side from its other end and so bends differently, which the overlap in Paint has to
        // hide.
        float bend = 0.07f * MathF.Sin(from.X * 2.1f + from.Y * 3.7f + along * 5 + Math.Abs(way.X) * 1.3f);
        return Spot(from.X + way.X * along + way.Y * bend, from.Y + way.Y * along + way.X * bend);
    }

    float[] Spot(float x, float y) => [(x - left) * Cell, (bottom + rows - y) * Cell];
}
