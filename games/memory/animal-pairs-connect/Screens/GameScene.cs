namespace Kelmo.Games.ParesNaArca;

/// <summary>The ark by lantern light: stalls on the right, a large bed on the left, and all panels around the play.</summary>
sealed class GameScene
{
    readonly Bed bed = new();
    readonly SceneObject grid = new("Grid");
    readonly OD_UIController ui;

    GameScene() => ui = new() { bed = bed, grid = grid, wildSource = Sounds.Effect("rain") };

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new Prop(Pictures.Room), bed, grid,
        new SceneObject("First help", order: 5) { new IdleHelp(ui.ShowFirstWay, first: 3) { Runs = () => ui.IsNew && ui.IsFree && ui.First is null } },
        IdleHelp.HowToPair(ui.Free, () => ui.First, () => ui.IsFree && (ui.First is not null || !ui.IsNew), right: () => ui.Next),
        new Canvas("Game") { ui, ui.Furniture(), OD_TutorialAnim.Make(bed, ui.Begin) },
    ];
}
