namespace Art;

/// <summary>What fills the water.</summary>
static class Surface
{
    /// <summary>A little wider than the screen.</summary>
    const float Width = 1284;

    static readonly Dictionary<(float, Picture?, Daylight), Picture> stills = [];
    static readonly Dictionary<(float, float, Daylight), Picture> wilds = [];

    /// <summary>The mirror: what stands above the horizon, upside down and a little darker. Its upper edge is at 0.</summary>
    public static Picture Still(float depth, Picture? behind, Daylight hour) => Kept(stills, (depth, behind, hour), () => Pen.Draw(pen =>
    {
        SKPath all = Shape.Box(-Width / 2, 0, Width, depth, 0);
        SKColor[] colours = hour == Daylight.Noon ? [Mix(Sky, Milk, 0.45f), Mix(Sky, Lake, 0.3f), Mix(Lake, Sky, 0.3f)] : Lighting.Of(hour).Water;
        pen.Canvas.ClipRect(all.Bounds);
        pen.Gradient(all, 0, depth, colours);
        if (behind is not null)
        {
            int saved = pen.Canvas.Save();
            pen.Canvas.Scale(1, -1);
            pen.Canvas.Translate(0, depth - 360);                     // its horizon comes to 0
            behind.Draw(pen.Canvas);
            pen.Canvas.RestoreToCount(saved);
            pen.Gradient(all, 0, depth, Clear(colours[0], 0.22f), Clear(colours[^1], 0.42f), Clear(colours[^1], 0.72f));
        }
        var chance = new Random(5);
        for (int i = 0; i < 26; i++)
        {
            float near = chance.NextSingle(), width = 40 + near * 110;
            pen.Mark(Shape.Box((chance.NextSingle() - 0.5f) * Width, 8 + near * depth, width, 3.5f + near * 3, 4), Clear(Milk, 0.26f));
        }
    }, new SKRect(-Width / 2, 0, Width / 2, depth)));

    /// <summary>Waves of one layer, light at their crests.</summary>
    /// <param name="near">From 0 on the horizon to 1; more is close in front of everything, and dark.</param>
    public static Picture Wild(float depth, float near, Daylight hour) => Kept(wilds, (depth, near, hour), () =>
    {
        SKColor deep = hour switch
        {
            Daylight.Noon => Mix(Mix(Sky, Milk, 0.12f), Mix(Lake, Denim, 0.2f), 0.1f + 0.85f * near),
            Daylight.Storm => Mix(Mix(Denim, Lilac, 0.34f), Mix(Mix(Denim, Lake, 0.45f), Night, 0.55f), near),
            _ => Mix(Lighting.Of(hour).Water[1], Lighting.Of(hour).Water[3], 0.2f + 0.8f * near),
        };
        if (near > 1) deep = Mix(deep, Mix(Night, Cocoa, 0.5f), 0.5f);
        return Land.Sized(Width, depth, land =>
        {
            land.Backdrop(Mix(deep, Sky, 0.34f), deep, Mix(deep, Night, 0.22f), Mix(deep, Night, 0.34f));
            land.Ripples(24, depth, Clear(Milk, 0.14f), 20, pattern: (int)(near * 8) + 3);
            land.Grain(0.7f);
        });
    });

    static Picture Kept<T>(Dictionary<T, Picture> all, T key, Func<Picture> paint) where T : notnull
    {
        lock (all) return all.TryGetValue(key, out Picture? known) ? known : all[key] = paint();
    }
}
