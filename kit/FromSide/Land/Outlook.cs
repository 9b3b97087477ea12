using System.Reflection;

namespace Kelmo.Games.Generics;

/// <summary>
/// The lands behind a level, by the names of the art kit's <see cref="Vistas"/>, <see cref="Lands"/> and <see cref="Rivers"/>, each in its
/// stretch's light. Where the view comes into a stretch with another one, that fades in.
/// </summary>
public sealed class Outlook : SceneObject
{
    const float FadeSeconds = 1.2f;

    /// <summary>So far ahead the next land is expected; somebody who runs needs two seconds for it.</summary>
    const int Sight = 16;

    /// <summary>Behind him it is less: few turn round.</summary>
    const int Back = 8;

    static readonly IReadOnlyDictionary<string, Vista> vistas = new[] { typeof(Vistas), typeof(Lands), typeof(Rivers) }.SelectMany(table => table.GetFields(BindingFlags.Public | BindingFlags.Static))
        .Where(field => field.FieldType == typeof(Vista)).ToDictionary(field => field.Name, field => (Vista)field.GetValue(null)!);

    readonly Dictionary<(string, Daylight), SceneObject> lands = [];
    (string, Daylight) shown;

    /// <param name="scale">How large a unit of the art kit is in this world.</param>
    /// <param name="distant">What stands on the horizon of a stretch's land, counted from the middle of the screen.</param>
    public Outlook(LevelMap map, float scale, Func<Stretch, SceneObject>? distant = null) : base("Outlook", order: -1000)
    {
        foreach (Stretch stretch in map.Stretches.DistinctBy(LandOf))
        {
            var (name, light) = LandOf(stretch);
            Vista vista = Land(name);
            var land = new SceneObject(light == Daylight.Noon ? name : $"{name} {light}", active: lands.Count == 0) { new Panorama(vista.In(light), scale, distant?.Invoke(stretch)) };
            (land.IsFarOff, land.ComesAt) = (lands.Count > 0, stretch.From);
            Add(lands[(name, light)] = land);
        }
        (string, Daylight) ahead = default, behind = default;
        Add(new EachFrame(() =>
        {
            int x = (int)Camera.Position.X;
            Show(LandOf(map.StretchAt(x)));
            bool isNew = Expect(LandOf(map.StretchAt(x + Sight)), ref ahead) | Expect(LandOf(map.StretchAt(x - Back)), ref behind);
            if (!isNew) return;
            foreach (var (land, it) in lands)
                if (land != shown && land != ahead && land != behind) Scenes.LeaveBehind(it);      // each takes as much as six screens
        }));
    }

    /// <summary>The land of that name; for who reads one from a file and wants to tell where a mistake is.</summary>
    public static Vista Land(string name) => vistas.GetValueOrDefault(name) ?? throw new FormatException($"No land \"{name}\". There are: {string.Join(", ", vistas.Keys)}");

    /// <summary>One that was left behind may have been forgotten, and takes a moment to paint.</summary>
    bool Expect((string, Daylight) land, ref (string, Daylight) known)
    {
        if (land == known) return false;
        known = land;
        Scenes.PaintAhead(lands[land]);
        return true;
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
