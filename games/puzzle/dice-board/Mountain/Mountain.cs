/*
 * Paints a board as one still picture and hands it out as a scene object; the meadow is a picture
 * of its own. Of opens the canvas and lays the sky, then Paint works from back to front: clouds,
 * peak, ledges, path, slides and ladders, trees and goats, and the stones with the flag last.
 * Later shapes cover the ends of earlier ones, so the order can't be changed freely. Positions
 * come from the Board, whose y grows upward, and On turns them into picture space, where y grows
 * downward.
 */
using SkiaSharp;

namespace Kelmo.Games.EliasEliseu2;

/// <summary>The mountain with its path, its caves and stairs, as a board has them, on a bright blue day.</summary>
static class Mountain
{
    /// <summary>So much more sky is there for who looks at the summit from close by.</summary>
    const float Above = 180;

    const float Width = 1280, Height = 720, Middle = 640, Horizon = 360;

    const float PathWide = 64, LinkWide = 46, GoatRoom = 96;

    static readonly SKColor[] rocks = [Mix(Lilac, Rose, 0.35f), Mix(Apricot, Rose, 0.35f), Mix(Rose, Coral, 0.35f)];

    static readonly SKColor path = Mix(Linen, Sand, 0.35f), cave = Mix(Night, Plum, 0.35f), polished = Mix(Coral, Pomegranate, 0.25f);

    /// <summary>The meadow before it, on which the dice fall; its upper edge lies at 0.</summary>
    public static readonly Picture InFront = Pen.Draw(pen =>
    {
        SKColor grass = Mix(Meadow, Sun, 0.25f);
        // Wider than the 1280 of the screen and 400 deep, so neither the side edges nor the lower
        // one show when GameScene lifts the meadow to -72, from where it is 288 to the screen's
        // foot.
        pen.Gradient(Shape.Round(30, -700, 8, -460, -12, -170, 4, 160, -10, 450, 6, 700, -8, 700, 400, -700, 400), -10, 260, Mix(grass, Milk, 0.2f), Mix(grass, Olive, 0.45f));
        foreach (var (x, y, size) in new[] { (-430f, 32f, 0.8f), (370f, 24f, 0.9f), (556f, 58f, 1f), (-310f, 60f, 0.7f) }) pen.At(x, y, size, () => Growth.Tuft(pen, Mix(Olive, Cypress, 0.3f)));
        foreach (var (x, y, colour) in new[] { (-560f, 66f, Coral), (-500, 40, Milk), (-250, 44, Sun), (270, 50, Milk), (470, 74, Coral), (590, 40, Sun) })
            pen.At(x, y, 0.9f, () => Growth.Flower(pen, colour));
    });

    /// <param name="level">Each mountain has its own colour.</param>
    public static SceneObject Of(Board board, int level) => new Prop(Land.Sized(Width, Height + Above, land =>
    {
        land.Sky(Mix(Denim, Sky, 0.4f), Mix(Denim, Sky, 0.6f), Mix(Sky, Lake, 0.15f), Mix(Sky, Milk, 0.55f));
        // The canvas is 900 high and stands 90 above the middle, so its foot is still at -360.
        // Moving the pen down by Above puts y = 0 at the screen's upper edge; what is drawn higher
        // has a negative y.
        land.Pen.At(0, Above, 1, () => Paint(land, board, rocks[level]));
        land.Grain();
    }), at: (0, Above / 2), name: "Mountain");

    static void Paint(Land land, Board board, SKColor rock)
    {
        Pen pen = land.Pen;
        land.Clouds(Milk, (170, 130, 0.9f), (1120, 96, 1), (1010, 190, 0.6f));
        land.Hill(Mix(rock, Sky, 0.6f), 330, 250, 300, 340, 330, 270, 300);
        Peak(pen, rock, half: (board.Rows[^1] - 1) / 2f * board.Apart + 84);
        // From the top row down: each cliff reaches 150 below its stones, and the next ledge has
        // to cover its foot.
        for (int row = board.Rows.Length - 1; row >= 0; row--) Terrace(pen, board, row, rock);
        SKPoint[] way = [.. board.Tiles.Select(tile => On(tile.At))];
        using (SKPath line = Shape.Build(it =>
        {
            it.MoveTo(way[0]);
            foreach (SKPoint place in way.Skip(1)) it.LineTo(place);
        }))
        {
            pen.Stroke(line, Mix(rock, Cocoa, 0.3f), PathWide + 10);
            pen.Stroke(line, path, PathWide);
        }
        foreach (EE2_TileInfo tile in board.Tiles)
        {
            // Both fields hold the number of a tile counted from 1, and 0 means none; hence the -
            // 1 for the array.
            if (tile.SliderInfo > 0) Slide(pen, On(tile.At), On(board.Tiles[tile.SliderInfo - 1].At));
            if (tile.StairInfo > 0) Stair(pen, On(tile.At), On(board.Tiles[tile.StairInfo - 1].At));
        }
        Inhabitants(land, board);
        // Drawn after the ladders, so that their ends don't hide the stones. A tile with a slide
        // gets no oval, since Slide has painted a hole there.
        for (int i = 0; i < way.Length; i++)
            if (board.Tiles[i].SliderInfo == 0) pen.Mark(Shape.Oval(way[i].X, way[i].Y, 37, 20), board.Tiles[i].StairInfo > 0 ? Sun : Milk);
        pen.At(way[^1].X + 34, way[^1].Y + 6, 0.9f, () => Things.Flag(pen, Coral));
    }

    static SKPoint On(Vector2 place) => new(Middle + place.X, Horizon - place.Y);

    static void Peak(Pen pen, SKColor rock, float half)
    {
        SKPath peak = Shape.Round(16, Middle - half, 330, 420, 120, 500, 150, 640, 6, 760, 120, 830, 90, Middle + half, 330);
        pen.Gradient(peak, 0, 330, Mix(rock, Milk, 0.3f), rock);
        pen.Mark(Shape.Round(8, 560, 92, 640, -10, 740, 110, 700, 92, 672, 120, 636, 88, 600, 116), Milk, peak);
    }

    /// <summary>A ledge for a row of stones, and the cliff below it.</summary>
    static void Terrace(Pen pen, Board board, int row, SKColor rock)
    {
        float y = Horizon - Board.Lowest - row * Board.RowHigh, half = (board.Rows[row] - 1) / 2f * board.Apart + 84, foot = half + 90;
        SKPath cliff = Shape.Round(24, Middle - half, y - 34, Middle - half * 0.4f, y - 46, Middle + half * 0.3f, y - 36, Middle + half, y - 40, Middle + foot, y + 150, Middle - foot, y + 150);
        pen.Gradient(cliff, y - 40, y + 150, Mix(rock, Milk, 0.24f), Mix(rock, Plum, 0.2f));
        for (int i = -3; i <= 3; i++)
            pen.Stroke(Shape.Curve(Middle + i * half / 3.4f, y + 44, Middle + i * half / 3.2f + 12, y + 74, Middle + i * half / 3.1f + 4, y + 100), Clear(Mix(rock, Plum, 0.5f), 0.35f), 5, cliff);
    }

    /// <summary>Trees beside the path, and a goat on each cliff, where neither cave nor stair is.</summary>
    static void Inhabitants(Land land, Board board)
    {
        float[] places = [.. Enumerable.Range(-5, 11).Select(i => i * 56f)];
        for (int row = 0; row < board.Rows.Length; row++)
        {
            float y = Horizon - Board.Lowest - row * Board.RowHigh, half = (board.Rows[row] - 1) / 2f * board.Apart;
            land.Put(Growth.Cypress, Cypress, (Middle + (row % 2 == 0 ? -1 : 1) * (half + 46), y - 18, 0.5f));
            land.Put(Growth.Tuft, Mix(Olive, Cypress, 0.3f), (Middle - half * 0.5f, y - 34, 0.6f), (Middle + half * 0.7f, y - 36, 0.7f));
            if (row + 1 == board.Rows.Length) continue;
            // Links whose lower end lies on this row, each by the x of the tile it starts from.
            // Adding the two fields gives the target only while one of them is 0, and the heights
            // are compared exactly, so a tile's At.Y has to equal this very sum.
            float[] links = [.. board.Tiles.Where(tile => tile.SliderInfo + tile.StairInfo > 0).Select(tile => (From: tile.At, To: board.Tiles[tile.SliderInfo + tile.StairInfo - 1].At))
                .Where(link => MathF.Min(link.From.Y, link.To.Y) == Board.Lowest + row * Board.RowHigh).Select(link => link.From.X)];
            // The place farthest from the links wins, but beyond 200 distance counts no more and
            // nearness to the middle decides. With one link at 0, x = -224 scores 200 - 11.2 =
            // 188.8 and -280 only 186. Without links the distance is 0 everywhere, so the goat
            // stands in the middle.
            float free = places.MaxBy(x => links.Select(link => MathF.Min(200, MathF.Abs(link - x))).DefaultIfEmpty().Min() - MathF.Abs(x) * 0.05f);
            if (links.Any(link => MathF.Abs(link - free) < GoatRoom)) continue;
            land.Pen.Mark(Shape.Oval(Middle + free, y - 40, 52, 9), Mix(Meadow, Olive, 0.3f));
            land.Pen.At(Middle + free, y - 42, 0.6f, () => (row == 0 ? Animals.Goat : Animals.BillyGoat).Standing.Draw(land.Pen.Canvas), flip: row == 1);
        }
    }

    /// <summary>A hole above, a cave below, and between them a slide winds down the rock. It is red: a blue one looks like a waterfall.</summary>
    static void Slide(Pen pen, SKPoint from, SKPoint to)
    {
        const float Sway = 26, Lip = 26;
        float high = to.Y - from.Y;
        DrawCave(pen, to);
        // Ends Lip above the foot, inside the mouth of the cave, which is drawn before it. It is
        // pulled to the right first, then to the left.
        SKPath way = Shape.Curve(from.X, from.Y, from.X + Sway, from.Y + high * 0.3f, to.X - Sway, from.Y + high * 0.62f, to.X, to.Y - Lip);
        // From wide to narrow, 64, 54 and 38, which leaves a dark edge of 5 and a white one of 8
        // on each side of the red.
        foreach (var (wide, colour) in new[] { (LinkWide + 18, Mix(Denim, Night, 0.35f)), (LinkWide + 8, Milk), (LinkWide - 8, polished) }) pen.Stroke(way, colour, wide);
        using var measure = new SKPathMeasure(way);
        // The arrow is drawn pointing right, so turning it by the angle of the tangent makes it
        // point down the slide.
        foreach (float t in new[] { 0.3f, 0.52f, 0.74f })
            if (measure.GetPositionAndTangent(t * measure.Length, out SKPoint at, out SKPoint ahead))
                pen.At(at.X, at.Y, 1, () => pen.Stroke(Shape.Svg($"M-10 -10L2 0L-10 10"), Milk, 6), MathF.Atan2(ahead.Y, ahead.X) * 180 / MathF.PI);
        pen.Mark(Shape.Oval(from.X, from.Y, 40, 21), Mix(Denim, Night, 0.35f));
        pen.Mark(Shape.Oval(from.X, from.Y + 2, 33, 16), cave);
    }

    static void DrawCave(Pen pen, SKPoint foot)
    {
        foreach (var (half, colour) in new[] { (52f, Mix(Heather, Plum, 0.35f)), (42f, cave) })
            pen.Mark(Shape.Svg($"""
                M{foot.X - half} {foot.Y}V{foot.Y - half}Q{foot.X - half} {foot.Y - 1.75f * half} {foot.X} {foot.Y - 1.75f * half}
                Q{foot.X + half} {foot.Y - 1.75f * half} {foot.X + half} {foot.Y - half}V{foot.Y}Z
                """), colour);
    }

    /// <summary>A ladder leans on the rock.</summary>
    static void Stair(Pen pen, SKPoint from, SKPoint to)
    {
        const int Rungs = 7;
        const float Half = 25, Narrower = 5;
        SKColor wood = Mix(Chestnut, Clay, 0.3f), rung = Mix(Sun, Apricot, 0.25f);
        for (int i = 0; i <= Rungs; i++)
        {
            // i runs to 7 inclusive, so there are eight rungs; t goes from 0.3 / 7.6 to 7.3 / 7.6,
            // which leaves the same gap at both ends. The rungs shorten with the rails, from 25
            // toward 20 on each side.
            float t = (i + 0.3f) / (Rungs + 0.6f), x = from.X + (to.X - from.X) * t, y = from.Y + (to.Y - from.Y) * t, half = Half - t * Narrower;
            pen.Stroke(Shape.Svg($"M{x - half} {y}L{x + half} {y}"), wood, 13);
            pen.Stroke(Shape.Svg($"M{x - half} {y}L{x + half} {y}"), rung, 7);
        }
        foreach (int side in new[] { -1, 1 })
            foreach (var (wide, colour) in new[] { (14f, wood), (7f, rung) })
                pen.Stroke(Shape.Svg($"M{from.X + side * Half} {from.Y + 6}L{to.X + side * (Half - Narrower)} {to.Y - 14}"), colour, wide);
    }
}
