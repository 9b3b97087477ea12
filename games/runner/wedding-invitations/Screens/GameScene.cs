namespace Kelmo.Games.Casamento1;

/// <summary>A level: Kiro, the street that is built before him, and all that dances behind him.</summary>
sealed class GameScene
{
    const float KiroSize = 1.55f;

    static readonly AudioClip[] music =
        [.. new[] { 1.03f, 1.07f, 1.12f }.Select(pace => Sounds.Music("run", new Dress(Shift: -1, Pace: pace, Lead: "trumpet")))];

    readonly int number;
    readonly Level level;
    readonly PBC1_GameManager game;
    readonly PBC1_KiroController runner;
    readonly SceneObject kiro, road = new("On the road", order: 5);
    readonly Obstacles obstacles;

    GameScene(int number)
    {
        this.number = number;
        level = Level.All[number];
        game = new() { Level = number, m_invitationsToWin = level.Invitations, m_lifes = level.Lives };
        Animator moves = Skater.Moves();
        runner = new() { m_finalSpeed = level.FinalSpeed, m_animator = moves };
        kiro = new("Kiro", at: (0, Street.Road), order: 10, layer: Street.Kiro)
        {
            runner, new BoxCollider(new Vector2(44, 90), new Vector2(0, 55)) { IsSolid = false }, Skater.Build(moves, KiroSize),
        };
        obstacles = new(road, level.HousesBetweenObstacles, game);
    }

    public static void Build(Scene scene, int number) => scene.Add(new GameScene(number).All());

    SceneObject[] All() =>
    [
        new("Game") { game, obstacles },
        new("Camera") { new PBC1_CameraController { m_target = kiro } },
        new("Sky") { new Parallax(1), new Prop(Pictures.Day), Dusk.Over(game), new Prop(Pictures.Palace, at: (40, 128), scale: 0.72f) },
        new("Houses", at: (0, Street.HouseFoot)) { HousesAhead() },
        Row("Road", Pictures.Road, Pictures.RoadWidth, Street.HouseFoot),
        Invited(), road, kiro,
        new("Effects") { new Effects(kiro) },
        new("Sound") { new PBC1_AudioManager { m_theme = music[number], Kiro = runner } },
        new("Beware", active: number == 0) { new FirstTricksters() },
        new("Help", order: 40) { new FirstInvitation() },
    ];

    PBC1_BuildingManager HousesAhead() => new()
    {
        m_buildingTemplates = Houses.All(new Neighbourhood(game, level.Tricksters).Choose),
        m_spawnX = -Street.KiroX - Camera.ScreenSize.X / 2 - 120,
        Built = obstacles.Build,
    };

    /// <summary>Nobody yet.</summary>
    SceneObject Invited()
    {
        SceneObject guests = new("Guests", order: 3) { new Guests(kiro) };
        guests.IsFarOff = true;
        return guests;
    }

    /// <summary>Over the first goat and the first Grumo: they look out like all the others.</summary>
    sealed class FirstTricksters : Component
    {
        readonly HashSet<PBC1_Window> known = [];

        protected override void OnFrame()
        {
            if (Lookout.Window(isGuest: false) is not { } window || !known.Add(window.Settings)) return;
            window.Object.Parent!.Add(new SceneObject("Beware", window.Object.Position) { DangerSign.Over(height: 142) });
        }
    }

    /// <summary>A thing that stands again and again all along the street.</summary>
    static SceneObject Row(string name, Picture picture, float apart, float y) => new(name, at: (0, y))
    {
        new EndlessRow(apart), Enumerable.Range(0, (int)(Camera.ScreenSize.X / apart) + 2).Select(i => new Prop(picture, at: ((i + 0.4f) * apart, 0))),
    };
}
