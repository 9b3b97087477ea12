using System.Reflection;

namespace Brotevo;

/// <summary>The land behind the level. When Kiro comes into a stretch with another one, that fades in.</summary>
sealed class Outlook : SceneObject
{
    const float FadeSeconds = 1;

    static readonly IReadOnlyDictionary<string, Vista> vistas = typeof(Vistas).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Where(field => field.FieldType == typeof(Vista)).ToDictionary(field => field.Name, field => (Vista)field.GetValue(null)!);

    public Outlook(LevelMap map) : base("Outlook", order: -1000)
    {
        var lands = new Dictionary<string, SceneObject>();
        foreach (string name in map.Stretches.Select(stretch => stretch.Vista).Distinct())
        {
            Vista vista = vistas.GetValueOrDefault(name) ?? throw new FormatException($"No land \"{name}\". There are: {string.Join(", ", vistas.Keys)}");
            lands[name] = new SceneObject(name, active: lands.Count == 0) { new Panorama(vista, CameraFollow.HalfHeight / 360) };
            Add(lands[name]);
        }
        Add(new Change { map = map, lands = lands });
    }

    sealed class Change : Component
    {
        public required LevelMap map;
        public required Dictionary<string, SceneObject> lands;

        string shown = "";

        protected override void OnAfterFrame()
        {
            string now = map.StretchAt((int)Camera.Position.X).Vista;
            if (now == shown) return;
            SceneObject next = lands[now];
            if (shown == "")
            {
                foreach (SceneObject land in lands.Values) land.Active = land == next;
            }
            else
            {
                SceneObject before = lands[shown];
                next.StopTweens();
                next.Active = true;
                next.ToFront();
                next.Alpha = 0;
                next.FadeTo(1, FadeSeconds).Then(() => before.Active = before == next);
            }
            shown = now;
        }
    }
}
