namespace Kelmo.Games.EliasEliseu2;

/// <summary>The mountain, and in front of it the dice, their sum, and ravens who hold the numbers.</summary>
static class GameScene
{
    const float SumAt = -180, NumbersAt = -311, NumbersApart = 98, Reach = 44, KiroSize = 0.86f;

    public static void Build(Scene scene)
    {
        int index = EE2_GameManager.instance.GetLevelIndex();
        Board board = Board.Read()[index];
        var sum = new Sum(index);
        SceneObject[] dice = [.. Enumerable.Range(0, sum.Dice).Select(i => Die.Build(Pictures.Dice[i], at: (sum.DieAt(i), 0)))];
        EE2_SlotInfo[] slots = [.. Enumerable.Range(0, sum.Dice + 1).Select(i => new EE2_SlotInfo(sum.SlotLook(i)))];
        SceneObject kiro = Kiro(board), lever = new("Arm") { new Prop(Pictures.Lever) };
        var voice = new SpokenText();
        var footsteps = new Footsteps(kiro.Get<EE2_CharacterController>());
        var level = new EE2_LevelController
        {
            Footsteps = footsteps, Voice = voice,
            lever0 = lever, Dice = [.. dice.Select(die => die.Get<Die>())], slots = slots,
            unknown = new Prop(Pictures.UnknownDie, at: (sum.DieAt(sum.Dice - 1), 0), name: "Unknown", active: false),
        };
        SceneObject[] places = [.. slots.Select((slot, i) => new SceneObject("Slot", at: (sum.SlotAt(i), 0))
        {
            slot, new DropPlace { room = int.MaxValue, onTaken = piece => level.PutNumber(piece.Object.Get<EE2_PieceBehaviour>(), slot) },
            sum.RoomAround(i),
        })];
        SceneObject[] numbers = [.. Enumerable.Range(0, Pictures.Numbers.Length).Select(value => new SceneObject($"Number {value}", at: ((value - 4.5f) * NumbersApart, NumbersAt))
        {
            new Image(Pictures.Numbers[value]) { Touchable = true }, new EE2_PieceBehaviour { value = value },
            new DragPiece { targets = places, returns = true, remembers = true, reach = Reach, runs = () => EE2_GameManager.instance.isPlaying },
        })];
        SceneObject handle = Lever(lever, level);
        EE2_UIController ui = null!;
        ui = new EE2_UIController
        {
            objectiveGO = Lesson.Build(index, close: () => ui.CloseObjective()),
            victoryGO = new EndPanel(Texts.Get($"won.{index + 1}"), Texts.Get($"told.{index + 1}"), leave: () => ui.QuitGame(), next: () => ui.CloseVictory(), shows: WonPictures.Of(index)),
        };
        scene.Add(new Prop(Mountain.Of(board, index)), new SceneObject("Footsteps") { footsteps }, kiro);
        scene.Add(new Canvas
        {
            ui, level,
            TopRow.Pause(ui.PauseGame),
            new SceneObject("Voice") { voice },
            new SceneObject("Sum", at: (0, SumAt), scale: sum.Size) { sum.Ground(), dice.Select((die, i) => new Prop(Pictures.DiePlaces[i], die.Position)), places, level.unknown, dice },
            new SceneObject("Ravens") { numbers.Select(number => new Prop(Pictures.Raven, number.Position + new Vector2(-2, 62), scale: 0.56f)) },
            new SceneObject("Numbers") { numbers },
            handle,
            new CheckButton(() => level.Wrong, at: Place.BottomRight(74, 92))
            {
                Comes = () => level.IsAsking && slots.All(slot => slot.value is not null), ComingHome = 0,
                Mark = slot => ((EE2_SlotInfo)slot).ShowWrong(),
                OnJudged = wrong => { if (wrong.Count > 0) level.CountMistake(); },
                OnRight = level.Go,
                OnWrong = wrong => level.StartAnew(wrong.Cast<EE2_SlotInfo>()),
            },
            new SceneObject("How to pull", order: 15) { new IdleHelp(() => new PointingHand(handle.WorldPosition + new Vector2(0, 90)), first: 0.7f) { Runs = () => level.CanPull } },
            new SceneObject("Hint", order: 15)
            {
                IdleHelp.HowToDrag(numbers, places, () => level.IsAsking, fits: (number, place) => place.Get<EE2_SlotInfo>() is { value: null } slot && level.Answer(slot) == number.Get<EE2_PieceBehaviour>().value),
            },
            new SceneObject("Panels", order: 20) { ui.objectiveGO, ui.victoryGO, ui.MakePausePanel() },
        });
    }

    static SceneObject Kiro(Board board)
    {
        var view = new FigureView(Cast.Kiro) { Also = [.. Strides.All, Gesture.Cheer, Gesture.Oops] };
        return new("Kiro", board.Tiles[0].At, KiroSize) { view, new Strides(view), new EE2_CharacterController(view) { Board = board } };
    }

    /// <summary>It draws the eyes to itself when the dice wait for it.</summary>
    static SceneObject Lever(SceneObject arm, EE2_LevelController level)
    {
        var beckon = new Beckon();
        return new("Lever", Place.BottomLeft(84, 100))
        {
            new SceneObject("Box") { beckon, arm, new Prop(Pictures.LeverBox) },
            new SceneObject("Pull", at: (0, 30)) { new TapArea(150, 220), new Tap(level.PullLever) },
            new EachFrame(() => beckon.Enabled = level.CanPull),
        };
    }
}
