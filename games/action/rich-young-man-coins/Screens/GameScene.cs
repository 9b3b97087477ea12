/*
 * Puts a level together: the street with its walkers, the bowl, the counters, the panels and the
 * help. Build makes the shared parts first and hands the same objects to the controllers and to
 * the scene, so what a controller changes is what the child sees. Walkers and coins are not placed
 * here: Street and GameController get templates, whose methods build a person, Grumo, a stall or a
 * coin. A card of ObjectiveController starts the play, and a panel of a lost level leads to a
 * restart or back to the menu.
 */
namespace Kelmo.Games.OJovemRico;

/// <summary>The market lane, the bowl in front of it, and the panels.</summary>
static class GameScene
{
    /// <summary>
    /// The first two are speeds for ApproachBehavior; Grumo is given the pace of the people.
    /// HandStays is in seconds and goes to NextToGive when the hand looks for somebody.
    /// </summary>
    const float PeopleWalk = 2, StallsPass = 3.2f, HandStays = 2;

    /// <summary>Seconds after which the hand shows whom to give the next coin: who only follows it fills all hearts in time.</summary>
    const float Soon = 2;

    /// <summary>Drawn as large as they are seen close by.</summary>
    const float CloseBy = 1.5f;

    /// <summary>
    /// One template for each figure of the crowd and for each colour of stall. They hold methods,
    /// not finished objects, so that walkers don't share a view or a heart.
    /// </summary>
    static readonly Template[] people = [.. Cast.Crowd.Select(look => new Template(() => Somebody(look)))],
        stalls =
        [
            .. Pictures.Stalls.Select(stall => new Template(() => NearAndFar.Make("Stall", stall, scale: 1.15f, new ApproachBehavior { m_moveSpeed = StallsPass }))),
        ];

    /// <summary>
    /// Coin() reads hearts, which is set after coin. That works as long as a template calls its
    /// method later; called at once, it would find null.
    /// </summary>
    static readonly Template enemy = new(Enemy), coin = new(Coin), hearts = Bursts.Of(25, 320, 0.5f, Pictures.Heart, Bursts.Star);

    public static void Build(Scene scene)
    {
        // Bowl, street and coins are needed twice, by the game controller and in the scene, and
        // must be the same objects in both.
        var bowl = new Bowl();
        var street = new Street { m_npc = people, m_enemy = enemy, m_object = stalls };
        SceneObject coins = new("Coins");
        var time = new Label("", Plate.Style);
        // Coins that are left have two digits, and so have hearts as soon as there is one.
        Tally money = new(Pictures.Coin, at: Place.TopLeft(206, 54), format: "D2"), given = new(Ui.Heart, at: Place.TopLeft(384, 54), format: "00;;0");
        money.Child("Tick")!.Alpha = 0;                                                 // a full bowl isn't a task that is done
        SceneObject timeOver = Lost("lost.time", Why.Time), coinOver = Lost("lost.coins", Why.Bag);
        var objectives = new ObjectiveController();
        // The first card is left out because it is wanted at once; the other cards and the praise
        // have time to be painted later.
        foreach (SceneObject later in objectives.Objectives.Skip(1).Concat(objectives.Victories)) later.IsFarOff = true;
        var game = new GameController { m_coin = coin, Street = street, Coins = coins, Bowl = bowl };
        // The lane has order -10 to stay behind everything. Of the two helps in the HUD only one
        // can run at a time: the pointing hand when Led.Now is true, the explanation how to choose
        // when it is false.
        scene.Add(
            new Prop(Lane.View, order: -10),
            new SceneObject("Sparrow", at: (306, 214), scale: 0.7f) { Animals.Sparrow.View() },
            new SceneObject("Dove", at: (404, 216), scale: 0.7f) { Animals.Dove.View() },
            new SceneObject("Street") { street }, coins,
            Bowl.Make(bowl, at: (0, -312)),
            new Canvas("Hud")
            {
                new SceneObject("ObjectiveController") { objectives },
                new SceneObject("HUD")
                {
                    new HUDController { m_timerText = time, Coins = money, Hearts = given, m_timerOver = timeOver, m_coinOver = coinOver },
                },
                new SceneObject("GameController") { new BackgroundMusic(MenuScene.Music), game },
                new SceneObject("Help")
                {
                    new IdleHelp(() => Hand(street), patience: Soon) { Runs = () => game.IsPlaying && Led.Now },
                    IdleHelp.HowToChoose(street.Walkers, () => game.IsPlaying && !Led.Now),
                },
                TopRow.Pause("Game"), money, given, TopRow.Clock(time),
                objectives.Objectives, objectives.Victories, timeOver, coinOver,
            });
    }

    /// <summary>
    /// Both panels differ only in their sentence and in the picture of the reason. Each begins the
    /// level again or leaves for the menu.
    /// </summary>
    static EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get("lost"), Texts.Get(term), again: HUDController.RestartLevel, leave: () => Scenes.Load("Menu"), why: LastPicture.StillHeldOut(reason));

    /// <summary>Goes along with somebody who has no coin yet.</summary>
    static PointingHand? Hand(Street street)
    {
        // No hand while there is nobody to give to.
        if (street.NextToGive(late: HandStays) is not SceneObject person) return null;
        Vector2 last = default;
        // Remembers the last place, so that the hand stays there when the person has left the
        // street and can't be asked any more.
        Vector2 Middle() => last = person.Alive() ? Street.MiddleOf(person) : last;
        return new PointingHand(Middle()) { Moving = () => [Middle()] };
    }

    static SceneObject Somebody(Figure look)
    {
        // Has both gestures from the start: he comes asking, and the thanks are ready for when he
        // gets a coin. The heart is hidden until then. Both go to NPCBehavior and also into the
        // scene, as the same objects.
        var view = new FigureView(look, Pictures.Asks) { Also = [Pictures.Thanks] };
        SceneObject heart = new("Heart", at: (0, 224), active: false) { new PopIn(), new Prop(Ui.Heart, scale: 0.95f) };
        return new SceneObject("Person", scale: CloseBy, tag: "Npc")
        {
            new ApproachBehavior { m_moveSpeed = PeopleWalk }, new NPCBehavior { Look = view, Heart = heart },
            new SceneObject("Look") { view, heart }, Touch(),
        }.ComesLater();
    }

    /// <summary>The pointer shows that he can be tapped.</summary>
    static SceneObject Touch() => new("Touch", at: (0, 100)) { new TapArea(110, 200) };

    static SceneObject Enemy()
    {
        // Two views of him, only one active at first. EnemyBehavior holds both, so it can change
        // from sneaking to grabbing.
        SceneObject sneaks = new("Sneaks", scale: 1.25f) { Pictures.Grumo.Moving() };
        SceneObject grabs = new("Grabs", scale: 1.25f, active: false) { (Pictures.Grumo with { Mischief = Mischief.Lift }).Moving(seconds: 0.4f) };
        return new SceneObject("Grumo", scale: CloseBy, tag: "Obstacle")
        {
            new ApproachBehavior { m_moveSpeed = PeopleWalk }, new EnemyBehavior { Sneaks = sneaks, Grabs = grabs }, sneaks, grabs, Touch(),
        }.ComesLater();
    }

    /// <summary>Painted while the child looks at the objective.</summary>
    static SceneObject ComesLater(this SceneObject it)
    {
        it.IsFarOff = true;
        return it;
    }

    static SceneObject Coin()
    {
        // Given to the behavior and added as a child: the behavior can only move or turn what is
        // really shown.
        SceneObject look = new Prop(Pictures.Coin);
        return new SceneObject("Coin") { new CoinBehavior { m_moveSpeed = 64, Look = look, m_particles = hearts }, look };
    }
}
