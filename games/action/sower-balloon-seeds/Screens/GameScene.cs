/*
 * Puts the playable scene together. Field initialisers make Nuva, the spawners and the displays;
 * the constructor ties them to the game controller and the hud; All lists everything from back to
 * front for Build to add. Birds, seeds and sunflowers are templates, copied only while the game
 * runs. Buttons call the hud, while cards and lost panels call the controller.
 */
namespace Kelmo.Games.Semeador1;

/// <summary>The field with its beds, Nuva over it, birds from both sides.</summary>
sealed class GameScene
{
    /// <summary>Birds at these heights meet Nuva's balloons when she is down, and when she is up.</summary>
    const float Low = 1.35f, High = 3.3f;

    /// <summary>
    /// Half a unit inside the limits -13 and 37 of OS1_BirbMovement. A bird that began beyond them
    /// would be destroyed in its first frame.
    /// </summary>
    const float Left = -12.5f, Right = 36.5f;

    /// <summary>So much faster than the field it goes past.</summary>
    const float WheatHurries = 0.5f;

    /// <summary>Seconds by which the hand is at the button before the good soil comes, since small fingers are late.</summary>
    const float Late = 0.35f;

    static readonly Picture[] wheat = [Pen.Draw(pen => Front.Wheat.Draw(pen)), Pen.Draw(pen => Front.Wheat.Draw(pen, atRight: true))];

    /// <summary>
    /// Static fields are set in this order, so soil and sunflower are there whenever the builder of
    /// seed hands them on.
    /// </summary>
    static readonly Template soil = Bursts.Of(14, 260, Ground.Pixel, Pictures.Crumbs), sunflower = new(Sunflower), seed = new(Seed), bird = new(Bird);

    static readonly Picture cloud = Pen.Draw(pen => Land.Cloud(pen, Clear(Milk, 0.92f))),
        cloudShadow = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 230, 34), Clear(Denim, 0.16f)));

    readonly SceneObject nuva = Flyer.Nuva(), loose = new("Loose things");
    /// <summary>
    /// Left and right must take turns: the controller picks an index and sends birds from even ones
    /// to the right, from odd ones to the left. Out of order, they would fly straight out of the
    /// field.
    /// </summary>
    readonly SceneObject[] spawners = [Spawner(Left, Low), Spawner(Right, High), Spawner(Left, High), Spawner(Right, Low)];
    readonly AudioSource music = new() { Clip = MenuScene.Music };
    readonly Label time = new("", Plate.Style);
    readonly Tally bag = new(Pictures.Seed, at: Place.TopLeft(206, 54)), planted = new(Pictures.Flower, at: Place.TopLeft(372, 54), goal: 1, format: "D2");
    readonly OS1_GameController game;
    readonly OS1_HudController hud;

    GameScene()
    {
        Level[] levels = Level.All;
        // Grounds and cards come from the same array, so one index means the same level in all of
        // them. The card's action reads the game field only when it is called, long after this
        // assignment.
        game = new()
        {
            All = levels, Nuva = nuva.Get<OS1_NuvaMovement>(), Loose = loose, Pause = TopRow.Pause("Game"), m_music = music,
            Grounds = [.. levels.Select((level, i) => new SceneObject($"OS1_Level_{i + 1}", active: false) { Ground.Of(level.Ground) })],
            Objectives = [.. levels.Select((level, i) => OS1_ObjectiveController.Card(i + 1, level, () => game!.LoadGame()))],
            m_birdSpawners = [.. spawners.Select(it => it.Get<OS1_BirdSpawner>())],
        };
        // The controller shows it when a round begins and hides it again when the next level is
        // laid out.
        game.Pause.Active = false;
        foreach (SceneObject later in game.Grounds.Skip(1).Concat(game.Objectives.Skip(1))) later.IsFarOff = true;
        // Must follow the controller, because Lost takes two of its methods for the panels'
        // buttons.
        hud = new()
        {
            m_timerText = time, m_seedsInBag = bag, m_seedsPlanted = planted, m_seedObject = seed,
            m_outOfTime = Lost("lost.time", Why.Time), m_outOfSeeds = Lost("lost.bag", Why.Bag), m_outOfBalloons = Lost("lost.balloons", LastPicture.Skins),
        };
    }

    public static void Build(Scene scene)
    {
        // Comes first, since Wheat reads the half height to stand on the lower edge of the view.
        Camera.HalfHeight = 5;
        scene.Add(new GameScene().All());
    }

    /// <summary>
    /// Later entries cover earlier ones. The seven far clouds start from -8 to 55.6, within the
    /// stretch from -15 to 60 in which they go round. The right wheat is set 24.5 * 0.5 = 12.25
    /// further out, the extra way it goes while the camera crosses the field; at the end it stands
    /// 33.4 - 24.5 = 8.9 from the middle, just as the left one does at the start.
    /// </summary>
    SceneObject[] All() =>
    [
        Fields.Passing(),
        new SceneObject("Camera") { new OS1_CameraMovement { m_player = nuva } },
        .. Enumerable.Range(0, 7).Select(i => Cloud(i * 10.6f - 8, 3.2f + i % 3 * 0.55f, 0.9f + i % 2 * 0.4f, -0.55f)),
        Ground.Turf(), .. game.Grounds,
        WhereASeedLands(),
        .. spawners, nuva, loose,                                     // a flower that grows under her is seen at once
        Cloud(11, 4.6f, 1.7f, -1.1f), Cloud(44, 4.7f, 1.5f, -1.1f),
        Wheat(nuva, -8.9f, atRight: false), Wheat(nuva, 33.4f + 24.5f * WheatHurries, atRight: true),
        ABirdComes(),
        Hud(),
    ];

    static SceneObject WhereASeedLands()
    {
        // One object in two roles: Aim switches it on and off, and as a child it moves along with
        // the shadow.
        SceneObject ring = new Prop(Pictures.Target, active: false);
        return new("Aim", at: (0, Ground.Lies), scale: Ground.Pixel) { new Aim { Ring = ring }, new Prop(Pictures.Shadow), ring };
    }

    static SceneObject ABirdComes()
    {
        SceneObject sign = new("Sign", active: false) { new PopIn(), new Sway(6, 0.7f), new Prop(Pictures.Warning, scale: Ground.Pixel) };
        return new("Warning") { new BirdWarning { Sign = sign }, sign };
    }

    Canvas Hud()
    {
        var buttons = new Arrows(
            up: () => hud.SetMovement(1), down: () => hud.SetMovement(-1), act: (Icon.Drop, hud.CreateSeed))
        {
            Position = new Vector2(-20, 18),                          // upright, its lower arrow reaches over the edge
        };
        SceneObject sow = buttons.Child("Act")!;
        sow.Add(new Prop(Pictures.Sow));
        // The hint follows Lookout: 1 points up, -1 down, 0 nowhere. It offers the seed button by
        // the soil Nuva reaches in 0.35 seconds, which at speed 5 is 1.75 units ahead. Cards and
        // panels come last, to lie over the rest.
        return new("Hud")
        {
            new SceneObject("Game") { game, music, hud, new SoundWhile(Sounds.Effect("wind"), () => game.m_canSpawn) { Volume = 0.12f } },
            game.Pause, bag, planted, TopRow.Clock(time), buttons,
            new ShownWay(buttons.Child("Cross")!, () => new Vector2(0, Lookout.WayAround()), rests: 1.5f) { Act = (sow, () => Aim.IsGoodIn(Late)) },
            game.Objectives, hud.m_outOfTime, hud.m_outOfSeeds, hud.m_outOfBalloons,
        };
    }

    EndPanel Lost(string term, Picture reason) =>
        new(Texts.Get("lost"), Texts.Get(term), again: game.ReloadGame, leave: game.LeaveGame, why: LastPicture.InABush(reason));

    static SceneObject Spawner(float x, float y) => new("Birds", at: (x, y)) { new OS1_BirdSpawner { m_birbTemplate = bird } };

    /// <summary>
    /// The radii decide whom a bird meets: with a balloon's 0.68 it touches within 1.1. At height
    /// 1.35 it hits balloons at 1.25 when Nuva is down, but passes 1.9 below the lowest ones when
    /// she is up.
    /// </summary>
    static SceneObject Bird() => new("Birb")
    {
        new CircleCollider(0.42f) { IsSolid = false }, new OS1_BirbMovement(),
        new SceneObject("Look", at: (0, -1), scale: Ground.Pixel * 1.05f) { Pictures.Raven.Moving(seconds: 0.5f) },
    };

    /// <summary>
    /// The collider isn't solid, so contacts are only reported; the jump off an obstacle is a
    /// velocity that OS1_SeedCollider sets.
    /// </summary>
    static SceneObject Seed() => new("Seed")
    {
        new CircleCollider(0.12f) { IsSolid = false }, new Body { GravityScale = 1, Upright = true },
        new OS1_SeedCollider { m_particle = soil, m_sunflower = sunflower },
        new Prop(Pictures.Seed, scale: Ground.Pixel),
    };

    static SceneObject Sunflower()
    {
        // HeadHeight counts downwards, hence the minus. The face is a child of the head, so it
        // tilts with it and its shift is measured from the head's middle.
        SceneObject face = new Prop(Pictures.Face), head = new("Head", at: (0, -Pictures.HeadHeight)) { new Prop(Pictures.Petals), face };
        // The name Look is needed: OS1_SunflowerBehav finds the part that grows by it.
        return new SceneObject("Sunflower")
        {
            new SceneObject("Look", at: (0, -0.7f), scale: Ground.Pixel) { new Prop(Pictures.Stem), head },
            new OS1_SunflowerBehav { Head = head, Face = face },
        };
    }

    /// <summary>At an end of the field, close in front.</summary>
    static SceneObject Wheat(SceneObject nuva, float x, bool atRight) => new("Wheat", at: (x, -Camera.HalfHeight))
    {
        new OS1_Parallax { m_player = nuva, m_parallaxSpeed = -WheatHurries }, new Prop(wheat[atRight ? 1 : 0], scale: Ground.Pixel * 0.8f),
    };

    /// <summary>With its shadow, which glides over the land.</summary>
    static SceneObject Cloud(float x, float y, float size, float speed) => new("Cloud", at: (x, y))
    {
        new OS1_CloudMovement { m_speed = speed },
        new Prop(cloudShadow, at: (1, -2.6f - y), scale: Ground.Pixel * size), new Prop(cloud, scale: Ground.Pixel * size),
    };
}
