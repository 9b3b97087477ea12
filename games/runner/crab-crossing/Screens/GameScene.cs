/*
 * Builds the playing scene and holds the walker's template. The object "Walk" carries the start,
 * the spawn place and the collider that clears passed obstacles, so these keep their distance
 * while TRJ2_ScenarioMovement rides it along. Obstacles are copied under "Obstacles" or "Crabs"
 * outside it and so stay where they were put. TRJ2_LevelController fills the scene later through
 * the four objects handed to it here.
 */
namespace Kelmo.Games.RiverCrossing;

/// <summary>The riverbed stands still; Kiro, the fish beside him and the place where things appear go along with the camera.</summary>
static class GameScene
{
    public const float Ground = -232;

    /// <summary>
    /// All three are places within "Walk". From Ahead to Kiro it is 780 + 330 = 1110 units, almost
    /// six seconds of walking at speed 190.
    /// </summary>
    const float Kiro = -330, Ahead = 780, Behind = -900;

    public static readonly Template Walker = new(() =>
    {
        var view = new FigureView(Cast.Kiro) { Also = [.. Strides.All, Gesture.Cheer] };
        return new SceneObject("Kiro")
        {
            new TRJ2_CharacterController { View = view },
            new BoxCollider(new(56, 170), new(0, 85)),
            new SoundWhile(Sounds.Effect("step"), () => TRJ2_GameManager.instance.GetMoveState()) { Volume = 0.5f },
            new SceneObject("Look", scale: 1.55f) { view, new Strides(view) },
        };
    });

    public static void Build(Scene scene)
    {
        var walk = new TRJ2_ScenarioMovement();
        SceneObject crabs = new("Crabs", at: (0, Ground)), others = new("Obstacles", at: (0, Ground));
        SceneObject start = new("Start", at: (Kiro, Ground - 14), order: 2), ahead = new("Ahead", at: (Ahead, Ground));
        scene.Add(
            new Riverbed(),
            others, crabs,
            new SceneObject("Walk")
            {
                walk, start, ahead,
                new SceneObject("Passed", at: (Behind, 0)) { new BoxCollider(new(100, 720)), new TRJ2_ObstacleDestroyer() },
                Riverbed.Friend(at: (40, 158)),
            },
            new SceneObject("Level")
            {
                new TRJ2_LevelController { characterSpawner = start, obstacleSpawner = ahead, crabParent = crabs, obstacleParent = others },
            },
            Obstacles.SoonNeeded(TRJ2_GameManager.instance.GetLevelIndex()),
            Hud.Build(walk));
    }
}
