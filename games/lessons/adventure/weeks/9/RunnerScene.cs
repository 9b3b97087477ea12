namespace Brotevo;

/// <summary>Makes the level in which Kiro runs by himself. Its files are those of any other week.</summary>
static class RunnerScene
{
    /// <summary>Those whom a strike drives off.</summary>
    public const int Enemies = 11;

    const float Pixel = LevelScene.Pixel, Speed = 5, Heavy = 2.65f, JumpSpeed = 13;

    /// <summary>How far before somebody in the way he begins to act.</summary>
    const float Notice = 11;

    /// <summary>Nobody jumps over those who must be driven off.</summary>
    const float TooHigh = 8;

    static readonly AudioClip
        jump = Sounds.Effect("jump"), step = Sounds.Effect("step"), bump = Sounds.Effect("boing"),
        whoosh = Sounds.Effect("whoosh"), knock = Sounds.Effect("knock"),
        sling = Sounds.Effect("sling"), splashes = Sounds.Effect("splash"), trouble = Sounds.Music("run");

    static readonly Picture pebble = Pen.Draw(pen => pen.At(0, 0, 0.5f, () => Things.RoundStone(pen))), thorns = Pen.Draw(Things.Thorns);

    static readonly Picture gust = Pen.Draw(pen =>
    {
        foreach (int i in new[] { 0, 1, 2 })
            pen.Stroke(Shape.Svg($"M{i * 26 - 40} {i * 6 - 46}Q{i * 26 - 2} 0 {i * 26 - 40} {46 - i * 6}"), Clear(Milk, 0.55f + 0.15f * i), 9);
    });

    static readonly Template smoke = Bursts.Smoke(Pixel), splash = Bursts.Water(Pixel);

    public static void Build(Scene scene, LevelMap map, WeekFile file, WeekNineGameManager manager)
    {
        Camera.HalfHeight = file.View;
        Dictionary<char, string> signs = file.Meanings;
        SceneObject kiro = Kiro(map), world = new("World") { kiro };
        manager.PlayerInfo.XpToUp.RuntimeValue = BaseGameManager.AnswerXP * file.People.Sum(person => person.Questions.Count());
        manager.PlayerInfo.CurrentXP.RuntimeValue = 0;
        (manager.m_gameplayAudio, manager.m_rightAnswer, manager.m_wrongAnswer) = (file.Tune, LevelScene.right, LevelScene.wrong);
        SceneObject[] ground = [.. LevelGround.Of(map)], borders = [.. LevelGround.Borders(map)];
        foreach (SceneObject box in ground.Where(it => it.Layer == Layers.Ground)) box.Tag = Tags.GROUND_TAG;
        foreach (SceneObject box in ground.Concat(borders).Where(it => it.Layer == Layers.Ground)) box.Add(new Body(Moved.ByHand) { Friction = 0 });
        scene.Add(
            CloudySky.Over(map),
            new SceneObject("Ground") { ground }.OpensFrom(kiro.Position),
            new SceneObject("Borders") { borders },
            new SceneObject("Things") { map.Signs.Select(it => Thing(it.X, it.Y, it.Sign)).OfType<SceneObject>() }.OpensFrom(kiro.Position),
            new SceneObject("Brooks") { Brooks(map) },
            world,
            new SceneObject("Manager") { manager },
            new SceneObject("Harvest") { Harvest.Of(map, signs) },
            new SceneObject("Camera")
            {
                new CameraFollow
                {
                    m_target = kiro.Get<BoxCollider>(), m_inputs = () => 1,
                    m_focusArea = new Vector2(2, Camera.HalfHeight - 1), m_verticalOffset = 0.55f, m_shouldCameraFollowVertical = true,
                    m_leftLimit = LevelScene.HalfWidth, m_rightLimit = map.Width - LevelScene.HalfWidth,
                    m_bottomLimit = Camera.HalfHeight - LevelGround.Deeper, m_topLimit = MathF.Max(Camera.HalfHeight, map.Height - Camera.HalfHeight),
                },
            });

        SceneObject? Thing(int x, int y, char sign)
        {
            var foot = new Vector2(x + 0.5f, y);
            if (sign is Sign.Ground or Sign.WildWater or Sign.Hero) return null;
            if (char.IsAsciiDigit(sign)) return People.Make(new Cue(file, file.People[sign - '1'], map, world), WeekNineGameManager.Special, sign - '1', foot);
            string words = signs.GetValueOrDefault(sign) ?? throw new FormatException($"Nobody knows what '{sign}' means in this level");
            return words switch
            {
                "stone thrower" => Bird(foot),
                "thorn keeper" => Grumo(foot),
                _ when words.StartsWith("obstacle ", StringComparison.Ordinal) => Obstacle(words["obstacle ".Length..], foot),
                _ when Moment.IsMeant(words) => Moment.Make(words, foot, file, map, kiro),
                _ when Mechanics.Has(words) => Mechanics.Make(words, new Spot(x, y, map, world)),
                _ => LevelScene.sights.Make(words, foot, map.StretchAt(x).Light),
            };
        }
    }

    /// <summary>
    /// A hand on the button that helps: to strike when somebody is in the way, else to run on. The one for the strike comes at
    /// once, also while the other button is pressed: who jumps and jumps before a raven would never see it.
    /// </summary>
    public static PressHere Help(SceneObject jump, SceneObject attack)
    {
        var help = new PressHere(patience: 1.5f);
        help.Add(attack, IsSomebodyClose, patience: 0.3f, besides: true);
        help.Add(jump, () => Scenes.Find<BrotevoPlayer>()?.m_playerState == BrotevoPlayer.PlayerStates.None);
        return help;
    }

    /// <summary>So close that a strike reaches him.</summary>
    public static bool IsSomebodyClose() => Scenes.Find<BrotevoPlayer>() is BrotevoPlayer player
        && Colliders.Ray(player.Object.WorldPosition + Vector2.UnitY, Vector2.UnitX, 3.8f, LayerMask.Of(Enemies)) is not null;

    static SceneObject Kiro(LevelMap map)
    {
        var body = new FigureView(Cast.Kiro) { Also = [Gesture.Run, Gesture.Jump, Gesture.Fall, Gesture.Push, Gesture.Guard] };
        return new SceneObject("Kiro", map.PlaceOf(Sign.Hero), tag: Tags.PLAYER_TAG, layer: Layers.Player)
        {
            new BoxCollider(new Vector2(0.9f, 1.9f), new Vector2(0, 0.95f)),
            new Body { Upright = true, Friction = 0, GravityScale = Heavy },
            new BrotevoPlayer
            {
                Gust = new Template(() => new SceneObject("Gust", scale: Pixel, order: 3) { new Image(gust), new DestroyAfterFinished() }),
                RunningSpeed = Speed, JumpPower = JumpSpeed / Clock.PhysicsSeconds,
                m_jumpSound = jump, m_breakSound = bump, m_runningSound = step, m_attackSound = whoosh, m_defendSound = knock,
            },
            new SceneObject("Look", scale: Pixel) { body, new RunnerLook(body) },
        };
    }

    static SceneObject Obstacle(string drawing, Vector2 foot)
    {
        Picture look = Named.Picture(drawing);
        float scale = 1.1f / look.Bounds.Height;
        return new SceneObject("Obstacle", foot, tag: Tags.OBSTACLE_TAG, layer: Layers.Still, order: -1)
        {
            new BoxCollider(new Vector2(0.6f, 0.7f), new Vector2(0, 0.35f)),
            new SceneObject("Look", at: (-look.Bounds.MidX * scale, look.Bounds.Bottom * scale), scale: scale) { new Image(look) },
        };
    }

    static SceneObject Bird(Vector2 foot) => Enemy("Bird", foot, Animals.Raven, new ArcherEnemyBehaviour
    {
        m_enemyMusic = trouble, SmokeTemplate = smoke, m_attackCooldown = 3.5f, m_bowSound = sling,
        m_arrowTemplate = new Template(() => new SceneObject("Pebble", layer: Layers.Still)
        {
            new CircleCollider(0.25f, new Vector2(0, 0.9f)), new ArrowBehaviour { Speed = 4 },
            new SceneObject("Look", at: (0, 0.9f), scale: Pixel) { new Image(pebble) },
        }),
    });

    static SceneObject Grumo(Vector2 foot)
    {
        SceneObject grumo = Enemy("Grumo", foot, Animals.Grumo, new WarriorEnemyBehaviour
        {
            m_enemyMusic = trouble, SmokeTemplate = smoke, m_attackCooldown = 0.7f, m_attackSound = whoosh,
        });
        foreach (float x in new[] { -1.3f, 1.4f }) grumo.Add(new SceneObject("Thorns", at: (x, 0), scale: Pixel * 0.6f, order: -1) { new Image(thorns) });
        return grumo;
    }

    static SceneObject Enemy(string name, Vector2 foot, Animal look, BaseEnemyBehaviour enemy) => new(
        name, foot, tag: Tags.ENEMY_TAG, layer: Enemies, order: -1)
    {
        new BoxCollider(new Vector2(2, 1.8f), new Vector2(0, 0.9f)),  // as wide as it looks: whom the gust touches is hit
        enemy,
        new SceneObject("Look", scale: Pixel) { new AnimalView(look) { FacesLeft = true } },
        new SceneObject("In the way", tag: Tags.OBSTACLE_TAG, layer: Layers.Still) { new BoxCollider(new Vector2(0.6f, TooHigh), new Vector2(0, TooHigh / 2)) },
        new SceneObject("Notices", at: (-Notice, TooHigh / 2), layer: Layers.Still)
        {
            new BoxCollider(new Vector2(1, TooHigh)), new TriggerEventCollider { OnTrigger = enemy.ActivateEnemy },
        },
    };

    /// <summary>Kiro stops before each. Who falls in all the same stands a little before it again.</summary>
    static IEnumerable<SceneObject> Brooks(LevelMap map)
    {
        const float Edge = 0.4f, Back = 4;
        foreach (var (it, water) in Waters.Of(map, Sign.WildWater))
        {
            float bank = map.Floor(it.X - 1, map.Height);
            water.Add(new SceneObject("Deep", at: (0, -0.5f), layer: Layers.Still)
            {
                new BoxCollider(new Vector2(it.Width, it.Height - 1)), new Brook(new Vector2(it.X - Back, bank), splash, splashes),
            });
            yield return water;
            yield return new SceneObject("Edge", at: (it.X - Edge / 2, bank + 0.5f), tag: Tags.PRECIPICE_TAG, layer: Layers.Still)
            {
                new BoxCollider(new Vector2(Edge, 1)),
            };
        }
    }
}

/// <summary>Puts him back on the bank with a splash.</summary>
sealed class Brook(Vector2 bank, Template splash, AudioClip sound) : Component, IContactListener
{
    const float Seconds = 0.5f;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Find<BrotevoPlayer>() is not BrotevoPlayer player) return;
        sound.Play();
        splash.Copy(at: player.Object.WorldPosition);
        player.StopPlayer();
        Object.Later(Seconds, () =>
        {
            player.StopPlayer();
            player.Get<Body>().Velocity = default;
            player.Object.WorldPosition = bank;
        });
    }
}
