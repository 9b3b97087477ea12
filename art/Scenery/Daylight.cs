using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Art;

/// <summary>Noon is how all backgrounds are drawn. At dusk, later than in the evening, only lamps and windows are bright.</summary>
public enum Daylight { Dawn, Noon, Evening, Night, Storm, Dusk }

/// <summary>Shows a picture at another time of the day. Each is painted once: <c>Scenery.Galilee.In(Daylight.Evening)</c></summary>
public static class Daylights
{
    static readonly ConditionalWeakTable<Picture, ConcurrentDictionary<Daylight, Picture>> known = [];
    static readonly ConditionalWeakTable<Vista, ConcurrentDictionary<Daylight, Vista>> vistas = [];

    /// <summary>A land gets the sky, sun, windows and water of that hour; anything else only its light.</summary>
    public static Picture In(this Picture picture, Daylight hour) =>
        hour == Daylight.Noon ? picture : known.GetOrCreateValue(picture).GetOrAdd(hour, _ => Land.Again(picture, Lighting.Of(hour)) ?? Lit(picture, Lighting.Of(hour)));

    public static Vista In(this Vista vista, Daylight hour) =>
        hour == Daylight.Noon ? vista : vistas.GetOrCreateValue(vista).GetOrAdd(hour, _ => new Vista(vista.Sky.In(hour), vista.Far.In(hour), vista.Middle.In(hour), vista.Near.In(hour)));

    static Picture Lit(Picture picture, Lighting light) => new(canvas =>
    {
        using SKColorFilter filter = light.Filter(1);
        using var paint = new SKPaint { ColorFilter = filter };
        int saved = canvas.SaveLayer(picture.Bounds, paint);
        picture.Draw(canvas);
        canvas.RestoreToCount(saved);
    });
}
