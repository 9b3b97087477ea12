/*
 * Puts the building scene together and wires its parts to each other. The constructor makes the
 * level controller first, then the objects that use it, then the UI controller; All lays
 * everything out for Build. A part that finds its place goes from DragPiece to level.PutPiece,
 * which counts it and calls Knock. The ground is asked from the game manager when it is needed,
 * since the child may choose it after the scene is built.
 */
namespace Kelmo.Games.DoisFundamentos;

/// <summary>The house grows in the middle, large; its parts lie beside it, and behind them the wave rises.</summary>
sealed class GameScene
{
    readonly DF1_GameManager game = DF1_GameManager.instance;
    readonly Site sand = new(Cast.FoolishBuilder), rock = new(Cast.WiseBuilder);
    readonly Piles piles = new();
    readonly ProgressBar time = new(at: Place.TopRight(180, 54), width: 260, value: 1);
    readonly DF1_LevelController level;
    readonly DF1_UIController ui;
    readonly SceneObject confirm, spit, cliff;

    GameScene()
    {
        // Each Template gets a function, because Piece reads level, which is not assigned until
        // this initializer is done. There have to be at least as many pieces as cells, since
        // dealing removes one for each cell.
        level = new()
        {
            timeBar = time, pieceParent = piles.Cells, pieces = [.. HousePart.All.Select((_, i) => new Template(() => Piece(i)))],
            rightPlace = Sounds.Effect("hammer"), wrongPlace = Sounds.Effect("wrong"), timeRunning = Sounds.Effect("clock"),
            onPlaced = Knock,
        };
        confirm = new("Confirm", at: Place.BottomRight(76, 58)) { new RoundButton(Icon.Check, Olive, level.ConfirmPieces, radius: 48) { Key = Key.Enter } };
        // Passed as a function, so that the land follows the threat as it rises instead of keeping
        // its first value.
        spit = Bay.Close(isSand: true, () => level.Threat);
        cliff = Bay.Close(isSand: false, () => level.Threat);

        // Door, place and hand are kept in variables because two owners need the same objects: the
        // hint page shows them, and ui moves them.
        SceneObject choice = Choice(), door = new Prop(House.Loose[1], at: (-230, -20), scale: 0.72f), place = new Prop(House.Holes[1], at: (190, -20));
        SceneObject hand = new Prop(PointingHand.Look(pressing: true), at: (-200, -104), name: "Hand"), hint = Hint(place, door, hand);
        // Choice and hint share the parent tutorialGO, so ui can change from one to the other and
        // then close both at once.
        ui = new()
        {
            tutorialGO = new SceneObject("Tutorial", active: false) { Ui.Dimmed(0.25f), choice, hint }, choiceGO = choice, tutorialAnimGO = hint,
            sandGO = sand, rockGO = rock, shelfGO = piles, spitGO = spit, cliffGO = cliff,
            popupGO = new SceneObject("Popup", active: false) { Ui.Dimmed(), Missing() },
            defeatGO = Lost(),
            hand = hand, piece = door, piecePlace = place, defeatSound = Sounds.Effect("time-up"),
        };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    /// <summary>
    /// Runs after the constructor, so level and ui are set. The surf heaves with 0.08 at threat 0
    /// and 0.38 at threat 1.
    /// </summary>
    SceneObject[] All() =>
    [
        new Prop(Bay.Fine), spit, cliff,
        sand, rock,
        Bay.Surf(() => 0.08f + 0.3f * level.Threat),
        piles,
        new SceneObject("Help", order: 700) { IdleHelp.HowToDrag(piles.Uppermost, [.. sand.Places, .. rock.Places], () => game.isPlaying, leads: true) },
        new SceneObject("Help to confirm", order: 700)
        {
            new IdleHelp(() => new PointingHand(confirm.WorldPosition)) { Runs = () => game.isPlaying && level.IsWhole },
        },
        new Canvas("Hud")
        {
            new SceneObject("Level") { level, new SoundWhile(Sounds.Effect("waves"), () => game.isPlaying) { Volume = 0.35f } },
            ui,
            TopRow.Pause(() => ui.PauseGame()), time, new Prop(Ui.Seal(Icon.Clock, Plum), at: Place.TopRight(340, 54)),
            confirm,
            ui.tutorialGO, ui.popupGO, ui.defeatGO, ui.MakePausePanel(),
        },
    ];

    SceneObject Piece(int index)
    {
        HousePart part = HousePart.All[index];
        var look = new Image(House.Loose[index]) { Touchable = true };
        // Scale times size gives Site.Large whatever RestScale is: at 0.5, size is twice Large.
        // The sounds are null because level plays its own for right and wrong places.
        return new($"Piece {part.Number}", scale: part.RestScale)
        {
            look, new DF1_Piece(part.Number),
            new DragPiece
            {
                size = Site.Large / part.RestScale, runs = () => game.isPlaying, takenSound = null, refusedSound = null, onRefused = level.RefusePiece,
                onTaken = () =>
                {
                    look.Picture = House.Fitted[index];
                    level.PutPiece();
                },
            },
        };
    }

    void Knock()
    {
        (game.sand ? sand : rock).Knock();
        // PutPiece counts before it calls this, so the last part already makes IsWhole true.
        if (level.IsWhole) confirm.Add(new Beckon());
    }

    /// <summary>Two grounds, and on each the house as one thinks of it.</summary>
    SceneObject Choice()
    {
        string ask = Texts.Get("choose");
        SceneObject[] grounds = [Ground("Sand", x: -220, Pictures.SandCard, Sun), Ground("Rock", x: 220, Pictures.RockCard, Lilac)];
        return new("Choice")
        {
            TopRow.Home(),
            new SpokenText(ask),
            new SceneObject("Question", at: (0, 216)) { new Label(ask, Ui.Title(54) with { Width = 1000, Lines = 1 }) },
            grounds,
            new SceneObject("How to choose", order: 5) { IdleHelp.HowToChoose(grounds) },
        };
    }

    /// <summary>
    /// The name is also the text key, in lower case, and the comparison with "Sand" decides the
    /// ground. FairPlayer taps the card by that name too, so a new name has to change in all these
    /// places.
    /// </summary>
    SceneObject Ground(string name, float x, Picture card, SKColor colour) => new(name, at: (x, -30))
    {
        new CardButton(card, Texts.Get(name.ToLowerInvariant()), colour, () => ui.ChooseTerrain(name == "Sand"), width: 370, height: 350, wordSize: 38),
    };

    TutorialPage Hint(SceneObject place, SceneObject door, SceneObject hand) => new(
        Texts.Get("build"), () => ui.CloseTutorial(), say: null, TutorialPage.Window(
        new Prop(Bay.Fine, at: (0, 110)), new Prop(House.Fitted[0], at: (70, -20)), new Prop(House.Fitted[2], at: (310, -20)), place, door, hand))
    {
        Active = false,
    };

    TutorialPage Missing() => new(Texts.Get("missing"), () => ui.ShowPopup(false), say: null, TutorialPage.Window(
        new Prop(Bay.Fine, at: (0, 110)), new StillMissing(() => (game.sand ? sand : rock).Places)));

    /// <summary>
    /// The picture gets the ground as a function, as the choice may come after the panel is made.
    /// </summary>
    EndPanel Lost() =>
        new(Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: Pictures.NoRoof(() => game.sand));
}
