namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>
/// The river is counted in small units: ten of them are the height of the screen. What stands on the raft goes along
/// with the camera; what floats stays behind.
/// </summary>
static class GameScene
{
    const float Pixel = 1 / 72f, Bank = Pictures.HalfRiver * Pixel;

    /// <summary>Everything on the water is drawn so much larger than its picture.</summary>
    const float Closer = 1.55f;

    /// <summary>A little less than what is seen: whoever only brushes past has managed it.</summary>
    const float BasketRadius = 0.75f;

    /// <summary>As wide as the shine around it: a flower that the basket only brushes is taken.</summary>
    const float LotusRadius = 1.7f;

    static readonly Template splash = Bursts.Water(Pixel), petals = Bursts.Of(14, 300, Pixel, Pictures.Petal, Pictures.SmallHeart);

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        var basket = new NM2_MoisesManager { babySound = Sounds.Effect("baby") };
        SceneObject river = new("Things in the river") { Greeting() }, shores = new("Shores", order: 6) { Shores.AtFirst() };        // nobody stands there behind a palm leaf
        SceneObject[] spawners = [.. new[] { -5.2f, -2.6f, 0, 2.6f, 5.2f, Bank, -Bank, Bank }.Select(x => new SceneObject("Spawn point", at: (x, 7)))];

        scene.Add(
            new SceneObject("Ground", order: -10)
            {
                Layer(Pictures.Ripples, follows: 0.35f),
                Layer(Pictures.Banks, follows: 0),
            },
            shores,
            river,
            new SceneObject("Raft")
            {
                new NM2_CameraMovement { Shores = shores },
                new Prop(Pictures.Water, scale: Pixel) { Order = -20 },
                spawners,
                new SceneObject("Spawner") { Spawner(river, spawners) },
                BankAt(-Bank - 0.9f, isLeft: true),
                BankAt(Bank + 0.9f, isLeft: false),
                new SceneObject("Passed", at: (0, -8)) { new BoxCollider(new Vector2(20, 2)), new NM2_DestroyObjects() },
                Shores.Ahead(shores),
                Basket(basket),
            },
            new SceneObject("Palms", order: 5) { Layer(Pictures.PalmCrowns, follows: -0.4f) },
            Hud.Build(basket));
    }

    static NM2_SpawnObstacles Spawner(SceneObject river, SceneObject[] spawners)
    {
        Template duck = new(() => Gentle(Pictures.Duck)), leaf = new(() => Gentle(Pictures.LilyPad));
        return new()
        {
            Along = river,
            spawners = [.. spawners],
            life = new Template(() => Lotus()),
            Gentle = [duck, leaf],
            obstacles =
            [
                duck, leaf,
                Floating(Pictures.Crocodile, 1.15f, call: "frog", pitch: 0.6f), Floating(Pictures.Hippo, 1.1f, call: "cow", pitch: 0.75f),
                Floating(Pictures.Rock, 0.85f), Floating(Pictures.Log, 0.95f),
                Sandbank(Pictures.LeftSandbank, isLeft: true), Sandbank(Pictures.RightSandbank, isLeft: false),
            ],
        };
    }

    /// <summary>Until the first things come down the river: a flower that the basket meets by itself, one to steer to, and what it may nudge.</summary>
    static SceneObject[] Greeting() =>
    [
        Lotus(new(0, 1.4f)), Gentle(Pictures.Duck, new(-3.6f, 0.8f)), Gentle(Pictures.LilyPad, new(4.9f, 2.6f)),
        Lotus(new(2.9f, 5.4f)), Gentle(Pictures.LilyPad, new(-4.9f, 6)),
    ];

    static SceneObject Basket(NM2_MoisesManager basket) => new("Basket", at: (0, -2.4f), tag: "Player")
    {
        basket,
        new CircleCollider(BasketRadius),
        new SoundWhile(Sounds.Effect("river"), () => basket.IsSteered) { Volume = 0.7f },
        new Prop(Pictures.Basket, scale: Pixel * 1.75f) { new Sway(4, 2.4f) },
        new Animator
        {
            { "Calm", new Motion(1, (it, _) => it.Alpha = 1).Again() },
            { "Respawn", new Motion(0.35f, (it, t) => it.Alpha = t < 0.5f ? 0.45f : 1).Again() },
        },
    };

    /// <summary>Three tiles one above the other, so that there is always one at the edge of the screen.</summary>
    static SceneObject Layer(Picture tile, float follows)
    {
        const float Height = Pictures.TileHeight * Pixel;
        return new SceneObject("Layer")
        {
            new NM2_ScenarioMovement { textureUnitSizeY = Height, parallaxEffectMultiplier = new Vector2(0, follows) },
            new Prop(tile, at: (0, -Height), scale: Pixel),
            new Prop(tile, scale: Pixel),
            new Prop(tile, at: (0, Height), scale: Pixel),
        };
    }

    static SceneObject BankAt(float x, bool isLeft) => new("Bank", at: (x, 0))
    {
        new BoxCollider(new Vector2(1.6f, 12)),
        new NM2_ScenarioInformation { left = isLeft, rigth = !isLeft },
    };

    /// <param name="call">What it says now and then, lower than the animal that lends it the voice.</param>
    static Template Floating(Picture picture, float radius, string? call = null, float pitch = 1) => new(() =>
    {
        SceneObject it = Obstacle(picture, radius);
        if (call is not null) it.Add(new AudioSource { Clip = Sounds.Effect(call), Pitch = pitch, Volume = 0.25f, Loop = false });
        return it;
    });

    static SceneObject Obstacle(Picture picture, float radius) => new("Obstacle")
    {
        new NM2_FloatingObjects(),
        new NM2_LooseLife { splash = splash, hit = Sounds.Effect("boing"), water = Sounds.Effect("splash") },
        new CircleCollider(radius),
        new Prop(picture, scale: Pixel * Closer),
    };

    /// <summary>Hurts nobody: the basket nudges it, and it hops.</summary>
    static SceneObject Gentle(Picture picture, Vector2 at = default)
    {
        SceneObject look = new Prop(picture, scale: Pixel * Closer);
        return new("Gentle", at)
        {
            new NM2_FloatingObjects(), new CircleCollider(0.8f), look,
            new WhenTouched(() => look.Hop(0.5f, 0.4f)) { Sound = Sounds.Effect("drip") },
        };
    }

    static Template Sandbank(Picture picture, bool isLeft) => new(() => new SceneObject("Sandbank")
    {
        new NM2_ScenarioInformation { left = isLeft, rigth = !isLeft },
        new NM2_LooseLife { splash = splash, hit = Sounds.Effect("drop"), water = Sounds.Effect("splash") },
        new BoxCollider(new Vector2(3.6f, 2)),
        new Prop(picture, scale: Pixel),
    });

    static SceneObject Lotus(Vector2 at = default) => new("Lotus", at)
    {
        new NM2_FloatingObjects(),
        new NM2_GetLife { petals = petals, getlife = Sounds.Effect("heart-won") },
        new CircleCollider(LotusRadius),
        new Prop(Pictures.Lotus, scale: Pixel * Closer) { new Sway(5, 1.4f) },
    };
}
