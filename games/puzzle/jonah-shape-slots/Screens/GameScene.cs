namespace Kelmo.Games.JonasFormas;

/// <summary>Jonah's way, on which each stretch waits for its arrow; below it the market.</summary>
static class GameScene
{
    public const float JonahSize = 0.86f;

    const float MarketAt = -292, CellApart = 124, ButtonX = 70;

    /// <summary>Before what covers the level while wrong arrows are shown: a lost one can be begun again at once.</summary>
    const int Front = 1000;

    public static void Build(Scene scene)
    {
        int index = HJ2_GameManager.instance.GetLevelIndex();
        HJ2_LevelSettings settings = HJ2_GameManager.instance.GetCurrentLevel();
        Leg[] legs = [.. Enumerable.Range(0, settings.NumberPiecesToComplete).Select(i => new Leg(settings.Corners[i], settings.Corners[i + 1]))];
        SceneObject[] slots = [.. legs.Select((leg, i) => Slot(i, settings, leg))];
        SceneObject market = new("Market pieces") { Enumerable.Range(0, HJ2_LevelController.MarketCells).Select(i => new SceneObject("Cell", at: ((i - 2.5f) * CellApart, MarketAt)) { new Image() }) };
        HeartRow hearts = TopRow.Hearts(HJ2_LevelController.Hearts);
        var level = new HJ2_LevelController { currentLevel = settings, marketDisplay = market, piecesDisplay = slots, lifeDisplay = hearts };
        foreach (SceneObject slot in slots) slot.Get<DropPlace>().onTaken = piece => level.PieceClicked(piece.Object, slot.Get<Slot>());

        HJ2_UIController ui = null!;
        ui = new HJ2_UIController
        {
            historyGO = Stories.Of(index, atEnd: () => ui.CloseHistory()),
            levelGO = LevelCard.Build(index, settings, market, close: () => ui.CloseLevel()),
            helpGO = new Lessons(Lessons.Help(settings), close: () => ui.CloseHelp()),
            victoryGO = [.. Texts.Story("won").Select(words => new EndPanel(Texts.Get("there"), words.Now, leave: () => ui.QuitGame(), next: () => ui.CloseVictory(), shows: LastPicture.Arrived(index)))],
            defeatGO = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: LastPicture.WrongAddress()),
        };
        ui.levelGO.Active = ui.helpGO.Active = false;
        scene.Add(Ground.Build(index), Path(legs, settings.Corners[^1]), new SceneObject("Slots") { slots, new EachFrame(() => ShowNext(level)) }, Jonah(index, settings), new SceneObject("Sea") { new SoundWhile(Sounds.Effect("waves"), () => index != HJ2_LevelSettings.Sea) { Volume = 0.12f } });
        scene.Add(new Canvas
        {
            ui, level,
            TopRow.Pause(ui.PauseGame), hearts,
            new SceneObject("Help", Place.TopRight(60, 58)) { new RoundButton(Icon.Help, Plum, ui.OpenHelp, radius: 44) },
            market,
            Useful("Take back", ButtonX + 112, new SceneObject("Button") { new RoundButton(Icon.Undo, Lake, level.RestartPieces, radius: 46) { Key = Key.Backspace } }, () => level.Slots.Any(slot => slot.Piece is not null)),
            NewMarket(level),
            settings.TwoColoured ? [News(Texts.Get("two"), Pictures.Of(new(Way.Right, settings.OtherColor!, settings.ColorType)), () => level.CanLay)] : Array.Empty<SceneObject>(),
            News(Texts.Get("fish"), Pictures.JonahFish, () => level.CanLay && index == HJ2_LevelSettings.Sea),
            News(Texts.Get("market"), SignButton.Look(Pictures.DrawNewArrows, Lake), () => level.CanLay && !level.MarketHelps),
            new CheckButton(() => level.Wrong, at: Place.BottomRight(84, 104))
            {
                Comes = () => level.CanLay && level.IsFull,
                Mark = slot => Mark((Slot)slot),
                OnJudged = level.Judge,
                OnRight = () => HJ2_CharacterController.instance.CanWalk(slots),
                OnWrong = wrong => { foreach (Component slot in wrong) ((Slot)slot).Clear(); },
            },
            new SceneObject("Hint", order: 15)
            {
                IdleHelp.HowToDrag(level.Market.Where(piece => settings.Counts(piece.Get<HJ2_PiecesBehaviour>().Piece)), slots.Where(slot => slot.Get<Slot>() == level.NextSlot), () => level.CanLay && !level.IsFull, fits: (piece, slot) => settings.Fits(piece.Get<HJ2_PiecesBehaviour>().Piece, slot.Get<Slot>().Number)),
            },
            new SceneObject("Panels", order: Front) { ui.levelGO, ui.helpGO, ui.victoryGO, ui.defeatGO, ui.MakePausePanel() },
        });
        if (ui.historyGO is SceneObject story) scene.Add(new Canvas { story });
    }

    /// <summary>Told beside the way when it comes, so that no page covers what it speaks of.</summary>
    static FirstSight News(string text, Picture thing, Func<bool> isThere) => new(text, thing, isThere, at: Place.Top(62));

    static SceneObject Slot(int i, HJ2_LevelSettings settings, Leg leg)
    {
        var empty = new Prop(Pictures.EmptySlot(settings.ColorType), name: "Empty");
        return new("Slot", at: leg.Middle)
        {
            empty, new Slot { Number = i, Empty = empty, Leg = leg }, new DropPlace { room = int.MaxValue },
        };
    }

    /// <summary>What is wrong shakes; where nothing lies there is nothing to shake.</summary>
    static void Mark(Slot slot)
    {
        if (slot.Held is not SceneObject piece) return;
        piece.ShakePosition(8, 1);
        piece.Add(new Prop(Ui.Wrong, at: (38, 38), order: 20) { new PopIn(seconds: 0.25f) });
    }

    /// <summary>It comes when nothing in the market fits, and a hand shows it.</summary>
    static SceneObject NewMarket(HJ2_LevelController level)
    {
        SceneObject button = new("Market") { new Beckon(), new SignButton(Pictures.DrawNewArrows, Lake, level.SwitchMarketPieces) { Key = Key.Space } };
        SceneObject all = Useful("New market", ButtonX, button, () => level.CanLay && !level.MarketHelps);
        all.Add(new PressHere { { button, () => button.Active } });
        return all;
    }

    /// <summary>A button that is seen only while it does something.</summary>
    static SceneObject Useful(string name, float x, SceneObject button, Func<bool> helps) => new(name, Place.BottomLeft(x, 70)) { button, new EachFrame(() => button.Active = helps()) };

    /// <summary>The first stretch shines for which an arrow lies ready, as the hand shows it; if there is none, the first without an arrow.</summary>
    static void ShowNext(HJ2_LevelController level)
    {
        Slot? next = level.CanLay ? level.NextSlot ?? level.Slots.FirstOrDefault(slot => slot.Piece is null) : null;
        foreach (Slot slot in level.Slots) slot.Leg.IsNext = slot == next;
    }

    static SceneObject Path(Leg[] legs, Vector2 end) => new("Path") { legs, new Prop(Goal, end) };

    static readonly Picture Goal = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Oval(0, 0, 34, 18), Coral, 5);
        pen.Mark(Shape.Oval(0, 0, 17, 9), Milk);
    });

    static SceneObject Jonah(int index, HJ2_LevelSettings settings)
    {
        if (index == HJ2_LevelSettings.Sea) return new("Jonah") { new Prop(Pictures.JonahFish, scale: 0.78f), new HJ2_CharacterController(settings, null) };
        var view = new FigureView(Cast.Jonah) { Also = [.. Strides.All, Gesture.Cheer] };
        return new("Jonah", scale: JonahSize) { view, new Strides(view), new HJ2_CharacterController(settings, view) };
    }
}
