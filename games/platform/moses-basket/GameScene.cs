namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>The bank on which Miriam runs to the right, and the river that carries the basket before her.</summary>
sealed class GameScene
{
    /// <summary>Where she begins, how far the basket is ahead then, and how far left of her the middle of the view is.</summary>
    const float Start = 12, BasketAhead = 5, OffsetX = -3;

    /// <summary>Longer than anybody can run in two minutes.</summary>
    const float BankLength = 1000;

    readonly SteerCross cross = new(Steers.Aside);
    readonly FigureView look = new(Bank.Miriam) { Also = [Gesture.Run, Gesture.Jump, Gesture.Sit] };
    readonly Label time = new("", Plate.Style);
    readonly SceneObject miriam = new("Miriam", at: (Start, Bank.Ground)), basket = new("Basket", at: (Start + BasketAhead, Bank.River), order: 10);
    readonly SceneObject animals = new("Animals"), buttons = new("Steering"), lost;
    readonly NM_GameManager game;
    readonly NM_PlayerMovement player;

    GameScene()
    {
        lost = Hud.Lost(again: () => game!.RestartGame(), leave: () => game!.ReturnToMenu());
        game = new() { moises = basket, player = miriam, timerText = time, YouLosePanel = lost, buttons = buttons };
        player = new(cross) { gameManager = game, animator = look };
        miriam.Add(new BoxCollider(new Vector2(0.7f, 2.2f), new Vector2(0, 1.1f)));
        miriam.Add(new Body { GravityScale = 1.5f, Upright = true, Friction = 0 });
        miriam.Add(player);
        miriam.Add(new SceneObject("Look", scale: Bank.PersonSize * Bank.Pixel) { look });
        basket.Add(new NM_MoisesMovement(player));
        basket.Add(new Prop(Pictures.Basket, scale: 1.5f * Bank.Pixel) { new Sway(4, 2.4f) });
        buttons.Add(Hud.Steering(cross, player));
    }

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = Bank.HalfHeight;
        scene.Add(new GameScene().All());
    }

    SceneObject[] All() =>
    [
        new("Game") { game, new BackgroundMusic(MenuScene.Music), new SoundWhile(Sounds.Effect("river"), () => game.runTimer) },
        new("Camera") { new EachFrame(() => Camera.Position = new Vector2(miriam.X - OffsetX, 0)) },
        new Panorama(Pictures.Evening, Bank.Pixel), Bank.Strip(Bank.Pixel, order: -900), Ground(),
        animals, miriam, basket,
        new("Reeds", scale: Bank.Pixel, order: 20) { Bank.Row(Pictures.Reeds, 0, new Parallax(-0.35f / Bank.Pixel, 0)) },
        new("Spawner", at: (0, Bank.Ground)) { new NM_Spawner(player, animals, Comers.All(player)) },
        new Canvas("Hud") { TopRow.Pause(MosesBasket.Gameplay), TopRow.Clock(time), Hud.Way(game), Hud.FarOff(game), buttons, lost },
    ];

    static SceneObject Ground() => new("Bank", at: (BankLength / 2, Bank.Ground - 0.5f), tag: "Ground")
    {
        new BoxCollider(new Vector2(BankLength, 1)), new Body(Moved.ByHand) { Friction = 0 },
    };
}
