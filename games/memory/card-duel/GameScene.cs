/*
 * Builds the duel's scene around one DG2_GameManager. The fields make the figures, the hearts, the
 * shield and the empty containers; the constructor hands them to the manager, and All lists them
 * together with the parts the manager owns. The manager reaches the pictures through the Show
 * delegates and the animation controller it is given here. Build makes a new GameScene for the
 * scene it gets, so lives and figures start afresh.
 */
namespace Kelmo.Games.DaveDozeza2;

/// <summary>David and Goliath on the bank, and the stones in the brook before them.</summary>
sealed class GameScene
{
    /// <summary>
    /// DavidsLife feeds this row and the life of daviCharacter below, so what is shown and what is
    /// counted start equal; the shield does the same with GoliathsLife.
    /// </summary>
    readonly HeartRow hearts = TopRow.Hearts(DG2_GameManager.DavidsLife);
    readonly GiantsShield shield = new(DG2_GameManager.GoliathsLife, Brook.Shield);
    readonly SceneObject stones = new("Cards"), air = new("Air"), tutorial = new("Tutorial", active: false);
    readonly Person david = new(Cast.David, Brook.David, Brook.DavidsSize, also: [Gesture.Throw, Gesture.Hurt, Gesture.Hop, Gesture.Cheer], name: "David");
    readonly Person goliath = new(Cast.Goliath with { Mood = Mood.Calm }, Brook.Goliath, Brook.GoliathsSize,
        also: [DG2_AnimationController.Staggers, Gesture.Strike, Gesture.Sit], name: "Goliath");
    readonly DG2_GameManager game;

    GameScene()
    {
        game = new()
        {
            tutorialCanvas = tutorial, hud = new SceneObject("Top row", active: false) { TopRow.Pause("Game"), hearts },
            backgroundPanel = Brook.Pool(), backgroundPanelTopSceneItem = new PickRow(at: Brook.Picks), allCardsPosition = stones,
            daviCharacter = new() { life = DG2_GameManager.DavidsLife, Show = hearts.Show },
            goliasCharacter = new() { life = DG2_GameManager.GoliathsLife, Show = shield.Show },
            animationController = new() { davi = david.View, golias = goliath.View, shield = shield, air = air },
            youWinPanel = Won(), youLosePanel = Lost(),
        };
        // The lesson needs game.InitGame for its end, so it can be added only when the manager
        // exists.
        tutorial.Add(Lesson.Build(game.InitGame));
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        Brook.View(), Brook.Sheep(), goliath, shield, david,
        game.backgroundPanel, stones, air,
        new SceneObject("Help", order: 5)
        {
            IdleHelp.HowToChoose(Stones(), runs: () => game.IsPicking, right: () => Stones().FirstOrDefault(stone => stone.Get<DG2_CardBehaviour>().IsGood)),
        },
        new Canvas("Game")
        {
            game, game.daviCharacter, game.goliasCharacter, game.animationController,
            game.backgroundPanelTopSceneItem, game.hud, tutorial, game.youWinPanel, game.youLosePanel,
        },
    ];

    /// <summary>
    /// The query runs anew whenever it is read, so the help sees the cards that can be tapped at
    /// that moment.
    /// </summary>
    IEnumerable<SceneObject> Stones() => game.Cards.Where(card => card.Interactable).Select(card => card.Object);

    static SceneObject Won() => new("Won", Brook.Picks, active: false)
    {
        new Label(Texts.Get("won"), Ui.Title(76)), new PopIn(), new SpokenText(Texts.Get("won")),
    };

    static EndPanel Lost() =>
        new(Texts.Get("lost"), Texts.Get("lost.text"), again: () => Scenes.Load("Game"), leave: () => Scenes.Load("Menu"), why: LastPicture.Wet());
}
