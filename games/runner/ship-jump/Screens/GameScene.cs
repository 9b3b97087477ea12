/*
 * Puts the playable scene together: sky, sea, deck, Kiro, dangers, and the game controller that
 * steers them. The constructor links the parts, Build adds them to the scene and then places the
 * first clouds. Dangers and clouds come from templates, which the two spawners copy into things
 * and clouds. The parts ask for the state of the game through small functions, so the controller's
 * cutscene flag alone calms the deck, the waves and the rain. Kiro stays at KiroX, and the rest
 * moves towards him.
 */
namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>The deck of a ship in the storm. It leans, so that all that is loose comes down to Kiro; the faster, the more.</summary>
sealed class GameScene
{
    const float KiroX = -3.4f, Unseen = 11, Large = 1.3f, LeansBySpeed = 0.0105f, CatHigh = 84;

    public const float Horizon = 58;

    static readonly AudioClip
        music = Sounds.Music("victory", new Dress(Shift: -3, Pace: 1.08, Lead: "horn")),
        rolls = Sounds.Effect("knock"), washes = Sounds.Effect("splash");

    /// <summary>
    /// Each template holds a function that builds the object, so that components such as
    /// JAT2_ObstacleBehavior, which keep their own state, are not shared.
    /// </summary>
    static readonly Template
        barrel = new(ComingBarrel), crate = Sliding("Crate", Pictures.Crate), anchor = Sliding("Anchor", Pictures.Anchor), jesus = new(WalkingJesus),
        wash = new(() => new SceneObject("Wash") { new JAT2_ObstacleBehavior { Sound = washes }, new OnDeck(), new Prop(Pictures.Wash) }),
        cloud = Cloud(StormClouds.Near, 0.9f), slowCloud = Cloud(StormClouds.Dark, 0.6f);

    /// <summary>
    /// Things carries the Pixel scale, so dangers are measured in art units. Clouds needs none of
    /// its own, because it hangs under storm, which has it.
    /// </summary>
    readonly SceneObject floor = new("Ship Floor") { new JAT2_ScrollBehavior() }, things = new("On deck", scale: Deck.Pixel), clouds = new("Clouds");
    readonly SceneObject storm, calm = new Prop(Pictures.SunnySky, scale: Deck.Pixel, active: false);
    readonly SceneObject sun = new Prop(Pictures.Sun, at: (5.7f, -1.3f), scale: Deck.Pixel, active: false);
    readonly Person kiro = new(Cast.Kiro, scale: 1.5f * Deck.Pixel, also: [Gesture.Run, Gesture.Jump], facesLeft: false);
    /// <summary>
    /// Waits unseen at the bow until the cutscene sets its Alpha to 1.
    /// </summary>
    readonly Person jesusFinal = new(
        LastPicture.Comes, at: (3.4f, Deck.Ground), scale: 1.6f * Deck.Pixel, LastPicture.RaisedHand, facesLeft: true, name: "Jesus Final")
    {
        Alpha = 0,
    };
    readonly JAT2_LightningBehavior lightning = new();
    readonly Deck deck;
    readonly JAT2_KiroBehavior player;
    readonly JAT2_GameController game;

    GameScene()
    {
        storm = new Prop(Pictures.StormSky, scale: Deck.Pixel) { clouds };
        // Both functions read game, which is set only further down. They must not be called before
        // the constructor is done.
        deck = new(floor, () => IsCalm, Lean);
        player = new(() => deck.HeightAt(KiroX)) { View = kiro.View };
        jesusFinal.Add(new OnDeck());
        // Until the first jump the deck's spawner sends only wash, which has no Enemy tag and so
        // costs no life.
        game = new()
        {
            m_player = player, m_jesusTemplate = jesus, m_jesusFinal = jesusFinal, Lightning = lightning,
            m_background = storm, m_backgroundFinal = calm, m_sun = sun,
            m_spawner = new(barrel, crate, anchor)
            {
                Along = things, From = 2.8f, To = 4.2f, First = 2, IsVaried = true, Harmless = [wash], HasMoved = HasMoved,
            },
            m_cloudSpawner = new(cloud, slowCloud) { Along = clouds, From = 5, To = 9 },
            m_soundtrack = music, m_finalClip = Sounds.Effect("harp-up"), m_gameOverClip = Sounds.Effect("harp-down"), m_playerHit = Sounds.Effect("boing"),
        };
    }

    bool IsCalm => game.m_jesusCutscene;

    bool HasMoved() => game.Move.IsMade;

    /// <summary>
    /// The slope grows with the pace: 5 * 0.0105 = 0.0525 at the start, and about 0.105 near speed
    /// 10. As it is positive, the bow on the right lies higher and things come down to the left.
    /// </summary>
    float Lean() => game.GetGameSpeed() * LeansBySpeed;

    float Strength => IsCalm ? 0 : 1;

    public static void Build(Scene scene)
    {
        // Ten units from bottom to top, as Deck.Pixel expects: 720 art units / 72 = 10.
        Camera.HalfHeight = 5;
        var game = new GameScene();
        scene.Add(game.All());
        game.FillTheSky();
    }

    /// <summary>
    /// Listed from the back to the front: the sky first, Kiro after the things on deck, and the
    /// near rail and the rain after him.
    /// </summary>
    SceneObject[] All() =>
    [
        new("GameController") { game, new WeatherSound(() => Strength), Noise("waves", 0.4f, () => true), Noise("step", 0.5f, () => player.IsOnHisWay) },
        storm, calm, sun,
        new Prop(Pictures.Bolt, scale: Deck.Pixel, name: "Lightning") { lightning },
        Sea(), floor,
        new("Ship", scale: Deck.Pixel) { deck },
        new Prop(Pictures.Galley, at: (4, 0), scale: 0.85f * Deck.Pixel, name: "Galley") { new PassesBy(14.5f), new OnDeck { Behind = 1.85f } },
        jesusFinal, things,
        BelowAJump(),
        new("Kiro", at: (KiroX, Deck.Ground)) { player, new BoxCollider(new Vector2(0.4f, 1.6f), new Vector2(0, 0.95f)), kiro },
        new("Near rail", scale: Deck.Pixel) { new Deck.NearRail(deck) },
        Weather.Rain(() => Strength, Deck.Pixel),
        new("Obstacle Spawner", at: (Unseen, Deck.Ground), scale: Deck.Pixel) { game.m_spawner },
        new("Cloud Spawner", at: (14, 3.9f), scale: Deck.Pixel) { game.m_cloudSpawner },
    ];

    static SoundWhile Noise(string name, float volume, Func<bool> isHeard) => new(Sounds.Effect(name), isHeard) { Volume = volume };

    /// <summary>It is dark as long as the sky above it.</summary>
    SceneObject Sea()
    {
        var gloom = new Prop(Pictures.Gloom, scale: Deck.Pixel);
        // The cutscene fades the storm only to about 0.01 and then switches it off, so Active is
        // asked too; otherwise a trace of gloom would stay over the sea.
        gloom.Add(new EachFrame(() => gloom.Alpha = storm.Active ? storm.Alpha : 0));
        return new("Sea") { new Water(() => IsCalm ? 0.08f : 0.8f, Horizon, Pictures.SunnySky, Daylight.Noon, scale: Deck.Pixel), gloom };
    }

    SceneObject BelowAJump()
    {
        var shadow = new Prop(Pictures.Shadow, at: (KiroX, 0), scale: 0.7f * Deck.Pixel, name: "Below a jump") { new OnDeck() };
        // Seen only while he is in the air. OnDeck keeps it on the planks, so it shows where he
        // will come down.
        shadow.Add(new EachFrame(() => shadow.Alpha = player.m_canJump ? 0 : 1));
        return shadow;
    }

    /// <summary>
    /// The cloud spawner starts only when play begins and sends its clouds from x 14, so without
    /// these three the sky would be empty at first.
    /// </summary>
    void FillTheSky()
    {
        cloud.Copy(clouds, new Vector2(-6, 4));
        slowCloud.Copy(clouds, new Vector2(0.5f, 4.4f));
        cloud.Copy(clouds, new Vector2(7, 3.9f));
    }

    /// <summary>The cook's cat runs on it, and never falls off.</summary>
    public static SceneObject RollingBarrel()
    {
        // The end is 56 from middle to rim, so at height 56 it just touches the planks, and the
        // cat at 112 stands on its top.
        var round = new Prop(Pictures.BarrelEnd, at: (0, 56));
        // Only round is given to Rolls; the cat, the shadow and the belly must stay upright.
        // Without tag and collider this barrel is harmless, and ComingBarrel adds both.
        return new SceneObject("Barrel", scale: Large)
        {
            new OnDeck { Rolls = round }, new Prop(Pictures.Shadow), new Prop(Pictures.BarrelBelly, at: (0, 56)), round,
            new SceneObject("Cat", at: (14, 112), scale: 0.8f) { Animals.Cat.Moving(flip: true, seconds: 0.5f) },
        };
    }

    static SceneObject ComingBarrel()
    {
        SceneObject it = RollingBarrel();
        // The tag makes it count: Kiro's contact check and Lookout's search for dangers both go by
        // it.
        it.Tag = "Enemy";
        it.Add(new JAT2_ObstacleBehavior { Sound = rolls });
        it.Add(Edges(58));
        it.Add(Sign(Pictures.BarrelEnd, 56 + CatHigh));
        return it;
    }

    /// <summary>
    /// Like the barrel, but without Rolls, so these slide upright.
    /// </summary>
    static Template Sliding(string name, Picture picture) => new(() => new SceneObject(name, scale: Large, tag: "Enemy")
    {
        new JAT2_ObstacleBehavior { Sound = rolls }, new OnDeck(), new Prop(picture), Edges(56), Sign(picture),
    });

    /// <summary>
    /// Without the Enemy tag, so that meeting him costs no life. His own speed keeps his walk the
    /// same however fast the ship has become.
    /// </summary>
    static SceneObject WalkingJesus() => new("Jesus", at: (13, Deck.Ground))
    {
        new JAT2_ObstacleBehavior { m_ignoreGameSpeed = true, m_moveSpeed = 2.2f }, new OnDeck(),
        new SceneObject("Look", scale: 1.5f * Deck.Pixel) { new FigureView(LastPicture.Comes, Gesture.Walk) { FacesLeft = true } },
    };

    /// <summary>
    /// Top is negative for what rises above its origin, so taking it away adds that height. For the
    /// barrel this is about 140 + 56 + 34 = 230, which clears the cat.
    /// </summary>
    static SceneObject Sign(Picture danger, float stands = 0) => DangerSign.Over(stands - danger.Bounds.Top + 34, hero: () => KiroX);

    /// <summary>
    /// From 3 to 69 above the planks, before scaling. The barrel's 58 is about half its real width
    /// of 112, so brushing its rim is no hit, and the cat is not part of the box.
    /// </summary>
    static BoxCollider Edges(float width) => new(new Vector2(width, 66), new Vector2(0, 36));

    /// <summary>
    /// Clouds keep their own slow speed when the ship gets faster, but like the dangers they stand
    /// still during a pause and are destroyed far off to the left.
    /// </summary>
    static Template Cloud(Picture look, float speed) => new(() => new SceneObject("Cloud")
    {
        new JAT2_ObstacleBehavior { m_ignoreGameSpeed = true, m_moveSpeed = speed }, new Prop(look),
    });
}
