/*
 * Puts one level together: the constructor reads the board and the sum for the level's index and
 * makes the objects, and All hangs them into the scene. From then on the level controller holds
 * the state the others go by: ChangePlaces follows its IsCounting to swap the lever for the sum, a
 * number dropped on a slot goes to its PutNumber, and the check button and the hints ask it what
 * is wrong or missing. Dragging waits for isPlaying, which EE2_UIController sets when the lesson
 * is closed.
 */
namespace Kelmo.Games.EliasEliseu2;

/// <summary>The mountain, and in front of it the lever; when that has been pulled, dice, their sum and the numbers in its place.</summary>
sealed class GameScene
{
    const float NumbersAt = -296, NumbersApart = 122, Reach = 44, MeadowAt = -128, NearMeadowAt = -72, LeverSize = 1.35f;

    readonly int index = EE2_GameManager.instance.GetLevelIndex();
    readonly SpokenText voice = new();
    readonly SceneObject arm = new("Arm") { new Prop(Pictures.Lever) }, meadow = new Prop(Mountain.InFront, at: (0, MeadowAt));
    readonly Board board;
    readonly Sum sum;
    readonly SceneObject kiro, lever, work;
    readonly SceneObject[] dice, places, numbers;
    readonly Footsteps footsteps;
    readonly EE2_LevelController level;
    readonly EE2_UIController ui;
    readonly CheckButton check;

    /// <summary>
    /// The order matters, as steps use fields set before them: numbers take places as their
    /// targets, level takes dice and slots, Tick and Lever bind methods of level at once, and
    /// Gameplay needs lever, work and check. Only lambdas may name a field that is still to come,
    /// such as ui in Objective and Won, for they read it when they are called.
    /// </summary>
    GameScene()
    {
        board = Board.Read()[index];
        sum = new(index);
        kiro = Kiro();
        footsteps = new(kiro.Get<EE2_CharacterController>());
        dice = [.. Enumerable.Range(0, sum.Dice).Select(i => Die.Build(Pictures.Dice[i], at: (sum.DieAt(i), 0)))];
        // One slot for each die and a last one for the result; slots[^1] in HowFar relies on that.
        places = [.. Enumerable.Range(0, sum.Dice + 1).Select(Slot)];
        numbers = [.. Enumerable.Range(0, Pictures.Numbers.Length).Select(Number)];
        level = new()
        {
            Footsteps = footsteps, Voice = voice, Sum = sum, Air = new SceneObject("Air", order: 12),
            lever0 = arm, Dice = [.. dice.Select(die => die.Get<Die>())], slots = [.. places.Select(place => place.Get<EE2_SlotInfo>())],
            unknown = new Prop(Pictures.UnknownDie, at: (sum.DieAt(sum.Dice - 1), 0), name: "Unknown", active: false),
        };
        check = Tick();
        (lever, work) = (Lever(), Work());
        ui = new() { objectiveGO = Objective(), gameplayGO = Gameplay(), victoryGO = Won() };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        Mountain.Of(board, index), new SceneObject("Footsteps") { footsteps }, kiro,
        new SceneObject("View") { new NearView(board, ahead: index == 1 ? 6 : 9) },
        new Canvas
        {
            ui, level, meadow, ui.gameplayGO, level.Air,
            TopRow.Pause(ui.PauseGame),
            new SceneObject("Voice") { voice },
            new SceneObject("Panels", order: 20) { ui.objectiveGO, ui.victoryGO, ui.MakePausePanel() },
        },
    ];

    SceneObject Gameplay() => new("Gameplay")
    {
        lever, work, new EachFrame(ChangePlaces),
        check, HowToPull(), HowToLay(), HowFar(),
    };

    SceneObject Kiro()
    {
        var view = new FigureView(Cast.Kiro) { Also = [.. Strides.All, Gesture.Cheer, Gesture.Oops] };
        return new("Kiro", board.Tiles[0].At) { view, new Strides(view), new EE2_CharacterController(view) { Board = board } };
    }

    /// <summary>The dice lie beside it, until it throws them into the air.</summary>
    SceneObject Lever()
    {
        // Room for three dice; a fourth would run past the array. They show five, four and three,
        // as face 4 - i is counted from 0, and are turned by 9, -10 and -29 degrees.
        float[] lying = [-190, 186, 356];
        var beckon = new Beckon();
        return new("Lever")
        {
            new SlidesIn(new(0, -400), seconds: 0.6f),
            dice.Select((_, i) => new Prop(Pictures.Dice[i][4 - i], at: (lying[i], -266)) { Angle = 9 - i * 19 }),
            new SceneObject("Raven", at: (-430, -310), scale: 1.4f) { new AnimalView(Animals.Raven) },
            new SceneObject("Box", at: (0, -276), scale: LeverSize) { beckon, arm, new Prop(Pictures.LeverBox) },
            new SceneObject("Pull", at: (0, -200)) { new TapArea(860, 320), new Tap(level.PullLever) },
            new EachFrame(() => beckon.Enabled = level.CanPull),
        };
    }

    SceneObject Work() => new("Work", active: false)
    {
        new SceneObject("Sum", sum.Place.At, sum.Place.Size)
        {
            new SceneObject("Row") { new PopIn(Die.Seconds), sum.Ground(), places, level.unknown }, dice,
        },
        new SceneObject("Numbers") { new SlidesIn(new(0, -300), seconds: 0.6f), numbers },
    };

    SceneObject Slot(int i)
    {
        var slot = new EE2_SlotInfo(sum.SlotLook(i));
        return new("Slot", at: (sum.SlotAt(i), 0))
        {
            // The place sets no limit of its own; what becomes of a number that lay there before
            // is up to PutNumber. level is read only at the drop, for the slots are made before
            // it.
            slot, new DropPlace { room = int.MaxValue, onTaken = piece => level.PutNumber(piece.Object.Get<EE2_PieceBehaviour>(), slot) },
            sum.RoomAround(i),
        };
    }

    /// <summary>
    /// 4.5 is the middle of 0 to 9, so the cards lie from -549 to 549. numbers[i] has the value i,
    /// on which HowFar counts.
    /// </summary>
    SceneObject Number(int value) => new($"Number {value}", at: ((value - 4.5f) * NumbersApart, NumbersAt))
    {
        new Image(Pictures.Numbers[value]) { Touchable = true }, new EE2_PieceBehaviour { value = value },
        new DragPiece { targets = places, returns = true, remembers = true, reach = Reach, runs = () => EE2_GameManager.instance.isPlaying },
    };

    /// <summary>The lever and the sum are never there together.</summary>
    void ChangePlaces()
    {
        // Asked in each frame, but goes on only when IsCounting has changed, else the meadow's
        // slide would begin anew each time.
        if (work.Active == level.IsCounting) return;
        (work.Active, lever.Active) = (level.IsCounting, !level.IsCounting);
        meadow.SlideTo(new(0, level.IsCounting ? NearMeadowAt : MeadowAt), 0.6f, Ease.InOutSine);
    }

    /// <summary>
    /// level.Wrong lists the slots that are judged wrong. OnJudged counts a mistake only if there
    /// is one in the list, and StartAnew gets the same slots back, cast to EE2_SlotInfo.
    /// </summary>
    CheckButton Tick() => new(() => level.Wrong, at: Place.BottomRight(92, 228))
    {
        Comes = () => level.IsAsking, Beckons = () => level.IsFull, ComingHome = 0,
        Praises = () => index == 0,                                   // later Kiro's steps tell it
        Mark = slot => ((EE2_SlotInfo)slot).ShowWrong(),
        OnJudged = wrong => { if (wrong.Count > 0) level.CountMistake(); },
        OnRight = level.Go,
        OnWrong = wrong => level.StartAnew(wrong.Cast<EE2_SlotInfo>()),
    };

    /// <summary>
    /// The lever's ball is drawn 92 above its pivot, and the box enlarges it by LeverSize, so the
    /// hand aims about 124 above arm.
    /// </summary>
    SceneObject HowToPull() => new("How to pull", order: 15)
    {
        new IdleHelp(() => new PointingHand(arm.WorldPosition + new Vector2(0, 92 * LeverSize)), first: 0.7f) { Runs = () => level.CanPull },
    };

    /// <summary>Whoever is led sees each number go to its place; else all that there is hops.</summary>
    SceneObject HowToLay()
    {
        return new("Hint", order: 15)
        {
            IdleHelp.HowToDrag(numbers, places, () => level.IsAsking && Led.Now && !ShowsResult() && level.Wrong.Any(), fits: Fits, leads: true),
            IdleHelp.HowToChoose([.. numbers, check], () => level.IsAsking && !Led.Now),
        };

        // Only an empty slot fits, with the number that is its answer. An Answer of null equals no
        // value, so such a slot gets no help.
        bool Fits(SceneObject number, SceneObject place) =>
            place.Get<EE2_SlotInfo>() is { value: null } slot && level.Answer(slot) == number.Get<EE2_PieceBehaviour>().value;
    }

    bool ShowsResult() => level.ShowsResult && Led.Now;

    /// <summary>The number for the golden frame.</summary>
    SceneObject HowFar()
    {
        SceneObject hint = new("How far", order: 15);
        hint.Add(new IdleHelp(Hand, patience: 3) { Runs = ShowsResult });
        return hint;

        PointingHand Hand()
        {
            // Needs an answer for the last slot, or .Value throws; so ShowsResult may be true only
            // when there is one.
            SceneObject number = numbers[level.Answer(level.slots[^1])!.Value];
            Vector2 grip = new(16, -30);                              // below the digit, which has to be seen
            return new(hint.ToOwn(number.WorldPosition) + grip, hint.ToOwn(places[^1].WorldPosition) + grip) { Drags = true };
        }
    }

    SceneObject Objective() => Lesson.Of(index, close: () => ui.CloseObjective());

    EndPanel Won() => new(Texts.Get($"won.{index + 1}"), Texts.Get($"told.{index + 1}"),
        leave: () => ui.QuitGame(), next: () => ui.CloseVictory(), shows: WonPictures.Of(index));
}
