namespace Brotevo;

/// <summary>
/// The level has parts, and time passes between them: see <see cref="TimeLapse"/>. "+" in the level is where Kiro begins in the next part, which
/// is made of all stretches up to the next "+". Whoever has a talk "m_timePassage" in week.json ends a part; it tells how much time has passed.
/// </summary>
public abstract class PartsWeekManager : TalkingWeekManager
{
    const char Start = '+';

    /// <summary>The first part.</summary>
    public TimeLapse m_startScene = null!;

    readonly List<TimeLapse> parts = [];
    readonly List<string> passages = [];

    /// <summary>What grows in the middle of the clock.</summary>
    protected abstract Picture Grows { get; }

    protected abstract TimeLapse NewPart(SceneObject start, SceneObject clock);

    internal override void Dress(Scene scene, LevelMap map)
    {
        SceneObject clock = SkyClock.Showing(Grows);
        scene.Add(clock);
        var starts = map.Signs.Where(it => it.Sign is Sign.Hero or Start)
            .Select(it => (Foot: new Vector2(it.X + 0.5f, it.Y), map.StretchAt(it.X).From))
            .ToArray();
        foreach (var (i, (foot, from)) in starts.Index())
        {
            var place = new SceneObject("Start", foot);
            TimeLapse part = NewPart(place, clock);
            (part.m_timePassage, part.m_timeLapse) = (passages.ElementAtOrDefault(i) ?? "", Sounds.Effect("harp-up"));
            if (i > 0) parts[^1].m_nextScene = part;
            parts.Add(part);
            scene.Add(Room(from, i + 1 < starts.Length ? starts[i + 1].From : map.Width, part, place));
        }
        m_startScene = parts[0];
    }

    protected override void OnFirstFrame() => m_startScene.StarScene(false);

    /// <summary>What happens when somebody has finished: the clock turns, if he ends a part.</summary>
    private protected Action After(Cue cue)
    {
        if (!cue.Person.More.TryGetValue(nameof(TimeLapse.m_timePassage), out Term[]? passage)) return () => { };
        int part = passages.Count;
        passages.Add(passage[0].Now);
        return () => parts[part].CallNextScene();
    }

    /// <summary>Neither Kiro nor the view leaves it.</summary>
    static SceneObject Room(float from, float to, TimeLapse part, SceneObject start)
    {
        const float High = 80;
        return new SceneObject("Part", active: false)
        {
            part, start, new PartOfView { from = from, to = to },
            new[] { from - 1, to + 1 }.Select(x =>
                new SceneObject("Border", at: (x, High / 2), layer: Layers.Ground) { new BoxCollider(new Vector2(2, High)) }),
        };
    }
}

/// <summary>The camera stays in the part that is open.</summary>
sealed class PartOfView : Component
{
    public required float from, to;

    protected override void OnEnabled()
    {
        CameraFollow camera = Scenes.Find<CameraFollow>()!;
        (camera.m_leftLimit, camera.m_rightLimit) = (from + camera.HalfWidth, to - camera.HalfWidth);
    }
}
