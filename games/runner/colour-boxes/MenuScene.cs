namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>Midnight in the prison: Paul and Silas sing.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: -3, Pace: 0.9, Lead: "horn"));

    /// <summary>Who has seen the explanation isn't held up by it again.</summary>
    static readonly PerRun<bool> isExplained = new(false);

    public static void Build(Scene scene)
    {
        var menu = new PSP2_MenuManager { music = music };
        scene.Add(
            new Prop(Scenery.Prison.In(Daylight.Night)),
            new Person(Cast.Paul, at: (-420, -320), scale: 1.7f, Gesture.Sit),
            new Person(Cast.Silas, at: (-200, -330), scale: 1.7f, Gesture.Sit),
            new Prop(Pictures.Box(SignedColour.Yellow), at: (390, -240), scale: 1.15f),
            new Person(Cast.Nuva, at: (390, -240), scale: 1.6f, Gesture.Wave),
            new SceneObject("Menu") { menu },
            new StartMenu(Begin, () => LoadingManager.Scene.Load("GameSelection")));

        void Begin()
        {
            menu.GoToScene(isExplained.Value ? "Game" : "Tutorial");
            isExplained.Value = true;
        }
    }
}

/// <summary>The first screen, with its music and its ways on.</summary>
sealed class PSP2_MenuManager : PanelMenu;
