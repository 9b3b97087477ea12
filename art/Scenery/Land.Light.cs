using System.Runtime.CompilerServices;

namespace Art;

// A land at another time of the day. Sky, sun and water are painted in colours of their own; all else is gathered in layers, one
// for each hill with what stands on it, and each layer gets its light, the farther the hazier. At noon there is none of this.
public sealed partial class Land
{
    static readonly ConditionalWeakTable<Picture, Func<Lighting, Picture>> recipes = [];

    [ThreadStatic] static Land? painted;

    readonly List<(SKPath Shape, SKMatrix Place)> lamps = [];
    readonly Pen pen;
    readonly Lighting? light;
    int layer;
    float near = 1;

    /// <summary>What stands on the ground is drawn with it.</summary>
    public Pen Pen
    {
        get
        {
            if (light is not null && layer == 0) OpenLayer();
            return pen;
        }
    }

    /// <summary>A land once more, in another light; nothing if the picture isn't a land.</summary>
    internal static Picture? Again(Picture land, Lighting light) => recipes.TryGetValue(land, out var paint) ? paint(light) : null;

    /// <summary>What is seen through a window or from a cave, from top to bottom.</summary>
    internal static SKColor[] SkyNow(params SKColor[] atNoon) => painted?.light?.Sky ?? atNoon;

    /// <summary>A door or window behind which a lamp burns, at an hour that has lamps.</summary>
    internal static void LightUp(Pen pen, SKPath window)
    {
        if (painted is { light.HasLamps: true } land) land.lamps.Add((window, pen.Canvas.TotalMatrix));
    }

    static void Paint(Land land, Action<Land> draw)
    {
        Land? outer = painted;
        painted = land;
        try
        {
            draw(land);
            land.CloseLayer();
        }
        finally { painted = outer; }
    }

    void OpenLayer()
    {
        using SKColorFilter filter = (isOpen || isDeep || repeats ? light! : light!.Indoors).Filter(near);
        using var paint = new SKPaint { ColorFilter = filter };
        layer = pen.Canvas.SaveLayer(paint);
    }

    /// <summary>False within a window or another shape that cuts off what is drawn: there the layer goes on.</summary>
    bool CloseLayer()
    {
        if (layer == 0) return true;
        if (pen.Canvas.SaveCount != layer + 1) return false;
        pen.Canvas.RestoreToCount(layer);
        layer = 0;
        SKMatrix here = pen.Canvas.TotalMatrix;
        foreach (var (shape, place) in lamps)
        {
            pen.Canvas.SetMatrix(place);
            pen.Mark(shape, Mix(Pal.Sun, Apricot, 0.25f));
        }
        pen.Canvas.SetMatrix(here);
        lamps.Clear();
        return true;
    }

    /// <summary>What is drawn from now on stands so far down in the picture.</summary>
    void StepNearer(float y)
    {
        if (light is null || !CloseLayer()) return;
        near = Math.Clamp((y / Height - 0.42f) / 0.3f, 0, 1);
    }

    void PaintSky(Lighting hour)
    {
        pen.Gradient(Whole, 0, Height * 0.62f, hour.Sky);
        if (hour.Stars > 0) PutStars(hour.Stars, Height * (hour.SunColour is null ? 0.5f : 0.2f), 6);
        if (hour.Sun is SKPoint at)
        {
            if (hour.SunColour is SKColor colour) PutSun(at.X * Width, at.Y * Height, 62, colour);
            else PutMoon(at.X * Width, at.Y * Height, 48);
        }
        else
            for (int i = 0; i < 12; i++)
            {
                SKColor dark = Mix(hour.Cloud, Night, i % 3 * 0.16f);
                Put(pen, it => it.At(0, 0, 1, () => Cloud(it, dark), 180), ((i + i % 2 * 0.5f) * Width / 11, i * 5 % 4 * 20 - 50, 1.9f + i % 3 * 0.3f));      // their bellies hang down
            }
    }

    /// <summary>The light of a low sun lies in the air before everything, and that of a lamp in a room.</summary>
    void PaintAir()
    {
        if (light is { HasLamps: true } && !isOpen && !repeats && !isDeep) PutGlow(Width / 2, Height * 0.4f, Width * 0.46f, Mix(Pal.Sun, Apricot, 0.5f), 0.34f);
        if (light is { Glow: > 0, Sun: SKPoint at } && isOpen && !repeats) PutGlow(at.X * Width, at.Y * Height, Width * 0.5f, light.SunColour ?? Milk, light.Glow);
    }
}
