namespace Kelmo.Games.Generics;

/// <summary>
/// The dark behind a panel that can be opened and closed again and again. It falls and lifts softly, and the way back waits until the panel
/// has been seen: so not even the quickest fingers make the screen flicker.
/// </summary>
public sealed class Dusk(float opacity) : Curtain(Clear(Cocoa, 0))
{
    const float Seconds = 0.5f, Seen = 0.45f;

    /// <summary>Once the way back is chosen, nothing else on the panel is.</summary>
    readonly SceneObject cover = new("Cover", active: false, order: 900) { new TapArea(4000, 4000) };

    float depth;
    double came;
    Action? back;
    bool goesBack;

    /// <summary>Before a photo: what is left of it when a panel was just closed would lie over the picture for good.</summary>
    public static void Lift() => Scenes.Find<Dawn>()?.Object.Alpha = 0;

    /// <summary>For the button that closes the panel. A press that comes too early is kept, not lost.</summary>
    public Action WhenSeen(Action close) => () =>
    {
        back = close;
        cover.Active = true;
    };

    protected override void OnCreated() => Object.Add(cover);

    protected override void OnEnabled()
    {
        (came, back, goesBack, depth, cover.Active) = (Time.RealNow, null, false, 0, false);
        if (Scenes.Find<Dawn>() is not Dawn before) return;
        depth = before.Depth / opacity;
        before.Object.Parent!.Destroy();
    }

    protected override void OnFrame()
    {
        depth = MathF.Min(1, depth + Time.RealDelta / Seconds);
        Colour = Clear(Cocoa, opacity * depth);
        if (back is not Action close || Time.RealNow - came < Seen) return;
        (back, goesBack) = (null, true);
        close();
    }

    /// <summary>The panel may go at once, and with it its scene: the last of the dark belongs to the game.</summary>
    protected override void OnDisabled()
    {
        if (goesBack && Object.Alpha > 0) Scenes.Active.Add(new Canvas(order: PauseScenes.Above) { new SceneObject("Dawn") { new Dawn(opacity * depth) } });
    }

    sealed class Dawn(float depth) : Curtain(Clear(Cocoa, depth))
    {
        public float Depth { get; private set; } = depth;

        protected override void OnCreated() => Touchable = false;

        protected override void OnFrame()
        {
            Depth -= Time.RealDelta / Seconds;
            if (Depth > 0) Colour = Clear(Cocoa, Depth);
            else Object.Parent!.Destroy();
        }
    }
}
