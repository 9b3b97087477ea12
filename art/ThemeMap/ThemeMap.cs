using System.Collections.Concurrent;

namespace Art;

/// <summary>
/// The land of the 52 themes, as wide as the screen: one long way that winds upwards from the first meadow into the sky. With the
/// camera at height 0 its foot is seen, at <see cref="Highest"/> its end. What stands on it is placed at <see cref="Spot"/>.
/// </summary>
public static partial class ThemeMap
{
    public const int Themes = 52;

    /// <summary>From one row of themes to the next.</summary>
    public const float RowHeight = 330;

    /// <summary>A row's hills rise over its upper end, in front of the next one.</summary>
    const float Hem = 70;

    /// <summary>Room for a story, for the way's bends at both sides, and below the first row for nothing but grass.</summary>
    const float LeastStep = 290, Side = 56, Foot = 20, SkyHeight = 330;

    /// <summary>Of a cloud over the end of its row, and of a story over its cloud.</summary>
    const float CloudHeight = 52, OverCloud = 36;

    static readonly ConcurrentDictionary<(float Width, int Row), Picture> rows = [];
    static readonly ConcurrentDictionary<float, Picture> skies = [];

    static readonly SKColor[] meadows =
        [Meadow, Mix(Meadow, Sand, 0.3f), Mix(Meadow, Mint, 0.4f), Mix(Meadow, Sun, 0.25f), Mix(Sand, Mint, 0.45f), Mix(Meadow, Mint, 0.2f), Mix(Meadow, Olive, 0.12f)];

    /// <summary>How many themes stand side by side: four in a wide window, two in an upright one.</summary>
    static int Columns => ColumnsIn(Camera.ScreenSize.X);

    static float Bottom => -Camera.ScreenSize.Y / 2;

    static int ColumnsIn(float width) => Math.Max(2, (int)((width - 2 * Side) / LeastStep));

    static int Rows(int columns) => (Themes + columns - 1) / columns;

    /// <summary>How high the camera can go; nowhere in a window that shows all of the land.</summary>
    public static float Highest => MathF.Max(0, Foot + Rows(Columns) * RowHeight + SkyHeight - Hem - Camera.ScreenSize.Y);

    /// <summary>Where the cloud of a theme lies, counted from 1.</summary>
    public static Vector2 Spot(int theme)
    {
        var (x, row) = PlaceOf(theme - 1, Camera.ScreenSize.X, Columns);
        return new(x - Camera.ScreenSize.X / 2, Bottom + Foot + row * RowHeight + CloudHeight);
    }

    /// <summary>Where the story of a theme has its feet.</summary>
    public static Vector2 Beside(int theme) => Spot(theme) + new Vector2(0, OverCloud);

    /// <summary>Where the camera shows a theme's row and the next one whole.</summary>
    public static float HeightFor(int theme) => Math.Clamp(Spot(theme).Y - CloudHeight - Bottom - Foot, 0, Highest);

    /// <summary>The whole land, the rearmost piece first, with a story for each theme.</summary>
    public static SceneObject Build()
    {
        float width = Camera.ScreenSize.X;
        int count = Rows(Columns);
        var map = new SceneObject("Land")
        {
            new Prop(skies.GetOrAdd(width, wide => Land.Sized(wide, SkyHeight, DrawSky)), at: (0, Bottom + Foot + count * RowHeight + SkyHeight / 2 - Hem), name: "Sky"),
        };
        for (int row = count - 1; row >= 0; row--)
        {
            float foot = row == 0 ? Foot : 0;                         // the first one reaches down to the edge
            Picture ground = rows.GetOrAdd((width, row), key => Land.Sized(key.Width, RowHeight + Hem + foot, land => DrawRow(land, key.Row)));
            map.Add(new Prop(ground, at: (0, Bottom + Foot + row * RowHeight + (RowHeight + Hem - foot) / 2), name: $"Row {row + 1}"));
        }
        return map;
    }

    /// <summary>The way runs to and fro: each row begins where the one below has ended.</summary>
    static (float X, int Row) PlaceOf(int number, float width, int columns)
    {
        int row = number / columns, column = number % columns;
        if (row % 2 == 1) column = columns - 1 - column;
        float side = columns == 2 ? Side / 2 : Side;
        return (side + (column + 0.5f) * (width - 2 * side) / columns, row);
    }

    static void DrawRow(Land land, int row)
    {
        int columns = ColumnsIn(land.Width), first = row * columns, last = Math.Min(Themes, first + columns);
        float cloud = RowHeight + Hem - CloudHeight;
        SKPath ground = land.Hill(meadows[row % meadows.Length], 56, 26, 48, 60, 34, 50);
        SKPath visible = ground.Move(0, -3);
        var waters = new List<SKPath>();
        foreach (int number in Enumerable.Range(first, last - first).OrderBy(number => number % 2))
            if (stories[number].Place(land, PlaceOf(number, land.Width, columns).X, cloud - OverCloud) is SKPath water) waters.Add(water);
        foreach (SKPath water in waters) visible = visible.Minus(water);
        SKPath way = WayThrough(row, land.Width, columns, cloud + 12);
        land.Pen.Stroke(way.Move(2, 3), Mix(Sand, Clay, 0.38f), 53, visible);
        land.Pen.Stroke(way, Mix(Sand, Linen, 0.5f), 46, visible);
        foreach (SKPath water in waters) DrawSteppingStones(land, way, water);
        land.Grain();
    }

    /// <summary>Of the whole way so much as is seen in a row.</summary>
    static SKPath WayThrough(int row, float width, int columns, float height)
    {
        const float Bend = 31;
        var points = new List<float>();
        for (int number = Math.Max(0, (row - 1) * columns); number < Math.Min(Themes, (row + 2) * columns); number++)
        {
            var (x, its) = PlaceOf(number, width, columns);
            float y = height - (its - row) * RowHeight;
            if (points.Count == 0) points.AddRange([x - (its % 2 == 0 ? 1 : -1) * width, y]);
            points.AddRange([x, y]);
            if (number % columns != columns - 1 || number == Themes - 1) continue;
            float edge = x > width / 2 ? width - Bend : Bend;
            points.AddRange([edge, y - RowHeight * 0.3f, edge, y - RowHeight * 0.7f]);
        }
        return Shape.Curve([.. points]);
    }

    static void DrawSteppingStones(Land land, SKPath way, SKPath water)
    {
        const float Distance = 58;
        using var measure = new SKPathMeasure(way);
        for (float along = 0; along < measure.Length; along += Distance)
        {
            SKPoint at = measure.GetPosition(along);
            if (!water.Contains(at.X, at.Y - 16)) continue;
            land.Pen.Mark(Shape.Oval(at.X, at.Y + 5, 31, 17), Clear(Pal.Night, 0.22f));
            land.Pen.Mark(Shape.Oval(at.X, at.Y, 27, 14), Mix(Sand, Clay, 0.25f));
            land.Pen.Mark(Shape.Oval(at.X - 2, at.Y - 3, 24, 11), Mix(Sand, Linen, 0.5f));
        }
    }

    static void DrawSky(Land land)
    {
        float middle = land.Width / 2;
        land.Pen.Gradient(Shape.Box(-2, -2, land.Width + 4, land.Height + 4, 0), 0, land.Height, Mix(Sky, Pal.Lake, 0.15f), Sky, Mix(Rose, Milk, 0.5f));
        land.Rays(middle, 130, 620, 0, 180, 11);
        land.Sun(middle, 130, 56);
        land.Clouds(Milk, (middle - 280, 170, 0.9f), (middle + 290, 150, 1));
        land.Grain();
    }
}
