/*
 * Lays out the start menu over the night field, from which the tutorial is reached.
 */
namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>The dog sleeps, a hole shines, and some bushes have feet.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        // The level is static and outlives the scene; without this, who comes back from level 3
        // would begin there again.
        PJT1_GameManager.Forget();
        scene.Add(
            Field.Night(),
            new Prop(Pictures.Hole, at: (-130, -110), scale: 1.05f),
            Field.Grown(Pictures.Wheat, 150, -120, 1.05f),
            Bush(1, -440, -150, 1.25f), Bush(5, 420, -130, 1.15f),
            new Prop(Pictures.LitHole, at: (10, -262), scale: 1.25f),
            Bush(0, -250, -290, 1.5f),
            Field.Watchdog(),
            new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = Songs.OfLevels[0] }));
    }

    /// <summary>
    /// The eyes look to the right, so bushes right of the middle are flipped to look inwards.
    /// </summary>
    static SceneObject Bush(int number, float x, float y, float size) => new("Bush", at: (x, y), scale: size)
    {
        new Pictures.WalkingBush(Animals.Grumos[number]).Moving(flip: x > 0, seconds: 1.4f),
    };
}
