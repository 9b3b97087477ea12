namespace Kelmo.Games.DoisFundamentos;

/// <summary>The house grows in the middle, large; its parts lie beside it, and behind them the wave rises.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        DF1_LevelController level = null!;
        DF1_UIController ui = null!;
        SceneObject confirm = null!;
        DF1_GameManager game = DF1_GameManager.instance;
        Site sand = new(Cast.FoolishBuilder), rock = new(Cast.WiseBuilder);
        var time = new ProgressBar(at: Place.TopRight(180, 54), width: 260, value: 1);
        var piles = new Piles();
        SceneObject spit = Bay.Close(isSand: true, () => level.Threat), cliff = Bay.Close(isSand: false, () => level.Threat);
        level = new DF1_LevelController
        {
            timeBar = time, pieceParent = piles.Cells, pieces = [.. HousePart.All.Select((_, i) => new Template(() => Piece(i)))],
            rightPlace = Sounds.Effect("hammer"), wrongPlace = Sounds.Effect("wrong"), timeRunning = Sounds.Effect("clock"),
            onPlaced = Knock,
        };

        confirm = new("Confirm", at: Place.BottomRight(76, 58)) { new RoundButton(Icon.Check, Olive, level.ConfirmPieces, radius: 48) { Key = Key.Enter } };
        SceneObject door = new Prop(House.Loose[1], at: (-230, -20), scale: 0.72f), place = new Prop(House.Holes[1], at: (190, -20)), hand = new Prop(PointingHand.Look(pressing: true), at: (-200, -104), name: "Hand");
        SceneObject choice = Choice(isSand => ui.ChooseTerrain(isSand)),
            hint = new TutorialPage(Texts.Get("build"), () => ui.CloseTutorial(), say: null, TutorialPage.Window(
                new Prop(Bay.Fine, at: (0, 110)), new Prop(House.Fitted[0], at: (70, -20)), new Prop(House.Fitted[2], at: (310, -20)), place, door, hand))
            { Active = false },
            missing = new TutorialPage(Texts.Get("missing"), () => ui.ShowPopup(false), say: null, TutorialPage.Window(
                new Prop(Bay.Fine, at: (0, 110)), new StillMissing(() => (game.sand ? sand : rock).Places)));
        ui = new DF1_UIController
        {
            tutorialGO = new SceneObject("Tutorial", active: false) { Ui.Dimmed(0.25f), choice, hint }, choiceGO = choice, tutorialAnimGO = hint,
            sandGO = sand, rockGO = rock, shelfGO = piles, spitGO = spit, cliffGO = cliff,
            popupGO = new SceneObject("Popup", active: false) { Ui.Dimmed(), missing },
            defeatGO = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => ui.RestartGame(), leave: () => ui.QuitGame(), why: Pictures.NoRoof(() => game.sand)),
            hand = hand, piece = door, piecePlace = place, defeatSound = Sounds.Effect("time-up"),
        };

        scene.Add(
            new Prop(Bay.Fine), spit, cliff,
            sand, rock,
            Bay.Surf(() => 0.08f + 0.3f * level.Threat),
            piles,
            new SceneObject("Help", order: 700) { IdleHelp.HowToDrag(piles.Uppermost, [.. sand.Places, .. rock.Places], () => game.isPlaying) },
            new SceneObject("Help to confirm", order: 700) { new IdleHelp(() => new PointingHand(confirm.WorldPosition)) { Runs = () => game.isPlaying && level.IsWhole } },
            new Canvas("Hud")
            {
                new SceneObject("Level") { level, new SoundWhile(Sounds.Effect("waves"), () => game.isPlaying) { Volume = 0.35f } }, ui,
                TopRow.Pause(() => ui.PauseGame()), time, new Prop(Ui.Seal(Icon.Clock, Plum), at: Place.TopRight(340, 54)),
                confirm,
                ui.tutorialGO, ui.popupGO, ui.defeatGO, ui.MakePausePanel(),
            });

        void Knock()
        {
            (game.sand ? sand : rock).Knock();
            if (level.IsWhole) confirm.Add(new Beckon());
        }

        SceneObject Piece(int index)
        {
            HousePart part = HousePart.All[index];
            var look = new Image(House.Loose[index]) { Touchable = true };
            return new SceneObject($"Piece {part.Number}", scale: part.RestScale)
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
    }

    /// <summary>Two grounds, and on each the house as one thinks of it.</summary>
    static SceneObject Choice(Action<bool> choose)
    {
        string ask = Texts.Get("choose");
        return new SceneObject("Choice")
        {
            TopRow.Home(),
            new SpokenText(ask),
            new SceneObject("Question", at: (0, 216)) { new Label(ask, Ui.Title(54) with { Width = 1000, Lines = 1 }) },
            new SceneObject("Sand", at: (-220, -30)) { new CardButton(Pictures.SandCard, Texts.Get("sand"), Sun, () => choose(true), width: 370, height: 350, wordSize: 38) },
            new SceneObject("Rock", at: (220, -30)) { new CardButton(Pictures.RockCard, Texts.Get("rock"), Lilac, () => choose(false), width: 370, height: 350, wordSize: 38) },
        };
    }
}
