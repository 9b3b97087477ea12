namespace Brotevo;

/// <summary>Parts of a storm over a level. A week shows and hides them.</summary>
static class Tempest
{
    /// <summary>What the art kit draws for the whole screen is this large in a level.</summary>
    static float Screen => CameraFollow.Wider * Camera.HalfHeight / 360;

    const int BeforeSky = -990;

    public static SceneObject Rain() => new("Rain", active: false) { Weather.Rain(() => 1, Screen) };

    /// <summary>Drops, wind and thunder as long as it rains.</summary>
    public static SceneObject SoundOf(SceneObject rain) => new("Storm's sound") { new WeatherSound(() => rain.Active ? 1 : 0) };

    public static SceneObject Lightning()
    {
        SceneObject lightning = Weather.Lightning(() => 1, Screen);
        lightning.Order = BeforeSky;
        return lightning;
    }

    /// <summary>Leaves fly by.</summary>
    public static SceneObject Wind(Func<float> strength) => Weather.Wind(strength, Carried.Leaves, Screen);

    /// <summary>Over the whole level, but not over the words. It can't be seen yet.</summary>
    public static SceneObject White() => new Cover { Order = 900 };

    /// <summary>Between the land's own sky and the clouds.</summary>
    public static SceneObject BehindClouds(Picture? picture = null) => InSky("Behind the clouds", default, picture, 1, BeforeSky - 1);

    /// <summary>A row of clouds over the whole screen.</summary>
    public static SceneObject[] Clouds(Picture picture, float height, float size) =>
        [.. Enumerable.Range(0, 4).Select(i => InSky("Cloud", new Vector2(-560 + i * 370, height + i % 2 * 34), picture, size, BeforeSky + 1))];

    static SceneObject InSky(string name, Vector2 at, Picture? picture, float size, int order) =>
        new(name, at * Screen, scale: Screen * size, order: order) { new Parallax(1), new Image(picture) };
}
