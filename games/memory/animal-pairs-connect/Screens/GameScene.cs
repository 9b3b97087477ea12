namespace Kelmo.Games.ParesNaArca;

/// <summary>The ark cut open: floors with stalls, hay below, Noah's family at the sides, and all panels around the play.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        var hay = new Hay();
        var grid = new SceneObject("Grid");
        Term[] won = Texts.Story("won");
        OD_UIController ui = null!;
        ui = new OD_UIController
        {
            hay = hay, grid = grid, wildSource = Sounds.Effect("rain"),
            levelVictory = [.. won.Select((text, level) => new EndPanel(Texts.Get("found"), text.Now, next: () => ui.goNextLevel(), shows: LastPicture.Next(level + 1)))],
            defeat = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui.RestartLevel(), leave: () => ui.QuitGame(), why: LastPicture.NobodySleeps()),
        };
        scene.Add(
            new Prop(Pictures.Room),
            new SceneObject("Giraffe", at: (478, -282), scale: 1.2f) { new AnimalView(Animals.Giraffe) },
            new Person(Cast.Noah with { InRight = Held.Lantern, Head = Head.Cap, HeadCloth = Lake }, at: (-556, -280), scale: 1.05f),
            new Person(Cast.NoahsWife with { InRight = Held.CookingPot }, at: (556, -280), scale: 1.05f),
            grid, hay,
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(ui.Free, () => ui.IsFree && ui.First is null, most: 1) },
            new Canvas("Game") { ui, ui.Furniture(), OD_TutorialAnim.Make(hay, ui.Begin) });
    }
}
