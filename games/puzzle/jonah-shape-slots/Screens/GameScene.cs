/*
 * Builds the scene of the current level and ties its parts together. The constructor makes
 * stretches, slots and market, then the level controller that works on these same objects, then
 * the buttons and panels that call it; All puts them into the scene. A dropped arrow goes to the
 * controller's PieceClicked, and the check button asks it what is wrong and either sends Jonah
 * walking or clears the wrong slots. What beckons or shines is worked out from the controller's
 * state and not stored here.
 */
namespace Kelmo.Games.JonasFormas;

/// <summary>Jonah's way, on which each stretch waits for its arrow; below it the market.</summary>
sealed class GameScene
{
    const float JonahSize = 0.86f, MarketAt = -292, CellApart = 124, ButtonX = 70;

    /// <summary>Before what covers the level while wrong arrows are shown: a lost one can be begun again at once.</summary>
    const int Front = 1000;

    static readonly Picture goal = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Oval(0, 0, 34, 18), Coral, 5);
        pen.Mark(Shape.Oval(0, 0, 17, 9), Milk);
    });

    /// <summary>
    /// Index and settings are read once, while the scene is built. They stay the same when winning
    /// moves the manager on to the next level.
    /// </summary>
    readonly int index = HJ2_GameManager.instance.GetLevelIndex();
    readonly HJ2_LevelSettings settings = HJ2_GameManager.instance.GetCurrentLevel();
    readonly HeartRow hearts = TopRow.Hearts(HJ2_LevelController.Hearts);
    readonly SceneObject market = new("Market pieces");
    readonly Leg[] legs;
    readonly SceneObject[] slots;
    readonly HJ2_LevelController level;
    readonly HJ2_UIController ui;
    readonly CheckButton check;
    readonly SceneObject newMarket;

    GameScene()
    {
        // Stretch i runs from corner i to corner i + 1, so five pieces need six corners.
        legs = [.. Enumerable.Range(0, settings.NumberPiecesToComplete).Select(i => new Leg(settings.Corners[i], settings.Corners[i + 1]))];
        // The slots' drop handlers use the level, which doesn't exist yet. That works because they
        // read the field only when something is dropped.
        slots = [.. legs.Select(Slot)];
        market.Add(Enumerable.Range(0, HJ2_LevelController.MarketCells).Select(Cell));
        level = new() { currentLevel = settings, marketDisplay = market, piecesDisplay = slots, lifeDisplay = hearts };
        // This and the new market bind methods of the level at once, so they must come after it is
        // made.
        check = Tick();
        newMarket = NewMarket();
        // The panels are made before ui is assigned. Their handlers must therefore be lambdas such
        // as () => ui.CloseLevel(); a bare ui.CloseLevel would be bound while ui is still null.
        ui = new()
        {
            historyGO = Story(), levelGO = Card(), objectiveGO = Objective(), helpGO = Help(),
            victoryGO = [.. Texts.Story("won").Select(Won)], defeatGO = Lost(),
        };
    }

    bool IsSea => index == HJ2_LevelSettings.Sea;

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    /// <summary>
    /// Called on the finished object, so here methods of ui and level can be bound directly.
    /// </summary>
    SceneObject[] All() =>
    [
        Ground.Build(index),
        new("Path") { legs, new Prop(goal, settings.Corners[^1]) },
        new("Slots") { slots, new EachFrame(ShowNext) },
        Jonah(),
        new("Sea") { new SoundWhile(Sounds.Effect("waves"), () => !IsSea) { Volume = 0.12f } },
        new Canvas
        {
            ui, level,
            TopRow.Pause(ui.PauseGame), hearts,
            new SceneObject("Help", Place.TopRight(60, 58)) { new RoundButton(Icon.Help, Plum, ui.OpenHelp, radius: 44) },
            market, newMarket, TakeBack(), check, HowToLay(),
            new FirstSight(Texts.Get("market"), SignButton.Look(Pictures.DrawNewArrows, Lake), NeedsMarket, at: Place.Top(62)),
            new SceneObject("Panels", order: Front) { ui.levelGO, ui.objectiveGO, ui.helpGO, ui.victoryGO, ui.defeatGO, ui.MakePausePanel() },
        },
        .. ui.historyGO is SceneObject story ? [new Canvas { story }] : Array.Empty<SceneObject>(),
    ];

    /// <summary>
    /// The offset 2.5 centres a row of six: cells 0 to 5 lie from -310 to 310. The image starts
    /// without a picture.
    /// </summary>
    static SceneObject Cell(int i) => new("Cell", at: ((i - 2.5f) * CellApart, MarketAt)) { new Image() };

    SceneObject Slot(Leg leg, int i)
    {
        var empty = new Prop(Pictures.EmptySlot(settings.ColorType), name: "Empty");
        var slot = new Slot { Number = i, Empty = empty, Leg = leg };
        // Room is unlimited so that a stretch that already holds an arrow still takes a drop and
        // passes it to the level.
        return new("Slot", at: leg.Middle) { empty, slot, new DropPlace { room = int.MaxValue, onTaken = piece => level.PieceClicked(piece.Object, slot) } };
    }

    SceneObject Jonah()
    {
        // As a fish he has no figure and no strides, so the walking controller is given null for
        // the view.
        if (IsSea) return new("Jonah") { new Prop(Pictures.JonahFish, scale: 0.78f), new HJ2_CharacterController(settings, null) };
        var view = new FigureView(Cast.Jonah) { Also = [.. Strides.All, Gesture.Cheer] };
        return new("Jonah", scale: JonahSize) { view, new Strides(view), new HJ2_CharacterController(settings, view) };
    }

    /// <summary>For who is led the first stretch shines for which an arrow lies ready, as the hand shows it; if there is none, the first without an arrow.</summary>
    void ShowNext()
    {
        // Null when nothing can be laid or nobody is led, and then no stretch shines.
        Slot? next = level.CanLay && Led.Now ? level.NextSlot ?? level.Slots.FirstOrDefault(slot => slot.Piece is null) : null;
        // All stretches are set in each frame, so the light goes out on the last one without a
        // separate step.
        foreach (Slot slot in level.Slots) slot.Leg.IsNext = slot == next;
    }

    /// <summary>Other arrows can be had at any time. To who is led it beckons when nothing in the market fits.</summary>
    SceneObject NewMarket()
    {
        var beckon = new Beckon();
        return new("New market", Place.BottomLeft(ButtonX, 70))
        {
            new SceneObject("Market") { beckon, new SignButton(Pictures.DrawNewArrows, Lake, level.SwitchMarketPieces) { Key = Key.Space } },
            new EachFrame(() => beckon.Enabled = Led.Now && NeedsMarket()),
        };
    }

    /// <summary>
    /// True only while arrows can be laid, so nothing beckons during judging or walking.
    /// </summary>
    bool NeedsMarket() => level.CanLay && !level.MarketHelps;

    /// <summary>It is seen only while there is something to take.</summary>
    SceneObject TakeBack()
    {
        SceneObject button = new("Button") { new RoundButton(Icon.Undo, Lake, level.RestartPieces, radius: 46) { Key = Key.Backspace } };
        return new("Take back", Place.BottomLeft(ButtonX + 112, 70))
        {
            button, new EachFrame(() => button.Active = level.Slots.Any(slot => slot.Piece is not null)),
        };
    }

    /// <summary>While a child is led it only comes when all arrows lie there: small children press what they see, and it costs a heart.</summary>
    CheckButton Tick() => new(() => level.Wrong, at: Place.BottomRight(84, 104))
    {
        Comes = () => level.CanLay && (level.IsFull || !Led.Now), Beckons = () => level.IsFull,
        Mark = slot => Mark((Slot)slot),
        OnJudged = level.Judge,
        OnRight = () => HJ2_CharacterController.instance.CanWalk(slots),
        OnWrong = wrong => { foreach (Component slot in wrong) ((Slot)slot).Clear(); },
    };

    /// <summary>What is wrong shakes; where nothing lies there is nothing to shake.</summary>
    static void Mark(Slot slot)
    {
        if (slot.Held is not SceneObject piece) return;
        piece.ShakePosition(8, 1);
        piece.Add(new Prop(Ui.Wrong, at: (34, 34), scale: 1.5f, order: 20) { new PopIn(seconds: 0.25f) });
    }

    /// <summary>Whoever is led sees each arrow go to its stretch; else all that there is hops.</summary>
    SceneObject HowToLay()
    {
        // The three hints shut each other out: led with a helpful market shows a drag, led without
        // one points to the market button, and not led shows what can be chosen. The drag hint
        // also ends once nothing is wrong any more.
        return new("Hint", order: 15)
        {
            IdleHelp.HowToDrag(Counting(), Next(), () => level.CanLay && level.MarketHelps && Led.Now && level.Wrong.Any(), fits: Fits, leads: true),
            new IdleHelp(() => new PointingHand(newMarket.WorldPosition)) { Runs = () => Led.Now && NeedsMarket() },
            IdleHelp.HowToChoose(Things(), () => level.CanLay && !Led.Now),
            new Stuck(() => level.Slots.Count(slot => slot.Piece is not null), () => level.CanLay),
        };

        // Runs anew at each pass, so it yields the pieces that lie in the market at that moment.
        // The check button joins only when the row is full.
        IEnumerable<SceneObject> Things()
        {
            foreach (SceneObject it in level.Market.Append(newMarket)) yield return it;
            if (level.IsFull) yield return check;
        }

        IEnumerable<SceneObject> Counting() => level.Market.Where(piece => settings.Counts(PieceOf(piece)));

        // Yields one slot, or none when NextSlot is null, since each of these objects has a Slot.
        IEnumerable<SceneObject> Next() => slots.Where(slot => slot.Get<Slot>() == level.NextSlot);

        // Counting looks only at the piece; here the number of the stretch decides too.
        bool Fits(SceneObject piece, SceneObject slot) => settings.Fits(PieceOf(piece), slot.Get<Slot>().Number);

        static Piece PieceOf(SceneObject piece) => piece.Get<HJ2_PiecesBehaviour>().Piece;
    }

    /// <summary>
    /// May be null, and then the level begins with its card.
    /// </summary>
    SceneObject? Story() => Stories.Of(index, atEnd: () => ui.CloseHistory());

    SceneObject Card() => LevelCard.Build(index, settings, market, close: () => ui.CloseLevel());

    SceneObject Objective() => Lessons.Objective(index, settings, close: () => ui.CloseObjective());

    SceneObject Help() => Lessons.Help(index, settings, close: () => ui.CloseHelp());

    /// <summary>
    /// Made once for each text of praise; ui later shows one of them.
    /// </summary>
    EndPanel Won(Term words) =>
        new(Texts.Get("there"), words.Now, leave: () => ui.QuitGame(), next: () => ui.CloseVictory(), shows: LastPicture.Arrived(index));

    EndPanel Lost() => new(
        Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: LastPicture.WrongAddress());
}
