using System.Reflection;

namespace Kelmo.Games.Generics;

/// <summary>
/// The lands behind a level, by the names of the art kit's <see cref="Vistas"/>. Where the view comes into a stretch with
/// another one, that fades in.
/// </summary>
public sealed class Outlook : SceneObject
{
    const float FadeSeconds = 1.2f;

    static readonly IReadOnlyDictionary<string, Vista> vistas = typeof(Vistas).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Where(field => field.FieldType == typeof(Vista)).ToDictionary(field => field.Name, field => (Vista)field.GetValue(null)!);

    readonly Dictionary<string, SceneObject> lands = [];
    string shown = "";

    /// <param name="scale">How large a unit of the art kit is in this world.</param>
    public Outlook(LevelMap map, float scale) : base("Outlook", order: -1000)
    {
        foreach (string name in map.Stretches.Select(stretch => stretch.Vista).Distinct())
        {
            Vista vista = vistas.GetValueOrDefault(name) ?? throw new FormatException($"No land \"{name}\". There are: {string.Join(", ", vistas.Keys)}");
            Add(lands[name] = new SceneObject(name, active: lands.Count == 0) { new Panorama(vista, scale) });
            lands[name].IsFarOff = lands.Count > 1;
        }
        Add(new EachFrame(() => Show(map.StretchAt((int)Camera.Position.X).Vista)));
    }

    void Show(string name)
    {
        if (name == shown) return;
        SceneObject next = lands[name];
        SceneObject? before = lands.GetValueOrDefault(shown);
        shown = name;
        foreach (SceneObject land in lands.Values.Where(land => land != next && land != before)) land.Active = false;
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
