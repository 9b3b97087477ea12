using System.Reflection;

namespace Kelmo.Games.Generics;

/// <summary>
/// The lands behind a level, by the names of the art kit's <see cref="Vistas"/> and those of <see cref="Lands"/>, each in its
/// stretch's light. Where the view comes into a stretch with another one, that fades in.
/// </summary>
public sealed class Outlook : SceneObject
{
    const float FadeSeconds = 1.2f;

    static readonly IReadOnlyDictionary<string, Vista> vistas = new[] { typeof(Vistas), typeof(Lands) }.SelectMany(table => table.GetFields(BindingFlags.Public | BindingFlags.Static))
        .Where(field => field.FieldType == typeof(Vista)).ToDictionary(field => field.Name, field => (Vista)field.GetValue(null)!);

    readonly Dictionary<(string, Daylight), SceneObject> lands = [];
    (string, Daylight) shown;

    /// <param name="scale">How large a unit of the art kit is in this world.</param>
    public Outlook(LevelMap map, float scale) : base("Outlook", order: -1000)
    {
        foreach (var (name, light) in map.Stretches.Select(LandOf).Distinct())
        {
            Vista vista = vistas.GetValueOrDefault(name) ?? throw new FormatException($"No land \"{name}\". There are: {string.Join(", ", vistas.Keys)}");
            var land = new SceneObject(light == Daylight.Noon ? name : $"{name} {light}", active: lands.Count == 0) { new Panorama(vista.In(light), scale) };
            land.IsFarOff = lands.Count > 0;
            Add(lands[(name, light)] = land);
        }
        Add(new EachFrame(() => Show(LandOf(map.StretchAt((int)Camera.Position.X)))));
    }

    static (string, Daylight) LandOf(Stretch stretch) => (stretch.Vista, stretch.Light);

    void Show((string, Daylight) land)
    {
        if (land == shown) return;
        SceneObject next = lands[land];
        SceneObject? before = lands.GetValueOrDefault(shown);
        shown = land;
        foreach (SceneObject it in lands.Values.Where(it => it != next && it != before)) it.Active = false;
        next.StopTweens();
        next.Active = true;
        next.ToFront();
        next.Alpha = 1;
        if (before is null) return;
        before.StopTweens();
        before.Alpha = 1;                                             // whoever turns back at once sees no hole in the sky
        next.Alpha = 0;
        next.FadeTo(1, FadeSeconds).Then(() => before.Active = false);
    }
}
