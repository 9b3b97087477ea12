namespace Kelmo.Games.ColourTheDrawing;

/// <summary>Drops above, the picture in the middle, snail and Nuva on the leaf in front.</summary>
static class GameScene
{
    static readonly Picture clearDrop = Pen.Draw(pen => pen.Fill(Shape.Drop(0, 0, 52), Mix(Sky, Milk, 0.6f), 9));

    public static void Build(Scene scene)
    {
        ACERTEASCORES_GameManager manager = ACERTEASCORES_GameManager.instance;
        var land = new Image();
        var picture = new SceneObject("DrawPicture", at: (0, -78)) { new DropPlace { room = int.MaxValue } };
        var ui = new ACERTEASCORES_UIController();
        var level = new ACERTEASCORES_LevelController
        {
            background = land, picture = picture, rowPlace = new SceneObject("Row", at: (-190, Glade.Ground + 18)), colorBar = new SceneObject("Drops"),
            okCheck = new SceneObject("Check mark", at: (244, 0), active: false) { new PopIn(), new Prop(Ui.Seal(Icon.Check, Olive, radius: 52)) },
            nuva = new Nuva(at: (400, Glade.Ground), scale: 1.55f), snail = new DyedSnail(at: (-490, Glade.Ground - 14), scale: 2.2f), sign = new SpokenSign(),
        };
        var play = new SceneObject("Round", active: manager.KnowsHow) { new WhenShown(level.SetLevel), new Canvas("Top") { TopRow.Pause(ui.PauseGame) } };
        SceneObject lesson = manager.KnowsHow ? new SceneObject("Lesson") : Lesson.Build(level, () => play.Active = true);
        scene.Add(
        [
            Glade.View(land), Glade.Later(), Glade.Roof(), Glade.Floor(),
            level.rowPlace, level.snail, level.nuva, picture, level.colorBar, level.okCheck, lesson,
            new SceneObject("Help", order: 5)
            {
                IdleHelp.HowToDrag(level.Drops, [picture], () => level.canPickColor, fits: (drop, _) => level.IsRight(drop), carried: clearDrop),
            },
            new Canvas("Game") { level, level.sign, ui, ui.MakePausePanel() },
            play,
        ]);
    }
}
