/*
 * Paints still water, ripples, the way of light, waves and a beach. Water lays the whole surface
 * and calls PutGlitter and Ripples itself; Waves and Beach fill outlines from the back to the
 * front. When the land has its own sky, that hour's lighting replaces the caller's water colours,
 * and the public Glitter leaves the light to Water.
 */
namespace Art;

public sealed partial class Land
{
    /// <summary>Still water from a height down to the lower edge, with short lights on it.</summary>
    public void Water(float top, params SKColor[] colours)
    {
        bool hasOwn = HasOwnSky;
        if (hasOwn) colours = light!.Water;                           // it shows the sky
        pen.Gradient(Shape.Box(-10, top, Width + 20, Height - top + 10, 0), top, top + (Height - top) * 0.75f, colours);
        // Sun.X is a part of the width, so it is multiplied out here. The moon has no SunColour
        // and takes Linen; a storm has no Sun and gets no glitter.
        if (hasOwn && light!.Sun is SKPoint sun) PutGlitter(sun.X * Width, top, top + (Height - top) * 0.7f, Mix(light.SunColour ?? Linen, Milk, 0.3f));
        near = 0.5f;
        Ripples(top + 10, Height, Clear(Milk, 0.28f));
    }

    public void Ripples(float top, float bottom, SKColor colour, int count = 26, int pattern = 5)
    {
        var chance = new Random(pattern);
        for (int i = 0; i < count; i++)
        {
            // The fixed seed repeats the same ripples for the same pattern. One depth sets both
            // size and place: near 0 a ripple is 40 wide at the top, near 1 it is 130 wide at the
            // bottom.
            float depth = chance.NextSingle(), width = 40 + depth * 90, x = chance.NextSingle() * Width;
            Put((pen, tone) => pen.Mark(Shape.Box(-width / 2, 0, width, 4 + depth * 3, 4), tone), colour, (x, top + depth * (bottom - top), 1));
        }
    }

    /// <summary>The way of light that the sun or the moon lays on the water.</summary>
    public void Glitter(float x, float top, float bottom, SKColor colour)
    {
        if (!HasOwnSky) PutGlitter(x, top, bottom, colour);
    }

    void PutGlitter(float x, float top, float bottom, SKColor colour)
    {
        var chance = new Random(5);
        const int Bars = 15;
        for (int i = 0; i < Bars; i++)
        {
            float width = 34 + i * 7 + chance.Next(50), left = x - width / 2 + chance.Next(-22, 22);
            // From the first bar to the last, the opacity falls from 0.85 to 0.22 while the bars
            // tend to widen.
            pen.Mark(Shape.Box(left, top + 10 + i * (bottom - top) / Bars, width, 5 + i * 0.28f, 5), Clear(colour, 0.85f - i * 0.045f));
        }
    }

    /// <summary>A row of waves with light crests, one behind the other from top to bottom.</summary>
    public void Waves(float y, float height, float length, SKColor colour, float shift = 0)
    {
        StepNearer(y);
        if (light is not null) colour = Mix(colour, light.Water[^1], 0.55f);
        // Rounding makes whole waves fill the width: 1280 / 100 gives 13 waves of about 98.5. A
        // length of twice the width or more would give 0 waves and an endless step.
        int count = (int)MathF.Round(Width / length);
        float step = Width / count;
        SKPath edge = Shape.Build(b =>
        {
            b.MoveTo(-2 * step + shift, y);
            // Two spare waves on either side keep the edges covered for a shift of up to two
            // steps.
            for (int i = -2; i < count + 2; i++)
            {
                float x = i * step + shift;
                b.CubicTo(x + step * 0.3f, y, x + step * 0.42f, y - height, x + step * 0.62f, y - height);
                b.CubicTo(x + step * 0.82f, y - height, x + step * 0.8f, y, x + step, y);
            }
            b.LineTo(Width + 3 * step, Height + 20);
            b.LineTo(-3 * step, Height + 20);
            b.Close();
        });
        // Drawn first and 5 higher, so that only a thin crest shows above the body.
        Pen.Mark(edge.Move(0, -5), Clear(Milk, 0.5f));
        Pen.Gradient(edge, y - height, y + height * 2 + 90, Mix(colour, Pal.Sky, 0.16f), Mix(colour, Shade(colour), 0.4f));
    }

    /// <summary>A beach below the water: foam, wet sand, dry sand.</summary>
    public void Beach(SKColor sand, params float[] heights)
    {
        SKPath wet = Ridge(heights), dry = Ridge([.. heights.Select(y => y + 34)]);
        // Min throws without heights, so at least one is needed.
        float top = heights.Min();
        Pen.Mark(wet.Move(0, -12), Clear(Milk, 0.75f));
        Pen.Gradient(wet, top, Height, Mix(sand, Shade(sand), 0.7f), Mix(sand, Clay, 0.6f));
        Pen.Gradient(dry, top + 30, Height, Mix(sand, Linen, 0.4f), sand, Mix(sand, Clay, 0.3f));
    }
}
