using SkiaSharp;

namespace Engine;

/// <summary>Can be reached and pressed by keys alone, as buttons are.</summary>
public interface IKeyable : IClickable;

/// <summary>
/// For a screen that is used without a mouse: Tab goes to the next line or button, Shift+Tab back, Enter or the space bar presses
/// it, and a ring shows where one is. What a panel covers is left out. It stands first in the scene: then Enter is for the ringed
/// button, and not for another one that has this key.
/// </summary>
public sealed class KeyFocus(SKColor colour, SKColor edge) : Component
{
    SceneObject? now, ring;

    /// <summary>Where one is, unless it is a line that is written into.</summary>
    public SceneObject? Now => ring.Alive() ? now : null;

    /// <summary>Goes on from a thing, or begins.</summary>
    internal void Go(SceneObject? from, int way)
    {
        List<SceneObject> stops = Stops;
        if (stops.Count == 0) return;
        int at = from is null ? -1 : stops.IndexOf(from);
        SceneObject next = stops[at < 0 ? (way > 0 ? 0 : ^1) : (at + way + stops.Count) % stops.Count];
        Leave();
        if (next.Components.OfType<InputField>().FirstOrDefault() is InputField field)
        {
            field.Select();
            return;
        }
        World.Current.Input.Writer = null;
        now = next;
        now.Add(ring = new SceneObject("Focus") { new Ring(next.Find<Visual>()!.Bounds, colour, edge) });
    }

    protected override void OnFrame()
    {
        if (World.Current.Scenes.Loaded[^1] != Object.Scene || World.Current.Input.Writer is not null || Input.Pointer.WentDown || Now?.Find<Visual>()?.IsFree == false) Leave();
        if (World.Current.Scenes.Loaded[^1] != Object.Scene) return;  // keys are for what lies over it
        if (Input.Pressed(Key.Tab)) Go(Now, Input.Held(Key.Shift) ? -1 : 1);
        else if (Now is not null && (Takes(Key.Enter) || Takes(Key.Space))) Press(Now);
    }

    protected override void OnDisabled() => Leave();

    /// <summary>What stands within a line, such as the eye that shows a password, comes after the lines and buttons; ways out come last.</summary>
    List<SceneObject> Stops =>
    [
        .. Object.Scene!.Objects.SelectMany(it => it.Tree())
            .Where(it => it.IsActive && it.Components.Any(CanBeChosen) && it.Find<Visual>()!.IsFree)
            .OrderBy(it => it.Components.Any(c => c is Button { Key: Key.Escape }) ? 2 : it.Parent?.Components.Any(c => c is InputField) == true ? 1 : 0),
    ];

    static bool CanBeChosen(Component it) => it is Button { Interactable: true } or InputField or IKeyable or Tap { ByKeys: true } && it.IsRunning;

    static bool Takes(Key key) => Input.Pressed(key) && World.Current.Input.Answer(key);

    static void Press(SceneObject it)
    {
        foreach (IClickable able in it.Components.OfType<IClickable>().ToArray()) able.OnClick(Input.Pointer);
    }

    void Leave()
    {
        if (ring.Alive()) ring.Destroy();
        now = ring = null;
    }

    sealed class Ring(SKRect around, SKColor colour, SKColor edge) : Visual
    {
        const float Apart = 7, Width = 7, EdgeWidth = 13, Corner = 26, Round = 130;

        readonly SKPath path = Around(SKRect.Inflate(around, Apart, Apart));

        public override IEnumerable<Picture> Pictures => [];

        public override SKRect Bounds => SKRect.Inflate(path.Bounds, EdgeWidth, EdgeWidth);

        public override void Draw(Painter painter)
        {
            painter.Draw(path, EdgeWidth, edge, Object);
            painter.Draw(path, Width, colour, Object);
        }

        static SKPath Around(SKRect area)
        {
            float least = MathF.Min(area.Width, area.Height);
            using var builder = new SKPathBuilder();
            builder.AddRoundRect(new SKRoundRect(area, least < Round ? least / 2 : Corner));
            return builder.Detach();
        }
    }
}
