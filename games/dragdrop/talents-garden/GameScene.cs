namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>The roof in play. Vases ride to the left, then to the right, and stand on swaying planks in the end.</summary>
static class GameScene
{
    /// <summary>The way of the vases counts in smaller units than the screen: at 1000 a vase has left it.</summary>
    const float Way = 0.64f;

    const float Wrap = 1750;

    static readonly int[] minutes = [4, 4, 9];

    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: 3, Pace: 1.18, Lead: "ukulele"));

    public static void Build(Scene scene, int level)
    {
        bool hasJars = PDT1_GameController.Seeds[level] > 0;
        float ground = hasJars ? -196 : -272;
        ScoreBox[] boxes = level == 0 ? [] : [.. Kind.All.Select((kind, i) => new ScoreBox(kind, PDT1_GameController.Flowers[level], at: Place.Top(62, -390 + i * 218)))];
        var game = new PDT1_GameController(level) { Boxes = boxes };
        var time = new Label(ClockText.Long(minutes[level] * 60), Plate.Style);
        Plate clock = TopRow.Clock(time);
        clock.Add(new PDT1_Clock { m_initialMinutes = minutes[level], m_paused = true });

        var view = new FigureView(Cast.Nuva with { InRight = Held.WateringCan, Stance = Pose.Hold }) { Also = PDT1_NuvaAnimation.All };
        var nuva = new PDT1_NuvaAnimation(view);
        var water = new PDT_WaterScript(nuva);
        var girl = new SceneObject("Nuva", at: (0, ground + 74))
        {
            nuva, new SceneObject("Look", scale: 1.55f) { view },
            new SceneObject("Water", at: (0, 60)) { water, new SoundWhile(Sounds.Effect("river"), () => water.IsHeard) { Volume = 0.5f } },
        };

        SceneObject[] vases = level == 2 ? [.. Enumerable.Range(0, 8).Select(i => Vase(i, (i % 4 - 1.5f) * 140))] : [.. Enumerable.Range(0, 12).Select(i => Vase(i, (i - 5.5f) * Wrap / 6))];
        var hand = new SceneObject("Hand", order: 3);
        SceneObject[] jars = hasJars ? [.. Kind.All.Select(Jar)] : [];
        var garden = new SceneObject("Garden") { girl, new Prop(Pictures.Rail, at: (0, ground - 26)), Vases(), jars, hand };
        garden.Add(new EachFrame(() => garden.Deaf = !PDT1_GameController.IsPlaying));
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Music) },
            new Prop(Pictures.Town),
            garden,
            Roof.Trellis(),
            new SceneObject("Help", order: 5)
            {
                new SceneObject("Plant") { IdleHelp.HowToDrag(jars, vases, () => PDT1_GameController.IsPlaying && hasJars && !Thirsty().Any()) },
                new SceneObject("Water") { IdleHelp.HowToChoose(Thirsty(), () => PDT1_GameController.IsPlaying && level > 0, first: 2, most: 1) },
            },
            new Canvas { new SceneObject("Game") { game }, TopRow.Pause($"Game{level}"), boxes, clock });

        IEnumerable<SceneObject> Thirsty() => level == 0 ? [] : vases.Where(vase => vase.Get<PDT1_VaseScript>().IsThirsty && MathF.Abs(vase.WorldPosition.X) < 520);

        SceneObject Vases()
        {
            if (level < 2) return new SceneObject("Way", at: (0, ground), scale: Way) { vases };
            return new SceneObject("Way", at: (0, ground)) { Swaying(-286, vases[..4], 0.7f), Swaying(286, vases[4..], 0.9f) };
        }

        SceneObject Swaying(float x, SceneObject[] row, float pace) => new("Plank", at: (x, 0)) { new PDT1_ScenaryMovement { m_horizontalOscilation = true, m_hRadius = 16, m_hSpeedOsc = pace }, row };

        SceneObject Vase(int number, float x)
        {
            Kind kind = Kind.All[number % Kind.All.Count];
            PDT1_VaseScript script = null!;
            var plant = new Plant(kind, asksForWater: level > 0) { OnGrown = () => script.ResetVase() };
            script = new PDT1_VaseScript(game, kind.Index, startsWithSeed: level == 1) { Plant = plant };
            var vase = new SceneObject(kind.VaseName, at: (x, 0), scale: level < 2 ? 1 / Way : 1)
            {
                script, new Image(Pictures.TouchRoom) { Touchable = true }, new Tap(() => water.Ask(script)),
                new DropPlace(seed => seed.Name.StartsWith(kind.Colour.Name, StringComparison.Ordinal) && script.CheckIfAvailable())
                {
                    room = int.MaxValue,
                    onTaken = piece =>
                    {
                        piece.Object.Deaf = true;                     // the next tap is for the vase
                        piece.Object.ScaleTo(Vector2.Zero, 0.2f).Then(piece.Object.Destroy);
                        script.ReactCollision();
                        game.m_seeds[kind.Index].Planted++;
                        if (level == 0) water.Ask(script);            // she shows already what is to come
                    },
                },
                plant, new Prop(Pictures.Plank), new Prop(kind.Vase),
            };
            if (level < 2) vase.Add(new PDT1_ScenaryMovement { m_translateHorizontal = true, m_leftDirection = level == 0, m_hSpeedTr = level == 0 ? 95 : 125, m_hWrapValue = Wrap, m_timer = 3 });
            return vase;
        }

        SceneObject Jar(Kind kind)
        {
            var seed = new Template(() => new SceneObject($"{kind.Colour.Name} seed")
            {
                new Image(kind.Seed) { Touchable = true },
                new DragPiece { targets = vases, missIsWrong = true, reach = 100, runs = () => PDT1_GameController.IsPlaying, onRefused = game.PlayErrorSound, takenSound = null, refusedSound = null },
            });
            var number = new Label("", Plate.Style);
            var stock = new PDT1_SeedScript(seed, PDT1_GameController.Seeds[level], hand);
            stock.OnChange = () => number.Text = $"{stock.Left}";
            game.m_seeds.Add(stock);
            return new SceneObject($"{kind.Colour.Name} jar", at: Place.Bottom(64, (kind.Index - 1.5f) * 270)) { new Image(kind.Jar) { Touchable = true }, stock, new SceneObject("Number", at: (41, -13)) { number } };
        }
    }
}
