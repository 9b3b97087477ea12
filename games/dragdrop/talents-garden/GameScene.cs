/*
 * Builds one of three levels: planting in riding vases, watering vases that already hold seeds,
 * and both together on swaying planks. Build runs the constructor, which makes the controller,
 * Nuva, the water, the vases and the jars, and All then puts them into the scene. A seed dropped
 * on a vase goes through its DropPlace to TakeSeed, and a tap on a vase asks the water to come.
 * The controller's IsPlaying decides whether the garden listens.
 */
namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>The roof in play. Vases ride to the left, then to the right, and stand on swaying planks in the end.</summary>
sealed class GameScene
{
    /// <summary>The way of the vases counts in smaller units than the screen: at 1000 a vase has left it.</summary>
    const float Way = 0.64f;

    const float Wrap = 1750, Edge = 520;

    static readonly int[] minutes = [4, 3, 9];

    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: 3, Pace: 1.18, Lead: "ukulele"));

    readonly int level;
    readonly float ground;
    readonly ScoreBox[] boxes;
    readonly PDT1_GameController game;
    readonly FigureView girl = new(Cast.Nuva with { InRight = Held.WateringCan, Stance = Pose.Hold }) { Also = PDT1_NuvaAnimation.All };
    readonly PDT1_NuvaAnimation nuva;
    readonly PDT_WaterScript water;
    readonly SceneObject[] vases, jars;

    /// <summary>Carries a seed, in front of everything in the garden.</summary>
    readonly SceneObject hand = new("Hand", order: 3);

    /// <summary>
    /// The order matters: the controller takes the boxes, the water takes Nuva, and Jar adds its
    /// stock to the controller's m_seeds, so the controller has to exist by then.
    /// </summary>
    GameScene(int level)
    {
        this.level = level;
        ground = HasJars ? -196 : -272;
        boxes = level == 0 ? [] : [.. Kind.All.Select((kind, i) => new ScoreBox(kind, PDT1_GameController.Flowers[level], at: Place.Top(62, -390 + i * 218)))];
        game = new(level) { Boxes = boxes };
        nuva = new(girl);
        water = new(nuva);
        // On the planks i % 4 gives x -210, -70, 70 and 210, with one vase of each colour per
        // plank. The twelve riding vases stand Wrap / 6, about 292, apart, from -1604 to 1604,
        // which leaves half a step free at each end of the range from -Wrap to Wrap.
        vases = level == 2
            ? [.. Enumerable.Range(0, 8).Select(i => Vase(i, (i % 4 - 1.5f) * 140))]
            : [.. Enumerable.Range(0, 12).Select(i => Riding(Vase(i, (i - 5.5f) * Wrap / 6)))];
        jars = HasJars ? [.. Kind.All.Select(Jar)] : [];
    }

    /// <summary>
    /// True on levels 0 and 2; level 1 has no seeds to give, so m_seeds stays empty there.
    /// </summary>
    bool HasJars => PDT1_GameController.Seeds[level] > 0;

    /// <summary>
    /// A lazy query: whoever goes through it again gets the vases in sight at that moment, not
    /// those at the start.
    /// </summary>
    IEnumerable<SceneObject> InSight => vases.Where(vase => MathF.Abs(vase.WorldPosition.X) < Edge);

    IEnumerable<SceneObject> Thirsty => InSight.Where(vase => level > 0 && vase.Get<PDT1_VaseScript>().IsThirsty);

    /// <summary>
    /// Counted by colour, not by vase. The water help takes the minimum, so it points to a thirsty
    /// vase whose colour has the fewest flowers.
    /// </summary>
    int Flowers(SceneObject vase) => game.FlowersOf(vase.Get<PDT1_VaseScript>().Getindex());

    public static void Build(Scene scene, int level) => scene.Add(new GameScene(level).All());

    SceneObject[] All() =>
    [
        new("Music") { new BackgroundMusic(Music) },
        new Prop(Pictures.Town),
        Garden(),
        Roof.Trellis(),
        new("Help", order: 5)
        {
            new SceneObject("Plant") { IdleHelp.HowToDrag(jars, vases, () => PDT1_GameController.IsPlaying && HasJars && !Thirsty.Any(), leads: true) },
            new SceneObject("Water") { IdleHelp.HowToChoose(InSight, () => PDT1_GameController.IsPlaying && Thirsty.Any(), first: 2, right: () => Thirsty.MinBy(Flowers)) },
        },
        new Canvas { new SceneObject("Game") { game }, TopRow.Pause($"Game{level}"), boxes, Clock() },
    ];

    SceneObject Garden()
    {
        var garden = new SceneObject("Garden") { Nuva(), new Prop(Pictures.Rail, at: (0, ground - 26)), Vases(), jars, hand };
        garden.Add(new EachFrame(() =>
        {
            garden.Deaf = !PDT1_GameController.IsPlaying;
            // Can turn a box on but not off: it appears when play first begins and stays during
            // pauses.
            foreach (ScoreBox box in boxes) box.Active |= PDT1_GameController.IsPlaying;
        }));
        return garden;
    }

    SceneObject Nuva() => new("Nuva", at: (0, ground + 74))
    {
        nuva, new SceneObject("Look", scale: 1.55f) { girl },
        new SceneObject("Water", at: (0, 60)) { water, new SoundWhile(Sounds.Effect("river"), () => water.IsHeard) { Volume = 0.5f } },
    };

    SceneObject Vases() => level == 2
        ? new("Way", at: (0, ground)) { Swaying(-286, vases[..4], 0.7f), Swaying(286, vases[4..], 0.9f) }
        : new("Way", at: (0, ground), scale: Way) { vases };

    static SceneObject Swaying(float x, SceneObject[] row, float pace) =>
        new("Plank", at: (x, 0)) { new PDT1_ScenaryMovement { m_horizontalOscilation = true, m_hRadius = 16, m_hSpeedOsc = pace }, row };

    SceneObject Riding(SceneObject vase)
    {
        // Cancels the scale of the parent, 0.64 * 1.5625 = 1, so that the way shrinks but the
        // vases keep their size.
        vase.Scale = new Vector2(1 / Way);
        vase.Add(new PDT1_ScenaryMovement
        {
            m_translateHorizontal = true, m_leftDirection = level == 0, m_hWrapValue = Wrap,
            m_hSpeedTr = level == 0 ? 60 : 125, m_timer = level == 0 ? 0 : 3,      // at first so slow that a vase is still there when the hand has shown it
        });
        return vase;
    }

    /// <summary>
    /// The DropPlace knows a seed by the start of its object's name, so the names given in Seed
    /// must begin with the colour's name. Its room is unlimited; CheckIfAvailable alone says
    /// whether the vase is free.
    /// </summary>
    SceneObject Vase(int number, float x)
    {
        Kind kind = Kind.All[number % Kind.All.Count];
        var plant = new Plant(kind, asksForWater: level > 0);
        var script = new PDT1_VaseScript(game, kind.Index, startsWithSeed: level == 1) { Plant = plant };
        return new(kind.VaseName, at: (x, 0))
        {
            script, new Image(Pictures.TouchRoom) { Touchable = true }, new Tap(() => water.Ask(script)),
            new DropPlace(seed => seed.Name.StartsWith(kind.Colour.Name, StringComparison.Ordinal) && script.CheckIfAvailable())
            {
                room = int.MaxValue,
                onTaken = seed => TakeSeed(script, seed.Object),
            },
            plant, new Prop(Pictures.Plank), new Prop(kind.Vase),
        };
    }

    void TakeSeed(PDT1_VaseScript vase, SceneObject seed)
    {
        seed.Deaf = true;                                             // the next tap is for the vase
        seed.ScaleTo(Vector2.Zero, 0.2f).Then(seed.Destroy);
        vase.ReactCollision();
        // A vase's index finds the jar of its colour because the jars were added to m_seeds in the
        // order of Kind.All.
        game.m_seeds[vase.Getindex()].Planted++;
        if (Led.Now) water.Ask(vase);                                 // she shows already what is to come, and helps who has lost
    }

    SceneObject Jar(Kind kind)
    {
        // Stays blank until the stock first reports a change through OnChange.
        var number = new Label("", Plate.Style);
        var stock = new PDT1_SeedScript(new Template(() => Seed(kind)), PDT1_GameController.Seeds[level], hand);
        stock.OnChange = () => number.Text = $"{stock.Left}";
        game.m_seeds.Add(stock);
        return new($"{kind.Colour.Name} jar", at: Place.Bottom(64, (kind.Index - 1.5f) * 270))
        {
            new Image(kind.Jar) { Touchable = true }, stock, new SceneObject("Number", at: (41, -13)) { number },
        };
    }

    SceneObject Seed(Kind kind) => new($"{kind.Colour.Name} seed")
    {
        new Image(kind.Seed) { Touchable = true },
        new DragPiece
        {
            targets = vases, missIsWrong = true, reach = 100, runs = () => PDT1_GameController.IsPlaying,
            onRefused = game.PlayErrorSound, takenSound = null, refusedSound = null,
        },
    };

    /// <summary>Runs when the page is closed.</summary>
    Plate Clock()
    {
        Plate clock = TopRow.Clock(new Label(ClockText.Long(minutes[level] * 60), Plate.Style));
        // Starts paused, and IsPlaying is false as long as it is; the level waits until the clock
        // is released.
        clock.Add(new PDT1_Clock { m_initialMinutes = minutes[level], m_paused = true });
        return clock;
    }
}
