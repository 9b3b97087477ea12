namespace Kelmo.Games.EliasEliseu2;

/// <summary>The mountain, and in front of it the lever; when that has been pulled, dice, their sum and the numbers in its place.</summary>
static class GameScene
{
    const float NumbersAt = -296, NumbersApart = 122, Reach = 44, KiroSize = 1, MeadowAt = -128, NearMeadowAt = -72, LeverSize = 1.35f;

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
            Sum = sum, Air = new SceneObject("Air", order: 12),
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
        SceneObject handle = Lever(lever, level), meadow = new Prop(Mountain.InFront, at: (0, MeadowAt)),
            work = new("Work", active: false)
            {
                new SceneObject("Sum", sum.Place.At, sum.Place.Size) { new SceneObject("Row") { new PopIn(Die.Seconds), sum.Ground(), places, level.unknown }, dice },
                new SceneObject("Numbers") { new SlidesIn(new(0, -300), seconds: 0.6f), numbers },
            };
        EE2_UIController ui = null!;
        ui = new EE2_UIController
        {
            victoryGO = new EndPanel(Texts.Get($"won.{index + 1}"), Texts.Get($"told.{index + 1}"), leave: () => ui.QuitGame(), next: () => ui.CloseVictory(), shows: WonPictures.Of(index)),
        };
        scene.Add(Mountain.Of(board, index), new SceneObject("Footsteps") { footsteps }, kiro, new SceneObject("View") { new NearView(board, ahead: index == 1 ? 6 : 9) });
        SceneObject howFar = new("How far", order: 15);
        howFar.Add(new IdleHelp(() => new PointingHand(howFar.ToOwn(numbers[level.Answer(slots[^1])!.Value].WorldPosition), howFar.ToOwn(places[^1].WorldPosition)) { Drags = true }, patience: 3) { Runs = () => level.ShowsResult });
        scene.Add(new Canvas
        {
            ui, level, meadow, handle, work, level.Air,
            new EachFrame(() =>
            {
                if (work.Active == level.IsCounting) return;
                (work.Active, handle.Active) = (level.IsCounting, !level.IsCounting);
                meadow.SlideTo(new(0, level.IsCounting ? NearMeadowAt : MeadowAt), 0.6f, Ease.InOutSine);
            }),
            TopRow.Pause(ui.PauseGame),
            new SceneObject("Voice") { voice },
            new CheckButton(() => level.Wrong, at: Place.BottomRight(92, 202))
            {
                Comes = () => level.IsAsking && slots.All(slot => slot.value is not null), ComingHome = 0,
                Mark = slot => ((EE2_SlotInfo)slot).ShowWrong(),
                OnJudged = wrong => { if (wrong.Count > 0) level.CountMistake(); },
                OnRight = level.Go,
                OnWrong = wrong => level.StartAnew(wrong.Cast<EE2_SlotInfo>()),
            },
            new SceneObject("How to pull", order: 15) { new IdleHelp(() => new PointingHand(lever.WorldPosition + new Vector2(0, 92 * LeverSize)), first: 0.7f) { Runs = () => level.CanPull } },
            new SceneObject("Hint", order: 15)
            {
                IdleHelp.HowToDrag(numbers, places[..^1], () => level.IsAsking && !level.ShowsResult, fits: (number, place) => place.Get<EE2_SlotInfo>() is { value: null } slot && level.Answer(slot) == number.Get<EE2_PieceBehaviour>().value),
            },
            howFar,
            new SceneObject("Panels", order: 20) { ui.victoryGO, ui.MakePausePanel() },
        });
    }

    static SceneObject Kiro(Board board)
    {
        var view = new FigureView(Cast.Kiro) { Also = [.. Strides.All, Gesture.Cheer, Gesture.Oops] };
        return new("Kiro", board.Tiles[0].At, KiroSize) { view, new Strides(view), new EE2_CharacterController(view) { Board = board } };
    }

    /// <summary>The dice lie beside it, until it throws them into the air.</summary>
    static SceneObject Lever(SceneObject arm, EE2_LevelController level)
    {
        float[] lying = [-190, 186, 356];
        var beckon = new Beckon();
        return new("Lever")
        {
            new SlidesIn(new(0, -400), seconds: 0.6f),
            level.Dice.Select((_, i) => new Prop(Pictures.Dice[i][4 - i], at: (lying[i], -266)) { Angle = 9 - i * 19 }),
            new SceneObject("Raven", at: (-430, -310), scale: 1.4f) { new AnimalView(Animals.Raven) },
            new SceneObject("Box", at: (0, -276), scale: LeverSize) { beckon, arm, new Prop(Pictures.LeverBox) },
            new SceneObject("Pull", at: (0, -200)) { new TapArea(860, 320), new Tap(level.PullLever) },
            new EachFrame(() => beckon.Enabled = level.CanPull),
        };
    }
}
