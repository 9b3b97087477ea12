/*
 * Builds and runs the scene of one stage. The constructor makes the board, the door and the gap
 * and hands them to a CVV1_GameManager, which keeps the rules; All then lays everything out for
 * the scene. Swipes on panels go to the manager's Push, and the manager gets Open as the action
 * for a whole picture, which moves the door, Kiro and the spoken words. While nobody plays on,
 * HowToPush supplies a hand that shows a push.
 */
namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>The door with one of its pictures, a lantern at its left, and Kiro, who wants to go through.</summary>
sealed class StageScene
{
    /// <summary>The picture is seen for so long before the words cover its foot.</summary>
    const float Admired = 1.4f;

    /// <summary>The whole picture hangs on the wall, small.</summary>
    const float GoalSide = 196;

    static readonly Vector2 lantern = new(-494, -352), kiro = new(516, -322), goal = new(530, 196);

    readonly int number;
    readonly Stage stage;
    readonly float panelSide;
    readonly TileBoard board;
    readonly SceneObject door, gap, said, hint = new("Hint", order: 5);
    readonly Action<float> openTo;
    readonly Person boy = new(Cast.Kiro, kiro, scale: 1.7f, Gesture.Idle, also: [Gesture.Cheer, Gesture.Walk]);
    readonly CVV1_GameManager game;

    /// <summary>
    /// Number and stage are set first, because Said and Lost read the number. Lost is built before
    /// the manager exists: its buttons reach for it only when pressed.
    /// </summary>
    StageScene(int number)
    {
        this.number = number;
        stage = Stage.All[number];
        int side = stage.Solver.Side;
        // 264 for two panels in a row, 176 for three.
        panelSide = Paintings.Side / side;
        board = new(stage.Picture, side, side, at: Door.Middle, edge: Pictures.Bevel(panelSide));
        door = Door.Build(stage.Gap, out openTo);
        gap = new("Gap") { new TapArea(panelSide, panelSide) { Touchable = false }, new Prop(Pictures.Opening(panelSide)) };
        said = Said();
        said.Active = false;
        SceneObject lost = Lost();
        game = new()
        {
            number = number, board = board, Solver = stage.Solver, moves = stage.Moves, gap = gap, initialTimer = stage.Seconds, gameplayMusic = MenuScene.Music,
            nextStageButton = new WayOn(() => GoTo(Stage.SceneOf(number + 1)), WayOn.Corner) { Active = false },
            youLosePanel = lost, statePanel = new SceneObject("State", active: false) { lost },
            opens = Open,
        };
        hint.Add(new IdleHelp(HowToPush, patience: 3) { Runs = () => game.IsPlaying });
        // The free way is asked for at the swipe and not stored, since it changes with each move
        // of the gap.
        foreach (Tile panel in board.Tiles) panel.Object.Add(new CVV1_Swipe(panelSide, () => game.FreeWay(panel), way => game.Push(panel, way)));
    }

    public static void Build(Scene scene, int number) => scene.Add(new StageScene(number).All());

    /// <summary>
    /// Daylight is drawn 236 wide, so Side / 236 stretches it over the whole painting, behind the
    /// panels.
    /// </summary>
    SceneObject[] All() =>
    [
        door,
        new("Opening", at: Door.Middle) { new Prop(Pictures.Daylight, scale: Paintings.Side / 236), gap },
        board,
        new Prop(Pictures.Handle, at: (Pictures.DoorRight - 30, -10), name: "Handle") { new Sway(4, 3.4f) },
        new Prop(Ui.Framed(board.Whole, GoalSide, GoalSide), goal, name: "Goal"),
        boy,
        new Lantern(() => game.Left, lantern),
        new Canvas { game, TopRow.Pause(Stage.SceneOf(number)), hint, said, game.nextStageButton, game.statePanel },
    ];

    /// <summary>What Jesus said comes on a roll of paper, once the picture is whole.</summary>
    PaperRoll Said()
    {
        // Stages count from 0 but their texts from 1: stage 0 says "said.1".
        string words = Texts.Get($"said.{number + 1}");
        return new(Place.Bottom(86), scale: 0.7f)
        {
            new SpokenText(words) { Delay = 0.8f }, new SceneObject("Text") { new Label(words, Ui.Reading(720, 48)) },
        };
    }

    EndPanel Lost() =>
        new(Texts.Get("lost"), Texts.Get("lost.text"), again: () => GoTo(Stage.SceneOf(number)), leave: () => GoTo("Menu"), why: Pictures.WhyLost());

    void GoTo(string scene) => game.GoToScene(scene);

    void Open()
    {
        // Opens as far as the next stage begins, so the door doesn't jump between scenes: 9 to 26,
        // 26 to 48, and 80 after the last.
        openTo(number + 1 < Stage.All.Length ? Stage.All[number + 1].Gap : Stage.LastGap);
        boy.View.WalkTo(kiro with { X = 418 }, seconds: 1).Then(() => boy.View.Do(Gesture.Cheer));
        game.Object.Later(Admired, () => said.Active = true);
    }

    /// <summary>Whoever is led sees a right push, and does it after the hand. Else it only loosens some panel beside the light.</summary>
    PointingHand HowToPush()
    {
        int[] free = [.. stage.Solver.Beside(game.Missing.Cell)];
        // Next gives nothing for a whole picture, and Value would then throw; the hint runs only
        // while the game is played, when a push is still to be made.
        Tile panel = board.At(Led.Now ? stage.Solver.Next(game.Order)!.Value : free[Chance.Whole(0, free.Length)]);
        Vector2 from = board.ToWorld(board.PlaceOf(panel.Cell)), to = from + game.FreeWay(panel) * panelSide * (Led.Now ? 0.6f : 0.14f);
        // A right push ends towards the gap; mere loosening comes back to where it began.
        Vector2[] way = Led.Now ? [from, to] : [from, to, from];
        // The array only tells how many points there are. Moving supplies them, turned from world
        // coordinates into the hint's own, while the panel's nudge follows the hand.
        return new PointingHand(new Vector2[way.Length]) { Drags = true, Lifts = far => panel.Object.Nudge = far, Moving = () => [.. way.Select(hint.ToOwn)] };
    }
}
