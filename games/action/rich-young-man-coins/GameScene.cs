/*
 * Assembles the playable scene and wires its parts together. Build makes the bowl, street, coin
 * holder, counters and lost panels first, because each is handed to a controller and also placed
 * in the scene, and both must hold the same object. People, Grumo and coins come from Templates
 * over the factory methods below, where a behavior moves the outer object and inner ones carry the
 * look.
 */
namespace Kelmo.Games.OJovemRico;

/// <summary>The market lane, the bowl in front of it, and the panels.</summary>
static class GameScene
{
    /// <summary>
    /// Units a second: the middle lane, about 17.2 units long, takes a person 8.6 seconds, and a
    /// stall's 26.9 units take about 12.2.
    /// </summary>
    const float PeopleWalk = 2, StallsPass = 2.2f;

    /// <summary>Drawn as large as they are seen close by.</summary>
    const float CloseBy = 1.5f;

    /// <summary>
    /// Stalls get no tag, so Street.Walkers leaves them out: coins pass them and Clear lets them
    /// stand.
    /// </summary>
    static readonly Template[] people = [.. Cast.Crowd.Select(look => new Template(() => Somebody(look)))],
        stalls = [.. Pictures.Stalls.Select(stall => new Template(() => new SceneObject("Stall", scale: CloseBy) { new ApproachBehavior { m_moveSpeed = StallsPass }, new Image(stall) }))];

    static readonly Template enemy = new(Enemy), coin = new(Coin), hearts = Bursts.Of(25, 320, 0.5f, Pictures.Heart, Bursts.Star);

    public static void Build(Scene scene)
    {
        var bowl = new Bowl();
        SceneObject street = new("Street"), coins = new("Coins");
        var time = new Label("", Plate.Style);
        // Five reads "05" in both, but zero reads "00" for the money and "0" for the hearts.
        Tally money = new(Pictures.Coin, at: Place.TopLeft(206, 54), format: "D2"), given = new(Ui.Heart, at: Place.TopLeft(372, 54), format: "00;;0");
        money.Child("Tick")!.Alpha = 0;                                                 // a full bowl isn't a task that is done
        SceneObject timeOver = Lost("lost.time", Why.Time), coinOver = Lost("lost.coins", Why.Bag);
        var objectives = new ObjectiveController();
        // Depth.Order gives 50 at z = 15 and 300 at z = -10, so -10 keeps the view behind the
        // walkers and the bowl's 900 stays in front.
        scene.Add(
            new Prop(Lane.View, order: -10), street, coins,
            Bowl.Make(bowl, at: (0, -286)),
            new Canvas("Hud")
            {
                new SceneObject("ObjectiveController") { objectives },
                new SceneObject("HUD") { new HUDController { m_timerText = time, Coins = money, Hearts = given, m_timerOver = timeOver, m_coinOver = coinOver } },
                new SceneObject("GameController")
                {
                    new BackgroundMusic(MenuScene.Music),
                    new GameController { m_npc = people, m_enemy = enemy, m_coin = coin, m_heart = hearts, m_object = stalls, Street = street, Coins = coins, Bowl = bowl },
                },
                TopRow.Pause("Game"), money, given, TopRow.Clock(time),
                objectives.Objectives, objectives.Victories, timeOver, coinOver,
            });
    }

    static EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get("lost"), Texts.Get(term), again: HUDController.RestartLevel, leave: () => Scenes.Load("Menu"), why: LastPicture.StillHeldOut(reason));

    static SceneObject Somebody(Figure look)
    {
        var view = new FigureView(look, Pictures.Asks) { Also = [Pictures.Thanks] };
        SceneObject heart = new("Heart", at: (0, 236), active: false) { new PopIn(), new Prop(Ui.Heart, scale: 1.3f) };
        // ApproachBehavior sets the outer position in every frame, so the hop for a coin is done
        // by the inner "Look", which takes the heart along.
        return new SceneObject("Person", scale: CloseBy, tag: "Npc")
        {
            new ApproachBehavior { m_moveSpeed = PeopleWalk }, new NPCBehavior { Look = view, Heart = heart },
            new SceneObject("Look") { view, heart },
        };
    }

    static SceneObject Enemy()
    {
        SceneObject sneaks = new("Sneaks", scale: 1.25f) { Pictures.Grumo.Moving() };
        SceneObject grabs = new("Grabs", scale: 1.25f, active: false) { (Pictures.Grumo with { Mischief = Mischief.Lift }).Moving(seconds: 0.4f) };
        return new SceneObject("Grumo", scale: CloseBy, tag: "Obstacle")
        {
            new ApproachBehavior { m_moveSpeed = PeopleWalk }, new EnemyBehavior { Sneaks = sneaks, Grabs = grabs }, sneaks, grabs,
        };
    }

    static SceneObject Coin()
    {
        SceneObject look = new Prop(Pictures.Coin);
        // At 26 a second the 21.8 units straight ahead to Street.Farthest take 0.84 seconds,
        // within the coin's life of one second.
        return new SceneObject("Coin") { new CoinBehavior { m_moveSpeed = 26, Look = look }, look };
    }
}
