namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>The door with one of its pictures, a lantern at its left, and Kiro, who wants to go through.</summary>
static class StageScene
{
    /// <summary>The picture is seen for so long before the words cover its foot.</summary>
    const float Admired = 1.4f;

    /// <summary>The whole picture hangs on the wall, small.</summary>
    const float GoalSide = 196;

    static readonly Vector2 lantern = new(-494, -352), kiro = new(516, -322), goal = new(530, 196);

    public static void Build(Scene scene, int number)
    {
        Stage stage = Stage.All[number];
        var board = new TileBoard(stage.Picture, Solver.Side, Solver.Side, Material.Wood, at: Door.Middle, edge: Pictures.Bevel);
        SceneObject gap = new("Gap") { new TapArea(Carvings.Panel, Carvings.Panel) { Touchable = false }, new Prop(Pictures.Spill), new SceneObject("Beam", at: (0, -352), scale: 0.42f) { new Beam() } };
        var boy = new Person(Cast.Kiro, kiro, scale: 1.7f, Gesture.Idle, also: [Gesture.Cheer, Gesture.Walk]);
        string words = Texts.Get($"said.{number + 1}");
        var said = new PaperRoll(Place.Bottom(86), scale: 0.7f) { new SpokenText(words) { Delay = 0.8f }, new SceneObject("Text") { new Label(words, Ui.Reading(720, 48)) } };
        said.Active = false;
        CVV1_GameManager game = null!;
        SceneObject door = Door.Build(stage.Gap, out Action<float> openTo);
        game = new CVV1_GameManager
        {
            board = board, moves = stage.Moves, gap = gap, initialTimer = stage.Seconds, gameplayMusic = MenuScene.Music,
            nextStageButton = new WayOn(() => game.GoToScene(Stage.SceneOf(number + 1)), WayOn.Corner),
            youLosePanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => game.GoToScene(Stage.SceneOf(number)), leave: () => game.GoToScene("Menu"), why: Pictures.WhyLost()),
            statePanel = new SceneObject("State", active: false),
            opens = () =>
            {
                openTo(number + 1 < Stage.All.Length ? Stage.All[number + 1].Gap : Stage.LastGap);
                boy.View.WalkTo(kiro with { X = 418 }, seconds: 1).Then(() => boy.View.Do(Gesture.Cheer));
                game.Object.Later(Admired, () => said.Active = true);
            },
        };
        game.nextStageButton.Active = false;
        game.statePanel.Add(game.youLosePanel);
        foreach (Tile panel in board.Tiles) panel.Object.Add(new CVV1_Swipe(Carvings.Panel, () => game.FreeWay(panel), way => game.Push(panel, way)));
        board.Add(gap);
        scene.Add(
            door, Door.Behind(), board, new Prop(Pictures.Handle, at: (Pictures.DoorRight - 30, -10), name: "Handle") { new Sway(4, 3.4f) },
            new Prop(Ui.Framed(board.Whole, GoalSide, GoalSide), goal, name: "Goal"), boy, new Lantern(() => game.Left, lantern),
            new Canvas
            {
                game, TopRow.Pause(Stage.SceneOf(number)),
                new SceneObject("Hint", order: 5) { IdleHelp.HowToDrag(board.Tiles.Where(panel => game.FreeWay(panel) != default).Select(panel => panel.Object), [gap], () => game.IsPlaying, fits: (panel, _) => game.board.At(Solver.Next(game.Order)!.Value).Object == panel) },
                said, game.nextStageButton, game.statePanel,
            });
    }
}
