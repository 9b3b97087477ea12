namespace Kelmo.Games.DaveDozeza2;

/// <summary>David and Goliath on the bank, and the stones in the brook before them.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        DG2_GameManager game = null!;
        HeartRow hearts = TopRow.Hearts(DG2_GameManager.DavidsLife);
        var shield = new GiantsShield(DG2_GameManager.GoliathsLife, Brook.Shield);
        Person david = new(Cast.David, Brook.David, Brook.DavidsSize, also: [Gesture.Throw, Gesture.Hurt, Gesture.Hop, Gesture.Cheer], name: "David"),
            goliath = new(Cast.Goliath with { Mood = Mood.Calm }, Brook.Goliath, Brook.GoliathsSize, also: [DG2_AnimationController.Staggers, Gesture.Strike, Gesture.Sit], name: "Goliath");
        SceneObject deck = new("Cards"), air = new("Air"), tutorial = new("Tutorial", active: false), top = new("Top row", active: false) { TopRow.Pause("Game"), hearts };
        game = new DG2_GameManager
        {
            tutorialCanvas = tutorial, hud = top, backgroundPanel = Brook.Pool(), backgroundPanelTopSceneItem = new PickRow(at: Brook.Picks), allCardsPosition = deck,
            daviCharacter = new DG2_CharacterBehaviour { life = DG2_GameManager.DavidsLife, Show = hearts.Show },
            goliasCharacter = new DG2_CharacterBehaviour
            {
                life = DG2_GameManager.GoliathsLife,
                Show = shield.Show,
            },
            animationController = new DG2_AnimationController { davi = david.View, golias = goliath.View, shield = shield, air = air },
            youWinPanel = new SceneObject("Won", Brook.Picks, active: false) { new Label(Texts.Get("won"), Ui.Title(76)), new PopIn(), new SpokenText(Texts.Get("won")) },
            youLosePanel = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => Scenes.Load("Game"), leave: () => Scenes.Load("Menu"), why: LastPicture.Wet()),
        };
        tutorial.Add(Lesson.Build(game.InitGame));
        scene.Add(
            Brook.View(), Brook.Sheep(), goliath, shield, david, game.backgroundPanel, deck, air,
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(game.Cards.Where(card => card.Interactable).Select(card => card.Object), runs: () => game.IsPicking) },
            new Canvas("Game") { game, game.daviCharacter, game.goliasCharacter, game.animationController, game.backgroundPanelTopSceneItem, top, tutorial, game.youWinPanel, game.youLosePanel });
    }
}
