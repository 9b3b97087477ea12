using System.Collections.Concurrent;

namespace Art;

/// <summary>What a wall is made of.</summary>
public enum Fabric { Stone, Brick, Rock, Hedge }

public static partial class Above
{
    static readonly ConcurrentDictionary<(Fabric, Sides, SKColor), Picture> walls = [];
    static readonly ConcurrentDictionary<Sides, Picture> fences = [];

    /// <summary>A cell of wall, as high as the cell is wide.</summary>
    /// <param name="joined">Where the next cell is a wall too: there it goes on without an edge.</param>
    /// <param name="colour">In place of its usual one: blue bricks, black rocks, a hedge in autumn.</param>
    public static Picture Wall(Fabric fabric, Sides joined = Sides.None, SKColor? colour = null) => walls.GetOrAdd((fabric, joined, colour ?? UsualColour(fabric)), key => Draw(pen =>
    {
        SKColor shown = key.Item3;
        float left = joined.HasFlag(Sides.Left) ? -60 : -38, right = joined.HasFlag(Sides.Right) ? 60 : 38, top = (joined.HasFlag(Sides.Up) ? -60 : -38) - Front;
        pen.Canvas.ClipRect(new SKRect(left < -50 ? -Edge : -70, top < -80 ? -Front - Edge : -100, right > 50 ? Edge : 70, 70));
        if (!joined.HasFlag(Sides.Down)) pen.Mark(Shape.Box(left + 4, 20, right - left, 27, 9), Clear(Plum, 0.28f));
        if (fabric == Fabric.Hedge) DrawHedge(pen, joined, shown);
        else if (fabric == Fabric.Rock) DrawCliff(pen, joined, shown);
        else DrawMasonry(pen, fabric, shown, new SKRect(left, top, right, joined.HasFlag(Sides.Down) ? 70 : 38));
    }));

    static SKColor UsualColour(Fabric fabric) => fabric switch
    {
        Fabric.Stone => Mix(Sand, Clay, 0.2f),
        Fabric.Brick => Mix(Clay, Coral, 0.3f),
        Fabric.Rock => Mix(Mushroom, Sand, 0.3f),
        _ => Mix(Olive, Pal.Meadow, 0.25f),
    };

    /// <summary>A little over the cell's edge, so that no gap shows between two when the window's size is odd.</summary>
    const float Edge = Cell / 2 + 0.6f;

    static void DrawMasonry(Pen pen, Fabric fabric, SKColor colour, SKRect room) => pen.Piece(() =>
    {
        float ledge = room.Bottom - Front;
        SKPath wall = Shape.Box(room.Left, room.Top, room.Width, room.Height, 7);
        pen.Fill(wall, Mix(colour, Shade(colour), 0.7f), 0);
        SKPath roof = Shape.Box(room.Left, room.Top, room.Width, ledge - room.Top, 7);
        pen.Inlay(roof, Mix(colour, Milk, 0.45f), wall, 4);
        float wide = fabric == Fabric.Brick ? 20 : 26.67f;
        for (int row = 0; row < 2; row++)                             // the front, with its joints at the same places in each cell
            for (float x = -80 - row * wide / 2; x < 80; x += wide)
                pen.Mark(Shape.Box(x + 1.5f, ledge + 2 + row * 12.5f, wide - 3, 10, 3.5f), Mix(colour, row == 0 ? Linen : Sand, 0.2f), wall);
        foreach (var (x, y, w) in new[] { (-34f, -52f, 24f), (6f, -30f, 28f), (-24f, -10f, 20f) }) pen.Mark(Shape.Box(x, y, w, 9, 4.5f), Mix(colour, Milk, 0.18f), roof);
    });

    /// <summary>Where the leaves of a hedge or the rocks of a cliff stand: in the middle, and on each side where it goes on.</summary>
    static IEnumerable<(float X, float Y)> Heart(Sides joined)
    {
        if (joined.HasFlag(Sides.Up)) yield return (0, -40);
        if (joined.HasFlag(Sides.Left)) yield return (-40, 0);
        if (joined.HasFlag(Sides.Right)) yield return (40, 0);
        if (joined.HasFlag(Sides.Down)) yield return (0, 40);
        foreach (var (x, sideways) in new[] { (-27, Sides.Left), (27, Sides.Right) })
            foreach (var (y, along) in new[] { (-27, Sides.Up), (27, Sides.Down) })
                if (joined.HasFlag(sideways | along)) yield return (x, y);
        yield return (0, 0);
    }

    static void DrawHedge(Pen pen, Sides joined, SKColor green) => pen.Piece(() =>
    {
        foreach (var (x, y) in Heart(joined)) pen.Fill(Shape.Fluff(x, y, 37, 36, 9), Mix(green, Shade(green), 0.9f), 0);
        SKPath top = Heart(joined).Select(at => Shape.Fluff(at.X, at.Y - Front + 4, 36, 35, 9)).Aggregate((a, b) => a.Plus(b));
        pen.Fill(top, green, 5);
        Leaves(pen, green, (-22, -38), (2, -48), (22, -32), (-6, -22), (-24, -12), (14, -8));
    });

    static void DrawCliff(Pen pen, Sides joined, SKColor stone) => pen.Piece(() =>
    {
        SKPath Block(float x, float y) => Shape.Round(13, x - 39, y + 8, x - 33, y - 31, x - 4, y - 39, x + 32, y - 33, x + 39, y + 4, x + 33, y + 35, x - 6, y + 39, x - 34, y + 34);
        foreach (var (x, y) in Heart(joined)) pen.Fill(Block(x, y), Mix(stone, Shade(stone), 0.9f), 0);
        SKPath top = Heart(joined).Select(at => Block(at.X, at.Y - Front)).Aggregate((a, b) => a.Plus(b));
        pen.Fill(top, stone, 6);
        pen.Mark(Shape.Round(7, -24, -30, -14, -50, 12, -52, 22, -34, 4, -22), Light(stone));
        pen.Stroke(Shape.Svg($"M-20 -10L-6 -4L4 -11"), Shade(stone), 3.4f);
    });

    /// <summary>A cell of fence: a post, and rails to the sides where it goes on.</summary>
    public static Picture Fence(Sides joined) => fences.GetOrAdd(joined, _ => Draw(pen =>
    {
        Shadow(pen, 3, 13, 13, 5);
        pen.Canvas.ClipRect(new SKRect(-Edge, -90, Edge, joined.HasFlag(Sides.Down) ? Edge : 70));
        if (joined.HasFlag(Sides.Up)) DrawRails(pen, -46, 10);
        float left = joined.HasFlag(Sides.Left) ? -50 : 0, right = joined.HasFlag(Sides.Right) ? 50 : 0;
        if (left < right) pen.Piece(() => { foreach (float y in new[] { -16f, -2f }) pen.Fill(Shape.Box(left, y, right - left, 8, 3), Clay, 2.5f); });
        DrawPost(pen, 0, 12);
        if (joined.HasFlag(Sides.Down)) DrawRails(pen, 8, 50);
    }));

    /// <summary>Rails that lead away from us: of the upper one the top, of the lower one a strip beside it.</summary>
    static void DrawRails(Pen pen, float top, float bottom) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-4, top - 4, 8, bottom - top, 3), Chestnut, 0);
        pen.Fill(Shape.Box(-4, top - 16, 8, bottom - top, 3), Clay, 2.5f);
    });

    static void DrawPost(Pen pen, float x, float foot) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(x - 8, foot - 38, 16, 38, 5), Mix(Straw, Clay, 0.5f), 3);
        pen.Fill(Shape.Oval(x, foot - 37, 8, 6), Straw, 2);
    });

    const int GateSteps = 8;

    /// <summary>A gate across a way that leads up, from shut at 0 to wide open at 1.</summary>
    public static Picture Gate(float open = 0) => gates[(int)MathF.Round(Math.Clamp(open, 0, 1) * GateSteps)];

    /// <summary>A gate across a way that leads to the side.</summary>
    public static Picture SideGate(float open = 0) => sideGates[(int)MathF.Round(Math.Clamp(open, 0, 1) * GateSteps)];

    static readonly Picture[]
        gates = [.. Enumerable.Range(0, GateSteps + 1).Select(step => Draw(pen => DrawGate(pen, step * 90f / GateSteps, -34, 12, 34, 12)))],
        sideGates = [.. Enumerable.Range(0, GateSteps + 1).Select(step => Draw(pen => DrawGate(pen, step * 90f / GateSteps - 90, 0, -26, 0, 42)))];

    /// <summary>A leaf that turns around its post; 0 degrees is shut across, 90 points toward us.</summary>
    static void DrawGate(Pen pen, float degrees, float hingeX, float hingeY, float endX, float endY)
    {
        float reach = 62, angle = degrees * MathF.PI / 180, x = hingeX + reach * MathF.Cos(angle), y = hingeY + reach * MathF.Abs(MathF.Sin(angle));
        Shadow(pen, hingeX + 3, hingeY, 13, 5);
        Shadow(pen, endX + 3, endY, 13, 5);
        void Leaf() => pen.Piece(() =>
        {
            SKPath leaf = x - hingeX < 16
                ? Shape.Box(hingeX - 5, hingeY - 31, x - hingeX + 10, y - hingeY + 28, 4)
                : Shape.Round(4, hingeX - 4, hingeY - 31, x + 4, y - 31, x + 4, y - 3, hingeX - 4, hingeY - 3);
            pen.Fill(leaf, Clay, 3);
            pen.Stroke(Shape.Curve(hingeX - 4, hingeY - 17, x + 4, y - 17), Straw, 6, leaf);
            for (int i = 1; i < 4; i++) pen.Stroke(Shape.Curve(float.Lerp(hingeX, x, i / 4f), hingeY - 40, float.Lerp(hingeX, x, i / 4f), y + 5), Shade(Clay), 3.4f, leaf);
        });
        DrawPost(pen, hingeX, hingeY);
        if (endY > y + 8) Leaf();
        DrawPost(pen, endX, endY);
        if (endY <= y + 8) Leaf();
    }
}
