namespace Kelmo.Games.ParesNaArca;

/// <summary>The ark by lantern light: stalls on the right, a large bed on the left, and all panels around the play.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        var bed = new Bed();
        var grid = new SceneObject("Grid");
        Term[] won = Texts.Story("won");
        OD_UIController ui = null!;
        ui = new OD_UIController
        {
            bed = bed, grid = grid, wildSource = Sounds.Effect("rain"),
            levelVictory = [.. won.Select((text, level) => new EndPanel(Texts.Get("found"), text.Now, next: () => ui.goNextLevel(), shows: LastPicture.Next(level + 1)))],
            defeat = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui.RestartLevel(), leave: () => ui.QuitGame(), why: LastPicture.NobodySleeps()),
        };
        scene.Add(
            new Prop(Pictures.Room),
            bed, grid,
            new SceneObject("First help", order: 5) { new IdleHelp(ui.ShowFirstWay, first: 3) { Runs = () => ui.IsNew && ui.IsFree && ui.First is null } },
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(ui.Free, () => !ui.IsNew && ui.IsFree && ui.First is null, most: 1) },
            new Canvas("Game") { ui, ui.Furniture(), OD_TutorialAnim.Make(bed, ui.Begin) });
    }
}
