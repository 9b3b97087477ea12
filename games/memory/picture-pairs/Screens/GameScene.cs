namespace Kelmo.Games.MesaPosta;

/// <summary>In the land of the week: the table, and over it the shelf; and all panels around the play.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        var ui = new PSP1_UIController();
        scene.Add(new Prop(StoryLook.Now.MildLand), ui.Board.Shelf, ui.Board.Table);
        scene.Add(new SceneObject("Board") { ui.Board });
        scene.Add(IdleHelp.HowToPair(ui.Board.Shelf.Cells, () => ui.Board.First, () => ui.Board.IsFree, right: () => ui.Board.Next));
        var canvas = new Canvas("Game") { ui, ui.Furniture() };
        scene.Add(canvas);
        if (PSP1_GameManager.instance.tutorialDone) ui.CloseTutorial();
        else canvas.Add(PSP1_Tutorial.Make(ui.Board.Shelf, ui.CloseTutorial));
    }
}
