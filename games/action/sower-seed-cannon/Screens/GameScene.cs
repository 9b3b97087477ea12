/*
 * Puts together the playing scene: Build makes one GameScene, whose constructor wires cannon,
 * lever, farms and HUD to a single GameController, and All then lays them out in the world and on
 * the HUD canvas. A pull on the lever calls the controller's ShootSeed, and the end panel calls
 * its RestartGame. The number label and the wheat are shared: they sit in the level card, while
 * HUDController changes them. Seeds, plants, lost seeds and smoke come from static templates, each
 * with its own factory method.
 */
namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>The yard with tractor and cannon, and the fields of ten levels.</summary>
sealed class GameScene
{
    /// <summary>
    /// The point the barrel turns about, in world units. Cannon, carriage, aim circle and idle hint
    /// all take it from here, so they stay together if it moves.
    /// </summary>
    static readonly Vector2 axle = new(-4.95f, Farm.Top(Farm.Yard) + Pictures.Axle * Machine.Size);

    /// <summary>
    /// Static fields are set in this order, and Seed() reads the other three, so seed has to stay
    /// last.
    /// </summary>
    static readonly Template smoke = new(Smoke), plant = new(Plant), tumbler = new(Tumbler), seed = new(Seed);

    readonly SceneObject[] farms = [.. Level.All.Select((level, i) => Farm.Of(level, i + 1))], harvest;
    readonly SceneObject barrel = Machine.Barrel(), tractor = Machine.Tractor(), loose = new("Loose things"), help = new("Help"), handle;
    readonly CannonMovement cannon = new();
    readonly Tally seeds = new(Pictures.Flyer, at: Place.TopLeft(206, 54), format: "00'/05'");
    readonly Label number = new("", Ui.Title(70));
    readonly Lever lever;
    readonly GameController game;
    readonly HUDController hud;
    /// <summary>
    /// Set by Pulling, so that the hand's own Lifts callback can reach the hand once it exists.
    /// </summary>
    PointingHand? pulling;

    GameScene()
    {
        foreach (SceneObject later in farms.Skip(1)) (later.IsFarOff, later.Active) = (true, false);
        // The controller comes before the lever and the HUD, because both are handed its methods.
        game = new GameController { m_cannonScript = cannon, m_cannon = barrel, m_tractor = tractor, m_seedObj = seed, Farms = farms, Loose = loose };
        lever = new Lever(game.ShootSeed);
        handle = new SceneObject("Lever", at: Place.BottomLeft(118, 82), scale: 1.22f) { lever };
        // Centred on the card: with ten farms the first ear stands at -243 and the last at 9 * 54
        // - 243 = 243.
        harvest = [.. farms.Select((_, i) => new Prop(Pictures.Wheat, at: (i * 54 - 243, -84), scale: 0.62f))];
        hud = new HUDController
        {
            m_text = seeds, m_lever = lever, m_congratulations = Praise(), m_level = Announcement(), m_levelText = number, Harvest = harvest,
            m_gameOver = new EndPanel(Texts.Get("lost"), Texts.Get("lost.seeds"), again: game.RestartGame,
                leave: () => Scenes.Load(TopRow.Menu), why: LastPicture.OnThePath()),
        };
        // The two conditions differ in Led.Now, so only one of these helps can run at a time, and
        // neither does before the game is ready.
        help.Add(new IdleHelp(Hint) { Runs = () => game.IsReady && Led.Now });
        help.Add(IdleHelp.HowToChoose([barrel, handle], () => game.IsReady && !Led.Now, together: true));
    }

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        scene.Add(new GameScene().All());
    }

    SceneObject[] All() =>
    [
        new Prop(Pictures.Afternoon, scale: Farm.Pixel), new SceneObject("Clouds", scale: Farm.Pixel) { Pictures.Clouds() },
        .. farms,
        Crow(-2.5f, isLeft: false), loose,
        new SceneObject("Tractor's place", at: (-6.85f, Farm.Top(Farm.Yard)), scale: Machine.Size) { tractor },
        new SceneObject("Cannon", at: (axle.X, axle.Y)) { cannon, barrel },
        new Prop(Pictures.Carriage, at: (axle.X, axle.Y), scale: Machine.Size),
        new SceneObject("Sight") { new Sight { Cannon = cannon } },
        new SceneObject("Aim circle", at: (axle.X, axle.Y), scale: Farm.Pixel) { new AimCircleBehavior(), new Prop(Pictures.AimCircle) },
        new Canvas("HUD") { Game(), TopRow.Pause("Level1"), seeds, handle, help, hud.m_congratulations, hud.m_level, hud.m_gameOver },
    ];

    SceneObject Game() => new("Game")
    {
        hud, game, new BackgroundMusic(MenuScene.Music),
        new SoundWhile(Sounds.Effect("clock"), () => cannon.IsAiming) { Volume = 0.5f, Pitch = () => 2.2f },
        new SoundWhile(Sounds.Effect("bee"), () => game.IsRunning) { Volume = 0.12f, Pitch = () => 0.45f },
    };

    static SceneObject Praise() => new("Congratulations", at: Place.Top(150), active: false)
    {
        new PopIn(), new Label(Texts.Get("congratulations"), Ui.Title(70)), new SpokenText(Texts.Get("congratulations")),
    };

    /// <summary>The number of the next level, and wheat for those that are won.</summary>
    SceneObject Announcement() => new("Level", at: (0, 120), active: false)
    {
        new Panel(640, 250), new PopIn(), new SceneObject("Number", at: (0, 56)) { number },
        harvest.Select(it => new Prop(Pictures.Furrow, at: (it.X, it.Y))), harvest,
    };

    /// <summary>The lever only when a seed would grow; else the barrel comes first.</summary>
    PointingHand Hint()
    {
        // BestAngle is asked only when the present aim misses. If it has no answer, no drag could
        // help, so the hand goes to the lever then too.
        return cannon.Hits || cannon.BestAngle() is not float best ? Pulling() : new PointingHand(Along(cannon.Object.Angle), Along(best)) { Drags = true };

        // Three times as far from the axle as the muzzle: a muzzle at (1, 0.5) from it gives (3,
        // 1.5). The hand lives on the canvas, hence the change from world to own coordinates.
        Vector2 Along(float degrees) => help.ToOwn(axle + 3 * (cannon.Muzzle(degrees) - axle));
    }

    /// <summary>The lever moves with it.</summary>
    PointingHand Pulling() => pulling = new PointingHand(help.ToOwn(handle.WorldPosition) + new Vector2(-30, 90)) { Lifts = _ => lever.Follow(pulling!) };

    static SceneObject Seed() => new("Seed")
    {
        new CircleCollider(Flight.Radius) { IsSolid = false }, new Body { Upright = true },
        new SeedMovement { m_smoke = smoke, m_plant = plant, Tumbler = tumbler },
        new Prop(Pictures.Flyer, scale: Machine.Seed),
    };

    static SceneObject Crow(float x, bool isLeft) => new("Crow", at: (x, Farm.Top(Farm.Yard) - 0.05f), scale: 0.62f * Farm.Pixel)
    {
        // Behaviour and picture both take the opposite of isLeft and have to agree: false gives
        // FacesLeft and a flipped picture.
        new CrowBehavior { FacesLeft = !isLeft }, Animals.Raven.View(flip: !isLeft),
    };

    /// <summary>It has nowhere to grow, hops up and tumbles out of the picture.</summary>
    static SceneObject Tumbler()
    {
        var seed = new SceneObject("Lost seed", scale: Machine.Seed) { new Prop(Pictures.SadSeed) };
        seed.Add(new WhenShown(() =>
        {
            seed.TurnTo(-400, 1.2f, Ease.Linear);
            // The start is read when the seed is shown, not when it is built. Turn and jump both
            // last 1.2 seconds, so it is destroyed just as both end.
            seed.JumpTo(new Vector2(seed.X - 2, -6), 3.5f, 1.2f, Ease.Linear).Then(seed.Destroy);
        }));
        return seed;
    }

    /// <summary>A puff that rises and is gone.</summary>
    static SceneObject Smoke()
    {
        var puff = new SceneObject("Smoke", scale: Farm.Pixel) { new Prop(Pictures.Smoke) };
        puff.Add(new WhenShown(() =>
        {
            puff.SlideTo(puff.Position + new Vector2(0, 1.5f), 0.8f);
            puff.FadeTo(0, 0.8f, Ease.InQuad).Then(puff.Destroy);
        }));
        return puff;
    }

    /// <summary>Wheat shoots up where the seed has gone in.</summary>
    static SceneObject Plant()
    {
        var plant = new SceneObject("Wheat");
        foreach (var (x, lean, size) in new[] { (-0.5f, 14f, 1f), (0.5f, -14, 1.05f), (0, 0, 1.35f) })
        {
            // The size sits on the picture inside, because Grow overwrites the ear's own scale
            // from 0 to 1. On the ear itself, 1.35 would be lost.
            SceneObject ear = new("Ear", at: (x, 0)) { new Prop(Pictures.Wheat, scale: Farm.Pixel * size) };
            ear.Angle = lean;
            ear.Add(new TweenPlayer("Grow", 0.9f, (it, t) => it.Scale = new Vector2(t), Ease.OutBack) { PlaysWhenShown = true });
            plant.Add(ear);
        }
        return plant;
    }
}
