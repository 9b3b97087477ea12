namespace Kelmo.Games.OBomSamaritano;

/// <summary>The river in flood: banks under water, high waves that run to the right, and the rope bridge over them. It counts in small units.</summary>
static class River
{
    public const float Pixel = 1 / 72f, Deck = 1;

    /// <summary>How high the waves stand, from the farthest row to the one in front of the animals.</summary>
    const float Far = -0.9f, Middle = -1.9f, Near = -2.75f;

    const int Period = 1024, High = 300, Copies = 3;

    /// <summary>Where the land ends, from the picture's upper edge.</summary>
    const int Shore = 408;

    /// <summary>From the upper edge of a row's picture down to its waves.</summary>
    const float Surface = 60;

    /// <summary>Beyond the right edge of every screen, where a row that stands still begins.</summary>
    const float Edge = 12;

    static readonly SKColor flood = Mix(Lake, Mint, 0.22f);

    static readonly Picture far = Waves(14, 128, Mix(flood, Mint, 0.3f)), middle = Waves(20, 170, flood),
        near = Waves(28, 256, Mix(flood, Denim, 0.32f), Driftwood);

    static readonly Picture deck = Pen.Draw(DrawBridge);

    /// <summary>Baby Moses's week has palms on its banks.</summary>
    static bool IsInEgypt => AppController.SELECTED_WEEK == AppConstants.Theme.moises;

    static readonly Picture[] lands = [.. new[] { true, false }.SelectMany(palms => new[] { Banks(rain: true, palms), Banks(rain: false, palms) })];

    /// <summary>Grey-green, while the rain falls.</summary>
    public static Picture InRain => lands[IsInEgypt ? 0 : 2];

    public static Picture InSun => lands[IsInEgypt ? 1 : 3];

    public static SceneObject Bridge => new Prop(deck, at: (0, Deck), scale: Pixel, name: "Bridge");

    /// <summary>All of it, as it stands in menus and explanations.</summary>
    /// <param name="scale">1 fills the screen.</param>
    /// <param name="swimmers">Between the waves, in the river's own units.</param>
    /// <param name="above">On the bridge or below it.</param>
    public static SceneObject Still(float scale, SceneObject[] swimmers, params SceneObject[] above) => new("River", scale: scale / Pixel)
    {
        new Prop(InRain, scale: 1.2f * Pixel), Behind(), Bridge, swimmers, Before(), above,
    };

    /// <param name="runs">Left out, the water stands still.</param>
    public static SceneObject[] Behind(Wrap? slow = null, Wrap? runs = null) => [Row("Far water", far, Far, slow), Row("Water", middle, Middle, runs)];

    public static SceneObject Before(Wrap? runs = null) => Row("Near water", near, Near, runs);

    public static Wrap Runs(float speed) => new() { m_sprWidth = 2 * Period * Pixel, m_moveSpeed = speed };

    static SceneObject Row(string name, Picture waves, float y, Wrap? runs)
    {
        var row = new SceneObject(name, at: (Edge, y + Surface * Pixel));
        if (runs is not null) row.Add(runs);
        for (int i = 0; i < Copies; i++) row.Add(new Prop(waves, at: (-(i + 0.5f) * Period * Pixel, -High / 2 * Pixel), scale: Pixel));
        return row;
    }

    static Picture Waves(float height, float length, SKColor colour, Action<Land>? among = null) => Land.Strip(land =>
    {
        among?.Invoke(land);
        land.Waves(Surface + height / 2, height, length, colour);
        land.Waves(150, height * 1.2f, length * 2, Mix(colour, Shade(colour), 0.25f), shift: 60);
        land.Grain(0.6f);
    }, Period, High);

    /// <summary>What the river has torn away.</summary>
    static void Driftwood(Land land)
    {
        land.Put(Things.Log, (190, 76, 1.1f));
        land.Put(Things.DryBranch, (720, 62, 1.1f));
    }

    static Picture Banks(bool rain, bool palms) => Land.Wide(land =>
    {
        SKColor Wet(SKColor colour) => rain ? Mix(colour, Mix(Lilac, Denim, 0.35f), 0.42f) : colour;
        if (rain) land.Sky(Mix(Plum, Denim, 0.5f), Mix(Lilac, Denim, 0.4f), Mix(Lilac, Linen, 0.5f), Mix(Sun, Linen, 0.6f));
        else land.DaySky();
        if (!rain) land.Sun(900, 104, 50);
        land.Clouds(rain ? Clear(Mix(Plum, Night, 0.35f), 0.6f) : Clear(Milk, 0.85f), (180, 90, 1.9f), (560, 64, 2.1f), (1060, 84, 2), (820, 130, 1.2f));
        land.Hill(Wet(Mix(Mint, Lilac, 0.5f)), 300, 230, 280, 232, 300, 220, 290);
        land.Hill(Wet(Mix(Meadow, Mint, 0.25f)), 322, 300, 340, 360, 356, 316, 300);
        land.Hill(Wet(Mix(Meadow, Sun, 0.12f)), 350, 356, 348, 354, 348, 356, 350);          // the shore, where those stand who are safe
        if (palms) land.Put(Growth.Palm, Wet(Olive), (70, 372, 2), (250, 380, 1.5f), (1090, 384, 1.6f), (1230, 370, 2.1f));
        else land.Put(Growth.OliveTree, Wet(Olive), (70, 372, 1.25f), (240, 380, 0.9f), (1100, 384, 1), (1230, 370, 1.3f));
        land.Put(pen => Buildings.House(pen, Wet(Milk), Wet(Coral), lit: rain), (400, 352, 0.6f), (930, 350, 0.55f));
        land.Pen.Gradient(Shape.Box(-4, Shore, land.Width + 8, 400, 0), Shore, 520, Mix(flood, Milk, 0.5f), flood);
        land.Grain();
    });

    /// <summary>Planks in a row, and ropes to hold on to behind them.</summary>
    static void DrawBridge(Pen pen)
    {
        const int Half = 800;
        static float Sag(float x) => -104 + 30 * (1 - x * x / Half / Half);
        for (int x = -Half; x <= Half; x += 70) pen.Stroke(Shape.Svg($"M{x} {Sag(x)}V6"), Straw, 6);
        pen.Fill(Shape.Tube(Shape.Svg($"M{-Half} {Sag(Half)}Q0 {Sag(0) * 2 - Sag(Half)} {Half} {Sag(Half)}"), 11), Straw, 3);
        for (int x = -Half; x < Half; x += 44)
            pen.At(x + 22, 10, 1, () => pen.Fill(Shape.Box(-20, -10, 40, 22, 5), x / 44 % 3 == 0 ? Mix(Apricot, Clay, 0.4f) : Mix(Apricot, Straw, x / 44 % 2 == 0 ? 0.4f : 0.75f), 6), x * 7 % 5);
    }
}
