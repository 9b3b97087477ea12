namespace Kelmo.Games.ParesDeAnimais;

/// <summary>Heads in the grass, the shore before them, and all panels around the play.</summary>
sealed class GameScene
{
    const float Darkest = 0.55f;

    readonly Shore shore = new();
    readonly SceneObject grid = new("Grid");
    readonly OD1_UIController ui;

    GameScene() => ui = new() { shore = shore, grid = grid, wildSource = Sounds.Effect("birds") };

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new Prop(Pictures.Waterhole), Nightfall(), grid, shore,
        new Foreground(Front.Reeds, Corner.Left, Daylight.Evening, size: 0.42f), new Foreground(Front.Reeds, Corner.Right, Daylight.Evening, size: 0.42f),
        IdleHelp.HowToPair(ui.Left, () => ui.First, () => ui.IsFree, right: () => ui.Next),
        new Canvas("Game") { ui, ui.Furniture(), OD1_TutorialAnim.Make(shore, ui.Begin) },
    ];

    /// <summary>The evening passes with the clock. The heads in the grass stay bright.</summary>
    SceneObject Nightfall()
    {
        var dark = new SceneObject("Nightfall") { new Curtain(Night) { Touchable = false } };
        dark.Add(new EachFrame(() => dark.Alpha = Darkest * (1 - (float)ui.sec / PairTable.Seconds)));
        return dark;
    }
}
