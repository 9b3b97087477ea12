namespace Kelmo.Games.HistoriaNaama2;

/// <summary>Naaman stands inside the hill before the first lattice, and Kiro points at what is behind it.</summary>
static class MenuScene
{
    public static readonly AudioClip Song = Sounds.Music("happy-walk", new Dress(Shift: 3, Pace: 0.92, Lead: "horn"));

    public static void Build(Scene scene)
    {
        var menu = new HN2_MenuManager { music = Song };
        scene.Add(
            new SceneObject("Menu") { menu },
            new Prop(Caves.Menu),
            new SceneObject("Beam", at: (250, Hill.Ground), scale: 0.9f) { new Beam() },
            new Prop(Pictures.Daylight, at: (250, -130), scale: 1.25f), new Prop(Pictures.TapGate, at: (250 - 90 * 1.25f, -130 + 118 * 1.25f), scale: 1.25f),
            new Person(Cast.Naaman, at: (-270, -290), scale: 1.9f, Gesture.Think), new Person(Cast.Kiro, at: (-20, -300), scale: 1.5f, Gesture.Point),
            new StartMenu(() => menu.GoToScene("Tutorial"), WayOut.ToShelf));
    }
}

/// <summary>Whoever comes here begins the walk anew.</summary>
public sealed class HN2_MenuManager : PanelMenu
{
    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        HN2_GameManager.Reset();
    }
}
