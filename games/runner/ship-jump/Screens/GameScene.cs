namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>The deck of a ship in high waves. It leans, so that all that is loose comes down to Kiro; the faster, the more.</summary>
static class GameScene
{
    const float KiroX = -3.4f, Unseen = 11, Large = 1.3f, LeansBySpeed = 0.0105f, CatHigh = 84;

    public const float Horizon = 58;

    static readonly AudioClip music = Sounds.Music("victory", new Dress(Shift: -3, Pace: 1.08, Lead: "horn")), rolls = Sounds.Effect("knock"), washes = Sounds.Effect("splash");

    static readonly Template
        barrel = new(() =>
        {
            SceneObject it = RollingBarrel();
            it.Tag = "Enemy";
            it.Add(new JAT2_ObstacleBehavior { Sound = rolls });
            it.Add(Edges(58));
            it.Add(Sign(Pictures.BarrelEnd, 56 + CatHigh));
            return it;
        }),
        crate = Sliding("Crate", Pictures.Crate), anchor = Sliding("Anchor", Pictures.Anchor),
        wash = new(() => new SceneObject("Wash") { new JAT2_ObstacleBehavior { Sound = washes }, new OnDeck(), new Prop(Pictures.Wash) }),
        jesus = new(() =>
        {
            var view = new FigureView(LastPicture.Comes, Gesture.Walk) { FacesLeft = true };
            return new SceneObject("Jesus", at: (13, Deck.Ground)) { new JAT2_ObstacleBehavior { m_ignoreGameSpeed = true, m_moveSpeed = 2.2f }, new OnDeck(), new SceneObject("Look", scale: 1.5f * Deck.Pixel) { view } };
        }),
        cloud = Cloud(0.9f), slowCloud = Cloud(0.6f);

    static readonly Template[] dangers = [barrel, crate, anchor];

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        JAT2_GameController game = null!;
        bool IsCalm() => game.m_jesusCutscene;
        float Storm() => IsCalm() ? 0 : 1;

        var floor = new SceneObject("Ship Floor") { new JAT2_ScrollBehavior() };
        var deck = new Deck(floor, IsCalm, () => game.GetGameSpeed() * LeansBySpeed);
        SceneObject things = new("On deck", scale: Deck.Pixel), clouds = new("Clouds");
        var ahead = new JAT2_SpawnerBehavior(dangers) { Harmless = [wash], HasMoved = () => game.Move.IsMade, Along = things, From = 2.8f, To = 4.2f, First = 2, IsVaried = true };
        var cloudsAhead = new JAT2_SpawnerBehavior(cloud, slowCloud) { Along = clouds, From = 5, To = 9 };
        SceneObject background = new Prop(Pictures.EveningSky, scale: Deck.Pixel) { clouds }, final = new Prop(Pictures.SunnySky, scale: Deck.Pixel) { Active = false },
            sun = new Prop(Pictures.Sun, at: (2, 0), scale: Deck.Pixel) { Active = false };
        var lightning = new JAT2_LightningBehavior();
        var kiro = new Person(Cast.Kiro, scale: 1.5f * Deck.Pixel, also: [Gesture.Run, Gesture.Jump], facesLeft: false);
        var player = new JAT2_KiroBehavior(() => deck.HeightAt(KiroX)) { View = kiro.View };
        var jesusFinal = new Person(LastPicture.Comes, at: (3.4f, Deck.Ground), scale: 1.6f * Deck.Pixel, LastPicture.RaisedHand, facesLeft: true, name: "Jesus Final") { Alpha = 0 };
        jesusFinal.Add(new OnDeck());
        var shadow = new Prop(Pictures.Shadow, at: (KiroX, 0), scale: 0.7f * Deck.Pixel, name: "Below a jump") { new OnDeck() };
        shadow.Add(new EachFrame(() => shadow.Alpha = player.m_canJump ? 0 : 1));
        game = new JAT2_GameController
        {
            m_player = player, m_jesusTemplate = jesus, m_background = background, m_backgroundFinal = final, m_sun = sun, m_jesusFinal = jesusFinal,
            m_spawner = ahead, m_cloudSpawner = cloudsAhead, Lightning = lightning,
            m_soundtrack = music, m_finalClip = Sounds.Effect("harp-up"), m_gameOverClip = Sounds.Effect("harp-down"), m_playerHit = Sounds.Effect("boing"),
        };

        scene.Add(
            new SceneObject("GameController") { game, new WeatherSound(Storm), new SoundWhile(Sounds.Effect("waves"), () => true) { Volume = 0.4f }, new SoundWhile(Sounds.Effect("step"), () => player.IsOnHisWay) { Volume = 0.5f } },
            background, final, sun,
            new Prop(Pictures.Bolt, scale: Deck.Pixel, name: "Lightning") { lightning },
            new Water(() => IsCalm() ? 0.08f : 0.8f, Horizon, Pictures.SunnySky, Daylight.Noon, scale: Deck.Pixel),
            floor,
            new SceneObject("Ship", scale: Deck.Pixel) { deck },
            new Prop(Pictures.Galley, at: (4, 0), scale: Deck.Pixel, name: "Galley") { new PassesBy(14.5f), new OnDeck { Behind = 1.5f } },
            jesusFinal, things,
            shadow,
            new SceneObject("Kiro", at: (KiroX, Deck.Ground)) { player, new BoxCollider(new Vector2(0.4f, 1.6f), new Vector2(0, 0.95f)), kiro },
            new SceneObject("Near rail", scale: Deck.Pixel) { new Deck.NearRail(deck) },
            new SceneObject("Obstacle Spawner", at: (Unseen, Deck.Ground), scale: Deck.Pixel) { ahead },
            new SceneObject("Cloud Spawner", at: (14, 3.9f), scale: Deck.Pixel) { cloudsAhead });
        cloud.Copy(clouds, new Vector2(-6, 4));
        slowCloud.Copy(clouds, new Vector2(0.5f, 4.4f));
        cloud.Copy(clouds, new Vector2(7, 3.9f));
    }

    /// <summary>The cook's cat runs on it, and never falls off.</summary>
    public static SceneObject RollingBarrel()
    {
        var round = new Prop(Pictures.BarrelEnd, at: (0, 56));
        return new SceneObject("Barrel", scale: Large)
        {
            new OnDeck { Rolls = round }, new Prop(Pictures.Shadow), new Prop(Pictures.BarrelBelly, at: (0, 56)), round,
            new SceneObject("Cat", at: (14, 112), scale: 0.8f) { Animals.Cat.Moving(flip: true, seconds: 0.5f) },
        };
    }

    static Template Sliding(string name, Picture picture) => new(() => new SceneObject(name, scale: Large, tag: "Enemy") { new JAT2_ObstacleBehavior { Sound = rolls }, new OnDeck(), new Prop(picture), Edges(56), Sign(picture) });

    static SceneObject Sign(Picture danger, float stands = 0) => DangerSign.Over(stands - danger.Bounds.Top + 34, hero: () => KiroX);

    static BoxCollider Edges(float width) => new(new Vector2(width, 66), new Vector2(0, 36));

    static Template Cloud(float speed) => new(() => new SceneObject("Cloud") { new JAT2_ObstacleBehavior { m_ignoreGameSpeed = true, m_moveSpeed = speed }, new Prop(Pictures.Cloud) });
}
