/*
 * Paints the sky, what hangs in it, and light in the air. When the land has a light, Sky hands
 * over to PaintSky, which draws sun, moon and stars itself; Sun, Moon and Stars then draw nothing,
 * and Clouds only change colour. That rests on isOpen, so Sky must be called before them. The Put
 * methods do the drawing for both ways and use the pen field, which opens no layer, whereas Rays
 * and Rainbow go through Pen and take the light of their layer.
 */
namespace Art;

public sealed partial class Land
{
    /// <summary>From the highest point down to the horizon.</summary>
    public void Sky(params SKColor[] colours)
    {
        isOpen = true;
        // CloseLayer fails inside a window or other clip; then the given colours are painted
        // there, as at noon.
        if (light is not null && CloseLayer()) PaintSky(light);
        else pen.Gradient(Whole, 0, Height * 0.66f, colours);
    }

    /// <summary>Colours from top to bottom where there is no sky: under water, on a stage.</summary>
    public void Backdrop(params SKColor[] colours)
    {
        // Must be set before Pen is read: that read may open the layer, and OpenLayer picks its
        // filter by this flag.
        isDeep = true;
        Pen.Gradient(Whole, 0, Height * 0.66f, colours);
    }

    /// <summary>
    /// With both false the land counts as a room: layers take the indoor light, and PaintAir adds a
    /// lamp's glow at hours that have lamps, unless the land repeats.
    /// </summary>
    bool isOpen, isDeep;

    /// <summary>Whether the hour has painted its own sky, with all that belongs there.</summary>
    bool HasOwnSky => light is not null && isOpen && CloseLayer();

    /// <summary>A fine day.</summary>
    public void DaySky() => Sky(Mix(Pal.Sky, Lake, 0.12f), Pal.Sky, Mix(Pal.Sky, Milk, 0.6f), Linen);

    public void NightSky() => Sky(Mix(Night, Cocoa, 0.25f), Night, Mix(Night, Denim, 0.45f), Mix(Denim, Plum, 0.35f));

    public void Sun(float x, float y, float radius, SKColor? colour = null)
    {
        // Asking HasOwnSky is not without effect: under an open sky with a light it closes the
        // current layer.
        if (!HasOwnSky) PutSun(x, y, radius, colour);
    }

    void PutSun(float x, float y, float radius, SKColor? colour)
    {
        // The rings are larger than the disc and would cover it if they came later.
        Rings(x, y, radius);
        pen.Mark(Shape.Oval(x, y, radius, radius), colour ?? Mix(Pal.Sun, Milk, 0.25f));
    }

    public void Moon(float x, float y, float radius)
    {
        if (!HasOwnSky) PutMoon(x, y, radius);
    }

    void PutMoon(float x, float y, float radius)
    {
        Rings(x, y, radius);
        SKPath moon = Shape.Oval(x, y, radius, radius);
        pen.Mark(moon, Mix(Linen, Milk, 0.5f));
        // Places and sizes are shares of the radius. The farthest spot reaches about 0.68 of it,
        // so none needs cutting at the rim.
        foreach (var (right, down, size) in new[] { (0.35f, -0.25f, 0.2f), (-0.3f, 0.3f, 0.26f), (0.3f, 0.45f, 0.13f) })
            pen.Mark(Shape.Oval(x + right * radius, y + down * radius, size * radius, size * radius), Clear(Straw, 0.35f));
    }

    public void Clouds(SKColor colour, params (float X, float Y, float Size)[] places)
    {
        // The hour gives the colour, the caller keeps his transparency: alpha 200 and 128 give 200
        // * 128 / 255 = 100. The product is worked out as int and can't pass 255 after the
        // division.
        if (light is not null && CloseLayer()) colour = light.Cloud.WithAlpha((byte)(light.Cloud.Alpha * colour.Alpha / 255));
        PutCloud(colour, places);
    }

    void PutCloud(SKColor colour, params (float X, float Y, float Size)[] places) => Put(pen, it => Cloud(it, colour), places);

    /// <summary>Stars here and there above a height; the same number gives the same sky.</summary>
    public void Stars(int count, float above, int pattern = 1)
    {
        if (!HasOwnSky) PutStars(count, above, pattern);
    }

    void PutStars(int count, float above, int pattern)
    {
        var chance = new Random(pattern);
        for (int i = 0; i < count; i++)
        {
            // Each star has its own strip of the width, so they spread evenly: of 20, star 3 lies
            // between 3/20 and 4/20. Multiplying two random numbers favours small radii between 5
            // and 13. The order of the draws is part of the pattern; another one gives another
            // sky.
            float x = (i + chance.NextSingle()) * Width / count, y = 14 + chance.NextSingle() * above, radius = 5 + 8 * chance.NextSingle() * chance.NextSingle();
            SKColor colour = Clear(Milk, 0.55f + 0.4f * chance.NextSingle());
            Put(pen, it => it.Mark(Shape.Star(0, 0, radius, 0.34f, 4, 0.06f), colour), (x, y, 1));
        }
    }

    /// <summary>Broad pale beams that fan out from a point.</summary>
    public void Rays(float x, float y, float length, float from, float to, int count, SKColor? colour = null)
    {
        // An hour without glow has no beams. HasOwnSky is true only with a light, hence the sign
        // after it.
        if (HasOwnSky && light!.Glow == 0) return;
        // Half of each step is beam and half is gap. From 0 to 90 with 3 beams, each is 15 degrees
        // wide, centred at 15, 45 and 75. As y grows downward, 90 points down.
        float wide = (to - from) / count * 0.5f * MathF.PI / 180;
        for (int i = 0; i < count; i++)
        {
            float angle = (from + (i + 0.5f) * (to - from) / count) * MathF.PI / 180;
            SKPoint End(float turn) => new(x + length * MathF.Cos(angle + turn), y + length * MathF.Sin(angle + turn));
            SKPoint left = End(-wide / 2), right = End(wide / 2);
            using SKShader shader = SKShader.CreateRadialGradient(new SKPoint(x, y), length, [Clear(colour ?? Milk, 0.34f), Clear(colour ?? Milk, 0)], null, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            Pen.Canvas.DrawPath(Shape.Build(b => b.AddPoly([new SKPoint(x, y), left, right], true)), paint);
        }
    }

    public void Rainbow(float x, float y, float radius, float width = 15)
    {
        // Without a colour for the sun, PaintSky shows a moon or only clouds, and there is no
        // rainbow.
        if (HasOwnSky && light!.SunColour is null) return;
        SKColor[] bows = [Coral, Apricot, Pal.Sun, Meadow, Pal.Sky, Lilac];
        // Whole circles, each one width further in, so the ground drawn later has to hide the
        // lower part. The radius must be more than five widths. One extra unit of breadth lets
        // neighbours overlap and leaves no gap.
        for (int i = 0; i < bows.Length; i++) Pen.Stroke(Shape.Oval(x, y, radius - i * width, radius - i * width), Clear(bows[i], 0.62f), width + 1);
    }

    /// <summary>A soft round light, around lamps and windows.</summary>
    public void Glow(float x, float y, float radius, SKColor? colour = null, float strength = 0.55f)
    {
        CloseLayer();                                                 // a lamp shines at every hour
        PutGlow(x, y, radius, colour, strength);
    }

    void PutGlow(float x, float y, float radius, SKColor? colour, float strength)
    {
        // This local hides the field of the same name; here it is a colour, not the hour.
        SKColor light = colour ?? Pal.Sun;
        using SKShader shader = SKShader.CreateRadialGradient(new SKPoint(x, y), radius, [Clear(light, strength), Clear(light, strength * 0.3f), Clear(light, 0)], null, SKShaderTileMode.Clamp);
        // The three colours are spread evenly: full strength at the centre, 0.3 of it at half the
        // radius, nothing at the rim, so the circle shows no edge.
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawCircle(x, y, radius, paint);
    }

    void Rings(float x, float y, float radius)
    {
        // The inner ring lies over the outer one, so the two add up toward the middle.
        pen.Mark(Shape.Oval(x, y, radius * 2.5f, radius * 2.5f), Pal.Glow(0.2f));
        pen.Mark(Shape.Oval(x, y, radius * 1.7f, radius * 1.7f), Pal.Glow(0.34f));
    }

    /// <summary>One for skies in which they move.</summary>
    public static void Cloud(Pen pen, SKColor colour)
    {
        // Drawn around its own origin with the flat base at y = 0; callers place it through Put,
        // and PaintSky turns it by 180 degrees for heavy skies.
        SKPath cloud = Shape.Svg($"M-90 0C-112 0 -112 -32 -84 -34C-82 -62 -42 -70 -28 -50C-14 -84 42 -80 46 -44C74 -54 94 -30 84 -14C82 -4 74 0 64 0Z");
        pen.Mark(cloud, colour);
        // A shade along the base with a wavy upper edge; it reaches past the outline and is kept
        // within the cloud.
        pen.Mark(Shape.Svg($"M-100 -8Q-40 -22 0 -14T88 -12Q84 0 64 0H-90Q-98 0 -100 -8Z"), Clear(Shade(colour), 0.45f), cloud);
    }
}
