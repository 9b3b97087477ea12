using SkiaSharp;

namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>
/// The planks along the ship, with the rail behind them. They tilt with the waves; whoever stands on them stays upright and asks how high
/// they are. Nothing is turned here: turned images as large as the deck would cost too much.
/// </summary>
/// <param name="leans">How much higher the bow lies than the stern, besides the waves.</param>
sealed class Deck(SceneObject floor, Func<bool> isCalm, Func<float>? leans = null) : Visual
{
    /// <summary>One unit of the art kit; the screen counts ten units from its lower to its upper edge.</summary>
    public const float Pixel = 1 / 72f;

    /// <summary>Where feet stand in the middle of the screen.</summary>
    public const float Ground = -3.15f;

    const float MostSlope = 0.085f, Rocks = 0.025f, Beat = 0.85f, CalmSeconds = 1.5f, Half = 680, Length = 1280;
    const float Foot = 92, RailHigh = 96, PostEvery = 160;

    static readonly SKColor seam = Mix(JesusAcalmaATempestade2.Pictures.Wood, Plum, 0.5f), dark = Mix(Night, Cocoa, 0.4f);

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
            SKColor wood = JesusAcalmaATempestade2.Pictures.Wood;
            Band(painter, y + planks[i] / 2, planks[i] + 2, i % 2 == 0 ? wood : Mix(wood, Milk, 0.14f));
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
        Slope = strength * (leans is null ? MostSlope * MathF.Sin(time * Beat) : leans() + Rocks * MathF.Sin(time * Beat));
    }

    void Rail(Painter painter)
    {
        for (float x = Along(0, PostEvery); x < Half; x += PostEvery)
            painter.Draw(JesusAcalmaATempestade2.Pictures.Post, Object, RestScale, shift: new Vector2(x, -Foot + Slope * x));
        Band(painter, Foot - RailHigh, 30, dark);
        Band(painter, Foot - RailHigh, 20, JesusAcalmaATempestade2.Pictures.Paint);
        Band(painter, Foot - RailHigh - 5, 5, Mix(JesusAcalmaATempestade2.Pictures.Paint, Milk, 0.5f));
    }

    void Joint(Painter painter, float at, float y, float high)
    {
        float x = Along(at, Length);
        using var line = new SKPathBuilder();
        line.MoveTo(x, y - Slope * x);
        line.LineTo(x, y + high - Slope * x);
        painter.Draw(line.Detach(), 4, seam, Object);
    }

    /// <summary>The ship's other side, close in front of everything: it hides the last planks.</summary>
    public sealed class NearRail(Deck deck) : Visual
    {
        const float Top = 368, PostEvery = 320, Hurry = 1.25f;

        static readonly SKColor paint = Mix(JesusAcalmaATempestade2.Pictures.Paint, Night, 0.5f);

        public override IEnumerable<Picture> Pictures => [JesusAcalmaATempestade2.Pictures.NearPost];

        public override SKRect Bounds => new(-Half, Top - 80, Half, 420);

        public override void Draw(Painter painter)
        {
            for (float x = deck.Along(0, PostEvery, Hurry); x < Half; x += PostEvery)
                painter.Draw(JesusAcalmaATempestade2.Pictures.NearPost, Object, RestScale, shift: new Vector2(x, -Top + deck.Slope * x));
            deck.Band(painter, Top, 40, dark);
            deck.Band(painter, Top, 28, paint);
            deck.Band(painter, Top - 9, 6, Mix(paint, Sky, 0.45f));
        }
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
    float Along(float at, float every, float hurry = 1)
    {
        float x = (floor.X / Pixel * hurry + at + Half) % every;
        return (x < 0 ? x + every : x) - Half;
    }
}
