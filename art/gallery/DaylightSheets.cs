/*
 * Shows lands and panoramas in other light than noon. At makes the sheet of one hour from the
 * Picture fields of Scenery; the static constructor adds each panorama at four hours, which fills
 * one row, and Seen flattens its layers.
 */
using System.Reflection;

namespace Art.Gallery;

/// <summary>Lands at five times of the day; noon stands on the sheet "scenery".</summary>
static class DaylightSheets
{
    static readonly Sheet dawn = At(Daylight.Dawn), evening = At(Daylight.Evening), night = At(Daylight.Night), storm = At(Daylight.Storm);

    static readonly Sheet vistas = new("daylight-panoramas", 400, 225, columns: 4);

    static DaylightSheets()
    {
        // Each public static field of Vistas must hold a Vista, since the cast throws on anything
        // else; At skips what is no Picture.
        foreach (FieldInfo field in typeof(Vistas).GetFields(BindingFlags.Static | BindingFlags.Public))
            foreach (Daylight hour in new[] { Daylight.Dawn, Daylight.Evening, Daylight.Night, Daylight.Storm })
                vistas.Add($"{field.Name}, {hour}", Seen(((Vista)field.GetValue(null)!).In(hour)));
    }

    static Sheet At(Daylight hour)
    {
        var sheet = new Sheet("daylight-" + hour.ToString().ToLowerInvariant(), 400, 225, columns: 6) { Background = Linen };
        foreach (FieldInfo field in typeof(Scenery).GetFields(BindingFlags.Static | BindingFlags.Public))
            if (field.GetValue(null) is Picture land) sheet.Add(field.Name, land.In(hour));
        return sheet;
    }

    static Picture Seen(Vista vista) => Pen.Draw(pen =>
    {
        // The sky sets the frame: what reaches past it in the other layers is cut off.
        pen.Canvas.ClipRect(vista.Sky.Bounds);
        foreach (Picture layer in new[] { vista.Sky, vista.Far, vista.Middle, vista.Near }) layer.Draw(pen.Canvas);
    }, vista.Sky.Bounds);
}
