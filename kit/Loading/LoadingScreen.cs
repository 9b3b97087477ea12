using SkiaSharp;

namespace Kelmo;

/// <summary>
/// Lies over everything while something takes long: Kiro and a lamb walk over a meadow. It keeps taps off from the first moment,
/// but a short wait shows nothing at all.
/// </summary>
public sealed class LoadingScreen : Canvas
{
    /// <summary>Seconds that nobody minds.</summary>
    public const float Patience = 0.5f;

    static readonly Picture meadow = Pen.Draw(pen =>
    {
        SKPath far = Shape.Oval(260, 900, 1300, 880), near = Shape.Oval(-200, 1110, 1700, 1000);
        pen.Gradient(far, 20, 300, Mix(Meadow, Mint, 0.75f), Mix(Meadow, Mint, 0.3f));
        pen.Gradient(near, 110, 400, Mix(Meadow, Mint, 0.25f), Meadow);
        foreach (var (x, y, size) in new[] { (-520f, 210f, 1f), (-250f, 300f, 1.3f), (330f, 290f, 1.1f), (540f, 220f, 0.9f) })
            Land.Tuft(pen, x, y, size, Mix(Meadow, Olive, 0.6f));
        foreach (var (x, y, size, colour) in new[] { (-430f, 300f, 1f, Coral), (-390f, 312f, 0.8f, Milk), (450f, 316f, 1f, Lilac), (200f, 322f, 0.8f, Milk) })
            Land.Flower(pen, x, y, size, colour);
    }, SKRect.Create(-640, 0, 1280, 360));

    /// <param name="patience">With 0 it is there at once: for a screen of its own, that lies over nothing.</param>
    /// <param name="way">Shows how much is done already.</param>
    public LoadingScreen(float patience = Patience, Func<SceneObject>? way = null, bool active = true) : base("Loading screen", active, order: 4000)
    {
        Add(new SceneObject("Cover") { new Curtain(Clear(Sky, 0)) { Touchable = true } });
        Add(new ShownLate(patience, () => new SceneObject("Picture")
        {
            new SceneObject("Sky") { new Curtain(Mix(Sky, Milk, 0.45f)) },
            new Prop(meadow, at: Place.Bottom(360)),
            new SceneObject("Words", at: (0, 170)) { new Label(Texts.Get("one-moment"), Ui.Title(54)) },
            way?.Invoke() ?? new SceneObject("Walkers", at: (0, -150), scale: 1.4f)
            {
                new SceneObject("Kiro", at: (80, 0)) { new FigureView(Cast.Kiro, Gesture.Walk) },
                new SceneObject("Lamb", at: (-70, 0)) { Animals.Lamb.Moving() },
            },
        }));
    }
}

/// <summary>Makes its picture only when its object has been shown for a while.</summary>
sealed class ShownLate(float patience, Func<SceneObject> build) : Component
{
    const float FadeSeconds = 0.25f;

    SceneObject? picture;
    float waited;

    protected override void OnEnabled()
    {
        waited = 0;
        if (patience == 0) Object.Add(picture = build());
    }

    protected override void OnFrame()
    {
        waited += Time.RealDelta;
        if (picture is not null || waited < patience) return;
        picture = build();
        picture.Alpha = 0;
        Object.Add(picture);
        picture.FadeTo(1, FadeSeconds).InRealTime();
    }

    protected override void OnDisabled()
    {
        picture?.Destroy();
        picture = null;
    }
}

/// <summary>Hops on the spot, also while the game stands still.</summary>
sealed class Hop(float height = 26, float seconds = 0.55f) : Component
{
    float time, ground;

    protected override void OnCreated() => ground = Object.Y;

    protected override void OnFrame()
    {
        time = (time + Time.RealDelta / seconds) % 1;
        Object.Y = ground + height * 4 * time * (1 - time);
    }
}
