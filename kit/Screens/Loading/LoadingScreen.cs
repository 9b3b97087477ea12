using Kelmo.Games.Generics;

namespace Kelmo;

/// <summary>
/// Lies over everything while something takes long: Kiro and a lamb walk over a meadow. It keeps taps off from the first moment,
/// but a short wait shows nothing at all.
/// </summary>
public sealed class LoadingScreen : Canvas
{
    /// <summary>Seconds that nobody minds.</summary>
    public const float Patience = 0.5f;

    const float MeadowHeight = 360;

    static readonly Picture meadow = Land.Strip(land =>
    {
        land.Hill(Mix(Meadow, Mint, 0.6f), 110, 80, 40, 30, 60, 90);
        land.Hill(Meadow, 130, 120, 110, 130, 160, 150);
        land.Put(Growth.Tuft, Mix(Meadow, Olive, 0.6f), (120, 250, 1), (390, 320, 1.3f), (970, 300, 1.1f), (1180, 240, 0.9f));
        land.Put(Growth.Flower, Coral, (210, 320, 1), (1090, 330, 0.9f));
        land.Put(Growth.Flower, Milk, (250, 332, 0.8f), (840, 342, 0.8f));
    }, height: MeadowHeight);

    /// <param name="patience">With 0 it is there at once: for a screen of its own, that lies over nothing.</param>
    /// <param name="way">Shows how much is done already; that goes before a screen that shows nothing.</param>
    /// <param name="leave">For who doesn't want to wait.</param>
    public LoadingScreen(float patience = Patience, Func<WayHome>? way = null, Action? leave = null, bool active = true)
        : base("Loading screen", active, order: way is null ? 4000 : 4010)
    {
        Add(new SceneObject("Cover") { new Curtain(Clear(Sky, 0)) });
        Add(new ShownLate(patience, () => new SceneObject("Picture")
        {
            new SceneObject("Sky") { new Curtain(Mix(Sky, Milk, 0.45f)) },
            new Prop(meadow, at: Place.Bottom(MeadowHeight / 2)),
            new SceneObject("Words", at: (0, 170)) { new Label(Texts.Get("one-moment"), Ui.Title(54)) },
            way is null ? Walkers() : new SceneObject("Way", at: Place.Bottom(MeadowHeight - 110), scale: MathF.Min(1, Camera.ScreenSize.X / 820)) { way() },
            leave is null ? [] : [TopRow.Home(leave)],
        }));
    }

    static SceneObject Walkers() => new("Walkers", at: Place.Bottom(MeadowHeight - 150), scale: 1.4f)
    {
        new SceneObject("Kiro", at: (80, 0)) { new FigureView(Cast.Kiro, Gesture.Walk) },
        new SceneObject("Lamb", at: (-70, 0)) { Animals.Lamb.Moving() },
    };
}

/// <summary>Makes its picture only when its object has been shown for a while. Behind the parents' gate nobody waits.</summary>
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
        if (!Dravon.UI.ParentalController.m_open) waited += Time.RealDelta;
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
