namespace Kelmo.Games.Casamento1;

/// <summary>A level: Kiro, the street that is built before him, and all that dances behind him.</summary>
static class GameScene
{
    const float KiroSize = 1.55f;

    static readonly AudioClip[] music = [.. new[] { 1.03f, 1.07f, 1.12f }.Select(pace => Sounds.Music("run", new Dress(Shift: -1, Pace: pace, Lead: "trumpet")))];

    public static void Build(Scene scene, int number)
    {
        PBC1_GameManager.s_levelIndex = number;
        Level level = Level.All[number];
        var game = new PBC1_GameManager { m_invitationsToWin = level.Invitations, m_lifes = level.Lives };
        var neighbours = new Neighbourhood(game, level.Tricksters);
        Animator moves = Skater.Moves();
        var controller = new PBC1_KiroController { m_finalSpeed = level.FinalSpeed, m_animator = moves };
        SceneObject kiro = new("Kiro", at: (0, Street.Road), order: 10, layer: Street.Kiro)
        {
            controller, new BoxCollider(new Vector2(44, 90), new Vector2(0, 55)) { IsSolid = false }, Skater.Build(moves, KiroSize),
        };
        SceneObject guests = new("Guests", order: 3) { new Guests(kiro) };
        guests.IsFarOff = true;                                       // nobody has been invited yet
        var road = new SceneObject("On the road", order: 5);
        var obstacles = new Obstacles(road, level.HousesBetweenObstacles, game);
        var street = new PBC1_BuildingManager
        {
            m_buildingTemplates = Houses.All(neighbours.Choose),
            m_spawnX = -Street.KiroX - Camera.ScreenSize.X / 2 - 120,
            Built = obstacles.Build,
        };
        scene.Add(
            new SceneObject("Game") { game, obstacles },
            new SceneObject("Camera") { new PBC1_CameraController { m_target = kiro } },
            new SceneObject("Sky") { new Parallax(1), new Prop(Pictures.Day), Dusk.Over(game), new Prop(Pictures.Palace, at: (40, 128), scale: 0.72f) },
            new SceneObject("Houses", at: (0, Street.HouseFoot)) { street },
            Row("Road", Pictures.Road, Pictures.RoadWidth, Street.HouseFoot),
            guests, road, kiro,
            new SceneObject("Effects") { new Effects(kiro) },
            new SceneObject("Sound") { new PBC1_AudioManager { m_theme = music[number], Kiro = controller } });
        if (number == 0) scene.Add(new SceneObject("Beware") { new FirstTricksters() });
        scene.Add(new SceneObject("Help", order: 40) { new FirstInvitation(patience: number == 0 ? 1.5f : 8) });      // later the child knows how, or has forgotten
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

    /// <summary>The same thing again and again, all along the street.</summary>
    static SceneObject Row(string name, Picture picture, float apart, float y) => new(name, at: (0, y))
    {
        new EndlessRow(apart), Enumerable.Range(0, (int)(Camera.ScreenSize.X / apart) + 2).Select(i => new Prop(picture, at: ((i + 0.4f) * apart, 0))),
    };
}
