namespace Art;

/// <summary>
/// The land of the 52 themes for an upright screen: one long way from the first meadow up into the sky. With the camera
/// at height 0 its foot is seen, at <see cref="Highest"/> its end. What stands on it is placed at <see cref="Spot"/>.
/// </summary>
public static partial class ThemeMap
{
    public const int Themes = 52;

    /// <summary>A landscape for four themes each.</summary>
    internal const int InLandscape = 4;

    const int Count = Themes / InLandscape;

    internal const float Width = 720, Step = 140, LandscapeHeight = InLandscape * Step;

    /// <summary>A landscape's hills rise over its upper end, in front of the next one.</summary>
    internal const float Hem = 80;

    const float Foot = 110, FirstStep = 70, Bottom = -640, SkyHeight = 460;

    static readonly IReadOnlyList<Picture> grounds = [.. Landscapes.Select((draw, number) => Land.Sized(Width, LandscapeHeight + Hem, land => DrawLandscape(land, number, draw)))];

    static readonly Picture foot = Land.Sized(Width, Foot + Hem, DrawFoot), sky = Land.Sized(Width, SkyHeight, DrawSky);

    /// <summary>How high the camera can go.</summary>
    public static float Highest => Bottom + Foot + Count * LandscapeHeight + SkyHeight - Hem - Camera.ScreenSize.Y / 2;

    /// <summary>Where the cloud of a theme lies, counted from 1.</summary>
    public static Vector2 Spot(int theme) => new(SpotX(theme - 1) - Width / 2, Bottom + Foot + FirstStep + (theme - 1) * Step);

    /// <summary>The place beside a theme's cloud for its landmark, which stands there on its foot.</summary>
    public static Vector2 Beside(int theme)
    {
        float[] away = [236, 250, 236, -262];
        int turn = (theme - 1) % 8;
        return Spot(theme) + new Vector2(turn < 4 ? away[turn] : -away[turn - 4], -52);
    }

    /// <summary>The whole land, the rearmost piece first, with a landmark for each theme.</summary>
    public static SceneObject Build()
    {
        var map = new SceneObject("Land");
        map.Add(new Prop(sky, at: (0, Bottom + Foot + Count * LandscapeHeight + SkyHeight / 2 - Hem), name: "Sky"));
        for (int i = Count - 1; i >= 0; i--)
            map.Add(new Prop(grounds[i], at: (0, Bottom + Foot + i * LandscapeHeight + (LandscapeHeight + Hem) / 2), name: $"Landscape {i + 1}"));
        map.Add(new Prop(foot, at: (0, Bottom + (Foot + Hem) / 2), name: "Foot"));
        for (int theme = Themes; theme > 0; theme--) map.Add(new Prop(Landmark(theme), at: Beside(theme), name: $"Landmark {theme}"));
        return map;
    }

    /// <summary>The way winds from side to side once in eight themes.</summary>
    static float SpotX(int number) => Width / 2 - 200 * MathF.Cos(number * MathF.Tau / 8);

    static void DrawLandscape(Land land, int number, Landscape landscape)
    {
        Ground ground = landscape(land, number % 2 == 1);
        var points = new List<float>();
        for (int i = -3; i <= InLandscape + 3; i++) points.AddRange([SpotX(number * InLandscape + i), land.Height - FirstStep - i * Step]);
        SKPath way = Shape.Curve([.. points]), visible = ground.Whole.Move(0, -3);
        if (ground.Water is SKPath water) visible = visible.Minus(water.Move(0, -9));
        land.Pen.Stroke(way.Move(2, 3), Mix(Sand, Clay, 0.38f), 61, visible);
        land.Pen.Stroke(way, Mix(Sand, Linen, 0.5f), 54, visible);
        if (ground.Water is not null) DrawSteppingStones(land, way, ground.Water);
        land.Grain();
    }

    static void DrawSteppingStones(Land land, SKPath way, SKPath water)
    {
        const float Distance = 58;
        using var measure = new SKPathMeasure(way);
        for (float along = 0; along < measure.Length; along += Distance)
        {
            SKPoint at = measure.GetPosition(along);
            if (!water.Contains(at.X, at.Y - 16)) continue;
            land.Pen.Mark(Shape.Oval(at.X, at.Y + 5, 31, 17), Clear(Night, 0.22f));
            land.Pen.Mark(Shape.Oval(at.X, at.Y, 27, 14), Mix(Sand, Clay, 0.25f));
            land.Pen.Mark(Shape.Oval(at.X - 2, at.Y - 3, 24, 11), Mix(Sand, Linen, 0.5f));
        }
    }

    static void DrawFoot(Land land)
    {
        land.Hill(Mix(Meadow, Olive, 0.3f), 60, 30, 50, 70, 36);
        land.Put(Growth.Bush, Olive, (70, 176, 0.9f), (650, 180, 1));
        land.Put(Growth.Flower, Coral, (210, 150, 1), (470, 160, 0.9f));
        land.Put(Growth.Flower, Milk, (246, 164, 0.9f), (530, 150, 1));
        land.Put(Growth.Tuft, Olive, (320, 170, 1.1f), (420, 174, 1));
        land.Grain();
    }

    static void DrawSky(Land land)
    {
        land.Pen.Gradient(Shape.Box(-2, -2, land.Width + 4, land.Height + 4, 0), 0, land.Height, Mix(Sky, Lake, 0.15f), Sky, Mix(Rose, Milk, 0.5f));
        land.Rays(360, 190, 620, 0, 180, 11);
        land.Sun(360, 190, 62);
        land.Clouds(Milk, (110, 260, 0.9f), (620, 230, 1));
        land.Grain();
    }
}
