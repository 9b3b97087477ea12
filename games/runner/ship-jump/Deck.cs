using SkiaSharp;

namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>
/// The planks along the ship, with the rail behind them. They tilt with the waves; whoever stands on them stays upright and asks how high
/// they are. Nothing is turned here: turned images as large as the deck would cost too much.
/// </summary>
sealed class Deck(SceneObject floor, Func<bool> isCalm) : Visual
{
    /// <summary>One unit of the art kit; the screen counts ten units from its lower to its upper edge.</summary>
    public const float Pixel = 1 / 72f;

    /// <summary>Where feet stand in the middle of the screen.</summary>
    public const float Ground = -3.15f;

    const float MostSlope = 0.085f, Beat = 0.85f, CalmSeconds = 1.5f, Half = 680, Length = 1280;
    const float Foot = 92, RailHigh = 96, PostEvery = 160;

    static readonly SKColor wood = Mix(Clay, Plum, 0.32f), seam = Mix(Chestnut, Night, 0.4f), dark = Mix(Cocoa, Night, 0.3f);

    static readonly float[] planks = [38, 44, 52, 62, 76, 90];

    float strength = 1, time;

    /// <summary>How much higher it is one unit further to the right.</summary>
    public float Slope { get; private set; }

    public override IEnumerable<Picture> Pictures => [JesusAcalmaATempestade2.Pictures.Post];

    public override SKRect Bounds => new(-Half, -Foot, Half, 400);

    /// <summary>Where feet stand.</summary>
    public float HeightAt(float x) => Ground + Slope * x;

    public override void Draw(Painter painter)
    {
        Band(painter, Foot - 6, 26, dark);
        float y = Foot;
        for (int i = 0; i < planks.Length; i++)
        {
            Band(painter, y + planks[i] / 2, planks[i] + 2, i % 2 == 0 ? wood : Mix(wood, Clay, 0.22f));
            y += planks[i];
        }
        y = Foot;
        for (int i = 0; i < planks.Length; i++)
        {
            Band(painter, y, 4, seam);
            for (int joint = 0; joint < 2; joint++) Joint(painter, (i * 397 + joint * 640) % Length, y, planks[i]);
            y += planks[i];
        }
        Rail(painter);
    }

    protected override void OnFrame()
    {
        time += Time.Delta;
        strength = Smooth.Towards(strength, isCalm() ? 0 : 1, Time.Delta / CalmSeconds);
        Slope = strength * MostSlope * MathF.Sin(time * Beat);
    }

    void Rail(Painter painter)
    {
        for (float x = Along(0, PostEvery); x < Half; x += PostEvery)
            painter.Draw(JesusAcalmaATempestade2.Pictures.Post, Object, RestScale, shift: new Vector2(x, -Foot + Slope * x));
        Band(painter, Foot - RailHigh, 30, dark);
        Band(painter, Foot - RailHigh, 20, Mix(Chestnut, Plum, 0.15f));
        Band(painter, Foot - RailHigh - 5, 5, Mix(Straw, Plum, 0.3f));
    }

    void Joint(Painter painter, float at, float y, float high)
    {
        float x = Along(at, Length);
        using var line = new SKPathBuilder();
        line.MoveTo(x, y - Slope * x);
        line.LineTo(x, y + high - Slope * x);
        painter.Draw(line.Detach(), 4, seam, Object);
    }

    /// <summary>From edge to edge, as steep as the deck.</summary>
    void Band(Painter painter, float y, float width, SKColor colour)
    {
        using var line = new SKPathBuilder();
        line.MoveTo(-Half, y + Slope * Half);
        line.LineTo(Half, y - Slope * Half);
        painter.Draw(line.Detach(), width, colour, Object);
    }

    /// <summary>The leftmost place on the screen of what repeats along the deck.</summary>
    float Along(float at, float every)
    {
        float x = (floor.X / Pixel + at + Half) % every;
        return (x < 0 ? x + every : x) - Half;
    }
}
