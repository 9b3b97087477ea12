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
        int side = stage.Solver.Side;
        float panelSide = Paintings.Side / side;
        var board = new TileBoard(stage.Picture, side, side, at: Door.Middle, edge: Pictures.Bevel(panelSide));
        SceneObject gap = new("Gap") { new TapArea(panelSide, panelSide) { Touchable = false }, new Prop(Pictures.Opening(panelSide)) };
        var boy = new Person(Cast.Kiro, kiro, scale: 1.7f, Gesture.Idle, also: [Gesture.Cheer, Gesture.Walk]);
        string words = Texts.Get($"said.{number + 1}");
        var said = new PaperRoll(Place.Bottom(86), scale: 0.7f) { new SpokenText(words) { Delay = 0.8f }, new SceneObject("Text") { new Label(words, Ui.Reading(720, 48)) } };
        said.Active = false;
        CVV1_GameManager game = null!;
        SceneObject door = Door.Build(stage.Gap, out Action<float> openTo);
        game = new CVV1_GameManager
        {
            board = board, Solver = stage.Solver, moves = stage.Moves, gap = gap, initialTimer = stage.Seconds, gameplayMusic = MenuScene.Music,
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
        SceneObject hint = new("Hint", order: 5);
        hint.Add(new IdleHelp(HowToPush) { Runs = () => game.IsPlaying });
        game.statePanel.Add(game.youLosePanel);
        foreach (Tile panel in board.Tiles) panel.Object.Add(new CVV1_Swipe(panelSide, () => game.FreeWay(panel), way => game.Push(panel, way)));
        scene.Add(
            door, new SceneObject("Opening", at: Door.Middle) { new Prop(Pictures.Daylight, scale: Paintings.Side / 236), gap }, board, new Prop(Pictures.Handle, at: (Pictures.DoorRight - 30, -10), name: "Handle") { new Sway(4, 3.4f) },
            new Prop(Ui.Framed(board.Whole, GoalSide, GoalSide), goal, name: "Goal"), boy, new Lantern(() => game.Left, lantern),
            new Canvas
            {
                game, TopRow.Pause(Stage.SceneOf(number)),
                hint, said, game.nextStageButton, game.statePanel,
            });

        // Begins to push the next panel into the gap; the child finishes it.
        PointingHand HowToPush()
        {
            Tile panel = board.At(stage.Solver.Next(game.Order)!.Value);
            Vector2 from = board.ToWorld(board.PlaceOf(panel.Cell)), to = from + game.FreeWay(panel) * panelSide * 0.6f;
            return new PointingHand(new Vector2[3]) { Drags = true, Lifts = way => panel.Object.Nudge = way, Moving = () => [hint.ToOwn(from), hint.ToOwn(to), hint.ToOwn(from)] };
        }
    }
}
