namespace Art;

/// <summary>
/// Rain, fog, steam, wind and lightning over the whole picture. Each asks in every frame how strong it is, from 0 to 1, and rises or dies
/// down in a moment: <c>scene.Add(Weather.Rain(() => game.IsStormy ? 1 : 0))</c>. What is heard of it is <c>WeatherSound</c> in the kit.
/// </summary>
public static class Weather
{
    const int InFront = 800;

    /// <param name="scale">1/72 in worlds that count in small units.</param>
    public static SceneObject Rain(Func<float> strength, float scale = 1) => Over("Rain", scale, new Rain(strength));

    /// <summary>Wisps, then banks; at 1 it hides everything.</summary>
    public static SceneObject Fog(Func<float> strength, float scale = 1) => Over("Fog", scale, new Fog(strength));

    /// <summary>Rises from below: a bath, a pot, the spray of a waterfall.</summary>
    public static SceneObject Steam(Func<float> strength, float scale = 1) => Over("Steam", scale, new Fog(strength) { Rises = true });

    /// <param name="carried">What it takes along, such as <see cref="Carried.Leaves"/>.</param>
    public static SceneObject Wind(Func<float> strength, IReadOnlyList<Picture> carried, float scale = 1) => Over("Wind", scale, new Wind(strength, carried));

    /// <summary>Goes right in front of the sky. While the value is over a half, there is a flash now and then.</summary>
    public static SceneObject Lightning(Func<float> strength, float scale = 1) =>
        new("Lightning", scale: scale) { new Parallax(1), new Lightning(strength), new SceneObject("Flash", order: InFront) { new Curtain(Milk) { Touchable = false } } };

    static SceneObject Over(string name, float scale, Visual visual) => new(name, scale: scale, order: InFront) { new Parallax(1), visual };

    /// <summary>The way of a value that may jump: storms need a moment to rise and to lie down.</summary>
    internal static float Follow(float now, float goal, float seconds) => Smooth.Towards(now, Math.Clamp(goal, 0, 1), Time.Delta / seconds);

    /// <summary>A number from 0 to 1, always the same for the same pair: looks must not use up the game's luck.</summary>
    internal static float Luck(int one, int other)
    {
        uint mixed = (uint)(one * 374761393 + other * 668265263);
        mixed = (mixed ^ (mixed >> 13)) * 1274126177;
        return ((mixed ^ (mixed >> 16)) & 0xFFFF) / 65536f;
    }
}
