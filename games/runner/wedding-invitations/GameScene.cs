/*
 * Builds one of the levels from its number. The manager gets the level's numbers, one
 * Neighbourhood serves both houses and obstacles, and the camera follows Kiro while the street is
 * built before him. Objects shared between parts, such as the animator and the road, are made
 * first and handed to each.
 */
using Engine.Physics;

namespace Kelmo.Games.Casamento1;

/// <summary>A level: Kiro, the street that is built before him, and all that dances behind him.</summary>
static class GameScene
{
    const float KiroSize = 1.12f;

    /// <summary>
    /// One clip for each level, each faster than the last. Build picks by number, so a fourth level
    /// needs a fourth pace here.
    /// </summary>
    static readonly AudioClip[] music = [.. new[] { 1.03f, 1.07f, 1.12f }.Select(pace => Sounds.Music("run", new Dress(Shift: -1, Pace: pace, Lead: "trumpet")))];

    public static void Build(Scene scene, int number)
    {
        // Static, and set before the manager and the rest of the level are made.
        PBC1_GameManager.s_levelIndex = number;
        Level level = Level.All[number];
        var game = new PBC1_GameManager { m_invitationsToWin = level.Invitations, m_lifes = level.Lives };
        var neighbours = new Neighbourhood(game, level.Tricksters, level.IsGentle);
        // The controller and the skater's figure must share this one animator, or his moves would
        // not be seen.
        Animator moves = Skater.Moves();
        var controller = new PBC1_KiroController { m_finalSpeed = level.FinalSpeed, m_animator = moves };
        SceneObject kiro = new("Kiro", at: (0, Street.Road), order: 10, layer: Street.Kiro)
        {
            controller, new BoxCollider(new Vector2(44, 90), new Vector2(0, 55)) { IsSolid = false }, Skater.Build(moves, KiroSize),
        };
        SceneObject guests = new("Guests", order: 3) { new Guests(kiro) };
        guests.IsFarOff = true;                                       // nobody has been invited yet
        // Obstacles puts what it builds in here, so this same object has to be added to the scene
        // below.
        var road = new SceneObject("On the road", order: 5);
        // The houses begin 120 beyond the left edge of the first view. Kiro starts at 0 and the
        // camera stands at -Street.KiroX from him; on a screen 1280 wide that makes 640 + 120 =
        // 760 to the left of its centre.
        var street = new PBC1_BuildingManager
        {
            m_buildingTemplates = Houses.All(neighbours.Choose),
            m_spawnX = -Street.KiroX - Camera.ScreenSize.X / 2 - 120,
            Built = new Obstacles(road, level.HousesBetweenObstacles, neighbours).Build,
        };
        // In the endless rows the pieces must lie one period apart: the lamp posts at 500 and 2900
        // differ by the row's 2400, the buntings by BuntingWidth.
        scene.Add(
            new SceneObject("Game") { game, neighbours },
            new SceneObject("Camera") { new PBC1_CameraController { m_target = kiro } },
            new SceneObject("Sky") { new Parallax(1), new Prop(Pictures.Evening), new Prop(Pictures.Palace, at: (390, 38)) },
            new SceneObject("Houses", at: (0, Street.HouseFoot)) { street },
            new SceneObject("Bunting", at: (0, 362)) { new Parallax(-0.12f, 0), new EndlessRow(Pictures.BuntingWidth), Enumerable.Range(0, 4).Select(i => new Prop(Pictures.Bunting, at: (i * Pictures.BuntingWidth, 0))) },
            Road(),
            guests, road, kiro,
            new SceneObject("Lamps", order: 30) { new Parallax(-0.4f, 0), new EndlessRow(2400), new Prop(Pictures.LampPost, at: (500, -340)), new Prop(Pictures.LampPost, at: (2900, -340)) },
            new SceneObject("Effects") { new Effects(kiro) },
            new SceneObject("Sound") { new PBC1_AudioManager { m_theme = music[number], Kiro = controller } });
        // Only the first level explains how to invite somebody.
        if (number == 0) scene.Add(new SceneObject("Help", order: 40) { new FirstInvitation() });
    }

    /// <summary>
    /// Two pieces side by side, one RoadWidth apart, so that the second covers the gap when the
    /// first leaves the view.
    /// </summary>
    static SceneObject Road() => new("Road", at: (0, Street.HouseFoot))
    {
        new EndlessRow(Pictures.RoadWidth), new Prop(Pictures.Road), new Prop(Pictures.Road, at: (Pictures.RoadWidth, 0)),
    };
}
